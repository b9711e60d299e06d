/*
 * Tests that a sold house joins its community's deals and that quarterly prices are averaged and
 * compared; the first builds a whole world, the second uses bare records.
 */
import { dealPrice, dealsOf } from './deals';
import { DAY, HOUSE_STATUS } from './houses';
import { World } from './world';

test('a house that was sold is among the deals of its community', () => {
  const world = new World();
  const house = world.housesOf('trade', 'sz').find(({ status }) => status === HOUSE_STATUS.onMarket)!;
  const before = dealsOf(world, house.community).length;
  // Earlier deals avoid the doors of listed houses whatever their status, so this change adds
  // exactly one deal.
  house.status = HOUSE_STATUS.dealt;
  const deals = dealsOf(world, house.community);
  expect(deals).toHaveLength(before + 1);
  expect(deals).toContainEqual(expect.objectContaining({ area: house.area, price: house.price }));
  expect(deals.map(({ at }) => at)).toEqual(deals.map(({ at }) => at).sort((one, other) => other - one));
});

test('the price of a quarter is compared with the one before', () => {
  const now = 1000 * DAY;
  const deal = (price: number, days: number) => ({
    ...{ rooms: 2, parlors: 1, orientation: [1] },
    price,
    area: 100,
    at: now - days * DAY,
  });
  // 330 万 over 100 square metres is 33,000 元 each; 100 days ago falls in the previous quarter at
  // 30,000, hence 10 per cent.
  expect(dealPrice([deal(330, 5), deal(300, 100)], now)).toEqual({ price: 33_000, change: expect.closeTo(10) });
  expect(dealPrice([deal(330, 5)], now)).toEqual({ price: 33_000, change: undefined });
  expect(dealPrice([deal(300, 100)], now)).toEqual({ price: undefined, change: undefined });
});
