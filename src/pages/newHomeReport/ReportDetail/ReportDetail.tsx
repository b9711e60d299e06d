/*
 * Shows one report with its information and its progress, and offers the actions that its status
 * and the user's role allow. The loaded report drives the buttons: a waiting one can be passed or
 * sent back by certain roles, a passed one leads to its take-look. Invalidating and passing share
 * one write helper that names the report list for refreshing and closes the screen as its way to
 * leave, while sending back happens on a screen of its own.
 */
import { useState } from 'react';
import { ReportProgressTimeline } from '@/component/shared/newHomes/ReportProgressTimeline';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { Page } from '@/component/shared/page/Page';
import { AppStorage } from '@/core/AppStorage';
import { useEvent } from '@/core/events';
import { useScreen } from '@/core/hooks/useScreen';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import type { ReportDetailRecord } from '@/services/newHomeReportRecords';
import { newHomeReportApi } from '@/services/newHomeReportService';
import { RecordPages } from '../parts/RecordPages';
import { InvalidateButton, SideButton } from '../parts/recordButtons';
import { reportFields } from '../parts/reportFields';
import { useReport } from '../parts/useReport';
import { writeRecord } from '../parts/writeRecord';
import { ReportInformation } from './ReportInformation';

interface Params {
  id: string;
  /** Whether the report may be made invalid, until it is known better. */
  edit?: boolean;
  /** A take-look can be entered. */
  isTakeLook?: boolean;
}

/** A customer who was reported to a project. Another `id` begins anew. */
export default function ReportDetail({ params }: ScreenProps<Params>) {
  // The key makes React mount a fresh Report for another id, so an open dialog or a record of the
  // former report cannot remain.
  return <Report key={params.id} {...params} />;
}

function Report({ id, edit = false, isTakeLook = false }: Params) {
  // Read once at mounting; the empty string for a missing role matches none of the roles tested
  // below.
  const [role] = useState(() => AppStorage.get('Role') ?? '');
  const [isInvalidating, setInvalidating] = useState(false);
  const { closeScreen } = useScreen();
  const load = useReport(id);
  const report = load.data?.report;
  // The route's edit flag counts only until the report is there; from then on ableEditor decides,
  // even when it says no.
  const isEdit = report ? report.ableEditor : edit;

  // Reloads this page too when a report changes elsewhere, for instance after ReportAdd has
  // emitted the same event.
  useEvent('refreshReportList', load.reload);
  const write = (request: Promise<void>, doneText: string) =>
    writeRecord({ request, doneText, lists: ['refreshReportList'], leave: closeScreen });
  const invalidate = () => write(newHomeReportApi.editReport({ reportId: id, isValid: false }), '保存成功');
  const pass = () => write(newHomeReportApi.reviewReport({ id, status: 1 }), '审核完成');
  const sendBack = () => NavigationService.goPage({ id }, 'ReportInvalid');

  // One may have been entered since the list was loaded, or the protection may have ended.
  const isTakeLookClosed = report?.isOverTime || report?.takeLookStatus === 0 || report?.takeLookStatus === 1;
  // False until the report is loaded, so neither button shows too early. It needs status 0 and
  // takeLookButton needs 1, so the two never compete for the main button.
  const isWaiting = report?.status === 0 && ['R', 'BD'].includes(role);

  return (
    <Page
      title="报备单"
      rightView={isEdit && <InvalidateButton text="无效报备单" onPress={() => setInvalidating(true)} />}
      footer={isWaiting && <SideButton text="驳回" onPress={sendBack} />}
      mainButton={
        isWaiting
          ? { text: '通过', onPress: pass }
          : takeLookButton(report && { ...report, id }, role === 'A' && isTakeLook && !isTakeLookClosed)
      }
    >
      <RecordPages
        reportId={id}
        pages={{
          报备信息: (
            <LoadedRecord load={load} skeleton="renderReportDetail">
              {(loaded) => (
                <ReportInformation
                  report={loaded.report}
                  fields={loaded.configured ? reportFields(loaded.configured, loaded.report, role) : []}
                />
              )}
            </LoadedRecord>
          ),
          项目进度: <ReportProgressTimeline reportId={id} />,
        }}
      />
      <ConfirmModal
        modalVisible={isInvalidating}
        type="confirm"
        content="确认无效该报备单吗？"
        onClose={() => setInvalidating(false)}
        rightBtnClick={invalidate}
      />
    </Page>
  );
}

/** Leads to the take-look of a report that has passed, or to a new one. */
function takeLookButton(reportData: (ReportDetailRecord & { id: string }) | undefined, canAdd: boolean) {
  // A report not yet loaded, or with any status but 1, gets no button. Otherwise either the right
  // to add or an ableTakeLook report is enough.
  const isOffered = reportData?.status === 1 && (canAdd || reportData.ableTakeLook);
  if (!isOffered) return undefined;
  return {
    text: canAdd ? '录带看' : '查看带看单',
    // Adding wins when both apply: with canAdd the screen opens for a new, editable take-look;
    // with ableTakeLook alone add and edit are both false and it only shows the existing one.
    onPress: () => NavigationService.goPage({ add: canAdd, edit: canAdd, reportData }, 'NewTakeEdit'),
  };
}
