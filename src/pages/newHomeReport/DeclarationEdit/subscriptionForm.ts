import type { SubscriptionAttachment, SubscriptionDetail } from '@/services/newHomeTakeLookRecords';

/** What was bought, as texts. */
export interface SubscriptionForm {
  block: string;
  blockCell: string;
  floor: string;
  roomNumber: string;
  buildingArea: string;
  money: string;
  commission: string;
  subscribeTime: string;
  attachmentList: SubscriptionAttachment[];
}

export const emptyForm = {
  block: '',
  blockCell: '',
  floor: '',
  roomNumber: '',
  buildingArea: '',
  money: '',
  commission: '',
  subscribeTime: '',
};

export const papers = [
  { type: 0, name: '认购书' },
  { type: 1, name: '客户证件' },
  { type: 2, name: '交款凭证' },
] as const;

/** Full addresses of one paper's photos. */
export const photosOf = (list: SubscriptionAttachment[] = [], type: number) =>
  list.filter((paper) => paper.type === type).map(({ path }) => path);

/** The photos of all papers, in the order of `papers`. */
export const attachmentsOf = (photosOfType: (type: 0 | 1 | 2) => readonly string[]): SubscriptionAttachment[] =>
  papers.flatMap(({ type }) => photosOfType(type).map((path) => ({ path, type })));

/** An amount to be typed over; nothing is as good as unknown. */
export const amountText = (amount?: number) => (amount ? String(amount) : '');

export const formOf = (record: SubscriptionDetail): SubscriptionForm => ({
  block: record.block,
  blockCell: record.blockCell,
  floor: record.floor,
  roomNumber: record.roomNumber,
  buildingArea: String(record.buildingArea ?? ''),
  money: String(record.money ?? ''),
  commission: amountText(record.commission),
  subscribeTime: record.subscribeTime,
  attachmentList: attachmentsOf((type) => photosOf(record.attachmentList, type)),
});

const needed = [
  ['block', '请填写楼栋'],
  ['blockCell', '请填写单元'],
  ['floor', '请填写楼层'],
  ['roomNumber', '请填写房间号'],
  ['buildingArea', '请填写建筑面积'],
  ['money', '请填写成交GMV'],
  ['subscribeTime', '请选择认购时间'],
] as const;

/** What still keeps a subscription from being sent. */
export function missingIn(form: SubscriptionForm) {
  const field = needed.find(([name]) => !form[name]);
  if (field) return field[1];
  const paper = papers.find(({ type }) => !photosOf(form.attachmentList, type).length);
  return paper && `请上传${paper.name}`;
}

/** What still keeps the staff from passing it. */
export function missingToPass(form: SubscriptionForm, companyIncome: string, role: string) {
  if (!form.commission) return '请输入佣金';
  return missingIn(form) ?? (role === 'BD' && !companyIncome ? '请输入公司收入' : undefined);
}
