import { HOUSE_STATUS } from './houses';
import type { Account } from './people';
import type { World } from './world';

/** What an agent shows to customers on the web; everybody has one, open or not. */
export interface WebShop {
  id: string;
  isOpen: boolean;
  name: string;
  info: string;
  tags: number[];
  /** Ids of houses for sale and for rent. */
  houses: Set<string>;
  projects: Set<string>;
}

const SHOWN = 6;

/** Two of three have opened theirs, with some of the houses they look after. */
export function createWebShop(world: World, { id, name, userCode }: Account): WebShop {
  const isOpen = Number(userCode) % 3 !== 1;
  const own = [...world.houses.values()].filter(
    ({ roles, shownOutside, status }) => roles.maintainer === id && shownOutside && status === HOUSE_STATUS.onMarket,
  );
  return {
    id: `shop-${userCode}`,
    isOpen,
    name: `${name}的网店`,
    info: '每天更新好房，欢迎随时联系我看房',
    tags: [],
    houses: new Set(isOpen ? own.slice(0, SHOWN).map((house) => house.id) : []),
    projects: new Set(),
  };
}
