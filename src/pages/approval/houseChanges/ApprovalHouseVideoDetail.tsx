/*
 * Shows the request to accept a video of a house. The page loads the record by taskId, and both
 * the house card and the video card read the same videoAuditPageOutVO, which must be present.
 */
import { ApprovalDetailPage, type ApprovalDetailParams } from '@/component/shared/approval/ApprovalDetailPage';
import type { ScreenProps } from '@/core/routes';
import { isCode } from '@/core/utils/isCode';
import { approvalApi } from '@/services/approvalService';
import { ChangedHouseCard } from './ChangedHouseCard';
import { VideoCard } from './VideoCard';

/** A video is to show a house; who made it becomes its video person. */
export default function ApprovalHouseVideoDetail({ params: { taskId } }: ScreenProps<ApprovalDetailParams>) {
  // In this record 0 is the houseType of a sale. Validity stands in houseIsValid, so isInvalid is
  // passed explicitly; otherwise the card would fall back on isValid.
  return (
    <ApprovalDetailPage
      title="视频人审核"
      taskId={taskId}
      fromPage="ApprovalHouseVideoDetail"
      getRecord={() => approvalApi.getHouseVideoDetailInfo(taskId)}
      ownsReason
    >
      {({ videoAuditPageOutVO: video }) => (
        <>
          <ChangedHouseCard
            house={video}
            isForSale={isCode(video.houseType, 0)}
            isInvalid={isCode(video.houseIsValid, 0)}
            address={video.estateAddress ?? ''}
            facts={[
              ['申请人：', video.userName],
              ['联系方式：', video.userPhone],
              ['申请时间：', video.createTime],
            ]}
          />
          <VideoCard video={video} />
        </>
      )}
    </ApprovalDetailPage>
  );
}
