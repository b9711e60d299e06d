/*
 * Joins the services behind one import, which `startUp.ts` loads when the first of them is needed.
 * Loading it also hooks four native events to the app's own bus, where `useServiceEvents` hears
 * `PushToken` and `gotoRNPage` and calls back into this module. A stored session and the user's
 * consent each have a start function of their own, and neither waits for the other.
 */
import { DeviceEventEmitter } from 'react-native';
import { AppStorage } from '@/core/AppStorage';
import { events } from '@/core/events';
import { Device } from '@/core/metrics';
import { listenToLinks } from '@/device/appLinks';
import { RNUniMPManager } from '@/device/miniProgramRuntime';
import { listenToNotifications } from '@/device/notifications';
import { RNManager } from '@/device/RNManager';
import { appActions } from '@/store/actions/appActions';
import { appStore } from '@/store/appStore';
import { startKwcCustomerPush } from './customerPush';
import { openLink, openNotification } from './deepLinks';
import { setJSExceptionHandler } from './errorReport';
import { registerPhone } from './push';
import { offerUpdates } from './updateCheck';

export { startKwcCustomerPush, stopKwcCustomerPush } from './customerPush';
export { gotoRNPage } from './deepLinks';
export { androidNotification, keepPushToken, registerDevice } from './push';
export const applyNotificationPermission = () => RNManager.applyNotificationPermission?.();

// The native side speaks on a bus of its own.
DeviceEventEmitter.addListener('PushToken', (token: string) => events.emit('PushToken', token));
DeviceEventEmitter.addListener('gotoRNPage', (request: unknown) => events.emit('gotoRNPage', request));
DeviceEventEmitter.addListener('nativeTitle', (title: string) => events.emit('nativeTitle', title));
DeviceEventEmitter.addListener('jsOpenShareMod', (shared: unknown) => events.emit('jsOpenShareMod', shared));

export function startWithSession() {
  RNUniMPManager?.getToken(AppStorage.get('Token'));
  // Where the maker hands out a token this only asks for it; the registration follows in
  // `keepPushToken`, once `PushToken` has come.
  registerPhone();
  startKwcCustomerPush();
}

/**
 * Must run once a run, which `hasRun` in `onAppInIt` sees to: a second call would hand
 * `onForeground` another callback through `offerUpdates`.
 */
export function startWithConsent() {
  appStore.dispatch(appActions.getSkin());
  listenToNotifications({
    onToken: (token) => AppStorage.save('IOSDeviceToken', token),
    onTap: openNotification,
  });
  listenToLinks(openLink);
  if (Device.isiOS) RNManager.initAppSdk?.();
  RNManager.initUniAppSdk?.();
  RNManager.initAndroidAppSdk?.();
  setJSExceptionHandler();
  offerUpdates();
}
