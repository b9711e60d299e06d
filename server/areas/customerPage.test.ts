/*
 * Checks what a customer's page shows as the data behind it changes: score and viewing figures,
 * recommended houses, deals, live stream feedback and the lists of a customer who is gone. Each
 * test looks for a customer or contract in a suitable state, reads the page, changes the world
 * through an endpoint or directly, and reads again. All tests share one world, so their changes
 * stay in place for those that follow.
 */
import { DEFAULT_API } from '@/core/api';
import type { CustomerDetailRecord, RecommendData } from '@/services/customerRecords';
import type { CustomerScore, ViewingDetails, ViewingStatistics } from '@/services/customerStatisticsService';
import { answersOf } from '../answersOf';
import { endContract } from '../world/contracts';
import type { Customer } from '../world/customers';
import { HOUSE_STATUS } from '../world/houses';
import { World } from '../world/world';
import { customerArea } from './customer';
import { customerPageArea } from './customerPage';
import { takeLooksArea } from './takeLooks';

const world = new World();
const agent = world.account('luyuan')!;
const answer = answersOf(world, customerArea, customerPageArea, takeLooksArea);

const ask = <T>(path: string, body: object, id = '', user = agent) =>
  answer<T>(path, { user, body, ids: [id], query: body });
const detail = ({ id }: Customer) => ask<CustomerDetailRecord>(DEFAULT_API.CUSTOMER_DETAIL, {}, id);
const score = ({ id }: Customer) => ask<CustomerScore>(DEFAULT_API.GET_CUSTOM_SCORE, {}, id);
const recommended = ({ id }: Customer) => ask<RecommendData>(DEFAULT_API.CUSTOMER_RECOMMENDED_HOUSES, {}, id).houseList;
const months = ({ id }: Customer) =>
  ask<ViewingStatistics>(DEFAULT_API.POST_CUSTOM_STATISTICS_LOOK_HOUSE_REPORT, { customId: id, timeType: 2 });

/**
 * Filtered once when the module loads; a customer made invalid by a test stays in this array.
 */
const own = world.customers.filter(({ maintainerId, isInvalid }) => maintainerId === agent.id && !isInvalid);
const sum = (figures: number[]) => figures.reduce((all, figure) => all + figure, 0);

test('a new take-look changes the score and the figures of what was shown', () => {
  // A customer without a single take-look makes the figures start from nothing, so the numbers
  // below come from the one added here.
  const customer = own.find(({ id }) => !world.takeLooks.some(({ customerId }) => customerId === id))!;
  expect(months(customer)).not.toHaveProperty('highestLookHouseInfo');
  const before = score(customer);

  const houses = [...world.houses.values()].slice(0, 3).map(({ id }) => ({ id, feedback: 0 }));
  // Beginning and end are both the present moment, which puts the take-look into the current
  // month.
  const from = Date.now();
  const look = { id: 'new', customerId: customer.id, agentId: agent.id, from, to: from, conclusion: '满意', houses };
  world.takeLooks.push(look);

  const { totalScore, takeLookActiveScore, takeLookNumScore, ...others } = score(customer);
  // One take-look of three houses earns 2 points for activity and 3 for number, together the 5 by
  // which the total rises. The willing score must not move.
  expect([takeLookActiveScore, takeLookNumScore]).toEqual([2, 3]);
  expect(totalScore).toBeCloseTo(before.totalScore + 5);
  expect(others.willingScore).toBe(before.willingScore);
  const { highestLookHouseInfo, chartData } = months(customer);
  expect(highestLookHouseInfo).toMatchObject({ count: 3, compareLastMonth: 3 });
  // Houses are counted, not visits: the one take-look gives 3. The current month is the last of
  // the six, and with none before it the difference to last month is also 3.
  expect(chartData?.seriesData).toEqual([0, 0, 0, 0, 0, 3]);
  const query = { customId: customer.id, timeType: 1 };
  const { estateCharts, priceCharts } = ask<ViewingDetails>(
    DEFAULT_API.POST_CUSTOM_STATISTICS_LOOK_HOUSE_DETAIL,
    query,
  );
  // The shares are percentages that may carry fractions, so the sum is rounded before it is
  // compared: three shares of 33.3 add up to 99.9.
  for (const shares of [estateCharts, priceCharts]) expect(Math.round(sum(shares?.seriesData ?? []))).toBe(100);
});

test('houses are recommended while they meet a demand', () => {
  // The customer needs at least one recommended house, or the loop below would pass without
  // checking anything.
  const customer = own.find((each) => each.demands[1] && recommended(each).tradeHouseList?.length)!;
  const [from, to] = customer.demands[1]!.price;
  for (const { salePrice, id } of recommended(customer).tradeHouseList!) {
    expect(salePrice).toBeGreaterThanOrEqual(from);
    expect(salePrice).toBeLessThanOrEqual(to);
    expect(world.houses.get(id)?.status).toBe(HOUSE_STATUS.onMarket);
  }
  const request = { type: 1, customerSourceId: customer.id };
  const colleague = world.account('xujianing')!;
  expect(() => ask(DEFAULT_API.CUSTOMER_DEMAND_DELETE, request, '', colleague)).toThrow('暂无权限');
  ask(DEFAULT_API.CUSTOMER_DEMAND_DELETE, request);
  // Recommendations follow the stored demands, so the list is empty as soon as the demand is gone,
  // while the detail leaves the demand out altogether.
  expect(recommended(customer).tradeHouseList).toEqual([]);
  expect(detail(customer).tradeDetail).toBeUndefined();
});

test('a customer has a deal while a contract of his holds', () => {
  // It has to be the customer's only rent contract, because another one could keep dealRent true
  // after this one ends. Customers are compared by identity, as a contract holds the customer
  // object itself.
  const contract = world.contracts.find(
    ({ kind, agent: { id }, customer, steps }) =>
      kind === 'rent' &&
      id === agent.id &&
      steps.at(-1)?.step === 'filed' &&
      world.contracts.filter((other) => other.kind === 'rent' && other.customer === customer).length === 1,
  )!;
  expect(detail(contract.customer).custom.dealRent).toBe(true);
  endContract(world, contract, 'terminated');
  expect(detail(contract.customer).custom.dealRent).toBe(false);
});

test('the feedback on somebody from a live stream is given once', () => {
  // Starts from somebody whose feedback is still open; giving it turns the flag off, and a second
  // attempt is refused.
  const customer = own.find((each) => detail(each).isClickFeedBack)!;
  const feedback = { customerId: customer.id, feedBackReason: '已带看两次' };
  ask(DEFAULT_API.CUSTOMER_FEEDBACK, feedback);
  expect(detail(customer).isClickFeedBack).toBe(false);
  expect(() => ask(DEFAULT_API.CUSTOMER_FEEDBACK, feedback)).toThrow('该客源已反馈');
  // The flag is also off for this customer, who has another origin and got no feedback in this
  // test.
  const other = own.find(({ refId }) => refId === 100)!;
  expect(detail(other).isClickFeedBack).toBe(false);
});

test('a page still open on a customer who is gone finds nothing, and no error', () => {
  // He must have follow-ups, so that the empty list below results from his being invalid and not
  // from there being none.
  const customer = own.findLast(({ refId, followUps }) => followUps.length && refId === 100)!;
  ask(DEFAULT_API.CUSTOMER_INVALID, { customerSourceId: customer.id, reason: '', type: 1 });
  expect(detail(customer)).toBeNull();
  expect(ask(DEFAULT_API.CUSTOMER_FOLLOW_LIST, { customId: customer.id })).toMatchObject({ data: [] });
  expect(ask(DEFAULT_API.CUSTOMER_TAKE_LOOK_LIST, { cid: customer.id })).toMatchObject({ data: [] });
});
