/*
 * Shows one revisit of a customer together with the take-look it belongs to, and lets it be made
 * invalid where the loaded revisit allows editing. One load fetches both records; the report card
 * hangs on the take-look, while the status line, the revisit card and the invalidate button appear
 * only when a revisit came back. The button merely opens the confirm dialog, whose right button
 * sends the change through writeRecord.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { PaperPictures } from '@/component/shared/newHomes/PaperPictures';
import { Decision, RecordCard, recordStyles, StatusLine } from '@/component/shared/newHomes/recordCards';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { Page } from '@/component/shared/page/Page';
import { useLoad } from '@/core/hooks/useLoad';
import { orElse } from '@/core/http/request';
import type { ScreenProps } from '@/core/routes';
import { showTakeLookStatus, takeLookStatusColor } from '@/core/utils/statusDictionaries';
import { newHomeReportApi } from '@/services/newHomeReportService';
import { openReportTab } from '../parts/openReportTab';
import { ReportFieldRows } from '../parts/ReportFieldRows';
import { ReportInfoCard } from '../parts/ReportInfoCard';
import { InvalidateButton } from '../parts/recordButtons';
import { writeRecord } from '../parts/writeRecord';

interface Params {
  takeLookId: string;
  /** Of the revisit. */
  id: string;
}

/**
 * The one revisit status for which Decision gets the outcome 'sentBack'; every other status hands
 * it undefined.
 */
const SENT_BACK = 2;

/** A later visit of a customer. */
export default function NewTakeLookAgainPage({ params: { takeLookId, id } }: ScreenProps<Params>) {
  const [isInvalidating, setInvalidating] = useState(false);
  const load = useLoad(async () => {
    // Both requests start together. Only the revisit has a fallback, undefined, so the page is
    // written to work with a take-look alone.
    const [takeLook, revisit] = await Promise.all([
      newHomeReportApi.getNewTakeDetail(takeLookId),
      orElse(newHomeReportApi.getTakeLookAgainDetail(id), undefined),
    ]);
    // A missing take-look is returned bare instead of inside an object, so that load.data stays
    // falsy and nothing below reads a field of an absent record.
    return takeLook && { takeLook, revisit };
  }, [takeLookId, id]);
  const revisit = load.data?.revisit;

  const invalidOperate = async () => {
    if (!revisit) return;
    // The edit sends the photos and the time back along with the new status, so they come from the
    // loaded revisit. The time is expected to end in minutes: "2031-01-03 10:00" goes out as
    // "2031-01-03 10:00:00".
    const { images = [], takeLookTime } = revisit;
    await writeRecord({
      request: newHomeReportApi.editTakeLookAgainDetail({
        id,
        images,
        status: 3,
        takeLookInfoId: takeLookId,
        takeLookTime: `${takeLookTime}:00`,
      }),
      busyText: '无效中...',
      doneText: '无效成功',
      failedText: '无效失败',
      lists: ['refreshNewTakeList'],
      leave: openReportTab,
    });
  };

  return (
    <Page
      title="复访单"
      rightView={revisit?.ableEditor && <InvalidateButton text="无效复访单" onPress={() => setInvalidating(true)} />}
    >
      <LoadedRecord load={load} skeleton="estateOperationDetail">
        {({ takeLook }) => (
          <ScrollView bounces={false} contentContainerStyle={recordStyles.page}>
            {revisit && (
              <StatusLine status={showTakeLookStatus(revisit.status)} color={takeLookStatusColor(revisit.status)} />
            )}
            <RecordCard title="报备信息">
              <ReportInfoCard reportId={takeLook.reportId} />
            </RecordCard>
            {revisit && (
              <RecordCard title="复访信息">
                <ReportFieldRows fields={[{ fieldName: '复访时间', fieldValue: revisit.takeLookTime }]} />
                <PaperPictures title="复访单" photos={revisit.images ?? []} />
                {/* Nobody notes when and why a revisit became invalid. */}
                <Decision record={revisit} outcome={revisit.status === SENT_BACK ? 'sentBack' : undefined} />
              </RecordCard>
            )}
          </ScrollView>
        )}
      </LoadedRecord>
      <ConfirmModal
        modalVisible={isInvalidating}
        type="confirm"
        content="确认无效该条复访单？"
        onClose={() => setInvalidating(false)}
        rightBtnClick={invalidOperate}
      />
    </Page>
  );
}
