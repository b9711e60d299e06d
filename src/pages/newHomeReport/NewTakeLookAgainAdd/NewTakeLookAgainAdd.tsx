/*
 * Enters a further visit for an existing take-look: a time and photos of the slip are required.
 * Saving sends them under the id of the take-look, names the take-look list to refresh and closes
 * the screen. The report is only shown for orientation and is not part of the request.
 */
import { useState } from 'react';
import { Toast } from '@/component/PQComponent/Toast';
import { FormCard } from '@/component/shared/forms/FormCard';
import { useFormLeaving } from '@/component/shared/forms/useFormLeaving';
import { RecordCard, recordStyles } from '@/component/shared/newHomes/recordCards';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { Page } from '@/component/shared/page/Page';
import { usePhotos } from '@/component/shared/photos/usePhotos';
import { useScreen } from '@/core/hooks/useScreen';
import type { ScreenProps } from '@/core/routes';
import { newHomeReportApi } from '@/services/newHomeReportService';
import type { TakeLookDetail } from '@/services/newHomeTakeLookRecords';
import { PastTimeRow } from '../parts/PastTimeRow';
import { MOST_PHOTOS, PhotoField } from '../parts/PhotoField';
import { ReportInfoCard } from '../parts/ReportInfoCard';
import { writeRecord } from '../parts/writeRecord';

interface Params {
  /** Of the take-look. */
  id: string;
  /**
   * Without it the card of the report is left out, and saving works all the same.
   */
  reportData?: Pick<TakeLookDetail, 'reportId'>;
}

/** The agent tells that the customer has come once more. */
export default function NewTakeLookAgainAdd({ params: { id, reportData } }: ScreenProps<Params>) {
  const { closeScreen } = useScreen();
  const [time, setTime] = useState('');
  const photos = usePhotos({ limit: MOST_PHOTOS });
  // Gets the current time and photos on each render, so that leaving can be judged by what was
  // entered.
  const { leave, question } = useFormLeaving({ time, images: photos.paths });

  // The time is asked for before the photos, and nothing is sent until both are there.
  const saveTakeLook = () => {
    if (!time) return Toast.show('请选择复访时间');
    if (!photos.paths.length) return Toast.show('请选择复访单');
    // The picked time ends with the minutes and is sent with seconds: '2026-03-08 15:00' goes out
    // as '2026-03-08 15:00:00'. The first visit in `NewTakeLook` is sent without this ending.
    return writeRecord({
      request: newHomeReportApi.addTakeLookAgain({
        takeLookInfoId: id,
        images: photos.paths,
        takeLookTime: `${time}:00`,
      }),
      doneText: '保存成功',
      lists: ['refreshNewTakeList'],
      leave: closeScreen,
    });
  };

  return (
    <Page title="复访单" backClick={leave} scroll mainButton={{ text: '保存', onPress: saveTakeLook }}>
      {reportData && (
        <RecordCard title="报备信息" style={recordStyles.inForm}>
          <ReportInfoCard reportId={reportData.reportId} />
        </RecordCard>
      )}
      <FormCard title="复访信息">
        <PastTimeRow title="复访时间" value={time} onChange={setTime} />
        <PhotoField title="复访单" photos={photos} />
      </FormCard>
      <ConfirmModal {...question} />
    </Page>
  );
}
