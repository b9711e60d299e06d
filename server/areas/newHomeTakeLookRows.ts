/*
 * Shapes visits, revisits and subscriptions into the answers the pages show, and decides what the
 * asker may still do with them. Those rights rest on `isInHand`, which looks at the order,
 * together with the state of the part in question. The functions only read the world, so rights
 * and protection are worked out afresh for each answer. Times and picture addresses are put into
 * their outward form here.
 */
import { seesCommission, seesIncome } from '@/core/subscriptionAmounts';
import type {
  SubscriptionDetail,
  TakeLookAgainDetail,
  TakeLookAgainItem,
  TakeLookDetail,
  TakeLookTime,
} from '@/services/newHomeTakeLookRecords';
import type { Call } from '../area';
import { dateTime } from '../dateTime';
import { fileAt } from '../fileAddress';
import {
  isAbandoned,
  liveSubscription,
  type NewHomeOrder,
  type NewHomeSubscription,
  type NewHomeTakeLook,
  subscriptionAfter,
  type Visit,
} from '../world/newHomeOrders';
import { decisionOf, isTakeLookOver, minute, orderFacts, takeLookProtectedUntil } from './newHomeReportRows';

type Asker = Pick<Call, 'world' | 'user' | 'origin'>;

/**
 * Status 1 alone is not enough: an abandoned order gives its agent no more rights, nor does an
 * order that belongs to someone else.
 */
const isInHand = (order: NewHomeOrder, { user }: Pick<Call, 'user'>) =>
  order.agent.id === user.id && order.status === 1 && !isAbandoned(order);

/** What its agent has entered stays his to take back while it waits. */
export const mayTakeBack = (order: NewHomeOrder, { status }: { status: number }, asker: Pick<Call, 'user'>) =>
  isInHand(order, asker) && status === 0;

/** The customer has been there, so he may come again or buy. */
export const maySubscribe = (order: NewHomeOrder, { status }: NewHomeTakeLook, asker: Pick<Call, 'user'>) =>
  isInHand(order, asker) && status === 1 && !liveSubscription(order);

export function takeLookDetail(order: NewHomeOrder, takeLook: NewHomeTakeLook, asker: Asker): TakeLookDetail {
  // Without a subscription after this visit the three subscription fields stay undefined. Below,
  // `ableSubscribe` tells that such a subscription exists, while `isSubscribe` tells that one may
  // be entered now, which also needs an approved visit and no live subscription on the order.
  const subscription = subscriptionAfter(order, takeLook);
  return {
    ...orderFacts(order, asker),
    takeLookId: takeLook.id,
    reportId: order.id,
    newHouseId: order.project.id,
    status: takeLook.status,
    ableEditor: mayTakeBack(order, takeLook, asker),
    takeLookTime: minute(takeLook.at),
    urlList: takeLook.pictureIds.map((id) => fileAt(asker, id)),
    protectEndTime: dateTime(takeLookProtectedUntil(order, takeLook, asker)),
    isOverTime: isTakeLookOver(order, takeLook, asker),
    subscribeTime: subscription && minute(subscription.at),
    subscribeStatus: subscription?.status,
    subscribeId: subscription?.id,
    isSubscribe: maySubscribe(order, takeLook, asker),
    ableSubscribe: Boolean(subscription),
    reportCreateTime: dateTime(order.createdAt),
    expectArriveTime: dateTime(order.visitAt),
    reportRemark: order.remark,
    ...decisionOf(takeLook),
  };
}

export const revisitRow = ({ id, createdAt, at, status }: Visit, takeLook: NewHomeTakeLook): TakeLookAgainItem => ({
  id,
  takeLookId: takeLook.id,
  createTime: dateTime(createdAt),
  takeLookTime: minute(at),
  status,
});

/**
 * The right to take back hangs on the revisit's own status, not on that of the visit it follows.
 */
export const revisitDetail = (order: NewHomeOrder, revisit: Visit, asker: Asker): TakeLookAgainDetail => ({
  takeLookTime: minute(revisit.at),
  images: revisit.pictureIds.map((id) => fileAt(asker, id)),
  status: revisit.status,
  ableEditor: mayTakeBack(order, revisit, asker),
  ...decisionOf(revisit),
});

/**
 * The position is the status of a visit, 0 to 3, so the order of the words must not change.
 */
const outcomes = ['待审核', '审核通过', '驳回', '无效'];

/** The first visit and those after it, the newest first. */
export const visitTimes = (takeLook: NewHomeTakeLook): TakeLookTime[] =>
  [takeLook, ...takeLook.revisits]
    .toSorted((one, other) => other.at - one.at)
    .map((visit) => ({
      key: visit.id,
      takeLookTime: minute(visit.at),
      remark: `${visit === takeLook ? '首次带看' : '复访'}，${outcomes[visit.status]}`,
    }));

/**
 * Subscriptions number their verdicts differently from visits: here 1 means sent back, whereas a
 * visit with 1 has passed. `decisionOf` therefore has to be told.
 */
const SENT_BACK = 1;

export function subscriptionDetail(
  order: NewHomeOrder,
  subscription: NewHomeSubscription,
  asker: Asker,
): SubscriptionDetail & Required<Pick<SubscriptionDetail, 'attachmentList' | 'buildingArea'>> {
  const { id, no, status, takeLookId, money, commission, companyIncome, papers } = subscription;
  const { block, blockCell, floor, roomNumber, buildingArea } = subscription;
  // Amounts are left out by role, and the commission by status as well: an agent gets no
  // commission while the subscription waits, but does once it has passed. The company's income
  // depends on the role alone.
  return {
    ...orderFacts(order, asker),
    id,
    subscribeNum: no,
    status,
    ableEditor: mayTakeBack(order, subscription, asker),
    takeLookId,
    reportId: order.id,
    block,
    blockCell,
    floor,
    roomNumber,
    buildingArea,
    money,
    commission: seesCommission(asker.user.role, status) ? commission : undefined,
    companyIncome: seesIncome(asker.user.role) ? companyIncome : undefined,
    subscribeTime: minute(subscription.at),
    remark: order.remark,
    attachmentList: papers.map(({ type, pictureId }) => ({ type, path: fileAt(asker, pictureId) })),
    ...decisionOf(subscription, SENT_BACK),
  };
}
