/*
 * Follows a commission split from being handed in to being judged, refused, handed in again or
 * closed with its contract. Some steps go through the requests of the review area and some
 * directly through the world's functions, so the tests show that both work on the same approvals.
 * All tests share one world and change it as they go. Each therefore looks for a contract or split
 * in the state it needs instead of naming one.
 */
import { DEFAULT_API } from '@/core/api';
import type { PagedListReply } from '@/core/paging/pageLoader';
import type { CommissionShare, ExamineDetail, ExamineLogEntry, ExamineRow } from '@/services/commissionExamineService';
import { answersOf } from '../answersOf';
import { canDecide } from '../world/approvals';
import { handInSplit } from '../world/contractReviews';
import { endContract, takeStep } from '../world/contracts';
import { type Account, takePost } from '../world/people';
import { World } from '../world/world';
import { performanceReviewArea } from './performanceReview';

const world = new World();
/**
 * The manager judges the splits; the agent serves as a user with none to judge.
 */
const [manager, agent] = ['fumingyuan', 'luyuan'].map((name) => world.account(name)!);

const answer = answersOf(world, performanceReviewArea);

const call = <T>(path: string, user: Account, body: object, query = {}) => answer<T>(path, { user, body, query });
const list = (user: Account, filter: object) =>
  call<PagedListReply<ExamineRow>>(DEFAULT_API.POST_EXAMINE_LIST, user, { page: 1, size: 5, ...filter });
/**
 * The contract is named in the query and the body stays empty, unlike in the list and the
 * decisions.
 */
const about = <T>(path: string, { contractId }: Pick<ExamineRow, 'contractId'>) =>
  call<T>(path, manager, {}, { contractId });

test('the regional manager alone has splits to judge, more than a page in every state and kind', () => {
  // The states, as the tests below bear out: 0 waits for a decision, 1 has passed, -1 was refused
  // and 2 was closed with its contract.
  for (const examineStatus of [0, 1, -1, 2]) {
    for (const contractType of [1, 2]) {
      const { data, totalPages } = list(manager, { examineStatus, contractType });
      // With 5 rows to a page, more than one page means at least 6 splits for each pair of state
      // and kind.
      expect(totalPages).toBeGreaterThan(1);
      // Comparing sets shows that no other kind slipped in, and fails on an empty page too.
      expect(new Set(data!.map((row) => row.contractType))).toEqual(new Set([contractType]));
    }
  }
  expect(list(agent, { examineStatus: 0 }).totalRecords).toBe(0);
});

test('shares add up, and a linkage partner has one', () => {
  const rows = [1, 2].flatMap((contractType) => list(manager, { examineStatus: 1, contractType, size: 200 }).data!);
  const splits = rows.map((row) => ({ row, shares: about<CommissionShare[]>(DEFAULT_API.POST_COMMISSION_QUERY, row) }));
  const sums = splits.map(({ shares }) => shares.reduce((sum, { commissionRate }) => sum + commissionRate, 0));
  // A set with the single value 100 says that every split adds up to 100 percent, and that there
  // was at least one.
  expect(new Set(sums)).toEqual(new Set([100]));
  const linked = splits.filter(({ shares }) => shares.some(({ role, refId }) => role === 1 && refId === 101));
  expect(linked.length).toBeGreaterThan(0);
  // Checks both directions: each split with a partner's share belongs to a row marked 101, and
  // each such row has that share.
  expect(linked).toEqual(splits.filter(({ row }) => row.refId === 101));
});

test('a split is handed in once its deal is settled, and again after a refusal', () => {
  const { contracts, approvals } = world;
  const signed = contracts.find(({ kind, steps }) => kind === 'sale' && steps.at(-1)?.step === 'signed')!;
  // A contract that is merely signed gives no split yet; the next step, filed, makes it possible.
  expect(handInSplit(world, signed)).toBeUndefined();
  takeStep(world, signed, 'filed');
  const first = handInSplit(world, signed)!;
  // While the first split waits for its decision, a second attempt returns undefined.
  expect([canDecide(first, takePost(manager)), handInSplit(world, signed)]).toEqual([true, undefined]);
  approvals.decide(first, takePost(manager), { passed: false, reason: '比例不符' });
  // After the refusal a new split is made; the refused one is not opened again.
  expect(handInSplit(world, signed)).not.toBe(first);
  const log = about<ExamineLogEntry[]>(DEFAULT_API.POST_EXAMINE_LOG_LIST, { contractId: signed.id });
  expect(log.map(({ checkResult }) => checkResult)).toEqual([-1, 0]);

  const rental = contracts.find(({ kind, steps }) => kind === 'rent' && steps.at(-1)?.step === 'filed')!;
  // handInSplit is not called here: once the review of a filed rental has passed, its split is
  // there for the manager to judge.
  approvals.finishStep(rental.review!, { passed: true });
  expect(canDecide(rental.split!, takePost(manager))).toBe(true);
});

test('a split is judged once, wherever, and closed with its contract', () => {
  // Three different splits, one for each way to end, so that no decision gets in the way of the
  // next.
  const [passed, refused, ended] = list(manager, { examineStatus: 0 }).data!;
  // A refused decision comes back as a message in the reply and is not thrown, so the texts are
  // compared.
  const decide = (path: string, { contractId, examineId }: ExamineRow, user = manager) =>
    call<string>(path, user, { contractId, examineId, reason: '比例不符' });

  const { agent: applicant } = world.contracts.find(({ id }) => id === passed.contractId)!;
  // The contract's own agent tries first and must leave the split open, or the manager's approval
  // in the next step would fail.
  expect(decide(DEFAULT_API.POST_EXAMINE_ADOPT, passed, applicant)).toBe('暂无权限');
  expect(decide(DEFAULT_API.POST_EXAMINE_ADOPT, passed)).toBe('成功');
  expect(decide(DEFAULT_API.POST_EXAMINE_REJECT, passed)).toBe('该审批已被处理');
  expect(about<ExamineDetail>(DEFAULT_API.POST_EXAMINE_DETAIL, passed).examineResult).toBe(1);
  // The approval read from the world is closed as well, so it cannot be decided again by another
  // way.
  expect(canDecide(world.approvals.read(passed.examineId, takePost(manager)), takePost(manager))).toBe(false);

  expect(decide(DEFAULT_API.POST_EXAMINE_REJECT, refused)).toBe('成功');
  const [entry] = about<ExamineLogEntry[]>(DEFAULT_API.POST_EXAMINE_LOG_LIST, refused);
  expect(entry).toMatchObject({ checkResult: -1, checkName: manager.name, checkMessage: '比例不符' });

  // Ending the contract closes the waiting split without a decision by the manager. A later
  // approval is told that it was dealt with already, and the split is listed under state 2.
  endContract(world, world.contracts.find(({ id }) => id === ended.contractId)!, 'terminated');
  expect(decide(DEFAULT_API.POST_EXAMINE_ADOPT, ended)).toBe('该审批已被处理');
  expect(list(manager, { examineStatus: 2, size: 1000 }).data!.map(({ examineId }) => examineId)).toContain(
    ended.examineId,
  );
});
