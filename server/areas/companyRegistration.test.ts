/*
 * Follows companies through registration, review and the owner's confirmation, with three areas
 * answering on one shared world. The tests depend on their order: what one registers is still
 * there for the next, and a new company stands first in the list, where they pick it up. The small
 * helpers wrap the owner's requests so that the tests can repeat them for other users.
 */
import { DEFAULT_API } from '@/core/api';
import type { PagedListReply } from '@/core/paging/pageLoader';
import type { OwnedCompany, OwnedCompanyDetail } from '@/services/companyConfirmationService';
import type { CompanySubmission, StoredCompany } from '@/services/companyRegistrationService';
import type { CompanyAccount } from '@/services/expansionService';
import { answersOf, photoIn } from '../answersOf';
import { companies } from '../world/companyApplications';
import { World } from '../world/world';
import { companyConfirmationArea } from './companyConfirmation';
import { companyRegistrationArea } from './companyRegistration';
import { expansionArea } from './expansion';

const world = new World();
const answer = answersOf(world, companyRegistrationArea, companyConfirmationArea, expansionArea);
const [specialist, head, administrator, owner, agent] = [
  'chengyifan',
  'mengqinghua',
  'yezhiqiu',
  'shenguoping',
  'luyuan',
].map((name) => world.account(name));

const card = photoIn(world);
/**
 * A complete form that is accepted as it stands; the tests below replace single parts of it. Brand
 * and trade area are borrowed from an existing company so that both can be found, and the phone is
 * the owner's, which ties the new company to him.
 */
const submission: CompanySubmission = {
  company: {
    name: '苏州葑门置业有限公司',
    uccCode: '91320508MA1WTEST0X',
    legalPerson: '沈国平',
    legalPersonPhone: owner?.phone ?? '',
    certificateType: 1,
    certificateCode: '320594197002099379',
    brandId: companies(world)[0].brandId,
    countryId: '',
    countryName: '',
    tradeId: companies(world)[0].tradeAreaId,
    tradeName: '',
    address: '葑门横街 8 号',
    isCloud: true,
  },
  users: [{ name: '沈燕', phone: '', cardNo: '', cardImg: `http://platform/img/${card}`, cardType: 1 }],
  accounts: [
    {
      accountType: 2,
      houseType: 2,
      openBank: '中国银行',
      bankSubName: '葑门支行',
      name: '苏州葑门置业有限公司',
      account: '4563510100888',
      isDefault: 1,
      isNew: 0,
    },
  ],
  attachments: {
    legalPersonUp: photoIn(world),
    legalPersonDown: photoIn(world),
    tradeLicense: photoIn(world),
    publicAccount: photoIn(world),
    joinContracts: [photoIn(world), photoIn(world)],
  },
};

/**
 * A size of 100 is meant to bring all of the owner's companies on one page, and a reply without
 * data counts as an empty list.
 */
const owned = (user = owner) =>
  answer<PagedListReply<OwnedCompany>>(DEFAULT_API.GET_COMPANY_LIST, { user, body: { size: 100 } }).data ?? [];
const accountsOf = (companyId: string, user = owner) =>
  answer<PagedListReply<CompanyAccount>>(DEFAULT_API.GET_COMPANY_ACCOUNT_LIST, { user, body: { companyId, size: 999 } })
    .data ?? [];
const confirm = (id: string, user = owner) =>
  answer(DEFAULT_API.COMPANY_INFOS_AUDIT, { user, body: { id, confirm: 1 } });

test('an owner has companies confirmed and waiting, and nobody else reads their accounts or confirms them', () => {
  // Both states have to occur, 0 for waiting and 1 for confirmed.
  expect(new Set(owned().map(({ confirm: state }) => state))).toEqual(new Set([0, 1]));
  expect(owned().map(({ id }) => accountsOf(id).length)).toContain(5);
  const [{ id }] = owned();
  for (const user of [agent, specialist]) {
    // The list simply stays empty for others, while naming a company's id is refused outright.
    expect(owned(user)).toEqual([]);
    expect(() => accountsOf(id, user)).toThrow('暂无权限');
    expect(() => confirm(id, user)).toThrow('暂无权限');
    expect(() => answer(DEFAULT_API.GET_COMPANY_DETAILS, { ids: [id], user })).toThrow('暂无权限');
  }
});

test('a new company waits for the head and its owner; corrected, it keeps its other papers and is confirmed anew', () => {
  const add = (user: typeof specialist) => answer(DEFAULT_API.POST_ADD_COMPANY, { user, body: submission });
  expect(() => add(agent)).toThrow('暂无权限');
  add(specialist);
  // The same form a second time fails on its uccCode, and the refusal names the company that
  // already has it.
  expect(() => add(specialist)).toThrow('已由苏州葑门置业有限公司登记');
  // Registration puts a new company at the front, so the first entry is the one just added.
  const [company] = companies(world);
  const stored = answer<StoredCompany>(DEFAULT_API.GET_COMPANY_DETAIL, { ids: [company.id], user: specialist });
  expect(stored).toMatchObject({
    name: submission.company.name,
    isCloud: true,
    orgnzCompanyUserList: [{ name: '沈燕', cardImg: `http://platform/img/${card}` }],
    accountVOList: submission.accounts,
  });
  expect(owned()[0]).toMatchObject({ id: company.id, confirm: 0 });
  // Goes through although the accounts were never listed, because without an earlier reading there
  // is nothing to differ from.
  confirm(company.id);
  expect(owned()[0].confirm).toBe(1);

  // The first picture will replace the two contracts of the form; the second becomes a paper that
  // the form has no field for.
  const [contract, other] = [photoIn(world), photoIn(world)];
  const correct = () =>
    answer(DEFAULT_API.POST_EDIT_COMPANY, {
      user: specialist,
      body: {
        ...submission,
        companyId: company.id,
        attachments: { ...submission.attachments, joinContracts: [contract] },
      },
    });
  // The company is still under review here, so a correction is turned down until the head refuses
  // it with status 2.
  expect(correct).toThrow('只有被驳回的公司可以重新提交');
  answer(DEFAULT_API.TZ_COMPANY_AUDIT, { user: head, body: { id: company.id, auditStatus: 2, reason: '缺少公章' } });
  // Set directly on the company, since kind 2 cannot be sent with the registration.
  company.pictures[2] = [other];
  // This reading has to come before the correction. Without it no older accounts would be
  // remembered, and the confirmation two lines on would pass instead of failing.
  accountsOf(company.id);
  correct();
  expect(() => confirm(company.id)).toThrow('请重新核对后确认');
  accountsOf(company.id);
  // The company was confirmed before, so 0 shows that the correction took this back and that the
  // failed confirmation left it so.
  expect(owned()[0].confirm).toBe(0);
  const { attachmentList } = answer<OwnedCompanyDetail>(DEFAULT_API.GET_COMPANY_DETAILS, {
    ids: [company.id],
    user: owner,
  });
  const idsOf = (kind: number) =>
    attachmentList?.filter(({ attachmentType }) => attachmentType === kind).map(({ attachmentId }) => attachmentId);
  // Kind 2 kept its picture, while kind 7 went from two contracts to the one that was sent: kinds
  // are replaced whole and not merged.
  expect([idsOf(2), idsOf(7)]).toEqual([[other], [contract]]);
});

test('what the head enters himself is decided by the administrators', () => {
  // Needs a code of its own, because the one in the form was registered by the test before.
  const body = { ...submission, company: { ...submission.company, uccCode: '91320508MA1WTEST1X' } };
  answer(DEFAULT_API.POST_ADD_COMPANY, { user: head, body });
  const [{ id }] = companies(world);
  const pass = (user: typeof head) => answer(DEFAULT_API.TZ_COMPANY_AUDIT, { user, body: { id, auditStatus: 1 } });
  // The head may not pass his own entry. For the administrator it is enough that the call does not
  // throw.
  expect(() => pass(head)).toThrow('暂无权限');
  pass(administrator);
});

// Each case replaces one top-level part of the good form. Its uccCode is already taken by now, yet
// the expected text is about the form, because the input is read before duplicates are looked for.
// Seven accounts are one more than the limit of six.
test.each([
  [{ company: { ...submission.company, legalPersonPhone: '1234' } }, '请输入正确的联系电话'],
  [{ company: { ...submission.company, tradeId: 'nowhere' } }, '请选择商圈'],
  [{ users: [{ ...submission.users[0], phone: '1234' }] }, '请输入相关人员正确的联系电话'],
  [{ accounts: Array(7).fill(submission.accounts[0]) }, '账户最多6个'],
  [{ attachments: { ...submission.attachments, joinContracts: [] } }, '请上传加盟合同'],
])('a company with %p is refused', (part, refusal) =>
  expect(() => answer(DEFAULT_API.POST_ADD_COMPANY, { user: specialist, body: { ...submission, ...part } })).toThrow(
    refusal,
  ),
);
