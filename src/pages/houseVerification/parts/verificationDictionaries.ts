/** The ways to prove that a house is on offer. */
export const PROOF = { voice: 0, smsCode: 1, entrust: 3, certificate: 4 } as const;
type ProofKey = (typeof PROOF)[keyof typeof PROOF];

export const CertificaterType: { key: ProofKey; name: string }[] = [
  { key: PROOF.voice, name: '语音业主验证' },
  { key: PROOF.smsCode, name: '房源验证码验证' },
  { key: PROOF.entrust, name: '上传书面委托服务协议' },
  { key: PROOF.certificate, name: '上传房产证/身份证明' },
];

/** Stand before the reason of a rejection, by what was rejected. */
export const rejectReasonVerifyWayEnum = [
  { key: 2, name: '[房产证验真驳回] ' },
  { key: 3, name: '[书面委托协议验真驳回] ' },
  { key: 5, name: '[钥匙委托协议验真驳回] ' },
  { key: 6, name: '[VIP委托协议验真驳回] ' },
  { key: 8, name: '[语音业主验真驳回] ' },
];
