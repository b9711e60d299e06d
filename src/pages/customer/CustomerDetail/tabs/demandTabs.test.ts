/*
 * Checks which tabs getDemandTabs gives for a customer's demands, and how high each block is when
 * the houses are ready, still loading or failed.
 */
import type { RecommendedHouse } from '@/services/customerRecords';
import { getDemandTabs } from './demandTabs';

/**
 * The cast is enough, because only the number of houses in a list affects the height.
 */
const house = { id: '1' } as RecommendedHouse;
/**
 * The empty new-home demand counts as none, so these demands yield two tabs and not three.
 */
const demands = { tradeDetail: { price: '300-400' }, rentDetail: { price: '3000-' }, customNewhouseDetailVO: {} };
const shown = (...args: Parameters<typeof getDemandTabs>) =>
  getDemandTabs(...args).map(({ key, name, viewHeight }) => [key, name, viewHeight]);

test('each demand has a tab, higher where houses fit it', () => {
  // The empty list and the absent newHouseList lead to the same low height of 781; only the rental
  // with one house gets 1041.
  const data = { date: '', houseList: { tradeHouseList: [], rentHouseList: [house] } };
  expect(shown(demands, { data, status: 'ready' })).toEqual([
    [1, '二手住宅', 781],
    [2, '租赁住宅', 1041],
  ]);
  expect(shown({ customNewhouseDetailVO: { roomsFrom: '2' } }, { data, status: 'ready' })).toEqual([
    [3, '新房不限', 781],
  ]);
  expect(shown({ tradeDetail: {} }, { data, status: 'ready' })).toEqual([]);
});

test('the place of houses is kept while they are on their way, and given up when they do not come', () => {
  // Data is undefined in both cases, so the status alone makes the difference.
  const heights = (status: 'loading' | 'failed') =>
    getDemandTabs(demands, { data: undefined, status }).map(({ viewHeight }) => viewHeight);
  expect(heights('loading')).toEqual([1151, 1041]);
  expect(heights('failed')).toEqual([781, 781]);
});
