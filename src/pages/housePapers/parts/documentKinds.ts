import { identityTypes, nationalities } from '@/component/shared/papers/identityTypes';
import { entrustApi } from '@/services/entrustService';

/** The entries of a form, all as they are shown. */
export type Entries = Record<string, string>;

export interface DocumentRow {
  key: string;
  title: string;
  kind: 'date' | 'amount' | 'text' | 'answer' | 'choice';
  /** What is said when it is left out. */
  missing: string;
  unit?: string;
  hint?: string;
  /** Of an answer or a choice. */
  options?: readonly string[];
  /** The first and the last year of a date. */
  years?: readonly [from: number, to: number];
}

interface Stored {
  remark?: string | null;
  uploadImageIds?: string | null;
}

/** What the papers with one form differ in. */
export interface DocumentKind {
  title: string;
  empty: Entries;
  rows: DocumentRow[];
  read: (houseId: string, isSale: boolean, isShowLoading: boolean) => Promise<Stored>;
  markLog: (houseId: string, isSale: boolean) => void;
  send: (record: Entries & { houseId: string }, isSale: boolean) => Promise<unknown>;
  /** Filing it is counted. */
  isCounted: boolean;
  /** Brings the dates of a period into their order. */
  settle?: (entries: Entries) => Entries;
}

const thisYear = new Date().getFullYear();
const sinceLongAgo = [1980, thisYear] as const;
const validity = [thisYear - 20, thisYear + 21] as const;

const homeRows = (date: Pick<DocumentRow, 'key' | 'missing'>, areaKey: string): DocumentRow[] => [
  { ...date, title: '登记日期', kind: 'date', years: sinceLongAgo },
  { key: areaKey, title: '建筑面积', kind: 'amount', unit: 'm²', missing: '请输入建筑面积' },
  { key: 'roomArea', title: '套内面积', kind: 'amount', unit: 'm²', missing: '请输入套内面积' },
  { key: 'isShare', title: '是否共有', kind: 'answer', options: ['是', '否'], missing: '请选择是否共有' },
];

export const deedTax: DocumentKind = {
  title: '契税票',
  empty: { time: '', taxMoney: '' },
  rows: [
    { key: 'time', title: '填发日期', kind: 'date', years: sinceLongAgo, missing: '请选择填发日期' },
    {
      key: 'taxMoney',
      title: '计税金额',
      kind: 'amount',
      unit: '元',
      hint: '用于计算契税的房屋总价',
      missing: '请输入计税金额',
    },
  ],
  read: entrustApi.getDeedTax,
  markLog: entrustApi.getDeedTaxMarkLog,
  send: entrustApi.addDeedTax,
  isCounted: true,
};

export const houseContract: DocumentKind = {
  title: '原始购房合同',
  empty: { contractTime: '', bulidingArea: '', roomArea: '', isShare: '是' },
  rows: homeRows({ key: 'contractTime', missing: '请选择原始购房合同登记日期' }, 'bulidingArea'),
  read: entrustApi.getHouseContract,
  markLog: entrustApi.getHouseContractMarkLog,
  send: entrustApi.addHouseContract,
  isCounted: true,
};

export const propertyCertificate: DocumentKind = {
  title: '房产证',
  empty: { startTime: '', buildingArea: '', roomArea: '', isShare: '是' },
  rows: homeRows({ key: 'startTime', missing: '请选择登记日期' }, 'buildingArea'),
  read: async (...house) => {
    const { bulidingArea, ...stored } = (await entrustApi.getPropertyCertificate(...house)) ?? {};
    return { ...stored, buildingArea: bulidingArea };
  },
  markLog: entrustApi.getPropertyCertificateMarkLog,
  send: entrustApi.addPropertyCertificate,
  isCounted: false,
};

const [person, company] = ['个人', '公司'];

export const identification: DocumentKind = {
  title: '身份证明',
  empty: {
    sellerTypeText: person,
    sellerTypeIdentityText: '',
    nationality: '',
    sellerName: '',
    effectiveStartTime: '',
    effectiveEndTime: '',
  },
  rows: [
    { key: 'sellerTypeText', title: '卖方类型', kind: 'answer', options: [person, company], missing: '请选择卖房类型' },
    {
      key: 'sellerTypeIdentityText',
      title: '证件类型',
      kind: 'choice',
      options: identityTypes.个人.slice(0, 8),
      missing: '请选择证件类型',
    },
    { key: 'nationality', title: '选择国籍', kind: 'choice', options: nationalities, missing: '请选择国籍' },
    { key: 'sellerName', title: '业主姓名', kind: 'text', missing: '请输入业主姓名' },
    { key: 'effectiveStartTime', title: '开始日期', kind: 'date', years: validity, missing: '请选择开始日期' },
    { key: 'effectiveEndTime', title: '截止日期', kind: 'date', years: validity, missing: '请选择截止日期' },
  ],
  read: entrustApi.getIdentification,
  markLog: entrustApi.getIdentificationMarkLog,
  send: entrustApi.addIdentification,
  isCounted: false,
  settle(entries) {
    const { effectiveStartTime: start, effectiveEndTime: end } = entries;
    const isTurned = start && end && start > end;
    return isTurned ? { ...entries, effectiveStartTime: end, effectiveEndTime: start } : entries;
  },
};
