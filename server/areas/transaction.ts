/*
 * Leads the transfer of a sold house from the signature to the closing, step by step. An order
 * belongs to a contract: orderNamed finds it and lets in whoever may read that contract, and
 * openOrder further demands an officer and an order still in progress. completeStep accepts only
 * the step now due and writes it to the order or, for transfer and closing, to the contract. Other
 * handlers filter the list, keep materials and the appraisal, and assign officers; rows are built
 * elsewhere from the same orders.
 */
import { BFF_API, DEFAULT_API } from '@/core/api';
import { WARRANT_LIST, WARRANT_STEP } from '@/core/warrantSteps';
import type { WarrantOfficer, WarrantQuery } from '@/services/warrantRecords';
import { type Area, type Call, fail, pageOf } from '../area';
import { textRequired } from '../entered';
import { entryOf } from '../entryOf';
import { carriersOf, isAllPaid, mayReadContract, takeStep, timeOfStep } from '../world/contracts';
import { centsOf } from '../world/money';
import { tell } from '../world/tell';
import { stateOfOrder, stepsSoFar, type TransactionOrder, timeOfOrderStep } from '../world/transactionOrders';
import { contractNamed, isBetween } from './contract';
import {
  backupFileKinds,
  hasMaterial,
  materialRow,
  nameOfStep,
  stepCatalogue,
  warrantDetail,
  warrantFlow,
  warrantInfo,
} from './transactionRows';

interface StepOfOrder {
  warrantId?: string;
  warrantStatus?: number;
}

/**
 * Goes with refusals for a missing right, which sets them apart from failures over input or state.
 */
const NOT_FOR_YOU = -501;
const MAX_MATERIAL = 500;
/**
 * Up to twelve digits without leading zeros, then at most two decimals: 0.5 and 1234567.89 fit,
 * while 01, -1, 1.234 and an empty text do not.
 */
const AMOUNT = /^(0|[1-9]\d{0,11})(\.\d{1,2})?$/;

/**
 * The id may come from a query or a body, so it is compared as a string. A missing order and a
 * forbidden one give different messages.
 */
function orderNamed({ world, user }: Pick<Call, 'world' | 'user'>, id: unknown) {
  const order = world.transactionOrders.all.find((each) => each.id === String(id));
  if (!order) return fail('交易单不存在');
  return mayReadContract(order.contract, user) ? order : fail('您没有查看该交易单的权限', NOT_FOR_YOU);
}

/** One that the user, an officer, may lead on. */
function openOrder(call: Pick<Call, 'world' | 'user'>, id: unknown) {
  // The role is checked before the order is looked up, so others learn nothing about whether the
  // id exists.
  if (call.user.role !== 'QZ') fail('仅权证专员可以操作', NOT_FOR_YOU);
  return stillOpen(orderNamed(call, id));
}

function stillOpen(order: TransactionOrder) {
  const state = stateOfOrder(order);
  if (state === 'inProgress') return order;
  return fail(state === 'final' ? '交易单已结案' : '合同已关闭');
}

/**
 * Completes the step that is due and tells those who carry the contract. All checks come before
 * the first write, so a refused call leaves order and contract as they were.
 */
function completeStep(call: Call<StepOfOrder>) {
  const { warrantId, warrantStatus } = call.body;
  const order = openOrder(call, warrantId);
  // The last entry is the step now waiting. With 7 done it is 8, so a request for 9 or a second
  // one for 7 is refused; a missing warrantStatus becomes NaN and equals no step.
  const step = stepsSoFar(order).at(-1);
  if (step === undefined || step !== Number(warrantStatus))
    return fail('该步骤已被处理或尚未开始，请重新打开交易单查看');
  const { transfer, closing } = WARRANT_STEP;
  const { contract } = order;
  // Transfer and closing are steps of the contract too. They need the full fee and are recorded
  // through takeStep, while the other steps only get their time in the order's doneAt.
  const isOfContract = step === transfer || step === closing;
  if (isOfContract && !isAllPaid(contract)) fail('佣金未收齐，暂不能操作');
  if (isOfContract) takeStep(call.world, contract, step === transfer ? 'transferred' : 'completed');
  else order.doneAt.set(step, Date.now());
  const content = `合同${contract.number}（房源${contract.house.code}）已完成${nameOfStep(step)}。`;
  tell(call.world, carriersOf(call.world, contract), '签约', { title: '过户进度更新', content, house: contract.house });
}

/** What a search by each `queryType` looks at. */
const searched: Record<number, (info: ReturnType<typeof warrantInfo>) => string> = {
  1: ({ warrantNo }) => warrantNo,
  2: ({ contractNo }) => contractNo,
  3: ({ buyer }) => buyer,
  4: ({ saler }) => saler,
  5: ({ address }) => address,
  6: ({ createBy }) => createBy,
};

/**
 * Tells whether an order passes all filters of the list. A filter left out or set to 0 does not
 * narrow anything.
 */
function fits(order: TransactionOrder, query: Partial<WarrantQuery>) {
  const { queryType = 0, value = '', startTime, endTime, contractPayType, contractPayStatus, contractStatus } = query;
  const { contract, hasLoan } = order;
  const state = stateOfOrder(order);
  // Finished orders have a list of their own. Closed ones appear with the running orders, where
  // contractStatus separates them: 1 keeps those in progress, any other value the rest.
  const isFinal = Number(query.warrantStatus) === WARRANT_LIST.final;
  // A queryType without an entry, such as the default 0, gives no function, and the search text is
  // then ignored.
  const textOf = entryOf(searched, queryType);
  // The text search stands last because it builds a whole row; && stops earlier for orders that
  // another filter has ruled out.
  return (
    (state === 'final') === isFinal &&
    (!contractStatus || (contractStatus === 1) === (state === 'inProgress')) &&
    (!contractPayType || (contractPayType === 2) === hasLoan) &&
    (!contractPayStatus || (contractPayStatus === 1) === isAllPaid(contract)) &&
    isBetween(timeOfStep(contract, 'signed'), startTime, endTime) &&
    isBetween(timeOfOrderStep(order, WARRANT_STEP.closing), query.finishStartTime, query.finishEndTime) &&
    isBetween(timeOfOrderStep(order, WARRANT_STEP.escrow), query.startTrusteeshipDate, query.endTrusteeshipDate) &&
    (!textOf || textOf(warrantInfo(order)).toUpperCase().includes(value.trim().toUpperCase()))
  );
}

/** Transfer steps after the signature. */
export const transactionArea: Area = ({ get, post, world }) => {
  post<Partial<WarrantQuery>>(DEFAULT_API.WARRANT_LIST, ({ body, user, region }) => {
    // An order without a signing time counts as 0 and so goes to the end of the list, which runs
    // from the newest signature to the oldest.
    const signedAt = ({ contract }: TransactionOrder) => timeOfStep(contract, 'signed') ?? 0;
    // The user sees orders of the chosen region only, and among them those whose contract he may
    // read.
    const found = world.transactionOrders.all
      .filter(
        (order) =>
          order.contract.house.community.area.region === region &&
          mayReadContract(order.contract, user) &&
          fits(order, body),
      )
      .sort((one, other) => signedAt(other) - signedAt(one));
    return pageOf(found, body, warrantInfo);
  });
  get(DEFAULT_API.WARRANT_DETAIL_LIST, (call) => warrantDetail(orderNamed(call, call.query.id)));

  get(DEFAULT_API.GET_WARRANT_ORDER_FLOW_V2_2_7, (call) => warrantFlow(orderNamed(call, call.query.id)));
  get(DEFAULT_API.GET_WARRANT_ORDER_FLOW_V2_8_4, (call) => stepCatalogue(orderNamed(call, call.query.id)));
  // Two paths share one handler, so a step completed through either is refused as done through the
  // other.
  post(DEFAULT_API.CHANGE_WARRANT_STATUS_V2_2_7, completeStep);
  post(BFF_API.POST_CHANGE_WARRANT_STATUS, completeStep);

  get(BFF_API.GET_WARRANT_MATERIAL, (call) =>
    materialRow(orderNamed(call, call.query.warrantId), Number(call.query.warrantStatus)),
  );
  post<StepOfOrder & { buyerHtml?: string; sellerHtml?: string }>(BFF_API.POST_SUBMITMATERIAL, (call) => {
    const { warrantId, warrantStatus, buyerHtml, sellerHtml } = call.body;
    const order = openOrder(call, warrantId);
    const step = Number(warrantStatus);
    // Materials can be written for any step of the order that has a list, not just the one now
    // due.
    if (!hasMaterial(order, step)) fail('该步骤无需填写材料清单');
    // Both sides have to be filled in, and the length limit below applies to each of them
    // separately.
    const [buyer, seller] = [buyerHtml, sellerHtml].map((list) => textRequired(list, '请填写买卖方材料清单'));
    if (Math.max(buyer.length, seller.length) > MAX_MATERIAL) fail(`材料清单最多${MAX_MATERIAL}字`);
    // Writing again for the same step replaces the earlier lists.
    order.materials.set(step, { buyer, seller });
  });

  get(DEFAULT_API.GET_ATTACHMENT_LIST, (call) =>
    backupFileKinds(contractNamed(call, call.query.contractId, 'sale', 'rent'), call),
  );

  post<{ warrantId?: string; houseAppraisal?: number }>(DEFAULT_API.UPDATE_HOUSE_APPRAISAL, (call) => {
    const { warrantId, houseAppraisal } = call.body;
    // This takes a right of its own instead of the officer's role, so openOrder is not used. Only
    // a finished order is refused here.
    if (!call.user.authenticate.evaluationofproperty) fail('您没有修改房屋估价的权限', NOT_FOR_YOU);
    const order = orderNamed(call, warrantId);
    if (stateOfOrder(order) === 'final') fail('交易单已结案');
    // The pattern is tested on the text form, so a missing value becomes "undefined" and is
    // refused before any conversion.
    if (!AMOUNT.test(String(houseAppraisal))) fail('请输入正确的房屋估价');
    order.appraisal = centsOf(houseAppraisal);
  });

  get(DEFAULT_API.GET_WARRANT_USER_LIST, () =>
    world.transactionOrders.officers.map(
      ({ id, name, userCode, photoId }): WarrantOfficer => ({
        id,
        warrantUserName: name,
        userCode,
        onePhotoId: photoId,
        photoId,
      }),
    ),
  );
  post<{ id?: string; warrantUserId?: string }>(DEFAULT_API.WARRANT_ALLOCATION_USER, (call) => {
    const { id, warrantUserId } = call.body;
    if (!call.user.authenticate.assign) fail('您没有分派权证专员的权限', NOT_FOR_YOU);
    const order = orderNamed(call, id);
    if (stateOfOrder(order) === 'final') fail('交易单已结案');
    // Only somebody from the list of officers can be assigned; the id of any other account is
    // refused.
    const officer =
      world.transactionOrders.officers.find((person) => person.id === warrantUserId) ?? fail('该权证专员不存在');
    // Assigning the same officer again ends here, so he does not get a second message.
    if (order.officer === officer) return;
    order.officer = officer;
    const { house, number } = order.contract;
    const content = `交易单${order.number}（合同${number}，房源${house.code}）已分派给您，请跟进过户，入口：权证。`;
    tell(world, [officer], '签约', { title: '权证单分派', content, house }, call.user);
  });
};
