/*
 * Renders the line for the SMS code with a send button inside it. The typed code belongs to the
 * parent, which gets it through onChangeText and is told of the keyboard's go key through
 * onSubmit. The button asks the server for a code and starts its count-down through a ref.
 */
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { Toast } from '@/component/PQComponent/Toast';
import { CountDownButton, type CountDownHandle } from '@/component/shared/details/CountDownButton';
import { useBusy } from '@/core/hooks/useBusy';
import { baseApi } from '@/services/baseService';
import { LineInput } from './LineInput';

interface Props {
  /** The count-down goes on while the row is hidden. */
  countDownId: string;
  phone?: string;
  value: string;
  onChangeText: (code: string) => void;
  onSubmit: () => void;
}

export function VerifyCodeRow({ countDownId, phone, value, onChangeText, onSubmit }: Props) {
  const countDown = useRef<CountDownHandle>(null);
  const [, run] = useBusy();

  const sendVerifyCode = async () => {
    // Without a phone number no request goes out and no count-down starts.
    if (!phone) return void Toast.show('账户未绑定手机号，请联系管理员');
    // A refused request becomes false here instead of an exception, so the button stays ready for
    // another attempt and the 60 seconds are not spent on a code that was not sent.
    const isSent = await baseApi.sendOauthSmsCode({ phone, t: Date.now() }, true).then(
      () => true,
      () => false,
    );
    if (isSent) countDown.current?.startCountDown();
  };

  return (
    <LineInput
      value={value}
      onChangeText={onChangeText}
      placeholder="请输入验证码"
      keyboardType="numeric"
      autoComplete="one-time-code"
      maxLength={6}
      returnKeyType="go"
      onSubmitEditing={onSubmit}
    >
      <CountDownButton
        ref={countDown}
        id={countDownId}
        count={60}
        beginText="获取验证码"
        endText="获取验证码"
        changeWithCount={(seconds) => `${seconds}s`}
        pressAction={() => run(sendVerifyCode)}
        frameStyle={styles.send}
      />
    </LineInput>
  );
}

const styles = StyleSheet.create({ send: { alignItems: 'flex-end' } });
