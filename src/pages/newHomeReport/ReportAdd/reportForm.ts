import { isSameId } from '@/core/utils/isSameId';
import { Validators } from '@/core/Validators';
import type { NewReportRequest, ReportConfigEntry } from '@/services/newHomeReportRecords';
import type { ReportEstate } from '../parts/reportEstate';

export interface ReportForm {
  estateList: ReportEstate[];
  /** "YYYY-MM-DD HH:mm" */
  expectArriveTime: string;
  /** 0 one of the agent's customers, 1 somebody new, who is typed in. */
  selectCustomerMode: 0 | 1;
  customId: string;
  customName: string;
  customPhone: string;
  customSex: string;
  /** Stars, 1 to 3. */
  customWishes: number;
  remark: string;
}

export const emptyForm: ReportForm = {
  estateList: [],
  expectArriveTime: '',
  selectCustomerMode: 0,
  customId: '',
  customName: '',
  customPhone: '',
  customSex: '',
  customWishes: 0,
  remark: '',
};

/** What still keeps the report from being sent. */
export function missingIn(form: ReportForm) {
  if (!form.estateList.length) return '请至少选择一个新房';
  if (!form.expectArriveTime) return '请选择到访时间';
  if (form.selectCustomerMode === 0) return form.customId ? undefined : '请选择客源';
  if (!form.customName) return '请输入客源姓名';
  if (!Validators.checkout_mobliePhone(form.customPhone)) return '请输入正确的客源电话';
  if (!form.customSex) return '请选择客源性别';
  return form.customWishes < 1 ? '请选择客户意愿' : undefined;
}

/** The first field that a project asks for in vain. */
export function missingField(entries: ReportConfigEntry[]) {
  for (const { houseName, fields } of entries) {
    const missing = fields.find(({ required, editFlag, fieldValue }) => required && editFlag && !fieldValue);
    if (missing) return `请输入「${houseName}」${missing.fieldName}`;
  }
}

export const withoutEntry = (projects: ReportEstate[], entries: ReportConfigEntry[]) =>
  projects.map(({ id }) => id).filter((id) => entries.every(({ houseId }) => !isSameId(houseId, id)));

/** One entry for each picked project; what was typed into those held stays. */
export const mergeEntries = (held: ReportConfigEntry[], added: ReportConfigEntry[], projects: ReportEstate[]) =>
  [...held, ...added].filter(
    ({ houseId }, index, all) =>
      projects.some(({ id }) => isSameId(id, houseId)) &&
      all.findIndex((entry) => isSameId(entry.houseId, houseId)) === index,
  );

/** `entries` where the store model is on. */
export const requestOf = (form: ReportForm, entries?: ReportConfigEntry[]): NewReportRequest => ({
  newHouseIdList: form.estateList.map(({ id }) => id),
  expectArriveTime: form.expectArriveTime,
  ...(form.selectCustomerMode === 0
    ? { customId: form.customId }
    : {
        customId: null,
        customInfo: {
          name: form.customName,
          mobile: form.customPhone,
          sex: form.customSex,
          wishes: form.customWishes,
        },
      }),
  ...(entries ? { fields: entries } : { remark: form.remark }),
});
