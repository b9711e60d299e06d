/*
 * Checks the brand finance area by adding up its list and comparing the sums with the totals of
 * the summary, then the roles of a store with that store's amounts. The two come from separate
 * requests with the same range and search, so a filter that worked in one alone would show. The
 * last test goes through all four paths with users who have no right to them. Nothing here changes
 * the shared world.
 */
import { DEFAULT_API } from '@/core/api';
import type { PagedListReply } from '@/core/paging/pageLoader';
import type { BrandFinanceContract, BrandFinanceTotals, StoreDealRole } from '@/services/brandFinanceService';
import { answersOf } from '../answersOf';
import { World } from '../world/world';
import { brandFinanceArea } from './brandFinance';

const world = new World();
const answer = answersOf(world, brandFinanceArea);
const user = world.account('penglixin')!;
const year = { startTime: `${new Date().getFullYear()}-01-01`, endTime: `${new Date().getFullYear()}-12-31` };

const totalsOf = (body = {}, region = 'sz') =>
  answer<BrandFinanceTotals>(DEFAULT_API.GET_BRAND_FINANCE_SUMMARY_V2, { user, region, body: { ...year, ...body } });
/**
 * The size is far above the number of contracts, so one page holds them all. The totals cover
 * every contract and would differ from the sums of a shorter page.
 */
const listOf = (body = {}, region = 'sz') =>
  answer<PagedListReply<BrandFinanceContract>>(DEFAULT_API.GET_BRAND_FINANCE_LIST_DATA_V2, {
    user,
    region,
    body: { ...year, size: 10_000, ...body },
  }).data ?? [];

/**
 * Each amount is rounded to whole cents before it is added, which keeps the sums exact: 0.1 and
 * 0.2 give 10 + 20 = 30. A missing amount counts as 0.
 */
const inCents = (amounts: (number | undefined)[]) =>
  amounts.reduce<number>((sum, amount = 0) => sum + Math.round(amount * 100), 0);

test.each([
  ['a year', {}, 'sz'],
  ['a search', { nameParm: '千筑' }, 'sz'],
  ['another city', {}, 'wx'],
])('the totals are the sums of the list: %s', (_name, query, region) => {
  const [totals, contracts] = [totalsOf(query, region), listOf(query, region)];
  const brands = contracts.flatMap(({ brandFins = [] }) => brandFins);
  const stores = brands.flatMap(({ details = [] }) => details);
  // Sums over an empty list would match empty totals, so each case must find something.
  expect(contracts.length).toBeGreaterThan(0);
  // A brand with several contracts counts once.
  expect(totals.brandNum).toBe(new Set(brands.map(({ brandName }) => brandName)).size);
  // Both arrays follow one order: income, agency fee, encouragement rebate, brand share, platform
  // share. A new total has to go to the same place in both.
  expect(
    [
      totals.totalIncome,
      totals.totalStoreAgencyFee,
      totals.totalEncourageRebate,
      totals.totalBrandRebate,
      totals.totalPlatformRebate,
    ].map((total) => inCents([total])),
  ).toEqual([
    inCents(contracts.map(({ receivable }) => receivable)),
    inCents(stores.map(({ storeAgencyFee }) => storeAgencyFee)),
    inCents(stores.map(({ encourageRebate }) => encourageRebate)),
    inCents(brands.map(({ partnerBrandFee }) => partnerBrandFee)),
    inCents(brands.map(({ partnerPlatformFee }) => partnerPlatformFee)),
  ]);
  expect(brands.every(({ storeNum, details }) => storeNum === details?.length)).toBe(true);
});

test('a city has its own contracts, and a search fewer than all', () => {
  const ids = new Set(listOf().map(({ contractId }) => contractId));
  // The second city must return no contract that the first one has.
  expect(listOf({}, 'wx').some(({ contractId }) => ids.has(contractId))).toBe(false);
  expect(listOf({ nameParm: '千筑' }).length).toBeLessThan(ids.size);
  expect(listOf({ nameParm: '没有这个品牌' })).toEqual([]);
});

test('the roles of a store share its fee and its rebate', () => {
  const { contractId, brandFins = [] } = listOf()[0];
  for (const { storeId, storeAgencyFee, encourageRebate } of brandFins.flatMap(({ details = [] }) => details)) {
    const roles = answer<StoreDealRole[]>(DEFAULT_API.GET_BRAND_FINANCE_DETAIL_V2, {
      user,
      body: { contractId, storeId },
    });
    // Compared to the cent, so rounding the single roles may not lose or add anything against the
    // store's amount.
    expect(inCents(roles.map(({ commission }) => commission))).toBe(inCents([storeAgencyFee]));
    expect(inCents(roles.map(({ rebate }) => rebate))).toBe(inCents([encourageRebate]));
  }
});

test('only who leads the network gets an answer', () => {
  for (const name of ['zhoumin', 'fumingyuan', 'luyuan']) {
    const other = world.account(name)!;
    for (const path of [
      DEFAULT_API.GET_BRAND_FINANCE_SUMMARY_V2,
      DEFAULT_API.GET_BRAND_FINANCE_LIST_DATA_V2,
      DEFAULT_API.GET_BRAND_FINANCE_DETAIL_V2,
      DEFAULT_API.GET_BRAND_FINANCE_STORE_USER_DETAIL_V2,
    ]) {
      // The body names no contract. The detail paths must therefore check the role before they
      // look for one, or another message would come back.
      expect(() => answer(path, { user: other, body: year })).toThrow('暂无权限');
    }
  }
});
