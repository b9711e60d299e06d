/*
 * Shows the request to put a label on a house. The loaded record is itself the house, so it goes
 * to the card unchanged, while the applicant, label and remark become the facts beneath it.
 */
import { ApprovalDetailPage, type ApprovalDetailParams } from '@/component/shared/approval/ApprovalDetailPage';
import type { ScreenProps } from '@/core/routes';
import { isCode } from '@/core/utils/isCode';
import { approvalApi } from '@/services/approvalService';
import { ChangedHouseCard } from './ChangedHouseCard';

/**
 * Here the kind of house stands in type, not houseType; 2 gives a price in 万元, other values one in
 * 元/月.
 */
const SALE = 2;

/** A house is to bear a label. */
export default function ApprovalHouseLabelDetail({ params: { taskId } }: ScreenProps<ApprovalDetailParams>) {
  return (
    <ApprovalDetailPage
      title="房源标签审核"
      taskId={taskId}
      fromPage="ApprovalHouseLabelDetail"
      getRecord={() => approvalApi.getApprovalHouseLabelDetail(taskId)}
      below={(house) => (
        <ChangedHouseCard
          house={house}
          isForSale={isCode(house.type, SALE)}
          facts={[
            ['申请人：', house.processUserName],
            ['申请时间：', house.processTime],
            ['房源标签：', house.title],
            ['备注：', house.remark],
          ]}
        />
      )}
    />
  );
}
