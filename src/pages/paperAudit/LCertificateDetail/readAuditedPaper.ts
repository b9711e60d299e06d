/*
 * Brings the differing records of audited papers into one shape: a house and one or two parts of
 * rows with photos. The certificate type picks a reader from a table, the reader asks its own
 * endpoint by approval id, and a row builder turns the answer into rows. PaperCard can then draw
 * any kind without knowing which it is.
 */
import type { ReactNode } from 'react';
import {
  identityRows,
  keyEntrustRows,
  type PaperRow,
  plainPropertyRows,
  propertyRows,
  vipEntrustRows,
  writtenEntrustRows,
} from '@/component/shared/papers/reviewRows';
import { signedFileOf } from '@/component/shared/papers/signedFileOf';
import { type CertificateHouseInfo, certificateAuditApi } from '@/services/certificateAuditService';

export interface PaperPart {
  rows: PaperRow[];
  /** Joined by ",". */
  photoIds?: string | null;
  /** In place of the photos. */
  file?: ReactNode;
}

export interface AuditedPaper {
  house: CertificateHouseInfo | undefined;
  /** A certificate with its owner's identity has two. */
  parts: PaperPart[];
}

type Reader = (approvalId: string) => Promise<AuditedPaper>;

async function readWritten(approvalId: string): Promise<AuditedPaper> {
  const paper = await certificateAuditApi.getwrittenEntrustDetail(approvalId);
  // An empty answer is passed on as it came, since reading its house would throw; the other
  // readers do the same.
  if (!paper) return paper;
  // Only written entrusts set a file; the other readers give photos alone.
  const part = { rows: writtenEntrustRows(paper), photoIds: paper.certificateImgId, file: signedFileOf(paper) };
  return { house: paper.houseDetail, parts: [part] };
}

/** By `certificateTypeEnum`. */
const readers: Record<number, Reader | undefined> = {
  async 0(approvalId) {
    const paper = await certificateAuditApi.getvipEntrustDetail(approvalId);
    return paper && { house: paper.houseDetail, parts: [{ rows: vipEntrustRows(paper), photoIds: paper.imgId }] };
  },
  async 1(approvalId) {
    const paper = await certificateAuditApi.gethousePropertyDetail(approvalId);
    return paper && { house: paper.houseDetail, parts: [{ rows: plainPropertyRows(paper), photoIds: paper.imgId }] };
  },
  async 2(approvalId) {
    const paper = await certificateAuditApi.getkeyInfoEntrustDetail(approvalId);
    return (
      paper && { house: paper.houseDetail, parts: [{ rows: keyEntrustRows(paper), photoIds: paper.credentialsImgId }] }
    );
  },
  3: readWritten,
  7: readWritten,
  // The one reader with two parts, which makes PaperCard draw a divider and put a rejection reason
  // below both.
  async 8(approvalId) {
    const paper = await certificateAuditApi.getHousePropertyAndIdentityDetail(approvalId);
    if (!paper) return paper;
    // An undefined half becomes an empty object, so its rows are still built and there are two
    // parts either way.
    const { housePropertyVO: property = {}, identityPropertyVO: identity = {} } = paper;
    return {
      house: paper.houseDetail,
      parts: [
        { rows: propertyRows(property), photoIds: property.imgId },
        { rows: identityRows(identity), photoIds: identity.uploadImageIds },
      ],
    };
  },
};

export async function readAuditedPaper(certificateType: number, approvalId: string) {
  const read = readers[certificateType];
  // Types 4, 5 and 6, for example, have no reader. As the function is async, the caller gets a
  // rejected promise, not a throw while rendering.
  if (!read) throw new Error(`No paper is of kind ${certificateType}.`);
  return read(approvalId);
}
