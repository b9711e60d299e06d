/*
 * Narrows the house tabs to those whose right is set, in a fixed order; without the rental right,
 * the keys left are 0 and 2.
 */
import type { Authenticate } from '@/core/api/Authenticate';

export interface HouseTab {
  /** 0 second-hand, 1 rental, 2 new homes, wherever it stands in the pager. */
  key: 0 | 1 | 2;
  title: string;
}

const TABS: (HouseTab & { right: keyof Authenticate })[] = [
  { key: 0, title: '二手', right: 'houseModulespreownedHouse' },
  { key: 1, title: '租赁', right: 'houseModulesrentHouse' },
  { key: 2, title: '新房', right: 'houseModulesnewHouse' },
];

export const permittedTabs = (rights: Authenticate): HouseTab[] => TABS.filter(({ right }) => rights[right]);
