// Who did and earned what, counted from the records at each request (`sumsBy`, `sumOf`, `earningsBy`, `dealsIn`). A new kind of
// record that counts is a line here. `housesBy` tells what stores have on offer, `figurePeriods` the days of a period and of
// the one before, `figureRights` who sees whose.

import type { CityArea } from './city';
import { commissionPartsOf } from './commission';
import { type Contract, feeOf, hasFailed, timeOfStep } from './contracts';
import type { Span } from './figurePeriods';
import { paperState } from './housePapers';
import { DAY, type HouseKind, takenOnOf } from './houses';
import { anchorOf, type LiveStream, liveStreams } from './liveStreams';
import { newHomeParts } from './newHomeCounts';
import type { NewHomeOrder, NewHomeSubscription } from './newHomeOrders';
import { daysOfJob, jobsOf, postAt } from './organization';
import { callsByDay, DAYS_ON_RECORD } from './ownerLooks';
import type { Account } from './people';
import { notesOf, recordsOfPushed } from './pushedCustomers';
import { roleOf } from './roles';
import { isDropped, isOver } from './surveys';
import type { World } from './world';

/**
 * What is counted of somebody's work, day by day, amounts in cents. GMV is what his customers paid and the fee what the
 * network is owed for it; commission is his share of the fees of all deals that he has a part in.
 */
const figures = {
  house: ['added', 'customers', 'looks', 'signed', 'maintained', 'entrusts', 'keys', 'surveys', 'vips', 'calls'],
  customer: ['added', 'followUps', 'looks'],
  /** What came from outside is part of the rest. */
  newHome: ['reports', 'looks', 'subscriptions', 'signed', 'outsideGmv', 'outsideCommission'],
  money: ['commission', 'gmv', 'fee'],
  /** Of an anchor; `time` in milliseconds. */
  live: ['time', 'customers', 'followUps', 'tradeLooks', 'newHomeLooks', 'subscriptions', 'sales', 'deals', 'fee'],
} as const;

type HouseFigure = (typeof figures)['house' | 'money'][number];
type NewHomeFigure = (typeof figures)['newHome' | 'money'][number];

export type Figure =
  | `${HouseKind}.${HouseFigure}`
  | `customer.${(typeof figures)['customer'][number]}`
  | `newHome.${NewHomeFigure}`
  | `live.${(typeof figures)['live'][number]}`;

export type Sums = Record<Figure, number>;

const names: Figure[] = [
  ...(['trade', 'rent'] as const).flatMap((kind) =>
    [...figures.house, ...figures.money].map((name) => `${kind}.${name}` as const),
  ),
  ...figures.customer.map((name) => `customer.${name}` as const),
  ...[...figures.newHome, ...figures.money].map((name) => `newHome.${name}` as const),
  ...figures.live.map((name) => `live.${name}` as const),
];

export const noFigures = () => Object.fromEntries(names.map((name) => [name, 0])) as Sums;

/** Of all business. */
export const commissionOf = (sums: Sums) =>
  sums['trade.commission'] + sums['rent.commission'] + sums['newHome.commission'];
export const gmvOf = (sums: Sums) => sums['trade.gmv'] + sums['rent.gmv'] + sums['newHome.gmv'];

interface DealFacts {
  at: number;
  /** The city of what was sold or let. */
  region: string;
  agent: Account;
  /** For which he has made it. */
  storeId: string;
  /** What the customer pays for the home, of a rental for a year; in cents. */
  gmv: number;
  /** All that the network is owed for it, in cents; the shares of partners outside are part of it. */
  commission: number;
}

/** A home that was sold or let, on the day it was signed, or a new one on the day of its subscription. */
export type SignedDeal = DealFacts &
  (
    | { kind: HouseKind; contract: Contract }
    | { kind: 'newHome'; order: NewHomeOrder; subscription: NewHomeSubscription }
  );

/** Linkage partners and distributors, who bring customers from outside the network. */
const outsideChannels = [1, 3];
export const isFromOutside = (deal: SignedDeal) =>
  deal.kind === 'newHome' && outsideChannels.includes(deal.order.channel);

const PASSED = 2;

/** What was signed and still holds. */
function* dealsOf({ contracts, newHomeOrders }: World): Generator<SignedDeal> {
  for (const contract of contracts) {
    const at = timeOfStep(contract, 'signed');
    if (contract.kind === 'deposit' || at === undefined || hasFailed(contract)) continue;
    const { agent, storeId, price } = contract;
    const isSale = contract.kind === 'sale';
    yield {
      kind: isSale ? 'trade' : 'rent',
      at,
      region: contract.house.community.area.region,
      agent,
      storeId,
      gmv: isSale ? price : price * 12,
      commission: feeOf(contract),
      contract,
    };
  }
  for (const order of newHomeOrders) {
    const { region } = order.project.area;
    for (const subscription of order.subscriptions) {
      if (subscription.status !== PASSED) continue;
      const { at, money, commission } = subscription;
      const { agent, storeId } = order;
      const facts = { at, region, agent, storeId, gmv: money * 100, commission: commission * 100 };
      yield { kind: 'newHome', ...facts, order, subscription };
    }
  }
}

export const dealsIn = (world: World, { from, to }: Span) =>
  [...dealsOf(world)].filter(({ at }) => at >= from && at < to);

/** Where something was done: the city, and of a deal the store on its record. */
type Place = Pick<CityArea, 'region'> & { storeId?: string };

/** Somebody did or earned something then. */
type Count = (personId: string | undefined, place: Place, figure: Figure, at: number, amount?: number) => void;

/** Performance counts in whole hundreds of 元: boards show it in 万元 with two decimals, and rows add up to their total. */
export const inSteps = (cents: number) => Math.round(cents / 10_000) * 10_000;

/** Everybody who has a part in a deal earns his share; what rounding leaves over is the agent's. */
function countDeals(world: World, count: Count) {
  const people = new Map(world.people.map((person) => [person.id, person]));
  const accountById = (id: string) => people.get(id);
  for (const deal of dealsOf(world)) {
    const { kind, at, agent, gmv, commission } = deal;
    const countForAgent = (figure: Figure, amount?: number) => count(agent.id, deal, figure, at, amount);
    countForAgent(`${kind}.signed`);
    countForAgent(`${kind}.gmv`, inSteps(gmv));
    countForAgent(`${kind}.fee`, inSteps(commission));
    if (isFromOutside(deal)) {
      countForAgent('newHome.outsideGmv', inSteps(gmv));
      countForAgent('newHome.outsideCommission', inSteps(commission));
    }
    let rest = inSteps(commission);
    if (deal.kind !== 'newHome') {
      const { area } = deal.contract.house.community;
      for (const { role, person, rate } of commissionPartsOf(deal.contract, { accountById })) {
        if (role === 'agent') continue;
        const share = inSteps((commission * rate) / 100);
        rest -= share;
        if (role !== 'partner') count(person.id, area, `${kind}.commission`, at, share);
      }
    }
    countForAgent(`${kind}.commission`, rest);
  }
}

function countHouses({ houses, surveys }: World, count: Count) {
  for (const house of houses.values()) {
    const { kind, roles, createdAt, community } = house;
    count(roles.discoverer, community.area, `${kind}.added`, createdAt);
    for (const { by, at } of takenOnOf(house)) count(by, community.area, `${kind}.maintained`, at);
  }
  for (const order of surveys.all) {
    const { booker, house, startsAt } = order;
    const isDone = isOver(order) && !isDropped(order);
    if (isDone) count(booker.id, house.community.area, `${house.kind}.surveys`, startsAt);
  }
}

const DAYS_WITH_CALLS = 60;

/** Agents call owners every day that they work here; of earlier days there are no records, so those calls are drawn. */
function countCalls({ people, today, ownerLooks }: World, count: Count) {
  for (const { caller, house, at } of ownerLooks.calls) {
    count(caller.id, house.community.area, `${house.kind}.calls`, at);
  }
  for (const agent of people) {
    const jobs = agent.employment === 'joining' ? [] : jobsOf(agent);
    const times = jobs
      .filter(({ posts: [first] }) => roleOf(first.roleNum).role === 'A')
      .map((job) => ({ post: job.posts[0], ...daysOfJob(job) }));
    if (!times.length) continue;
    for (const { day, trade, rent } of callsByDay(agent, DAYS_WITH_CALLS)) {
      const at = today - day * DAY;
      const post = times.find(({ from, until }) => at >= from && at < until)?.post;
      if (!post || day <= DAYS_ON_RECORD) continue;
      count(agent.id, post, 'trade.calls', at, trade);
      count(agent.id, post, 'rent.calls', at, rent);
    }
  }
}

const papers = { entrust: 'entrusts', key: 'keys', vip: 'vips' } as const;

function countPapers({ housePapers }: World, count: Count) {
  for (const paper of housePapers.all) {
    const { kind, house, holder, filedAt } = paper;
    if (kind !== 'entrust' && kind !== 'key' && kind !== 'vip') continue;
    if (paperState(paper) !== 'rejected')
      count(holder.id, house.community.area, `${house.kind}.${papers[kind]}`, filedAt);
  }
}

function countCustomers({ customers, takeLooks, houses }: World, count: Count) {
  const cityOf = new Map<string, Place>();
  for (const { id, region, maintainerId, enteredBy = maintainerId, createdAt, demands, followUps } of customers) {
    const city = { region };
    cityOf.set(id, city);
    count(enteredBy, city, 'customer.added', createdAt);
    if (demands[1]) count(enteredBy, city, 'trade.customers', createdAt);
    if (demands[2]) count(enteredBy, city, 'rent.customers', createdAt);
    for (const { authorId, at } of followUps) count(authorId, city, 'customer.followUps', at);
  }
  for (const { isInvalid, customerId, agentId, from, houses: shown } of takeLooks) {
    const city = cityOf.get(customerId);
    if (isInvalid || !city) continue;
    count(agentId, city, 'customer.looks', from);
    const kinds = new Set(shown.map(({ id }) => houses.get(id)?.kind));
    for (const kind of kinds) if (kind) count(agentId, city, `${kind}.looks`, from);
  }
}

const newHomes = [
  ['report', 'reports'],
  ['takeLook', 'looks'],
  ['subscription', 'subscriptions'],
] as const;

/** As the operations report counts them, whatever became of them. */
function countNewHomes({ newHomeOrders }: World, count: Count) {
  for (const order of newHomeOrders) {
    const { agent, storeId, project } = order;
    const place = { region: project.area.region, storeId };
    for (const [kind, figure] of newHomes) {
      for (const { at } of newHomeParts(order, kind)) count(agent.id, place, `newHome.${figure}`, at);
    }
  }
}

/** Streams belong to the network. */
const EVERYWHERE: Place = { region: '', storeId: '' };

/** What the customers of an anchor's pushes have led to since, and how long he has been on air by now. */
function countLiveStreams(world: World, count: Count) {
  const now = Date.now();
  const countFor = (stream: LiveStream, figure: Figure, at: number, amount?: number) =>
    count(anchorOf(stream).id, EVERYWHERE, figure, at, amount);
  for (const stream of liveStreams(world)) {
    const { startsAt, endsAt } = stream;
    if (startsAt < now) countFor(stream, 'live.time', startsAt, Math.min(endsAt, now) - startsAt);
  }

  const pushOf = new Map(
    world.pushedCustomers.flatMap((push) => recordsOfPushed(push).map(({ id }) => [id, push] as const)),
  );
  const countSince = (customerId: string, figure: Figure, at: number, amount?: number) => {
    const push = pushOf.get(customerId);
    if (push && at >= push.pushedAt) countFor(push.stream, figure, at, amount);
  };
  for (const push of world.pushedCustomers) {
    countSince(push.customer.id, 'live.customers', push.pushedAt);
    for (const { at } of notesOf(push)) countSince(push.customer.id, 'live.followUps', at);
  }
  for (const { isInvalid, customerId, from, houses } of world.takeLooks) {
    const isTrade = !isInvalid && houses.some(({ id }) => world.houses.get(id)?.kind === 'trade');
    if (isTrade) countSince(customerId, 'live.tradeLooks', from);
  }
  for (const { customer, takeLooks } of world.newHomeOrders) {
    for (const { at } of takeLooks) countSince(customer.id, 'live.newHomeLooks', at);
  }
  for (const deal of dealsOf(world)) {
    const { id } = deal.kind === 'newHome' ? deal.order.customer : deal.contract.customer;
    if (deal.kind === 'newHome') countSince(id, 'live.subscriptions', deal.at);
    if (deal.kind === 'trade') countSince(id, 'live.sales', deal.at);
    countSince(id, 'live.deals', deal.at);
    countSince(id, 'live.fee', deal.at, deal.commission);
  }
}

const earnings = [countDeals, countNewHomes];
const everything = [...earnings, countHouses, countCalls, countPapers, countCustomers];

/** Who did something, where, and for which store, whatever he does today. */
export interface Work {
  person: Account;
  /** The city. */
  region: string;
  /** Empty for the work of the office. */
  storeId: string;
  at: number;
}

/** What somebody's work belongs to, such as his store, or the month in which he did it. */
type PartOf<Part> = (work: Work) => Part | undefined;

/**
 * The sums of a period by the part that each work belongs to; where there is none, it counts nowhere. Counted anew from the
 * records each time, which takes some milliseconds, so that what somebody enters is there at once.
 */
export function sumsBy<Part>(world: World, { from, to }: Span, partOf: PartOf<Part>, sources = everything) {
  const people = new Map(world.people.map((person) => [person.id, person]));
  const sums = new Map<Part, Sums>();
  const count: Count = (personId, place, figure, at, amount = 1) => {
    const person = at >= from && at < to && personId ? people.get(personId) : undefined;
    if (!person) return;
    const { region, storeId = postAt(person, region, at)?.storeId ?? '' } = place;
    const part = partOf({ person, region, storeId, at });
    if (part === undefined) return;
    const sum = sums.get(part) ?? noFigures();
    sum[figure] += amount;
    sums.set(part, sum);
  };
  for (const source of sources) source(world, count);
  return sums;
}

/** The same of deals and new homes alone, which is sooner counted. */
export const earningsBy = <Part>(world: World, span: Span, partOf: PartOf<Part>) =>
  sumsBy(world, span, partOf, earnings);

/** What each anchor has done and brought, by his id; no other board counts it. */
export const liveFiguresBy = (world: World, span: Span) =>
  sumsBy(world, span, ({ person }) => person.id, [countLiveStreams]);

/** Of all work that counts. */
export const sumOf = (world: World, span: Span, counts: (work: Work) => boolean): Sums =>
  sumsBy(world, span, (work) => (counts(work) ? 'all' : undefined)).get('all') ?? noFigures();
