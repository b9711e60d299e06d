import { strandDeposits } from './contracts';
import { endListing, handOver } from './houseDeals';
import { DAY, HOUSE_STATUS, type House, PROVEN_WITHIN } from './houses';
import { houseDropped } from './messageTexts';
import type { Account, User } from './people';
import { tell } from './tell';
import type { World } from './world';

/** Why a house is off the market: 1 on hold, 2 sold by others, 3 invalid, 4 reported, 5 and 6 not proven in time. */
export type BankStatus = 1 | 2 | 3 | 4 | 5 | 6;

export const ON_HOLD: BankStatus = 1;

export interface Banked {
  status: BankStatus;
  /** When the house dropped in. */
  droppedAt: number;
}

export type BankedHouse = House & { bank: Banked };

export const isBanked = (house: House): house is BankedHouse => house.bank !== undefined;

export interface BankQuery {
  poolType?: number;
  fullSearchValue?: string;
  type?: number[] | null;
  orderBy?: { name: string; seq: number }[] | null;
}

function putInto(house: House, status: BankStatus, droppedAt: number) {
  house.bank = { status, droppedAt };
  house.proofEndsAt = undefined;
  if (house.proof) house.proof.review = undefined;
  house.status = status === 2 ? HOUSE_STATUS.dealt : HOUSE_STATUS.suspended;
}

/** Takes a house off the market; whoever looks after it hears of that unless he has asked for it. */
export function dropIntoBank(
  world: World,
  house: House,
  status: BankStatus,
  { at = Date.now(), by }: { at?: number; by?: Account } = {},
) {
  putInto(house, status, at);
  endListing(world, house, '房源已在资料盘');
  strandDeposits(world, house, '已下架');
  tell(world, [house.roles.maintainer], '房源', houseDropped(house), by);
}

/** Whoever claims a house puts it back on the market and looks after it. */
export function claim(world: World, house: House, by: Account, storeId?: string) {
  house.bank = undefined;
  house.status = HOUSE_STATUS.onMarket;
  house.proofEndsAt = Date.now() + PROVEN_WITHIN;
  house.proof = { isFromStock: true, rejections: [] };
  handOver(world, house, by, storeId);
}

export function seedBank(houses: House[], today: number) {
  houses.forEach((house, index) => {
    const droppedAt = today - (1 + ((index * 37) % 90)) * DAY + ((index * 7919) % DAY);
    putInto(house, ((index % 6) + 1) as BankStatus, droppedAt);
  });
}

/** The store's pool holds the houses that it looked after, the region's all others. */
export function findBanked(
  bank: BankedHouse[],
  kind: House['kind'],
  query: BankQuery,
  { user, region }: { user: User; region: string },
) {
  const text = (query.fullSearchValue ?? '').trim().toUpperCase();
  const found = bank.filter((house) => {
    const isOwn = house.storeId === user.storeId;
    return (
      house.kind === kind &&
      house.community.area.region === region &&
      isOwn === (query.poolType === 1) &&
      (!query.type || query.type.includes(house.bank.status)) &&
      (house.code.includes(text) || house.community.name.toUpperCase().includes(text))
    );
  });
  const order = query.orderBy?.find(({ name }) => name === 'CreateTime');
  if (!order) return found;
  return found.sort((one, other) => (one.bank.droppedAt - other.bank.droppedAt) * (order.seq === 1 ? -1 : 1));
}
