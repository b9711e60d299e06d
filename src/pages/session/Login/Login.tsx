/*
 * Shows the sign-in form over a scenery image and hands the account, the encrypted password and,
 * when the store asks for one, an SMS code to getLoginCity. The fields are local state, the first
 * two started from storage, while the store decides whether the code row is shown. The button and
 * the keyboard both end in loginCommit, which checks consent, then missing input, and then builds
 * the request. ConsentDialog stores the consent, and each attempt reads it afresh.
 */
import { useEffect, useId, useRef, useState } from 'react';
import { Image, Platform, Pressable, ScrollView, StyleSheet, Text, type TextInput, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Toast } from '@/component/PQComponent/Toast';
import { AppStorage } from '@/core/AppStorage';
import { actionTypes } from '@/core/actionTypes';
import { config } from '@/core/config';
import { DeviceInfo } from '@/core/DeviceInfo';
import { useEvent } from '@/core/events';
import { useBusy } from '@/core/hooks/useBusy';
import { scaleSize, windowSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { credentialStore } from '@/device/credentialStore';
import { AboveKeyboard, useKeyboardOpen } from '@/device/keyboard';
import { getLoginCity, updateShowVerifyCode } from '@/store/actions/loginActions';
import { useAppDispatch, useAppSelector } from '@/store/appStore';
import { EyeIcon } from '../EyeIcon';
import { ConsentDialog, type ConsentDialogHandle } from './ConsentDialog';
import { LineInput } from './LineInput';
import { TickBox } from './TickBox';
import { VerifyCodeRow } from './VerifyCodeRow';

const openPrivacy = () => NavigationService.goPage({}, 'Privacy');
const openContract = () => NavigationService.goPage({}, 'Contract');

/** The dialog covers the form, but a keyboard still reaches what lies behind it. */
const hasConsent = () => Boolean(AppStorage.get('Agree'));

export default function Login() {
  const dispatch = useAppDispatch();
  const { isShowVerifyCode, receiveVerifyCodeOfPhone } = useAppSelector((state) => state.login);
  const skin = useAppSelector((state) => state.app.skinResource);
  // The initialisers are functions, so storage is read on the first render and not again at each
  // keystroke. A missing entry becomes '', which keeps both inputs controlled.
  const [loginName, setLoginName] = useState(() => AppStorage.get('loginName') ?? '');
  const [password, setPassword] = useState(() => credentialStore.read() ?? '');
  const [passwordHide, setPasswordHide] = useState(true);
  const [verifyCode, setVerifyCode] = useState('');
  // Ticked from the start on iOS; on other platforms missingInput holds the sign-in back until the
  // box is ticked.
  const [isSelectAgreement, setIsSelectAgreement] = useState(Platform.OS === 'ios');
  // Held here because VerifyCodeRow is removed and mounted again as isShowVerifyCode changes; the
  // id stays the same throughout.
  const countDownId = useId();
  const [, run] = useBusy();
  const passwordInput = useRef<TextInput>(null);
  const consent = useRef<ConsentDialogHandle>(null);
  const insets = useSafeAreaInsets();
  const isKeyboardOpen = useKeyboardOpen();

  // Runs once per mount, as dispatch keeps its identity. The dialog's handle is attached by then,
  // because React sets refs before it runs such effects; without stored consent the dialog opens
  // at once.
  useEffect(() => {
    dispatch(updateShowVerifyCode());
    dispatch({ type: actionTypes.UPDATE_IS_LOGIN_SWIPER, isLoginSwiper: true });
    if (!hasConsent()) consent.current?.open();
  }, [dispatch]);

  // Sets the state directly and not through edit, so emptying the password this way dispatches
  // nothing.
  useEvent('clearLoginPassword', () => setPassword(''));

  /** A code belongs to the account it was asked for. */
  const edit = (write: (text: string) => void) => (text: string) => {
    // edit(setLoginName) returns the handler that takes the text. The code field gets the bare
    // setVerifyCode instead, or each digit typed would dispatch updateShowVerifyCode too.
    write(text);
    dispatch(updateShowVerifyCode());
  };

  // Gives the text for the first gap, from the top of the form down, or undefined when nothing is
  // missing. The code counts only while its row is shown.
  const missingInput = () => {
    if (!loginName) return '请输入登录账号';
    if (!password) return '请输入登录密码';
    if (isShowVerifyCode && !verifyCode) return '请输入验证码';
    if (!isSelectAgreement) return '请阅读并同意隐私政策与用户协议';
  };

  const loginCommit = async () => {
    if (!hasConsent()) return;
    const missing = missingInput();
    if (missing) return void Toast.show(missing, { hideOnPress: true });
    const { desEcb } = await import('./desEcb');
    // Taken once and used twice: for the password 'abc' at 1700000000000 the text to encrypt is
    // 'abc-1700000000000', and s carries the same 1700000000000. A second Date.now() could differ.
    const s = Date.now();
    // Spreading false adds nothing, so smsCode is absent, not empty, when no code is asked for.
    const request = {
      account: loginName,
      password: desEcb(`${password}-${s}`, config.LOGIN_KEY),
      s,
      scope: 3 as const,
      deviceInfo: { uuid: AppStorage.get('userRandomSign') ?? '', uniqueId: await DeviceInfo.uniqueId },
      ...(isShowVerifyCode && { smsCode: verifyCode }),
    };
    // Awaited so that run covers the whole request.
    await dispatch(getLoginCity(request, password));
  };

  const findPassword = () => {
    if (!hasConsent()) return;
    // FindPassword calls this before it closes, with an empty password: the account is filled in,
    // the old password disappears, and the user types the new one.
    const callback = (found: { loginName: string; password: string }) => {
      edit(setLoginName)(found.loginName);
      setPassword(found.password);
    };
    NavigationService.goPage({ loginName, callback }, 'FindPassword');
  };

  // Platforms other than iOS, the web included, follow the Android switch.
  const showRegister = Platform.OS === 'ios' ? skin.showRegisterIos : skin.showRegisterAndroid;
  // An open keyboard shrinks the spacer to the top inset, which moves the form up. Otherwise, with
  // scaled values taken as plain numbers, a window of 1300 gives 1300 - 860 = 440, and one of 1600
  // gives 565, as 740 exceeds SCENERY.
  const sceneryHeight = isKeyboardOpen ? insets.top : Math.min(SCENERY, windowSize().height - FORM);

  // The image stays still behind the ScrollView, and an empty view of sceneryHeight lets it show
  // above the card. With taps 'handled', a button works at the first press while the keyboard is
  // open. The sign-in button merely looks faded while a field is empty; it still runs loginCommit,
  // whose toast names the gap.
  return (
    <AboveKeyboard style={styles.page}>
      <Image
        source={skin.loginBackgroundImage ? { uri: skin.loginBackgroundImage } : require('@/images/session/houses.jpg')}
        style={styles.scenery}
      />
      <ScrollView contentContainerStyle={styles.scroll} keyboardShouldPersistTaps="handled" bounces={false}>
        <View style={{ height: sceneryHeight }} />
        <View style={[styles.card, { paddingBottom: insets.bottom + scaleSize(40) }]}>
          <View style={styles.titleRow}>
            <Image source={require('@/images/logo.png')} style={styles.logo} />
            <Text style={styles.title}>欢迎来到VUva</Text>
          </View>

          <LineInput
            value={loginName}
            onChangeText={edit(setLoginName)}
            placeholder="请输入登录账号"
            autoComplete="username"
            returnKeyType="next"
            submitBehavior="submit"
            onSubmitEditing={() => passwordInput.current?.focus()}
          />
          <LineInput
            ref={passwordInput}
            value={password}
            onChangeText={edit(setPassword)}
            placeholder="请输入登录密码"
            autoComplete="current-password"
            secureTextEntry={passwordHide}
            returnKeyType="go"
            onSubmitEditing={() => run(loginCommit)}
          >
            <Pressable
              style={styles.eye}
              onPress={() => setPasswordHide(!passwordHide)}
              accessibilityRole="button"
              accessibilityLabel={passwordHide ? '显示密码' : '隐藏密码'}
            >
              <EyeIcon isOpen={!passwordHide} />
            </Pressable>
          </LineInput>
          {isShowVerifyCode && (
            <VerifyCodeRow
              countDownId={countDownId}
              phone={receiveVerifyCodeOfPhone}
              value={verifyCode}
              onChangeText={setVerifyCode}
              onSubmit={() => run(loginCommit)}
            />
          )}

          <Pressable
            style={({ pressed }) => [
              styles.button,
              skin.tabSelected ? { backgroundColor: skin.tabSelected } : undefined,
              pressed && styles.pressed,
              !(loginName && password) && styles.faded,
            ]}
            onPress={() => run(loginCommit)}
            accessibilityRole="button"
          >
            <Text style={styles.buttonText}>登录</Text>
          </Pressable>
          <Pressable style={styles.findPassword} onPress={findPassword} accessibilityRole="link">
            <Text style={styles.findPasswordText}>找回密码</Text>
          </Pressable>

          <View style={styles.foot}>
            {showRegister && (
              <Pressable
                style={styles.register}
                onPress={() => NavigationService.goPage({}, 'Register')}
                accessibilityRole="link"
              >
                <Text style={styles.registerText}>用户注册</Text>
              </Pressable>
            )}
            <View style={styles.agreement}>
              <Pressable
                style={styles.tick}
                onPress={() => setIsSelectAgreement(!isSelectAgreement)}
                accessibilityRole="checkbox"
                aria-checked={isSelectAgreement}
              >
                <TickBox isTicked={isSelectAgreement} />
                <Text style={styles.agreementText}>已阅读并同意</Text>
              </Pressable>
              <Text style={styles.link} onPress={openPrivacy} accessibilityRole="link">
                《隐私政策》
              </Text>
              <Text style={styles.link} onPress={openContract} accessibilityRole="link">
                《用户协议》
              </Text>
            </View>
          </View>
        </View>
      </ScrollView>
      <ConsentDialog ref={consent} pushToPrivacy={openPrivacy} pushToAgreement={openContract} />
    </AboveKeyboard>
  );
}

/**
 * Read when Login renders, after the module has loaded, so it may stand below the component.
 */
const SCENERY = scaleSize(565);
/** What the form needs at least below the scenery. */
const FORM = scaleSize(860);

/**
 * The image is 640 high against a spacer of up to 565, so at least 75 reach behind the card and
 * fill the corners that its radius of 48 cuts away. Content, card and foot all grow, which puts
 * the agreement row at the bottom when there is room to spare.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#FFFFFF' },
  scenery: {
    position: 'absolute',
    top: 0,
    width: '100%',
    height: scaleSize(640),
    backgroundColor: '#E4EEFC',
  },
  scroll: { flexGrow: 1 },
  card: {
    flexGrow: 1,
    paddingHorizontal: scaleSize(56),
    paddingTop: scaleSize(60),
    borderTopLeftRadius: scaleSize(48),
    borderTopRightRadius: scaleSize(48),
    backgroundColor: '#FFFFFF',
  },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(20), marginBottom: scaleSize(44) },
  logo: { width: scaleSize(80), height: scaleSize(80) },
  title: { fontSize: scaleSize(46), fontWeight: '600', color: TEXT_COLOR.TITLE },
  eye: { width: scaleSize(88), height: scaleSize(88), alignItems: 'flex-end', justifyContent: 'center' },
  button: {
    height: scaleSize(92),
    marginTop: scaleSize(64),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scaleSize(16),
    backgroundColor: TEXT_COLOR.THEME,
  },
  pressed: { opacity: 0.8 },
  faded: { opacity: 0.4 },
  buttonText: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, color: TEXT_COLOR.T_FFF },
  findPassword: { alignSelf: 'flex-end', paddingVertical: scaleSize(24), paddingLeft: scaleSize(40) },
  findPasswordText: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_666 },
  foot: { flexGrow: 1, alignItems: 'center', justifyContent: 'flex-end' },
  register: { paddingVertical: scaleSize(16), paddingHorizontal: scaleSize(40) },
  registerText: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.THEME },
  agreement: { flexDirection: 'row', alignItems: 'center' },
  tick: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(10), paddingVertical: scaleSize(20) },
  agreementText: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  link: { paddingVertical: scaleSize(20), fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.THEME },
});
