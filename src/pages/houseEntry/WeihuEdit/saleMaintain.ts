/*
 * Holds the rules of the sale form apart from its display: how a record becomes form values, which
 * answers are required, and how the values become the input that is sent. The form's type is
 * derived from saleForm, so the checks and the conversion back follow its fields. A record with
 * payment text but no payType opens as payType 0, so that its text is shown.
 */
import { splitStrings } from '@/core/utils/dates';
import { checkIsEmptyString } from '@/core/utils/text';
import type { KeyMaintenanceRecord, SaleMaintainInput } from '@/services/houseEntryRecords';
import type { Check } from '../parts/homeForm';

/**
 * The answer that makes the next date for the school place necessary; the form, the checks and the
 * input all compare with it.
 */
export const SCHOOL_PLACE_USED = 1;

/** Codes as they are kept; texts and amounts as they were typed. */
export const saleForm = (record: KeyMaintenanceRecord) => ({
  inspectType: record.inspectType,
  houseState: record.houseState,
  houseStateMemo: record.houseStateMemo ?? '',
  isUnique: record.isUnique,
  payType: record.payType ?? (record.payConstraint ? 0 : undefined),
  payConstraint: record.payConstraint ?? '',
  saleReason: record.saleReason ?? '',
  registerState: record.registerState,
  hasPledge: record.hasPledge,
  pledageBank: record.pledageBank ?? '',
  pledageRepayment: record.pledageRepayment ?? undefined,
  repaymentAmount: String(record.repaymentAmount ?? ''),
  checkOutRightNow: record.checkOutRightNow,
  coreHousePropertyLimit: record.coreHousePropertyLimit,
  hasSchoolPlaces: record.hasSchoolPlaces,
  schoolPlacesTime: splitStrings(record.schoolPlacesTime),
  decorationState: record.decorationState,
  houseUsage: record.houseUsage,
  houseUsageCategory: record.houseUsageCategory ?? null,
});

type SaleForm = ReturnType<typeof saleForm>;

/**
 * Lists the checks in the order of the form's rows. A detail is demanded only while the answer it
 * depends on calls for it: without a pledge, an empty bank raises no fault.
 */
export function saleChecks(form: SaleForm): Check[] {
  const isEmpty = (field: keyof SaleForm) => checkIsEmptyString(form[field]);
  return [
    [isEmpty('inspectType'), '请选择常规看房时间'],
    [isEmpty('houseState'), '请选择房屋现状'],
    [isEmpty('houseStateMemo'), '请填写房屋现状说明'],
    [isEmpty('isUnique'), '请选择是否唯一'],
    [isEmpty('payType'), '请填写付款要求'],
    [form.payType === 0 && isEmpty('payConstraint'), '请填写付款其他要求'],
    [isEmpty('saleReason'), '请填写售房原因'],
    [isEmpty('registerState'), '请选择户口情况'],
    [isEmpty('hasPledge'), '请选择抵押情况'],
    [Boolean(form.hasPledge) && isEmpty('pledageBank'), '请填写抵押银行'],
    [Boolean(form.hasPledge) && isEmpty('pledageRepayment'), '请选择还款方式'],
    [Boolean(form.hasPledge) && isEmpty('repaymentAmount'), '请填写还款金额'],
    [isEmpty('checkOutRightNow'), '请选择是否随时可签'],
    [isEmpty('coreHousePropertyLimit'), '请选择产权年限 '],
    [isEmpty('hasSchoolPlaces'), '请选择学区情况'],
    [form.hasSchoolPlaces === SCHOOL_PLACE_USED && isEmpty('schoolPlacesTime'), '请选择学区下次可使用日期'],
    [isEmpty('decorationState'), '请选择装修情况'],
    [isEmpty('houseUsage'), '请选择房屋用途'],
  ];
}

/** What an answer has made pointless goes out as null. */
export function inputOf({ coreHousePropertyLimit, ...form }: SaleForm, houseId: string): SaleMaintainInput {
  // The form is spread first so that the fields below replace its values. With hasPledge false, a
  // typed bank and amount go out as null; with it true, the amount '12.5' goes out as the number
  // 12.5. coreHousePropertyLimit was taken out of the form above because it is sent under the name
  // housePropertyLimit.
  return {
    ...form,
    houseId,
    housePropertyLimit: coreHousePropertyLimit,
    payConstraint: form.payType === 0 ? form.payConstraint : null,
    pledageBank: form.hasPledge ? form.pledageBank : null,
    pledageRepayment: form.hasPledge ? form.pledageRepayment : null,
    repaymentAmount: form.hasPledge ? Number(form.repaymentAmount) : null,
    schoolPlacesTime: form.hasSchoolPlaces === SCHOOL_PLACE_USED ? form.schoolPlacesTime : null,
  };
}
