/*
 * Runs the expansion area against one world and checks who may see, judge, create and correct
 * companies and stores. Requests go through answer, which stands on the handlers of expansionArea,
 * while a few tests reach into the world's own objects to set up a state or read a result. The
 * world is shared by all tests and is not reset, so a verdict or a new store from one test is
 * still there in the next; that is why the tests that change something work on companies picked by
 * name.
 */
import { DEFAULT_API } from '@/core/api';
import type { PagedListReply } from '@/core/paging/pageLoader';
import type { CompanyRecord, CompanyRow, StoreRecord, StoreRow, StoreSubmission } from '@/services/expansionService';
import { answersOf, photoIn } from '../answersOf';
import { companies, storesOfCompanies } from '../world/companyApplications';
import { finishNextStep, storeReviews } from '../world/companyReviews';
import { World } from '../world/world';
import { expansionArea } from './expansion';

const world = new World();
const answer = answersOf(world, expansionArea);
/**
 * Two people of the expansion and one outsider; the tests below expect the head to decide on
 * companies and the agent to be turned away.
 */
const [specialist, head, agent] = ['chengyifan', 'mengqinghua', 'luyuan'].map((name) => world.account(name));

/**
 * Falls back to the first company when no name matches, so a misspelt name doesn't fail here but
 * makes the test work on another company.
 */
const companyNamed = (name: string) => companies(world).find((one) => one.name.includes(name)) ?? companies(world)[0];
const details = (id: string, user = specialist) =>
  answer<CompanyRecord>(DEFAULT_API.TZ_GET_COMPANY_DETAILS, { ids: [id], user });
const storeDetails = (id: string) =>
  answer<StoreRecord>(DEFAULT_API.TZ_GET_STORE_DETAILS, { ids: [id], user: specialist });
/**
 * Asks for 100 rows so that the results fit on one page and their number can be compared; the body
 * may still override the size.
 */
const list = <Row>(path: string, body: object, user = specialist) =>
  answer<PagedListReply<Row>>(path, { body: { size: 100, ...body }, user }).data ?? [];

/**
 * A valid form to which each test adds its company. The area of 0 and the dates without leading
 * zeros are deliberate edge cases that have to survive being stored and read.
 */
const submission: StoreSubmission = {
  ogzCompanyId: '',
  name: '葑门店',
  area: 0,
  signDateStart: '2026-3-7',
  signDateEnd: '2029-3-6',
  tradeId: companies(world)[0].tradeAreaId,
  address: '葑门横街 8 号',
  gcjLongitude: 120.65,
  gcjLatitude: 31.3,
  attachmentList: [{ attachmentId: photoIn(world), attachmentType: 4 }],
};

test('papers are for the expansion and for those who have the task', () => {
  const [company] = companies(world);
  for (const user of [specialist, head]) expect(details(company.id, user)).toMatchObject({ name: company.name });
  expect(() => details(company.id, agent)).toThrow('暂无权限');
  // A list filters by what the user works on, so an outsider gets an empty page here, whereas
  // asking for a single record is refused.
  expect(list(DEFAULT_API.TZ_GET_COMPANY_LIST, {}, agent)).toEqual([]);
  expect(() => answer(DEFAULT_API.TZ_GET_STORE_DETAILS, { ids: [company.stores[0].id], user: agent })).toThrow(
    '暂无权限',
  );
});

test('lists hold what is on its way and what works already, in the state asked for', () => {
  const rows = (body: object) => list<CompanyRow>(DEFAULT_API.TZ_GET_COMPANY_LIST, body);
  expect(rows({}).length).toBeGreaterThan(12);
  // Starting at 0 matters: a filter that tested for truth would take the waiting state for no
  // filter and return all rows.
  for (const auditStatus of [0, 1, 2]) {
    const found = rows({ auditStatus });
    expect(found.length).toBeGreaterThan(1);
    expect(found.every((row) => row.auditStatus === auditStatus)).toBe(true);
  }
  expect(rows({ name: '顾建良' })).toEqual([expect.objectContaining({ reason: expect.stringContaining('加盟合同') })]);
  expect(rows({ name: '苏州如择' })).toEqual([expect.objectContaining({ legalPerson: '沈国平', auditStatus: 1 })]);
  expect(rows({ name: '无锡' })).toEqual([]);

  const stores = (body: object) => list<StoreRow>(DEFAULT_API.TZ_GET_STORE_LIST, body);
  expect(stores({ companyId: 'c1', openingStatus: 1 }).every(({ companyName }) => companyName?.includes('如择'))).toBe(
    true,
  );
  // The tag asks for passed stores without an audit status being sent.
  expect(stores({ tag: true, openingStatus: 0 }).every(({ auditStatus }) => auditStatus === 1)).toBe(true);
  expect(stores({ auditStatus: 0 }).length).toBeGreaterThan(1);
});

test('a company that was sent back keeps every reason, and only who holds its approval decides', () => {
  const { id } = companyNamed('安栖');
  const judge = (user: typeof head, verdict: object) =>
    answer(DEFAULT_API.TZ_COMPANY_AUDIT, { user, body: { id, ...verdict } });
  expect(() => judge(specialist, { auditStatus: 1 })).toThrow('暂无权限');
  // The blank reason is refused before any decision is recorded, which is why the head can still
  // examine the company on the next line.
  expect(() => judge(head, { auditStatus: 2, reason: ' ' })).toThrow('请输入驳回理由');
  expect(details(id, head).canExamine).toBe(true);
  // The leading space is kept on purpose: the reason is checked for content but stored as it was
  // sent.
  judge(head, { auditStatus: 2, reason: ' 缺少公章' });
  expect(details(id, head)).toMatchObject({ auditStatus: 2, canExamine: false, logList: [{ reason: ' 缺少公章' }] });
  expect(() => judge(head, { auditStatus: 1 })).toThrow('该审批已被处理');
  expect(details(companyNamed('邻里家').id).logList).toHaveLength(2);
  const [store] = companyNamed('安栖').stores;
  // If check did not exist, the optional call would return undefined and the expectation would
  // fail, so this can't pass unnoticed.
  expect(() => storeReviews.check?.(store, { passed: true })).toThrow('请先审核公司');
});

test('the office confirms a company with the accounts of its store, unless its owner works here and can do so', () => {
  const company = companyNamed('虞城');
  const [, store] = company.stores;
  // Has to be read before the helper runs, because the helper overwrites the phone of the company.
  const own = company.phone;
  const isConfirmedAt = (step: number, phone: string) => {
    Object.assign(company, { phone, isConfirmed: false });
    // Cutting the list back makes the step at this index the next one to finish; index 2 is the
    // one that openingOf reports as sysAccountVO.
    store.finished.length = step;
    finishNextStep(world, store);
    return company.isConfirmed;
  };
  // The owner's phone at the earlier step and an agent's phone at the right step both leave the
  // company unconfirmed; only both conditions together confirm it.
  expect([isConfirmedAt(1, own), isConfirmedAt(2, agent!.phone), isConfirmedAt(2, own)]).toEqual([false, false, true]);
});

test('the next store comes once the last one is judged, and a refused one can be corrected', () => {
  const company = companyNamed('安居客栈');
  const sent = { ...submission, ogzCompanyId: company.id };
  const create = () => answer(DEFAULT_API.TZ_CREATE_STORE, { user: specialist, body: sent });
  create();
  // New stores are added at the end, so the first one is the store just created only as long as
  // the company starts without any.
  const [store] = company.stores;
  expect(storeDetails(store.id)).toMatchObject({ area: 0, signDateStart: '2026-3-7', auditStatus: 0 });
  expect(create).toThrow('葑门店正在审核中');
  const correct = () =>
    answer(DEFAULT_API.TZ_UPDATE_STORE, { user: specialist, body: { ...sent, storeId: store.id, name: '葑门横街店' } });
  expect(correct).toThrow('只有被驳回的门店可以重新提交');

  const refusal = { id: store.id, auditStatus: 2, reason: '缺少门头照' };
  answer(DEFAULT_API.TZ_STORE_AUDIT, { user: head, body: refusal });
  correct();
  // Handing it in again returns the store to waiting, yet the earlier refusal stays in the log.
  expect(storeDetails(store.id)).toMatchObject({
    name: '葑门横街店',
    auditStatus: 0,
    logList: [{ reason: '缺少门头照' }],
  });
  // A correction changes the store in place and must not add a second one with the same id.
  expect(storesOfCompanies(world).filter(({ id }) => id === store.id)).toHaveLength(1);
});

test.each([
  [{ signDateEnd: '' }, '请选择完整的门店年限'],
  [{ signDateEnd: '2025-1-1' }, '结束日期不能早于开始日期'],
  [{ area: '' }, '请输入门店面积'],
  [{ attachmentList: [{ attachmentId: photoIn(world), attachmentType: 5 }] }, '请上传店面合同'],
])('a store with %p is refused', (part, refusal) => {
  // The company must be allowed to open a store, as that is checked before the form is read;
  // otherwise every case would fail with a different message.
  const body = { ...submission, ogzCompanyId: companyNamed('独墅湖').id, ...part };
  // A string given to toThrow has to be only a part of the message, so the second case leaves out
  // its beginning.
  expect(() => answer(DEFAULT_API.TZ_CREATE_STORE, { user: specialist, body })).toThrow(refusal);
});
