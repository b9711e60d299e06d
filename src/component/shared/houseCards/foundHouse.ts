import { Toast } from '@/component/PQComponent/Toast';
import { NavigationService } from '@/core/NavigationService';
import type { HouseListItem } from '@/services/houseRows';

const GONE = 1;

/** `pushPage` opens another page of a house over one that is open already. */
type Way = 'goPage' | 'pushPage';

/** Opens a house found by a search, unless it is gone from the market. */
export function openHouseForSale({ id, tags, status }: HouseListItem, way: Way = 'goPage') {
  if (status === GONE) return void Toast.show('此房源已成交，暂不支持查看');
  NavigationService[way]({ id, tags, kind: 'PreOwnedList' }, 'HouseDetail');
}

export function openHouseForRent({ id, status }: HouseListItem, way: Way = 'goPage') {
  if (status === GONE) return void Toast.show('此房源已出租，暂不支持查看');
  NavigationService[way]({ id, tags: [], kind: 'RentList' }, 'HouseDetail');
}
