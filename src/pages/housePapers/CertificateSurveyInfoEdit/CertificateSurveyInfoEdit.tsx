/*
 * Renders a form that collects the findings on a house and uploads them with photos.
 * surveySections describes the fields, and the screen draws a row for each: an amount is typed in
 * place, everything else goes through choose. The answers lie in info and the photos in usePhotos
 * until save joins them. TaxSheet hands back its choice as a list of ids, which is kept as one
 * text.
 */
import { useState } from 'react';
import { TextArea } from '@/component/PQComponent/TextArea';
import { Toast } from '@/component/PQComponent/Toast';
import { ChoiceRow, InputRow, NumberRow } from '@/component/shared/forms/entryRows';
import { FormCard } from '@/component/shared/forms/FormCard';
import { useFormLeaving } from '@/component/shared/forms/useFormLeaving';
import { useSend } from '@/component/shared/forms/useSend';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { Page } from '@/component/shared/page/Page';
import { PaperPhotos } from '@/component/shared/papers/PaperPhotos';
import { answerOf, codeOf, type SurveyField, surveySections } from '@/component/shared/papers/surveyFields';
import { surveyPickerEnum } from '@/component/shared/papers/surveyPickerEnum';
import { usePhotos } from '@/component/shared/photos/usePhotos';
import { usePickers } from '@/component/shared/pickers/usePickers';
import { events } from '@/core/events';
import type { ScreenProps } from '@/core/routes';
import { codesOf } from '@/core/utils/labels';
import type { SurveyInfo } from '@/services/entrustRecords';
import { entrustApi } from '@/services/entrustService';
import { TaxSheet } from './TaxSheet';

interface Params {
  houseId: string;
  /** The house is for sale. */
  detailKind: boolean;
}

/**
 * Flattened in the order of the sections, so save names the first gap from the top of the screen.
 */
const fields = surveySections.flatMap((section) => section.fields);
/**
 * null stands for no answer; an amount that is cleared goes back to it rather than to an empty
 * text.
 */
const noAnswers = Object.fromEntries(fields.map(({ key }) => [key, null]));
/**
 * Worked out once when the module loads, not at each opening of the screen.
 */
const thisYear = new Date().getFullYear();

const emptyInfo = (houseId: string) =>
  ({ ...noAnswers, houseId, taxType: '', attachment: '', title: '', characteristic: '', remark: '' }) as SurveyInfo;

/** What an agent has found out about a house on site; every submission begins anew. */
export default function CertificateSurveyInfoEdit({ params: { houseId, detailKind } }: ScreenProps<Params>) {
  const [, send] = useSend();
  const { pick, pickDate } = usePickers();
  const [info, setInfo] = useState(() => emptyInfo(houseId));
  const [isChoosingTaxes, setChoosingTaxes] = useState(false);
  const photos = usePhotos({ limit: 5, pageTitle: '实勘附件', pictureOptions: { width: 1080 } });
  // The photo ids are held outside info, so they are added here to be part of what useFormLeaving
  // watches.
  const { leave, question } = useFormLeaving({ ...info, photos: photos.ids });
  // Merges into the latest state, so changes in quick succession do not overwrite each other.
  const change = (entries: Partial<SurveyInfo>) => setInfo((held) => ({ ...held, ...entries }));

  // Opens what fits the field: the tax sheet, a date picker where the field names no list, or
  // otherwise its list from surveyPickerEnum. A cancelled choice leaves info as it was.
  const choose = async (field: SurveyField) => {
    const { kind, key, label, picker, isPast } = field;
    if (kind === 'taxes') return setChoosingTaxes(true);
    const shown = answerOf(field, info);
    if (!picker) {
      // A past date may go back to 1980 and ends with this year. Any other spans ten years each
      // way, so 2016 to 2036 when thisYear is 2026.
      const [from, to] = isPast ? [1980, thisYear] : [thisYear - 10, thisYear + 10];
      const date = await pickDate({ title: label, value: shown, from: String(from), to: String(to) });
      return date && change({ [key]: date });
    }
    const choice = await pick({ title: label, data: surveyPickerEnum[picker], selected: [shown] });
    // The picker answers with a position, which codeOf turns into the code to be stored; answerOf
    // goes the other way for display.
    if (choice) change({ [key]: codeOf(field, choice.indexes[0]) });
  };

  const save = () => {
    // answerOf is asked rather than info itself, so the check follows what the row displays.
    const missing = fields.find((field) => field.isRequired && !answerOf(field, info));
    if (missing) return Toast.show(`请选择${missing.label}`);
    // The photo ids enter attachment at this point alone: in info it stays empty, and without
    // photos the join gives an empty text again.
    return send(() => entrustApi.uploadSurveyInfo({ ...info, attachment: photos.ids.join(',') }, detailKind), {
      doneText: '保存成功',
      tell: () => events.emit('refreshCertificateSurveyInfo'),
    });
  };

  return (
    <Page title="实勘信息" scroll backClick={leave} rightTitle="保存" rightClick={save}>
      {surveySections.map((section) => (
        <FormCard key={section.title} title={section.title}>
          {section.fields.map((field) =>
            field.kind === 'amount' ? (
              <NumberRow
                key={field.key}
                title={field.label}
                rightText={field.unit}
                value={answerOf(field, info)}
                onChangeText={(text) => change({ [field.key]: text || null })}
              />
            ) : (
              <ChoiceRow
                key={field.key}
                title={field.label}
                required={field.isRequired}
                isDate={field.kind === 'date'}
                value={answerOf(field, info)}
                onPress={() => choose(field)}
              />
            ),
          )}
        </FormCard>
      ))}
      <FormCard>
        <PaperPhotos title="实勘附件" block={photos.block} isEditable isOptional hasNoExample />
      </FormCard>
      <FormCard>
        <InputRow title="房源标题" maxLength={50} value={info.title} onChangeText={(title) => change({ title })} />
      </FormCard>
      <FormCard title="房源亮点">
        <TextArea
          placeholder="请输入房源亮点"
          maxLength={500}
          border={false}
          value={info.characteristic}
          onChangeText={(characteristic) => change({ characteristic })}
        />
      </FormCard>
      <FormCard title="备注">
        <TextArea
          placeholder="请输入备注"
          maxLength={500}
          border={false}
          value={info.remark}
          onChangeText={(remark) => change({ remark })}
        />
      </FormCard>
      <TaxSheet
        isOpen={isChoosingTaxes}
        value={codesOf(info.taxType)}
        onConfirm={(ids) => {
          // Kept as a comma list in the order of choosing: '3' and then '1' gives '3,1'. codesOf
          // takes it apart again for the sheet.
          change({ taxType: ids.join(',') });
          // Confirming does not close the sheet by itself, since isOpen is held here.
          setChoosingTaxes(false);
        }}
        onClose={() => setChoosingTaxes(false)}
      />
      <ConfirmModal {...question} />
    </Page>
  );
}
