import { CONTRACT_STATUS } from '@/core/contractStatus';
import { type Approval, type ApprovalKind, type Decision, waitingStep } from './approvals';
import { type CommissionPart, commissionPartsOf } from './commission';
import {
  backToDraft,
  type Contract,
  carriersOf,
  endPaidRental,
  hasFailed,
  statusOf,
  takeStep,
  timeOfStep,
} from './contracts';
import { isOnMarket } from './houses';
import { messageOfEnd } from './messageTexts';
import { tell } from './tell';
import type { World } from './world';

/** Its applicant, the contract's agent, hears of it anyway. */
function tellOthers(world: World, contract: Contract, decision: Decision, task: Approval) {
  if (!task.log[0].by) return;
  tell(
    world,
    carriersOf(world, contract),
    '系统消息',
    messageOfEnd(task, decision, task.applicant.name),
    contract.agent,
  );
}

/** The review of a sale before it is sealed; refused, it is a draft again. */
export const saleReviews: ApprovalKind<{ contract: Contract; world: World }> = {
  ended({ contract, world }, decision, task) {
    if (decision.passed) takeStep(world, contract, 'approved', task.log[0].at);
    else if (statusOf(contract) === CONTRACT_STATUS.inReview) backToDraft(contract);
    tellOthers(world, contract, decision, task as Approval);
  },
};

/** The review of the papers of a signed rental. */
export const rentalPaperReviews: ApprovalKind<{ contract: Contract; world: World }> = {
  ended({ contract, world }, decision, task) {
    tellOthers(world, contract, decision, task as Approval);
    if (!decision.passed) return;
    const [{ at }] = task.log;
    takeStep(world, contract, 'papersPassed', at);
    handInSplit(world, contract, at);
    endPaidRental(world, contract, at);
  },
};

/** Asks the reviewers of the office for the review that comes next. */
export function askForReview(world: World, contract: Contract, at?: number) {
  const { agent, storeId, house, number } = contract;
  const isSale = contract.kind === 'sale';
  contract.review = world.approvals.open<{ contract: Contract; world: World }>(
    isSale ? saleReviews : rentalPaperReviews,
    {
      type: isSale ? 2 : 26,
      applicant: agent,
      storeId,
      about: { contract, world },
      content: `${house.community.name}（${number}）${isSale ? '买卖合同' : '租赁备件'}`,
      steps: [{ roles: ['PG'], at: 'office' }],
      at,
    },
  ) as Approval;
  return contract.review;
}

export interface CommissionSplit {
  contract: Contract;
  parts: CommissionPart[];
}

/** The manager of the house's region judges who gets which share of a commission. */
export const splitReviews: ApprovalKind<CommissionSplit> = {
  ended: ({ contract }, decision, task, world) => tellOthers(world, contract, decision, task as Approval),
};

/** As the review of splits counts them. */
export const SPLIT_STATE = { waiting: 0, passed: 1, refused: -1, closed: 2 } as const;

/** Closed where the contract has come to nothing. */
export function splitStateOf(task: Approval<CommissionSplit>) {
  if (hasFailed(task.about.contract)) return SPLIT_STATE.closed;
  if (waitingStep(task)) return SPLIT_STATE.waiting;
  return task.steps.every(({ end }) => end?.passed) ? SPLIT_STATE.passed : SPLIT_STATE.refused;
}

/** The agent's split goes to its review once the deal is settled, and again with new papers after a refusal. */
export function handInSplit(world: World, contract: Contract, at?: number) {
  const { agent, storeId, house, number, kind, split } = contract;
  const isSettled = timeOfStep(contract, kind === 'sale' ? 'filed' : 'papersPassed') !== undefined;
  if (kind === 'deposit' || !isSettled || (split && splitStateOf(split) !== SPLIT_STATE.refused)) return undefined;
  contract.split = world.approvals.open(splitReviews, {
    type: 3,
    applicant: agent,
    storeId,
    about: { contract, parts: commissionPartsOf({ ...contract, split: undefined }, world) },
    content: `${house.community.name}（${number}）业绩分配`,
    steps: [{ roles: ['CAD'], at: 'office', region: house.community.area.region }],
    at,
  });
  return contract.split;
}

const isRefused = ({ steps }: Approval) => steps.some(({ end }) => end && !end.passed);

/** The office has put right what was refused about a contract, and asks once more. */
export function reviewAnew(world: World, contract: Contract) {
  const { review, split, number } = contract;
  if (hasFailed(contract)) throw new Error(`${number} has come to nothing`);
  if (split && splitStateOf(split) === SPLIT_STATE.refused) return void handInSplit(world, contract);
  if (!review || !isRefused(review)) throw new Error(`nothing about ${number} was refused`);
  if (contract.kind === 'sale') handInSale(world, contract);
  else askForReview(world, contract);
}

/** From now on nobody else can buy the house. */
export function handInSale(world: World, contract: Contract) {
  const { house } = contract;
  if (!isOnMarket(house)) throw new Error(`${house.code} is not on the market`);
  takeStep(world, contract, 'submitted');
  askForReview(world, contract);
}
