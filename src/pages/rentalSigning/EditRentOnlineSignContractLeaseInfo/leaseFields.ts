/*
 * Describes the terms of the lease as data, from which the page draws its rows and finds its
 * faults. leaseFields says how each term is entered, leaseSections where it stands in each mode,
 * and clauseGroups holds the sentences on breach. From these the tests of both modes are put
 * together once, when the module loads, so the tables have to stand above them. A term added to a
 * section is therefore drawn and, unless optional, demanded without further code.
 */
import { NUMBERS } from '@/component/shared/forms/entryRows';
import type { ContractMode, RentDraft } from '../parts/rentDraft';

interface AnyField {
  label: string;
  isOptional?: boolean;
}

/**
 * Entered by keyboard. Having a maxLength is also what tells it from a picked field in testsOf.
 */
export interface TypedField extends AnyField {
  kind: 'text' | 'number' | 'note';
  maxLength: number;
  /** What a number may look like while it is typed. */
  pattern?: RegExp;
  /**
   * Shown to the right of the number; LeaseRow also picks the keyboard by it.
   */
  unit?: string;
}

/**
 * Chosen from a sheet or by a press; kind decides which.
 */
export interface PickedField extends AnyField {
  kind: 'district' | 'addressDistrict' | 'payType' | 'yesOrNo' | 'items' | 'term' | 'deposit';
  /** Of its wheel. */
  title?: string;
}

/**
 * Empty has to match as well, or a number could not be erased; a leading 0 is refused.
 */
const positive = /^([1-9]\d*)?$/;
/**
 * The limit counts characters, the decimal point included.
 */
const amount = (label: string, unit: string, maxLength = 11): TypedField => ({
  label,
  kind: 'number',
  pattern: NUMBERS.amount,
  unit,
  maxLength,
});
const people = (label: string): TypedField => ({ label, kind: 'number', pattern: positive, maxLength: 5 });
const note = (label: string, isOptional = false, maxLength = 100): TypedField => ({
  label,
  kind: 'note',
  maxLength,
  isOptional,
});
const payType = (label: string, title: string): PickedField => ({ label, title, kind: 'payType' });

/** The terms of a lease by the keys of the template; a few rows hold two of them. */
export const leaseFields = {
  area: { label: '房屋行政区', title: '选择房屋行政区', kind: 'district' },
  c1_1_1: { label: '房屋所在区域', title: '选择房屋坐落地址区域', kind: 'addressDistrict' },
  c1_1_2: { label: '房屋地址', kind: 'text', maxLength: 50 },
  c1_2: amount('房屋面积', 'm²', 8),
  c1_3: { label: '房屋所有权证书编号', kind: 'number', pattern: NUMBERS.count, maxLength: 50, isOptional: true },
  c1_4: note('房屋来源名称', true),
  c1_5: { label: '房屋所有权人', kind: 'text', maxLength: 50 },
  c1_6: { label: '是否设定抵押', kind: 'yesOrNo' },
  c2_1: note('租赁用途'),
  c2_2: people('居住人数'),
  c2_3: people('最多可居住人数'),
  term: { label: '租赁日期', kind: 'term' },
  c3_2: note('房屋交付条件'),
  c3_3: note('交付完成条件', true),
  c4_1: amount('租金标准', '元/月'),
  c4_3: payType('租金支付方式', '请选择租金支付方式'),
  deposit: { label: '押付方式', title: '选择押金支付方式', kind: 'deposit' },
  c4_6: note('各期租金支付日期', false, 50),
  c4_7: amount('押金', '元'),
  c5_1: { label: '出租方承担费用项目', kind: 'items', isOptional: true },
  c5_3: { label: '承租方承担费用项目', kind: 'items', isOptional: true },
  c6_1: amount('出租方支付居间代理费', '元'),
  c6_3: payType('出租方支付方式', '请选择出租方支付方式'),
  c6_4: amount('承租方支付居间代理费', '元'),
  c6_6: payType('承租方支付方式', '请选择承租方支付方式'),
  c12: { ...note('其他事项', true, 500) },
} satisfies Record<string, TypedField | PickedField>;

/**
 * Taken from the table itself, so a misspelt term in leaseSections does not compile.
 */
export type LeaseField = keyof typeof leaseFields;

/**
 * A constant because the page leads back to this tab when the fees are too low.
 */
export const RENT_TAB = '租金信息';

/** The cards of each section. */
export const leaseSections: Record<ContractMode, { tab: string; cards: LeaseField[][] }[]> = {
  1: [
    {
      tab: '房屋信息',
      cards: [
        ['area', 'c1_1_1', 'c1_1_2', 'c1_2', 'c1_3', 'c1_4'],
        ['c1_5', 'c1_6', 'c2_1', 'c2_2', 'c2_3', 'term', 'c3_2', 'c3_3'],
      ],
    },
    {
      tab: RENT_TAB,
      cards: [['c4_1', 'c4_3', 'deposit', 'c4_6'], ['c4_7'], ['c5_1', 'c5_3'], ['c6_1', 'c6_3', 'c6_4', 'c6_6']],
    },
  ],
  2: [
    { tab: '房屋信息', cards: [['area', 'c1_1_1', 'c1_1_2', 'c1_2', 'c2_1']] },
    {
      tab: RENT_TAB,
      cards: [
        ['c4_1', 'term', 'deposit'],
        ['c6_1', 'c6_4'],
      ],
    },
  ],
};

interface Clause {
  party: string;
  /** Texts with the keys of the numbers that stand between them. */
  parts: (string | { key: string; missing: string })[];
}

/**
 * The opening of a sentence, to be spread before its ending: months('c10_1', '出租方') gives 支付 and a
 * number whose fault reads 请输入出租方违约金月数.
 */
const months = (key: string, missing: string) => ['支付', { key, missing: `请输入${missing}违约金月数` }];

/** What is owed when a party does not keep to the contract. */
export const clauseGroups: { title: string; clauses: Clause[] }[] = [
  {
    title: '提前退租',
    clauses: [
      {
        party: '守约方：',
        parts: [
          '提前',
          { key: 'c9_1', missing: '请输入提前退租告知天数' },
          '日告知守约方； 且支付',
          { key: 'c9_2', missing: '请输入提前退租违约金月数' },
          '个月的租金作为违约金支付给守约方',
        ],
      },
    ],
  },
  {
    title: '违约',
    clauses: [
      { party: '出租方违约：', parts: [...months('c10_1', '出租方'), '个月的租金作为违约金支付给承租方'] },
      { party: '承租方违约：', parts: [...months('c10_2', '承租方'), '个月的租金作为违约金支付给出租方'] },
      { party: '未按时交付/返还房屋：', parts: [...months('c10_3', '未按时交付/返还房屋'), '个月的租金作为违约金'] },
    ],
  },
];

/**
 * Passes when the text read from the draft is not blank. The check on the order of the dates fits
 * in by giving true, which reads as 'true', or an empty text for a fault.
 */
type Test = [text: (draft: RentDraft) => unknown, fault: string];

/**
 * Makes the reader for a value stored under its key.
 */
const termOf = (key: string) => (draft: RentDraft) => draft.value[key];

/** Where a row holds two values, or a message says more than its label. */
const ownTests: Partial<Record<LeaseField, Test[]>> = {
  area: [
    [({ contractBase }) => contractBase.baseInfo.areaId, '请选择房屋行政区'],
    [({ contractBase }) => contractBase.baseInfo.area, '请选择房屋行政区'],
  ],
  c1_1_1: [[termOf('c1_1_1'), '请选择房屋坐落地址所在区域']],
  c1_1_2: [[termOf('c1_1_2'), '请输入房屋详细地址']],
  term: [
    [termOf('c3_1_1'), '请选择租赁起始日期'],
    [termOf('c3_1_2'), '请选择租赁截止日期'],
    [({ value }) => String(value.c3_1_1) <= String(value.c3_1_2) || '', '租赁起始日期不能大于截止日期'],
  ],
  deposit: [
    [termOf('c4_4'), '请选择押付方式'],
    [termOf('c4_5'), '请选择押付方式'],
  ],
};

function testsOf(name: LeaseField): Test[] {
  const field: TypedField | PickedField = leaseFields[name];
  // An optional term is never a fault, whatever ownTests might hold for it.
  if (field.isOptional) return [];
  const isTyped = 'maxLength' in field;
  // Own tests replace the usual one, they do not add to it. Without them c1_2 gives 请输入房屋面积 and
  // c4_3 gives 请选择租金支付方式.
  return ownTests[name] ?? [[termOf(name), `${isTyped ? '请输入' : '请选择'}${field.label}`]];
}

/**
 * Drops the plain texts and keeps a test for each number, in the order of the sentences from c9_1
 * to c10_3.
 */
const clauseTests = clauseGroups
  .flatMap(({ clauses }) => clauses.flatMap(({ parts }) => parts))
  .flatMap((part): Test[] => (typeof part === 'string' ? [] : [[termOf(part.key), part.missing]]));

/**
 * Flattens sections and cards, which keeps the order of the rows on the screen.
 */
const fieldTests = (mode: ContractMode) => leaseSections[mode].flatMap(({ cards }) => cards.flat()).flatMap(testsOf);

/**
 * Mode 2 shows no clauses, so it must not ask for their numbers.
 */
const tests: Record<ContractMode, Test[]> = { 1: [...fieldTests(1), ...clauseTests], 2: fieldTests(2) };

/** The first thing that is missing or wrong, in the order of the form. */
export const faultOfTerms = (draft: RentDraft, mode: ContractMode) =>
  tests[mode].find(([textOf]) => !String(textOf(draft) ?? '').trim())?.[1];
