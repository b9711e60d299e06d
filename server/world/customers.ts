// Customers with their demands, leads, take-looks and invitations. `worksFor` tells who works for one, `dealKindsOf` what he has
// signed; a colleague joins through `invitations.ts`. Those whom live streams hand over are in `pushedCustomers.ts`.

import { ORIGIN } from '@/core/customerOrigins';
import type { MoreInformation, TakeLookResult } from '@/services/customerRecords';
import { fail } from '../area';
import type { LinkagePartner } from './linkagePartners';
import { namedCustomer } from './messageTexts';
import { endReport } from './newHomeOrders';
import type { Account, User } from './people';
import { leaderOfStore } from './staffRights';
import { storeOf } from './stores';
import { tell } from './tell';
import type { World } from './world';

export type Range = [from: number, to: number];

/** Of somebody who has named no range. */
export const ANY: Readonly<Range> = [0, Number.POSITIVE_INFINITY];

/** Codes as the forms offer them: decoration, floor and orientation of `MULSELECTLIST`. */
export interface AnyDemand {
  /** 万 for a purchase, 元 a month for a rent. */
  price: Range;
  area: Range;
  rooms: Range;
  tradeAreaIds: string[];
  decorations: number[];
  floors: number[];
  faces: number[];
  buildingAges?: number[];
}

export interface TradeDemand extends AnyDemand {
  /** A code of `purchasePurposes`. */
  purpose?: number;
  /** A code of `purchaseCycleData`. */
  purchaseCycle?: number;
  usage: string;
  paymentMode: string;
  /** 万 at the purchase, 元 a month afterwards. */
  firstPay?: Range;
  monthlyPay?: Range;
}

export interface RentDemand extends AnyDemand {
  /** 1 整租, 2 合租, 3 不限 */
  rentMode?: number;
  /** The position in `maintenance.payment`. */
  paymentMode?: number;
  rentTime: string;
  checkInDate: string;
}

export interface NewHomeDemand extends AnyDemand {
  purpose?: number;
  /** 1 不限, 2 期房, 3 现房 */
  checkoutType?: number;
  /** A code that counts from 1 in the order of the form's list. */
  paymentMode?: number;
  /** A code of `propertyTypes`. */
  propertyType?: number;
}

/** Under the codes by which requests name them. */
export interface Demands {
  1?: TradeDemand;
  2?: RentDemand;
  3?: NewHomeDemand;
}
export type DemandKind = keyof Demands;
export const DEMAND_KINDS: DemandKind[] = [1, 2, 3];

/** What an agent noted about a customer or a lead. */
export interface Note {
  at: number;
  authorId: string;
  text: string;
}

/** Somebody who wants to buy or rent: one record for all areas. */
export interface Customer {
  id: string;
  /** The number people quote, such as KY1204817. */
  no: string;
  region: string;
  refId: number;
  name: string;
  sex: '男' | '女';
  /** The one to call first. */
  phones: string[];
  weChatNo: string;
  /** Stars, 1 to 3. */
  wishes: number;
  /** A code of `customerGrades`. */
  grade: number;
  /** A code of `customerSourceData`. */
  source?: number;
  /** A code of `propertyData`. */
  property?: number;
  decides: boolean;
  remark: string;
  more?: Omit<MoreInformation, 'remark'>;
  demands: Demands;
  createdAt: number;
  /** Absent while the customer waits in the pool. */
  maintainerId?: string;
  /** The first one, where another agent looks after him now. */
  enteredBy?: string;
  /** In which his maintainer has taken him on, whatever post that one works in today. */
  storeId?: string;
  /** Works for the customer too, for a share in per cent. */
  partner?: { id: string; rate: number };
  /** Who outside the network has brought the customer. */
  linkagePartner?: LinkagePartner;
  /** The newest first. */
  followUps: Note[];
  /** What the agent had to say about somebody from a live stream, once. */
  feedback?: Note;
  isInvalid: boolean;
}

/** An agent has shown houses to a customer. */
export interface TakeLook {
  id: string;
  customerId: string;
  agentId: string;
  from: number;
  to: number;
  conclusion: string;
  /** A colleague who came along. */
  companionId?: string;
  houses: ShownHouse[];
  isInvalid?: boolean;
}

/** `feedback` is 0 interested, 1 thinks it over, 2 not content. */
export type ShownHouse = { id: string; feedback: number } & Partial<Omit<TakeLookResult, 'houseId'>>;

/** A partner's hint at a customer, which its agent has to prove. */
export interface Lead {
  id: string;
  /** The partner's own, or who goes on with it since that one has left. */
  agentId: string;
  /** By which its memos are kept: the customer it has become or may become. */
  sourceId: string;
  partner: LinkagePartner;
  text: string;
  pushedAt: number;
  deadline?: number;
  /** 0 to be proven, 1 being proven, 2 proven, 3 too late. */
  state: 0 | 1 | 2 | 3;
  /** The newest first. */
  memos: Note[];
}

export const POOL_STATUS = { waiting: 1, allocated: 2, tooLate: 3 } as const;

/** A customer's place in the pool of a store. */
export interface PoolEntry {
  id: string;
  customerId: string;
  storeId: string;
  status: number;
  channel?: number;
  remark: string;
  pushedBy?: string;
  allocation?: { agentId: string; assignerId: string; at: number };
  /** The agent had the same person among his customers before. */
  boundCustomerId?: string;
}

/** An agent has asked a colleague to work for one of his customers too. */
export interface Invitation {
  id: string;
  customerId: string;
  inviterId: string;
  inviteeId: string;
  /** The colleague's share, in per cent. */
  rate: number;
  sentAt: number;
  /** 0 waits, 1 accepted, 2 rejected, 3 too late. */
  status: 0 | 1 | 2 | 3;
  isSeen: boolean;
}

/** Who may call a customer and sees the whole numbers. */
export const worksFor = (customer: Customer, userId: string) =>
  customer.maintainerId === userId || customer.partner?.id === userId;

export const lastFollowUp = ({ followUps }: Customer): Note | undefined => followUps[0];

export const leadState = ({ state, deadline }: Lead, now = Date.now()) =>
  state === 0 && deadline !== undefined && deadline <= now ? 3 : state;

export function writeMemo(lead: Lead, author: Account, text: string) {
  if (leadState(lead) > 1) fail('线索已结束验真');
  lead.state = 1;
  lead.memos.unshift({ at: Date.now(), authorId: author.id, text });
}

/** Who sees a number masked finds it by all its digits alone, or he would work out the rest by searching. */
export const isPhoneFound = (phones: string[], text: string, isShown: boolean) =>
  phones.some((phone) => (isShown ? phone.includes(text) : phone === text));

interface Pool {
  customers: Customer[];
  customerPool: PoolEntry[];
}

export const customerIn = ({ customers }: Pick<Pool, 'customers'>, id: unknown) =>
  customers.find((customer) => customer.id === String(id));

type Entered = Omit<Customer, 'id' | 'no' | 'refId' | 'createdAt' | 'followUps' | 'isInvalid'>;

/** Somebody new, whom his agent has entered himself. */
export function enterCustomer({ customers }: Pick<Pool, 'customers'>, entered: Entered): Customer {
  const number = customers.length;
  const customer: Customer = {
    ...entered,
    id: String(900_000 + number),
    no: `KY${10_000_000 + number}`,
    refId: ORIGIN.own,
    createdAt: Date.now(),
    followUps: [],
    isInvalid: false,
  };
  customers.push(customer);
  return customer;
}

/** The user's own customer under that number. */
export const customerUnder = ({ customers }: Pick<Pool, 'customers'>, phone: string, { id }: Account) =>
  customers.find((customer) => !customer.isInvalid && worksFor(customer, id) && customer.phones.includes(phone));

/** A customer whom the user works for. */
export function ownCustomer(pool: Pick<Pool, 'customers'>, id: unknown, { id: userId }: Account): Customer {
  const customer = customerIn(pool, id);
  if (!customer || customer.isInvalid) return fail('客源已无效');
  return worksFor(customer, userId) ? customer : fail('暂无权限');
}

/** Colleagues of the store may open him too, but not read his numbers. */
function isOpenTo(office: Pool, customer: Customer, { id: userId, storeId }: User) {
  return (
    worksFor(customer, userId) ||
    (customer.maintainerId !== undefined && customer.storeId === storeId) ||
    office.customerPool.some((entry) => entry.customerId === customer.id && entry.storeId === storeId)
  );
}

/** A customer whom the user may read about; nothing once he is invalid. */
export function findCustomer(office: Pool, id: unknown, user: User): Customer | undefined {
  const customer = customerIn(office, id);
  if (!customer || customer.isInvalid) return;
  return isOpenTo(office, customer, user) ? customer : fail('暂无权限');
}

export const readableCustomer = (office: Pool, id: unknown, user: User) =>
  findCustomer(office, id, user) ?? fail('客源已无效');

/** How he has reached the network, whoever has given him up since. */
export const firstEntry = ({ customerPool }: Pick<Pool, 'customerPool'>, { id }: Customer) =>
  customerPool.findLast(({ customerId }) => customerId === id);

/** The channel of a pool's entry that a live stream has brought. */
export const LIVE_STREAM = 1061;

/** A customer whom only his maintainer changes. */
export function maintainedCustomer(pool: Pick<Pool, 'customers'>, id: unknown, { id: userId }: Account): Customer {
  const customer = customerIn(pool, id);
  if (!customer || customer.isInvalid) return fail('客源已无效');
  return customer.maintainerId === userId ? customer : fail('暂无权限');
}

/** Whoever has the same person among his customers already goes on with that record. */
function bind(
  { pushedCustomers }: Pick<World, 'pushedCustomers'>,
  entry: PoolEntry,
  waiting: Customer,
  known: Customer,
) {
  waiting.isInvalid = true;
  entry.customerId = known.id;
  entry.boundCustomerId = known.id;
  for (const push of pushedCustomers) {
    if (push.customer !== waiting) continue;
    push.customer = known;
    push.earlier = [waiting, ...(push.earlier ?? [])];
    known.feedback ??= waiting.feedback;
  }
  return known;
}

/** Gives a waiting customer of the pool to an agent of the store; who worked for him before does so no more. */
export function allocate(
  pool: Pool & Pick<World, 'pushedCustomers'>,
  entry: PoolEntry,
  agent: Account,
  assigner: Account,
) {
  const customer = customerIn(pool, entry.customerId);
  if (!customer || entry.status !== POOL_STATUS.waiting) return fail('该客源已分配，请刷新后查看');
  entry.status = POOL_STATUS.allocated;
  entry.allocation = { agentId: agent.id, assignerId: assigner.id, at: Date.now() };
  const [known] = customer.phones.flatMap((phone) => customerUnder(pool, phone, agent) ?? []);
  if (known) return bind(pool, entry, customer, known);
  customer.enteredBy ??= customer.maintainerId;
  Object.assign(customer, { maintainerId: agent.id, storeId: entry.storeId, partner: undefined, isInvalid: false });
  return customer;
}

/**
 * Who is of no use any more leaves his agents' lists and waits in the pool of their store for another one. Whoever gives
 * him up ends his own reports, unless the customer has bought: that may still have to be entered.
 */
export function markInvalid(world: World, customer: Customer, by: Account, remark: string, hasBought = false) {
  const { name } = by;
  if (customer.isInvalid) fail('客源已无效');
  customer.isInvalid = true;
  const content = `${name}已将您参与维护的客户${namedCustomer(customer)}设为无效。`;
  tell(world, [customer.maintainerId, customer.partner?.id], '客源', { title: '客户已无效', content }, by);
  const { customerPool, customerInvitations, newHomeOrders, pushedCustomers } = world;
  for (const order of newHomeOrders) {
    if (order.customer === customer && order.agent === by && !hasBought) endReport(order, remark);
  }
  for (const invitation of customerInvitations) {
    if (invitation.customerId === customer.id && invitation.status === 0) invitation.status = 3;
  }
  const isPushed = pushedCustomers.some((push) => push.customer === customer);
  customerPool.unshift({
    id: `pool-${customer.id}-${customerPool.length}`,
    customerId: customer.id,
    storeId: customer.storeId ?? '',
    status: POOL_STATUS.waiting,
    channel: firstEntry(world, customer)?.channel ?? (isPushed ? LIVE_STREAM : undefined),
    pushedBy: name,
    remark,
  });
}

/** Whoever leads the store has to find another agent for customers that wait in its pool. */
export function tellOfPool(world: World, storeId: string | undefined, reason: string, by?: Account) {
  const store = storeOf(storeId ?? '');
  const content = `${reason}，请重新分配，入口：客源 › 客源池。`;
  tell(
    world,
    [store && leaderOfStore(world, store)],
    '客源',
    { title: '客源待分配', content, region: store?.region },
    by,
  );
}
