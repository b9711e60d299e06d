/*
 * Closes the account in three steps: a code is sent to the phone, the code is checked, and a last
 * question is confirmed. Each step is a request of its own, and a failed check never opens the
 * question. After the account is closed the stored credentials are forgotten first and the login
 * page opens next. A refusal keeps them, while any other failure forgets them without going to the
 * login page.
 */
import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import { useId, useRef, useState } from 'react';
import { Keyboard, Pressable, StyleSheet, View } from 'react-native';
import { Button, Toast } from '@/component/PQComponent';
import { CountDownButton, type CountDownHandle } from '@/component/shared/details/CountDownButton';
import { SoftIcon } from '@/component/shared/details/SoftIcon';
import { InputRow } from '@/component/shared/forms/entryRows';
import { FormCard } from '@/component/shared/forms/FormCard';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { Page } from '@/component/shared/page/Page';
import { useBusy } from '@/core/hooks/useBusy';
import { isRefusal } from '@/core/http/request';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { LINE_COLOR, TEXT_COLOR } from '@/core/ThemeTokens';
import { Validators } from '@/core/Validators';
import { credentialStore } from '@/device/credentialStore';
import { accountLogoffService } from '@/services/accountLogoffService';

/** Proves by a code that the account's number is the user's, asks once more, and closes the account. */
export default function AccountLogoffNext({ params: { cellPhone = '' } }: ScreenProps<{ cellPhone?: string }>) {
  // The number is kept from the first render and its input cannot be edited, so the code is sent
  // to and checked against the same number.
  const [phone] = useState(cellPhone);
  const [code, setCode] = useState('');
  const [isAsking, setIsAsking] = useState(false);
  const [, run] = useBusy();
  // The count is started from here and not by the press itself, so a number that is rejected or a
  // request that fails leaves the button ready for another try.
  const countDown = useRef<CountDownHandle>(null);
  const countDownId = useId();

  /** A refusal has been shown by then. */
  const sendCode = async () => {
    if (!phone) return void Toast.show('请输入手机号码');
    if (!Validators.checkout_mobliePhone(phone)) return void Toast.show('请输入正确的手机号码');
    // A failure becomes undefined and stops here. An empty text is a success with nothing to show,
    // so the count starts with or without a toast.
    const text = await accountLogoffService.sendAccountLogoff({ phone }).catch(() => undefined);
    if (text === undefined) return;
    if (text) Toast.show(text);
    countDown.current?.startCountDown();
  };
  const submit = async () => {
    // The button is only dimmed while something is missing and can still be pressed, so this check
    // is what stops the request.
    if (!code || !phone) return;
    Keyboard.dismiss();
    // A code that passes the check opens the question and closes nothing yet. The second handler
    // ends a failure quietly, so the promise given to run does not reject.
    await accountLogoffService.checkAccountLogoff({ phone, code }).then(
      () => setIsAsking(true),
      () => undefined,
    );
  };
  /** With the password this phone forgets the account's name, also where the answer alone got lost. */
  const closeAccount = () =>
    accountLogoffService.sureAccountLogoff().then(
      () => credentialStore.forget().then(NavigationService.resetToLoginPage),
      (error) => (isRefusal(error) ? undefined : credentialStore.forget()),
    );

  // The room around the form is pressable to put the keyboard away, as a number pad may have no
  // key for it. It is kept out of accessibility and tab order because it is no control of its own.
  return (
    <Page
      title="账号注销"
      hideUnderLine
      footer={
        <Button
          type="danger"
          text="提交注销"
          onPress={() => run(submit)}
          style={[styles.button, !(code && phone) && styles.incomplete]}
        />
      }
    >
      <Pressable style={styles.room} onPress={Keyboard.dismiss} accessible={false} tabIndex={-1}>
        <FormCard>
          <InputRow title="手机号" required value={phone} editable={false} />
          <View style={styles.codeRow}>
            <InputRow
              title="验证码"
              required
              placeholder="请输入验证码"
              value={code}
              onChangeText={setCode}
              keyboardType="number-pad"
              autoComplete="one-time-code"
              maxLength={6}
              border={false}
              style={styles.code}
            />
            <View style={styles.upright} />
            <CountDownButton
              ref={countDown}
              id={countDownId}
              count={59}
              beginText="获取验证码"
              endText="重新发送"
              changeWithCount={(seconds) => `${seconds}s`}
              pressAction={() => run(sendCode)}
              frameStyle={styles.send}
            />
          </View>
        </FormCard>
      </Pressable>
      <ConfirmModal
        modalVisible={isAsking}
        type="confirm"
        crest={<SoftIcon icon={TriangleAlert} tone="pink" size={128} />}
        titleText="风险提示"
        content="确认要账号注销吗，注销后将不可恢复"
        rightBtnText="确定"
        rightBtnStyle={styles.danger}
        rightBtnClick={() => run(closeAccount)}
        onClose={() => setIsAsking(false)}
      />
    </Page>
  );
}

/**
 * The sending button has a fixed width and the input takes the rest, so the input keeps its size
 * while the caption changes from '获取验证码' to '59s' and on to '重新发送'.
 */
const styles = StyleSheet.create({
  room: { flex: 1 },
  codeRow: { flexDirection: 'row', alignItems: 'center' },
  code: { flex: 1 },
  upright: {
    width: pixelRatio(2),
    height: scaleSize(32),
    marginLeft: scaleSize(24),
    backgroundColor: LINE_COLOR.LINE_DDDDDD,
  },
  send: { width: scaleSize(180), alignItems: 'flex-end' },
  button: { flex: 1 },
  incomplete: { opacity: 0.3 },
  danger: { color: TEXT_COLOR.TEXT_E64340_COLOR },
});
