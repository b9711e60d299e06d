import { fail } from '../area';
import { HOUSE_STATUS, type House, type HouseKind } from './houses';
import type { Account } from './people';

export interface PriceChange {
  /** What people quote. */
  number: string;
  from: number;
  to: number;
  by: Account;
  at: number;
}

/** 万 for a sale, 元 a month for a rent. */
const highestPrice = { trade: 100_000, rent: 10_000_000 };

/** The price that a listing shows as its former one was changed by whoever looks after it. */
export function seedPriceChanges(houses: Iterable<House>, people: Account[], today: number) {
  const accounts = new Map(people.map((person) => [person.id, person]));
  for (const house of houses) {
    const { lastPrice, price, createdAt, roles } = house;
    const by = accounts.get(roles.maintainer ?? roles.discoverer ?? '');
    if (lastPrice === undefined || !by) continue;
    const at = createdAt + Math.max(today - createdAt, 0) / 2;
    house.priceChanges = [{ number: numberOf(house), from: lastPrice, to: price, by, at }];
  }
}

export const isPrice = (kind: HouseKind, price: number) => price > 0 && price < highestPrice[kind];

const numberOf = ({ id, priceChanges = [] }: House) => `TJ${id}${String(priceChanges.length + 1).padStart(3, '0')}`;

export function changePrice(house: House, price: number, by: Account) {
  if (house.status !== HOUSE_STATUS.onMarket) fail('该房源当前状态不支持调价');
  if (!isPrice(house.kind, price)) fail('请填写价格');
  const change = { number: numberOf(house), from: house.price, to: price, by, at: Date.now() };
  house.priceChanges = [change, ...(house.priceChanges ?? [])];
  house.lastPrice = house.price;
  house.price = price;
}
