/*
 * Lists the kinds of house the map offers and keeps those whose right is truthy; a missing right
 * drops its kind.
 */
import type { Authenticate } from '@/core/api/Authenticate';

export type MapKind = 0 | 1 | 2;

const kinds: { index: MapKind; name: string; right: keyof Authenticate }[] = [
  { index: 0, name: '二手', right: 'houseModulespreownedHouse' },
  { index: 1, name: '租赁', right: 'houseModulesrentHouse' },
  { index: 2, name: '新房', right: 'houseModulesnewHouse' },
];

export const permittedKinds = (rights: Partial<Authenticate>) => kinds.filter(({ right }) => rights[right]);
