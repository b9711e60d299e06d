import { type House, isOnMarket } from './houses';
import type { Account } from './people';
import { type Project, SOLD_OUT } from './projects';
import { type ShopVisitor, seedVisitors } from './webShopVisitors';
import type { World } from './world';

export const SHOP_KINDS = ['trade', 'rent', 'project'] as const;
export type ShopKind = (typeof SHOP_KINDS)[number];

/** What an agent shows to customers on the web; everybody has one, open or not. */
export interface WebShop {
  id: string;
  isOpen: boolean;
  /** Beside its houses it recommends no others. */
  recommendsOwn: boolean;
  name: string;
  info: string;
  /** Marks of `shopTags`. */
  tags: number[];
  /** Ids in the agent's order, with those that cannot be shown at present. */
  order: Record<ShopKind, string[]>;
  visitors: ShopVisitor[];
}

export const shopTags = [
  '二手专家',
  '租赁达人',
  '新房顾问',
  '学区顾问',
  '本地通',
  '熟悉税费',
  '贷款咨询',
  '豪宅顾问',
  '从业五年',
  '随时带看',
].map((tagName, index) => ({ tagMark: index + 1, tagName }));

/** On the market, and to be seen by customers. */
export const isOffered = (one: House | Project) =>
  one.shownOutside && ('kind' in one ? isOnMarket(one) : !one.isWithdrawn && one.status !== SOLD_OUT);

export const shopKindOf = (one: House | Project): ShopKind => ('kind' in one ? one.kind : 'project');

export const isShownIn = ({ order }: WebShop, one: House | Project) =>
  isOffered(one) && order[shopKindOf(one)].includes(one.id);

/** Everything that an agent of the region can show. */
export const offersOf = (world: World, kind: ShopKind, region: string): (House | Project)[] =>
  (kind === 'project'
    ? [...world.projects.values()].filter(({ area }) => area.region === region)
    : world.housesOf(kind, region)
  ).filter(isOffered);

const recordOf = ({ houses, projects }: World, kind: ShopKind, id: string) => {
  if (kind === 'project') return projects.get(id);
  const house = houses.get(id);
  return house?.kind === kind ? house : undefined;
};

/** What the shop shows of a kind, in its order: what has left the market has left the shop. */
export const shownIn = (world: World, { order }: WebShop, kind: ShopKind): (House | Project)[] =>
  order[kind].flatMap((id) => {
    const one = recordOf(world, kind, id);
    return one && isOffered(one) ? [one] : [];
  });

/** What is new stands on top; what is there already stays at its place. */
export function putIntoShop(world: World, shop: WebShop, kind: ShopKind, ids: string[]) {
  const shown = new Set(shownIn(world, shop, kind).map(({ id }) => id));
  const added = new Set(ids.filter((id) => !shown.has(id)));
  shop.order[kind] = [...added, ...shop.order[kind].filter((id) => !added.has(id))];
}

const SHOWN: Record<ShopKind, number> = { trade: 14, rent: 6, project: 4 };

/** Two of three have opened theirs, with some of the houses they look after and a few projects. */
export function createWebShop(world: World, user: Account): WebShop {
  const number = Number(user.userCode);
  const isOpen = number % 3 !== 1;
  const chosen = (kind: ShopKind) => {
    if (!isOpen) return [];
    const fits = (one: House | Project, index: number) =>
      'kind' in one ? one.roles.maintainer === user.id : index % 17 === (number % 11) + 5;
    return offersOf(world, kind, user.posts[0].region)
      .filter(fits)
      .slice(0, SHOWN[kind])
      .map(({ id }) => id);
  };
  return {
    id: `shop-${user.userCode}`,
    isOpen,
    recommendsOwn: false,
    name: `${user.name}的网店`,
    info: '每天更新好房，欢迎随时联系我看房',
    tags: isOpen ? [(number % 4) + 1, (number % 5) + 5] : [],
    order: { trade: chosen('trade'), rent: chosen('rent'), project: chosen('project') },
    visitors: isOpen ? seedVisitors(world, user) : [],
  };
}
