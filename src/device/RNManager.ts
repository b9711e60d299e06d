import { speak } from 'expo-speech';
// biome-ignore lint/correctness/useReactNativePlatformComponents: asked for by Android phones only
import { NativeModules, PermissionsAndroid } from 'react-native';

/** What the app's own native module does for it: the phone makers' push channels, the start of native SDKs. */
interface NativeManager {
  registerXiaoMi(userId: string): void;
  registerHUAWEI(): void;
  registerOPPO(): void;
  registerVIVO(userId: string): void;
  pushSwitch(isOn: boolean): void;
  applyNotificationPermission(): void;
  initAppSdk(): void;
  initUniAppSdk(): void;
  initAndroidAppSdk(): void;
  /** Hands over, as the event `gotoRNPage`, a link that arrived while the app was starting. */
  emitGotoRNPageWithUrlQuery(): void;
  playKwcCustomerPushVoice(): void;
}

/** Builds without the native module do what can be done without it. */
const standIn: Partial<NativeManager> = {
  applyNotificationPermission: () => PermissionsAndroid.request('android.permission.POST_NOTIFICATIONS'),
  playKwcCustomerPushVoice: () => speak('您有新的直播客源，请及时跟进', { language: 'zh-CN' }),
};

export const RNManager = (NativeModules.RNManager as Partial<NativeManager> | undefined) ?? standIn;
