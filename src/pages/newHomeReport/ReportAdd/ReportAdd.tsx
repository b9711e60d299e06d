/*
 * Collects the projects, visiting time, customer and extra fields or remark of a new report and
 * sends them. The form state lives here and the child components change it through partial
 * updates, while useProjectFields follows the picked projects and keeps their entries apart from
 * the form. Submitting first looks for gaps, then asks for the projects' customer rules; without
 * rules the report goes out at once, otherwise only after they are confirmed in the sheet. Both
 * ways end in addReport, which announces the change to the report list and closes the screen.
 */
import dayjs from 'dayjs';
import Plus from 'lucide-react-native/icons/plus';
import { useRef, useState } from 'react';
import { Toast } from '@/component/PQComponent/Toast';
import { NoteRow } from '@/component/shared/forms/entryRows';
import { FormCard } from '@/component/shared/forms/FormCard';
import { FormSelectRow } from '@/component/shared/forms/FormSelectRow';
import { useFormLeaving } from '@/component/shared/forms/useFormLeaving';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { Loading } from '@/component/shared/overlays/Loading';
import { type ProjectLevelHandle, ProjectLevelModal } from '@/component/shared/overlays/ProjectLevelModal';
import { Page } from '@/component/shared/page/Page';
import { usePickers } from '@/component/shared/pickers/usePickers';
import { events } from '@/core/events';
import { useBusy } from '@/core/hooks/useBusy';
import { useScreen } from '@/core/hooks/useScreen';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { isSameId } from '@/core/utils/isSameId';
import type { LeveledProject } from '@/services/newHomeRecords';
import type { CustomerRule } from '@/services/newHomeReportRecords';
import { newHomeReportApi } from '@/services/newHomeReportService';
import type { ReportEstate } from '../parts/reportEstate';
import { CustomerFields } from './CustomerFields';
import { CustomerRules } from './CustomerRules';
import { PickedEstates } from './PickedEstates';
import { ProjectFields } from './ProjectFields';
import { emptyForm, missingField, missingIn, type ReportForm, requestOf } from './reportForm';
import { useProjectFields } from './useProjectFields';

interface Params {
  /** The project to begin with. */
  newHouseId?: string;
  newHouseData?: LeveledProject & { newHouseAddress?: string };
}

/**
 * Gives a list of one project, or an empty list unless both the id and the data were passed. The
 * address changes its name on the way, from newHouseAddress to buildingAddress, and null becomes
 * undefined to fit the optional fields.
 */
const estateOf = ({ newHouseId, newHouseData }: Params): ReportEstate[] =>
  newHouseId && newHouseData
    ? [
        {
          id: newHouseId,
          newHouseName: newHouseData.newHouseName ?? '',
          buildingAddress: newHouseData.newHouseAddress,
          newHouseLevel: newHouseData.newHouseLevel ?? undefined,
          newHouseLevelDesc: newHouseData.newHouseLevelDesc ?? undefined,
          warningDesc: newHouseData.warningDesc ?? undefined,
        },
      ]
    : [];

/** Reports a customer to one or more projects. */
export default function ReportAdd({ params }: ScreenProps<Params>) {
  const { closeScreen } = useScreen();
  const { pickDate } = usePickers();
  const [form, setForm] = useState(() => ({ ...emptyForm, estateList: estateOf(params) }));
  const [rules, setRules] = useState<CustomerRule[]>([]);
  const [isShowCustomerRule, setShowCustomerRule] = useState(false);
  // Its effect depends on the identity of estateList, so the list must be replaced when projects
  // change and never altered in place.
  const fields = useProjectFields(form.estateList);
  const { leave, question } = useFormLeaving(form, { alwaysAsks: true });
  const [, run] = useBusy();
  const level = useRef<ProjectLevelHandle>(null);
  // Merges into the latest state, so that a picker or another screen answering late does not undo
  // what was changed meanwhile. Fields not named keep their reference, which spares the project
  // fields a new run on each keystroke.
  const change = (changed: Partial<ReportForm>) => setForm((held) => ({ ...held, ...changed }));

  // The present selection goes along, and the answer replaces the whole list instead of adding to
  // it. It is copied, so the form has an array of its own.
  const chooseEstates = () =>
    NavigationService.goPage(
      { selectedList: form.estateList, selectEstateList: (estateList) => change({ estateList: [...estateList] }) },
      'SelectReportEstate',
    );
  const chooseTime = async () => {
    // Without an earlier choice the picker starts at the next full hour: at 14:20 it proposes
    // 15:00, and at 23:30 it proposes 00:00 of the following day. The current minute is the lower
    // bound, the next year the upper one.
    const now = dayjs();
    const picked = await pickDate({
      title: '到访时间',
      unit: 'minute',
      from: now.format('YYYY-MM-DD HH:mm'),
      to: String(now.year() + 1),
      value: form.expectArriveTime || now.add(1, 'hour').startOf('hour').format('YYYY-MM-DD HH:mm'),
    });
    // No answer from the picker leaves the earlier time as it was.
    if (picked) change({ expectArriveTime: picked });
  };

  const addReport = async () => {
    setShowCustomerRule(false);
    // Takes the newest entries, and asks the server only for projects that still have none. It
    // gives undefined where the store model is off, and requestOf then sends the remark instead of
    // fields.
    const entries = await fields.complete();
    // There is no catch: a failed request still emits the event, but then leaves the function, so
    // the success message is skipped and the form stays open with its content.
    try {
      await Loading.during(newHomeReportApi.addHouseReportThird(requestOf(form, entries)));
    } finally {
      // Though the answer was lost, the report may be there.
      events.emit('refreshReportList', 'added');
    }
    Toast.show('新增报备单成功');
    closeScreen();
    // No further tap sends it again before the form has gone.
    return new Promise<never>(() => {});
  };
  const submit = async () => {
    // The cheap check of the form comes first, and complete runs only when that finds nothing.
    // With the store model off complete gives undefined, which counts as an empty list with no
    // field missing.
    const missing = missingIn(form) ?? missingField((await fields.complete()) ?? []);
    if (missing) return void Toast.show(missing);
    const newHouseIdList = form.estateList.map(({ id }) => id);
    const asked = (await newHomeReportApi.getCustomerRules({ newHouseIdList })) ?? [];
    // Returned so that the submit under way lasts as long as addReport does. Where there are
    // rules, submit ends with the sheet open and the confirm button starts a run of its own.
    if (!asked.length) return addReport();
    setRules(asked);
    setShowCustomerRule(true);
  };

  return (
    <Page
      title="新增报备"
      backClick={leave}
      scroll
      mainButton={{ text: '提交报备', onPress: () => run(submit).catch(() => {}) }}
    >
      <FormCard>
        <FormSelectRow
          Title="报备新房"
          Require
          placeholder="请选择新房，最多5个"
          defultValue={form.estateList.length ? `已选${form.estateList.length}个` : ''}
          showRightIcon
          icon={Plus}
          Click={chooseEstates}
        />
        <PickedEstates
          projects={form.estateList}
          onRemove={({ id }) => change({ estateList: form.estateList.filter((project) => !isSameId(project.id, id)) })}
          onExplain={(project) => level.current?.showEstateLevle(project)}
        />
      </FormCard>
      <FormCard>
        <FormSelectRow
          Title="到访时间"
          Require
          placeholder="请选择到访时间"
          defultValue={form.expectArriveTime}
          showRightIcon
          Click={chooseTime}
        />
      </FormCard>
      <CustomerFields form={form} change={change} />
      {fields.isOn ? (
        <ProjectFields entries={fields.entries} onType={fields.type} />
      ) : (
        <FormCard>
          <NoteRow value={form.remark} onChangeText={(remark) => change({ remark })} />
        </FormCard>
      )}
      <CustomerRules
        isOpen={isShowCustomerRule}
        rules={rules}
        onConfirm={() => run(addReport).catch(() => {})}
        onClose={() => setShowCustomerRule(false)}
      />
      <ProjectLevelModal ref={level} />
      <ConfirmModal {...question} />
    </Page>
  );
}
