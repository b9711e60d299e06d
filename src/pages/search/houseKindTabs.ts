/*
 * Picks the house kind tabs whose right is truthy, in the order of the table. With rights for
 * kinds 1 and 3 the result is 二手, 新房; null rights give an empty list.
 */
import type { Authenticate } from '@/core/api/Authenticate';
import type { HouseKindNumber } from './HomeSearchHouse/suggestions';

interface KindTab {
  kind: HouseKindNumber;
  caption: string;
}

const TABS: (KindTab & { right: keyof Authenticate })[] = [
  { kind: 1, caption: '二手', right: 'houseModulespreownedHouse' },
  { kind: 2, caption: '租赁', right: 'houseModulesrentHouse' },
  { kind: 3, caption: '新房', right: 'houseModulesnewHouse' },
];

/** The server refuses the lists of the other kinds. */
export const permittedKinds = (rights: Authenticate | null): KindTab[] => TABS.filter(({ right }) => rights?.[right]);
