/*
 * Lets owners read what is recorded about their companies and confirm it. The handlers start from
 * ownedBy, so an unknown company and somebody else's get the same refusal. Reading the account
 * list remembers which accounts the owner saw, and confirming compares them with the present ones.
 * After a correction the list therefore has to be read again before the confirmation goes through.
 */
import { DEFAULT_API } from '@/core/api';
import type { OwnedCompany, OwnedCompanyDetail } from '@/services/companyConfirmationService';
import { type Area, fail, type Paged, pageOf } from '../area';
import { companies } from '../world/companyApplications';
import { type Company, owns } from '../world/companyReviews';
import type { User } from '../world/people';
import { brandOf } from '../world/stores';
import { accountsIn, pictureMap } from './expansionRecords';

/**
 * Only the first store is named, and a company without stores gets null.
 */
const ownedCompany = ({ id, name, isConfirmed, stores: [first] }: Company): OwnedCompany => ({
  id,
  name,
  confirm: Number(isConfirmed),
  storeId: first?.id ?? null,
});

/** Owners read what was entered about their companies, above all where the money goes, and confirm it. */
export const companyConfirmationArea: Area = ({ get, post, world }) => {
  const ownedBy = (user: User) => companies(world).filter((company) => owns(user, company));
  // The ids are compared strictly, so one that is sent as a number finds nothing and is refused.
  const companyFor = (id: unknown, user: User) =>
    ownedBy(user).find((company) => company.id === id) ?? fail('暂无权限');
  /** The accounts that an owner was shown last: a correction brings others, which he reads before he confirms. */
  const shown = new Map<string, Company['accounts']>();
  // User and company together make the key, so two owners of one company are followed apart.
  const reading = (user: User, { id }: Company) => `${user.id}/${id}`;

  post(DEFAULT_API.GET_COMPANY_AUDIT_STATE, ({ user }) => ({
    isWaiting: ownedBy(user).some(({ isConfirmed }) => !isConfirmed),
  }));
  post<Paged>(DEFAULT_API.GET_COMPANY_LIST, ({ user, body }) => pageOf(ownedBy(user), body, ownedCompany));
  get(DEFAULT_API.GET_COMPANY_DETAILS, ({ id, user }): OwnedCompanyDetail => {
    const company = companyFor(id, user);
    return {
      name: company.name,
      confirm: Number(company.isConfirmed),
      brand: brandOf(company.brandId)?.name,
      legalPerson: company.legalPerson,
      legalPersonPhone: company.phone,
      attachmentList: Object.values(pictureMap(company.pictures)).flat(),
    };
  });
  post<Paged & { companyId?: string }>(DEFAULT_API.GET_COMPANY_ACCOUNT_LIST, ({ user, body }) => {
    const company = companyFor(body.companyId, user);
    // Keeps the array itself and no copy. A correction puts a new array on the company, and that
    // is what the confirmation notices; a change inside the same array would pass unseen.
    shown.set(reading(user, company), company.accounts);
    return pageOf(accountsIn(company), body);
  });
  post(DEFAULT_API.COMPANY_INFOS_AUDIT, ({ user, body }) => {
    const company = companyFor(body.id, user);
    const { accounts } = company;
    // Compares by identity. Without a remembered reading the present accounts stand in and the
    // check passes.
    if ((shown.get(reading(user, company)) ?? accounts) !== accounts) fail('公司信息已更新，请重新核对后确认');
    company.isConfirmed = true;
  });
};
