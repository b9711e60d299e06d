/*
 * Shows a report that a listing is wrong, with its photos and, if there are any, the recorded
 * calls. The page loads the record by taskId; the house card is drawn from houseInformInfo. Calls
 * are fetched by a second request, which starts only when the record says that phone recordings
 * exist.
 */
import { ApprovalDetailPage, type ApprovalDetailParams } from '@/component/shared/approval/ApprovalDetailPage';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { MISSING } from '@/component/shared/houseCards/reviewedHouse';
import { RecordingRow } from '@/component/shared/media/RecordingRow';
import { useRecordings } from '@/component/shared/media/useRecordings';
import { LabelledPhotos } from '@/component/shared/papers/LabelledPhotos';
import { useLoad } from '@/core/hooks/useLoad';
import type { ScreenProps } from '@/core/routes';
import { isCode } from '@/core/utils/isCode';
import type { HouseReportRecord } from '@/services/approvalRecords';
import { approvalApi } from '@/services/approvalService';
import { ChangedHouseCard } from '../houseChanges/ChangedHouseCard';
import { caseTestFormat } from './caseTestFormat';

/** Somebody has found a wrong listing. */
export default function ApprovalHouseReportDetail({ params: { taskId } }: ScreenProps<ApprovalDetailParams>) {
  return (
    <ApprovalDetailPage
      title="举报房源审核"
      taskId={taskId}
      getRecord={() => approvalApi.getHouseReportDetailInfo(taskId)}
      hasBarePass
      ownsReason
    >
      {(record) => (
        <>
          <ReportedHouse record={record} />
          {record.houseInformInfo.isPhoneRecord && <Calls report={record.houseInformInfo} />}
        </>
      )}
    </ApprovalDetailPage>
  );
}

/**
 * The card looks for estateName, so the report's name is copied to it. Empty facts get MISSING
 * here, before the card would put '-'. Without photos the attachments are a fact that reads 无;
 * with photos they follow as a labelled block, so the label 附件 appears just once.
 */
function ReportedHouse({ record }: { record: HouseReportRecord }) {
  const report = record.houseInformInfo;
  const photos = report.uploadFileList ?? [];
  return (
    <ChangedHouseCard
      house={{ ...report, estateName: report.name }}
      isForSale={isCode(report.businessType, 0)}
      facts={[
        ['申请人：', report.createBy || MISSING],
        ['房源维护人：', report.coreInfoMama || MISSING],
        ['申请时间：', report.createTime || MISSING],
        ['申请原因：', caseTestFormat(report)],
        ...(photos.length ? [] : ([['附件：', '无']] as const)),
      ]}
      approval={record}
    >
      {photos.length > 0 && <LabelledPhotos label="附件：" photos={photos} canSave />}
    </ChangedHouseCard>
  );
}

function Calls({ report: { id, businessType } }: { report: HouseReportRecord['houseInformInfo'] }) {
  // One recordings object serves all rows, which are told apart by subId.
  const recordings = useRecordings();
  // Asks for a single page of up to 999 calls; no further page is requested.
  const { data } = useLoad(
    () => approvalApi.postHouseReportVoiceList({ informId: id, page: 1, size: 999, businessType }),
    [id, businessType],
  );
  // Covers loading as well as an empty list, so no bare title is shown. It has to stay below the
  // hooks, which must run in every render.
  if (!data?.data?.length) return null;
  return (
    <TitledCard title="语音记录">
      {data.data.map(({ subId, voiceUrl, userName, callTime, times }) => (
        <RecordingRow
          key={subId}
          recordings={recordings}
          id={subId}
          url={voiceUrl ?? ''}
          name={userName ?? ''}
          time={callTime ?? ''}
          length={times}
        />
      ))}
    </TitledCard>
  );
}
