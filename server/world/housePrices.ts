import { fail } from '../area';
import { HOUSE_STATUS, type House, type HouseKind } from './houses';
import type { Account } from './people';

export interface PriceChange {
  from: number;
  to: number;
  by: Account;
  at: number;
}

/** 万 for a sale, 元 a month for a rent. */
const highestPrice = { trade: 100_000, rent: 10_000_000 };

export const isPrice = (kind: HouseKind, price: number) => price > 0 && price < highestPrice[kind];

export function changePrice(house: House, price: number, by: Account) {
  if (house.status !== HOUSE_STATUS.onMarket) fail('该房源当前状态不支持调价');
  if (!isPrice(house.kind, price)) fail('请填写价格');
  house.priceChanges = [{ from: house.price, to: price, by, at: Date.now() }, ...(house.priceChanges ?? [])];
  house.lastPrice = house.price;
  house.price = price;
}
