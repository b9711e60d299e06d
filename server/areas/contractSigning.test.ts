/*
 * Checks how a contract gets signed, online and on paper, by sending requests to the contract and
 * rental signing areas and looking at the contracts in the world afterwards. The tests share one
 * world and change it for good. Each finds its contracts by their present state, so a contract
 * that an earlier test has moved on is no longer picked for its old status. Links are opened
 * straight from the world, in place of a signer's phone.
 */
import { BFF_API, DEFAULT_API } from '@/core/api';
import { CONTRACT_PHOTO, CONTRACT_STATUS } from '@/core/contractStatus';
import type { ContractDetailRecord, MainBodyPhoto, StatusFlowEntry } from '@/services/contractRecords';
import type { ContractSignatory, SignProgress } from '@/services/onlineSignRecords';
import { answersOf, photoIn } from '../answersOf';
import { dateTime } from '../dateTime';
import { type Approval, waitingStep } from '../world/approvals';
import { type Contract, endContract, redraft, statusOf, takeStep } from '../world/contracts';
import { follow } from '../world/links';
import type { Account } from '../world/people';
import { World } from '../world/world';
import { contractArea } from './contract';
import { rentalSigningArea } from './rentalSigning';

const world = new World();
/**
 * The agent carries out the contracts picked below. The manager can read them but not act on them,
 * which serves the tests of refusal.
 */
const [agent, manager] = ['luyuan', 'zhoumin'].map((name) => world.account(name)!);

const answer = answersOf(world, contractArea, rentalSigningArea);
/**
 * The last argument holds what the route reads: an id, a query or a body.
 */
const call = <T>(path: string, user: Account, more: object) => answer<T>(path, { user, ...more });

/**
 * Finds the agent's first contract with this kind and status. The result is asserted to exist, so
 * a world without a match shows up as an error at the first use of the contract.
 */
const ownWith = (kind: Contract['kind'], status: number, isWanted: (contract: Contract) => boolean = () => true) =>
  world.contracts.find(
    (each) => each.agent === agent && each.kind === kind && statusOf(each) === status && isWanted(each),
  )!;
/**
 * Asks the route for sales, which answers a rental as not found; use it with sales.
 */
const detail = ({ id }: Contract) => call<ContractDetailRecord>(DEFAULT_API.CONTRACT_DETAIL, agent, { query: { id } });

/**
 * The last part of a link's path is the key under which the world keeps it.
 */
const open = (link: string) => world.links.get(link.split('/').pop()!)!;

/**
 * Both kinds go through the same four requests under different paths, which lets one test body run
 * for either.
 */
const paths = {
  sale: {
    parties: DEFAULT_API.GET_VERIFY_CUSTOM_INFO,
    send: DEFAULT_API.POST_PREOWENED_ONLINE_SIGN_SEND,
    progress: DEFAULT_API.GET_PREOWNED_SIGN_PROGRESS,
    complete: DEFAULT_API.GET_CONFIRM_PREOWNED_ONLINE_COMPLETE,
  },
  rent: {
    parties: BFF_API.GET_RENT_SIGNED_CONTRACT_SIGNATORY,
    send: BFF_API.RENT_SIGNED_CONTRACT_SEND_TO_SIGNATORY,
    progress: BFF_API.GET_RENT_CONTRACT_SIGN_PROGRESS,
    complete: BFF_API.CONFIRM_RENT_CONTRACT_SIGN_COMPLETE,
  },
};

// The two kinds start from different statuses: a sale has to be approved before it is sent, while
// a rental goes out as a draft.
test.each([
  ['sale', CONTRACT_STATUS.approved],
  ['rent', CONTRACT_STATUS.drafted],
] as const)('a %s is sent, signed by everybody and completed', (kind, before) => {
  const path = paths[kind];
  const contract = ownWith(kind, before);
  const { id } = contract;
  // Adds a signer whose phone belongs to no account, to provoke the refusal below. The default
  // list of send leaves him out again, so the later sending succeeds.
  contract.parties.push({ side: 'customer', role: 'agent', name: '王代理', phone: '13800000007' });
  const people = call<ContractSignatory[]>(path.parties, agent, { id });
  const send = (user: Account, customerInfos = people.filter(({ cusName }) => cusName !== '王代理')) =>
    call(path.send, user, { body: { contractId: id, contractNo: contract.number, customerInfos } });

  expect(() => send(manager)).toThrow('仅合同的经纪人可以操作');
  expect(() => send(agent, people)).toThrow('王代理的手机号未匹配到找房app账号');
  // Remembered so that the slice below takes just the messages of this sending, not those already
  // in the shared world.
  const sentBefore = world.sms.sent.length;
  send(agent);
  expect(statusOf(contract)).toBe(CONTRACT_STATUS.sealed);
  expect(() => send(agent)).toThrow('合同已发送签署，请勿重复发送');

  const links = world.sms.sent.slice(sentBefore).map(({ link }) => open(link!));
  expect(links.length).toBe(contract.signing!.signatures.length);
  // One signature is held back to show that completing is refused while somebody is missing.
  const [last, ...others] = links;
  for (const link of others) link.act();
  expect(() => call(path.complete, agent, { id })).toThrow('还有签署人未签署');
  expect(call<SignProgress>(path.progress, manager, { id }).contractSignStatus).toBe(false);
  last.act();
  const progress = call<SignProgress>(path.progress, manager, { id });
  expect(progress).toMatchObject({ contractSignStatus: true, userName: agent.name });
  // Each signer's row has to show 99 once he has signed.
  expect(progress.signInfoVOS.map(({ onLineSignStatus }) => onLineSignStatus)).toEqual(links.map(() => 99));
  call(path.complete, agent, { id });
  expect(statusOf(contract)).toBe(CONTRACT_STATUS.signed);
  // A sale ends here. Signed online, it has no pages to upload although its status is signed.
  if (kind === 'sale') return expect(detail(contract)).toMatchObject({ signType: 2, canUploadContract: false });
  expect(contract.photos.some(({ type }) => type === CONTRACT_PHOTO.customerIdentity)).toBe(true);
  // Passes the rental's review directly in the world, as the first member of staff whose first
  // post has the PG role. That has to move the contract on and leave its split waiting for a
  // decision.
  world.approvals.finishStep(
    contract.review!,
    { passed: true },
    world.staff.find(({ posts: [{ role }] }) => role === 'PG')!,
  );
  expect([statusOf(contract), waitingStep(contract.split as Approval)]).toEqual([
    CONTRACT_STATUS.papersPassed,
    expect.anything(),
  ]);
});

test('a rental that is changed after sending is a draft whose signatures are void, and is sent anew', () => {
  const contract = ownWith('rent', CONTRACT_STATUS.drafted);
  const { id } = contract;
  for (const party of contract.parties) party.phone = '13800000001';
  const send = () => call(paths.rent.send, agent, { body: { contractId: id } });
  send();
  // One link is followed and the other left alone, so the change can be shown to void both a given
  // and an open signature.
  const [{ link: signed }, { link }] = contract.signing!.signatures;
  follow(open(signed));
  const sent = call<SignProgress>(paths.rent.progress, agent, { id }).signInfoVOS;
  // Replaces the parties with equal copies. The signatures must be void even though no name or
  // phone differs, and the progress must still list the same people.
  contract.parties = contract.parties.map((party) => ({ ...party }));
  redraft(world, contract, manager);
  expect(statusOf(contract)).toBe(CONTRACT_STATUS.drafted);
  const { signInfoVOS } = call<SignProgress>(paths.rent.progress, agent, { id });
  // Apart from the status, now -2, and the cleared time, the rows must be what they were before
  // the change.
  expect(signInfoVOS).toEqual(sent.map((row) => ({ ...row, onLineSignStatus: -2, onLineSignTime: undefined })));
  expect(sent.map(({ cusType }) => cusType)).not.toContain(0);
  expect(world.messages(agent.id)[0].content).toContain(`已由${manager.name}修改，已有签名全部失效`);
  for (const page of [signed, link]) {
    expect(open(page)).toMatchObject({ isUsed: true, done: '该合同已变更，请使用最新收到的链接签署' });
  }

  // The contract is sent again after the change, then made invalid, to see that the new links are
  // closed with a reason of their own.
  send();
  endContract(world, contract, 'invalid');
  expect(open(contract.signing!.signatures[0].link).done).toBe('合同已无效');
});

/**
 * The order of the ids is the order of the pages.
 */
const handInPages = ({ id }: Contract, uids: string[]) =>
  call(BFF_API.UPLOAD_MAIN_BODY_CONTRACT, agent, { body: { contractId: id, photos: uids.map((uid) => ({ uid })) } });

test('a contract on paper gets its signing time within its bounds, then its pages', () => {
  // Printing has to be the last step, as the handler for the signing time demands.
  const contract = ownWith('sale', CONTRACT_STATUS.sealed, ({ steps }) => steps.at(-1)!.step === 'printed');
  const { id } = contract;
  const sealedAt = contract.steps.find(({ step }) => step === 'sealed')!.at;
  const sign = (user: Account, at: number) =>
    call(BFF_API.CHANGE_CONTRACT_STATUS, user, { body: { contractId: id, signTime: dateTime(at), orderStatus: 5 } });
  const handIn = (uids: string[]) => handInPages(contract, uids);

  expect(() => handIn([photoIn(world)])).toThrow('该合同当前状态不能上传主体合同');
  expect(() => sign(manager, Date.now())).toThrow('仅合同的经纪人可以操作');
  // The sealing time itself lies below the bound, which is the next full second.
  expect(() => sign(agent, sealedAt)).toThrow('请选择大于最新一次有章打印时间');
  expect(() => sign(agent, Date.now() + 60_000)).toThrow('请选择小于当前时间');
  // One minute after sealing fits between the bounds as long as the contract was sealed more than
  // a minute ago.
  sign(agent, sealedAt + 60_000);
  expect(detail(contract)).toMatchObject({ contractStatus: CONTRACT_STATUS.signed, canUploadContract: true });

  expect(() => handIn([])).toThrow('请上传主体合同');
  const [first, second] = [photoIn(world), photoIn(world)];
  handIn([first, second]);
  // The same pages in reverse order must replace the first set, not add to it: two rows are
  // expected, not four. This second upload is accepted because filing leaves the contract in the
  // signed status.
  handIn([second, first]);
  const stored = call<MainBodyPhoto[]>(BFF_API.GET_MAIN_BODY_CONTRACT_LIST, manager, { query: { id } });
  expect(stored.map(({ uid, pageIndex }) => [uid, pageIndex])).toEqual([
    [second, 1],
    [first, 2],
  ]);
  expect(contract.steps.at(-1)!.step).toBe('filed');
});

test('the stored pages of the seeded sales are as many as the contract has', () => {
  const filed = world.contracts.filter(
    (each) =>
      each.kind === 'sale' && each.agent === agent && each.photos.length && each.steps.at(-1)!.step === 'transferred',
  );
  // Without this the loop could pass by checking nothing.
  expect(filed.length).toBeGreaterThan(0);
  for (const contract of filed) {
    expect(contract.photos.filter(({ type }) => type === 1).length).toBe(detail(contract).pdfPageNum);
  }
});

test('pages that were missing when the house was transferred can still be handed in', () => {
  const contract = ownWith('sale', CONTRACT_STATUS.signed, ({ steps }) => steps.at(-1)!.step === 'signed');
  const flow = () =>
    call<StatusFlowEntry[]>(DEFAULT_API.CONTRACT_ORDERSTATUSFLOW, agent, { query: { id: contract.id } });
  // Goes from signed straight to transferred, without pages.
  takeStep(world, contract, 'transferred');
  // The seventh of the eight entries is the filing. It is listed because the house has gone past
  // it, but stays open while the pages are missing.
  expect(flow().map(({ isOk }) => isOk)).toEqual([true, true, true, true, true, true, false, true]);
  expect(detail(contract).canUploadContract).toBe(true);
  handInPages(contract, [photoIn(world)]);
  // Handing in the pages closes the gap, after which the upload is no longer offered.
  expect(flow().every(({ isOk }) => isOk)).toBe(true);
  expect(detail(contract).canUploadContract).toBe(false);
  // The late pages must also start the split, as they would have before the transfer.
  expect(contract.split).toBeDefined();
});
