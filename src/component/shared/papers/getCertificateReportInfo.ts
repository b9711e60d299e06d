/*
 * Loads the paper that a report is about and gives it as parts of rows and photos. The kind of
 * certificate picks a reader, which asks the service for the paper, has `accusedRows` word it and
 * adds the addresses of its photos. A kind without a reader throws, and a failed request rejects
 * to the caller. A paper that is not there gives an empty list, except for the certificate, which
 * has its two parts even then.
 */
import { CERTIFICATE_KIND } from '@/core/entrustDictionaries';
import { isCode } from '@/core/utils/isCode';
import { codesOf } from '@/core/utils/labels';
import { photoAddress } from '@/core/watermark';
import { entrustApi } from '@/services/entrustService';
import { houseKindCodes } from '@/services/houseKindCodes';
import {
  type AccusedRow,
  contractRows,
  deedTaxRows,
  keyRows,
  ownerRows,
  type PaperWords,
  roomRows,
  surveyRows,
  vipRows,
  writtenRows,
} from './accusedRows';
import { SIGNED_FILE } from './signedFileOf';

/** What a report against a paper says of the paper. */
export interface Accusation {
  /** Of `CERTIFICATE_KIND`. */
  certificateType: number;
  houseId: string;
  /** 0 a sale. */
  houseType: number;
}

/** A certificate with its owner's identity has two such parts, any other paper one. */
export interface AccusedPart {
  rows: AccusedRow[];
  /** Addresses. */
  photos: string[];
  /** In place of the photos. */
  file?: { perSignStatus?: string; delegatePdfUrl?: string };
}

const formatImageList = (ids: string[]) => ids.map((id) => photoAddress(id, ''));

/**
 * Takes the record beside its rows because the ids of the photos are in the record. The survey
 * does without this function, as its photos are not kept under `uploadImageIds`.
 */
const partOf = (rows: AccusedRow[], { uploadImageIds }: { uploadImageIds?: string | null }): AccusedPart => ({
  rows,
  photos: formatImageList(codesOf(uploadImageIds)),
});

/**
 * All readers are called alike, though just the VIP one needs `words`. A reader may hand on an
 * absent reply in place of parts, so its result has to go through the fallback in
 * `getCertificateReportInfo`.
 */
type Reader = (houseId: string, isSale: boolean, words: PaperWords) => Promise<AccusedPart[]>;

/**
 * The `undefined` in the type makes the compiler insist on the check for a kind that has no
 * reader.
 */
const readers: Record<number, Reader | undefined> = {
  async [CERTIFICATE_KIND.vip](houseId, _isSale, words) {
    const paper = await entrustApi.getVIPEntrust(houseId);
    return paper && [partOf(vipRows(paper, words), paper)];
  },
  async [CERTIFICATE_KIND.key](houseId) {
    const paper = await entrustApi.getKeyEntrust(houseId);
    return paper && [partOf(keyRows(paper), paper)];
  },
  async [CERTIFICATE_KIND.entrust](houseId, isSale) {
    const paper = await entrustApi.getWrittenEntrust(houseId, isSale);
    // Has to come before the entries are taken out, which would throw on null or undefined.
    if (!paper) return paper;
    const { certificateType, perSignStatus, delegatePdfUrl } = paper;
    // Set for a paper of the signed kind alone. `AccusedPaper` shows the file as soon as there is
    // one and leaves the photos out, although they are still in the part.
    const file = isCode(certificateType, SIGNED_FILE) ? { perSignStatus, delegatePdfUrl } : undefined;
    return [{ ...partOf(writtenRows(paper), paper), file }];
  },
  async [CERTIFICATE_KIND.deedTax](houseId, isSale) {
    const paper = await entrustApi.getDeedTax(houseId, isSale);
    return paper && [partOf(deedTaxRows(paper), paper)];
  },
  async [CERTIFICATE_KIND.contract](houseId, isSale) {
    const paper = await entrustApi.getHouseContract(houseId, isSale);
    return paper && [partOf(contractRows(paper), paper)];
  },
  async [CERTIFICATE_KIND.certificate](houseId, isSale) {
    const papers = await entrustApi.getHouseCertificateAndIdentity(houseKindCodes(isSale).businessType, { houseId });
    // If the reply is absent, both halves become empty objects. The result is then two parts
    // without photos, their rows mostly "-", and not an empty list.
    const { roomInputVO: room = {}, identityInfoInputVO: owner = {} } = papers ?? {};
    return [partOf(roomRows(room), room), partOf(ownerRows(owner), owner)];
  },
  async [CERTIFICATE_KIND.survey](houseId, isSale) {
    const info = await entrustApi.getSurveyInfoDetail(houseId, isSale);
    // `imgList` is used as it comes, whereas the other kinds have ids that must first become
    // addresses.
    return info && [{ rows: surveyRows(info), photos: info.imgList ?? [] }];
  },
};

/** The paper as the house has it now; no parts where the reply holds none. */
export async function getCertificateReportInfo({ certificateType, houseId, houseType }: Accusation, words: PaperWords) {
  const read = readers[certificateType];
  // An unknown kind is an error and not an empty result, so that it can't pass for a paper that
  // the house lacks.
  if (!read) throw new Error(`No paper is of kind ${certificateType}.`);
  return (await read(houseId, isCode(houseType, 0), words)) ?? [];
}
