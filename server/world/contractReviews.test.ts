/*
 * Runs refusals and signatures against a seeded world and checks what becomes of the reviews. The
 * tests share that world and change it, so each looks for a contract that is in the needed state
 * when it runs.
 */
import { CONTRACT_STATUS } from '@/core/contractStatus';
import { type Approval, waitingStep } from './approvals';
import { reviewAnew } from './contractReviews';
import { type Contract, statusOf } from './contracts';
import { signOnPaper } from './leasePrint';
import { takePost } from './people';
import { World } from './world';

const world = new World();
const { inReview, signed, papersPassed } = CONTRACT_STATUS;

// Rows give a function and not the task itself, because asking anew puts another task on the
// contract.
test.each<[string, Contract['kind'], number, (contract: Contract) => Approval | undefined]>([
  ['a sale before its signature', 'sale', inReview, ({ review }) => review],
  ['the papers of a rental', 'rent', signed, ({ review }) => review],
  ['the split of a rental', 'rent', papersPassed, ({ split }) => split as Approval | undefined],
])('%s is reviewed anew after a refusal, and passes then', (_, kind, status, taskOf) => {
  const isAsked = (contract: Contract) => {
    const task = taskOf(contract);
    return contract.kind === kind && statusOf(contract) === status && task !== undefined && waitingStep(task);
  };
  const contract = world.contracts.find(isAsked)!;
  const first = taskOf(contract)!;
  // While the first review still waits there is no refusal to answer.
  expect(() => reviewAnew(world, contract)).toThrow('refused');
  const [reviewer] = world.approvals.usersOf(first, waitingStep(first)!);
  world.approvals.decide(first, takePost(reviewer), { passed: false, reason: '资料不全' });

  reviewAnew(world, contract);
  const second = taskOf(contract)!;
  // A refused sale falls back to a draft and is submitted again, while a rental keeps its status
  // throughout; either way the status ends where it began, with a new task.
  expect([second === first, statusOf(contract)]).toEqual([false, status]);
  world.approvals.decide(second, takePost(reviewer), { passed: true });
  expect(() => reviewAnew(world, contract)).toThrow('refused');
});

test('who has drafted a lease for a colleague reads why its papers were refused, as its agent does', () => {
  const lease = world.contracts.find(({ review, kind }) => kind === 'rent' && review && waitingStep(review))!;
  lease.drafter = world.account('xujianing')!;
  const [reviewer] = world.approvals.usersOf(lease.review!, waitingStep(lease.review!)!);
  world.approvals.decide(lease.review!, takePost(reviewer), { passed: false, reason: '缺少签名' });
  // The agent hears as applicant and the drafter as one of the others concerned, so both lists are
  // read, the newest message first.
  for (const { id } of [lease.agent, lease.drafter]) {
    expect(world.messages(id)[0].content).toContain(`${lease.number}）租赁备件”被驳回，原因：缺少签名`);
  }
});

test('what was signed on paper at the office goes on to its review, as every signed lease has', () => {
  const leases = world.contracts.filter(({ kind }) => kind === 'rent');
  const sealed = leases.find((each) => !each.signing && statusOf(each) === CONTRACT_STATUS.sealed)!;
  signOnPaper(world, sealed);
  expect(world.messages(sealed.agent.id)[0].title).toBe('合同签字提醒');
  expect(() => signOnPaper(world, sealed)).toThrow('no lease');
  // The list was made before the signature but holds the same objects, so the lease just signed is
  // judged by its new status too.
  expect(leases.filter((each) => statusOf(each) === signed && !each.review)).toEqual([]);
});
