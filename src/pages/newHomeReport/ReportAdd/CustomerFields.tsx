/*
 * Renders the customer part of the report form in two modes: mode 0 takes a customer from the
 * selection screen, mode 1 has name, phone, sex and wishes entered by hand. It keeps no state;
 * each input hands a partial form to change, and the parent's form decides what is shown.
 */
import { FormAnswerRow } from '@/component/shared/forms/FormAnswerRow';
import { FormCard } from '@/component/shared/forms/FormCard';
import { FormInputRow } from '@/component/shared/forms/FormInputRow';
import { FormSelectRow } from '@/component/shared/forms/FormSelectRow';
import { FormStarRow } from '@/component/shared/forms/FormStarRow';
import { NavigationService } from '@/core/NavigationService';
import { codesOf } from '@/core/utils/labels';
import type { ReportForm } from './reportForm';

interface Props {
  form: ReportForm;
  change: (changed: Partial<ReportForm>) => void;
}

const MODES = ['已有', '新增'];
/**
 * The answer row works with positions and the form with the text: '女' is position 1, and an empty
 * customSex gives -1, so no answer is chosen.
 */
const SEXES = ['男', '女'];
/**
 * Laid over the form when the mode changes, so that a picked customer's id or phone is not carried
 * into a typed one, or the reverse. customWishes is not part of it and survives the switch.
 */
const nobody = { customId: '', customName: '', customPhone: '', customSex: '' };

/** Whom the report is for: one of the agent's customers, or somebody new. */
export function CustomerFields({ form, change }: Props) {
  const choose = () =>
    NavigationService.goPage(
      {
        // The form holds a single phone: the first that codesOf finds in tel, or '' for none,
        // which also hides the phone row.
        selectCustomer: ({ id, name, tel, sex }) =>
          change({ customId: id, customName: name, customPhone: codesOf(tel)[0] ?? '', customSex: sex }),
      },
      'SelectReportCustomer',
    );
  // Tapping the mode that is already on must do nothing, or it would wipe the customer entered so
  // far.
  const switchMode = (mode: number) =>
    mode !== form.selectCustomerMode && change({ ...nobody, selectCustomerMode: mode === 0 ? 0 : 1 });

  // The star row counts from 0 and the form from 1: two stars are customWishes 2 and value 1, and
  // the untouched 0 becomes -1.
  return (
    <FormCard>
      <FormAnswerRow title="客源" answers={MODES} chosen={form.selectCustomerMode} onChoose={switchMode} />
      {form.selectCustomerMode === 0 ? (
        <>
          <FormSelectRow
            Title="客源姓名"
            Require
            placeholder="请选择客源"
            defultValue={form.customName}
            showRightIcon
            Click={choose}
          />
          {form.customPhone !== '' && <FormSelectRow Title="客源电话" defultValue={form.customPhone} Click={choose} />}
        </>
      ) : (
        <>
          <FormInputRow
            Title="客源姓名"
            Require
            placeholder="请输入客源姓名"
            maxLength={10}
            onChange={(customName) => change({ customName })}
          />
          <FormInputRow
            Title="客源电话"
            Require
            placeholder="请输入客源电话"
            keyboardType="phone-pad"
            maxLength={11}
            onChange={(customPhone) => change({ customPhone })}
          />
          <FormAnswerRow
            title="客源性别"
            required
            answers={SEXES}
            chosen={SEXES.indexOf(form.customSex)}
            onChoose={(sex) => change({ customSex: SEXES[sex] })}
          />
          <FormStarRow
            Title="客户意愿"
            Require
            value={form.customWishes - 1}
            onChange={(star) => change({ customWishes: star + 1 })}
          />
        </>
      )}
    </FormCard>
  );
}
