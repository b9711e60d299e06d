import { Toast } from '@/component/PQComponent/Toast';
import { useSend } from '@/component/shared/forms/useSend';
import { missingEntry } from '@/component/shared/papers/missingEntry';
import { SIGNED_ONLINE } from '@/core/entrustDictionaries';
import { events } from '@/core/events';
import { NavigationService } from '@/core/NavigationService';
import { entrustApi } from '@/services/entrustService';
import { houseVerificationApi } from '@/services/houseVerificationService';
import { PROOF } from '../parts/verificationDictionaries';
import { onlineFault, paperFault } from './faults';
import type { ProofForm } from './useProof';

/** Sends the proof in its chosen way; what fails leaves the form as it is. */
export function useSending(form: ProofForm) {
  const { verifyInfoId, houseId, businessType, ownerPhone, code, paper, photos, online, certificate } = form;
  const [, sendForm] = useSend();
  const send = (ask: () => Promise<void>, doneText = '保存成功') =>
    sendForm(ask, { doneText, tell: () => events.emit('refreshverificationList', {}) });

  const sendCode = () => {
    if (!code) return Toast.show('请选择验证码');
    const proof = { phone: ownerPhone ?? '', code, verifyInfoId, businessType };
    return send(() => houseVerificationApi.postVerifySmsVerification(proof));
  };

  const sendPaper = () => {
    const fault = paperFault(paper, photos.ids);
    if (fault) return Toast.show(fault);
    const { remark_note: remark, ...agreement } = paper;
    const record = { houseId, ...agreement, remark, uploadImageIds: photos.ids.join(',') };
    return send(() => entrustApi.addDelegate(record, businessType === 0));
  };

  const chooseSignatory = () => {
    const fault = onlineFault(online);
    if (fault) return Toast.show(fault);
    NavigationService.goPage({ onlineEntrustmentData: online, sourcePage: 'houseVerify' }, 'WrittenEntrustSignatory');
  };

  const sendCertificate = () => {
    const missing = missingEntry(certificate.records);
    if (missing) return Toast.show(missing);
    const houseKind = online.houseType === 2 ? 1 : 0;
    return send(() => entrustApi.uploadHouseCertificateAndIdentity(houseKind, certificate.records), '操作成功');
  };

  return () => {
    if (form.way === PROOF.smsCode) return sendCode();
    if (form.way === PROOF.certificate) return sendCertificate();
    if (form.way !== PROOF.entrust) return;
    if (!form.signing) return Toast.show('请选择委托类型');
    return form.signing === SIGNED_ONLINE ? chooseSignatory() : sendPaper();
  };
}
