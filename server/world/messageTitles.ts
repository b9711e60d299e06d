import type { MessageTypeEnumItem } from '@/services/systemEnums';
import type { House } from './houses';

const houseTitles = [
  ...(['审批通过提醒', '审批驳回提醒', '审批失效提醒', '维护人变更', '维护人申请待审批', '证件失效'] as const),
  ...(['房源调价提醒', '房源掉落', '实勘完成', '实勘预约', '实勘改期', '实勘取消', '带看待跟进'] as const),
  ...(['合同签字提醒', '佣金到账', '过户进度更新', '权证单分派', '权证单待分派'] as const),
  ...(['房源成交提醒', '合同失效提醒', '合同变更提醒', '合同起草提醒'] as const),
];
const projectTitles = [
  ...(['新房价格更新', '新房报备成功', '新房带看成功', '新房认购成功'] as const),
  ...(['新房报备驳回', '新房带看驳回', '新房认购驳回'] as const),
  ...(['新房复访成功', '新房复访驳回', '新房进度更新'] as const),
  ...(['新房报备待审核', '新房带看待审核', '新房认购待审核'] as const),
];

export type HouseTitle = (typeof houseTitles)[number];
export type ProjectTitle = (typeof projectTitles)[number];

const inDataBank = (title: string) => `${title}（资料盘）`;

/** As it reads now: a title decides which page opens, and houses of the data bank have one of their own. */
export const titleOf = ({ title, house }: { title: string; house?: House }) =>
  house?.bank ? inDataBank(title) : title;

/** The screen that opens from the house or project named in a message, by the message's title. */
export const messageTypes: MessageTypeEnumItem[] = [
  ...houseTitles.map((name) => ({ name, router: 'HouseDetail' })),
  ...houseTitles.map((title) => ({ name: inDataBank(title), router: 'DiskDataDetail' })),
  ...projectTitles.map((name) => ({ name, router: 'NewHouseDetail' })),
];
