/*
 * Plays the calls for visits, revisits and subscriptions against one world held in memory,
 * checking who may make a call, what it changes and with which message it refuses. `answer` joins
 * five areas, so a visit entered through one call can be reviewed, listed or bought upon through
 * others. The tests share `world` and change its orders in place, so each one searches for an
 * order still in the state it needs. Steps of the world itself, such as a sale or an allocation,
 * are called directly between the requests.
 */
import dayjs from 'dayjs';
import { BFF_API, DEFAULT_API } from '@/core/api';
import { ORIGIN } from '@/core/customerOrigins';
import type { ReportProgressRecord, SelfReportItem, SubscriptionRow } from '@/services/newHomeReportRecords';
import type {
  NewTakeRequest,
  SubscriptionDetail,
  SubscriptionRequest,
  TakeLookAgainDetail,
  TakeLookAgainItem,
  TakeLookDetail,
  TakeLookTime,
} from '@/services/newHomeTakeLookRecords';
import { answersOf, photoIn } from '../answersOf';
import { linesOf } from '../world/commissionStatements';
import { allocate, markInvalid } from '../world/customers';
import { newHomeOffice } from '../world/newHomeOffice';
import { liveSubscription, liveTakeLook } from '../world/newHomeOrders';
import { takePost } from '../world/people';
import { bonusOf, canBeClaimed } from '../world/takeLookBonuses';
import { World } from '../world/world';
import { customerArea } from './customer';
import { newHomeMoneyArea } from './newHomeMoney';
import { newHomeReportArea } from './newHomeReport';
import { isLiving } from './newHomeReportRows';
import { newHomeSubscriptionArea } from './newHomeSubscription';
import { newHomeTakeLookArea } from './newHomeTakeLook';

const world = new World();
const person = (name: string) => world.account(name)!;
const agent = person('luyuan');
const onSite = person('qiuyating');
const developer = person('liangxiaofeng');
const answer = answersOf(
  world,
  customerArea,
  newHomeReportArea,
  newHomeTakeLookArea,
  newHomeSubscriptionArea,
  newHomeMoneyArea,
);

const origin = 'http://platform';
/**
 * The body is handed over as the query too, so one helper serves reading and writing calls alike.
 * A refusal is thrown at once and not returned, which is why the refused calls below are wrapped
 * in functions for `toThrow`.
 */
const ask = <T>(path: string, body: object, user = agent, id = '') =>
  answer<T>(path, { user, body, ids: [id], query: body });
/**
 * The list is drawn up once, when the file loads, but holds the world's own order objects. Later
 * changes to an order are therefore seen here, while orders added later are not.
 */
const own = world.newHomeOrders.filter((order) => order.agent === agent);
/**
 * The address sent with a visit is expected back unchanged in `urlList`, although the order itself
 * keeps only picture ids.
 */
const photo = `${origin}/img/${photoIn(world)}`;
const takeLookOf = (id: string, user = agent) => ask<TakeLookDetail>(DEFAULT_API.NEW_TAKE_DETAIL_V2, {}, user, id);
const subscriptionOf = (id: string, user = agent) =>
  ask<SubscriptionDetail>(DEFAULT_API.DECLARATION_DETAIL_V2, {}, user, id);

test('a customer comes, comes again and buys, each step decided by the staff it concerns', () => {
  // Reports that are not approved count as visited too, so `!isVisited` leaves only approved
  // reports without a live visit.
  const isVisited = (each: (typeof own)[number]) => each.status !== 1 || Boolean(liveTakeLook(each));
  const order = own.find((each) => !isVisited(each) && isLiving(each, { world }))!;
  const before = order.takeLooks.length;
  // Times are counted from the creation of the report. The order found must be at least two hours
  // and less than three days old: `after(2)` has to be past for the revisit to be accepted, and
  // `after(72)` still to come for the refusal.
  const after = (hours: number) => dayjs(order.createdAt).add(hours, 'hour').format('YYYY-MM-DD HH:mm');
  // The defaults make a request that is accepted as it stands. Each refusal below changes one
  // thing in it, so the message can be traced to that change.
  const enter = (more: Partial<NewTakeRequest> = {}, user = agent) =>
    ask(
      DEFAULT_API.NEW_TAKE_SAVE,
      { reportId: order.id, isValid: true, takeLookTime: after(1), fileList: [photo], ...more },
      user,
    );
  expect(() => enter({}, onSite)).toThrow('暂无权限');
  expect(() => enter({ takeLookTime: '' })).toThrow('请选择带看日期');
  expect(() => enter({ takeLookTime: after(-1) })).toThrow('不能早于报备时间');
  expect(() => enter({ takeLookTime: after(72) })).toThrow('不能晚于当前时间');
  // The visit time sent with this report still belongs to `order`. That does no harm, because the
  // protection period is checked before the time.
  const late = own.find((each) => !isVisited(each) && !isLiving(each, { world }))!;
  expect(() => enter({ reportId: late.id })).toThrow('报备保护期已过');
  expect(() => enter({ fileList: [] })).toThrow('请上传带看单');
  expect(() => enter({ reportId: own.find(({ status }) => status === 0)!.id })).toThrow('审核通过后才能');
  // The checks, that of the pictures included, run before anything is entered, so the refusals
  // must have left no visit behind.
  expect(order.takeLooks).toHaveLength(before);
  enter();
  expect(() => enter()).toThrow('已有带看单');

  const { id } = order.takeLooks.at(-1)!;
  expect(takeLookOf(id)).toMatchObject({
    status: 0,
    takeLookTime: after(1),
    urlList: [photo],
    ableEditor: true,
    isSubscribe: false,
  });
  // The time is sent with seconds here, while the answers below give it to the minute.
  const revisit = (hours = 2) =>
    ask(DEFAULT_API.TAKE_LOOK_AGAIN_SAVE, {
      takeLookInfoId: id,
      images: [photo],
      takeLookTime: `${after(hours)}:00`,
    });
  expect(() => revisit()).toThrow('审核通过后才能');
  const review = (status?: number, user = onSite) => ask(DEFAULT_API.NEW_TAKE_REVIEW, { id, status }, user);
  expect(() => review(1, agent)).toThrow('暂无权限');
  // 0 and 3 are states a visit can have, waiting and invalid, but neither is a verdict, so a
  // reviewer can set neither of them.
  for (const status of [undefined, 0, 3]) expect(() => review(status)).toThrow('请选择通过或驳回');
  review(1);
  expect(() => review(1)).toThrow('已审核');
  revisit();
  expect(() => revisit()).toThrow('已录入');
  // The visit was one hour after the report, so a revisit at zero hours lies before it. This check
  // comes before the one for duplicates.
  expect(() => revisit(0)).toThrow('不能早于带看时间');
  const [again] = ask<TakeLookAgainItem[]>(DEFAULT_API.NEW_TAKE_LOOK_AGAIN_LIST, { takeLookInfoId: id });
  expect(again).toMatchObject({ takeLookId: id, takeLookTime: after(2), status: 0 });
  const times = ask<TakeLookTime[]>(DEFAULT_API.NEW_TAKE_TIME, {}, agent, id);
  // The newest comes first: the revisit at two hours stands before the visit at one.
  expect(times.map(({ takeLookTime }) => takeLookTime)).toEqual([after(2), after(1)]);

  // The large page keeps the order from falling on a later page, which would look the same as its
  // not being offered. It is expected here before the purchase and must be gone after it.
  const selfReports = () =>
    ask<{ data: SelfReportItem[] }>(DEFAULT_API.DECLARATION_REPORT_LIST, { page: 1, size: 500, searchText: '' }).data;
  expect(selfReports()).toContainEqual(expect.objectContaining({ id: order.id, takeLookId: id }));
  // One paper of each type 0, 1 and 2 is attached; cutting the list to two drops the last, and the
  // refusal names the missing proof of payment. The cast to 0 only satisfies the type checker, the
  // values stay 0 to 2.
  const bought: Partial<SubscriptionRequest> = {
    isValid: true,
    reportId: order.id,
    takeLookId: id,
    block: '3',
    blockCell: '1',
    floor: '12',
    roomNumber: '1201',
    buildingArea: '108.5',
    money: '3200000',
    commission: '',
    subscribeTime: after(3),
    attachmentList: [0, 1, 2].map((type) => ({ type: type as 0, path: photo })),
  };
  const buy = (more: Partial<SubscriptionRequest> = {}) => ask(DEFAULT_API.DECLARATION_ADD_V2, { ...bought, ...more });
  expect(() => buy({ money: '三百万' })).toThrow('成交GMV必须是数字');
  expect(() => buy({ buildingArea: '-1' })).toThrow('建筑面积必须是数字');
  expect(() => buy({ attachmentList: bought.attachmentList!.slice(0, 2) })).toThrow('请上传交款凭证');
  const other = world.newHomeOrders.find(
    (each) => each !== order && each.status === 1 && each.takeLooks.at(-1)?.status === 1 && !liveSubscription(each),
  )!;
  // The second order is moved to the same project under another agent, so that both can claim one
  // room.
  Object.assign(other, { project: order.project, agent: person('qiansiyu') });
  // The room is the one in `bought`, written differently: 3幢 for 3, 12层 for 12 and 01室 for 1201.
  // The refusal below shows that such spellings are compared as one room.
  const ofOther = {
    ...bought,
    takeLookId: other.takeLooks.at(-1)!.id,
    block: '3幢',
    floor: '12层',
    roomNumber: '01室',
  };
  buy();
  expect(buy).toThrow('已有认购单');
  expect(() => ask(DEFAULT_API.DECLARATION_ADD_V2, ofOther, other.agent)).toThrow('该房号已有认购单');
  expect(selfReports().some((report) => report.id === order.id)).toBe(false);

  const subscription = order.subscriptions.at(-1)!;
  const pass = (body: object, user = developer) =>
    ask(DEFAULT_API.DECLARATION_PASS, { id: subscription.id, ...body }, user);
  expect(() => pass({ commission: 60_000, companyIncome: 1 }, onSite)).toThrow('暂无权限');
  expect(() => pass({ commission: 60_000 })).toThrow('请填写公司收入');
  const correct = (commission: unknown, user = developer) =>
    ask(DEFAULT_API.DECLARATION_EDIT_BY_R, { subscribeId: subscription.id, commission, companyIncome: 20_000 }, user);
  expect(() => correct(1)).toThrow('未审核通过');
  expect(subscriptionOf(subscription.id)).toMatchObject({ commission: undefined, ableEditor: true });
  // The block sent along with the approval must be ignored: the subscription is still expected in
  // block 3 afterwards.
  pass({ commission: 60_000, companyIncome: 18_000, block: '9' });
  expect(() => correct('x')).toThrow('必须是数字');
  expect(() => correct(1, onSite)).toThrow('暂无权限');
  correct(64_000);
  // The agent sees the corrected commission but not the company's income, which the developer
  // reads as 20,000 right after.
  expect(subscriptionOf(subscription.id)).toMatchObject({
    status: 2,
    block: '3',
    commission: 64_000,
    companyIncome: undefined,
    ableEditor: false,
  });
  expect(subscriptionOf(subscription.id, developer).companyIncome).toBe(20_000);

  // The later steps are taken in their order on the world itself. A correction must still be
  // possible after the sale, as long as the statement is open.
  for (const what of ['signing', 'registration', 'sale'] as const) newHomeOffice[what](world, order);
  correct(65_000);
  // Both the order's agent and the holder of post `S` in its store must hear of the change. The
  // `id` in this loop is a person's and hides that of the visit.
  for (const { id } of [
    order.agent,
    world.staff.find((one) => one.posts[0].role === 'S' && one.posts[0].storeId === order.storeId)!,
  ]) {
    expect(world.messages(id).some(({ content }) => content.includes('由¥64000变更为¥65000'))).toBe(true);
  }
  // The statement has to carry the corrected 65,000 and not the 64,000 that stood when the sale
  // was entered.
  const [statement] = world.commissionStatements;
  expect(linesOf(statement)).toMatchObject([{ order, commission: 65_000 }]);
  // The status is set directly on the statement; from then on the commission is fixed and the next
  // correction is refused.
  statement.status = 13;
  expect(() => correct(66_000)).toThrow('对账单已确认');
  expect(subscriptionOf(subscription.id, onSite).commission).toBeUndefined();
  const { data } = ask<{ data: ReportProgressRecord[] }>(DEFAULT_API.REPORT_PROGRESS_V2, { reportId: order.id });
  expect(data.map(({ action }) => action)).toEqual(expect.arrayContaining(['提交带看', '提交复访', '提交认购']));
});

test('what is made invalid changes its state and nothing else, and only while it waits', () => {
  // This test needs a visit that still waits, since taking back is refused in any other state.
  const order = own.find(({ takeLooks }) => takeLooks.some(({ status }) => status === 0))!;
  const takeLook = order.takeLooks.find(({ status }) => status === 0)!;
  const { at, pictureIds } = takeLook;
  // The request carries another time and no pictures, to show that neither reaches the visit when
  // it is made invalid.
  const invalidate = (user = agent) =>
    ask(
      DEFAULT_API.NEW_TAKE_EDIT,
      { takeLookId: takeLook.id, isValid: false, takeLookTime: '2020-01-01 10:00', fileList: [] },
      user,
    );
  // The two refusals come from different places. The person on site can reach the visit but did
  // not enter it; the colleague is stopped when the visit is looked up.
  expect(() => invalidate(onSite)).toThrow('不能无效');
  expect(() => invalidate(person('xujianing'))).toThrow('暂无权限');
  invalidate();
  expect(takeLook).toMatchObject({ status: 3, at, pictureIds });
  expect(() => invalidate()).toThrow('不能无效');

  const sold = own.flatMap(({ subscriptions }) => subscriptions).find(({ status }) => status === 0)!;
  const { money } = sold;
  ask(DEFAULT_API.DECLARATION_ADD_V2, { id: sold.id, isValid: false, money: 1 });
  expect(sold).toMatchObject({ status: 3, money });
});

test('the everyday agent has revisits in every state, and notes about what he sold', () => {
  const revisits = own.flatMap(({ takeLooks }) => takeLooks).flatMap((takeLook) => takeLook.revisits);
  // The states must be read before the next call, which turns one of the waiting revisits invalid.
  expect([...new Set(revisits.map(({ status }) => status))].sort()).toEqual([0, 1, 2, 3]);
  const waiting = revisits.find(({ status }) => status === 0)!;
  ask(DEFAULT_API.NEW_TAKE_LOOK_AGAIN_EDIT, { id: waiting.id, status: 3 });
  const detail = ask<TakeLookAgainDetail>(DEFAULT_API.NEW_TAKE_LOOK_AGAIN_Detail, {}, agent, waiting.id);
  expect(detail).toMatchObject({ status: 3, ableEditor: false });

  const { data } = ask<{ data: SubscriptionRow[] }>(DEFAULT_API.DECLARATION_LIST_V2, { status: [2], size: 50 });
  // `every` would also hold for an empty list; the notes expected just below rule that out.
  expect(data.every(({ commission }) => Number(commission) > 0)).toBe(true);
  const notes = ({ id }: SubscriptionRow) =>
    ask<{ data: object[] }>(BFF_API.POST_CUSTOMER_SUBSCRIBE, { sourceId: id, page: 1 }).data;
  expect(data.flatMap(notes)).not.toEqual([]);
  const waitingSales = ask<{ data: SubscriptionRow[] }>(DEFAULT_API.DECLARATION_LIST_V2, { status: [0] }).data;
  expect(waitingSales.every(({ commission }) => commission === undefined)).toBe(true);
});

test('who gives up a customer ends his own reports, but for what is being bought, and his visits keep their bonus', () => {
  // `?? -1` makes a visit without a bonus fail the comparison, while a bonus with 0 days left
  // still counts.
  const earnsBonus = (order: (typeof own)[number]) => {
    const look = liveTakeLook(order);
    return (
      look && isLiving(order, { world }) && canBeClaimed(look) && (bonusOf(order, look, world)?.daysLeft ?? -1) >= 0
    );
  };
  // The project must accept reports, because a colleague reports the customer there anew at the
  // end.
  const order = own.find(
    (each) => earnsBonus(each) && !liveSubscription(each) && world.projectDetails(each.project).rules.allowsReport,
  )!;
  const bought = own.find((each) => liveSubscription(each)?.status === 2)!;
  const { customer } = order;
  const [sentBack, takenBack] = own.filter((each) => liveSubscription(each)?.status === 0);
  const partners = world.newHomeOrders.find((each) => each.agent !== agent && liveTakeLook(each))!;
  // Five orders are given one customer, so that closing him puts each case to the test at once: no
  // purchase, a passed one, two that wait, and another agent's order.
  for (const each of [bought, sentBack, takenBack, partners]) each.customer = customer;
  const { id } = liveTakeLook(order)!;
  const offered = () =>
    ask<{ data: SelfReportItem[] }>(DEFAULT_API.DECLARATION_REPORT_LIST, { page: 1, size: 500 }).data.some(
      ({ takeLookId }) => takeLookId === id,
    );
  expect(offered()).toBe(true);

  markInvalid(world, customer, takePost(agent), '暂不考虑');
  // Only the order without a purchase ends. The orders being bought and the other agent's keep
  // status 1.
  expect([order, bought, sentBack, takenBack, partners].map(({ status }) => status)).toEqual([3, 1, 1, 1, 1]);
  const sale = (each: typeof order) => ({ id: liveSubscription(each)?.id });
  ask(DEFAULT_API.DECLARATION_BACK, { ...sale(sentBack), checkRemark: '资料不全' }, developer);
  ask(DEFAULT_API.DECLARATION_ADD_V2, { ...sale(takenBack), isValid: false });
  // Once the purchase is sent back or taken back, the order has no live subscription but still
  // runs, so the same visit can be bought upon again.
  for (const { takeLooks } of [sentBack, takenBack]) {
    expect(takeLookOf(takeLooks[0].id)).toMatchObject({ isSubscribe: true });
  }
  expect(offered()).toBe(false);
  expect(takeLookOf(id)).toMatchObject({ isSubscribe: false, protectEndTime: '', customPhone: '' });
  // The visit's id is enough here, since the order is refused before the time or the pictures are
  // read.
  expect(() => ask(DEFAULT_API.TAKE_LOOK_AGAIN_SAVE, { takeLookInfoId: id })).toThrow('该报备单已无效');
  expect(() => ask(DEFAULT_API.DECLARATION_ADD_V2, { takeLookId: id })).toThrow('该报备单已无效');
  // There is nothing to compare: the claim would throw if the ended report had cost the visit its
  // bonus.
  ask(DEFAULT_API.POST_APPLY_TAKE_LOOK_BONUS, [{ takeLookId: id }]);

  const colleague = person('xujianing');
  // The customer just given up is taken to stand first in the pool; the colleague must hold him
  // before reporting him.
  allocate(world, world.customerPool[0], colleague, person('zhoumin'));
  const reportTo = ({ project }: typeof order) => {
    const anew = { newHouseIdList: [project.id], customId: customer.id, expectArriveTime: '2031-01-03 10:00' };
    ask(DEFAULT_API.ADD_HOUSE_REPORT_THIRD, anew, colleague);
  };
  // The order sent back still runs, so its project counts as reported. The ended order no longer
  // blocks its own project, and the new report is put at the front of the world's orders.
  expect(() => reportTo(sentBack)).toThrow('请勿重复报备');
  reportTo(order);
  expect(world.newHomeOrders[0]).toMatchObject({ agent: colleague, project: order.project, status: 0 });
});

test('who has bought is closed without an end to his reports, so that the purchase can still be entered', () => {
  const visits = own.flatMap(({ customer, takeLooks }) =>
    customer.maintainerId === agent.id && customer.refId === ORIGIN.own
      ? takeLooks.map(({ id }) => ({ id, customer }))
      : [],
  );
  // `isSubscribe` is true only while a purchase may still be entered. It must stay so after this
  // closing, unlike in the test before.
  const { id, customer } = visits.find((visit) => takeLookOf(visit.id).isSubscribe)!;
  ask(DEFAULT_API.CUSTOMER_INVALID, { customerSourceId: customer.id, type: 4 });
  expect(takeLookOf(id).isSubscribe).toBe(true);
});
