/*
 * Shows a reported mistake in a floor plan together with the plan that is to replace it. The page
 * loads the record by taskId and passes its correction to one component, which draws the house
 * card first and the photos after it. A record without a correction is drawn from a stand-by
 * object, so the layout stays whole.
 */
import { ApprovalDetailPage, type ApprovalDetailParams } from '@/component/shared/approval/ApprovalDetailPage';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { PhotoBlock } from '@/component/shared/photos/PhotoBlock';
import type { ScreenProps } from '@/core/routes';
import { isCode } from '@/core/utils/isCode';
import type { FloorPlanRecord } from '@/services/approvalRecords';
import { approvalApi } from '@/services/approvalService';
import { ChangedHouseCard } from './ChangedHouseCard';

type FloorPlanCorrection = NonNullable<FloorPlanRecord['estateHouseImgCorrectPageVO']>;

const SALE = 2;
/**
 * Used when the record has no correction. With isValid 0 the card is marked invalid, and the
 * facts, all undefined, read '-'. As a destructuring default it steps in for undefined only, not
 * for null.
 */
const NO_CORRECTION: FloorPlanCorrection = { houseId: '', houseType: SALE, isValid: 0 };

/** A house is to get the right floor plan; such a correction is never refused, only handed on. */
export default function ApprovalHouseTypeDiagramDetail({ params: { taskId } }: ScreenProps<ApprovalDetailParams>) {
  return (
    <ApprovalDetailPage
      title="户型图纠错审核"
      taskId={taskId}
      fromPage="ApprovalHouseTypeDiagramDetail"
      getRecord={() => approvalApi.getApprovalHouseTypeDiagramDetail(taskId)}
      canReject={false}
      below={({ estateHouseImgCorrectPageVO = NO_CORRECTION }) => (
        <Correction correction={estateHouseImgCorrectPageVO} />
      )}
    />
  );
}

/**
 * Takes a correction that is present; only its imageArray may be missing, which gives an empty
 * photo block.
 */
const Correction = ({ correction }: { correction: FloorPlanCorrection }) => (
  <>
    <ChangedHouseCard
      house={correction}
      isForSale={isCode(correction.houseType, SALE)}
      facts={[
        ['申请人：', correction.applyUserName],
        ['房源维护人：', correction.maintainUserName],
        ['申请时间：', correction.applyTime],
        ['反馈内容：', correction.feedback],
      ]}
    />
    <TitledCard title="正确户型图">
      <PhotoBlock photos={correction.imageArray ?? []} />
    </TitledCard>
  </>
);
