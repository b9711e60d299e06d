import { Toast } from '@/component/PQComponent/Toast';
import { NavigationService } from '@/core/NavigationService';
import type { HouseListItem } from '@/services/houseRows';

const GONE = 1;

/** `pushPage` opens another page of a house over one that is open already. */
type Way = 'goPage' | 'pushPage';

/** Says so of a house that is gone from the market: it can't be looked at any more. */
export function isGone({ status }: { status?: number }, isForSale: boolean) {
  if (status !== GONE) return false;
  Toast.show(`此房源已${isForSale ? '成交' : '出租'}，暂不支持查看`);
  return true;
}

/** Opens a house found by a search, unless it is gone from the market. */
export function openHouseForSale(house: HouseListItem, way: Way = 'goPage') {
  if (isGone(house, true)) return;
  NavigationService[way]({ id: house.id, tags: house.tags, kind: 'PreOwnedList' }, 'HouseDetail');
}

export function openHouseForRent(house: HouseListItem, way: Way = 'goPage') {
  if (isGone(house, false)) return;
  NavigationService[way]({ id: house.id, tags: [], kind: 'RentList' }, 'HouseDetail');
}
