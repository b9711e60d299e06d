import dayjs from 'dayjs';
import { CONTRACT_STATUS } from '@/core/contractStatus';
import { lineSignStatus } from '@/core/partyCodes';
import { photosOf } from './contractPhotos';
import { askForReview, handInSplit } from './contractReviews';
import { requestSignatures } from './contractSigning';
import {
  beginContract,
  type Contract,
  type ContractKind,
  type ContractParty,
  type ContractStep,
  hasFailed,
  keepHouseRoles,
  ROADS,
  statusOf,
  timeOfStep,
} from './contracts';
import type { Customer } from './customers';
import { DAY, HOUSE_STATUS, type House } from './houses';
import { personNamed } from './names';
import type { Account } from './people';
import { type Random, seeded } from './random';
import type { World } from './world';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;

type Phase = 'signing' | 'gone' | 'free';

/** How far contracts are, in turn, by what has become of their house. */
const lastSteps: Record<Exclude<ContractKind, 'deposit'>, Record<Phase, ContractStep[]>> = {
  sale: {
    signing: ['sealed', 'approved', 'printed', 'submitted'],
    gone: ['signed', 'filed', 'completed', 'transferred'],
    free: ['created', 'invalid', 'terminated', 'closed'],
  },
  rent: {
    signing: ['sealed', 'printed'],
    // What both have signed is under review at once.
    gone: ['papersPassed', 'completed', 'filed'],
    free: ['created', 'invalid', 'terminated', 'closed'],
  },
};

/** How far deposits are that have led to nothing yet. */
const openDeposits: ContractStep[] = ['created', 'signed', 'invalid', 'sealed'];

/** How far a contract had come when it fell through. */
const lastBefore = (last: ContractStep, kind: ContractKind) =>
  ({ invalid: 1, terminated: kind === 'sale' ? 7 : 6, closed: 4 })[last as string];

/** One of so many houses on the market has a contract that came to nothing. */
const FREE_EVERY = 16;

const ONE_IN_EIGHT = [true, ...Array.from({ length: 7 }, () => false)];

const phaseOf = ({ status }: House): Phase | undefined =>
  (({ [HOUSE_STATUS.signing]: 'signing', [HOUSE_STATUS.dealt]: 'gone', [HOUSE_STATUS.onMarket]: 'free' }) as const)[
    status
  ];

/** One of so many that have not gone on since their signature was signed this morning. */
const TODAY_EVERY = 8;
const isOfToday = (kind: ContractKind, last: ContractStep, { id }: House) =>
  last === (kind === 'rent' ? 'filed' : 'signed') && Number(id) % TODAY_EVERY === 1;

/** Deals that have come as far as this did so within the last so many days; others go on today. */
const DAYS_SINCE: Partial<Record<ContractStep, number>> = { completed: 180, transferred: 120, filed: 60, signed: 40 };

/** The steps up to the last one, in working hours since the house was listed; reviewers let nobody wait for long. */
function stepsTo(kind: ContractKind, last: ContractStep, house: House, today: number): Contract['steps'] {
  const road: readonly ContractStep[] = ROADS[kind];
  const count = lastBefore(last, kind);
  const taken = count === undefined ? road.slice(0, road.indexOf(last) + 1) : [...road.slice(0, count), last];
  const waits = last === 'submitted' || (kind === 'rent' && last === 'filed');
  const daysAgo = waits ? 0 : ((Number(house.id) * 37) % 100) * ((DAYS_SINCE[last] ?? 0) / 100);
  const until = Math.max(today - daysAgo * DAY, Math.min(house.createdAt + 20 * DAY, today));
  const from = Math.max(house.createdAt, until - (waits ? 6 : 90) * DAY);
  return taken.map((step, index) => {
    if ((step === last || step === 'signed') && isOfToday(kind, last, house)) {
      const latest = Math.min(today + 11 * HOUR, Date.now() - HOUR);
      return { step, at: Math.max(today, latest - ((Number(house.id) * 7) % 90) * MINUTE) };
    }
    const day = dayjs(from + ((until - from) * (index + 1)) / (taken.length + 1)).startOf('day');
    const inOffice = day.valueOf() + (9 + index) * HOUR + ((Number(house.id) * 7 + index * 13) % 60) * MINUTE;
    return { step, at: Math.max(inOffice, house.createdAt + (index + 1) * 15 * MINUTE) };
  });
}

/** The deposit was paid on the day before its contract, or since the house was listed, and is done with when that is. */
function stepsBefore(contract: Contract): Contract['steps'] {
  const end = contract.steps[0].at;
  const from = Math.max(contract.house.createdAt, end - DAY);
  const road = ROADS.deposit.slice(0, ROADS.deposit.indexOf('converted'));
  const gap = Math.min(20 * MINUTE, (end - from) / (road.length + 1));
  const completed = contract.steps.filter(({ step }) => step === 'completed');
  return [
    ...road.map((step, index) => ({ step, at: from + (index + 1) * gap })),
    { step: 'converted', at: end },
    ...completed,
  ];
}

/** The fee comes in instalments once the contract is signed; without all of it no house is transferred. */
function receiptsOf(contract: Contract, random: Random): Contract['receipts'] {
  const signedAt = timeOfStep(contract, 'signed');
  if (signedAt === undefined || contract.kind === 'deposit') return [];
  const hasGoneOn = contract.steps.some(({ step }) => step === 'transferred' || step === 'completed');
  const isComplete = hasGoneOn || (random.chance(0.35) && contract.steps.at(-1)?.step !== 'papersPassed');
  const sides = isComplete ? (['customer', 'owner'] as const) : (['customer'] as const);
  if (!isComplete && random.chance(0.4)) return [];
  return sides.map((payer, index) => ({
    id: `${contract.id}-${index + 1}`,
    at: Math.min(signedAt + (index + 1) * 20 * MINUTE, Date.now()),
    amount: contract.fee[payer],
    payer,
    type: random.int(1, 4),
    remark: '',
  }));
}

interface Draft {
  kind: ContractKind;
  house: House;
  customer: Customer;
  agent: Account;
  steps: Contract['steps'];
}

function createContract(index: number, { kind, house, customer, agent, steps }: Draft): Contract {
  const random = seeded(700_000 + index);
  const worth = house.kind === 'trade' ? house.price * 1_000_000 : house.price * 100;
  const price = kind === 'deposit' ? random.pick([10_000, 20_000, 50_000]) * 100 : worth;
  const fee = { sale: Math.round(worth / 100), rent: Math.round(worth / 2), deposit: 0 }[kind];
  const contract: Contract = {
    ...beginContract(kind, index, { house, customer, agent, steps }),
    price,
    fee: { owner: fee, customer: fee },
    mode: kind === 'rent' && index % 3 === 0 ? 2 : 1,
    signMode: index % 4 === 0 ? 2 : 1,
  };
  seedParties(contract, index);
  contract.photos = photosOf(contract);
  contract.receipts = receiptsOf(contract, random);
  keepHouseRoles(contract);
  const signedAt = timeOfStep(contract, 'signed');
  if (signedAt !== undefined && index % 5 === 0) contract.changedAt = signedAt + 10 * MINUTE;
  contract.isEnding = kind !== 'deposit' && index % 7 === 1 && statusOf(contract) === CONTRACT_STATUS.signed;
  return contract;
}

/** Some own or buy together, or have somebody speak for them. */
function seedParties({ kind, parties }: Contract, index: number) {
  if (kind === 'deposit') return;
  const add = (side: ContractParty['side'], role: ContractParty['role'], ending: number) => {
    const [name] = personNamed(index * 7 + ending).split(' ');
    parties.push({ side, role, name, phone: `138${String(10_000 + index).padStart(5, '0')}${200 + ending}` });
  };
  if (index % 3 === 0) add('owner', 'joint', 11);
  if (index % 4 === 1) add('customer', 'joint', 22);
  if (index % 3 === 1) add('customer', 'agent', index % 2 ? 47 : 33);
}

/** Every other sale that was signed, and some of what is sealed in full form, went to the phones of its parties. */
export function seedSignatures(world: World) {
  const next = inTurn();
  for (const contract of world.contracts) {
    const last = contract.steps.at(-1)?.step;
    const sealedAt = timeOfStep(contract, 'sealed');
    const isSigned = contract.kind === 'sale' && last === 'filed';
    if (contract.kind === 'deposit' || sealedAt === undefined || !(isSigned || last === 'sealed')) continue;
    const { agent, kind, mode } = contract;
    const state = next(
      `${agent.id} ${kind} ${last}`,
      isSigned ? (['paper', 'all'] as const) : (['paper', 'all', 'one'] as const),
    );
    if (state === 'paper' || mode === 2) continue;
    const parties = contract.parties.filter(({ role }) => role !== 'agent');
    const signing = requestSignatures(world, contract, parties, agent, sealedAt);
    for (const [place, signature] of signing.signatures.entries()) {
      if (state === 'one' && place) continue;
      Object.assign(signature, { status: lineSignStatus.signed, at: sealedAt + (place + 1) * 9 * MINUTE });
      world.links.withdraw(signature.link, '签署完成');
    }
    if (!isSigned) continue;
    signing.completedAt = timeOfStep(contract, 'filed');
    contract.photos = photosOf(contract);
  }
}

/** Takes the entries of each list in turn. */
function inTurn() {
  const places = new Map<string, number>();
  return <T>(key: string, entries: readonly T[]) => {
    const place = places.get(key) ?? 0;
    places.set(key, place + 1);
    return entries[place % entries.length];
  };
}

/**
 * Gives the customers whom an agent had by a day. Whoever came from a live stream was not there before it, and a deposit may
 * be a day older than its contract.
 */
function customersByDay({ customers, pushedCustomers }: World) {
  const pushedAt = new Map(pushedCustomers.map((push) => [push.customer, push.pushedAt]));
  const ofAgent = new Map<string, { customer: Customer; since: number }[]>();
  for (const customer of customers) {
    const { maintainerId = '', createdAt, isInvalid } = customer;
    const since = (pushedAt.get(customer) ?? createdAt) + DAY;
    if (!isInvalid) ofAgent.set(maintainerId, [...(ofAgent.get(maintainerId) ?? []), { customer, since }]);
  }
  return ({ id }: Account, at: number) =>
    (ofAgent.get(id) ?? []).filter(({ since }) => since <= at).map(({ customer }) => customer);
}

/** The houses that are in signing, sold or let have a contract; so have some whose contract came to nothing. */
export function createContracts(world: World): Contract[] {
  const next = inTurn();
  const [everyday] = world.people;
  const agents = world.staff.filter(({ posts: [{ role, storeId }] }) => role === 'A' && storeId);
  const customersOf = customersByDay(world);

  const contracts: Contract[] = [];
  const add = (draft: Draft) => {
    const contract = createContract(contracts.length, draft);
    contracts.push(contract);
    return contract;
  };

  let free = 0;
  for (const house of world.houses.values()) {
    const phase = phaseOf(house);
    if (house.bank || !phase) continue;
    if (phase === 'free') {
      free += 1;
      if (free % FREE_EVERY) continue;
    }
    const { storeId } = house.community;
    const colleagues = agents.filter((person) => person.posts[0].storeId === storeId);
    const kind = house.kind === 'trade' ? 'sale' : 'rent';
    const isNear =
      kind === 'sale'
        ? storeId === everyday.posts[0].storeId
        : house.community.area.region === everyday.posts[0].region;
    const isOurs = isNear && next(`${kind} ${phase}`, kind === 'sale' ? [true, true, false] : ONE_IN_EIGHT);
    const who = isOurs ? everyday.id : storeId;
    const stepsOf = (each: ContractKind, lasts: ContractStep[]) =>
      stepsTo(each, next(`${who} ${each} ${phase}`, lasts), house, world.today);
    const steps = stepsOf(kind, lastSteps[kind][phase]);
    const hasDeposit = kind === 'sale' && (isOurs || contracts.length % 3 === 2);
    const openSteps = hasDeposit && phase === 'free' ? stepsOf('deposit', openDeposits) : undefined;

    const begunAt = Math.min(steps[0].at, openSteps?.[0].at ?? steps[0].at);
    const hadCustomers = (person: Account) => customersOf(person, begunAt).length > 0;
    const agent = isOurs ? everyday : next(storeId, colleagues.filter(hadCustomers));
    const there = customersOf(agent, begunAt);
    const wanting = there.filter(({ demands }) => demands[kind === 'sale' ? 1 : 2]);
    const customer = next(`${agent.id} ${kind}`, wanting.length ? wanting : there);
    const deal = { house, customer, agent };
    const contract = add({ ...deal, kind, steps });
    if (openSteps) add({ ...deal, kind: 'deposit', steps: openSteps });
    else if (hasDeposit) add({ ...deal, kind: 'deposit', steps: stepsBefore(contract) }).successor = contract;
  }
  return contracts;
}

const refusals = ['买方身份证号与合同不符，请更正后重新提交', '缺少共有人签名', '付款方式与资金监管约定不一致'];

/** What the reviewers have decided, and what waits for them. */
export function seedContractReviews(world: World) {
  const { approvals, staff, contracts } = world;
  const reviewer = staff.find(({ posts: [{ role }] }) => role === 'PG');
  contracts.forEach((contract, index) => {
    const isSale = contract.kind === 'sale';
    const askedAt = timeOfStep(contract, isSale ? 'submitted' : 'filed');
    const passedAt = timeOfStep(contract, isSale ? 'approved' : 'papersPassed');
    const isRefused = isSale && statusOf(contract) === 1 && index % 2 === 0;
    if (contract.kind === 'deposit') return;
    if (isRefused) {
      const { at } = contract.steps[0];
      const task = askForReview(world, contract, at + HOUR);
      approvals.finishStep(task, { passed: false, reason: refusals[index % refusals.length] }, reviewer, at + 2 * HOUR);
    } else if (askedAt !== undefined && (isSale || statusOf(contract) !== -2)) {
      const task = askForReview(world, contract, askedAt);
      if (passedAt !== undefined) approvals.finishStep(task, { passed: true }, reviewer, passedAt);
    }
  });
}

/** So many of each kind still wait, the newest. */
const WAITING_SPLITS = 12;

const doubts = ['钥匙人已更换，请按成交当日的角色重新分配', '实勘人业绩比例与公司制度不符', '缺少合作经纪人的确认'];

/** The regional manager has judged the splits a day later; those of deals that went on have passed. */
export function seedSplitReviews(world: World) {
  const { approvals, staff, contracts } = world;
  const managers = staff.filter(({ posts: [{ role }] }) => role === 'CAD');
  for (const kind of ['sale', 'rent'] as const) {
    const settledAt = (contract: Contract) => timeOfStep(contract, kind === 'sale' ? 'filed' : 'papersPassed') ?? 0;
    const settled = contracts
      .filter((contract) => contract.kind === kind && settledAt(contract))
      .sort((one, other) => settledAt(one) - settledAt(other));
    const open = settled.filter(({ steps }) => ['filed', 'papersPassed'].includes(steps[steps.length - 1].step));
    const waiting = new Set(open.slice(-WAITING_SPLITS));
    for (const contract of settled) {
      const at = settledAt(contract) + HOUR / 2;
      const task = contract.split ?? handInSplit(world, contract, at);
      if (!task || waiting.has(contract)) continue;
      const end = contract.steps[contract.steps.length - 1];
      if (hasFailed(contract)) {
        approvals.finishStep(task, { passed: false, reason: '合同已解约' }, undefined, end.at);
        continue;
      }
      const turn = open.indexOf(contract);
      const isRefused = turn % 3 === 1;
      const decision = isRefused ? { passed: false, reason: doubts[turn % doubts.length] } : { passed: true };
      const { region } = contract.house.community.area;
      const manager = managers.find((one) => one.posts[0].region === region);
      approvals.finishStep(task, decision, manager, at + 3 * HOUR);
    }
  }
}
