/*
 * Shows the return of a house key for approval. The page loads the record by taskId; the house
 * card and the list of who borrowed the key both read houseKeyInfoVO, or a stand-by object if that
 * is undefined.
 */
import { ApprovalDetailPage, type ApprovalDetailParams } from '@/component/shared/approval/ApprovalDetailPage';
import { FactGroup } from '@/component/shared/approval/FactGroup';
import { TitledCard } from '@/component/shared/details/TitledCard';
import type { ScreenProps } from '@/core/routes';
import { isCode } from '@/core/utils/isCode';
import type { KeyReturnRecord } from '@/services/approvalRecords';
import { approvalApi } from '@/services/approvalService';
import { ChangedHouseCard } from './ChangedHouseCard';

/**
 * With these values the card shows a sale, since houseType is 0 here, and an invalid house, since
 * isValid is 0.
 */
const NO_KEY: NonNullable<KeyReturnRecord['houseKeyInfoVO']> = { houseId: '', houseType: 0, isValid: 0 };

/** A key was handed back. */
export default function ApprovalKeyReturnDetail({ params: { taskId } }: ScreenProps<ApprovalDetailParams>) {
  // The facts of the loan stand in a card of their own, outside ChangedHouseCard, so each has to
  // supply its own '-' for an empty value.
  return (
    <ApprovalDetailPage
      title="钥匙归还审核"
      taskId={taskId}
      fromPage="ApprovalKeyReturnDetail"
      getRecord={() => approvalApi.getKeyReturnDetailInfo(taskId)}
      below={({ houseKeyInfoVO: key = NO_KEY }) => (
        <>
          <ChangedHouseCard house={key} isForSale={isCode(key.houseType, 0)} />
          <TitledCard title="领用记录">
            <FactGroup
              facts={[
                ['领用时间：', key.borrowTime || '-'],
                ['领用门店：', key.shopSpace || '-'],
                ['钥匙人名：', key.keyOwnerName || '-'],
                ['钥匙人店名：', key.keyOwnerStore || '-'],
                ['钥匙人店组：', key.keyOwnerGroup || '-'],
              ]}
            />
          </TitledCard>
        </>
      )}
    />
  );
}
