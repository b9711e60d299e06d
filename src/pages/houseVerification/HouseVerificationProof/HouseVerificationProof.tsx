import { Toast } from '@/component/PQComponent/Toast';
import { ChoiceRow } from '@/component/shared/forms/entryRows';
import { FormCard } from '@/component/shared/forms/FormCard';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { Page } from '@/component/shared/page/Page';
import { CertificateAndIdentityFields } from '@/component/shared/papers/CertificateAndIdentityFields';
import { usePickers } from '@/component/shared/pickers/usePickers';
import { nameOf } from '@/core/entrustDictionaries';
import type { ScreenProps } from '@/core/routes';
import { CertificaterType, PROOF } from '../parts/verificationDictionaries';
import { EntrustProof } from './EntrustProof';
import { HouseRows } from './HouseRows';
import { LastRejection } from './LastRejection';
import { SmsCodeProof } from './SmsCodeProof';
import { type ProofParams, useProof } from './useProof';
import { useSending } from './useSending';
import { VoiceProof } from './VoiceProof';

/** An agent proves that a house is on offer, in one of several ways. */
export default function HouseVerificationProof({ params }: ScreenProps<ProofParams>) {
  const form = useProof(params);
  const { way, ways, isNew, leaving } = form;
  const submit = useSending(form);
  const { pick } = usePickers();
  /** A recorded call is the proof by itself. */
  const isSent = way !== undefined && way !== PROOF.voice;

  const chooseWay = async () => {
    if (form.loadWays) return form.loadWays();
    if (!ways.length) return Toast.show('没有配置举证方式');
    const data = ways.map(({ name }) => name);
    const choice = await pick({ title: '选择举证方式', data, selected: [nameOf(ways, way)] });
    if (choice) form.chooseWay(ways[choice.indexes[0]].key);
  };

  return (
    <Page
      title="举证信息"
      scroll
      backClick={leaving.leave}
      mainButton={isSent ? { text: '提交', onPress: submit } : undefined}
    >
      <FormCard>
        <HouseRows house={form.house} />
        <ChoiceRow title="举证原因" value={isNew ? '新增房源验真举证' : '库存房源验证举证'} />
      </FormCard>
      {(Boolean(params.remarks) || !isNew) && (
        <LastRejection rejection={form.rejection} houseVerifyId={params.verifyInfoId} />
      )}
      <FormCard>
        <ChoiceRow title="举证方式" required value={nameOf(CertificaterType, way)} onPress={chooseWay} />
        {way === PROOF.voice && <VoiceProof number={form.privacyNumber} />}
        {way === PROOF.smsCode && <SmsCodeProof form={form} />}
      </FormCard>
      {way === PROOF.entrust && <EntrustProof form={form} />}
      {way === PROOF.certificate && <CertificateAndIdentityFields form={form.certificate} />}
      <ConfirmModal {...leaving.question} />
    </Page>
  );
}
