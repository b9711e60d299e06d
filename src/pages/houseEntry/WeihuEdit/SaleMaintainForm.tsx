/*
 * Edits the maintenance record of a house for sale. saleForm turns the record into form values,
 * the rows change them, and on saving saleChecks looks for missing answers before inputOf shapes
 * what is sent. Some answers bring up further rows: other payment terms, a pledge and a used
 * school place each ask for details. House usage and its category are two form values behind a
 * single row and a single picker.
 */
import dayjs from 'dayjs';
import { TextArea, type TextAreaProps } from '@/component/PQComponent/TextArea';
import { ChoiceRow, InputRow, NumberRow, rowStyles } from '@/component/shared/forms/entryRows';
import { FormCard } from '@/component/shared/forms/FormCard';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { Page } from '@/component/shared/page/Page';
import { usePickers } from '@/component/shared/pickers/usePickers';
import { SELECTLIST } from '@/core/pickerDictionaries';
import { returnHouseUsageCategory } from '@/core/utils/houseDictionaries';
import { houseUsages, usageCategories } from '@/core/utils/houseTables';
import type { KeyMaintenanceRecord } from '@/services/houseEntryRecords';
import { houseApi } from '@/services/houseService';
import { CodeRow } from '../parts/CodeRow';
import { inputOf, SCHOOL_PLACE_USED, saleChecks, saleForm } from './saleMaintain';
import { useMaintainForm } from './useMaintainForm';

/**
 * How many years ahead the next date for the school place may lie.
 */
const YEARS = 12;

interface Props {
  id: string;
  weihuData: KeyMaintenanceRecord;
}

export function SaleMaintainForm({ id, weihuData }: Props) {
  const { pick, pickDate } = usePickers();
  const { form, change, leave, question, save } = useMaintainForm({
    id,
    // The starting values, built from the record that was handed over; this form does not fetch
    // it.
    opened: () => saleForm(weihuData),
    checks: saleChecks,
    // Sends the form through inputOf and not as it stands, since rows that are hidden by now may
    // still hold old answers.
    send: (filled) => houseApi.saveHouseMaintainInfo(inputOf(filled, id)),
  });
  const { houseUsage } = form;
  // houseUsage is a position in houseUsages, and 0 is a valid one, so only undefined counts as not
  // chosen yet.
  const usage = houseUsage === undefined ? '' : houseUsages[houseUsage];
  // The category is kept as a number and turned into its label here, for the row and for the
  // picker's preselection.
  const category = returnHouseUsageCategory(form.houseUsageCategory);

  // Asks for usage and category in one picker and stores both in one change, so that a category
  // never stays behind with a usage it doesn't belong to.
  const chooseUsage = async () => {
    const choice = await pick({ title: '房屋用途', data: SELECTLIST.houseUsage, selected: [usage, category] });
    // Closed without a choice: the form keeps what it had.
    if (!choice) return;
    // The picker answers with positions, one for the usage and one for the category within it. The
    // first is stored directly as the code, so the usages in SELECTLIST.houseUsage must stand in
    // the same order as in houseUsages and usageCategories.
    const [code, place] = choice.indexes;
    const categories = usageCategories[code];
    // Category codes run on from the first one of their usage: with first at 4, the third entry,
    // at place 2, gives 6. A usage without categories stores null, which also clears the category
    // of the usage chosen before.
    change({ houseUsage: code, houseUsageCategory: categories ? categories.first + place : null });
  };
  const chooseSchoolDate = async () => {
    const now = dayjs();
    // The range begins today and ends 12 years on, the end given as a bare year: from a day in
    // 2030 it reaches to '2042'.
    const range = { from: now.format('YYYY-MM-DD'), to: String(now.year() + YEARS) };
    const schoolPlacesTime = await pickDate({ title: '下次可使用日期', value: form.schoolPlacesTime, ...range });
    // Only a picked date is stored; otherwise the former one remains.
    if (schoolPlacesTime) change({ schoolPlacesTime });
  };

  // The payment row knows other terms by the code '其他要求' while the form keeps them as 0, so the
  // row translates both ways: picking it stores payType 0, and that brings up the text row below
  // it. Rows that depend on an answer are only hidden, not emptied. Switching the pledge off and
  // on again therefore brings back the bank and amount typed before.
  return (
    <Page title="重点维护信息" backClick={leave} scroll mainButton={{ text: '保存', onPress: save }}>
      <FormCard>
        <CodeRow
          title="常规看房时间"
          field="inspectType"
          code={form.inspectType}
          onPick={(inspectType) => change({ inspectType })}
        />
        <CodeRow
          title="房屋现状"
          field="houseState"
          code={form.houseState}
          onPick={(houseState) => change({ houseState })}
        />
        <NoteArea
          title="现状说明"
          placeholder="请填写房屋现状说明"
          value={form.houseStateMemo}
          onChangeText={(houseStateMemo) => change({ houseStateMemo })}
        />
        <CodeRow title="是否唯一" field="isUnique" code={form.isUnique} onPick={(isUnique) => change({ isUnique })} />
      </FormCard>
      <FormCard>
        <CodeRow
          title="付款要求"
          field="payConstraint"
          code={form.payType === 0 ? '其他要求' : form.payType}
          onPick={(code) => change({ payType: code === '其他要求' ? 0 : (code ?? undefined) })}
        />
        {form.payType === 0 && (
          <InputRow
            title="其他要求"
            required
            placeholder="请填写付款其他要求"
            maxLength={100}
            value={form.payConstraint}
            onChangeText={(payConstraint) => change({ payConstraint })}
          />
        )}
        <NoteArea
          title="售房原因"
          placeholder="请填写售房原因"
          value={form.saleReason}
          onChangeText={(saleReason) => change({ saleReason })}
        />
        <CodeRow
          title="户口情况"
          field="registerState"
          code={form.registerState}
          onPick={(registerState) => change({ registerState })}
        />
      </FormCard>
      <FormCard>
        <CodeRow
          title="抵押情况"
          field="hasPledge"
          code={form.hasPledge}
          onPick={(hasPledge) => change({ hasPledge })}
        />
        {form.hasPledge && (
          <>
            <InputRow
              title="抵押银行"
              required
              placeholder="请填写抵押银行"
              value={form.pledageBank}
              onChangeText={(pledageBank) => change({ pledageBank })}
            />
            <CodeRow
              title="还款方式"
              field="pledageRepayment"
              code={form.pledageRepayment}
              onPick={(pledageRepayment) => change({ pledageRepayment })}
            />
            <NumberRow
              title="还款金额"
              required
              placeholder="请填写还款金额"
              rightText="万元"
              value={form.repaymentAmount}
              onChangeText={(repaymentAmount) => change({ repaymentAmount })}
            />
          </>
        )}
        <CodeRow
          title="是否随时可签"
          field="checkOutRightNow"
          code={form.checkOutRightNow}
          onPick={(checkOutRightNow) => change({ checkOutRightNow })}
        />
      </FormCard>
      <FormCard>
        <CodeRow
          title="产权年限"
          field="coreHousePropertyLimit"
          code={form.coreHousePropertyLimit}
          onPick={(coreHousePropertyLimit) => change({ coreHousePropertyLimit })}
        />
        <CodeRow
          title="学区名额"
          field="hasSchoolPlaces"
          code={form.hasSchoolPlaces}
          onPick={(hasSchoolPlaces) => change({ hasSchoolPlaces })}
        />
        {form.hasSchoolPlaces === SCHOOL_PLACE_USED && (
          <ChoiceRow title="下次使用时间" required isDate value={form.schoolPlacesTime} onPress={chooseSchoolDate} />
        )}
        <CodeRow
          title="装修情况"
          field="decorationState"
          code={form.decorationState}
          onPick={(decorationState) => change({ decorationState })}
        />
        <ChoiceRow title="房屋用途" required value={`${usage} ${category}`.trim()} onPress={chooseUsage} />
      </FormCard>
      <ConfirmModal {...question} />
    </Page>
  );
}

/**
 * The required multi-line text row that this form uses for the state of the house and the reason
 * for selling. Callers can set only the four picked props, so both notes keep the same look. As a
 * const it may stand below the form, because it is read only when the form renders.
 */
const NoteArea = (props: Pick<TextAreaProps, 'title' | 'placeholder' | 'value' | 'onChangeText'>) => (
  <TextArea
    required
    titleStyle={rowStyles.column}
    titleTextStyle={rowStyles.title}
    textAreaViewStyle={rowStyles.note}
    {...props}
  />
);
