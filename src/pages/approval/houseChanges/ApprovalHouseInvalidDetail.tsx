import { Cell } from '@/component/PQComponent/Cell';
import { ApprovalDetailPage, type ApprovalDetailParams } from '@/component/shared/approval/ApprovalDetailPage';
import { rejectReasonOf } from '@/component/shared/approval/rejectReasonOf';
import type { ScreenProps } from '@/core/routes';
import { approvalApi } from '@/services/approvalService';
import { ChangedHouseCard } from './ChangedHouseCard';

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
      {(record) => {
        const house = record.houseInvalidInfo;
        const reason = rejectReasonOf(record);
        return (
          <ChangedHouseCard
            house={house}
            isForSale={house.houseType === SALE}
            facts={[
              ['申请人：', house.applyUserName],
              ['房源维护人：', house.maintainUserName],
              ['申请时间：', house.applyTime],
            ]}
          >
            {reason && <Cell title="驳回原因：" content={reason} numberOfLines={10} />}
          </ChangedHouseCard>
        );
      }}
    </ApprovalDetailPage>
  );
}
