/*
 * Brings the review states of a house's papers and of its survey into one form, passing their
 * codes through `codeOf` so that rules can compare them.
 */
import { SIGNED_ON_PAPER } from '@/core/entrustDictionaries';
import { codeOf } from '@/core/utils/labels';
import type { CertificateState, HouseCertificateData, SurveyInfoState } from './entrustRecords';

/**
 * The default covers an undefined paper. The spread comes first so that the converted codes
 * replace the raw ones.
 */
const stateOf = (paper: CertificateState = { hasUpload: false }): CertificateState => ({
  ...paper,
  examinationStatus: codeOf(paper.examinationStatus),
  examinationResult: codeOf(paper.examinationResult),
});

/** All papers with the numbers that rules compare; one of which the reply says nothing has not been filed. */
export function paperStatesOf(reply: Partial<HouseCertificateData> | null): HouseCertificateData {
  // A null reply still gives a full record, except that a missing `vipDelegate` stays missing. A
  // `delegateType` that converts to 0 or nothing becomes `SIGNED_ON_PAPER`.
  const { delegate, keyDelegate, vipDelegate, deedTax, houseRoomAndIdentityInfo, houseContract } = reply ?? {};
  return {
    delegate: {
      ...delegate,
      ...stateOf(delegate),
      delegateType: codeOf(delegate?.delegateType) || SIGNED_ON_PAPER,
      type: codeOf(delegate?.type),
    },
    keyDelegate: stateOf(keyDelegate),
    vipDelegate: vipDelegate && stateOf(vipDelegate),
    deedTax: stateOf(deedTax),
    houseRoomAndIdentityInfo: stateOf(houseRoomAndIdentityInfo),
    houseContract: stateOf(houseContract),
    houseDetailVideoInfoVO: (reply?.houseDetailVideoInfoVO ?? []).map((film) => ({
      ...film,
      status: Number(film.status),
    })),
  };
}

/**
 * Unlike `paperStatesOf`, a null reply gives undefined here, not a filled record.
 */
export const surveyStateOf = (reply: SurveyInfoState | null) =>
  reply ? { ...reply, status: codeOf(reply.status) } : undefined;
