/*
 * Checks the money side of new homes through the routes of newHomeMoneyArea: the commission
 * statements that a store's owner confirms, and the take-look bonuses that agents claim. Both
 * groups work on one shared world, and what a test confirms, claims or pays stays that way for
 * those after it. Expected values are mostly taken from the world or from an earlier answer, so
 * they do not depend on particular seeded amounts. Only the payment itself goes past the routes,
 * through newHomeOffice.
 */
import dayjs from 'dayjs';
import { DEFAULT_API } from '@/core/api';
import type { SettlementQuery, ShopSettlement } from '@/services/shopSettlementService';
import type { HadApplyQuery, TakeLookBonusDetail, TakeLookBonusItem } from '@/services/takeLookBonusService';
import { answersOf } from '../answersOf';
import { newHomeOffice } from '../world/newHomeOffice';
import { World } from '../world/world';
import { newHomeMoneyArea } from './newHomeMoney';

const world = new World();
const person = (name: string) => world.account(name)!;
const owner = person('shenguoping');
const agent = person('luyuan');
const answer = answersOf(world, newHomeMoneyArea);

/**
 * The same object is sent as body and as query, so one helper serves routes that read either. The
 * id fills the path where a route needs one.
 */
const ask = <T>(path: string, body: object, user = agent, id = '') =>
  answer<T>(path, { user, body, ids: [id], query: body });
const day = (moment: number) => dayjs(moment).format('YYYY-MM-DD');

describe('commission statements', () => {
  // The page size of 100 is there to get all statements at once; sums and counts would otherwise
  // cover one page.
  const list = (query: Partial<SettlementQuery> = {}, user = owner) =>
    ask<{ data: ShopSettlement[] }>(DEFAULT_API.POST_SHOPSETTLEMENT_LIST, { size: 100, ...query }, user).data;
  const detail = (settlementId: string, user = owner) =>
    ask<ShopSettlement>(DEFAULT_API.GET_SHOPSETTLEMENT_DETAIL, { settlementId }, user);
  // By default the owner confirms, with status 13; the tests pass another status or user to be
  // refused.
  const confirm = (settlementId: string, confirmStatus = 13, user = owner) =>
    ask(DEFAULT_API.POST_SHOPSETTLEMENT_UPDATE, { settlementId, confirmStatus }, user);

  test('a store has one in every status, each the sum of its deals', () => {
    expect(new Set(list().map(({ auditStatus }) => auditStatus))).toEqual(new Set([11, 13, 14, 15, 16, 18]));
    for (const row of list()) {
      // Without its deals, the detail has to equal the row in the list field by field.
      const { settlementList = [], ...record } = detail(row.settlementId);
      expect(record).toEqual(row);
      const sum = (field: 'commission' | 'currentCommission' | 'dealPrize') =>
        settlementList.reduce((total, deal) => total + deal[field], 0);
      // Sums of fractions can differ in the last digits, so they are compared as close and not as
      // equal.
      expect(row.totalCommission).toBeCloseTo(sum('commission'));
      expect(row.totalCurrentCommission).toBeCloseTo(sum('currentCommission'));
      // The total is what is due now plus the prizes; the full commission does not enter it.
      expect(row.totalAmount).toBeCloseTo(sum('currentCommission') + sum('dealPrize'));
    }
  });

  test('its owner alone reads it, and confirms it once', () => {
    const { settlementId } = list({ auditStatus: 11 })[0];
    const paid = list({ auditStatus: 18 })[0];
    expect(() => list({}, agent)).toThrow('暂无权限');
    // Another person is told that the statement does not exist, while an agent asking for the list
    // is told that he lacks the right.
    expect(() => detail(settlementId, person('xujianhua'))).toThrow('不存在');
    expect(() => confirm(settlementId, 13, person('xujianhua'))).toThrow('不存在');
    // A confirmation can lead to 13 but not to 18, the status of the statement used as already
    // settled. The refusals come first, because the statement has to be unconfirmed for them.
    expect(() => confirm(settlementId, 18)).toThrow('状态有误');
    expect(() => confirm(paid.settlementId)).toThrow('已确认');
    confirm(settlementId);
    expect(detail(settlementId).auditStatus).toBe(13);
    expect(() => confirm(settlementId)).toThrow('已确认');
  });

  test('the administrator stands in for an owner who is there no more', () => {
    const administrator = person('yezhiqiu');
    // Kept from before the sealing, to compare with what the administrator sees once the owner is
    // gone.
    const rows = list();
    expect(list({}, administrator)).toEqual([]);
    owner.isSealed = true;
    expect(list({}, administrator)).toEqual(rows);
    // The following test asks as the owner again.
    owner.isSealed = false;
  });

  test('the last day of a period counts in full', () => {
    const { id, orders } = world.commissionStatements.find(({ storeId }) => storeId === owner.posts[0].storeId)!;
    // Start and end are the same midnight, so a sale later that day is found only if the end is
    // stretched over the whole day. The last check shows that the period does narrow the list.
    const at = `${day(orders[0].sale!.at)} 00:00:00 `;
    const found = list({ startSellTime: at, endSellTime: at });
    expect(found.map(({ settlementId }) => settlementId)).toContain(id);
    expect(found.length).toBeLessThan(list().length);
  });
});

describe('the take-look bonus', () => {
  type Query = Partial<HadApplyQuery>;
  const rows = (path: string, query: Query) => ask<{ data: TakeLookBonusItem[] }>(path, { size: 100, ...query }).data;
  const open = (query: Query = {}) => rows(DEFAULT_API.POST_CEN_APPLY_PROJECT_LIST, query);
  const claimed = (query: Query = {}) => rows(DEFAULT_API.POST_HAD_APPLY_PROJECT_LIST, query);
  const claim = (entries: Partial<TakeLookBonusItem>[], user = agent) =>
    ask(DEFAULT_API.POST_APPLY_TAKE_LOOK_BONUS, entries, user);

  test('the everyday agent has claims in every status, and some take-looks left', () => {
    expect(new Set(claimed().map(({ status }) => status))).toEqual(new Set([10, 20, 30, 40, 50]));
    expect(claimed({ isStatus: 40 }).every(({ status }) => status === 40)).toBe(true);
    expect(open().filter(({ isApply }) => isApply).length).toBeGreaterThan(2);
    // The comparison with 0 is worked out first: a take-look can be claimed exactly when its days
    // left are 0 or more. A missing number counts as -1, so as too late.
    expect(open().every(({ isApply, surplusDay = -1 }) => isApply === surplusDay >= 0)).toBe(true);
    const [{ takeLookTime, takeLookId }] = open();
    const onDay = open({ takeLookTimeStart: takeLookTime.slice(0, 10), takeLookTimeEnd: takeLookTime.slice(0, 10) });
    expect(onDay.map((row) => row.takeLookId)).toContain(takeLookId);
  });

  test('several are claimed together or not at all, each once, for what the rule pays', () => {
    const [first, second, third] = open();
    const missed = world.newHomeOrders.flatMap(({ takeLooks }) => takeLooks).find(({ id }) => id === third.takeLookId)!;
    // Moves the visit back by one day more than is left: with 3 days left it goes back 4, which
    // brings the count to -1.
    missed.at -= (third.surplusDay! + 1) * 86_400_000;
    const late = open().find(({ surplusDay }) => surplusDay === -1)!;
    const before = claimed().length;
    // Each refused batch starts with a take-look that could be claimed, and the unchanged count
    // afterwards shows that it was not claimed on its own.
    expect(() => claim([first, late])).toThrow(`${late.newHouseName}的带看奖已过申请期限`);
    expect(() => claim([first, claimed()[0]])).toThrow(`${claimed()[0].newHouseName}的带看奖已申请过`);
    expect(() => claim([first], person('xujianing'))).toThrow('不存在');
    expect(() => claim([])).toThrow('请选择');
    expect(claimed()).toHaveLength(before);

    // The amount sent is far too high and the second take-look is named twice. The claim still
    // carries the prize from the list, so the amount comes from the rule and not from the request.
    claim([{ ...first, lookPrize: 1_000_000 }, second, second]);
    // The new claims are expected at the top, in either order.
    expect(claimed().slice(0, 2)).toEqual(
      expect.arrayContaining([
        expect.objectContaining({ takeLookId: first.takeLookId, status: 10, lookPrize: first.lookPrize }),
        expect.objectContaining({ takeLookId: second.takeLookId, status: 10 }),
      ]),
    );
    expect(open().some(({ takeLookId }) => takeLookId === first.takeLookId)).toBe(false);
    expect(() => claim([first])).toThrow(first.newHouseName);
  });

  test('the detail of a claim is for its agent', () => {
    const paid = claimed({ isStatus: 50 })[0];
    // The take-look's id goes in the path, and the body stays empty.
    const detail = (user = agent) =>
      ask<TakeLookBonusDetail>(DEFAULT_API.POST_TAKE_LOOK_PROJECT_DETAIL, {}, user, paid.takeLookId);
    expect(detail()).toMatchObject({ statusDec: '财务已打款', lookPrize: paid.lookPrize });
    // The times are text and are compared as such.
    expect(detail().paymentTime > detail().applyTime).toBe(true);
    expect(() => detail(person('xujianing'))).toThrow('不存在');
  });

  test('a claim is paid once, and its agent hears of it', () => {
    // Takes any claim that is still at the first status; the report number leads from it to the
    // order that the office pays.
    const [{ takeLookId, reportNum }] = claimed({ isStatus: 10 });
    const order = world.newHomeOrders.find(({ no }) => no === reportNum)!;
    newHomeOffice.bonus(world, order);
    expect(claimed({ isStatus: 50 }).map((row) => row.takeLookId)).toContain(takeLookId);
    expect(world.messages(agent.id)[0].content).toContain('带看奖已打款');
    // A second payment fails and names the order, so the agent cannot be paid twice for it.
    expect(() => newHomeOffice.bonus(world, order)).toThrow(order.no);
  });
});
