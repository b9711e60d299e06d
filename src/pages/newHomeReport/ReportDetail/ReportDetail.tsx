import { useState } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { Toast } from '@/component/PQComponent/Toast';
import { ReportProgressTimeline } from '@/component/shared/newHomes/ReportProgressTimeline';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { Loading } from '@/component/shared/overlays/Loading';
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { Page } from '@/component/shared/page/Page';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import { SwipePager } from '@/component/shared/tabs/SwipePager';
import { AppStorage } from '@/core/AppStorage';
import type { Authenticate } from '@/core/api/Authenticate';
import { events } from '@/core/events';
import { useScreen } from '@/core/hooks/useScreen';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { ReportDetailRecord } from '@/services/newHomeReportRecords';
import { newHomeReportApi } from '@/services/newHomeReportService';
import { FollowUpLogsList } from '../followUps/FollowUpLogsList';
import { reportFields } from '../parts/reportFields';
import { useReport } from '../parts/useReport';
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
  return <Report key={params.id} {...params} />;
}

function Report({ id, edit = false, isTakeLook = false }: Params) {
  const [role] = useState(() => AppStorage.get<string>('Role') ?? '');
  const [rights] = useState(() => AppStorage.get<Authenticate>('Authenticate'));
  const [tabIndex, setTabIndex] = useState(0);
  const [isInvalidating, setInvalidating] = useState(false);
  const { closeScreen } = useScreen();
  const load = useReport(id);
  const report = load.data?.report;
  const isEdit = report ? report.ableEditor : edit;

  const write = async (request: Promise<void>, doneText: string) => {
    try {
      await Loading.during(request);
    } catch {
      // Somebody else may have decided meanwhile.
      events.emit('refreshReportList');
      return void load.reload();
    }
    Toast.show(doneText);
    events.emit('refreshReportList');
    closeScreen();
  };
  const invalidate = () => write(newHomeReportApi.editReport({ reportId: id, isValid: false }), '保存成功');
  const pass = () => write(newHomeReportApi.reviewReport({ id, status: 1 }), '审核完成');
  const sendBack = () => NavigationService.goPage({ id }, 'ReportInvalid');

  const pages = [
    {
      key: '报备信息',
      content: (
        <LoadedRecord load={load} skeleton="renderReportDetail">
          {(loaded) => (
            <ReportInformation
              report={loaded.report}
              fields={loaded.configured ? reportFields(loaded.configured, loaded.report, role) : []}
            />
          )}
        </LoadedRecord>
      ),
    },
    { key: '项目进度', content: <ReportProgressTimeline reportId={id} /> },
    ...(rights?.reportModulesFunctionReportFollowUpTabPage
      ? [{ key: '客源跟进', content: <FollowUpLogsList reportId={id} /> }]
      : []),
  ];
  const isWaiting = report?.status === 0 && ['R', 'BD'].includes(role);

  return (
    <Page
      title="报备单"
      rightView={isEdit && <InvalidateButton onPress={() => setInvalidating(true)} />}
      footer={isWaiting && <Button type="primary" line text="驳回" onPress={sendBack} style={styles.back} />}
      mainButton={isWaiting ? { text: '通过', onPress: pass } : takeLookButton(report, role === 'A' && isTakeLook)}
    >
      <CaptionTabs captions={pages.map(({ key }) => key)} index={tabIndex} onChange={setTabIndex} style={styles.tabs} />
      <SwipePager index={tabIndex} onChange={setTabIndex} pages={pages} />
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
function takeLookButton(reportData: ReportDetailRecord | undefined, canAdd: boolean) {
  const isOffered = reportData?.status === 1 && (canAdd || reportData.ableTakeLook);
  if (!isOffered || !NavigationService.hasRoute('NewTakeEdit')) return undefined;
  return {
    text: canAdd ? '录带看' : '查看带看单',
    onPress: () => NavigationService.goPage({ add: canAdd, edit: canAdd, reportData }, 'NewTakeEdit'),
  };
}

const InvalidateButton = ({ onPress }: { onPress: () => void }) => (
  <Pressable style={styles.invalidate} onPress={onPress} hitSlop={12} accessibilityRole="button">
    <Text style={styles.invalidateText}>无效报备单</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  tabs: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  back: { flex: 1, borderRadius: scaleSize(16) },
  invalidate: { flexShrink: 0, paddingRight: scaleSize(24) },
  invalidateText: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.THEME },
});
