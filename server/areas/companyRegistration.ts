/*
 * Lets the expansion staff enter companies, find them again and correct those that were refused. A
 * new and a corrected company take the same way: the form is read, the code is checked against the
 * other companies, the change is made, and handIn starts the review and tells the owners. The
 * checks come before the change, so a refused form leaves the list and its companies as they were.
 * The list is the world's own, which the owners' confirmation reads too.
 */
import { DEFAULT_API } from '@/core/api';
import type { CompanySubmission, StoredCompany } from '@/services/companyRegistrationService';
import { type Area, fail, type Paged, pageOf } from '../area';
import { companies } from '../world/companyApplications';
import { type Company, reviewCompany } from '../world/companyReviews';
import type { User } from '../world/people';
import { tell } from '../world/tell';
import { companyEntered } from './companyRegistrationInput';
import { worksOn } from './expansion';
import { companyRecord, companyRow, stateOf } from './expansionRecords';

const REFUSED = 2;

/** What the expansion enters about companies that want to join the network. */
export const companyRegistrationArea: Area = ({ get, post, world }) => {
  // Goes by role alone and guards new companies; those that exist are guarded by companyFor.
  const needExpansion = ({ role }: User) => {
    if (!['TZZY', 'TZZJ'].includes(role)) fail('暂无权限');
  };
  // An unknown id and a company the user does not work on end in the same refusal.
  const companyFor = (id: unknown, user: User) => {
    const company = companies(world).find((one) => one.id === id);
    return company && worksOn(user, company) ? company : fail('暂无权限');
  };
  /** Each company is in the network once. */
  const needNew = ({ uccCode }: Pick<Company, 'uccCode'>, corrected?: Company) => {
    // The company being corrected is left out, or it would clash with its own code. This goes by
    // identity, so corrected must be the very object from the list.
    const known = companies(world).find((one) => one !== corrected && one.uccCode === uccCode);
    if (known) fail(`该统一社会信用代码已由${known.name}登记`);
  };
  const handIn = (company: Company, user: User) => {
    reviewCompany(world, company, user);
    // Owners are the staff whose phone equals the one entered for the legal person. If nobody has
    // it, the list is empty.
    const owners = world.staff.filter(({ phone }) => phone === company.phone);
    const content = `${company.name}的公司信息已上传，请在首页“全部应用”的“公司信息”中核对并确认`;
    tell(world, owners, '系统消息', { title: '公司信息待确认', content }, user);
  };

  post<Paged & { name?: string; auditStatus?: number | null }>(
    DEFAULT_API.POST_COMPANY_LIST,
    ({ user, body: { name = '', auditStatus, ...page } }) => {
      // An empty name matches each company. Without an auditStatus a company's state is compared
      // with itself and passes, while 0 stays a real filter because ?? replaces only null and
      // undefined.
      const found = companies(world).filter(
        (company) =>
          worksOn(user, company) &&
          company.name.includes(name) &&
          (auditStatus ?? stateOf(company)) === stateOf(company),
      );
      return pageOf(found, page, companyRow);
    },
  );
  get(DEFAULT_API.GET_COMPANY_DETAIL, (call): StoredCompany => companyRecord(companyFor(call.id, call.user), call));

  post<Partial<CompanySubmission>>(DEFAULT_API.POST_ADD_COMPANY, ({ user, body }) => {
    needExpansion(user);
    const entered = companyEntered(world, body, user);
    needNew(entered);
    const all = companies(world);
    // The id follows from the length before the company is added: with 4 companies it is 610005.
    // It stays unique as long as nothing is taken out of the list.
    const company: Company = {
      ...entered,
      id: String(610_001 + all.length),
      stores: [],
      isConfirmed: false,
      reviews: [],
    };
    // Changes the world's list in place, with the newest first.
    all.unshift(company);
    handIn(company, user);
  });

  post<Partial<CompanySubmission>>(DEFAULT_API.POST_EDIT_COMPANY, ({ user, body }) => {
    const company = companyFor(body.companyId, user);
    if (stateOf(company) !== REFUSED) fail('只有被驳回的公司可以重新提交');
    // The refused company goes along so that the pictures it already has are known when the form
    // is read.
    const entered = companyEntered(world, body, user, company);
    needNew(entered, company);
    // Papers that the registration does not ask for stay, and the owner has not seen what is new.
    Object.assign(company, entered, { pictures: { ...company.pictures, ...entered.pictures }, isConfirmed: false });
    // Has to follow the assignment, since handIn looks for owners by the company's phone, which
    // may just have been corrected.
    handIn(company, user);
  });
};
