/*
 * Lets an agent enter a purchase for a report and sends it with photos of its papers. The state
 * has three parts: the chosen report with its take-look, the texts of the form, and the photos of
 * each paper. On saving they are put together and checked, a take-look is looked up if none is
 * known, and only then is the request made. `writeRecord` takes over from there with the text to
 * show, the lists concerned and the way out.
 */
import { useState } from 'react';
import { Toast } from '@/component/PQComponent/Toast';
import { ChoiceRow, InputRow, NumberRow } from '@/component/shared/forms/entryRows';
import { FormCard } from '@/component/shared/forms/FormCard';
import { useFormLeaving } from '@/component/shared/forms/useFormLeaving';
import { RecordCard, recordStyles } from '@/component/shared/newHomes/recordCards';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { Page } from '@/component/shared/page/Page';
import { usePhotos } from '@/component/shared/photos/usePhotos';
import { NavigationService } from '@/core/NavigationService';
import { newHomeReportApi } from '@/services/newHomeReportService';
import { openReportTab } from '../parts/openReportTab';
import { PastTimeRow } from '../parts/PastTimeRow';
import { PhotoField, paperPhotos } from '../parts/PhotoField';
import { ReportInfoCard } from '../parts/ReportInfoCard';
import { allLists, writeRecord } from '../parts/writeRecord';
import { attachmentsOf, emptyForm, missingIn, papers } from './subscriptionForm';

interface Props {
  reportId?: string;
  takeLookId?: string;
}

/** The agent tells what the customer has bought. */
export function NewSubscription(opened: Props) {
  // The props are only the starting value. Both ids are replaced together, so a newly chosen
  // report never keeps the take-look of the former one.
  const [{ reportId = '', takeLookId }, setReport] = useState(opened);
  const [form, setForm] = useState(emptyForm);
  // One set of photos for each paper, found by the paper's `type` as index. Another paper needs
  // another call here; the calls can't move into a loop over a changing list, as hooks need a
  // fixed order.
  const photos = [usePhotos(paperPhotos), usePhotos(paperPhotos), usePhotos(paperPhotos)];
  const { leave, question } = useFormLeaving({}, { alwaysAsks: true });

  // Gives an entry row its value and its setter by field name; a change is merged into the latest
  // form, so the other fields stay.
  const row = (name: keyof typeof emptyForm) => ({
    value: form[name],
    onChangeText: (text: string) => setForm((held) => ({ ...held, [name]: text })),
  });
  const chooseReport = () =>
    NavigationService.goPage(
      {
        selectedReportId: reportId,
        selectedReport: (report) => setReport({ reportId: report.id, takeLookId: report.takeLookId }),
      },
      'SelectSelfReport',
    );
  const saveDeclaration = async () => {
    const subscription = { ...form, attachmentList: attachmentsOf((type) => photos[type].paths) };
    // The report is asked for first, and the form's own gaps only once there is one; an empty
    // answer lets the saving go on.
    const missing = reportId ? missingIn(subscription) : '请选择报备';
    if (missing) return Toast.show(missing);
    // The detail is fetched only if the report came without a take-look. If that has none either,
    // nothing is sent, since the request must name one.
    const seen = takeLookId ?? (await newHomeReportApi.getReportDetailThird(reportId, true))?.takeLookId;
    if (!seen) return Toast.show('该报备尚无带看单');
    // `addSubscription` is called while this argument is built, so every check has to stand above
    // it.
    return writeRecord({
      request: newHomeReportApi.addSubscription({ isValid: true, reportId, takeLookId: seen, ...subscription }),
      doneText: '新增成功',
      lists: allLists,
      leave: openReportTab,
    });
  };

  // The report's card appears once a report is chosen. Its key is the id, so another report mounts
  // a new card and nothing of the former one stays in it.
  return (
    <Page title="认购单" backClick={leave} scroll mainButton={{ text: '保存', onPress: saveDeclaration }}>
      <FormCard>
        <ChoiceRow
          title="选择报备"
          required
          placeholder="请选择报备"
          value={reportId && '更换'}
          onPress={chooseReport}
        />
      </FormCard>
      {reportId !== '' && (
        <RecordCard title="报备信息" style={recordStyles.inForm}>
          <ReportInfoCard key={reportId} reportId={reportId} changeReportName />
        </RecordCard>
      )}
      <FormCard title="认购信息">
        <InputRow title="楼栋" required placeholder="请填写楼栋" maxLength={20} {...row('block')} />
        <InputRow title="单元" required placeholder="请填写单元" maxLength={20} {...row('blockCell')} />
        <InputRow title="楼层" required placeholder="请填写楼层" maxLength={20} {...row('floor')} />
        <InputRow title="房间号" required placeholder="请填写房间号" maxLength={20} {...row('roomNumber')} />
        <NumberRow title="建筑面积" required placeholder="请填写建筑面积" rightText="m²" {...row('buildingArea')} />
        <NumberRow title="成交GMV" required placeholder="请填写成交GMV" rightText="元" {...row('money')} />
        <NumberRow title="成交佣金" placeholder="请填写成交佣金" rightText="元" {...row('commission')} />
        <PastTimeRow title="认购时间" value={form.subscribeTime} onChange={row('subscribeTime').onChangeText} />
      </FormCard>
      <FormCard>
        {papers.map(({ type, name }) => (
          <PhotoField key={type} title={name} photos={photos[type]} />
        ))}
      </FormCard>
      <ConfirmModal {...question} />
    </Page>
  );
}
