import Info from 'lucide-react-native/icons/info';
import { useRef } from 'react';
import { StyleSheet, Text, TextInput, View } from 'react-native';
import { CountDownButton, type CountDownHandle } from '@/component/shared/details/CountDownButton';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { InputRow } from '@/component/shared/forms/entryRows';
import { Tooltip } from '@/component/shared/overlays/Tooltip';
import { useBusy } from '@/core/hooks/useBusy';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { phoneNumberAnonymous } from '@/core/utils/text';
import { houseVerificationApi } from '@/services/houseVerificationService';
import type { ProofForm } from './useProof';

const warningText = '验证码会发到业主手机，请向业主获取';

/** The owner reads out the code that was sent to him. */
export function SmsCodeProof({ form }: { form: ProofForm }) {
  const { verifyInfoId, businessType, ownerPhone = '', code, setCode } = form;
  const countDown = useRef<CountDownHandle>(null);
  const [, run] = useBusy();

  const send = async () => {
    try {
      await houseVerificationApi.postSendSmsVerification({ phone: ownerPhone, verifyInfoId, businessType });
    } catch {
      return;
    }
    countDown.current?.startCountDown();
  };

  return (
    <>
      <InputRow title="业主手机号" editable={false} value={phoneNumberAnonymous(ownerPhone) || '暂无数据'} />
      <View style={styles.row}>
        <Text style={styles.title}>
          验证码<Text style={styles.star}> *</Text>
        </Text>
        <Tooltip text={warningText} width={scaleSize(635)} height={scaleSize(78)}>
          <Info size={scaleSize(28)} color={TEXT_COLOR.T_999} />
        </Tooltip>
        <TextInput
          style={styles.input}
          value={code}
          onChangeText={setCode}
          placeholder="请输入"
          placeholderTextColor={TEXT_COLOR.T_999}
          keyboardType="numeric"
          maxLength={6}
          accessibilityLabel="验证码"
        />
        <View style={styles.stroke} />
        <CountDownButton
          ref={countDown}
          id={`proof ${verifyInfoId}`}
          count={120}
          beginText="发送验证码"
          endText="发送验证码"
          changeWithCount={(seconds) => `发送验证码(${seconds}s)`}
          pressAction={() => run(send)}
        />
      </View>
      <DividerLine />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12), height: scaleSize(100) },
  title: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
  star: { color: TEXT_COLOR.TEXT_RED_VI_COLOR },
  input: { flex: 1, minWidth: 0, textAlign: 'right', fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
  stroke: { width: pixelRatio(1), height: scaleSize(32), backgroundColor: LINE_COLOR.LINE_EEEEEE },
});
