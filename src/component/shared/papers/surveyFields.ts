import type { SurveyInfo } from '@/services/entrustRecords';
import { type SurveyPicker, surveyPickerEnum, surveyTaxes } from './surveyPickerEnum';

type RecordKey = Exclude<keyof SurveyInfo, 'houseId' | 'attachment' | 'title' | 'characteristic' | 'remark'>;

export interface SurveyField {
  label: string;
  /** Its place in the record that is sent. */
  key: RecordKey;
  kind: 'choice' | 'date' | 'amount' | 'taxes';
  /** The list of a choice. */
  picker?: SurveyPicker;
  /** The code of the first answer is 0. */
  countsFromZero?: boolean;
  isRequired?: boolean;
  /** A date that lies behind us, maybe long ago. */
  isPast?: boolean;
  unit?: string;
}

const choice = (label: string, key: RecordKey, picker: SurveyPicker, more: Partial<SurveyField> = {}): SurveyField => ({
  label,
  key,
  picker,
  kind: 'choice',
  ...more,
});
const date = (label: string, key: RecordKey, isPast = false): SurveyField => ({ label, key, isPast, kind: 'date' });
const amount = (label: string, key: RecordKey, unit = '万元'): SurveyField => ({ label, key, unit, kind: 'amount' });

const isRequired = true;
const countsFromZero = true;

/** What an agent finds out on site, as it is asked and as it is shown. */
export const surveySections: { title: string; fields: SurveyField[] }[] = [
  {
    title: '产权',
    fields: [
      choice('产权性质', 'propertyNature', 'propertyNature', { isRequired }),
      choice('取得方式', 'accessWay', 'getMethod', { isRequired }),
      choice('产权人数', 'propertyNum', 'propertyOwners', { isRequired }),
      choice('协商一致', 'negotiate', 'consensus', { isRequired }),
    ],
  },
  {
    title: '证件',
    fields: [
      choice('证件类型', 'certificateType', 'certificateType'),
      choice('证件所在', 'certificatePlace', 'certificateLocation'),
      date('产证日期', 'certificateDate', true),
    ],
  },
  {
    title: '税费',
    fields: [
      choice('税费支付', 'taxPay', 'taxPayment'),
      choice('是否唯一', 'taxSole', 'isOnly', { countsFromZero }),
      amount('原购价格', 'originalPrice'),
      { label: '税费种类', key: 'taxType', kind: 'taxes' },
    ],
  },
  {
    title: '贷款',
    fields: [
      choice('贷款情况', 'loanCondition', 'loanSituation'),
      choice('能否还款', 'loanRepayment', 'isRepay'),
      amount('贷款余额', 'loanBalance'),
    ],
  },
  {
    title: '交房',
    fields: [
      choice('学位情况', 'degree', 'degreeSituation'),
      choice('房下户口', 'register', 'householdRegistration', { countsFromZero }),
      date('迁出日期', 'leaveDate'),
      choice('交房说明', 'deliveryDescriptio', 'deliveryInstructions'),
    ],
  },
  {
    title: '付款',
    fields: [
      choice('付款要求', 'payRequirement', 'claim'),
      amount('最低首付', 'downPayment'),
      amount('评估单价', 'unitPrice', '元/m²'),
    ],
  },
  {
    title: '业主',
    fields: [
      choice('出售动机', 'saleMotive', 'saleMotivation'),
      choice('现在区域', 'location', 'currentRegion'),
      date('出售期限', 'saleDate'),
      choice('业主给佣', 'commission', 'ownerCommission'),
    ],
  },
];

/** The text of an answer, or nothing. */
export function answerOf({ kind, key, picker, countsFromZero: isShifted }: SurveyField, info: Partial<SurveyInfo>) {
  const value = info[key];
  if (value === null || value === undefined || value === '') return '';
  if (kind === 'taxes') {
    return String(value)
      .split(',')
      .map((id) => surveyTaxes[Number(id) - 1])
      .join(',');
  }
  if (!picker) return String(value);
  const position = Number(value) + (isShifted ? 1 : 0);
  return position ? (surveyPickerEnum[picker][position] ?? '') : '';
}

/** The code under which an answer is sent; the first entry of a list takes the answer back. */
export const codeOf = ({ countsFromZero: isShifted }: SurveyField, position: number) =>
  position ? position - (isShifted ? 1 : 0) : null;
