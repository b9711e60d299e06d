/*
 * Checks that the performance figures agree with each other and respect what each user may see.
 * The tests ask the areas through answersOf as a given account, and compare totals with the sum of
 * rows, the ranking with the table, and figures before and after a change. They share one world,
 * and one of them signs a contract and adds notes in it, so that test measures differences instead
 * of fixed amounts. The last cases check the periods themselves against a fixed date and need no
 * world.
 */
import dayjs from 'dayjs';
import { DEFAULT_API, MID_API } from '@/core/api';
import type { PagedListReply } from '@/core/paging/pageLoader';
import type {
  CustomerTrips,
  HouseTripRow,
  HouseTrips,
  PerformanceFigures,
  PerformanceRow,
} from '@/services/performanceRecords';
import type { RankingRow } from '@/services/rankingService';
import { answersOf } from '../answersOf';
import { takeStep } from '../world/contracts';
import { spanBefore, spanOf } from '../world/figurePeriods';
import { type Account, takePost } from '../world/people';
import { World } from '../world/world';
import { homeArea } from './home';
import { performanceArea } from './performance';

const world = new World();
/**
 * The names stand for roles: the office may ask for every level used here, the manager for his
 * store, the agent for himself, and the stranger is outside the manager's store.
 */
const [office, manager, agent, stranger] = ['penglixin', 'zhoumin', 'luyuan', 'zhuwenjie'].map(
  (name) => world.account(name) as Account,
);

/**
 * The home area is there for the store ranking, which the performance area does not answer.
 */
const answer = answersOf(world, performanceArea, homeArea);
const call = <T>(path: string, user: Account, body: object) => answer<T>(path, { user, body });

const daysAgo = (days: number) => dayjs().subtract(days, 'day').format('YYYY-MM-DD');

/**
 * The page is large so that the rows fit on one; a second page would be missing from the sums.
 */
const month = { timeType: 3, page: 1, size: 1000 };
const total = (user: Account, days: object = month) => call<PerformanceFigures>(MID_API.HOME_COMMISSON_NEW, user, days);
/**
 * Whatever is given last replaces the defaults, as the spread comes at the end.
 */
const table = (user: Account, searchType: number, further = {}) =>
  call<PagedListReply<PerformanceRow>>(MID_API.HOME_NEW_STAT_PERF_MORE, user, {
    ...month,
    searchType,
    orderField: 'commission',
    orderType: 2,
    ...further,
  }).data!;

const figureNames = ['commission', 'gmv', 'tradeCommission', 'rentGmv', 'xfCommission'] as const;

/** As they are read, with two decimals. */
const added = (rows: PerformanceRow[]) =>
  figureNames.map((name) => rows.reduce((sum, row) => sum + Math.round(row[name] * 100), 0));
/**
 * Compares whole hundredths to keep floating point out of it. Rounding each row can betray amounts
 * that do not add up: two rows of 0.004 are read as 0 each, while their total of 0.008 is shown as
 * 0.01.
 */
const shown = (figures: PerformanceFigures) =>
  figureNames.map((name) => Math.round(Number(figures[name].toFixed(2)) * 100));

test('rows add up to their total at every level, as they are shown', () => {
  const ofCity = shown(total(office));
  // Without this, a world with no earnings would pass with zeros on both sides.
  expect(ofCity[0]).toBeGreaterThan(0);
  for (const searchType of [1, 2, 3]) expect(added(table(office, searchType))).toEqual(ofCity);
  for (const searchType of [1, 2]) expect(added(table(manager, searchType))).toEqual(shown(total(manager)));

  const trips = (user: Account) => call<HouseTrips>(DEFAULT_API.HOME_NEW_STAT_TRADE_TOTAL, user, month);
  // Trips take the level as it is, while the performance table adds one to searchType: 4 here is
  // the level of searchType 3 there.
  const rows = call<PagedListReply<HouseTripRow>>(DEFAULT_API.HOME_NEW_STAT_TRADE_MORE, office, {
    ...month,
    queryType: 4,
    col: 'take',
    sc: 1,
  }).data!;
  expect(rows.reduce((sum, { take }) => sum + take, 0)).toBe(trips(office).take);
  // The inner map makes a new array, so the sort cannot change the rows it is compared with.
  expect(rows.map(({ take }) => take)).toEqual(rows.map(({ take }) => take).sort((one, other) => one - other));
});

test('agents see their own figures, managers those of their store, and nobody a level above his', () => {
  const names = (rows: PerformanceRow[]) => rows.map(({ userName }) => userName);
  expect(names(table(agent, 1))).toEqual([agent.name]);
  expect(names(table(manager, 1))).toContain(agent.name);
  expect(names(table(manager, 1))).not.toContain(stranger.name);
  // Chosen days, 31 with today, so the comparison does not depend on how far the current month has
  // come.
  const lately = { timeType: 0, startTime: daysAgo(30), endTime: daysAgo(0) };
  const ownLooks = (queryType: number) =>
    call<HouseTrips>(DEFAULT_API.HOME_NEW_STAT_TRADE_TOTAL, manager, { ...lately, queryType }).take;
  expect(ownLooks(1)).toBeLessThan(ownLooks(2));
  // Asking for too high a level throws; it does not quietly return fewer rows.
  expect(() => table(manager, 3)).toThrow('暂无权限');
  expect(() => table(agent, 2)).toThrow('暂无权限');
});

test('ranking and table name the same amounts', () => {
  // The same days as the month of the table, from the first up to today, written out as dates.
  const period = {
    num: 10,
    startTime: dayjs().startOf('month').format('YYYY-MM-DD'),
    endTime: daysAgo(0),
  };
  const ranking = call<RankingRow[]>(DEFAULT_API.GET_RANKING_STORE_LIST, office, period);
  const rows = table(office, 3).slice(0, 10);
  // The ranking is in yuan and the table in 万元: 123,400 there is 12.34 here. The lists are
  // compared in order, so the ranks must agree as well.
  expect(ranking.map(({ totalAc }) => totalAc / 10_000)).toEqual(rows.map(({ commission }) => commission));
});

test('what is signed, noted or talked about today counts today at once', () => {
  const today = { timeType: 1 };
  const customers = () => call<CustomerTrips>(DEFAULT_API.HOME_NEW_STAT_CUSTOM_TOTAL, agent, today);
  const calls = () => call<HouseTrips>(DEFAULT_API.HOME_NEW_STAT_TRADE_TOTAL, agent, today).telFollow;
  // Taken before anything is changed, since the world may already hold figures for today.
  const before = { gmv: total(agent, today).tradeGmv, follow: customers().follow, calls: calls() };
  const contract = world.contracts.find(
    ({ kind, steps, agent: by }) => kind === 'sale' && by === agent && steps.at(-1)?.step === 'sealed',
  )!;
  takeStep(world, contract, 'signed');
  contract.customer.followUps.unshift({ at: Date.now(), authorId: agent.id, text: '已签约' });
  // Prices are in cents: 250,000,000 cents make 250 万元. The difference of two floating point
  // amounts is compared only closely.
  expect(total(agent, today).tradeGmv - before.gmv).toBeCloseTo(contract.price / 1_000_000);
  expect(customers().follow - before.follow).toBe(1);
  world.ownerLooks.call(takePost(agent), contract.house);
  expect(calls() - before.calls).toBe(1);
});

/**
 * A span ends just before its `to`, so one millisecond is taken off to name its last day.
 */
const days = ({ from, to }: ReturnType<typeof spanOf>) => [from, to - 1].map((at) => dayjs(at).format('MM-DD'));
/**
 * A Sunday afternoon, the last day of a week that began on Monday the 14th. A fixed time keeps the
 * expected dates valid on any day.
 */
const sunday = dayjs('2026-12-20T15:00');

// Each case gives the span and then the one it is compared with. An unfinished month is set
// against as many days of the month before, 20 here, and three chosen days against the three just
// before them. For today, a start sent along is ignored.
test.each([
  ['today', { timeType: 1, startTime: '1900-01-01 00:00:00' }, ['12-20', '12-20'], ['12-19', '12-19']],
  ['a week, which begins on Monday', { timeType: 'week' }, ['12-14', '12-20'], ['12-07', '12-13']],
  ['a month', { timeType: 3 }, ['12-01', '12-20'], ['11-01', '11-20']],
  [
    'chosen days, both in full',
    { timeType: 0, startTime: '2026-12-08 00:00:00', endTime: '2026-12-10 00:00:00' },
    ['12-08', '12-10'],
    ['12-05', '12-07'],
  ],
])('%s, and what it is compared with', (_name, query, own, before) =>
  expect([days(spanOf(query, sunday)), days(spanBefore(query, sunday))]).toEqual([own, before]),
);
