/*
 * Turns orders with their visits, subscriptions, steps and notes into the records that pages get,
 * and holds the time rules that decide whether a report still keeps the customer for its agent.
 * protectedUntil and takeLookProtectedUntil compute an end in milliseconds, isOver compares it
 * with the present, and isLiving chooses which of the two counts. List rows build on orderRow, the
 * detail page on orderFacts. Expiry is not stored: it is worked out from the clock and the
 * project's rules at each call, so an unchanged order can give another answer later.
 */
import dayjs from 'dayjs';
import { seesCommission } from '@/core/subscriptionAmounts';
import type {
  FollowUpTimelineRecord,
  ReportConfigEntry,
  ReportDetailRecord,
  ReportProgressRecord,
  ReportRow,
  SelfReportItem,
  SubscriptionRow,
  TakeLookRow,
} from '@/services/newHomeReportRecords';
import type { Call } from '../area';
import { dateTime } from '../dateTime';
import { fileAt } from '../fileAddress';
import { DAY } from '../world/houses';
import {
  isPast,
  isWithOthers,
  liveSubscription,
  liveTakeLook,
  type NewHomeOrder,
  type NewHomeSubscription,
  type NewHomeTakeLook,
  newestTakeLook,
  type OrderFollowUp,
  type OrderStep,
  subscriptionAfter,
} from '../world/newHomeOrders';
import { postKnownIn } from '../world/organization';
import { type Employment, type User, worksHere } from '../world/people';
import { reportFieldsOf } from '../world/reportFields';
import { brands, storeOf } from '../world/stores';

type Asker = Pick<Call, 'world' | 'user' | 'origin'>;

const HOUR = 3_600_000;

/** For who may call the customer: no more the agent of a report that is past. */
export const phonesShown = (order: NewHomeOrder, { role }: User) =>
  ['SA', 'BD'].includes(role) || (role === 'A' && !isPast(order)) ? order.customer.phones : [];

/**
 * Once a report has passed, the customer is the agent's for some hours, and for the whole day on which he is expected;
 * once he was there, for some days.
 */
function protectedUntil({ project, status, decidedAt, visitAt }: NewHomeOrder, { world }: Pick<Call, 'world'>) {
  // There is no end while the report waits, nor after it was sent back or made invalid. isOver
  // reads this undefined as not over, so it must not be taken for a passed end.
  if (status !== 1 || decidedAt === undefined) return undefined;
  const { protectedHours } = world.projectDetails(project).rules;
  // The later moment wins. Approved at 10:00 with protectedHours of 2 and a visit at 15:00 the
  // same day, the end is the last millisecond of that day, not 12:00; with 48 hours it is 10:00
  // two days on.
  return Math.max(decidedAt + protectedHours * HOUR, dayjs(visitAt).endOf('day').valueOf());
}

/**
 * An unknown end counts as not over, and so does one that falls on this very millisecond.
 */
const isOver = (end?: number) => end !== undefined && end < Date.now();

export function takeLookProtectedUntil(
  { project, status: report }: NewHomeOrder,
  takeLook: NewHomeTakeLook,
  { world }: Pick<Call, 'world'>,
) {
  // A visit without a decision time is counted from the time of the visit itself.
  const { status, at, decidedAt = at } = takeLook;
  // Both the report and the visit must stand at 1. With protectedDays of 7 the end then lies seven
  // times DAY after the decision.
  if (report !== 1 || status !== 1) return undefined;
  return decidedAt + world.projectDetails(project).rules.protectedDays * DAY;
}

/**
 * A visit that still waits has no end and gives false here, which lets isLiving keep its report
 * alive.
 */
export const isTakeLookOver = (...takeLook: Parameters<typeof takeLookProtectedUntil>) =>
  isOver(takeLookProtectedUntil(...takeLook));

/** It waits, or still protects the customer; until its end he is not reported to the project again. */
export function isLiving(order: NewHomeOrder, asker: Pick<Call, 'world'>) {
  // A waiting report lives however old it is; one at 2 or above is dead whatever visits it has.
  if (order.status !== 1) return order.status === 0;
  const takeLook = liveTakeLook(order);
  // A live visit replaces the report's own end rather than adding to it. If the report's hours ran
  // out yesterday but the visit has days left, the report lives; once the visit's days are over it
  // does not, even if protectedUntil lies later.
  return takeLook ? !isTakeLookOver(order, takeLook, asker) : !isOver(protectedUntil(order, asker));
}

/**
 * Asked in two places: reportRow sends the answer as ableEditor, and the route that makes a report
 * invalid checks it again. The report must be the user's own and stand at 0 or 1. A live visit
 * stands in the way, except where isWithOthers holds and no subscription is live.
 */
export const mayMakeInvalid = (order: NewHomeOrder, user: User) =>
  order.agent.id === user.id &&
  order.status < 2 &&
  (!liveTakeLook(order) || (isWithOthers(order) && !liveSubscription(order)));

/** As it was picked. */
export const minute = (moment: number) => dateTime(moment).slice(0, 16);

/**
 * The store is found by the order's storeId, not through the agent; if none is found, the name is
 * empty.
 */
const orderRow = ({ id, no, project, customer, agent, storeId }: NewHomeOrder) => ({
  reportId: id,
  reportNum: no,
  houseName: project.name,
  houseAddress: project.address,
  customName: customer.name,
  userName: agent.name,
  storeName: storeOf(storeId)?.name ?? '',
});

export function reportRow(order: NewHomeOrder, asker: Asker): ReportRow {
  // This is the end of the report's own hours alone, so isOverTime may be true here while a live
  // visit still keeps isLiving true.
  const end = protectedUntil(order, asker);
  return {
    ...orderRow(order),
    id: order.id,
    status: order.status,
    takeLookStatus: newestTakeLook(order)?.status,
    isOverTime: isOver(end),
    ableEditor: mayMakeInvalid(order, asker.user),
    createTime: dateTime(order.createdAt),
    expectArriveTime: dateTime(order.visitAt),
    protectEndTime: dateTime(end),
  };
}

/**
 * isOverTime speaks of this visit, not of the report, and subscribeStatus stays undefined when no
 * subscription followed.
 */
export function takeLookRow(order: NewHomeOrder, takeLook: NewHomeTakeLook, asker: Asker): TakeLookRow {
  const { id, status, at } = takeLook;
  return {
    ...orderRow(order),
    id,
    takeLookId: id,
    status,
    subscribeStatus: subscriptionAfter(order, takeLook)?.status,
    isOverTime: isTakeLookOver(order, takeLook, asker),
    takeLookTime: minute(at),
  };
}

export function subscriptionRow(
  order: NewHomeOrder,
  { id, no, takeLookId, status, at, money, commission }: NewHomeSubscription,
  { world, user }: Asker,
): SubscriptionRow {
  // commission is left undefined where seesCommission refuses the role at this status. dealPrize
  // takes the signing's prize, then the project's bonus, then 0; as ?? passes over just null and
  // undefined, a prize of 0 stands.
  return {
    ...orderRow(order),
    estateName: order.project.name,
    estateAddress: order.project.address,
    id,
    subscribeId: id,
    takeLookId,
    subscribeNum: no,
    status,
    subscribeTime: minute(at),
    money,
    commission: seesCommission(user.role, status) ? commission : undefined,
    dealPrize: order.signing?.prize ?? world.projectDetails(order.project).bonus ?? 0,
  };
}

/**
 * Here id is the order's, whereas takeLookRow puts the visit's own id there.
 */
export const selfReportRow = ({
  order,
  takeLook,
}: {
  order: NewHomeOrder;
  takeLook: NewHomeTakeLook;
}): SelfReportItem => {
  const { id, no, project, customer } = order;
  return {
    id,
    takeLookId: takeLook.id,
    reportNum: no,
    estateName: project.name,
    estateAddress: project.address,
    customName: customer.name,
    customSex: customer.sex,
    customPhone: customer.phones.join(','),
  };
};

/** When and why something was sent back or became invalid. */
export function decisionOf(
  { status, decidedAt, reason }: Pick<NewHomeOrder, 'decidedAt' | 'reason'> & { status: number },
  sentBack = 2,
) {
  // The number for sent back is a parameter because statuses are not numbered alike: for a
  // subscription 2 means passed. This test runs before the one for 3. Other statuses give an empty
  // object, so spreading the result adds no keys.
  if (status === sentBack) return { checkTime: dateTime(decidedAt), checkRemark: reason };
  return status === 3 ? { invalidTime: dateTime(decidedAt), invalidReason: reason } : {};
}

/** What the pages of a report and of all that follows it tell alike. */
export function orderFacts(order: NewHomeOrder, { world, user }: Asker) {
  // Where phonesShown returns an empty list, customPhone becomes an empty string.
  const { no, project, customer, agent, storeId, channel } = order;
  return {
    reportNum: no,
    sourceFrom: channel,
    estateName: project.name,
    estateAddress: project.address,
    customId: customer.id,
    customName: customer.name,
    customSex: customer.sex,
    customPhone: phonesShown(order, user).join(','),
    userName: agent.name,
    userPhone: agent.phone,
    storeName: storeOf(storeId)?.name ?? '',
    contactList: world
      .projectDetails(project)
      .staff.filter(({ identity, person }) => identity === '240' && worksHere(person))
      .map(({ person }) => ({ contactName: person.name, contactPhone: person.phone })),
  };
}

export function reportDetail(order: NewHomeOrder, asker: Asker): ReportDetailRecord {
  const { project, customer, agent, fields } = order;
  const takeLook = newestTakeLook(order);
  // Times and flags are taken from the row, so the list and the detail page follow the same rules.
  const row = reportRow(order, asker);
  const store = storeOf(order.storeId);
  // In reportModelObj the entered fields are spread first: a project field whose code equals a
  // fixed key, such as remark, is overwritten by the value set after it.
  return {
    ...orderFacts(order, asker),
    status: order.status,
    takeLookId: takeLook?.id,
    takeLookStatus: takeLook?.status,
    isOverTime: row.isOverTime,
    ableEditor: row.ableEditor,
    ableTakeLook: Boolean(takeLook),
    createTime: row.createTime,
    expectArriveTime: row.expectArriveTime,
    protectEndTime: row.protectEndTime,
    newHouseId: project.id,
    reportModelObj: {
      ...fields,
      houseName: project.name,
      houseAddress: project.address,
      visitTime: minute(order.visitAt),
      customName: customer.name,
      reporterName: agent.name,
      reporterPhone: agent.phone,
      reporterStore: store?.name,
      reporterCompany: store?.companyName,
      reporterBrand: brands.find(({ id }) => id === store?.brandId)?.name,
      remark: order.remark,
    },
    ...decisionOf(order),
    customRole: asker.world.projectDetails(project).rules.confirmation,
    customRoleQrUrl: order.status === 1 ? fileAt(asker, `code-report-${order.no}`) : undefined,
  };
}

/**
 * These codes are also keys of reportModelObj in reportDetail, so a code has to be changed in both
 * places.
 */
const common: [code: string, name: string][] = [
  ['houseName', '楼盘名称'],
  ['houseAddress', '楼盘地址'],
  ['visitTime', '预计到访时间'],
];
const people: [code: string, name: string][] = [
  ['customName', '客源姓名'],
  ['customPhone', '客源电话'],
  ['reporterName', '报备人姓名'],
  ['reporterPhone', '报备人电话'],
  ['reporterStore', '报备人门店'],
  ['reporterCompany', '报备人公司'],
  ['reporterBrand', '报备品牌'],
  ['agentChannel', '代理商渠道'],
];

/** What the page of a report shows: a remark, or what was entered into the fields of the project. */
export function shownFields({ project, fields }: NewHomeOrder): ReportConfigEntry {
  // What the order holds decides, not the viewer's brand: a report made without fields gets the
  // remark line. The labels come from the project's present fields.
  const own = fields
    ? reportFieldsOf(project).map(({ code, name }): [string, string] => [code, name])
    : [['remark', '备注'] as [string, string]];
  return {
    houseId: project.id,
    houseName: project.name,
    fields: [...common, ...own, ...people].map(([fieldCode, fieldName]) => ({ fieldCode, fieldName, showFlag: true })),
  };
}

/**
 * The position is sent as userState, so the order matters: working is 1, the number stepRow also
 * gives to a step without a person. followUpRow has its own table, which starts at '1'.
 */
const employments: Employment[] = ['joining', 'working', 'gone'];

export const stepRow = ({ id, at, by, action, subscriptionNo }: OrderStep) =>
  ({
    id,
    occurTime: dateTime(at),
    userName: by?.name ?? '系统',
    userRole: by ? postKnownIn(by).roleName : '',
    userPhone: by?.phone ?? '',
    userId: by?.id ?? '',
    userState: by ? employments.indexOf(by.employment) : 1,
    action,
    isRobot: !by,
    status: true,
    subscribeNum: subscriptionNo,
  }) satisfies ReportProgressRecord;

/** Nobody calls himself. */
export const followUpRow = ({ id, at, author, text }: OrderFollowUp, { user }: Asker): FollowUpTimelineRecord => ({
  id,
  time: dateTime(at),
  userName: author.name,
  roleName: postKnownIn(author).roleName,
  userPhone: author === user ? '' : author.phone,
  memo: text,
  status: { joining: '1', working: '2', gone: '3' }[author.employment],
});
