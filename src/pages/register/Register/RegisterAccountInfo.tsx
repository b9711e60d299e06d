/*
 * Takes a phone number and the code sent to it, then asks what is already held for that phone. The
 * city's region comes from the step before, and the typed values live in the wizard's form.
 * sendVerification sends a code and starts the countdown; checkCode turns the reply into the
 * personal form and then either submits at once or opens the next step. Both run through the
 * wizard's run, so they share its busy state.
 */
import { useId, useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Toast } from '@/component/PQComponent';
import { CountDownButton, type CountDownHandle } from '@/component/shared/details/CountDownButton';
import { InputRow } from '@/component/shared/forms/entryRows';
import { FormCard } from '@/component/shared/forms/FormCard';
import type { ReplyEnvelope } from '@/core/http/RequestOptions';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { Validators } from '@/core/Validators';
import { registerApi } from '@/services/registerService';
import { askForHeld, needsNoForm, personalFormOf } from './heldApplication';
import { type Frame, RegisterFrame } from './RegisterFrame';
import type { ChangeField, PersonalForm, RegisterForm, StoreDetails } from './useRegisterForm';

interface Props extends Pick<RegisterForm, 'role' | 'sageDetails' | 'storeDetails'> {
  frame: Frame;
  region?: string;
  onChangeField: ChangeField;
  onChangePersonalInformation: (record: PersonalForm) => void;
  onPrePage: () => void;
  onNextPage: () => void;
  /**
   * Reads the stored personal form, so onChangePersonalInformation has to be called before it.
   */
  submitRegister: () => Promise<void>;
  run: (routine: () => Promise<unknown>) => Promise<void>;
}

/** Proves the phone, and takes up what the platform holds for it. */
export function RegisterAccountInfo({ frame, role, region, sageDetails, storeDetails, ...wizard }: Props) {
  const { phone, verifyCode } = sageDetails;
  // The countdown lives in the button; this handle starts it after a sent code and resets it when
  // the number changes.
  const countDown = useRef<CountDownHandle>(null);
  const countDownId = useId();

  const changePhone = (text: string) => {
    // The wait belonged to the previous number, so a code for the new one may be asked for at
    // once.
    countDown.current?.resetCountDown();
    // Keeps digits only, as pasted text may bring spaces or dashes: "12-3 4" becomes "1234".
    wizard.onChangeField('sageDetails', 'phone', text.replace(/\D/g, ''));
  };

  const sendVerification = async () => {
    // The number's form is checked here, before a code is sent. The main button asks only that
    // both fields are filled.
    if (!Validators.checkout_mobliePhone(phone)) return void Toast.show('请输入正确的手机号码');
    if (!region) return void Toast.show('请先选择城市');
    // Agents and talents have separate endpoints that take the same arguments.
    const send = role === 'agent' ? registerApi.sendUserVerifyCode : registerApi.sendEnablingUserVerifyCode;
    try {
      await send(region, { phone }, true);
    } catch {
      // Leaves before the countdown starts, so after a failure the user can ask again without
      // waiting.
      return;
    }
    countDown.current?.startCountDown();
    Toast.show('验证码发送成功');
  };

  // Proves the phone and code, and decides which way the wizard goes on.
  const checkCode = async () => {
    const proof = { phone, code: verifyCode };
    try {
      const held = await askForHeld(role, region ?? '', proof);
      // Stored before the branch below, because both ways need it: submitRegister reads it, and
      // the last step is only rendered when it is there.
      wizard.onChangePersonalInformation(personalFormOf(region ?? '', proof, held, storeDetails));
      // Where what is held already suffices, the last step is skipped. If the sending then fails,
      // submitRegister swallows the error and the user stays here.
      if (needsNoForm(role, held)) await wizard.submitRegister();
      else wizard.onNextPage();
    } catch (refusal) {
      // A refusal is taken to be the server's reply. Anything without an errorMsg, such as an
      // ordinary Error, gets the general text.
      Toast.show((refusal as ReplyEnvelope).errorMsg ?? '该城市暂不支持注册');
    }
  };

  return (
    <RegisterFrame
      frame={frame}
      onPrePage={wizard.onPrePage}
      mainButton={{
        text: '下一步',
        disabled: !(phone.trim() && verifyCode.trim()),
        // Goes through run, so the wizard's step back is blocked while the check is under way.
        onPress: () => wizard.run(checkCode),
      }}
    >
      {storeDetails && <StoreCard store={storeDetails} />}
      <FormCard title="注册信息">
        <InputRow
          title="手机号"
          required
          value={phone}
          maxLength={11}
          keyboardType="number-pad"
          autoComplete="tel"
          onChangeText={changePhone}
        />
        <View style={styles.codeRow}>
          <View style={styles.code}>
            <InputRow
              title="验证码"
              required
              value={verifyCode}
              placeholder="请输入验证码"
              maxLength={6}
              keyboardType="number-pad"
              autoComplete="one-time-code"
              onChangeText={(text) => wizard.onChangeField('sageDetails', 'verifyCode', text)}
              border={false}
            />
          </View>
          <View style={styles.upright} />
          <CountDownButton
            ref={countDown}
            id={countDownId}
            count={59}
            beginText="获取验证码"
            endText="重新发送"
            changeWithCount={(seconds) => `${seconds}s`}
            pressAction={() => wizard.run(sendVerification)}
            frameStyle={styles.send}
          />
        </View>
      </FormCard>
    </RegisterFrame>
  );
}

/**
 * Shows the store found by the registration code, for reading only. It appears only when the step
 * before has stored one.
 */
const StoreCard = ({ store }: { store: StoreDetails }) => (
  <>
    <FormCard title="门店信息">
      <InputRow title="门店名称" required editable={false} value={store.storeName} />
      <InputRow title="门店地址" required editable={false} numberOfLines={2} value={store.storeAddress} />
      <InputRow title="门店负责人" required editable={false} value={store.storeOwner} border={false} />
    </FormCard>
    <Text style={styles.note}>以上是你即将入职门店的基本信息，如有问题请联系对应HR处理</Text>
  </>
);

/**
 * The code field takes the width that is left, and the minimum width of send keeps the row steady
 * as the button's text changes between label and seconds.
 */
const styles = StyleSheet.create({
  note: {
    marginTop: scaleSize(16),
    marginHorizontal: scaleSize(52),
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    lineHeight: scaleSize(36),
    color: TEXT_COLOR.T_999,
  },
  codeRow: { flexDirection: 'row', alignItems: 'center' },
  code: { flex: 1 },
  upright: {
    width: pixelRatio(2),
    height: scaleSize(32),
    marginLeft: scaleSize(20),
    backgroundColor: LINE_COLOR.LINE_DDDDDD,
  },
  send: { minWidth: scaleSize(170), alignItems: 'flex-end' },
});
