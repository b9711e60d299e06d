import dayjs from 'dayjs';
import { fail } from '../area';
import { type Account, worksHere } from './people';
import { ownsStoreOf } from './staffRights';
import type { Store } from './stores';

/** In cents. */
const QUOTA_PRICE = 19_990;
const MINUTE_PRICE = 15;

/** How a movement was paid. */
export const PAID_BY = { alipay: 1, balance: 2, gift: 4 } as const;

/** Quotas that were bought together; each lets one person call, for a year from then. */
export interface QuotaPurchase {
  id: string;
  count: number;
  at: number;
  holders: Account[];
}

export interface Movement {
  id: string;
  at: number;
  by: Account;
  /** In cents; below 0 where it was spent. */
  amount: number;
  payType: (typeof PAID_BY)[keyof typeof PAID_BY];
  /** What was spent on a call, which took so many seconds. */
  seconds?: number;
  /** The same for quotas. */
  purchase?: QuotaPurchase;
}

const QUOTA_STEP = { bought: 1, opened: 2, moved: 3, closed: 4 } as const;

interface QuotaStep {
  type: (typeof QUOTA_STEP)[keyof typeof QUOTA_STEP];
  at: number;
  by: Account;
  purchase: QuotaPurchase;
  agent?: Account;
  newAgent?: Account;
}

export const endOf = ({ at }: QuotaPurchase) => dayjs(at).add(1, 'year').valueOf();

const sum = (movements: Movement[]) => movements.reduce((total, { amount }) => total + amount, 0);

/** What a store has paid in for its calls, what it spends, and who may call. */
export class CallAccount {
  /** Movements, purchases and steps: the oldest first. */
  readonly movements: Movement[] = [];
  readonly purchases: QuotaPurchase[] = [];
  readonly steps: QuotaStep[] = [];
  readonly quotaPrice = QUOTA_PRICE;

  constructor(
    readonly store: Store,
    private readonly people: Account[],
  ) {}

  /** Also those who work at another post just now. */
  get agents() {
    return this.people.filter(
      (person) => worksHere(person) && person.posts.some(({ storeId }) => storeId === this.store.id),
    );
  }

  agent(id: unknown) {
    return this.agents.find((person) => person.id === id) ?? fail('该经纪人不在本门店');
  }

  get balance() {
    return sum(this.movements);
  }
  get paidIn() {
    return sum(this.movements.filter(({ amount }) => amount > 0));
  }
  get spentOnCalls() {
    return -sum(this.movements.filter(({ seconds }) => seconds !== undefined));
  }

  /** Those that hold today. */
  get quotas() {
    return this.purchases.filter((purchase) => endOf(purchase) > Date.now());
  }

  /** Whoever has left the store has left his quota there. */
  private holdersOf({ holders }: QuotaPurchase) {
    const { agents } = this;
    return holders.filter((holder) => agents.includes(holder));
  }
  freeIn(purchase: QuotaPurchase) {
    return purchase.count - this.holdersOf(purchase).length;
  }
  get inUse() {
    return this.quotas.reduce((total, purchase) => total + this.holdersOf(purchase).length, 0);
  }
  get total() {
    return this.quotas.reduce((total, { count }) => total + count, 0);
  }
  quotaOf(person: Account) {
    return this.quotas.find((purchase) => this.holdersOf(purchase).includes(person));
  }

  private move(movement: Omit<Movement, 'id'>) {
    this.movements.push({ id: `${this.store.id}-${this.movements.length + 1}`, ...movement });
  }

  payIn(cents: number, by: Account, { at = Date.now(), payType = PAID_BY.alipay as Movement['payType'] } = {}) {
    this.move({ at, by, amount: cents, payType });
  }

  buyQuotas(count: number, by: Account, at = Date.now()) {
    const price = count * QUOTA_PRICE;
    if (price > this.balance) fail('门店余额不足，请先充值');
    const purchase = { id: `${this.store.id}-quota-${this.purchases.length + 1}`, count, at, holders: [] };
    this.purchases.push(purchase);
    this.move({ at, by, amount: -price, payType: PAID_BY.balance, purchase });
    this.steps.push({ type: QUOTA_STEP.bought, at, by, purchase });
    return purchase;
  }

  private give(purchase: QuotaPurchase, agent: Account) {
    purchase.holders = [...this.holdersOf(purchase), agent];
  }

  openQuota(purchase: QuotaPurchase, agent: Account, by: Account, at = Date.now()) {
    if (this.quotaOf(agent)) fail('该经纪人已有配额');
    if (this.freeIn(purchase) < 1) fail('暂无可用配额');
    this.give(purchase, agent);
    this.steps.push({ type: QUOTA_STEP.opened, at, by, purchase, agent });
  }

  closeQuota(agent: Account, by: Account) {
    const purchase = this.quotaOf(agent) ?? fail('该经纪人暂无配额');
    purchase.holders = purchase.holders.filter((holder) => holder !== agent);
    this.steps.push({ type: QUOTA_STEP.closed, at: Date.now(), by, purchase, agent });
  }

  moveQuota(agent: Account, newAgent: Account, by: Account) {
    const purchase = this.quotaOf(agent) ?? fail('该经纪人暂无配额');
    if (this.quotaOf(newAgent)) fail('该经纪人已有配额');
    purchase.holders = purchase.holders.filter((holder) => holder !== agent);
    this.give(purchase, newAgent);
    this.steps.push({ type: QUOTA_STEP.moved, at: Date.now(), by, purchase, agent, newAgent });
  }

  /** For how long the balance lets somebody talk; nobody may call without a quota. */
  secondsFor(caller: Account) {
    const isOwner = ownsStoreOf(caller, { storeId: this.store.id });
    if (!this.quotaOf(caller)) fail(`您暂无呼叫中心配额，请${isOwner ? '在配额配置中' : '由店东'}开通`);
    const minutes = Math.floor(this.balance / MINUTE_PRICE);
    return minutes > 0 ? minutes * 60 : fail(`门店余额不足，请${isOwner ? '先' : '联系店东'}充值`);
  }

  /** A begun minute counts whole. */
  chargeCall(seconds: number, by: Account, at = Date.now()) {
    this.move({ at, by, amount: -Math.ceil(seconds / 60) * MINUTE_PRICE, payType: PAID_BY.balance, seconds });
  }
}
