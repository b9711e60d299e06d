/*
 * Tests the transaction area through its endpoints, against one generated world. The helpers wrap
 * answer, so each request runs as a chosen user: an officer who leads orders on, an agent with
 * contracts of his own, and a stranger to them. The tests share this world and change it: orders
 * move on, a contract is closed and an officer leaves. A test therefore picks its order by state
 * when it runs, not by a fixed id, and the survey of all steps comes first, before anything has
 * moved.
 */
import { BFF_API, DEFAULT_API } from '@/core/api';
import { CONTRACT_STATUS } from '@/core/contractStatus';
import type { PagedListReply } from '@/core/paging/pageLoader';
import type { WarrantDetail, WarrantFlow, WarrantInfo, WarrantMaterial, WarrantStep } from '@/services/warrantRecords';
import { answersOf } from '../answersOf';
import { endContract, isAllPaid, statusOf, takeStep } from '../world/contracts';
import type { Account } from '../world/people';
import { letGo } from '../world/staffChanges';
import { lastStepDone, stateOfOrder, type TransactionOrder } from '../world/transactionOrders';
import { World } from '../world/world';
import { transactionArea } from './transaction';

const world = new World();
/**
 * The exclamation mark only quiets the compiler; a name missing from the world would show up later
 * as an undefined user.
 */
const [officer, agent, stranger] = ['shikewei', 'luyuan', 'zhuwenjie'].map((name) => world.account(name)!);

const answer = answersOf(world, transactionArea);

const call = <T = void>(path: string, user: Account, more: object) => answer<T>(path, { user, ...more });
/**
 * The large page size is meant to bring the whole list in one reply, so tests can look at every
 * row.
 */
const list = (user: Account, body: object) =>
  call<PagedListReply<WarrantInfo>>(DEFAULT_API.WARRANT_LIST, user, { body: { page: 1, size: 1000, ...body } }).data!;
const about = <T>(path: string, { id }: TransactionOrder, user = officer) => call<T>(path, user, { query: { id } });
const complete = ({ id }: TransactionOrder, warrantStatus: number, user = officer) =>
  call(BFF_API.POST_CHANGE_WARRANT_STATUS, user, { body: { warrantId: id, warrantStatus } });

/**
 * Finds a running order with a loan whose last finished step is the given one. Without hasAllMoney
 * the payment does not matter; with it, the fee has to be fully paid or still open as asked. The
 * state check leaves out closed orders, which may have stopped at the same step.
 */
const orderAt = (step: number, hasAllMoney?: boolean) =>
  world.transactionOrders.all.find(
    (order) =>
      order.hasLoan &&
      stateOfOrder(order) === 'inProgress' &&
      lastStepDone(order) === step &&
      (hasAllMoney === undefined || isAllPaid(order.contract) === hasAllMoney),
  )!;

test('there are orders at every step, with and without a loan, and closed ones', () => {
  // Without a loan, steps 6, 7 and 8 do not occur. Finished orders count among the running ones
  // here, which is where 99 comes from.
  for (const [hasLoan, steps] of [
    [true, [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 99]],
    [false, [0, 1, 2, 3, 4, 5, 9, 10, 11, 99]],
  ] as const) {
    const orders = world.transactionOrders.all.filter((order) => order.hasLoan === hasLoan);
    expect(orders.some((order) => stateOfOrder(order) === 'closed')).toBe(true);
    const running = orders.filter((order) => stateOfOrder(order) !== 'closed');
    expect([...new Set(running.map(lastStepDone))].sort((one, other) => one - other)).toEqual(steps);
  }
});

test('an officer leads an order from step to step, and its contract goes with it', () => {
  // The fee has to be paid already, or step 9 would be refused further down.
  const order = orderAt(0, true);
  for (const step of [1, 2, 3, 4, 5, 6, 7]) complete(order, step);
  // Step 8 is the one due, so the refusal can only come from the caller's role.
  expect(() => complete(order, 8, order.contract.agent)).toThrow('仅权证专员可以操作');
  // Skipping ahead is refused: 8 is still open. The failed call changes nothing, so 8 can be
  // completed next.
  expect(() => complete(order, 9)).toThrow('该步骤已被处理或尚未开始');
  complete(order, 8);
  // The newest message comes first, and the contract's agent is among those told of each step.
  expect(world.messages(order.contract.agent.id)[0]).toMatchObject({
    title: '过户进度更新',
    house: order.contract.house,
  });
  // Repeating a finished step is refused as well, which is what a double click would send.
  expect(() => complete(order, 8)).toThrow('该步骤已被处理或尚未开始');
  // Uses the other path on purpose: both lead to the same handler. Step 9 also moves the contract
  // to transferred, and 99 below completes it.
  call(DEFAULT_API.CHANGE_WARRANT_STATUS_V2_2_7, officer, { body: { warrantId: order.id, warrantStatus: 9 } });
  expect(statusOf(order.contract)).toBe(CONTRACT_STATUS.transferred);
  for (const step of [10, 11, 99]) complete(order, step);
  expect(statusOf(order.contract)).toBe(CONTRACT_STATUS.completed);
  expect(about<WarrantFlow>(DEFAULT_API.GET_WARRANT_ORDER_FLOW_V2_2_7, order).list?.at(-1)).toMatchObject({
    status: 99,
    isShow: true,
  });
  expect(list(officer, { warrantStatus: 99 }).map(({ warrantId }) => warrantId)).toContain(order.id);
  // The finished state is checked before the step number, hence a different message from the one
  // for a repeated step.
  expect(() => complete(order, 99)).toThrow('交易单已结案');
});

test('a house is transferred only when the whole fee has come', () => {
  // With 8 done, 9 is the step due, so only the open fee can stand in the way.
  const order = orderAt(8, false);
  expect(() => complete(order, 9)).toThrow('佣金未收齐');
  const { payInfo } = about<WarrantDetail>(DEFAULT_API.WARRANT_DETAIL_LIST, order);
  const { receivablePrice = 0, receivedPrice = 0, unReceivedPrice } = payInfo ?? {};
  // The amounts are decimal fractions, so the difference is compared to two places instead of
  // exactly.
  expect(unReceivedPrice).toBeCloseTo(receivablePrice - receivedPrice, 2);
  const { contract } = order;
  // One receipt far larger than the fee makes the contract count as paid, without working out the
  // rest.
  contract.receipts.push({ id: 'rest', at: 0, amount: 1e12, payer: 'customer', type: 1, remark: '' });
  complete(order, 9);
  expect(lastStepDone(order)).toBe(9);
});

test('a sale has its order from the signature on; when it comes to nothing the order is closed', () => {
  // A sale whose last step is sealed has not been signed yet, so it should have no order in the
  // list.
  const contract = world.contracts.find((each) => each.kind === 'sale' && each.steps.at(-1)?.step === 'sealed')!;
  // Searches by contract number, which is queryType 2. A contractStatus of 1 asks for orders in
  // progress, and 2 for those that are not.
  const found = (contractStatus: number) =>
    list(officer, { warrantStatus: 0, queryType: 2, value: contract.number, contractStatus });
  expect(found(1)).toEqual([]);
  takeStep(world, contract, 'signed');
  expect(found(1)).toMatchObject([{ warrantStatus: 0, allocationFlag: 0 }]);
  endContract(world, contract, 'closed');
  // A closed order leaves the running ones but stays in the same list under the other status,
  // because only finished orders move to list 99.
  expect([found(1), found(2)]).toMatchObject([[], [{ contractStatus: 100 }]]);
  const order = world.transactionOrders.all.find((each) => each.contract === contract)!;
  expect(() => complete(order, 1)).toThrow('合同已关闭');
});

test('who may see a contract sees its order, and nobody else', () => {
  const own = list(agent, { warrantStatus: 0 });
  expect(own.length).toBeGreaterThan(0);
  expect(own.every(({ createBy }) => createBy === agent.name)).toBe(true);
  const order = world.transactionOrders.all.find(({ contract }) => contract.agent === agent)!;
  // Both paths go through the same check of who may read the contract, so the stranger is refused
  // by each.
  for (const path of [DEFAULT_API.WARRANT_DETAIL_LIST, DEFAULT_API.GET_WARRANT_ORDER_FLOW_V2_2_7])
    expect(() => about(path, order, stranger)).toThrow('权限');
});

test('the days of a filter are whole ones, and its choices narrow the list', () => {
  // Takes the day from an existing row, so the filter has at least one order to find whatever the
  // world holds.
  const day = list(officer, { warrantStatus: 0 })[0].signTime.slice(0, 10);
  const time = `${day} 00:00:00`;
  // Start and end are the same midnight. Rows come back only if the end counts as the whole day.
  const ofDay = list(officer, { warrantStatus: 0, startTime: time, endTime: time });
  expect(ofDay.length).toBeGreaterThan(0);
  expect(ofDay.every(({ signTime }) => signTime.startsWith(day))).toBe(true);
  // 2 and 2 stand for a loan and an unpaid fee. The Set folds the rows into their distinct
  // descriptions, so a single row of another sort would fail the test.
  const loans = list(officer, { warrantStatus: 0, contractPayType: 2, contractPayStatus: 2 });
  expect(new Set(loans.map((row) => row.warrantTypeDesc + row.contractPayStatusDesc))).toEqual(new Set(['商贷未收齐']));
});

test('assignment, appraisal and materials need their rights', () => {
  // With 4 done, step 5 is due; it takes a list of materials, while step 8 does not.
  const order = orderAt(4);
  const { id } = order;
  const assign = (user: Account) =>
    call(DEFAULT_API.WARRANT_ALLOCATION_USER, user, { body: { id, warrantUserId: officer.id } });
  const appraise = (user: Account, houseAppraisal: number) =>
    call(DEFAULT_API.UPDATE_HOUSE_APPRAISAL, user, { body: { warrantId: id, houseAppraisal } });
  const write = (user: Account, warrantStatus: number) =>
    call(BFF_API.POST_SUBMITMATERIAL, user, {
      body: { warrantId: id, warrantStatus, buyerHtml: '身份证', sellerHtml: '产证' },
    });

  // The three refusals differ in wording: assigning and appraising need a right of their own,
  // while writing materials needs the officer's role. The pattern accepts either.
  for (const act of [assign, (user: Account) => appraise(user, 1), (user: Account) => write(user, 5)])
    expect(() => act(order.contract.agent)).toThrow(/权限|仅权证专员/);
  expect(() => appraise(officer, -1)).toThrow('请输入正确的房屋估价');
  expect(() => write(officer, 8)).toThrow('该步骤无需填写材料清单');
  assign(officer);
  // An amount with cents has to come back unchanged after being stored.
  appraise(officer, 1234567.89);
  write(officer, 5);
  expect(about<WarrantDetail>(DEFAULT_API.WARRANT_DETAIL_LIST, order).warrantInfo).toMatchObject({
    warrantUserName: officer.name,
    houseAppraisal: 1234567.89,
  });
  // Query values arrive as strings, so the step is sent as '5' and has to find what was written
  // under the number 5.
  const query = { warrantId: id, warrantStatus: '5' };
  expect(call<WarrantMaterial>(BFF_API.GET_WARRANT_MATERIAL, officer, { query }).buyerHtml).toBe('身份证');
});

test('an order without a loan has no steps with the bank', () => {
  const order = world.transactionOrders.all.find(({ hasLoan }) => !hasLoan)!;
  const titles = about<WarrantStep[]>(DEFAULT_API.GET_WARRANT_ORDER_FLOW_V2_8_4, order).map(({ title }) => title);
  expect(titles).toEqual(['订单审核', '网签资料', '网签', '资金托管', '过户', '新证领取', '房款发放', '结案']);
});

test('what an officer has led on waits for another one when he leaves', () => {
  const leaver = world.account('tianrui')!;
  // Collected before letGo, because afterwards the open orders no longer name the leaver and could
  // not be found by him.
  const ofLeaver = world.transactionOrders.all.filter((order) => order.officer === leaver);
  const open = ofLeaver.filter((order) => stateOfOrder(order) === 'inProgress');
  letGo(world, leaver);
  // Only orders in progress lose their officer; finished and closed ones keep his name. Both lists
  // come from ofLeaver in the same order, so they can be compared directly.
  expect(ofLeaver.filter((order) => !order.officer)).toEqual(open);
  expect(world.messages(officer.id)[0].content).toBe(
    `田蕊已离职，${open.length}个交易单待重新分派权证专员，入口：权证。`,
  );
});
