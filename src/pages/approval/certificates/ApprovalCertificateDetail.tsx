/*
 * Shows one certificate task for approval by handing ApprovalDetailPage a way to fetch the record
 * and a function that draws it. The record flows into two cards, the house it belongs to and the
 * paper itself. Rejecting leaves for a separate screen that receives nothing but the taskId, so
 * that screen has to fetch what it needs itself.
 */
import { ApprovalDetailPage, type ApprovalDetailParams } from '@/component/shared/approval/ApprovalDetailPage';
import { ApprovalHouseCard } from '@/component/shared/houseCards/ApprovalHouseCard';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { isCode } from '@/core/utils/isCode';
import type { CertificateApprovalRecord } from '@/services/approvalRecords';
import { approvalApi } from '@/services/approvalService';
import { CertificateCard } from './CertificateCard';

/** A paper of a house was filed. */
export default function ApprovalCertificateDetail({ params: { taskId } }: ScreenProps<ApprovalDetailParams>) {
  return (
    <ApprovalDetailPage
      title="审核详情"
      taskId={taskId}
      fromPage="ApprovalCertificateDetail"
      getRecord={() => approvalApi.getCertificateDetailInfo(taskId)}
      onReject={() => NavigationService.goPage({ taskId }, 'ApprovalCertificateReject')}
      hasBarePass
      ownsReason
    >
      {(record) => (
        <>
          <HouseOfPaper record={record} />
          <CertificateCard record={record} />
        </>
      )}
    </ApprovalDetailPage>
  );
}

/**
 * Being a const, it exists only once the module has finished loading; that is early enough because
 * the page above reads it while rendering.
 */
const HouseOfPaper = ({ record }: { record: CertificateApprovalRecord }) => {
  // Code 0 is the sale case and anything else counts as a rental, so a price of 3500 reads in 元/月
  // for businessType 1 and in 万元 for 0.
  const isForRent = !isCode(record.businessType, 0);
  return (
    <ApprovalHouseCard
      house={{
        photo: record.houseImg,
        name: record.houseName,
        code: record.houseCode,
        rooms: [record.houseTypeRooms, record.houseTypeParlor, record.houseTypeBathroom, record.houseTypeKitchen],
        area: record.area,
        price: record.price,
        priceUnit: isForRent ? '元/月' : '万元',
      }}
      houseId={record.houseId}
      isForRent={isForRent}
      isInvalid={isCode(record.isValid, 0)}
    />
  );
};
