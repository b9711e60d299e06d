import { DAY, type House } from './houses';
import type { Account } from './people';

/** Why a house is off the market: 1 on hold, 2 sold by others, 3 invalid, 4 reported, 5 and 6 not proven in time. */
export type BankStatus = 1 | 2 | 3 | 4 | 5 | 6;

export interface BankedHouse {
  house: House;
  status: BankStatus;
  /** When the house dropped in. */
  droppedAt: number;
}

export interface BankQuery {
  poolType?: number;
  fullSearchValue?: string;
  type?: number[] | null;
  orderBy?: { name: string; seq: number }[] | null;
}

export const bankHouses = (houses: House[], today: number): BankedHouse[] =>
  houses.map((house, index) => ({
    house,
    status: ((index % 6) + 1) as BankStatus,
    droppedAt: today - (1 + ((index * 37) % 90)) * DAY + ((index * 7919) % DAY),
  }));

/** The store's pool holds the houses whose maintainer works there, the region's all others. */
export function findBanked(
  bank: BankedHouse[],
  kind: House['kind'],
  query: BankQuery,
  { user, region }: { user: Account; region: string },
  storeOf: (id: string) => string,
) {
  const text = (query.fullSearchValue ?? '').trim().toUpperCase();
  const found = bank.filter(({ house, status }) => {
    const isOwn = storeOf(house.roles.maintainer ?? '') === user.storeId;
    return (
      house.kind === kind &&
      house.community.area.region === region &&
      isOwn === (query.poolType === 1) &&
      (!query.type || query.type.includes(status)) &&
      (house.code.includes(text) || house.community.name.toUpperCase().includes(text))
    );
  });
  const order = query.orderBy?.find(({ name }) => name === 'CreateTime');
  if (!order) return found;
  return found.sort((one, other) => (one.droppedAt - other.droppedAt) * (order.seq === 1 ? -1 : 1));
}
