import FileText from 'lucide-react-native/icons/file-text';
import { Pressable, StyleSheet, Text } from 'react-native';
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
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { CertificateApprovalRecord } from '@/services/approvalRecords';
import type { WrittenEntrustPaper } from '@/services/paperReviewRecords';

const SIGNED_ONLINE = 7;

/** The paper itself, whichever of them the record holds. */
export function CertificateCard({ record }: { record: CertificateApprovalRecord }) {
  const { vipEntrustVO: vip, keyInfoEntrustVO: key, writtenEntrustVO: written } = record;
  const { housePropertyVO: property, identityPropertyVO: identity } = record.houseDoubleCertPropertyVO ?? {};
  const reason = rejectReasonOf(record);
  const file = written?.certificateType === SIGNED_ONLINE ? <SignedFile paper={written} /> : undefined;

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

/** Opens what the owner has signed online. */
function SignedFile({ paper: { houseDetail, perSignStatus, delegatePdfUrl } }: { paper: WrittenEntrustPaper }) {
  const houseType = houseDetail?.houseType === 1 ? 'preOwned' : 'rent';
  const params = { houseId: houseDetail?.houseId ?? '', houseType, perSignStatus, delegatePdfUrl };
  return (
    <Pressable
      style={styles.file}
      onPress={() => NavigationService.goPage(params, 'WrittenEntrustPreviewPdf')}
      accessibilityRole="button"
    >
      <Text style={styles.label}>文件协议:</Text>
      <FileText size={scaleSize(56)} color={TEXT_COLOR.TEXT_E64340_COLOR} strokeWidth={1.5} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  file: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(20), marginTop: scaleSize(24) },
  label: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
});
