// New homes: the one chain from report to sale. The functions beside it change it and add to its steps, and `partOf` gives a
// take-look, revisit or subscription that the user may read. `world.commissionStatements` gather a store's sales from it,
// `bonusOf` tells what a take-look earns its agent, `claimBonuses` claims it.

import { fail } from '../area';
import { type Customer, worksFor } from './customers';
import { seedNewHomeOrders } from './newHomeOrderSeed';
import { hasStayed } from './organization';
import type { Account } from './people';
import type { Project } from './projects';
import type { BonusClaim } from './takeLookBonuses';
import type { World } from './world';

/** 0 waits, 1 passed, 2 sent back, 3 invalid. */
type ReviewStatus = 0 | 1 | 2 | 3;

/** Reports, take-looks and revisits are decided alike. */
interface Reviewed {
  status: ReviewStatus;
  /** When it got its status, and why it was sent back or became invalid. */
  decidedAt?: number;
  reason?: string;
}

/** The customer has been at the project. */
export interface Visit extends Reviewed {
  id: string;
  at: number;
  createdAt: number;
  /** Of the signed sheet. */
  pictureIds: string[];
}

export interface NewHomeTakeLook extends Visit {
  revisits: Visit[];
  bonus?: BonusClaim;
}

/** Amounts in 元. */
export interface NewHomeSubscription {
  id: string;
  no: string;
  takeLookId: string;
  /** 0 waits, 1 sent back, 2 passed, 3 invalid, 5 being given back, 6 given back. */
  status: 0 | 1 | 2 | 3 | 5 | 6;
  decidedAt?: number;
  reason?: string;
  at: number;
  createdAt: number;
  money: number;
  commission: number;
  companyIncome: number;
  block: string;
  blockCell: string;
  floor: string;
  roomNumber: string;
  buildingArea: number;
  /** 0 the agreement, 1 the customer's identity, 2 the payment. */
  papers: { type: 0 | 1 | 2; pictureId: string }[];
  /** What staff writes about it at a computer. */
  notes: OrderFollowUp[];
}

/** A signing or a sale, as the developer tells of it. */
export interface NewHomeDeal {
  id: string;
  at: number;
  commission: number;
  prize: number;
  /** Of the signed paper. */
  pictureIds: string[];
}

/** The contract, on paper first; its registration with the authorities follows. */
export interface NewHomeSigning extends NewHomeDeal {
  contractNo: string;
  registration?: { no: string; at: number; pictureIds: string[] };
}

/** What somebody has done with an order, or what has happened by itself. */
export interface OrderStep {
  id: string;
  at: number;
  by?: Account;
  action: string;
  subscriptionNo?: string;
}

export interface OrderFollowUp {
  id: string;
  at: number;
  author: Account;
  text: string;
}

/** A customer reported to a new-home project, with all that followed. */
export interface NewHomeOrder extends Reviewed {
  id: string;
  no: string;
  project: Project;
  customer: Customer;
  agent: Account;
  /** Where the agent worked when he reported the customer. */
  storeId: string;
  /** 0 an agent, 1 linkage, 2 a live stream, 3 a distributor. */
  channel: number;
  createdAt: number;
  /** When the customer wants to be there. */
  visitAt: number;
  remark: string;
  /** What was entered into the fields that the project asks for, by their codes. */
  fields?: Record<string, string>;
  /** The newest last, as in all lists of an order. */
  takeLooks: NewHomeTakeLook[];
  subscriptions: NewHomeSubscription[];
  signing?: NewHomeSigning;
  sale?: NewHomeDeal;
  followUps: OrderFollowUp[];
  /** Every write adds a step. */
  steps: OrderStep[];
}

export const newestTakeLook = ({ takeLooks }: NewHomeOrder) => takeLooks.at(-1);

/** A take-look that waits or has passed; while there is one, no other is entered. */
export const liveTakeLook = ({ takeLooks }: NewHomeOrder) => takeLooks.find(({ status }) => status < 2);

/** A subscription that waits or has passed; while there is one, no other is entered. */
export const liveSubscription = ({ subscriptions }: NewHomeOrder) =>
  subscriptions.find(({ status }) => status === 0 || status === 2);

type Flat = Pick<NewHomeSubscription, 'block' | 'blockCell' | 'floor' | 'roomNumber'>;

/** One door, however it was typed in: "2幢1单元301室" is 2-1-301, and so is room 1 on floor 3. */
function doorOf({ block, blockCell, floor, roomNumber }: Flat) {
  const [building, unit, storey, room] = [block, blockCell, floor, roomNumber].map((text) =>
    text.replace(/[\s#号幢栋座楼单元层室房]/g, '').replace(/^0+(?=.)/, ''),
  );
  return [building, unit, room.length > 2 ? room : storey + room.padStart(2, '0')].join('-').toUpperCase();
}

/** Whether a flat of the project is somebody's already. */
export const isFlatTaken = (orders: NewHomeOrder[], project: Project, flat: Flat) =>
  orders.some((order) => {
    const subscription = order.project === project && liveSubscription(order);
    return subscription && doorOf(subscription) === doorOf(flat);
  });

export const subscriptionAfter = ({ subscriptions }: NewHomeOrder, { id }: NewHomeTakeLook) =>
  subscriptions.findLast(({ takeLookId }) => takeLookId === id);

type StepOf = Omit<OrderStep, 'id' | 'at'> & { at?: number };

export function addStep(order: NewHomeOrder, { at = Date.now(), ...step }: StepOf) {
  order.steps.push({ id: `${order.id}-${order.steps.length + 1}`, at, ...step });
}

interface NewReport {
  project: Project;
  customer: Customer;
  agent: Account;
  storeId: string;
  visitAt: number;
  remark?: string;
  fields?: Record<string, string>;
  channel?: number;
  createdAt?: number;
}

/** The report number `index`, as it is when it has just been entered. */
export function createReport(index: number, { createdAt = Date.now(), ...report }: NewReport): NewHomeOrder {
  const order: NewHomeOrder = {
    remark: '',
    channel: 0,
    ...report,
    id: String(500_001 + index),
    no: `BB${20_260_001 + index}`,
    createdAt,
    status: 0,
    takeLooks: [],
    subscriptions: [],
    followUps: [],
    steps: [],
  };
  addStep(order, { at: createdAt, by: report.agent, action: '提交报备' });
  return order;
}

/** The first has the order's number with its kind, later ones count on. */
const partId = ({ id }: NewHomeOrder, kind: 1 | 2, { length }: object[]) => `${id}${kind}${length || ''}`;

type Entered<Part, Given extends keyof Part> = Omit<Part, 'id' | 'status' | 'decidedAt' | 'reason' | Given>;

/** The agent has been at the project with the customer. */
export function enterTakeLook(order: NewHomeOrder, entered: Entered<NewHomeTakeLook, 'revisits'>) {
  const id = partId(order, 1, order.takeLooks);
  const takeLook: NewHomeTakeLook = { ...entered, id, status: 0, revisits: [] };
  order.takeLooks.push(takeLook);
  addStep(order, { at: takeLook.createdAt, by: order.agent, action: '提交带看' });
  return takeLook;
}

/** The customer has come once more. */
export function enterRevisit(order: NewHomeOrder, takeLook: NewHomeTakeLook, entered: Entered<Visit, never>) {
  const revisit: Visit = { ...entered, id: `${takeLook.id}-${takeLook.revisits.length + 1}`, status: 0 };
  takeLook.revisits.push(revisit);
  addStep(order, { at: revisit.createdAt, by: order.agent, action: '提交复访' });
  return revisit;
}

/** The customer buys after a take-look. */
export function enterSubscription(order: NewHomeOrder, entered: Entered<NewHomeSubscription, 'no' | 'notes'>) {
  const id = partId(order, 2, order.subscriptions);
  const subscription: NewHomeSubscription = { ...entered, id, no: `RG${id}`, status: 0, notes: [] };
  order.subscriptions.push(subscription);
  const { createdAt: at, no: subscriptionNo } = subscription;
  addStep(order, { at, by: order.agent, action: '提交认购', subscriptionNo });
  return subscription;
}

/** Passes what waits, or sends it back for a reason. */
export function decide(
  order: NewHomeOrder,
  what: Reviewed,
  { by, reason, name, at = Date.now() }: { by: Account; reason?: string; name: string; at?: number },
) {
  if (what.status !== 0) fail(`该${name}单已审核，请刷新后查看`);
  Object.assign(what, { status: reason === undefined ? 1 : 2, decidedAt: at, reason });
  addStep(order, { at, by, action: reason === undefined ? `${name}审核通过` : `${name}驳回：${reason}` });
}

/** Without a person it has become invalid by itself, for a reason. */
export function makeInvalid(
  order: NewHomeOrder,
  what: Reviewed | NewHomeSubscription,
  { by, reason = '', name, at = Date.now() }: { by?: Account; reason?: string; name: string; at?: number },
) {
  Object.assign(what, { status: 3, decidedAt: at, reason });
  const subscriptionNo = order.subscriptions.find((each) => each === what)?.no;
  addStep(order, { at, by, action: `${name}单无效${reason && `：${reason}`}`, subscriptionNo });
}

/** Its agent gives up the customer, or leaves; what is being bought, or has been, goes on. */
export function endReport(order: NewHomeOrder, reason: string) {
  if (order.status < 2 && !liveSubscription(order)) makeInvalid(order, order, { name: '报备', reason });
}

/** Its agent has left, and works elsewhere if he has come back. */
export const isAbandoned = ({ agent, project, createdAt }: NewHomeOrder) =>
  agent.employment === 'gone' || !hasStayed(agent, project.area.region, createdAt);

/** Its agent has given up the customer, or was his partner. */
export const isWithOthers = ({ customer, agent }: NewHomeOrder) => customer.isInvalid || !worksFor(customer, agent.id);

/** It has come to nothing, or its agent has left, and others look after the customer. */
export const isPast = (order: NewHomeOrder) => isAbandoned(order) || (order.status > 1 && isWithOthers(order));

/** Nothing is being bought any more: an agent who has left meanwhile keeps no report on the customer. */
function endAbandoned(order: NewHomeOrder) {
  if (isAbandoned(order)) endReport(order, '经纪人已离职');
}

/** The agent takes back what he has entered. */
export function takeBackSubscription(order: NewHomeOrder, subscription: NewHomeSubscription, at?: number) {
  makeInvalid(order, subscription, { by: order.agent, name: '认购', at });
  endAbandoned(order);
}

/** As `decide`, by the states of subscriptions. */
export function decideSubscription(
  order: NewHomeOrder,
  subscription: NewHomeSubscription,
  { by, reason, at = Date.now() }: { by: Account; reason?: string; at?: number },
) {
  if (subscription.status !== 0) fail('该认购单已审核，请刷新后查看');
  Object.assign(subscription, { status: reason === undefined ? 2 : 1, decidedAt: at, reason });
  const action = reason === undefined ? '认购审核通过' : `认购驳回：${reason}`;
  addStep(order, { at, by, action, subscriptionNo: subscription.no });
  endAbandoned(order);
}

/** The newest first. */
export const createNewHomeOrders = (world: World): NewHomeOrder[] => seedNewHomeOrders(world);
