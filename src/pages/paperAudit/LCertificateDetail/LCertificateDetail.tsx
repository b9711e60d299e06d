/*
 * Shows one audited paper with its house, from two loads keyed by the approval. The paper's load
 * decides whether the page has content; the rejection reasons come beside it and may arrive later.
 * The status is not loaded but comes as text from the list, and it picks both the badge and
 * whether a reason is shown.
 */
import { StyleSheet } from 'react-native';
import { HouseStatusCard } from '@/component/shared/houseCards/HouseStatusCard';
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { Page } from '@/component/shared/page/Page';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { isCode } from '@/core/utils/isCode';
import { type CertificateHouseInfo, certificateAuditApi } from '@/services/certificateAuditService';
import { auditStatusNamed, REJECTED } from '../parts/auditStatus';
import { PaperCard } from './PaperCard';
import { readAuditedPaper } from './readAuditedPaper';
import { reasonText } from './reasonText';

interface Params {
  approvalId: string;
  certificateType: number;
  /** 0 a sale. */
  businessType: number;
  /** As the list shows it. */
  Status: string;
  houseId: string;
}

/** One paper of a house, as its audit sees it. */
export default function LCertificateDetail({ params }: ScreenProps<Params>) {
  const { approvalId, certificateType, businessType, Status } = params;
  // The type picks the reader, so it is a key of the load as well; a type without a reader ends as
  // a failed load.
  const load = useLoad(() => readAuditedPaper(certificateType, approvalId), [certificateType, approvalId]);
  // Asked for whatever the status, but shown only for a rejected paper. Just the data is taken, so
  // a failure here does not hide the paper, and until it arrives reasonText gives its fallback
  // text.
  const { data: reasons } = useLoad(() => certificateAuditApi.getRejectReason(approvalId), [approvalId]);

  return (
    <Page title="审核详情" scroll style={styles.page}>
      <LoadedRecord load={load} skeleton="LcertificateDetail">
        {({ house, parts }) => (
          <>
            <HouseStatusCard house={reviewedHouse(house, businessType)} status={auditStatusNamed(Status)} />
            <PaperCard parts={parts} rejectReason={Status === REJECTED ? reasonText(reasons) : undefined} />
          </>
        )}
      </LoadedRecord>
    </Page>
  );
}

/**
 * A paper may come without a house; the empty default then leaves the card's fields undefined
 * instead of throwing.
 */
const reviewedHouse = (house: Partial<CertificateHouseInfo> = {}, businessType: number) => ({
  photo: house.houseImgId,
  name: house.houseName,
  code: house.houseCode,
  rooms: [house.rooms, house.parlor, house.bathroom, house.kitchen],
  area: house.houseArea,
  price: house.housePrice,
  priceUnit: isCode(businessType, 0) ? '万' : '元',
});

const styles = StyleSheet.create({ page: { gap: scaleSize(16) } });
