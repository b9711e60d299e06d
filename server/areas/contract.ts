/*
 * Answers requests about contracts for sale, for rent and for deposits: paged lists, reviews,
 * details, the signing time of a paper contract and the photos of its pages. A request that names
 * one contract gets it through contractNamed, or through ownContract where the agent's own steps
 * are concerned, and hands it to the builders in contractRows. Lists start from readable and
 * narrow what it finds. The checks rely on fail throwing, so the lines after them take the
 * contract as found and permitted. Contracts and approvals live in the shared world, so a step
 * taken here shows in the next answer.
 */
import dayjs from 'dayjs';
import { BFF_API, DEFAULT_API } from '@/core/api';
import { CONTRACT_PHOTO } from '@/core/contractStatus';
import type {
  ContractListRequest,
  ContractReviewDecision,
  ContractReviewRequest,
  MainBodyUpload,
} from '@/services/contractRecords';
import type { DepositListRequest } from '@/services/depositContractService';
import { type Area, type Call, fail, pageOf } from '../area';
import { dateTime } from '../dateTime';
import { picturesEntered, textRequired } from '../entered';
import { fileAt } from '../fileAddress';
import { type Approval, canDecide, hasDecided } from '../world/approvals';
import { handInSplit, rentalPaperReviews, saleReviews } from '../world/contractReviews';
import {
  type Contract,
  type ContractKind,
  isCarrier,
  isListed,
  mayCarryOut,
  mayReadContract,
  receivedOf,
  statusOf,
  takeStep,
  timeOfStep,
} from '../world/contracts';
import { yuan } from '../world/money';
import {
  canTakeMainBody,
  changeRecord,
  contractDetail,
  contractRow,
  depositDetail,
  depositRow,
  lacksMainBody,
  mainBodyRows,
  photoRows,
  receiptRows,
  reviewRow,
  statusFlow,
  workplaceOf,
} from './contractRows';

/**
 * Sent with the refusal when the contract exists but this user may not read it, which sets that
 * case apart from a contract that is not found.
 */
const NOT_FOR_YOU = -501;
/**
 * In milliseconds, for rounding the sealing time to full seconds.
 */
const SECOND = 1000;
/** Stands for no day. */
const NO_DAY = '1900-01-01';

/**
 * Finds a contract by id among the kinds that the caller accepts. The id may come as a number or
 * as text, since it is compared as text: 12 and "12" name the same contract. One of another kind
 * is answered as if it did not exist, so a deposit's id does not open a sale. The right to read is
 * checked last.
 */
export function contractNamed({ world, user }: Pick<Call, 'world' | 'user'>, id: unknown, ...kinds: ContractKind[]) {
  const contract = world.contracts.find((each) => each.id === String(id));
  if (!contract || !kinds.includes(contract.kind)) return fail('合同不存在');
  return mayReadContract(contract, user) ? contract : fail('您没有查看该合同的权限', NOT_FOR_YOU);
}

/** One that the user may have signed, and hand in what was signed. */
export function ownContract(call: Pick<Call, 'world' | 'user'>, id: unknown, kind: ContractKind) {
  // Reading comes first: a user who may not even read the contract gets that refusal, and one who
  // may read it but not carry it out gets the second.
  const contract = contractNamed(call, id, kind);
  return mayCarryOut(contract, call.user) ? contract : fail('仅合同的经纪人可以操作');
}

/**
 * Looks for the text, whatever its case, in the numbers, names, address and workplace of a
 * contract. One word must contain the whole text; it is not split, so a name and a number typed
 * together do not match two separate words. Blank text is trimmed to nothing, which is part of
 * every word, so it leaves the list as it is.
 */
export function fitsText(contract: Contract, text?: string | null) {
  const { number, house, customer, parties, agent } = contract;
  const wanted = (text ?? '').trim().toUpperCase();
  const words = [number, house.code, house.community.name, house.community.address, customer.no, agent.name];
  return [...words, workplaceOf(contract), ...parties.map(({ name }) => name)].some((word) =>
    word.toUpperCase().includes(wanted),
  );
}

/**
 * A missing list stays undefined, so picturesEntered is the one to settle what that means.
 */
const idsOf = (photos?: readonly { uid: string }[]) => photos?.map(({ uid }) => uid);

/** Both ends are whole days. */
export function isBetween(at: number | undefined, from?: string | null, to?: string | null) {
  // Days are compared as text, which works because year, month and day stand in that order with
  // fixed widths. An end given as 10:30 is cut to its day, so something done at 08:00 on that day
  // still counts.
  const day = dateTime(at).slice(0, 10);
  // An end that is missing or begins with NO_DAY leaves its side open.
  const [first, last] = [from, to].map((end) => (end?.startsWith(NO_DAY) ? '' : (end?.slice(0, 10) ?? '')));
  return (!first || day >= first) && (!last || day <= last);
}

/** Contracts for sale and for rent, and deposits. */
export const contractArea: Area = ({ get, post, world }) => {
  const { approvals } = world;

  /** In the city that the app is set to. The office also finds what it goes on with elsewhere for somebody who has left. */
  const isHere = (contract: Contract, { user, region }: Call<unknown>) =>
    contract.house.community.area.region === region || (user.role === 'SA' && isCarrier(world, contract, user));

  /** The newest first. */
  const readable = (call: Call<unknown>, kind: ContractKind) =>
    world.contracts
      .filter(
        (contract) =>
          contract.kind === kind &&
          isListed(contract) &&
          mayReadContract(contract, call.user) &&
          isHere(contract, call),
      )
      .sort((one, other) => other.steps[0].at - one.steps[0].at);

  // Makes the handler for one kind, so sales and rentals share the same filters.
  const list = (kind: ContractKind) => (call: Call<Partial<ContractListRequest>>) => {
    const { anyWhere, startTime, endTime, contractStatus, contractStatusStr, appContractType } = call.body;
    // The comma-separated statuses win over the single one: "3,5" becomes two wanted texts and
    // contractStatus is then ignored. With neither given, no status is filtered out. Statuses are
    // compared as text because the request may bring them either way.
    const statuses = contractStatusStr ? contractStatusStr.split(',') : contractStatus ? [String(contractStatus)] : [];
    // Type 2 asks for contracts whose terms have been changed; other values do not narrow the
    // list.
    const found = readable(call, kind).filter(
      (contract) =>
        (!statuses.length || statuses.includes(String(statusOf(contract)))) &&
        (Number(appContractType) !== 2 || contract.changedAt !== undefined) &&
        isBetween(timeOfStep(contract, 'created'), startTime, endTime) &&
        fitsText(contract, anyWhere),
    );
    return pageOf(found, call.body, (contract) => contractRow(contract, call));
  };
  post(DEFAULT_API.CONTRACT_LIST, list('sale'));
  post(DEFAULT_API.CONTRACT_RENT_LIST, list('rent'));

  // Makes the handler for one set of review kinds. The typeof saleReviews ties the parameter to
  // the shape that approvals.ofKind is given here.
  const reviews = (kind: typeof saleReviews) => (call: Call<Partial<ContractReviewRequest>>) => {
    const { anyWhere, approvalStartTime, approvalEndTime, examineType, pageIndex, pageSize } = call.body;
    // Type 2 lists what the user has decided; with another value, or none, he gets what he can
    // decide now.
    const isAsked = examineType === 2 ? hasDecided : canDecide;
    // The time of the first step that has ended, or of the task's creation while none has. Filter
    // and order both use it, and reviewRow shows the same time, so the dates in the list agree
    // with its order.
    const timeOf = (task: Approval) => task.steps.find(({ end }) => end)?.end?.at ?? task.createdAt;
    const found = approvals
      .ofKind(kind)
      .filter(
        (task) =>
          isAsked(task, call.user) &&
          isBetween(timeOf(task), approvalStartTime, approvalEndTime) &&
          fitsText(task.about.contract, anyWhere),
      )
      .sort((one, other) => timeOf(other) - timeOf(one));
    return pageOf(found, { page: pageIndex, size: pageSize }, (task) => reviewRow(task, call));
  };
  post(DEFAULT_API.CONTRACT_LEGAL, reviews(saleReviews));
  post(DEFAULT_API.CONTRACT_RENT_LEGAL, reviews(rentalPaperReviews));

  post<Partial<ContractReviewDecision>>(DEFAULT_API.CONTRACT_REJECTINFORMATION, (call) => {
    const { contractId, isPass, message, photos } = call.body;
    const { review } = contractNamed(call, contractId, 'sale', 'rent');
    if (!review) return fail('该合同无需审核');
    // A pass is exactly 1. Whatever else comes, a missing value included, is a rejection and has
    // to give its reason.
    if (isPass !== 1) textRequired(message, '请输入驳回信息');
    approvals.decide(review, call.user, {
      passed: isPass === 1,
      reason: message ?? undefined,
      pictures: picturesEntered(world, idsOf(photos)).map((id) => fileAt(call, id)),
    });
  });

  get(DEFAULT_API.CONTRACT_DETAIL, (call) => contractDetail(contractNamed(call, call.query.id, 'sale'), call));
  get(DEFAULT_API.CONTRACT_RENT, (call) => contractDetail(contractNamed(call, call.query.id, 'rent'), call));
  get(DEFAULT_API.CONTRACT_ORDERSTATUSFLOW, (call) => statusFlow(contractNamed(call, call.query.id, 'sale')));
  get(DEFAULT_API.CONTRACT_RENTTATUSFLOW, (call) => statusFlow(contractNamed(call, call.query.id, 'rent')));
  // This route and the next take the id from call.id, not from the query as their neighbours do.
  get(DEFAULT_API.GET_PAYMENT_LIST, (call) => receiptRows(contractNamed(call, call.id, 'sale', 'rent')));
  get(DEFAULT_API.GET_RENTEL, (call) => yuan(receivedOf(contractNamed(call, call.id, 'sale', 'rent'))));
  /** A sale's papers belong to its transfer, which groups them itself. */
  get(DEFAULT_API.GET_CONTRACT_PHOTO, (call) => {
    const contract = contractNamed(call, call.query.id, 'sale', 'rent');
    const photos = photoRows(contract, call);
    return contract.kind === 'rent' ? photos : photos.filter(({ imgType }) => imgType === CONTRACT_PHOTO.mainBody);
  });

  // The type is turned into a number because a query brings text. A missing one becomes NaN, which
  // changeRecord treats like an ending, not a change.
  get(DEFAULT_API.GET_CONTRACT_CHANGE_INFO, (call) =>
    changeRecord(contractNamed(call, call.query.contractId, 'sale', 'rent'), call, Number(call.query.type)),
  );

  post<{ contractId?: string; signTime?: string }>(BFF_API.CHANGE_CONTRACT_STATUS, (call) => {
    const contract = ownContract(call, call.body.contractId, 'sale');
    const at = dayjs(call.body.signTime).valueOf();
    const sealedAt = timeOfStep(contract, 'sealed') ?? 0;
    // Printing must be the latest step. Once the signing time is taken, the last step is another
    // one and a second attempt is refused here.
    if (contract.steps.at(-1)?.step !== 'printed') fail('该合同当前状态不能提交签约时间');
    // The time must reach the full second after sealing: sealed at 5400 ms, the bound is 5000 +
    // 1000 = 6000. The comparison is negated on purpose of NaN: an unreadable time makes it false
    // and is refused, while a plain "less than" would let it through.
    if (!(at >= Math.floor(sealedAt / SECOND) * SECOND + SECOND)) fail('请选择大于最新一次有章打印时间');
    if (at > Date.now()) fail('请选择小于当前时间');
    // The step is dated with the time entered, not with the moment of the request.
    takeStep(world, contract, 'signed', at);
  });

  get(BFF_API.GET_MAIN_BODY_CONTRACT_LIST, (call) => mainBodyRows(contractNamed(call, call.query.id, 'sale'), call));
  post<Partial<MainBodyUpload>>(BFF_API.UPLOAD_MAIN_BODY_CONTRACT, (call) => {
    const contract = ownContract(call, call.body.contractId, 'sale');
    if (!canTakeMainBody(contract)) fail('该合同当前状态不能上传主体合同');
    // Photos already on the contract, by id, so that pages sent again can be recognised.
    const held = new Map(contract.photos.map((photo) => [photo.id, photo]));
    const rules = { before: [...held.keys()], most: 99, missing: '请上传主体合同' };
    // The pages take the order in which they were sent. A known id keeps its photo with the first
    // uploader and time; a new one is recorded for this user and now. Sending the same ids in
    // another order therefore just reorders the pages.
    const pages = picturesEntered(world, idsOf(call.body.photos), rules).map(
      (id) => held.get(id) ?? { id, type: CONTRACT_PHOTO.mainBody, by: call.user, at: Date.now() },
    );
    // This has to be asked before the photos are replaced, because lacksMainBody is false as soon
    // as a page is there. For a house already transferred, the filed step then gets the time of
    // the real handing in.
    const filed = lacksMainBody(contract) && contract.steps.find(({ step }) => step === 'filed');
    if (filed) filed.at = Date.now();
    // What was sent replaces the whole main body, so a page left out is dropped. Photos of other
    // types stay behind the pages.
    contract.photos = [...pages, ...contract.photos.filter(({ type }) => type !== CONTRACT_PHOTO.mainBody)];
    takeStep(world, contract, 'filed');
    handInSplit(world, contract);
  });

  // One day serves as both ends of the range, so createTime finds the deposits made on that day.
  post<Partial<DepositListRequest>>(DEFAULT_API.GET_DEPOSIT_CONTRACT_LIST, (call) => {
    const { anyWhere, advanceContractStatus, createTime } = call.body;
    const found = readable(call, 'deposit').filter(
      (contract) =>
        (!advanceContractStatus || statusOf(contract) === advanceContractStatus) &&
        isBetween(timeOfStep(contract, 'created'), createTime, createTime) &&
        fitsText(contract, anyWhere),
    );
    return pageOf(found, call.body, (contract) => depositRow(contract, call));
  });
  get(DEFAULT_API.GET_DEPOSIT_CONTRACT_DETAIL, (call) =>
    depositDetail(contractNamed(call, call.query.advanceContractId, 'deposit'), call),
  );
  get(DEFAULT_API.GET_DEPOSIT_ORDER_STATUS_FLOW, (call) => statusFlow(contractNamed(call, call.query.id, 'deposit')));
  // Deposit photos are numbered from 1 in their stored order and carry nothing but number and
  // address.
  get(DEFAULT_API.GET_DEPOSIT_CONTRACT_PHOTOS, (call) =>
    photoRows(contractNamed(call, call.query.id, 'deposit'), call).map(({ imgUrl }, index) => ({
      index: index + 1,
      imgUrl,
    })),
  );
};
