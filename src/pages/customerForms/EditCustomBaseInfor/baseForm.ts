import { customerFilterData } from '@/core/customerFilters/customerFilterData';
import { MULSELECTLIST } from '@/core/pickerDictionaries';
import { type Codes, codesOf } from '@/core/utils/labels';
import { Validators } from '@/core/Validators';
import type { CustomerDetailRecord, CustomRecord, MoreInformation } from '@/services/customerRecords';
import type { ShopVisitor } from '@/services/onlineShopService';

/** Somebody the call centre has spoken with. */
interface CallCenterClue {
  name?: string;
  tel?: string;
  sex?: string;
  /** The keys of the demand types joined by ",". */
  requirementType?: string;
  callCenterLogId?: string;
  callCenterLogType?: number;
}

export interface Origin {
  mainData?: CustomerDetailRecord;
  /** Somebody who has come to the agent's web shop. */
  visitorData?: ShopVisitor;
  callCenter?: CallCenterClue;
}

export interface BackupNumber {
  key: number;
  text: string;
}

export interface BaseForm {
  name: string;
  sex: string;
  tel: string;
  weChatNo: string;
  backups: BackupNumber[];
  /** Stars; 0 for none. */
  customerWishes: number;
  customGrade?: number;
  /** Names, which go out as codes. */
  customerSource: string;
  houseProperty: string;
  /** 0 "是", 1 "否" */
  decisionMaker?: number;
  requirementType: number[];
  /** What the other screen asks, and every field of the stored customer that no row shows. */
  moreInformation: MoreInformation & Partial<CustomRecord>;
}

/** The customer as the demand form sends him, but for the types of his demands. */
export type CustomerBase = Omit<Partial<CustomRecord>, 'requirementType'> & { requirementType: number[] };

const keysOf = (codes?: Codes) => codesOf(codes).map(Number);

const { customerSourceData, propertyData } = customerFilterData;
const nameOf = ({ value }: typeof propertyData, code?: number | null) =>
  value.find((entry) => entry.value === Number(code))?.name ?? '';
const codeOf = ({ value }: typeof propertyData, name: string) =>
  value.find((entry) => entry.name === name)?.value ?? null;

const empty: BaseForm = {
  name: '',
  sex: '',
  tel: '',
  weChatNo: '',
  backups: [],
  customerWishes: 0,
  customerSource: '',
  houseProperty: '',
  requirementType: [],
  moreInformation: {},
};

/** The form of a stored customer, of a visitor or a clue, or an empty one. */
export function openBaseForm({ mainData, visitorData, callCenter }: Origin): BaseForm {
  if (mainData) {
    const { custom } = mainData;
    const [tel = '', ...backups] = (custom.tel ?? '').split(',');
    return {
      name: custom.name,
      sex: custom.sex,
      tel,
      weChatNo: custom.weChatNo ?? '',
      backups: backups.filter(Boolean).map((text, key) => ({ key, text })),
      customerWishes: Number(custom.customerWishes ?? 0),
      customGrade: Number(custom.customGrade) || undefined,
      customerSource: nameOf(customerSourceData, custom.customerSource),
      houseProperty: nameOf(propertyData, custom.houseProperty),
      decisionMaker: Number(custom.decisionMaker) === 1 ? 0 : 1,
      requirementType: keysOf(custom.requirementType),
      moreInformation: custom,
    };
  }
  if (visitorData) {
    const { nickname = '', phone = '', weChatNo = '' } = visitorData;
    return { ...empty, name: nickname, tel: phone, weChatNo };
  }
  const { name = '', tel = '', sex = '', requirementType } = callCenter ?? {};
  return { ...empty, name, tel, sex, requirementType: keysOf(requirementType) };
}

/** What still lacks, in the words the user reads. */
export function missingIn(form: BaseForm) {
  if (!form.name) return '请输入姓名';
  if (!form.sex) return '请选择性别';
  if (!form.tel) return '请输入手机号码';
  if (form.backups.some(({ text }) => text && !Validators.checkout_mobliePhone(text))) return '请输入备用手机号码';
  if (form.customerWishes < 1) return '请选择客户意愿';
  if (!form.requirementType.length) return '请选择需求类型';
  if (!form.customGrade) return '请选择客户等级';
}

const typeLabels = (keys: number[]) =>
  keys.flatMap((held) => MULSELECTLIST.requirementTypeTxt.filter(({ key }) => key === held).map(({ value }) => value));

/** The main number first; each goes out once. */
const numbersOf = ({ tel, backups }: BaseForm) =>
  [...new Set([tel, ...backups.map(({ text }) => text)])].filter(Boolean);

export const customerBase = (form: BaseForm): CustomerBase => ({
  ...form.moreInformation,
  name: form.name,
  sex: form.sex,
  tel: numbersOf(form).join(','),
  weChatNo: form.weChatNo,
  customerWishes: form.customerWishes,
  requirementType: form.requirementType,
  requirementTypeTxt: typeLabels(form.requirementType).join(','),
  customGrade: form.customGrade,
  customerSource: codeOf(customerSourceData, form.customerSource),
  decisionMaker: form.decisionMaker === 0 ? 1 : 0,
  houseProperty: codeOf(propertyData, form.houseProperty),
});
