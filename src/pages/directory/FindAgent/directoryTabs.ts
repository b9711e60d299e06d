/*
 * Holds the two tabs of the directory as data, and the text for a member's main area. MemberRow
 * maps a tab's figures over a member, so a figure is added or moved here without touching the row.
 */
import type { DirectoryMember } from '@/services/directoryService';

interface DirectoryTab {
  /** By which openers name it. */
  key: number;
  title: string;
  roleType: number;
  roleCode: number;
  /**
   * Shown in this order; keyof makes the compiler reject a field that DirectoryMember lacks.
   */
  figures: { title: string; figure: keyof DirectoryMember }[];
}

export const tabEnum: DirectoryTab[] = [
  {
    key: 1,
    title: '经纪人',
    roleType: 2,
    roleCode: 1101,
    figures: [
      { title: '买卖成交', figure: 'tradeDealCount' },
      { title: '租赁成交', figure: 'rentDealCount' },
      { title: '近期带看', figure: 'recentTakeLookCount' },
    ],
  },
  {
    key: 2,
    title: '达人',
    roleType: 1,
    roleCode: 263,
    figures: [
      { title: '客源数', figure: 'customerCount' },
      { title: '直播时长', figure: 'liveTime' },
      { title: '跟进数', figure: 'followCount' },
      { title: '签约数', figure: 'signingCount' },
    ],
  },
];

/**
 * Must equal the key of the second entry above, since MemberRow compares tab.key with it.
 */
export const TALENTS = 2;

/** District and trade area. */
export const mainAreaOf = ({ areaName = '', tradeName = '' }: DirectoryMember) =>
  areaName + (areaName && !tradeName ? '' : '-') + tradeName;
