import type { MessageTypeEnumItem } from '@/services/systemEnums';

/** The titles of messages, by the screen that opens from the house or project named in their text. */
const titles = {
  HouseDetail: [
    ...['审批通过提醒', '审批驳回提醒', '维护人变更', '维护申请待审批', '证件失效'],
    ...['房源调价提醒', '房源被关注', '实勘完成', '实勘预约提醒', '钥匙借出提醒', '带看反馈提醒'],
    ...['合同签字提醒', '佣金到账', '过户进度更新', '权证单分派'],
  ],
  DiskDataDetail: ['房源掉落资料盘', '资料盘审批通过提醒', '资料盘审批驳回提醒'],
  NewHouseDetail: [
    ...['新房价格更新', '新房报备成功', '新房带看成功', '新房认购成功'],
    ...['新房报备驳回', '新房带看驳回', '新房认购驳回'],
    ...['新房报备待审核', '新房带看待审核', '新房认购待审核'],
  ],
} as const;

type TitleOf<Screen extends keyof typeof titles> = (typeof titles)[Screen][number];
export type HouseTitle = TitleOf<'HouseDetail' | 'DiskDataDetail'>;
export type ProjectTitle = TitleOf<'NewHouseDetail'>;

export const messageTypes: MessageTypeEnumItem[] = Object.entries(titles).flatMap(([router, names]) =>
  names.map((name) => ({ name, router })),
);
