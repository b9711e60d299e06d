/*
 * Shows what an agent wrote about a house for sale, for approval. One request brings everything:
 * the house card and the comments below it both read the info of the same record, so no further
 * loads are needed.
 */
import { ApprovalDetailPage, type ApprovalDetailParams } from '@/component/shared/approval/ApprovalDetailPage';
import { FactGroup } from '@/component/shared/approval/FactGroup';
import { TitledCard } from '@/component/shared/details/TitledCard';
import type { ScreenProps } from '@/core/routes';
import { sellingPointsOf } from '@/core/utils/sellingPoints';
import { approvalApi } from '@/services/approvalService';
import { ChangedHouseCard } from './ChangedHouseCard';

/** What an agent writes about a house for sale is to show on its page. */
export default function ApprovalHouseBrightSpotDetail({ params: { taskId } }: ScreenProps<ApprovalDetailParams>) {
  // Each selling point becomes a label and text pair, its type followed by a colon. There, as
  // const keeps the pair a tuple of two; without it TypeScript could widen it to a plain array of
  // any length.
  return (
    <ApprovalDetailPage
      title="房源亮点审核"
      taskId={taskId}
      fromPage="ApprovalHouseBrightSpotDetail"
      getRecord={() => approvalApi.getHouseCharacteristicDetail(taskId)}
      below={({ info }) => (
        <TitledCard title="经纪人点评信息">
          <FactGroup facts={sellingPointsOf(info).map(({ type, content }) => [`${type}：`, content] as const)} />
        </TitledCard>
      )}
    >
      {({ info }) => (
        <ChangedHouseCard
          house={info}
          isForSale
          facts={[
            ['申请人：', info.createBy],
            ['房源维护人：', info.houseMaintainName],
            ['申请时间：', info.createTime],
            ['房源标题：', info.title],
          ]}
        />
      )}
    </ApprovalDetailPage>
  );
}
