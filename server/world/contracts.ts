// Sales, rentals and deposits. `takeStep` moves one on, `endContract` lets it come to nothing; its house and customer follow.
// `statusOf` and `receivedOf` are worked out. `contractNamed(call, id, 'sale')` gives one that the user may read; `askForReview`
// opens its task, `sendContract` asks the parties for their signatures through links, `redraft` takes them back when the terms
// change. `carriersOf` are those who go on with one, and hear of it. `commissionPartsOf` tells the shares of a deal,
// `handInSplit` sends them to the regional manager.

import dayjs from 'dayjs';
import { CONTRACT_STATUS, type ContractPhotoType, type ContractStatus } from '@/core/contractStatus';
import { lineSignStatus } from '@/core/partyCodes';
import type { RentContractRecord } from '@/services/onlineSignRecords';
import { type Approval, hasReached, waitingStep } from './approvals';
import type { CommissionSplit } from './contractReviews';
import type { Customer } from './customers';
import { beginSigning, settleHouse } from './houseDeals';
import { HOUSE_STATUS, type House } from './houses';
import { contractGivenUp, depositStranded, draftLapsed, signaturesVoid } from './messageTexts';
import { hasRole, hasStayed, storeIn } from './organization';
import type { Account, User } from './people';
import { storeOf } from './stores';
import { tell } from './tell';
import type { World } from './world';

export type ContractKind = 'sale' | 'rent' | 'deposit';

/** The steps of each kind in their order; a contract has taken the first of them, without gaps. */
export const ROADS = {
  sale: ['created', 'submitted', 'approved', 'sealed', 'printed', 'signed', 'filed', 'transferred', 'completed'],
  rent: ['created', 'sealed', 'printed', 'signed', 'filed', 'papersPassed', 'completed'],
  deposit: ['created', 'sealed', 'printed', 'signed', 'filed', 'converted', 'completed'],
} as const;

type RoadStep = (typeof ROADS)[ContractKind][number];
/** Leaves the road for good. */
type Failure = 'invalid' | 'terminated' | 'closed';
export type ContractStep = RoadStep | Failure;

const { drafted, inReview, approved, sealed, signed, papersPassed, transferred, converted, completed } =
  CONTRACT_STATUS;

const statusAfter: Record<ContractStep, ContractStatus> = {
  created: drafted,
  submitted: inReview,
  approved,
  sealed,
  printed: sealed,
  signed,
  filed: signed,
  papersPassed,
  transferred,
  converted,
  completed,
  invalid: CONTRACT_STATUS.invalid,
  terminated: CONTRACT_STATUS.terminated,
  closed: CONTRACT_STATUS.closed,
};

export interface ContractParty {
  side: 'owner' | 'customer';
  /** Beside the main party of his side, or speaks for him. */
  role?: 'joint' | 'agent';
  name: string;
  phone: string;
}

interface Receipt {
  id: string;
  at: number;
  /** In cents, as all money of a contract. */
  amount: number;
  payer: ContractParty['side'];
  /** A key of the enumeration `contractCollectionPaymentType`. */
  type: number;
  remark: string;
}

/** What the payer scans to pay a part of the agency fee. */
export interface PaymentCode extends Omit<Receipt, 'id' | 'at'> {
  /** The path of the page that takes the payment. */
  link: string;
}

interface ContractPhoto {
  id: string;
  type: ContractPhotoType;
  by: Account;
  at: number;
}

/** What was sent to the phone of one party. */
interface Signature {
  party: ContractParty;
  /** Which tells his side and role; the contract may have other parties by now. */
  code: number;
  status: (typeof lineSignStatus)[keyof typeof lineSignStatus];
  at?: number;
  /** The path of the page that signs. */
  link: string;
}

/** A contract that is signed on the phones of its parties. */
export interface Signing {
  by: Account;
  at: number;
  signatures: Signature[];
  completedAt?: number;
}

/** A rental as it was entered on the phone. */
interface RentalDraft {
  record: RentContractRecord;
  /** Whether its PDF was made, and of the terms as they are now; before that it is nobody else's business. */
  paper: 'none' | 'older' | 'newest';
}

/** A contract of a sale, a rental or a deposit: one record for all areas. */
export interface Contract {
  id: string;
  /** What people quote, such as MM2026120417. */
  number: string;
  kind: ContractKind;
  house: House;
  /** Who had which part in the house when it left the market for this contract; absent while it has not. */
  houseRoles?: House['roles'];
  customer: Customer;
  agent: Account;
  /** For which its agent has made it, whatever post he works in today. */
  storeId: string;
  /** Works for its customer beside its agent, and earns so many per cent of what the two get. */
  sharer?: Customer['partner'];
  /** Who has drafted it for its agent, in sign mode 2. */
  drafter?: Account;
  parties: ContractParty[];
  /** What is paid for the house; a month's rent, or the deposit. */
  price: number;
  /** What each side owes the network. */
  fee: Record<ContractParty['side'], number>;
  receipts: Receipt[];
  /** The newest, which alone can be paid. */
  paymentCode?: PaymentCode;
  photos: ContractPhoto[];
  /** 1 drafted in all its terms, 2 in the simple form. */
  mode: 1 | 2;
  /** In mode 2 an agent who signs is named. */
  signMode: 1 | 2;
  steps: { step: ContractStep; at: number }[];
  /** Absent for one that was entered elsewhere. */
  draft?: RentalDraft;
  /** Grows with each change of its terms, and when it is sent: a form of an older one overwrites nothing. */
  revision: number;
  /** Which form has begun it, and may not know that yet: the answer to its first save can get lost. */
  firstForm?: string;
  /** Which form was saved last, while nobody has sent the contract since: it may come again, as its answer may be lost. */
  lastForm?: string;
  /** Absent for one on paper. */
  signing?: Signing;
  /** The path of the page on which the store's desk has it signed on paper. */
  printLink?: string;
  /** When its terms were changed after the signature. */
  changedAt?: number;
  /** Its termination was asked for and is under review. */
  isEnding?: boolean;
  /** The newest task that asks for its review. */
  review?: Approval;
  /** The newest task that asks for the review of its commission's split. */
  split?: Approval<CommissionSplit>;
  /** The contract that a deposit has become. */
  successor?: Contract;
  /** The PDF, once somebody has asked for it. */
  pdfId?: string;
  /** The same of the terms as they were changed. */
  changedPdfId?: string;
}

const letters: Record<ContractKind, string> = { sale: 'MM', rent: 'ZL', deposit: 'DJ' };

/** The names of the contract that is number `index` of all. */
const namesOfContract = (kind: ContractKind, index: number, createdAt: number) => ({
  id: String(500_001 + index),
  number: `${letters[kind]}${dayjs(createdAt).format('YYYYMM')}${String(index + 1).padStart(4, '0')}`,
});

/** The store for which he looks after the customer, where it is one of the house's city; else his own one there. */
function storeFor({ house, customer, agent }: Pick<Contract, 'house' | 'customer' | 'agent'>) {
  const { region } = house.community.area;
  const store = customer.maintainerId === agent.id ? storeOf(customer.storeId ?? '') : undefined;
  return (store?.region === region ? store : (storeIn(agent, region) ?? store))?.id ?? '';
}

/** The customer's partner or, where that one makes the deal, who has asked him to be it. */
function sharerBeside({ id }: Account, { maintainerId, partner }: Customer): Contract['sharer'] {
  if (!partner || !maintainerId) return undefined;
  if (id === maintainerId) return partner;
  return id === partner.id ? { id: maintainerId, rate: 100 - partner.rate } : undefined;
}

/** What a contract has from its beginning, and keeps: its agent may change his post, and its customer his agent. */
export function beginContract(
  kind: ContractKind,
  index: number,
  deal: Pick<Contract, 'house' | 'customer' | 'agent' | 'steps'>,
) {
  const { house, customer, agent, steps } = deal;
  const parties: Contract['parties'] = [
    { side: 'owner', name: house.ownerName, phone: house.ownerPhone },
    { side: 'customer', name: customer.name, phone: customer.phones[0] },
  ];
  return {
    ...namesOfContract(kind, index, steps[0].at),
    ...deal,
    kind,
    storeId: storeFor(deal),
    sharer: sharerBeside(agent, customer),
    parties,
    revision: 1,
    receipts: [],
    photos: [],
  };
}

export const statusOf = ({ steps }: Pick<Contract, 'steps'>) => statusAfter[steps[steps.length - 1].step];

export const timeOfStep = ({ steps }: Contract, step: ContractStep) => steps.find((taken) => taken.step === step)?.at;

export const feeOf = ({ fee }: Pick<Contract, 'fee'>) => fee.owner + fee.customer;
export const receivedOf = ({ receipts }: Pick<Contract, 'receipts'>) =>
  receipts.reduce((sum, { amount }) => sum + amount, 0);
export const unpaidOf = (contract: Contract) => Math.max(0, feeOf(contract) - receivedOf(contract));
export const isAllPaid = (contract: Contract) => unpaidOf(contract) === 0;

/** What one side still owes; what the other has paid beyond its own share counts for it. */
export function unpaidBy(contract: Contract, side: ContractParty['side']) {
  const paid = receivedOf({ receipts: contract.receipts.filter(({ payer }) => payer === side) });
  return Math.min(Math.max(0, contract.fee[side] - paid), unpaidOf(contract));
}

/** In signing once the contract is under review or sealed, gone once it is signed. */
export function houseStatusAfter(status: ContractStatus) {
  const isUnderWay = status === inReview || status === approved || status === sealed;
  if (isUnderWay) return HOUSE_STATUS.signing;
  const isDone = [signed, papersPassed, transferred, completed].some((each) => each === status);
  return isDone ? HOUSE_STATUS.dealt : HOUSE_STATUS.onMarket;
}

/** Signed, but not transferred, checked or paid to its end. */
export const hasOpenDeal = ({ contracts }: Pick<World, 'contracts'>, house: House) =>
  contracts.some((contract) => {
    const status = contract.house === house && contract.kind !== 'deposit' ? statusOf(contract) : drafted;
    return houseStatusAfter(status) === HOUSE_STATUS.dealt && status !== completed;
  });

/** A draft on which money was paid: its terms are being changed, and its house is nobody else's meanwhile. */
const holdsHouse = (contract: Contract) => statusOf(contract) === drafted && receivedOf(contract) > 0;

export const houseStatusWith = (contract: Contract) =>
  holdsHouse(contract) ? HOUSE_STATUS.signing : houseStatusAfter(statusOf(contract));

const failures: Record<Failure, string> = { invalid: '合同已无效', terminated: '合同已解约', closed: '合同已关闭' };

/** It has come to nothing. */
export const hasFailed = ({ steps }: Contract) => steps[steps.length - 1].step in failures;

/** The newest of each kind that ask for a decision about it. */
const tasksOf = ({ review, split }: Contract) =>
  [review, split as Approval | undefined].filter((task) => task !== undefined);

/** Whoever comes while the house is being sold earns nothing from that. */
export function keepHouseRoles(contract: Contract) {
  const { kind, house, houseRoles = { ...house.roles } } = contract;
  const isOnMarket = kind === 'deposit' || houseStatusWith(contract) === HOUSE_STATUS.onMarket;
  contract.houseRoles = isOnMarket ? undefined : houseRoles;
}

/** The house follows its contract. */
function changeSteps(contract: Contract, steps: Contract['steps']) {
  const { kind, house } = contract;
  const before = houseStatusWith(contract);
  contract.steps = steps;
  const now = houseStatusWith(contract);
  keepHouseRoles(contract);
  if (kind !== 'deposit' && now !== before && !house.bank) house.status = now;
}

/** Takes a step of the road, and those before it that were not taken yet. A contract that has ended stays where it is. */
export function takeStep(world: World, contract: Contract, step: RoadStep, at = Date.now()) {
  if (hasFailed(contract)) return;
  const road: readonly RoadStep[] = ROADS[contract.kind];
  const missing = road.slice(contract.steps.length, road.indexOf(step) + 1);
  const before = houseStatusWith(contract);
  changeSteps(contract, [...contract.steps, ...missing.map((each) => ({ step: each, at }))]);
  if (contract.kind === 'deposit') return;
  const now = houseStatusWith(contract);
  if (now === HOUSE_STATUS.signing && now !== before) beginSigning(world, contract.house);
  if (now !== HOUSE_STATUS.dealt) return;
  if (now !== before) settle(world, contract, at);
  if (contract.kind === 'sale') followWithDeposit(world, contract, at);
}

/** Its house is sold or let: what others have drafted about it comes to nothing, and a sale is transferred. */
function settle(world: World, contract: Contract, at: number) {
  settleHouse(world, contract, at);
  strandDeposits(world, contract.house, '已由其他合同成交', contract);
  for (const other of world.contracts) {
    if (other.house !== contract.house || other === contract) continue;
    if (statusOf(other) === drafted) {
      endContract(world, other, 'invalid', at);
      tell(world, carriersOf(world, other), '签约', draftLapsed(other, receivedOf(other)));
    }
  }
  if (contract.kind === 'sale') world.transactionOrders.begin(contract);
}

/** Customers have paid for a house that they do not get now. */
export function strandDeposits(world: World, house: House, why: string, sale?: Contract) {
  for (const deposit of world.contracts) {
    if (deposit.house !== house || deposit.kind !== 'deposit' || statusOf(deposit) !== signed) continue;
    if (sale && hasLedTo(deposit, sale)) continue;
    tell(world, carriersOf(world, deposit), '签约', depositStranded(deposit, why));
  }
}

/** A rental is done with once its papers have passed and its whole fee has come in, whichever is later. */
export function endPaidRental(world: World, contract: Contract, at?: number) {
  if (statusOf(contract) === papersPassed && isAllPaid(contract)) takeStep(world, contract, 'completed', at);
}

/** It was paid by the customer who has bought the house now. */
const hasLedTo = (deposit: Contract, sale: Contract) =>
  deposit.successor === sale ||
  (!deposit.successor &&
    deposit.house === sale.house &&
    deposit.customer === sale.customer &&
    statusOf(deposit) === signed);

/** The deposit that led to a sale becomes it, and is done with when the sale is. */
function followWithDeposit(world: World, sale: Contract, at: number) {
  const deposit = world.contracts.find((each) => each.kind === 'deposit' && !hasFailed(each) && hasLedTo(each, sale));
  if (!deposit) return;
  deposit.successor = sale;
  takeStep(world, deposit, statusOf(sale) === completed ? 'completed' : 'converted', at);
}

/** Nobody has it signed on paper any more. */
export function withdrawPrint({ links }: World, { printLink }: Contract, why: string) {
  if (printLink) links.withdraw(printLink, why);
}

/** What was sent or shown to the parties counts no longer; those who have signed read that too. What was paid stays paid. */
function withdrawLinks(world: World, contract: Contract, why: string) {
  const { links } = world;
  const { signing, paymentCode } = contract;
  withdrawPrint(world, contract, why);
  if (paymentCode) links.withdraw(paymentCode.link, '该收款码已失效');
  for (const signature of signing?.signatures ?? []) {
    if (!signing?.completedAt) signature.status = lineSignStatus.void;
    links.revoke(signature.link, why);
  }
}

/** The contract comes to nothing, and what still waits for its review or a signature is closed. */
export function endContract(world: World, contract: Contract, how: Failure, at = Date.now()) {
  if (hasFailed(contract)) return;
  withdrawLinks(world, contract, failures[how]);
  changeSteps(contract, [...contract.steps, { step: how, at }]);
  for (const task of tasksOf(contract)) {
    if (waitingStep(task)) world.approvals.finishStep(task, { passed: false, reason: failures[how] }, undefined, at);
  }
}

export const backToDraft = (contract: Contract) => changeSteps(contract, contract.steps.slice(0, 1));

/** Other terms have to be sealed, sent and signed anew. */
export function redraft(world: World, contract: Contract, by?: Account) {
  const { signing } = contract;
  const wasSent = signing && statusOf(contract) === sealed;
  withdrawLinks(world, contract, '该合同已变更，请使用最新收到的链接签署');
  contract.pdfId = undefined;
  backToDraft(contract);
  if (wasSent) tell(world, carriersOf(world, contract), '签约', signaturesVoid(contract, by), by);
}

/** The office ends what nobody signs any more, and its house is free again. */
export function giveUp(world: World, contract: Contract) {
  const { kind, number, price } = contract;
  const status = statusOf(contract);
  const isSigned = kind !== 'deposit' && houseStatusAfter(status) === HOUSE_STATUS.dealt;
  if (isSigned || status === converted || status === completed || hasFailed(contract))
    throw new Error(`${number} was signed, or has ended`);
  endContract(world, contract, 'invalid');
  const paid = kind === 'deposit' && status === signed ? price : receivedOf(contract);
  tell(world, carriersOf(world, contract), '签约', contractGivenUp(contract, paid));
}

/** It is his, or he has drafted it for the one whose it is. */
export const isAgentOf = ({ agent, drafter }: Contract, user: Account) => agent === user || drafter === user;

export const carriesOut = (contract: Contract, person: Account) =>
  isAgentOf(contract, person) && hasStayed(person, contract.house.community.area.region, contract.steps[0].at);

/**
 * Who goes on with it: its agent and who has drafted it for him, or the office once neither works for his store of then.
 * Nobody else knows of one that is not listed.
 */
export function carriersOf({ staff }: Pick<World, 'staff'>, contract: Contract) {
  const own = staff.filter((person) => carriesOut(contract, person));
  return own.length || !isListed(contract) ? own : staff.filter((person) => hasRole(person, 'SA'));
}

export const isCarrier = (world: Pick<World, 'staff'>, contract: Contract, person: Account) =>
  carriersOf(world, contract).includes(person);

/** Has it signed, and hands in what was signed. */
export const mayCarryOut = (contract: Contract, user: User) => carriesOut(contract, user) || user.role === 'SA';

/** A rental of which there is no PDF yet stands in no list. */
export const isListed = ({ draft }: Contract) => draft?.paper !== 'none';

/**
 * Its agent, the leaders of his store and of the region, reviewers, who leads the transfer, and whoever was asked to
 * decide about it.
 */
export function worksOnContract(contract: Contract, user: User) {
  const { storeId, house } = contract;
  if (!isListed(contract)) return carriesOut(contract, user);
  return (
    carriesOut(contract, user) ||
    ['PG', 'QZ', 'SA'].includes(user.role) ||
    (user.role === 'CAD' && user.region === house.community.area.region) ||
    (['M', 'S'].includes(user.role) && user.storeId === storeId) ||
    tasksOf(contract).some((task) => hasReached(task, user))
  );
}

/** Who shares in the deal, or was its agent in an earlier store, reads its contract, but leaves it to the others. */
export const mayReadContract = (contract: Contract, user: User) =>
  worksOnContract(contract, user) ||
  (isListed(contract) && (isAgentOf(contract, user) || contract.sharer?.id === user.id));
