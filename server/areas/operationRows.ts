/*
 * Turns orders and their parts into the rows and records of the operations pages. For a list,
 * `orderRow` adds the report and its project to what `told` supplies for the kind; for a single
 * record, the detail built for the agents' pages is taken and its standing laid over it.
 * Commissions are shown or withheld according to the asker's role. The functions keep no state and
 * only read the world.
 */
import { seesCommission } from '@/core/subscriptionAmounts';
import { showDeclarationStatus, showReportStatus } from '@/core/utils/statusDictionaries';
import type {
  OperationCounts,
  OperationOrder,
  OperationReportDetail,
  OperationSigningDetail,
  OperationStoreRow,
  OperationSubscriptionDetail,
  OperationTakeLookDetail,
  ProjectLogRecord,
} from '@/services/operationsRecords';
import type { Call } from '../area';
import { dateTime } from '../dateTime';
import { fileAt } from '../fileAddress';
import type { NewHomeCounts, NewHomeKind, NewHomePart } from '../world/newHomeCounts';
import {
  liveTakeLook,
  type NewHomeDeal,
  type NewHomeOrder,
  type NewHomeSubscription,
  type NewHomeTakeLook,
  newestTakeLook,
  type OrderStep,
} from '../world/newHomeOrders';
import { roleIn, storeIn } from '../world/organization';
import type { Employment } from '../world/people';
import { placeOf } from '../world/regions';
import { brandOf, type Store } from '../world/stores';
import { reportDetail, reportRow, stepRow, subscriptionRow, takeLookRow } from './newHomeReportRows';
import { subscriptionDetail, takeLookDetail } from './newHomeTakeLookRows';

type Asker = Pick<Call, 'world' | 'user' | 'origin'>;

export const countsRow = (counts: NewHomeCounts): OperationCounts => ({
  reportCount: counts.report,
  takeLookCount: counts.takeLook,
  subscribeCount: counts.subscription,
  signCount: counts.signing,
  sellCount: counts.sale,
});

/** Where a store is and who leads it. */
export function storeFacts(
  store: Store,
  { world }: Pick<Call, 'world'>,
): Omit<OperationStoreRow, keyof OperationCounts> {
  // A person's store is asked for in the store's region, so someone with posts in several regions
  // is counted by the one held here.
  const team = world.staff.filter((person) => storeIn(person, store.region) === store);
  const withRole = (role: string) => team.find((person) => roleIn(person, store.region)?.role === role);
  // `M` goes before `S` wherever both exist. With neither, the manager's name and phone are empty
  // strings, which the store search can still go through.
  const leader = withRole('M') ?? withRole('S');
  return {
    storeId: store.id,
    brandName: brandOf(store.brandId)?.name ?? '',
    storeName: store.name,
    storeDistrictName: [store.districtName, placeOf(store.tradeAreaId)?.tradeArea.name].filter(Boolean).join(' '),
    storeAddress: store.address,
    managerName: leader?.name ?? '',
    managerPhone: leader?.phone ?? '',
  };
}

/** The developer's word on signings and sales stands; nobody reviews them. */
const PASSED = 1;
/**
 * Subscriptions pass with 2, unlike the other parts, where 1 stands for passed.
 */
const SUBSCRIPTION_PASSED = 2;

/**
 * Signings and sales carry no status of their own, so the field's presence decides; without it the
 * part counts as passed.
 */
export const statusOf = (part: NewHomePart) => ('status' in part ? part.status : PASSED);

/**
 * Each remark becomes an entry marked for display; without remarks the list is empty, not missing.
 */
const standing = (status: number, remarks: string[] = []) => ({
  status,
  statusName: showReportStatus(status),
  buttonAuthVOList: remarks.map((remark) => ({ remark, isDisplay: true })),
});

/**
 * The name is replaced after the spread because the same number reads differently here: 1 would
 * otherwise be named as a report's status, though the subscription was sent back.
 */
const subscriptionStanding = ({ status }: NewHomeSubscription) => ({
  ...standing(status),
  statusName: showDeclarationStatus(status),
});

/** The customer was not at the project while he was protected. */
const reportStanding = (order: NewHomeOrder, asker: Asker) =>
  standing(order.status, reportRow(order, asker).isOverTime && !liveTakeLook(order) ? ['超报备保护期'] : []);

/**
 * A signing or sale has no subscription status to ask about, so the commission is judged as for a
 * passed subscription and only the role makes a difference.
 */
const amountsOf = ({ commission, prize }: NewHomeDeal, { user }: Asker) => ({
  commission: seesCommission(user.role, SUBSCRIPTION_PASSED) ? commission : undefined,
  dealPrize: prize,
});

type Told = Omit<OperationOrder, 'reportId' | 'reportNum' | 'houseName' | 'houseAddress'>;

/** What the list of each kind tells beside the report and its project. */
const told: { [Kind in NewHomeKind]: (order: NewHomeOrder, part: NewHomePart<Kind>, asker: Asker) => Told } = {
  report(order, _report, asker) {
    const { createTime, expectArriveTime, protectEndTime } = reportRow(order, asker);
    // The newest visit is given even if it is no longer live, whereas the remark about the
    // protection period depends on a live one.
    const takeLookId = newestTakeLook(order)?.id;
    return { ...reportStanding(order, asker), createTime, expectArriveTime, protectEndTime, takeLookId };
  },
  takeLook(order, takeLook, asker) {
    const { takeLookId, takeLookTime } = takeLookRow(order, takeLook, asker);
    return { ...standing(takeLook.status), takeLookId, takeLookTime };
  },
  subscription(order, subscription, asker) {
    const { subscribeId, subscribeTime, commission, dealPrize } = subscriptionRow(order, subscription, asker);
    return { ...subscriptionStanding(subscription), subscribeId, subscribeTime, commission, dealPrize };
  },
  signing: (_order, signing, asker) => ({ ...standing(PASSED), signId: signing.id, ...amountsOf(signing, asker) }),
  sale: (_order, sale, asker) => ({ ...standing(PASSED), sellId: sale.id, ...amountsOf(sale, asker) }),
};

/**
 * The fields of the report and its project are the same for all kinds, so `Told` leaves them out
 * and they are added once here.
 */
export const orderRow = <Kind extends NewHomeKind>(
  kind: Kind,
  order: NewHomeOrder,
  part: NewHomePart<Kind>,
  asker: Asker,
): OperationOrder => ({
  ...told[kind](order, part, asker),
  reportId: order.id,
  reportNum: order.no,
  houseName: order.project.name,
  houseAddress: order.project.address,
});

/**
 * The standing has to come second, so that its status fields replace any of the same name in the
 * detail.
 */
export const reportRecord = (order: NewHomeOrder, asker: Asker): OperationReportDetail => ({
  ...reportDetail(order, asker),
  ...reportStanding(order, asker),
});

export const takeLookRecord = (
  order: NewHomeOrder,
  takeLook: NewHomeTakeLook,
  asker: Asker,
): OperationTakeLookDetail => ({ ...takeLookDetail(order, takeLook, asker), ...standing(takeLook.status) });

/**
 * Here too the order of the spreads matters: the subscription's own status name must come after
 * the detail. The prize is not part of that detail and is taken from the list row.
 */
export const subscriptionRecord = (
  order: NewHomeOrder,
  subscription: NewHomeSubscription,
  asker: Asker,
): OperationSubscriptionDetail => ({
  ...subscriptionDetail(order, subscription, asker),
  ...subscriptionStanding(subscription),
  dealPrize: subscriptionRow(order, subscription, asker).dealPrize,
});

/** A signing, or the sale that has followed it. */
export function dealRecord(order: NewHomeOrder, deal: NewHomeDeal, asker: Asker): OperationSigningDetail {
  // `deal` supplies only the amounts. The papers come from the order, so the record of a signing
  // also shows the sale once there is one. The room is that of the last subscription, and its
  // fields stay undefined if there is none.
  const { project, signing, sale } = order;
  // Only what was subscribed is signed.
  const bought = order.subscriptions.at(-1);
  const filesOf = (pictureIds: string[]) => pictureIds.map((id) => fileAt(asker, id));
  // The registration hangs on the signing, so without a signing both sections are undefined.
  const registration = signing?.registration;
  return {
    ...standing(PASSED),
    ...amountsOf(deal, asker),
    subscribeId: bought?.id ?? '',
    newHouseName: project.name,
    block: bought?.block,
    blockCell: bought?.blockCell,
    floor: bought?.floor,
    roomNumber: bought?.roomNumber,
    area: bought?.buildingArea,
    draftSignDetailVO: signing && {
      contractNo: signing.contractNo,
      signTime: dateTime(signing.at),
      fileList: filesOf(signing.pictureIds),
    },
    netSignDetailVO: registration && {
      contractNo: registration.no,
      signTime: dateTime(registration.at),
      fileList: filesOf(registration.pictureIds),
    },
    sellVO: sale && { fileList: filesOf(sale.pictureIds) },
  };
}

const workStates: Partial<Record<Employment, string>> = { joining: '待入职', gone: '离职' };

export function logRow(step: OrderStep): ProjectLogRecord {
  const { id, occurTime, userId, userName, userRole, userPhone, status, action } = stepRow(step);
  // The state is empty for a step without a person and for someone whose employment has no entry
  // above, so only those joining or gone are marked.
  const userWorkState = (step.by && workStates[step.by.employment]) ?? '';
  return { id, occurTime, userId, userName, userRole, userPhone, userWorkState, status, action };
}
