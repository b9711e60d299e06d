/*
 * Shows the request to protect a house. The record loaded by taskId keeps the house in
 * houseInvalidInfo, the same field name as on the page for removals, and the card takes both the
 * house and the facts of the application from it.
 */
import { ApprovalDetailPage, type ApprovalDetailParams } from '@/component/shared/approval/ApprovalDetailPage';
import type { ScreenProps } from '@/core/routes';
import { isCode } from '@/core/utils/isCode';
import { approvalApi } from '@/services/approvalService';
import { ChangedHouseCard } from './ChangedHouseCard';

/**
 * Compared with houseType: 2 gives the unit 万元, another value 元/月.
 */
const SALE = 2;

/** Door and owner of a house are to be kept from others. */
export default function ApprovalHouseProtectDetail({ params: { taskId } }: ScreenProps<ApprovalDetailParams>) {
  return (
    <ApprovalDetailPage
      title="房源保护审核"
      taskId={taskId}
      fromPage="ApprovalHouseProtectDetail"
      getRecord={() => approvalApi.getApprovalHouseProtectDetail(taskId)}
      below={({ houseInvalidInfo: house }) => (
        <ChangedHouseCard
          house={house}
          isForSale={isCode(house.houseType, SALE)}
          facts={[
            ['申请人：', house.applyUserName],
            ['门店名称：', house.storeName],
            ['申请时间：', house.applyTime],
            ['申请原因：', house.applyReason],
          ]}
        />
      )}
    />
  );
}
