/*
 * Tests the life of a rental lease through the routes that draft, list and send it: who may see
 * and save it, when it can be sent, what a later save undoes and how it ends. The tests share one
 * world, and leases and house states carry over from one to the next. Each test therefore looks
 * for a house that is on the market at that moment, and some states set by hand are put back
 * within the test.
 */
import { BFF_API, DEFAULT_API } from '@/core/api';
import { CONTRACT_PHOTO, CONTRACT_STATUS, OUTDATED_TERMS } from '@/core/contractStatus';
import type { PagedListReply } from '@/core/paging/pageLoader';
import type { ContractListRow } from '@/services/contractRecords';
import type {
  HousePropertyAddress,
  NotSignedContract,
  RentContractRecord,
  SavedRentContract,
  SigningAgent,
  TenantCandidate,
} from '@/services/onlineSignRecords';
import { answersOf } from '../answersOf';
import { waitingStep } from '../world/approvals';
import { giveUp, statusOf } from '../world/contracts';
import { PROTECTED } from '../world/houseRights';
import { HOUSE_STATUS } from '../world/houses';
import { follow } from '../world/links';
import { roleIn } from '../world/organization';
import type { Account } from '../world/people';
import { World } from '../world/world';
import { contractArea } from './contract';
import { rentalDraftingArea } from './rentalDrafting';
import { rentalSigningArea } from './rentalSigning';

const world = new World();
const [agent, manager, stranger] = ['luyuan', 'zhoumin', 'gaozixuan'].map((name) => world.account(name)!);

const answer = answersOf(world, contractArea, rentalDraftingArea, rentalSigningArea);
/**
 * The region is that of the user's first post, unless a call passes its own.
 */
const call = <T>(path: string, user: Account, more: object) =>
  answer<T>(path, { user, region: user.posts[0].region, ...more });

/**
 * Searches anew on every call, so a house that an earlier test left signed or dealt is passed
 * over.
 */
const houseIn = (region: string) =>
  world.housesOf('rent', region).find(({ status, isProtected }) => status === HOUSE_STATUS.onMarket && !isProtected)!;

const party = (name: string, phone: string) => ({ name, phone, type: 'ow' }) as never;
/**
 * By default this is a plain save, operateType 1, in sign mode 1; what a test passes wins because
 * it is spread last. The value holds the rent, the owner's fee of 1000 and the customer's of
 * 500.5, all as strings, next to a field the server doesn't know.
 */
const recordWith = (baseInfo: RentContractRecord['contractBase']['baseInfo'], rent = '3000'): RentContractRecord => ({
  type: '320500',
  value: JSON.stringify({ c4_1: rent, c6_1: '1000', c6_4: '500.5', unknown: 1 }),
  contractBase: {
    contractTemplateCode: 'suzhouWholeHome',
    baseInfo: { operateType: 1, contractMode: 2, contractSignMode: 1, ...baseInfo },
    expandInfo: {},
    customersSealer: [party('张建国', '13800000001')],
    customersBuyer: [party('李思敏', '13800000002')],
  },
});
const save = (user: Account, record: RentContractRecord) =>
  call<SavedRentContract>(BFF_API.ADD_RENT_CONTRACT, user, { body: record });
/**
 * The large page size keeps every lease on the first page, so a missing row means it is hidden and
 * not just further on.
 */
const listed = (user: Account) =>
  call<PagedListReply<ContractListRow>>(DEFAULT_API.CONTRACT_RENT_LIST, user, { body: { page: 1, size: 1000 } }).data!;
const tenantsOf = (user: Account, brokerId: string) =>
  call<PagedListReply<TenantCandidate>>(BFF_API.GET_RENT_SIGNED_CUSTOMER_LIST, user, { body: { brokerId } }).data!;

test('a draft is its agent’s alone until there is a PDF, and can be sent then', () => {
  const house = houseIn('sz');
  const [tenant] = tenantsOf(agent, agent.id);
  const begun = { houseId: house.id, customerId: tenant.cusId };
  expect(() => save(stranger, recordWith(begun))).toThrow('该客源不是您的客源');
  const first = recordWith(begun);
  // The same agent without any authentication on his post is refused, though the customer is his.
  expect(() => save({ ...agent, posts: [{ ...agent.posts[0], authenticate: {} }] }, first)).toThrow('暂无权限');
  const { id, contractNo } = save(agent, first);
  // This is the stored object itself, so later expectations on it see what each call has changed.
  const contract = world.contracts.find((each) => each.id === id)!;
  const read = (user: Account) => call(BFF_API.GET_RENT_SIGNED_CONTRACT_DETAIL, user, { query: { contractNo } });
  const send = () => call(BFF_API.RENT_SIGNED_CONTRACT_SEND_TO_SIGNATORY, agent, { body: { contractId: id } });
  const isListed = (user: Account) => listed(user).some((row) => row.contractId === id);

  // The terms come back exactly as they were sent, the unknown field included.
  expect(read(agent)).toMatchObject(first);
  expect(() => read(manager)).toThrow('仅合同的经纪人可以操作');
  expect(() => call(DEFAULT_API.CONTRACT_RENT, manager, { query: { id } })).toThrow('您没有查看该合同的权限');
  // Before there is a PDF the lease isn't listed even for its own agent; he finds it among the
  // unsigned ones of the house below.
  expect([isListed(agent), isListed(manager)]).toEqual([false, false]);
  expect(send).toThrow('请先“预览/生成合同”');
  const rows = call<NotSignedContract[]>(BFF_API.GET_NOT_SIGNED_CONTRACT_LIST, agent, { id: house.id });
  expect(rows[0]).toMatchObject({ contractId: id, contractMode: 2, contractTemplateCode: 'suzhouWholeHome' });

  const address = (user: Account) =>
    call<HousePropertyAddress>(BFF_API.GET_RENT_HOUSE_PROPERTY_ADDRESS, user, { query: { houseId: house.id } });
  house.isProtected = true;
  expect(() => address(stranger)).toThrow(PROTECTED);
  expect(address(agent).locationDoorplate).toBe(house.door);
  // Put back, because houseIn passes over protected houses and the steps below go on with this
  // one.
  house.isProtected = false;

  const named = { ...begun, contractId: id, contractNo };
  expect(() => save(manager, recordWith(named))).toThrow('仅合同的经纪人可以操作');
  // Saving with operateType 2 makes the PDF, and from then on the manager sees the lease in his
  // list too.
  save(agent, recordWith({ ...named, operateType: 2 }, '2999.9'));
  expect([isListed(agent), isListed(manager)]).toEqual([true, true]);
  // Amounts are stored in hundredths: 2999.9 becomes 299990, and the fees of 1000 and 500.5 become
  // 100000 and 50050.
  expect(contract).toMatchObject({ price: 299_990, fee: { owner: 100_000, customer: 50_050 } });

  // Set by hand, as if another lease of this house were being signed.
  house.status = HOUSE_STATUS.signing;
  expect(send).toThrow('该房源已有其他合同在签约或已成交');
  // Refused, other terms leave the lease and its paper as they were.
  expect(() => save(agent, recordWith({ ...named, operateType: 2 }, '2800'))).toThrow('该房源已有其他合同');
  expect(contract.price).toBe(299_990);
  house.status = HOUSE_STATUS.onMarket;
  house.bank = { status: 5, droppedAt: Date.now() };
  expect(send).toThrow('该房源已在资料盘');
  house.bank = undefined;
  send();
  expect(statusOf(contract)).toBe(CONTRACT_STATUS.sealed);
  // A plain save after sending takes the lease back to a draft and frees the house, as nothing has
  // been paid. The PDF is void as well, so sending is refused until a new one is made, but the
  // lease stays listed.
  save(agent, recordWith(named));
  expect([statusOf(contract), house.status]).toEqual([CONTRACT_STATUS.drafted, HOUSE_STATUS.onMarket]);
  expect(isListed(manager)).toBe(true);
  expect(send).toThrow('请先“预览/生成合同”');

  // The receipt of 1500.60 is more than both fees together, 1000 + 500.50, so new terms with these
  // fees are refused. The price stays at 3000 from the save before.
  contract.receipts.push({ id: '1', at: Date.now(), amount: 150_060, payer: 'customer', type: 1, remark: '' });
  expect(() => save(agent, recordWith(named, '2000'))).toThrow('已收代理费1500.6元');
  expect(contract.price).toBe(300_000);
});

test('a lease that was paid for keeps its house while its terms are changed, until the office ends it', () => {
  const house = houseIn('sz');
  // Saves once to begin the lease and once more through change, which makes the PDF, so each draft
  // returned is ready to be sent.
  const draft = (customerId: string) => {
    const begun = { houseId: house.id, customerId };
    const { id, contractNo } = save(agent, recordWith(begun));
    const named = { ...begun, contractId: id, contractNo, contractMode: 1, operateType: 2 };
    const change = () => save(agent, recordWith(named));
    change();
    const send = () => call(BFF_API.RENT_SIGNED_CONTRACT_SEND_TO_SIGNATORY, agent, { body: { contractId: id } });
    return { contract: world.contracts.find((each) => each.id === id)!, change, send };
  };
  // Every tenant gets a lease for the same house, and the first two compete for it.
  const [paid, other] = tenantsOf(agent, agent.id).map(({ cusId }) => draft(cusId));
  paid.send();
  // 800 is below the fees of 1500.50, so the terms can still be changed.
  paid.contract.receipts.push({ id: '1', at: Date.now(), amount: 80_000, payer: 'customer', type: 1, remark: '' });
  paid.change();
  // Unlike the unpaid lease of the first test, this one goes back to a draft while its house stays
  // taken, which keeps the other lease from being sent.
  expect([statusOf(paid.contract), house.status]).toEqual([CONTRACT_STATUS.drafted, HOUSE_STATUS.signing]);
  expect(other.send).toThrow('该房源已有其他合同在签约或已成交');
  // The lease that holds the house isn't stopped by its own claim and can be sent again.
  paid.send();
  paid.change();

  giveUp(world, paid.contract);
  expect([statusOf(paid.contract), house.status]).toEqual([CONTRACT_STATUS.invalid, HOUSE_STATUS.onMarket]);
  // Giving up a paid lease tells the agent to return the money: 80000 hundredths are ¥800.
  expect(world.messages(agent.id)[0].content).toContain('已收代理费¥800，请退还付款方');
  expect(other.send).not.toThrow();
});

test('a form of older terms overwrites nothing, unless its own answer got lost', () => {
  const house = houseIn('sz');
  const [{ cusId: customerId }] = tenantsOf(agent, agent.id);
  const begun = { houseId: house.id, customerId, contractMode: 1, formId: 'one' };
  const { id } = save(agent, recordWith(begun));
  // The form repeats itself without a contract id, as if the first answer had never arrived. Its
  // formId leads back to the same lease, which takes the new rent of 3050.
  const { contractNo, revision } = save(agent, recordWith(begun, '3050'));
  const contract = world.contracts.find((each) => each.id === id)!;
  expect([contractNo, contract.price]).toEqual([contract.number, 305_000]);
  const named = { ...begun, contractId: id, contractNo, operateType: 2 };
  const saveAs = (sent: number | undefined, formId: string, rent?: string) =>
    save(agent, recordWith({ ...named, revision: sent ?? null, formId }, rent)).revision!;

  // From here revision is one save behind. Form "two" is refused with it, while form "one" is let
  // through, because the save it doesn't know of was its own.
  const newer = saveAs(revision, 'one', '3100');
  const refused = (message: string) => expect.objectContaining({ code: OUTDATED_TERMS, message });
  expect(() => saveAs(revision, 'two')).toThrow(refused('合同已被修改，请在最新内容上重新填写'));
  // The order in the array matters: the price is read first and shows 3100, as the refused 3200 of
  // form "two" would not; then form "one" saves with the old revision.
  expect([contract.price, saveAs(revision, 'one', '3200') > newer]).toEqual([310_000, true]);

  const send = (read?: number) =>
    call(BFF_API.RENT_SIGNED_CONTRACT_SEND_TO_SIGNATORY, agent, { body: { contractId: id, revision: read } });
  expect(() => send(newer)).toThrow(refused('合同已被修改，请核对后重新发送'));
  // Taken after the last save, so it matches the terms that are sent; the second call with it is
  // refused as a repeat.
  const read = contract.revision;
  send(read);
  expect(() => send(read)).toThrow(refused('合同已发送签署，请勿重复发送'));
  // Once the lease is sent, an old revision no longer helps even the form that made the last save,
  // since saving would void signatures.
  for (const formId of ['one', 'two']) {
    expect(() => saveAs(revision, formId)).toThrow(refused('合同已发送签署，再次保存后已有签名全部失效'));
  }
  expect([statusOf(contract), contract.price]).toEqual([CONTRACT_STATUS.sealed, 320_000]);
  const standing = () =>
    call<RentContractRecord>(BFF_API.GET_RENT_SIGNED_CONTRACT_DETAIL, agent, { query: { contractNo } }).contractBase
      .baseInfo;
  expect(standing().isSent).toBe(1);
  // With the revision that stands now, the other form may save too, and the lease is a draft
  // again. The next line shows that a save without a revision is accepted on that draft.
  saveAs(Number(standing().revision), 'two');
  saveAs(undefined, 'one');
  expect([statusOf(contract), standing().isSent]).toEqual([CONTRACT_STATUS.drafted, null]);
});

test('a form whose first answer got lost begins no second lease, also once a colleague has saved or sent the first', () => {
  const begun = { houseId: houseIn('sz').id, customerId: tenantsOf(agent, agent.id)[0].cusId, formId: 'lost' };
  const { id, contractNo } = save(agent, recordWith(begun));
  const again = () => save(agent, recordWith(begun));
  // The refusal carries the id and number of the lease, so the form can find what its lost answer
  // would have told it.
  const refused = expect.objectContaining({ code: OUTDATED_TERMS, data: { id, contractNo } });
  // Another form changes the lease first, so repeating the first request would now overwrite terms
  // that aren't its own.
  save(agent, recordWith({ ...begun, contractId: id, operateType: 2, formId: 'other' }, '3100'));
  expect(again).toThrow(refused);
  call(BFF_API.RENT_SIGNED_CONTRACT_SEND_TO_SIGNATORY, agent, { body: { contractId: id } });
  expect(again).toThrow(refused);
  // Ends the sent lease, so that it no longer holds its house in the tests that follow.
  giveUp(world, world.contracts.find((each) => each.id === id)!);
});

test('a form saves into no lease that has ended, or is about another house', () => {
  const [house, other] = world.housesOf('rent', 'sz').filter(({ status, isProtected }) => {
    return status === HOUSE_STATUS.onMarket && !isProtected;
  });
  const begun = { houseId: house.id, customerId: tenantsOf(agent, agent.id)[0].cusId, formId: 'new' };
  const { id } = save(agent, recordWith(begun));
  expect(() => save(agent, recordWith({ ...begun, contractId: id, houseId: other.id }))).toThrow('该合同属于其他房源');
  giveUp(world, world.contracts.find((each) => each.id === id)!);
  // The formId is the same as before, but it leads to no ended lease: a new one begins.
  expect(save(agent, recordWith(begun)).id).not.toBe(id);
});

test('a lease in the simple form is printed and signed at the desk, which leads to the review of its papers', () => {
  const house = houseIn('sz');
  const generated = (customerId: string) => {
    const begun = { houseId: house.id, customerId, operateType: 2 };
    const { id, contractNo } = save(agent, recordWith(begun));
    const contract = world.contracts.find((each) => each.id === id)!;
    // The newest message to the agent holds the link to the paper made last, so this must be read
    // right after a save.
    const linkOf = () => world.links.at(world.sms.sent.findLast(({ phone }) => phone === agent.phone)!.link!)!;
    const again = () => save(agent, recordWith({ ...begun, contractId: id, contractNo }, '3100'));
    return { contract, link: linkOf(), linkOf, again };
  };
  const [tenant, otherTenant] = tenantsOf(agent, agent.id);
  const { contract, link: older, linkOf, again } = generated(tenant.cusId);
  const { contract: late, link: tooLate } = generated(otherTenant.cusId);
  // Makes a new paper with a rent of 3100. The link to the older one then signs nothing, and the
  // lease stays a draft.
  again();
  follow(older);
  expect(statusOf(contract)).toBe(CONTRACT_STATUS.drafted);

  const link = linkOf();
  expect(link.lines.join()).toContain('每月人民币 3100 元');
  follow(link);
  expect([statusOf(contract), house.status]).toEqual([CONTRACT_STATUS.signed, HOUSE_STATUS.dealt]);
  // Signing at the desk files the main body among the photos by itself and starts a review with a
  // step waiting.
  expect(contract.photos.some(({ type }) => type === CONTRACT_PHOTO.mainBody)).toBe(true);
  expect(waitingStep(contract.review!)).toBeDefined();

  // The second lease was drafted for the same house, which is dealt by now; following its link
  // reports it as invalid instead of signing it.
  follow(tooLate);
  expect([statusOf(late), tooLate.done]).toEqual([CONTRACT_STATUS.invalid, '合同已无效']);
});

test('customers are given to their own agent, in sign mode 2 to colleagues of the brand too', () => {
  expect(() => tenantsOf(agent, stranger.id)).toThrow('暂无权限');
  expect(call(BFF_API.GET_RENT_SIGED_HOUSE_AGENT_LIST, agent, {})).toEqual([]);

  // One of them works in the other city at the moment.
  const colleagues = world.staff.filter((person) => roleIn(person, 'wx')?.role === 'A');
  expect(colleagues).toContain(agent);
  // Two agents whose first post is in that city: one drafts the lease, the other is to sign it.
  const [user, signer] = colleagues.filter(({ posts: [{ region }] }) => region === 'wx');
  const offered = call<SigningAgent[]>(BFF_API.GET_RENT_SIGED_HOUSE_AGENT_LIST, user, {});
  expect(offered.map(({ id }) => id)).toEqual(colleagues.map(({ id }) => id));
  const [tenant] = tenantsOf(user, signer.id);
  // The middle four digits of a tenant's phone are masked.
  expect(tenant.cusTel).toMatch(/^1\d\d\*{4}\d{4}$/);
  expect(() => tenantsOf(user, stranger.id)).toThrow('暂无权限');

  const deal = { houseId: houseIn('wx').id, customerId: tenant.cusId };
  const baseInfo = { ...deal, contractSignMode: 2, traderId: signer.id, formId: 'wx' };
  const { contractNo } = save(user, recordWith(baseInfo));
  const read = (who: Account) => () => call(BFF_API.GET_RENT_SIGNED_CONTRACT_DETAIL, who, { query: { contractNo } });
  const contract = world.contracts.find(({ number }) => number === contractNo)!;
  // With traderId the lease belongs to the signer and his store, not to the one who typed it in,
  // and the signer is told by a message.
  expect([contract.agent, contract.storeId]).toEqual([signer, signer.posts[0].storeId]);
  expect(world.messages(signer.id)[0].content).toContain(`${user.name}以您的名义起草了租赁合同${contractNo}`);
  // Sent again, the same form finds its lease although that now belongs to someone else.
  expect(save(user, recordWith(baseInfo)).contractNo).toBe(contractNo);
  for (const who of [signer, user]) expect(read(who)).not.toThrow();
  // Being on the list of possible signers gives no right to read; only the signer and the drafter
  // passed above.
  expect(read(agent)).toThrow('仅合同的经纪人可以操作');
});
