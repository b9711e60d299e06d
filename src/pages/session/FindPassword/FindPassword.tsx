/*
 * Resets a forgotten password in two requests: one has a code sent to the phone, the other hands
 * in phone, code and new password. The input lives in local state, with the phone kept as it is
 * shown, in groups; checks and requests use it without blanks. Both actions go through run and
 * succeeds, so a failed request leaves the typed input in place. Success reports to the caller
 * through callback and closes the screen.
 */
import { type ReactNode, useId, useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Button } from '@/component/PQComponent';
import { Toast } from '@/component/PQComponent/Toast';
import { CountDownButton, type CountDownHandle } from '@/component/shared/details/CountDownButton';
import { Loading } from '@/component/shared/overlays/Loading';
import { Page } from '@/component/shared/page/Page';
import { useBusy } from '@/core/hooks/useBusy';
import { useScreen } from '@/core/hooks/useScreen';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { followsPasswordRule, PASSWORD_HINT } from '@/core/passwordRule';
import type { ScreenProps } from '@/core/routes';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { Validators } from '@/core/Validators';
import { accountService } from '@/services/accountService';
import { EyeIcon } from '../EyeIcon';
import { ClearableInput } from './ClearableInput';
import { groupPhone, typePhone, withoutBlanks } from './phoneFormat';

interface Params {
  /** The account typed so far; a phone number is taken over. */
  loginName?: string;
  /**
   * Called once the new password has been accepted, before the screen closes; password comes as an
   * empty string.
   */
  callback?: (found: { loginName: string; password: string }) => void;
}

/** Shows the busy mark while it lasts; a refusal has been shown by then. */
async function succeeds(request: Promise<unknown>) {
  Loading.show();
  try {
    // A rejection becomes false here, so callers need no catch, and finally takes the mark away in
    // both cases before the result is handed on.
    await request;
    return true;
  } catch {
    return false;
  } finally {
    Loading.hidden();
  }
}

/** A new password for the owner of the phone number, without being signed in. */
export default function FindPassword({ params: { loginName = '', callback } }: ScreenProps<Params>) {
  const { closeScreen } = useScreen();
  const [, run] = useBusy();
  // An account under 11 characters is no whole phone number and leaves the field empty;
  // '13851200000' starts as '138 5120 0000'.
  const [phoneNum, setPhoneNum] = useState(() => (loginName.length >= 11 ? groupPhone(loginName) : ''));
  const [verCode, setVerCode] = useState('');
  const [password, setPassword] = useState('');
  const [passwordHide, setPasswordHide] = useState(true);
  const countDown = useRef<CountDownHandle>(null);
  const countDownId = useId();
  const phone = withoutBlanks(phoneNum);

  const sendVerification = async () => {
    if (!phone) return;
    if (!Validators.checkout_mobliePhone(phone)) return Toast.show('请输入正确的手机号码');
    // Starts before the request, so the wait for the answer already counts towards the 60 seconds.
    countDown.current?.startCountDown();
    // Loading the module, signing and sending form one promise, so the busy mark spans all three.
    // The signature is made over the same { phone } that is sent.
    const send = async () => {
      const { signInformation } = await import('./signInformation');
      await accountService.fpSendVerCode({ phone }, await signInformation({ phone }));
    };
    if (await succeeds(send())) Toast.show('验证码发送成功');
  };

  const findPasswordCommit = async () => {
    // The first check that fails ends the commit with its own message, before anything is sent.
    if (!Validators.checkout_mobliePhone(phone)) return Toast.show('请输入正确的手机号码');
    if (verCode.length !== 6) return Toast.show('请输入6位验证码');
    if (!followsPasswordRule(password)) return Toast.show(PASSWORD_HINT);
    if (!(await succeeds(accountService.findPassword({ phone, code: verCode, freshPassword: password })))) return;
    Toast.show('密码重置成功，请重新登录');
    // The phone goes back without blanks, and the empty password makes the sign-in form drop the
    // old one.
    callback?.({ loginName: phone, password: '' });
    closeScreen();
  };

  // A maxLength of 13 is 11 digits plus the two blanks of '138 5120 0000'. The phone field hands
  // typePhone both the new text and the one shown before, because it regroups only what was added
  // at the end. The button wants all three fields filled; their form is checked on commit.
  return (
    <Page title="找回密码" scroll style={styles.body}>
      <Row title="手机号">
        <ClearableInput
          value={phoneNum}
          onChangeText={(text) => setPhoneNum(typePhone(text, phoneNum))}
          placeholder="请输入手机号"
          keyboardType="number-pad"
          autoComplete="tel"
          maxLength={13}
          clearable
        />
      </Row>
      <Row title="验证码">
        <ClearableInput
          value={verCode}
          onChangeText={setVerCode}
          placeholder="请输入验证码"
          keyboardType="number-pad"
          autoComplete="one-time-code"
          maxLength={6}
          clearable
        />
        <View style={styles.upright} />
        <CountDownButton
          ref={countDown}
          id={countDownId}
          count={60}
          beginText="获取验证码"
          endText="重新获取"
          changeWithCount={(seconds) => `${seconds}s`}
          pressAction={() => run(sendVerification)}
          frameStyle={styles.send}
          activeTextStyle={!phoneNum && styles.inactive}
        />
      </Row>
      <Row title="密码">
        <ClearableInput
          value={password}
          onChangeText={setPassword}
          placeholder="请输入新密码"
          autoComplete="new-password"
          secureTextEntry={passwordHide}
          maxLength={16}
          clearable
        />
        <Pressable
          style={styles.eye}
          onPress={() => setPasswordHide(!passwordHide)}
          accessibilityRole="button"
          accessibilityLabel={passwordHide ? '显示密码' : '隐藏密码'}
        >
          <EyeIcon isOpen={!passwordHide} />
        </Pressable>
      </Row>
      <Text style={styles.hint}>{PASSWORD_HINT}</Text>
      <Button
        type="primary"
        text="完成"
        disabled={!(phoneNum && verCode && password)}
        onPress={() => run(findPasswordCommit)}
        style={styles.button}
      />
    </Page>
  );
}

/**
 * Gives the title a column of fixed width, so that the inputs of the three rows start at the same
 * place.
 */
const Row = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.row}>
    <Text style={styles.title}>{title}</Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  body: { flexGrow: 1, paddingHorizontal: scaleSize(32), backgroundColor: '#FFFFFF' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: scaleSize(108),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  title: { width: scaleSize(140), fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE },
  upright: { width: pixelRatio(2), height: scaleSize(32), backgroundColor: LINE_COLOR.LINE_DDDDDD },
  send: { width: scaleSize(180) },
  inactive: { color: TEXT_COLOR.T_999 },
  eye: { width: scaleSize(80), height: '100%', alignItems: 'flex-end', justifyContent: 'center' },
  hint: { paddingVertical: scaleSize(20), fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  button: { width: '100%', marginTop: scaleSize(40) },
});
