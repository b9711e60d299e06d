/*
 * Fills the world with a year of made-up new-home orders. It first drafts them: for agents who
 * have both customers and projects in their region, a seeded generator picks a course, an age and
 * a customer. The drafts are sorted by time and become orders one by one, and `follow` then walks
 * each through its course with the functions that enter and decide reports, take-looks,
 * subscriptions and deals. Orders made so far are passed along, because a flat taken in one of
 * them must not be sold again. The days between stages have to fit into `LASTS`, or later stages
 * would be dated ahead of now.
 */
import { ORIGIN } from '@/core/customerOrigins';
import type { Customer } from './customers';
import { DAY } from './houses';
import { confirmSale, registerDeal, signDeal } from './newHomeDeals';
import {
  addStep,
  createReport,
  decide,
  decideSubscription,
  enterRevisit,
  enterSubscription,
  enterTakeLook,
  isFlatTaken,
  makeInvalid,
  type NewHomeOrder,
  type NewHomeSubscription,
  type NewHomeTakeLook,
  takeBackSubscription,
} from './newHomeOrders';
import type { Account } from './people';
import type { Project } from './projects';
import { type Random, seeded } from './random';
import type { World } from './world';

const HOUR = 3_600_000;

/** How far an order has come: the states of report, take-look and subscription, then signing (1) and sale (2). */
type Course = [report: number, takeLook?: number, subscription?: number, deal?: number];

/** As often as they happen. */
const usual: Course[] = [
  [1],
  [1],
  [1],
  [2],
  [3],
  [1, 1],
  [1, 1],
  [1, 1],
  [1, 1],
  [1, 2],
  [1, 3],
  [1, 1, 2],
  [1, 1, 2, 1],
  [1, 1, 2, 2],
  [1, 1, 1],
];
/** Each once. */
const every: Course[] = [
  [0],
  [1, 0],
  [1, 1],
  [1],
  [1, 1, 0],
  [2],
  [1, 2],
  [1, 1, 2],
  [3],
  [1, 1, 1],
  [1, 3],
  [1, 1, 2, 1],
  [1, 1, 3],
  [1, 1, 5],
  [1, 1, 2, 2],
  [1, 1, 6],
];

/**
 * Seeds lie 100 apart from agent to agent, so neither this nor `OF_EVERYDAY` may exceed 100, or
 * two agents would share random sequences.
 */
const PER_AGENT = 16;
/**
 * Four rounds of the 16 courses in `every`, for the first agent only.
 */
const OF_EVERYDAY = 64;

const remarks = [
  '',
  '',
  '客户周末到访，麻烦安排置业顾问',
  '首次置业，关注学区与交付时间',
  '带家人一起看房，需要停车位',
];
const reasons = ['客户电话与案场登记不一致', '客户已由其他渠道报备', '到访时间不在接待时间内'];
const sheetReasons = ['确认单缺少客户签字', '照片不清晰，请重新上传'];
const notes = [
  '电话联系客户，周末可以到访',
  '已发送项目资料与路线',
  '客户对户型满意，正在比较价格',
  '提醒客户携带身份证',
];

const saleNotes = ['已与案场核对房号与成交价', '客户定金已到账，等待签约', '提醒客户准备首付款与征信材料'];
/** Which of the drawn documents these are. */
const PAPER = { visit: 6, agreement: 7, identity: 4, payment: 8 };

interface Surroundings {
  staffOnSite: Account;
  /** Deals with the developer, and decides what was bought. */
  negotiator: Account;
  /**
   * The very array that `seedNewHomeOrders` is filling, oldest first; the order in hand is not in
   * it yet.
   */
  earlier: NewHomeOrder[];
  /**
   * Belongs to one draft alone. A draw added, dropped or moved changes what the later draws of
   * that order yield.
   */
  random: Random;
}

const paperOf = ({ id }: NewHomeOrder, number: number) => `document-${id}-${number}`;

function addTakeLook(order: NewHomeOrder, status: number, at: number, { staffOnSite: by, random }: Surroundings) {
  // A visit at 14:00 has its sheet entered at 15:00 and decided at 16:00. State 0 matches none of
  // the branches below and stays waiting.
  const createdAt = at + HOUR;
  const takeLook = enterTakeLook(order, { at, createdAt, pictureIds: [paperOf(order, PAPER.visit)] });
  const decision = { by, name: '带看', at: createdAt + HOUR };
  if (status === 1) {
    decide(order, takeLook, decision);
    comeAgain(order, takeLook, by);
  }
  if (status === 2) decide(order, takeLook, { ...decision, reason: random.pick(sheetReasons) });
  if (status === 3) makeInvalid(order, takeLook, { ...decision, by: order.agent });
  return takeLook;
}

/** Two of three customers come once more within days; what was long ago has been decided. */
function comeAgain(order: NewHomeOrder, takeLook: NewHomeTakeLook, by: Account) {
  // The id decides here instead of `random`, so a revisit, which depends on the clock, leaves the
  // later draws of the order as they are. 500001 is divisible by 3 and gets none; 500002 leaves 1,
  // so the customer returns after 2 days, and once old enough the revisit passes; 500005 also
  // returns after 2 days but is sent back.
  const number = Number(order.id);
  const at = takeLook.at + ((number % 3) + 1) * DAY;
  const createdAt = at + HOUR;
  const decision = { by, name: '复访', at: createdAt + HOUR };
  // A revisit is left out as long as its decision would still lie ahead, even if the visit itself
  // is past.
  if (number % 3 === 0 || decision.at > Date.now()) return;
  const revisit = enterRevisit(order, takeLook, { at, createdAt, pictureIds: [paperOf(order, PAPER.visit)] });
  if (Date.now() - at < 30 * DAY) return;
  if (number % 5 === 0) decide(order, revisit, { ...decision, reason: sheetReasons[0] });
  else if (number % 5 === 1) makeInvalid(order, revisit, { ...decision, by: order.agent });
  else decide(order, revisit, decision);
}

function flatOf(random: Random) {
  // The room number repeats the floor: floor 12 with a draw of 2 gives "1202", which `doorOf`
  // takes whole because it is longer than two characters.
  const floor = random.int(2, 26);
  return {
    block: `${random.int(1, 9)}`,
    blockCell: `${random.int(1, 2)}`,
    floor: `${floor}`,
    roomNumber: `${floor}0${random.int(1, 2)}`,
  };
}

function subscribe(order: NewHomeOrder, takeLookId: string, at: number, { earlier, random }: Surroundings) {
  // Prices are in units of 10,000. The default 260 gives 2,600,000 in money, 52,000 commission at
  // 2% and 15,600 for the company at 30% of that.
  const { area, price = 260 } = random.pick(order.project.models);
  const money = price * 10_000;
  const commission = Math.round(money * 0.02);
  let flat = flatOf(random);
  // Draws again until the door is free. Only waiting or passed subscriptions in the same project
  // block it, so a flat that was sent back or given back can be sold anew.
  while (isFlatTaken(earlier, order.project, flat)) flat = flatOf(random);
  return enterSubscription(order, {
    ...flat,
    takeLookId,
    at,
    createdAt: at + 2 * HOUR,
    money,
    commission,
    companyIncome: Math.round(commission * 0.3),
    buildingArea: area,
    papers: [
      { type: 0, pictureId: paperOf(order, PAPER.agreement) },
      { type: 1, pictureId: paperOf(order, PAPER.identity) },
      { type: 2, pictureId: paperOf(order, PAPER.payment) },
    ],
  });
}

function addSubscription(
  order: NewHomeOrder,
  takeLook: NewHomeTakeLook,
  status: number,
  at: number,
  around: Surroundings,
) {
  const { negotiator: by } = around;
  const subscription = subscribe(order, takeLook.id, at, around);
  const { no: subscriptionNo, createdAt } = subscription;
  const decidedAt = createdAt + 3 * HOUR;
  if (status === 0) return subscription;
  // Subscriptions count differently from reports and take-looks: 1 is sent back here and 2 is
  // passed, so the course [1, 1, 1] ends with a refusal.
  if (status === 1) {
    decideSubscription(order, subscription, { by, reason: '认购书缺少客户签字页', at: decidedAt });
    return subscription;
  }
  if (status === 3) {
    takeBackSubscription(order, subscription, decidedAt);
    return subscription;
  }
  // Must come before the status is overwritten below, since `decideSubscription` fails on anything
  // that no longer waits. States 5 and 6 thus pass first and are given back a day later.
  decideSubscription(order, subscription, { by, at: decidedAt });
  subscription.notes.push(
    ...saleNotes
      .map((text, index) => ({ id: `${subscription.id}-n${index}`, at: decidedAt + index * DAY, author: by, text }))
      .filter(({ at: written }) => written < Date.now()),
  );
  if (status > 3) {
    Object.assign(subscription, { status, decidedAt: decidedAt + DAY });
    addStep(order, {
      at: decidedAt + DAY,
      by: order.agent,
      action: status === 5 ? '申请退单' : '退单完成',
      subscriptionNo,
    });
  }
  return subscription;
}

/** The contract follows within days, the sale within weeks. */
function addDeals(order: NewHomeOrder, subscription: NewHomeSubscription, last: number, prize: number) {
  // Counted from the report, the visit is on day 1, the subscription on day 4, the signing on day
  // 10 and the sale on day 24, within the 14 and 28 days that `LASTS` grants.
  const termsAfter = (days: number) => ({ at: subscription.at + days * DAY, prize });
  const signing = signDeal(order, subscription, termsAfter(6));
  const registeredAt = signing.at + 5 * DAY;
  // Registration falls on about day 15, but an order that ends with its signing may be only 14
  // days old; it then stays unregistered.
  if (registeredAt < Date.now()) registerDeal(order, signing, registeredAt);
  if (last === 2) confirmSale(order, subscription, termsAfter(20));
}

/** Days that a course takes, by how far it goes. */
const LASTS = [0, 1, 3, 7, 14, 28];

function follow(order: NewHomeOrder, [report, look, subscribed, deal]: Course, around: Surroundings) {
  const { staffOnSite: by, random } = around;
  const { createdAt } = order;
  const decision = { by, name: '报备', at: createdAt + random.int(10, 50) * 60_000 };
  if (report === 0) return;
  // Giving a reason is what makes `decide` send the report back instead of passing it.
  if (report === 2) return decide(order, order, { ...decision, reason: random.pick(reasons) });
  if (report === 3) return makeInvalid(order, order, { ...decision, by: order.agent });
  decide(order, order, decision);
  if (random.chance(0.4)) {
    const at = createdAt + 2 * HOUR;
    order.followUps.push({ id: `${order.id}-f1`, at, author: order.agent, text: random.pick(notes) });
    addStep(order, { at, by: order.agent, action: '填写客源跟进' });
  }
  // Compared with undefined because 0 is a real state: [1, 0] has a take-look that waits, [1] has
  // none.
  if (look === undefined) return;
  const takeLook = addTakeLook(order, look, order.visitAt, around);
  if (subscribed === undefined) return;
  const subscription = addSubscription(order, takeLook, subscribed, order.visitAt + 3 * DAY, around);
  if (deal) addDeals(order, subscription, deal, random.pick([0, 2000, 5000]));
}

/** How many whole days ago an order of this course began; what still waits has begun lately, many a visit is to come. */
function ageOf(course: Course, random: Random) {
  const [report] = course;
  // A course with a sale is as long as one with only a signing, so it moves one place further: [1,
  // 1, 2, 1] needs 14 days, [1, 1, 2, 2] needs 28.
  const least = report === 0 ? 0 : LASTS[course.length + (course[3] === 2 ? 1 : 0)];
  // Such a report began yesterday, which puts the visit on today.
  const isExpected = course.length === 1 && report === 1 && random.chance(0.4);
  return isExpected || course.at(-1) === 0 ? least : random.int(least, 364);
}

/** The next day, while the project is open. */
const visitAfter = (at: number, random: Random) => new Date(at).setHours(24, 0, 0, 0) + random.int(18, 34) * (HOUR / 2);

/** Somebody who was there already; where there is none, one of the agent's own has been there for longer. */
function customerAt(customers: Customer[], at: number, random: Random) {
  const known = customers.filter(({ createdAt }) => createdAt < at);
  if (known.length) return random.pick(known);
  const own = customers.filter(({ refId }) => refId === ORIGIN.own);
  const customer = random.pick(own.length ? own : customers);
  // Changes the customer of the world itself, so that nobody is reported before he was known;
  // drafts made later see the new date.
  customer.createdAt = at - random.int(1, 40) * HOUR;
  return customer;
}

/** Reports of the last twelve months by every agent, today's among them. */
export function seedNewHomeOrders({ staff, customers, projects, today }: World): NewHomeOrder[] {
  // The pattern reads the first post of each person, so staff without posts would make this throw.
  const staffOnSite = staff.find(({ posts: [{ role }] }) => role === 'R') ?? staff[0];
  const negotiator = staff.find(({ posts: [{ role }] }) => role === 'BD') ?? staffOnSite;
  const byRegion = new Map<string, Project[]>();
  for (const project of projects.values()) {
    if (project.isWithdrawn || project.status < 3) continue;
    const { region } = project.area;
    byRegion.set(region, [...(byRegion.get(region) ?? []), project]);
  }
  // All drafts have to exist before the first order is made: numbers are given in order of time,
  // across agents.
  const drafts = staff
    .filter(({ posts: [{ role, storeId }] }) => role === 'A' && storeId)
    .flatMap((agent, place) => {
      const own = customers.filter(({ maintainerId, isInvalid }) => maintainerId === agent.id && !isInvalid);
      const offered = byRegion.get(agent.posts[0].region) ?? [];
      if (!own.length || !offered.length) return [];
      return Array.from({ length: place ? PER_AGENT : OF_EVERYDAY }, (_, index) => {
        const random = seeded(60_000 + place * 100 + index);
        // Each agent drafted here starts with a waiting report of today, since `ageOf` gives [0]
        // an age of 0.
        const course: Course = index === 0 ? [0] : place ? random.pick(usual) : every[index % every.length];
        const age = ageOf(course, random);
        const hour = random.int(9, 17) * HOUR + random.int(0, 59) * 60_000;
        // Shortly after midnight, going back up to 180 minutes could reach yesterday; the lower
        // bound keeps the report in today.
        const createdAt = age ? today - age * DAY + hour : Math.max(today, Date.now() - random.int(5, 180) * 60_000);
        return { agent, course, random, createdAt, offered, customer: customerAt(own, createdAt, random) };
      });
    })
    .sort((one, other) => one.createdAt - other.createdAt);

  const orders: NewHomeOrder[] = [];
  for (const { agent, course, random, createdAt, offered, customer } of drafts) {
    // The same customer is not reported twice to one project, whichever agent's draft comes later.
    const known = new Set(orders.filter((order) => order.customer === customer).map(({ project }) => project));
    const open = offered.filter((project) => project.startSaleAt < createdAt && !known.has(project));
    // A skipped draft leaves no gap in the numbers, as these follow `orders.length`.
    if (!open.length) continue;
    const order = createReport(orders.length, {
      agent,
      storeId: agent.posts[0].storeId,
      customer,
      createdAt,
      project: random.pick(open),
      visitAt: visitAfter(createdAt, random),
      remark: random.pick(remarks),
      channel: random.pick([0, 0, 0, 0, 1, 2]),
    });
    follow(order, course, { staffOnSite, negotiator, earlier: orders, random });
    orders.push(order);
  }
  // Built oldest first for the numbering, handed out newest first.
  return orders.reverse();
}
