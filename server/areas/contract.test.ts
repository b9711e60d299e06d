/*
 * Checks who sees a contract, what the lists find, how a review ends and how the house follows its
 * contract. Requests go through the contract area as a user would send them, while steps, endings
 * and departures are made directly on the world. All tests share that world and change it, so they
 * look up contracts by the state they need instead of by fixed ids.
 */
import { DEFAULT_API } from '@/core/api';
import { CONTRACT_STATUS } from '@/core/contractStatus';
import type { PagedListReply } from '@/core/paging/pageLoader';
import type { ContractDetailRecord, ContractListRow, ContractReviewRow } from '@/services/contractRecords';
import { answersOf, photoIn } from '../answersOf';
import { canDecide } from '../world/approvals';
import {
  type Contract,
  type ContractKind,
  endContract,
  houseStatusAfter,
  ROADS,
  statusOf,
  takeStep,
} from '../world/contracts';
import { HOUSE_STATUS } from '../world/houses';
import { type Account, takePost } from '../world/people';
import { letGo } from '../world/staffChanges';
import { World } from '../world/world';
import { contractArea } from './contract';

const world = new World();
const [agent, manager, stranger, reviewer] = ['luyuan', 'zhoumin', 'zhuwenjie', 'xionghui'].map(
  (name) => world.account(name)!,
);

const answer = answersOf(world, contractArea);

const call = <T>(path: string, user: Account, more: object) => answer<T>(path, { user, ...more });
/**
 * Sends both spellings of the paging fields, so one helper serves the different lists. The size of
 * 1000 is meant to bring everything on one page, and the test's own fields come last so that they
 * can override these.
 */
const list = <Row>(path: string, user: Account, body: object) =>
  call<PagedListReply<Row>>(path, user, { body: { page: 1, size: 1000, pageIndex: 1, pageSize: 1000, ...body } }).data!;
/**
 * Leases have a path of their own, and the id travels in the query.
 */
const detail = (contract: Contract, user: Account) =>
  call<ContractDetailRecord>(contract.kind === 'rent' ? DEFAULT_API.CONTRACT_RENT : DEFAULT_API.CONTRACT_DETAIL, user, {
    query: { id: contract.id },
  });

test('the everyday agent has more than a page of each kind, in every state', () => {
  // Takes out the states that belong to single kinds; what remains is shared by sales and leases.
  // A state added to CONTRACT_STATUS would land in shared and be expected of the agent's contracts
  // too.
  const { converted, inReview, approved, papersPassed, transferred, ...shared } = CONTRACT_STATUS;
  // Deposits are not expected to be terminated or closed, but to be converted.
  const { terminated, closed, ...ofDeposit } = shared;
  const states: Record<ContractKind, number[]> = {
    sale: [...Object.values(shared), inReview, approved, transferred],
    rent: [...Object.values(shared), papersPassed],
    deposit: [...Object.values(ofDeposit), converted],
  };
  for (const [kind, expected] of Object.entries(states)) {
    const own = world.contracts.filter((contract) => contract.agent === agent && contract.kind === kind);
    expect(own.length).toBeGreaterThan(10);
    // Comparing sets fails both for a state that no contract has and for one that was not
    // expected.
    expect(new Set(own.map(statusOf))).toEqual(new Set(expected));
  }
});

test('houses stand as their contracts say, and go on with them', () => {
  // Houses of the bank are left out here and in the comparison below.
  const busy = [...world.houses.values()].filter(
    ({ bank, status }) => !bank && (status === HOUSE_STATUS.signing || status === HOUSE_STATUS.dealt),
  );
  // Deposits do not count for the house's state. If a house has several contracts, the last in the
  // list wins, because a later entry replaces the earlier one.
  const contractOf = new Map(
    world.contracts.filter(({ kind }) => kind !== 'deposit').map((contract) => [contract.house, contract]),
  );
  // Covers houses that are busy without a contract; the next check goes the other way, from
  // contract to house. Comparing with an empty list makes a failure show the houses concerned.
  expect(busy.filter((house) => !contractOf.has(house))).toEqual([]);
  const differing = [...contractOf].filter(
    ([house, contract]) => !house.bank && house.status !== houseStatusAfter(statusOf(contract)),
  );
  expect(differing).toEqual([]);

  const sealed = world.contracts.find((each) => each.kind === 'sale' && statusOf(each) === CONTRACT_STATUS.sealed)!;
  // The step moves the house along as well, so no separate change of its status is needed.
  takeStep(world, sealed, 'signed');
  expect(sealed.house.status).toBe(HOUSE_STATUS.dealt);
  // The recorded steps must be the beginning of the road for sales: with n steps, exactly its
  // first n, in order and without gaps.
  expect(sealed.steps.map(({ step }) => step)).toEqual(ROADS.sale.slice(0, sealed.steps.length));
  endContract(world, sealed, 'terminated');
  expect(sealed.house.status).toBe(HOUSE_STATUS.onMarket);
});

test('a contract is for those it concerns', () => {
  const contract = world.contracts.find((each) => each.agent === agent && each.kind === 'sale')!;
  for (const user of [agent, manager, reviewer]) expect(detail(contract, user).contractNo).toBe(contract.number);
  expect(() => detail(contract, stranger)).toThrow(expect.objectContaining({ code: -501 }));
  // The detail is refused with a code, but the list just leaves the contract out.
  const seen = list<ContractListRow>(DEFAULT_API.CONTRACT_LIST, stranger, { queryType: 1 });
  expect(seen.some(({ contractId }) => contractId === contract.id)).toBe(false);
});

test("a contract that waits for its reviewer is still its agent's", () => {
  const waiting = list<ContractReviewRow>(DEFAULT_API.CONTRACT_RENT_LEGAL, reviewer, { examineType: 1 });
  const ids = new Set(waiting.map(({ contractId }) => contractId));
  const rows = list<ContractListRow>(DEFAULT_API.CONTRACT_RENT_LIST, reviewer, {});
  // The reviewer may find waiting contracts in the list, but none of them may be marked as his
  // own.
  expect(rows.filter(({ contractId, isSelf }) => ids.has(contractId) && isSelf)).toEqual([]);
});

test('the list finds a day, states and a customer', () => {
  const all = list<ContractListRow>(DEFAULT_API.CONTRACT_LIST, agent, { startTime: '1900-01-01 00:00:00' });
  const [{ createTime, contractId }] = all;
  const day = createTime!.slice(0, 10);
  // Start and end are the same midnight, yet the whole day has to be found, so the end stands for
  // its day and not for that moment.
  const ofDay = { startTime: `${day} 00:00:00`, endTime: `${day} 00:00:00` };
  const found = (filter: object) => list<ContractListRow>(DEFAULT_API.CONTRACT_LIST, agent, filter);
  // An empty result would pass this comparison; the next line rules that out by asking for the
  // first contract.
  expect(found(ofDay).map((row) => row.createTime!.slice(0, 10))).toEqual(found(ofDay).map(() => day));
  expect(found(ofDay)[0].contractId).toBe(contractId);
  // The states are sent as one text with commas, and both have to occur in the result.
  expect(new Set(found({ contractStatusStr: '4,5' }).map(({ contractStatus }) => contractStatus))).toEqual(
    new Set([4, 5]),
  );
  const { customer } = world.contracts.find(({ id }) => id === contractId)!;
  expect(found({ anyWhere: customer.no }).map((row) => row.contractId)).toContain(contractId);
});

// Each row gives the list, the state after passing, the state after a refusal and the house's
// state after that refusal. A refused sale falls back to a draft and frees its house, while
// refused papers leave the lease signed and its house dealt.
test.each([
  ['a sale', DEFAULT_API.CONTRACT_LEGAL, CONTRACT_STATUS.approved, CONTRACT_STATUS.drafted, HOUSE_STATUS.onMarket],
  ['papers', DEFAULT_API.CONTRACT_RENT_LEGAL, CONTRACT_STATUS.papersPassed, CONTRACT_STATUS.signed, HOUSE_STATUS.dealt],
])('%s is reviewed once', (_, path, passed, refused, houseStatus) => {
  // A function, so that each call asks again and sees the list after the latest decision.
  const waiting = () => list<ContractReviewRow>(path, reviewer, { examineType: 1 });
  const [first, second] = waiting().map(({ contractId }) => world.contracts.find(({ id }) => id === contractId)!);
  // with its whole fee a lease would be done with at once
  first.receipts = [];
  const decide = ({ id }: Contract, user: Account, decision: object) =>
    call(DEFAULT_API.CONTRACT_REJECTINFORMATION, user, { body: { contractId: id, ...decision } });

  // The contract's own agent may not pass it, even though it is his.
  expect(() => decide(first, first.agent, { isPass: 1 })).toThrow('暂无权限');
  decide(first, reviewer, { isPass: 1, message: null });
  expect(statusOf(first)).toBe(passed);
  // The second decision is refused although it differs from the first, so whoever decides first
  // settles it.
  expect(() => decide(first, reviewer, { isPass: 2, message: '晚了' })).toThrow('该审批已被处理');

  decide(second, reviewer, { isPass: 2, message: '缺少签名', photos: [{ uid: photoIn(world) }] });
  expect([statusOf(second), second.house.status]).toEqual([refused, houseStatus]);
  // Once decided, the review is closed to the reviewer's post as well.
  expect(canDecide(second.review!, takePost(reviewer))).toBe(false);
  const decided = list<ContractReviewRow>(path, reviewer, { examineType: 2 });
  expect(decided.find(({ contractId }) => contractId === second.id)?.approvalStatusDesc).toBe('驳回');

  // Asks for the waiting contracts afresh, since the first two have been decided by now.
  const third = world.contracts.find(({ id }) => id === waiting()[0].contractId)!;
  // Ending a contract takes it off the reviewer's list, and a late approval must not bring it back
  // from terminated.
  endContract(world, third, 'terminated');
  expect(waiting().map(({ contractId }) => contractId)).not.toContain(third.id);
  expect(() => decide(third, reviewer, { isPass: 1, message: null })).toThrow('该审批已被处理');
  expect([statusOf(third), third.house.status]).toEqual([CONTRACT_STATUS.terminated, HOUSE_STATUS.onMarket]);
});

test('the office finds the contracts of somebody who has left, also in another city, and goes on with them', () => {
  const [leaver, administrator] = ['liujiahao', 'yezhiqiu'].map((name) => world.account(name)!);
  const sale = world.contracts.find((each) => each.agent === leaver && statusOf(each) === CONTRACT_STATUS.sealed)!;
  // A function, because the same search runs before and after the agent leaves.
  const rows = () => list<ContractListRow>(DEFAULT_API.CONTRACT_LIST, administrator, { anyWhere: sale.number });
  // While the agent is still there, the administrator can open the contract, but his list does not
  // hold it and it is not marked as his.
  expect([rows().length, detail(sale, administrator).isSelf]).toEqual([0, 0]);
  letGo(world, leaver);
  expect([rows().length, detail(sale, administrator).isSelf]).toEqual([1, 1]);
});
