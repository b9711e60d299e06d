/*
 * Answers the calls around reviewing how a deal's commission is split: a paged list, one
 * contract's detail, its shares, its log, and the two decisions. The list and the log start from
 * the approvals of kind `splitReviews`, whose `about` leads to the contract, while the detail and
 * the shares start from a contract id in the query. `examineDetail` builds both the list rows and
 * the detail, so the two show the same fields. A decision needs the id of the split and that of
 * its contract, and changes state through `approvals.decide`.
 */
import { DEFAULT_API } from '@/core/api';
import type {
  CommissionShare,
  ExamineDetail,
  ExamineListRequest,
  ExamineLogEntry,
  ExamineRow,
} from '@/services/commissionExamineService';
import { type Area, type Call, fail, pageOf, Refusal } from '../area';
import { dateTime } from '../dateTime';
import { textRequired } from '../entered';
import { type Approval, canDecide, hasReached } from '../world/approvals';
import type { CommissionPart } from '../world/commission';
import { propertyAddressOf } from '../world/contractPaper';
import { type CommissionSplit, SPLIT_STATE, splitReviews, splitStateOf } from '../world/contractReviews';
import { type Contract, timeOfStep } from '../world/contracts';
import { yuan } from '../world/money';
import { contractNamed, fitsText, isBetween } from './contract';
import { partyNames, placedPartsOf, workplaceOf } from './contractRows';
import { dealRoleName } from './housePeople';

/**
 * These codes are used in both directions: `examineDetail` writes them into `contractType`, and
 * the list reads them back as a filter.
 */
const SALE = 1;
const RENTAL = 2;

/** A linkage partner has the first, the agent the second, who shares with him the last. */
const roleCodes: CommissionPart['role'][] = [
  'partner',
  'agent',
  'discoverer',
  'maintainer',
  'entrust',
  'vip',
  'key',
  'survey',
  'certificate',
  'video',
  'sharer',
];

/**
 * The role number is the position in `roleCodes` plus one: 'partner' gives 1, 'agent' 2 and
 * 'sharer' 11. Reordering that list would therefore change the numbers sent out, and a role absent
 * from it would come out as 0.
 */
function shareRow(part: ReturnType<typeof placedPartsOf>[number], contract: Contract): CommissionShare {
  const { role, person, rate, workplace } = part;
  const { id, house, customer } = contract;
  return {
    detailId: `${id}-${role}`,
    role: roleCodes.indexOf(role) + 1,
    roleDesc: dealRoleName(role, house),
    refId: customer.refId,
    userName: person.name,
    groupName: workplace ?? 'Pelqo合伙人',
    onePhotoId: person.photoId,
    commissionRate: rate,
  };
}

/** What the split is about, and who has handed it in and judged it. */
function examineDetail(contract: Contract): ExamineDetail {
  // A contract without a split still gets a detail: the fields about applicant, examiner and
  // result are then undefined, while those about the deal are filled.
  const { split, number, kind, house, customer, price } = contract;
  // Only the first step is read, and its `end` is absent as long as nobody has decided. Name, time
  // and telephone of the examiner also depend on `end.by`.
  const end = split?.steps[0].end;
  const applicant = split?.applicant;
  return {
    contractNo: number,
    contractType: { sale: SALE, rent: RENTAL, deposit: 3 }[kind],
    signTime: dateTime(timeOfStep(contract, 'signed')),
    saler: partyNames(contract, 'owner'),
    buyer: partyNames(contract, 'customer'),
    estateName: house.community.name,
    contractAddress: propertyAddressOf(house),
    contractRealPrice: yuan(price),
    groupName: workplaceOf(contract),
    refId: customer.refId,
    examiner: end?.by?.name,
    examineTime: end?.by && dateTime(end.at),
    examineResult: split && splitStateOf(split),
    examineCreateBy: applicant?.name,
    submitterCellPhone: applicant?.phone,
    examinerCellPhone: end?.by?.phone,
  };
}

/** One that the system has closed tells of no decision. */
function logEntry({ id, applicant, createdAt, steps, log }: Approval<CommissionSplit>): ExamineLogEntry {
  // The result is 1 for a passed split, -1 for a refused one and 0 where no person decided. An
  // `end` without `by` is thus shown like a split still waiting, with no name, time or message.
  const { end } = steps[0];
  return {
    examineId: id,
    submitName: applicant.name,
    submitTime: dateTime(createdAt),
    checkResult: end?.by ? (end.passed ? 1 : -1) : 0,
    checkName: end?.by?.name,
    checkTime: end?.by && dateTime(end.at),
    checkMessage: end?.by && log[0].reason,
  };
}

/** Who gets which share of a deal. */
export const performanceReviewArea: Area = ({ post, world }) => {
  const { approvals } = world;

  /** The newest split of each contract, for whom it waits or has waited. */
  post<Partial<ExamineListRequest>>(DEFAULT_API.POST_EXAMINE_LIST, ({ user, body }) => {
    // Without a status the list shows what is waiting.
    const { examineStatus = SPLIT_STATE.waiting, contractType, startTime, endTime, searchKeyword } = body;
    // A missing type becomes NaN and finds no kind, so nothing is filtered out by kind. The same
    // happens with 3, which has no entry here.
    const wantedKind = { [SALE]: 'sale', [RENTAL]: 'rent' }[Number(contractType)];
    // Waiting splits are shown to those who can decide them, judged ones to those whom they have
    // reached. With `canDecide` alone a split would vanish from its examiner's list once it is
    // done.
    const concernsUser = examineStatus === SPLIT_STATE.waiting ? canDecide : hasReached;
    // The comparison with `contract.split` drops earlier splits of the same contract, which remain
    // visible in the log.
    const found = approvals.ofKind(splitReviews).filter((task) => {
      const { contract } = task.about;
      return (
        contract.split === task &&
        concernsUser(task, user) &&
        splitStateOf(task) === examineStatus &&
        (!wantedKind || contract.kind === wantedKind) &&
        isBetween(timeOfStep(contract, 'signed'), startTime, endTime) &&
        fitsText(contract, searchKeyword)
      );
    });
    // Rows are built after paging, so the details are worked out for the page asked for and not
    // for everything found.
    const page = pageOf(found, body);
    const rowOf = ({ id, about }: Approval<CommissionSplit>): ExamineRow => ({
      ...examineDetail(about.contract),
      contractId: about.contract.id,
      examineId: id,
    });
    return { ...page, data: page.data.map(rowOf) };
  });

  // The contract is looked up with the call itself and for these two kinds; a deposit is not among
  // them.
  const contractOf = (call: Call) => contractNamed(call, call.query.contractId, 'sale', 'rent');

  post(DEFAULT_API.POST_EXAMINE_DETAIL, (call) => examineDetail(contractOf(call)));
  post(DEFAULT_API.POST_COMMISSION_QUERY, (call) => {
    const contract = contractOf(call);
    return placedPartsOf(contract, call).map((part) => shareRow(part, contract));
  });
  /** In the order of events, as each entry tells of a split and then of its decision. */
  post(DEFAULT_API.POST_EXAMINE_LOG_LIST, (call) => {
    const contract = contractOf(call);
    // Unlike the list, this takes earlier splits of the contract too. `reverse` works on the fresh
    // array from `map`, so the order kept in `approvals` stays as it is.
    return approvals
      .ofKind(splitReviews)
      .filter(({ about }) => about.contract === contract)
      .map(logEntry)
      .reverse();
  });

  /** A refusal is an answer too, for the user to read. */
  const decide = ({ user, body }: Call<Partial<Record<string, string>>>, passed: boolean) => {
    try {
      // The reason is read before the split is looked up, so a rejection without one ends here and
      // nothing has changed.
      const decision = passed ? { passed } : { passed, reason: textRequired(body.reason, '请输入驳回理由') };
      const task = approvals.readOf(splitReviews, body.examineId ?? '', user);
      // The contract id sent along must belong to the split found. Otherwise an id from one
      // contract could decide the split of another.
      if (task.about.contract.id !== body.contractId) fail('审批不存在');
      approvals.decide(task, user, decision);
      return '成功';
    } catch (error) {
      // The caller gets a plain text either way: '成功' or the words of the refusal. Other errors
      // are thrown on, so that a fault in the program is not shown as an answer.
      if (error instanceof Refusal) return error.message;
      throw error;
    }
  };
  post<Partial<Record<string, string>>>(DEFAULT_API.POST_EXAMINE_ADOPT, (call) => decide(call, true));
  post<Partial<Record<string, string>>>(DEFAULT_API.POST_EXAMINE_REJECT, (call) => decide(call, false));
};
