/*
 * Draws the papers found in a certificate record, each through the same ReviewedPaper with rows
 * made for its kind. The kinds are tested independently, so a record holding several shows
 * several, in the fixed order of the markup. The reject reason, if there is one, closes the card.
 */
import { Cell } from '@/component/PQComponent/Cell';
import { rejectReasonOf } from '@/component/shared/approval/rejectReasonOf';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { ReviewedPaper } from '@/component/shared/papers/ReviewedPaper';
import {
  identityRows,
  keyEntrustRows,
  propertyRows,
  vipEntrustRows,
  writtenEntrustRows,
} from '@/component/shared/papers/reviewRows';
import { signedFileOf } from '@/component/shared/papers/signedFileOf';
import type { CertificateApprovalRecord } from '@/services/approvalRecords';

/** The paper itself, whichever of them the record holds. */
export function CertificateCard({ record }: { record: CertificateApprovalRecord }) {
  const { vipEntrustVO: vip, keyInfoEntrustVO: key, writtenEntrustVO: written } = record;
  // Property and identity papers come nested as a pair that may be missing; the empty object lets
  // both fall to undefined. Either half can be shown alone, and the divider appears only when both
  // are there.
  const { housePropertyVO: property, identityPropertyVO: identity } = record.houseDoubleCertPropertyVO ?? {};
  const reason = rejectReasonOf(record);
  // The signed file is taken from the written entrustment alone, so without one no paper gets a
  // file.
  const file = written && signedFileOf(written);

  return (
    <TitledCard title="证件信息">
      {vip && <ReviewedPaper rows={vipEntrustRows(vip)} photoIds={vip.imgId} file={file} />}
      {key && <ReviewedPaper rows={keyEntrustRows(key)} photoIds={key.credentialsImgId} file={file} />}
      {written && <ReviewedPaper rows={writtenEntrustRows(written)} photoIds={written.certificateImgId} file={file} />}
      {property && <ReviewedPaper rows={propertyRows(property)} photoIds={property.imgId} file={file} />}
      {property && identity && <DividerLine />}
      {identity && <ReviewedPaper rows={identityRows(identity)} photoIds={identity.uploadImageIds} file={file} />}
      {reason && <Cell title="驳回原因：" content={reason} />}
    </TitledCard>
  );
}
