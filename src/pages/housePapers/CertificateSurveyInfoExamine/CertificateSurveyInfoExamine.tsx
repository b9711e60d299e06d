import { ApprovalDetailPage } from '@/component/shared/approval/ApprovalDetailPage';
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { Page } from '@/component/shared/page/Page';
import { useLoad } from '@/core/hooks/useLoad';
import { pendingRequests } from '@/core/http/PendingRequests';
import type { ScreenProps } from '@/core/routes';
import { approvalApi } from '@/services/approvalService';
import { entrustApi } from '@/services/entrustService';
import { SurveyInfoCards } from './SurveyInfoCards';

interface Params {
  /** To be decided: the task and its type, 8 for a house for sale and 41 for one for rent. */
  taskId?: string;
  type?: number;
  /** 1: only to be read, for this house. */
  whichPage?: number;
  houseId?: string;
  detailKind?: boolean;
}

const OF_A_SALE = 8;

/** What an agent found out about a house: for its approver, or for the agent himself. */
export default function CertificateSurveyInfoExamine({ params }: ScreenProps<Params>) {
  const { taskId = '', type, whichPage, houseId = '', detailKind = false } = params;
  if (whichPage === 1) return <OwnSurveyInfo houseId={houseId} isSale={detailKind} />;

  const isSale = Number(type) === OF_A_SALE;
  return (
    <ApprovalDetailPage
      title="实勘信息审核"
      taskId={taskId}
      fromPage="CertificateSurveyInfoExamine"
      getRecord={async () => {
        const step = pendingRequests.steps();
        const task = await approvalApi.getSurveyInfoExamine(taskId, isSale);
        const audit = isSale ? task?.tradeHousePictureSurveyAuditVO : task?.rentHousePictureSurveyAuditVO;
        const surveyInfo = task && (await step(() => approvalApi.getSurveyInfoExamineDetail(audit?.id ?? '', isSale)));
        return surveyInfo && { ...task, surveyInfo };
      }}
    >
      {({ surveyInfo }) => <SurveyInfoCards info={surveyInfo} />}
    </ApprovalDetailPage>
  );
}

function OwnSurveyInfo({ houseId, isSale }: { houseId: string; isSale: boolean }) {
  const load = useLoad(() => entrustApi.getSurveyInfoDetail(houseId, isSale), [houseId, isSale]);
  return (
    <Page title="实勘信息" scroll>
      <LoadedRecord load={load} skeleton="certificateDetail">
        {(info) => <SurveyInfoCards info={info} />}
      </LoadedRecord>
    </Page>
  );
}
