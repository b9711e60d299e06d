/*
 * Carries a subscription from its entry through approval or return to later corrections of its
 * amounts. partOf finds a visit or subscription by id together with its order, and changes are
 * made on these objects in place. Each changing route checks its input before the first write,
 * because fail breaks off the call and nothing here undoes a half-made change. An entry is told to
 * those who decide, a decision to the agent.
 */
import { BFF_API, DEFAULT_API } from '@/core/api';
import type {
  SubscriptionAmounts,
  SubscriptionAttachment,
  SubscriptionPass,
  SubscriptionRequest,
} from '@/services/newHomeTakeLookRecords';
import { type Area, type Call, fail, type Paged, pageOf } from '../area';
import { isAmount, textEntered, textRequired } from '../entered';
import { isConfirmed, tellOfCommission } from '../world/commissionStatements';
import {
  addStep,
  decideSubscription,
  enterSubscription,
  isFlatTaken,
  liveSubscription,
  takeBackSubscription,
} from '../world/newHomeOrders';
import {
  decides,
  momentOf,
  needOwn,
  partOf,
  photosOf,
  type Review,
  reasonOf,
  tellAgent,
  tellDeciders,
} from './newHomeOrderCalls';
import { followUpRow } from './newHomeReportRows';
import { mayTakeBack, subscriptionDetail } from './newHomeTakeLookRows';

type Asker = Pick<Call, 'world' | 'user'>;

/**
 * Subscriptions are numbered differently from visits, whose approved status is 1, as enter checks
 * below.
 */
const PASSED = 2;
const papers = [
  { type: 0, name: '认购书' },
  { type: 1, name: '客户证件' },
  { type: 2, name: '交款凭证' },
] as const;

const textOf = (sent: unknown, name: string) => textRequired(sent, `请填写${name}`);

/**
 * Blank input has to stop in textOf, as Number('') is 0 and would pass for an amount. Zero has its
 * own test beside isAmount: '0' gives 0, while 'abc' becomes NaN and is left to isAmount.
 */
function numberOf(sent: unknown, name: string) {
  const number = Number(textOf(sent, name));
  return number === 0 || isAmount(number) ? number : fail(`${name}必须是数字`);
}

/** What may stay unknown counts as nothing. */
const numberIfAny = (sent: unknown, name: string) => (textEntered(sent).trim() ? numberOf(sent, name) : 0);

/**
 * Goes by the three kinds rather than by what was sent, so each kind is asked for in turn and an
 * attachment of another type is dropped. A missing list counts as empty.
 */
const papersOf = (sent: SubscriptionAttachment[] = [], asker: Asker) =>
  papers.flatMap(({ type, name }) => {
    const addresses = sent.filter((paper) => paper.type === type).map(({ path }) => path);
    return photosOf(addresses, `请上传${name}`, asker).map((pictureId) => ({ type, pictureId }));
  });

/** What customers buy after their visit. */
export const newHomeSubscriptionArea: Area = ({ get, post }) => {
  const subscriptionOf = (id: unknown, asker: Asker) => partOf(({ subscriptions }) => subscriptions, id, asker);

  get(DEFAULT_API.DECLARATION_DETAIL_V2, (call) => {
    const { order, part } = subscriptionOf(call.id, call);
    return subscriptionDetail(order, part, call);
  });

  const enter = (call: Call<Partial<SubscriptionRequest>>) => {
    const { takeLookId, subscribeTime, attachmentList, ...sent } = call.body;
    const { order, part } = partOf(({ takeLooks }) => takeLooks, takeLookId, call);
    needOwn(order, call);
    if (part.status !== 1) fail('带看单审核通过后才能录认购');
    // Checked on the order, not on the visit: one live subscription blocks a second from any of
    // its visits.
    if (liveSubscription(order)) fail('该报备单已有认购单');
    const flat = {
      block: textOf(sent.block, '楼栋'),
      blockCell: textOf(sent.blockCell, '单元'),
      floor: textOf(sent.floor, '楼层'),
      roomNumber: textOf(sent.roomNumber, '房间号'),
    };
    // Looks through the orders of the whole world, since the flat may have gone to another agent's
    // customer.
    if (isFlatTaken(call.world.newHomeOrders, order.project, flat)) fail('该房号已有认购单，请核对房号');
    // Amounts, time and papers are worked out while this argument is built, so one that fails
    // stops the call before anything is entered. companyIncome starts at 0 and is set on approval.
    enterSubscription(order, {
      ...flat,
      takeLookId: part.id,
      createdAt: Date.now(),
      buildingArea: numberOf(sent.buildingArea, '建筑面积'),
      money: numberOf(sent.money, '成交GMV'),
      commission: numberIfAny(sent.commission, '成交佣金'),
      companyIncome: 0,
      at: momentOf(subscribeTime, '请选择认购时间'),
      papers: papersOf(attachmentList, call),
    });
    tellDeciders(call, order, '认购');
  };

  post<Partial<SubscriptionRequest>>(DEFAULT_API.DECLARATION_ADD_V2, (call) => {
    // A body without isValid counts as an entry. An explicit false takes back, and then id names
    // the subscription, where an entry has takeLookId for the visit.
    if (call.body.isValid !== false) return enter(call);
    const { order, part } = subscriptionOf(call.body.id, call);
    if (!mayTakeBack(order, part, call)) fail('该认购单不能无效');
    takeBackSubscription(order, part);
  });

  /** What was bought stays as the agent entered it; the staff adds what is earned. */
  post<Partial<SubscriptionPass>>(DEFAULT_API.DECLARATION_PASS, (call) => {
    decides(call.user, '认购');
    const { order, part } = subscriptionOf(call.body.id, call);
    const commission = numberOf(call.body.commission, '成交佣金');
    // The role BD must state the income, while for others who may decide a blank becomes 0. Both
    // amounts are read before the decision, so a wrong number leaves the subscription undecided.
    const income = call.user.role === 'BD' ? numberOf : numberIfAny;
    const companyIncome = income(call.body.companyIncome, '公司收入');
    decideSubscription(order, part, { by: call.user });
    Object.assign(part, { commission, companyIncome });
    tellAgent(call, order, '认购');
  });

  post<Review>(DEFAULT_API.DECLARATION_BACK, (call) => {
    decides(call.user, '认购');
    const { order, part } = subscriptionOf(call.body.id, call);
    const reason = reasonOf(call.body);
    decideSubscription(order, part, { by: call.user, reason });
    tellAgent(call, order, '认购', reason);
  });

  post<Partial<SubscriptionAmounts>>(DEFAULT_API.DECLARATION_EDIT_BY_R, (call) => {
    if (call.user.role !== 'BD') fail('暂无权限');
    const { order, part } = subscriptionOf(call.body.subscribeId, call);
    if (part.status !== PASSED) fail('该认购单未审核通过，不能修改');
    const commission = numberOf(call.body.commission, '成交佣金');
    const companyIncome = numberOf(call.body.companyIncome, '公司收入');
    if (isConfirmed(call.world, order)) fail('该成交的对账单已确认，不能修改');
    // Has to run before the assignment below, while part still holds the old figure: on a change
    // from 30000 to 28000 both numbers are handed on. With an unchanged commission this call is
    // skipped, yet the income is still stored and the step added.
    if (commission !== part.commission) tellOfCommission(call.world, order, part.commission, commission);
    Object.assign(part, { commission, companyIncome });
    // signing and sale carry a commission of their own, and either may be absent. Without this
    // copy they would keep the old figure.
    for (const deal of [order.signing, order.sale]) if (deal) deal.commission = commission;
    addStep(order, { by: call.user, action: '修改成交佣金与公司收入', subscriptionNo: part.no });
  });

  // Notes go out in reverse of their stored order and share followUpRow with the follow-ups of a
  // report.
  post<Paged & { sourceId: string }>(BFF_API.POST_CUSTOMER_SUBSCRIBE, (call) => {
    return pageOf(subscriptionOf(call.body.sourceId, call).part.notes.toReversed(), call.body, (note) =>
      followUpRow(note, call),
    );
  });
};
