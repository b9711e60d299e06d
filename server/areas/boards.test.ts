/*
 * Asks several boards for the same month and checks that they agree: totals with their parts, one
 * board with another, and figures with counts taken straight from the world. Most requests go
 * through one helper, which names the user, since the answers depend on who asks. The tests share
 * a single world and later ones change it by saving targets, moving a contract and letting people
 * go. They therefore compare states before and after a change, and their order matters.
 */
import dayjs from 'dayjs';
import { DEFAULT_API, MID_API } from '@/core/api';
import type { PagedListReply } from '@/core/paging/pageLoader';
import type {
  BoardScope,
  DoneFigures,
  HouseFigures,
  SubscriptionFigures,
  SurveyFigures,
} from '@/services/dataBoardService';
import type { ColumnReply, CommissionReply, GmvReply, HotPlace, ScaleReport } from '@/services/performanceBoardService';
import type { PerformanceFigures, PerformanceRow } from '@/services/performanceRecords';
import type { ProfitFigures } from '@/services/profitBoardService';
import type { StoreTargetRecord, StoreTargetRow } from '@/services/targetManageService';
import { answersOf } from '../answersOf';
import { storesInDeal } from '../world/brandFinance';
import { allocate } from '../world/customers';
import { daysBetween, spanOf } from '../world/figurePeriods';
import { dealsIn, sumsBy } from '../world/figures';
import { housesBy } from '../world/houseFigures';
import { growthOf, staffStays } from '../world/networkGrowth';
import { takePost } from '../world/people';
import { askToJoin, askToLeave, letGo } from '../world/staffChanges';
import { stores } from '../world/stores';
import { World } from '../world/world';
import { dataBoardArea } from './dataBoard';
import { homeArea } from './home';
import { performanceArea } from './performance';
import { performanceBoardArea } from './performanceBoard';
import { profitBoardArea } from './profitBoard';
import { storeTargetsArea } from './storeTargets';

/**
 * Created once for the whole file, so what a test changes is still there for the tests after it.
 */
const world = new World();
const answer = answersOf(
  world,
  dataBoardArea,
  profitBoardArea,
  storeTargetsArea,
  performanceBoardArea,
  performanceArea,
  homeArea,
);
/**
 * The same object goes out as body and as query, so a test needn't know which of the two a path
 * reads.
 */
const ask = <T>(path: string, loginName: string, sent: object) =>
  answer<T>(path, { user: world.account(loginName), body: sent, query: sent });

const office = 'penglixin';
const manager = 'zhoumin';
/**
 * From the first of the month to today, not to its last day.
 */
const month: BoardScope = {
  timeType: 'month',
  startTime: dayjs().startOf('month').format('YYYY-MM-DD'),
  endTime: dayjs().format('YYYY-MM-DD'),
};
/**
 * A size of 1000 is meant to get every row on the first page; sums over a part of the rows
 * wouldn't match the totals.
 */
const query = { ...month, page: 1, size: 1000 };
const thisMonth = dayjs().format('YYYY-MM');

/**
 * Amounts come as numbers or as text, hence Number. A missing amount becomes NaN, which fails the
 * comparison instead of passing as zero.
 */
const sum = (amounts: unknown[]) => amounts.reduce<number>((total, amount) => total + Number(amount), 0);

test('every board names the amounts of the performance tables, and their parts add up', () => {
  // Once for the office and once for a store's manager, as both scopes have to add up.
  for (const user of [office, manager]) {
    // The performance tables take a number for the period where the boards take a word. The
    // comparisons hold only while 3 covers the same days as `month`.
    const performance = ask<PerformanceFigures>(MID_API.HOME_COMMISSON_NEW, user, { timeType: 3 });
    const done = ask<DoneFigures>(DEFAULT_API.DATA_BOARD_DONE, user, month);
    // The data board gives the amount in units 10,000 times smaller: 2,500,000 there is 250 in the
    // performance tables.
    expect(Number(done.businessGmvMoney) / 10_000).toBeCloseTo(performance.tradeGmv);

    const { summary, trade, newHouse, rent } = ask<CommissionReply>(
      DEFAULT_API.POST_COMMISSION_AREA_CHART,
      user,
      query,
    );
    expect(summary?.totalPrice).toBeCloseTo(performance.commission);
    expect(sum([trade, newHouse, rent].map((part) => part?.totalPrice))).toBeCloseTo(performance.commission);
    // The rest pattern takes whatever parts the reply has besides the summary, so a new part is
    // included in the sum without a change here.
    const { summaryGmv, ...parts } = ask<GmvReply>(DEFAULT_API.POST_GMV_COMMISSION_AREA_CHART, user, query);
    expect(summaryGmv?.totalPrice).toBeCloseTo(performance.gmv);
    expect(sum(Object.values(parts).map((part) => part.totalPrice))).toBeCloseTo(performance.gmv);
    const { summaryRankList } = ask<ColumnReply>(DEFAULT_API.POST_COMMISSION_COLUMN_CHART, user, query);
    expect(sum(summaryRankList!.map(({ commissionStr }) => commissionStr))).toBeCloseTo(performance.commission);
  }
});

test('a new home counts once its subscription has passed, with its price', () => {
  const { subscribeNum } = ask<SubscriptionFigures>(DEFAULT_API.DATA_BOARD_SUBSCRIBE, manager, month);
  const places = ask<HotPlace[]>(DEFAULT_API.GET_NEW_HOTHOUSETOP, manager, query);
  const target = { storeId: 'store-1', goalDate: thisMonth };
  // Three boards have to give one number: the subscriptions, the deals summed over the places, and
  // the new homes counted beside the store's target.
  expect(sum(places.map(({ dealCount }) => dealCount))).toBe(subscribeNum);
  expect(ask<StoreTargetRecord>(DEFAULT_API.GET_STORE_TARGET, manager, target).newHouseCount).toBe(subscribeNum);
});

test('a store counts the houses that its people have entered, and is ranked under its own name', () => {
  // The pattern looks at the first post alone, so a person with several posts belongs to the store
  // of that one.
  const ours = new Set(world.people.filter(({ posts: [{ storeId }] }) => storeId === 'store-1').map(({ id }) => id));
  // Counted from the houses themselves, to have a figure that doesn't pass through the board. A
  // house without a discoverer falls back to '', which is meant to match nobody's id.
  const entered = [...world.houses.values()].filter(
    ({ createdAt, roles }) => createdAt >= dayjs().startOf('month').valueOf() && ours.has(roles.discoverer ?? ''),
  );
  expect(ask<HouseFigures>(DEFAULT_API.DATA_BOARD_HOUSE, manager, month).newHouseQty).toBe(entered.length);

  const { summaryRankList } = ask<ColumnReply>(DEFAULT_API.POST_COMMISSION_COLUMN_CHART, manager, query);
  // Comparing the whole array also proves that the manager gets no row of another store.
  expect(summaryRankList!.map(({ name }) => name)).toEqual([stores[0].name]);
});

test('the mean is that of the city, which those who look after surveys see as a whole', () => {
  const houses = (user: string) => ask<HouseFigures>(DEFAULT_API.DATA_BOARD_HOUSE, user, month);
  // The same question from two scopes: the office sees the city, the manager his own store.
  const [city, own] = [houses(office), houses(manager)];
  const storeCount = stores.filter(({ region }) => region === 'sz').length;
  expect(own.stockHouseCityAveValue).toBe(city.stockHouseCityAveValue);
  // One digit allows a difference below 0.05, which leaves room for a mean given with few
  // decimals.
  expect(Number(city.stockHouseQty) / storeCount).toBeCloseTo(Number(own.stockHouseCityAveValue), 1);
  expect(Number(own.stockHouseQty)).toBeLessThan(Number(city.stockHouseQty));

  const surveys = (user: string) => ask<SurveyFigures>(DEFAULT_API.DATA_BOARD_SURVEY, user, month);
  // This user gets the office's survey figures in full, yet is refused the house figures in the
  // next line: the right is given board by board.
  expect(surveys('kangjing')).toEqual(surveys(office));
  expect(() => houses('kangjing')).toThrow('暂无权限');
});

test('a fee is what has come in and what has not, and all of them what the deals of the data board bring', () => {
  const fees = ask<ProfitFigures>(DEFAULT_API.PROFIT_BOARD, manager, month);
  const { businessBrokerage, leaseBrokerage } = ask<DoneFigures>(DEFAULT_API.DATA_BOARD_DONE, manager, month);
  // Picks the fees by the start of their key, so every total in the reply is added without being
  // listed here.
  const owed = Object.entries(fees).flatMap(([name, amount]) => (name.startsWith('total') ? [amount] : []));
  expect(sum(owed)).toBeCloseTo(sum([businessBrokerage, leaseBrokerage]));
  for (const fee of ['PlatformUesFee', 'Commission', 'ChannelFee'] as const) {
    // Without this check the next one would also pass on a board of zeros.
    expect(Number(fees[`total${fee}`])).toBeGreaterThan(0);
    expect(sum([fees[`receive${fee}`], fees[`unrevised${fee}`]])).toBeCloseTo(Number(fees[`total${fee}`]));
  }
  expect(() => ask(DEFAULT_API.PROFIT_BOARD, 'luyuan', month)).toThrow('暂无权限');
});

describe('targets', () => {
  // Reads as any user, by default the first store in the running month.
  const record = (user: string, storeId = 'store-1') =>
    ask<StoreTargetRecord>(DEFAULT_API.GET_STORE_TARGET, user, { storeId, goalDate: thisMonth });
  const target = {
    tradeOrderCount: '4',
    tradeCommission: '20',
    newOrderCount: '2',
    newCommission: '12.5',
    rentOrderCount: '6',
    rentCommission: '3',
  };
  // `change` is spread last, so it can replace the month or a single amount of the complete target
  // above.
  const save = (user: string, change: object) =>
    ask(DEFAULT_API.SAVE_STORE_TARGET, user, { storeId: 'store-1', goalDate: thisMonth, ...target, ...change });
  const list = (user: string, goalDate: string, name = '') =>
    ask<PagedListReply<StoreTargetRow>>(DEFAULT_API.TARGET_MANAGE_LIST, user, { goalDate, name, page: 1, size: 99 })
      .data!;
  // An area has more than one kind of entry in the list, so name and type together pick its goal.
  // The area's name is taken from the store's record, not written down here.
  const goalOfArea = () => {
    const { summaryList } = ask<ColumnReply>(DEFAULT_API.POST_COMMISSION_COLUMN_CHART, office, query);
    return summaryList!.find(({ name, type }) => name === record(office).regionName && type === 'goal')!.value;
  };

  test('a saved target stands in every list and moves the target of its area', () => {
    // Next month has no targets yet in a new world, so the one saved here is the only row with a
    // date.
    const next = dayjs().add(1, 'month').format('YYYY-MM');
    expect(list(office, next)[0].goalDate).toBe('');
    save(manager, { goalDate: next });
    expect(list(office, next).filter(({ goalDate }) => goalDate)).toMatchObject([{ storeId: 'store-1' }]);

    // Saves the plain target first. The second save then differs from it in a single amount, and
    // the shift of the goal comes from that alone.
    save(manager, {});
    const before = { goal: goalOfArea(), own: Number(record(office).summaryCommission) };
    save(manager, { tradeCommission: '999.55' });
    const { summaryCommission } = record(office);
    // The area has to move by exactly as much as the store's own summary does, whatever the other
    // stores of the area have as targets.
    expect(goalOfArea() - before.goal).toBeCloseTo(Number(summaryCommission) - before.own);
  });

  test('who may read and set them', () => {
    expect(list(manager, thisMonth)).toHaveLength(1);
    // The store's name doesn't contain the text searched for, so the search has to look at more
    // than that name.
    expect(list('yezhiqiu', thisMonth, '姑苏').map(({ storeName }) => storeName)).toContain('观前店');
    expect(() => record(manager, 'store-2')).toThrow('暂无权限');
    expect(() => save('jiangxin', {})).toThrow('暂无权限');
    // This user could list targets above but may not save them: reading and setting are separate
    // rights.
    expect(() => save('yezhiqiu', {})).toThrow('暂无权限');
    // The manager may save, so here it is the negative amount that is refused, with a message of
    // its own.
    expect(() => save(manager, { rentCommission: '-1' })).toThrow('请正确输入目标');
  });
});

/**
 * timeType stands after the spread and replaces the word 'month' with the number that the
 * performance list takes.
 */
const rows = { ...query, timeType: 3, searchType: 1, orderField: 'commission', orderType: 2 };
/**
 * A function and not a list, since each comparison needs fresh answers. It mixes the manager's
 * view with the office's, so that a shift between stores shows in at least one of them.
 */
const boardsOfStore = () => [
  ask(DEFAULT_API.DATA_BOARD_DONE, manager, month),
  ask(DEFAULT_API.DATA_BOARD_HOUSE, manager, month),
  ask(DEFAULT_API.PROFIT_BOARD, manager, month),
  ask(DEFAULT_API.POST_COMMISSION_COLUMN_CHART, office, query),
  ask(DEFAULT_API.GET_STORE_ADN_USERREPORT, office, query),
  ask(DEFAULT_API.GET_STORE_TARGET, office, { storeId: 'store-1', goalDate: thisMonth }),
  ask(MID_API.HOME_NEW_STAT_PERF_MORE, manager, rows),
  ask(DEFAULT_API.GET_RANKING_AGENT_LIST, office, { num: 10, startTime: month.startTime, endTime: month.endTime }),
];

test('work counts for the store it was done for, whatever post somebody works in today', () => {
  const user = world.account('luyuan')!;
  const before = boardsOfStore();
  // Takes up each post in turn; no board may change with any of them.
  for (const post of user.posts) {
    takePost(user, post);
    expect(boardsOfStore()).toEqual(before);
  }
  // Puts him back into his first post, so that the rest of the file doesn't depend on where the
  // loop ended.
  takePost(user, user.posts[0]);

  const [deal] = dealsIn(world, spanOf(month)).filter(({ kind, agent }) => kind === 'trade' && agent === user);
  const counts = () =>
    [manager, 'tangwei'].map((leader) =>
      Number(ask<DoneFigures>(DEFAULT_API.DATA_BOARD_DONE, leader, month).businessTurnover),
    );
  const [own, other] = counts();
  // The filter has left a sale, but the type still allows a new home, which has no contract here;
  // the check narrows it. Moving the contract to another store must move one deal from the first
  // leader's count to the second's.
  if (deal.kind !== 'newHome') deal.contract.storeId = 'store-4';
  expect(counts()).toEqual([own - 1, other + 1]);
  const names = ask<PagedListReply<PerformanceRow>>(MID_API.HOME_NEW_STAT_PERF_MORE, 'tangwei', rows).data;
  // He is listed among the other store's people because of that deal, though he holds his old
  // post.
  expect(names!.map(({ userName }) => userName)).toContain(user.name);
});

test('what somebody did in a store stays there when he leaves and comes back to work elsewhere', () => {
  const user = world.account('gaozixuan')!;
  // Starts long before any deal, so that all he has ever done falls into the span.
  const span = daysBetween('2000-01-01', month.endTime);
  const sumsOfStore = () => sumsBy(world, span, ({ storeId }) => storeId).get('store-4');
  // For each contract, its stores with the sum of their shares' rates. It shows if a return moves
  // a share from one store to another.
  const storesOfDeals = () =>
    world.contracts.flatMap((contract) =>
      storesInDeal(world, contract).map(({ store, shares }) => [store.id, sum(shares.map(({ rate }) => rate))]),
    );
  const boards = () => [
    sumsOfStore(),
    sumsBy(world, span, ({ person }) => person).get(user),
    housesBy(world, span, (storeId) => storeId).get('store-4'),
    ask(MID_API.HOME_NEW_STAT_PERF_MORE, 'tangwei', { ...rows, searchType: 2 }),
    storesOfDeals(),
    growthOf(staffStays(world, 'sz'), span),
  ];
  // Leaving is checked on the store's sums alone. The full set is taken after he has left, because
  // the growth figures may change with his leaving but not with his return.
  const employed = sumsOfStore();
  letGo(world, user);
  expect(sumsOfStore()).toEqual(employed);

  const before = boards();
  // The same phone and certificate have to lead back to his old account: the check below looks at
  // that very object and finds it working again.
  const { phone: cellPhone, certificateNumber } = user;
  const place = { region: 'wx', storeId: 'store-9', groupId: 'store-9-1' };
  const [seeded] = world.applications.ofPhone.values();
  // A seeded application supplies the remaining fields. His own data and the new place are spread
  // after it, so they win.
  const application = world.applications.hold('agent', { ...seeded, code: '', cellPhone, certificateNumber, ...place });
  world.approvals.finishStep(askToJoin(world, application), { passed: true });
  expect(user).toMatchObject({ employment: 'working', posts: [{ storeId: 'store-9' }] });
  // Handing out a customer from the pool in his old store is one more event after which the old
  // figures have to stand.
  allocate(world, world.customerPool[0], world.account('dingyutong')!, world.account('tangwei')!);
  expect(boards()).toEqual(before);
});

test('areas add up to the whole network, and who leaves today is gone today', () => {
  const scale = (timeType: string, page = 1, size = 1000) =>
    ask<ScaleReport>(DEFAULT_API.GET_STORE_ADN_USERREPORT, office, { timeType, page, size });
  const report = scale('month');
  const { records = [] } = report.storeAndUserDetailedResponseVOS!;
  // Each of the three totals is compared with its column. They cover different counts, so one of
  // them could go wrong while the others still match.
  expect(sum(records.map(({ countStore }) => countStore))).toBe(report.allCountStore);
  expect(sum(records.map(({ countUser }) => countUser))).toBe(report.allCountUser);
  expect(sum(records.map(({ countLeaveUser }) => countLeaveUser))).toBe(report.allCountLeaveUser);
  // A page past the end is answered with no rows and keeps the number asked for, instead of
  // falling back to the last page.
  expect(scale('month', 99, 15).storeAndUserDetailedResponseVOS).toMatchObject({ records: [], current: 99 });

  // Compares differences for today, because other people may have left on the same day in the
  // seeded world.
  const before = scale('day');
  const task = askToLeave(world, world.account('wuhao')!);
  world.approvals.finishStep(task, { passed: true }, undefined);
  const after = scale('day');
  expect(after.allCountLeaveUser! - before.allCountLeaveUser!).toBe(1);
  expect(after.allCountUser! - before.allCountUser!).toBe(-1);
});
