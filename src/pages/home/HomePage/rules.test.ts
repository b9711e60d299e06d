/*
 * Checks the small rules behind the home page: how applications are split into pages, what a
 * banner opens, which rankings appear, when the honours are wanted and how weeks are counted.
 * Services and navigation are replaced by spies, while rights, role and answers go through the
 * real `AppStorage`.
 */
import { AppStorage } from '@/core/AppStorage';
import { config } from '@/core/config';
import { NavigationService } from '@/core/NavigationService';
import { weekOfYear } from '@/core/utils/weekOfYear';
import type { BannerItem } from '@/services/homeService';
import { rankingApi } from '@/services/rankingService';
import { appPages } from './appPages';
import { loadRankingPages, wantsHonours } from './honourPages';
import { onPressBanner } from './onPressBanner';

test.each([
  [0, []],
  [9, [9]],
  [10, [10, 0]],
  [11, [10, 1]],
  [19, [10, 9]],
])('%i applications make pages of %j, the last one with room for all applications', (count, pages) => {
  expect(appPages(Array(count).fill(0)).map(({ length }) => length)).toEqual(pages);
});

const bill = 'https://a.b/bill';
const ownBill = new URL('/h5/bill', config.getCommonDomain()).href;

// Each row gives the banner, the stored role and the name expected to open, with undefined for
// nothing at all. The `LuckyCharm` row relies on stored rights without `luckyCharmActivity`.
test.each<[BannerItem, string, string | undefined]>([
  [{ path: '', linkType: '1', link: 'HistoryRanking' }, 'M', 'HistoryRanking'],
  [{ path: '', linkType: 1 }, 'M', undefined],
  [{ path: '', link: 'HistoryRanking' }, 'M', undefined],
  [{ path: '', linkType: 2, link: 'http://a.b' }, 'M', undefined],
  [{ path: '', linkType: 2, link: 'https://a.b' }, 'M', 'WebViewH5'],
  [{ path: '', linkType: 2, link: bill }, 'M', undefined],
  [{ path: '', linkType: 2, link: bill }, 'A', 'AnnualBillWebView'],
  [{ path: '', linkType: 2, link: ownBill }, 'A', 'AnnualBillWebView'],
  [{ path: '', linkType: 2, link: 'LuckyCharm' }, 'M', undefined],
  [{ path: '', linkType: 3, link: 'oa-mini' }, 'M', 'oa-mini'],
  [{ path: '', linkType: 3, link: 'oa-mini', params: '{' }, 'M', undefined],
])('the banner %j opens for role %s: %s', (banner, role, opens) => {
  // Both ways of opening write to the same list, so the comparison also fails if a banner opens
  // two things or takes the wrong way besides the right one.
  const opened: string[] = [];
  jest.spyOn(NavigationService, 'goPage').mockImplementation((_params, name) => opened.push(name));
  jest.spyOn(NavigationService, 'openUniApp').mockImplementation((name = '') => opened.push(name));
  AppStorage.save('Role', role);
  onPressBanner(banner);
  expect(opened).toEqual(opens ? [opens] : []);
});

test('the honours show the rankings that the user may see and that have rows', async () => {
  const row = (totalAc: number) => ({ totalAc, totalAcDesc: '' });
  const stores = jest.spyOn(rankingApi, 'getStoreRankingList').mockResolvedValue([row(5), row(0)]);
  const agents = jest.spyOn(rankingApi, 'getAgentRankingList').mockResolvedValue([row(0)]);
  AppStorage.save('Authenticate', { honorModulesStoreRankingList: true, honorModulesAgentRankingList: true });
  // The store's row with 0 is filtered out, and the agents' list, left empty by the same filter,
  // gives no page.
  expect(await loadRankingPages()).toMatchObject([{ key: 'store', list: [row(5)] }]);

  AppStorage.save('Authenticate', { honorModulesAgentRankingList: true });
  stores.mockClear();
  expect(await loadRankingPages()).toEqual([]);
  // `mockClear` forgot the first call for stores, so 0 proves that a ranking without the right
  // isn't requested. The agents' spy was not cleared and counts both loads.
  expect([stores.mock.calls.length, agents.mock.calls.length]).toEqual([0, 2]);
});

test.each([
  [null, true],
  [{ weeks: String(weekOfYear()), show: false }, false],
  [{ weeks: String(weekOfYear()), show: true }, true],
  [{ weeks: '0', show: false }, true],
])('after the answer %j the honours are wanted: %s', (answer, isWanted) => {
  // The null row saves nothing and needs a storage without an answer, so it stands before the rows
  // that save one.
  if (answer) AppStorage.save('ModalShow7Days', answer);
  expect(wantsHonours()).toBe(isWanted);
});

// Weeks begin on Sunday, and the one that contains 1 January is week 1. Sunday 27 December 2026
// therefore already belongs to week 1 of the next year.
test.each([
  ['2026-12-26', 52],
  ['2026-12-27', 1],
  ['2027-01-02', 1],
  ['2027-01-03', 2],
])('%s lies in week %i', (date, week) => expect(weekOfYear(date)).toBe(week));
