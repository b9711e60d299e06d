import dayjs from 'dayjs';
import { fail } from '../area';
import { groupsBy } from './groupsBy';
import { isMaintainer } from './houseRights';
import { HOUSE_STATUS, type House } from './houses';
import { seeded } from './random';
import { leaderOfStore } from './staffRights';
import { storeOf } from './stores';
import { tell } from './tell';
import type { World } from './world';

export const ORDER = { waiting: 1, lapsed: 2, accepted: 3, done: 4, closed: 5 } as const;
type Status = (typeof ORDER)[keyof typeof ORDER];

/** A customer of the outside shop has booked a viewing; `answererOf` tells who answers him. */
export interface ViewingOrder {
  id: string;
  house: House;
  phone: string;
  bookedAt: number;
  viewingAt: number;
  acceptUntil: number;
  /** Once it was accepted. */
  numberUntil?: number;
  status: Status;
}

const HOUR = 3_600_000;
const DAY = 24 * HOUR;
const NUMBER_LASTS = 7 * DAY;

/** Whoever has not accepted in time has lost the order. */
export const statusOfOrder = ({ status, acceptUntil }: ViewingOrder, now = Date.now()): Status =>
  status === ORDER.waiting && acceptUntil <= now ? ORDER.lapsed : status;

export const hasNumber = (order: ViewingOrder, now = Date.now()) =>
  (order.status === ORDER.accepted || order.status === ORDER.done) && (order.numberUntil ?? 0) > now;

/** Its customer waits for an answer, or for the viewing itself. */
function isOpen(order: ViewingOrder) {
  const status = statusOfOrder(order);
  return status === ORDER.waiting || (status === ORDER.accepted && order.viewingAt > Date.now());
}

export const openOrdersOf = ({ viewingOrders }: Pick<World, 'viewingOrders'>, house: House) =>
  viewingOrders.filter((order) => order.house === house && isOpen(order));

/** Whoever looks after the house, or leads its store while that one's account is sealed. */
export function answererOf(world: World, house: House) {
  const maintainer = world.accountById(house.roles.maintainer ?? '');
  if (!maintainer || !isMaintainer(house, maintainer)) return undefined;
  const store = maintainer.isSealed ? storeOf(house.storeId ?? '') : undefined;
  return store ? leaderOfStore(world, store) : maintainer;
}

/** Customers don't wait for an account that is closed: whoever answers them from now on hears of it. */
export function passOrdersOn(world: World, change: () => void) {
  const answerers = () =>
    new Map(world.viewingOrders.filter(isOpen).map((order) => [order, answererOf(world, order.house)]));
  const before = answerers();
  change();
  const passed = [...answerers()].filter(([order, answerer]) => answerer !== before.get(order));
  for (const [answerer, { length }] of groupsBy(passed, ([, each]) => each)) {
    const content = `有${length}个带看预约由您跟进，入口：首页 › 天猫带看。`;
    tell(world, [answerer], '系统消息', { title: '工作移交', content });
  }
}

export function acceptOrder(order: ViewingOrder) {
  const status = statusOfOrder(order);
  if (status !== ORDER.waiting) fail(status === ORDER.lapsed ? '订单已失效' : '订单已被处理');
  order.status = ORDER.accepted;
  order.numberUntil = Date.now() + NUMBER_LASTS;
}

export function finishOrder(order: ViewingOrder, status: unknown) {
  if (status !== ORDER.done && status !== ORDER.closed) return fail('订单状态有误');
  if (order.status !== ORDER.accepted) fail('订单已被处理');
  order.status = status;
}

/** Nobody can see the house any more. The customer of an accepted order can still be called. */
export function lapseOrders(orders: readonly ViewingOrder[], house: House) {
  for (const order of orders) {
    if (order.house === house && order.status === ORDER.waiting) order.status = ORDER.lapsed;
  }
}

const turns: [Status, bookedHoursAgo: number][] = [
  [ORDER.waiting, 0],
  [ORDER.accepted, 30],
  [ORDER.done, 70],
  [ORDER.waiting, 20],
  [ORDER.lapsed, 60],
  [ORDER.closed, 100],
  [ORDER.accepted, 200],
];

/** Every agent who looks after houses for sale has some, in all states. */
export function createViewingOrders(houses: House[]) {
  const perAgent = new Map<string, number>();
  const now = Date.now();
  return houses
    .filter(({ status }) => status === HOUSE_STATUS.onMarket)
    .flatMap((house): ViewingOrder[] => {
      const { maintainer } = house.roles;
      const place = perAgent.get(maintainer ?? '') ?? 0;
      if (!maintainer || place >= 28) return [];
      perAgent.set(maintainer, place + 1);
      const random = seeded(Number(house.id));
      const [status, hours] = turns[place % turns.length];
      const bookedAt = now - hours * HOUR;
      const isTaken = status !== ORDER.waiting && status !== ORDER.lapsed;
      return [
        {
          id: `viewing-${house.id}`,
          house,
          phone: `139${String(random.int(0, 99_999_999)).padStart(8, '0')}`,
          bookedAt,
          viewingAt: dayjs(bookedAt).add(random.int(1, 3), 'day').hour(random.int(9, 19)).startOf('hour').valueOf(),
          // from a few minutes to a few days
          acceptUntil: bookedAt + (hours + 0.5 + (place % 5) * 12) * HOUR,
          numberUntil: isTaken ? bookedAt + NUMBER_LASTS : undefined,
          status,
        },
      ];
    })
    .sort((one, other) => other.bookedAt - one.bookedAt);
}
