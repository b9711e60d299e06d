/*
 * Enters a first visit for a report: the agent picks the time and adds photos of the visit slip.
 * Project and customer are not entered here but come with the report. Saving checks what is there,
 * sends the visit together with the photo paths and then leaves for the report tab, naming the
 * report and take-look lists to refresh.
 */
import { useState } from 'react';
import { Toast } from '@/component/PQComponent/Toast';
import { FormCard } from '@/component/shared/forms/FormCard';
import { useFormLeaving } from '@/component/shared/forms/useFormLeaving';
import { RecordCard, recordStyles } from '@/component/shared/newHomes/recordCards';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { Page } from '@/component/shared/page/Page';
import { usePhotos } from '@/component/shared/photos/usePhotos';
import type { ReportDetailRecord } from '@/services/newHomeReportRecords';
import { newHomeReportApi } from '@/services/newHomeReportService';
import { openReportTab } from '../parts/openReportTab';
import { PastTimeRow } from '../parts/PastTimeRow';
import { PhotoField, paperPhotos } from '../parts/PhotoField';
import { ReportInfoCard } from '../parts/ReportInfoCard';
import { writeRecord } from '../parts/writeRecord';

/** What a new take-look needs of its report. */
export interface ReportedCustomer extends Partial<Pick<ReportDetailRecord, 'newHouseId' | 'customId' | 'createTime'>> {
  /** Of the report. */
  id?: string;
}

/** The agent tells that the customer was there. */
export function NewTakeLook({ report }: { report: ReportedCustomer }) {
  // The report's `id` is renamed, as it is sent as `reportId` beside the ids of project and
  // customer.
  const { id: reportId = '', newHouseId, customId, createTime } = report;
  const [takeLookTime, setTakeLookTime] = useState('');
  const photos = usePhotos(paperPhotos);
  // The form handed over is empty, so the entered time and photos play no part in the question;
  // `alwaysAsks` is set instead.
  const { leave, question } = useFormLeaving({}, { alwaysAsks: true });

  // Stops at the first thing missing and shows one message for it. The checks must stay ahead of
  // `writeRecord`, since calling `addNewTake` for its argument already starts the request.
  const saveNewTake = () => {
    if (!newHouseId) return Toast.show('请选择楼盘');
    if (!customId) return Toast.show('请选择客源');
    if (!takeLookTime) return Toast.show('请选择带看日期');
    if (!photos.paths.length) return Toast.show('请上传带看单');
    return writeRecord({
      request: newHomeReportApi.addNewTake({
        reportId,
        isValid: true,
        newHouseId,
        customId,
        takeLookTime,
        fileList: photos.paths,
      }),
      doneText: '新增成功',
      lists: ['refreshReportList', 'refreshNewTakeList'],
      leave: openReportTab,
    });
  };

  return (
    <Page title="带看单" backClick={leave} scroll mainButton={{ text: '保存', onPress: saveNewTake }}>
      <RecordCard title="报备信息" style={recordStyles.inForm}>
        <ReportInfoCard reportId={reportId} />
      </RecordCard>
      <FormCard title="带看信息">
        <PastTimeRow title="带看时间" value={takeLookTime} from={createTime} onChange={setTakeLookTime} />
        <PhotoField title="带看单" photos={photos} />
      </FormCard>
      <ConfirmModal {...question} />
    </Page>
  );
}
