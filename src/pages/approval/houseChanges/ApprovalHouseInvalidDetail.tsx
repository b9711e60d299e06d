/*
 * Shows the request to take a house off the market, for the approver to decide. The detail page
 * loads the record by taskId and gives it to the function child, which builds the card from
 * houseInvalidInfo. The entire record also goes to the card as approval, since the reason of a
 * rejection is read from there.
 */
import { ApprovalDetailPage, type ApprovalDetailParams } from '@/component/shared/approval/ApprovalDetailPage';
import type { ScreenProps } from '@/core/routes';
import { isCode } from '@/core/utils/isCode';
import { approvalApi } from '@/services/approvalService';
import { ChangedHouseCard } from './ChangedHouseCard';

/**
 * The houseType of a sale in this record. Other values give a price in 元/月; the video and key
 * pages test for 0 instead.
 */
const SALE = 2;

/** A house is to leave the market. */
export default function ApprovalHouseInvalidDetail({ params: { taskId } }: ScreenProps<ApprovalDetailParams>) {
  return (
    <ApprovalDetailPage
      title="房源无效审核"
      taskId={taskId}
      fromPage="ApprovalHouseInvalidDetail"
      getRecord={() => approvalApi.getHouseInvalidDetailInfo(taskId)}
      ownsReason
    >
      {(record) => (
        <ChangedHouseCard
          house={record.houseInvalidInfo}
          isForSale={isCode(record.houseInvalidInfo.houseType, SALE)}
          facts={[
            ['申请人：', record.houseInvalidInfo.applyUserName],
            ['房源维护人：', record.houseInvalidInfo.maintainUserName],
            ['申请时间：', record.houseInvalidInfo.applyTime],
          ]}
          approval={record}
        />
      )}
    </ApprovalDetailPage>
  );
}
