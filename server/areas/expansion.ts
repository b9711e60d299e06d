/*
 * Handles the companies that join the network and their stores: lists, papers, verdicts, new and
 * corrected stores, and the steps of an opening. Lists show a user what he works on in his region,
 * while single records are also open to those concerned by one of the reviews. Forms are read by
 * storeEntered, and the resulting store is then handed to reviewStore. The newest review stands
 * first in its list, and the state of a company or store is read from that one.
 */
import { DEFAULT_API } from '@/core/api';
import type { CompanyRecord, StoreOpeningSteps, StoreRecord, StoreSubmission } from '@/services/expansionService';
import { type Area, fail, type Paged, pageOf } from '../area';
import { textRequired } from '../entered';
import { type Approval, concerns } from '../world/approvals';
import { companies, storesOfCompanies } from '../world/companyApplications';
import { type Company, type CompanyStore, openingSteps, reviewStore } from '../world/companyReviews';
import type { User } from '../world/people';
import { placeOf } from '../world/regions';
import { storeEntered } from './expansionInput';
import { companyRecord, companyRow, openingOf, stateOf, storeRecord, storeRow } from './expansionRecords';

/**
 * The same numbers that stateOf returns and that clients send as auditStatus.
 */
const [WAITING, PASSED, REFUSED] = [0, 1, 2];

interface Search extends Paged {
  name?: string;
  auditStatus?: number | null;
}

interface Verdict {
  id?: string;
  auditStatus?: number;
  reason?: string;
}

/** The specialists of the expansion and their head, each in his own region. */
export const worksOn = (user: User, { tradeAreaId }: Company) =>
  ['TZZY', 'TZZJ'].includes(user.role) && placeOf(tradeAreaId)?.area.region === user.region;

/** What was handed in last stands first, what worked before there were reviews last. */
const askedAt = ({ reviews: [review] }: CompanyStore) => review?.createdAt ?? 0;

/**
 * With nothing wanted the state is compared with itself and fits. Because of ?? a wanted 0 still
 * filters: isIn(undefined, 1) is true, isIn(0, 1) is false.
 */
const isIn = (wanted: number | null | undefined, state?: number | null) => (wanted ?? state) === state;

/** Companies that join the network, and the stores that they open. */
export const expansionArea: Area = ({ get, post, world }) => {
  // Looks at the role alone; whether the company lies in the user's region is left to companyFor
  // and storeFor.
  const needExpansion = (user: User) => {
    if (!['TZZY', 'TZZJ'].includes(user.role)) fail('暂无权限');
  };

  /** Papers and accounts are for those alone who have the task, and for the expansion. */
  const isOpenTo = (user: User, company: Company, reviews: Approval[]) =>
    worksOn(user, company) || reviews.some((review) => concerns(review, user));

  // An unknown id and a company that isn't open to the user get the same refusal, so the answer
  // doesn't tell them apart.
  const companyFor = (id: unknown, user: User) => {
    const company = companies(world).find((one) => one.id === id);
    return company && isOpenTo(user, company, company.reviews) ? company : fail('暂无权限');
  };
  const storeFor = (id: unknown, user: User) => {
    const store = storesOfCompanies(world).find((one) => one.id === id);
    return store && isOpenTo(user, store.company, store.reviews) ? store : fail('暂无权限');
  };

  const decide = ({ reviews: [review] }: Company | CompanyStore, user: User, { auditStatus, reason }: Verdict) => {
    // A company or store from before there were reviews counts as passed and has nothing left to
    // decide.
    if (!review) return fail('该审批已被处理');
    if (auditStatus === PASSED) return world.approvals.decide(review, user, { passed: true });
    if (auditStatus !== REFUSED) return fail('审核状态无效');
    // Serves as a check only; its result is dropped and the reason goes on exactly as it was sent.
    textRequired(reason, '请输入驳回理由');
    world.approvals.decide(review, user, { passed: false, reason });
  };

  /** The next store may come once the last one is judged. */
  const companyForStore = (id: unknown, user: User) => {
    needExpansion(user);
    const company = companyFor(id, user);
    // Also lets companies without any review through, as stateOf counts them as passed.
    if (stateOf(company) !== PASSED) fail('公司尚未审核通过，不能新增门店');
    // Stores are pushed at the end, so this is the newest. It blocks the next one only while it
    // waits; a refused store does not.
    const last = company.stores.at(-1);
    if (last && stateOf(last) === WAITING) fail(`${last.name}正在审核中，审核完成后才能新增门店`);
    return company;
  };

  post<Search>(DEFAULT_API.TZ_GET_COMPANY_LIST, ({ user, body: { name = '', auditStatus, ...page } }) => {
    const rows = companies(world)
      .filter((company) => worksOn(user, company) && isIn(auditStatus, stateOf(company)))
      .map(companyRow)
      .filter((row) => placeTexts(row).some((text) => text.includes(name)));
    return pageOf(rows, page);
  });
  get(DEFAULT_API.TZ_GET_COMPANY_DETAILS, (call): CompanyRecord => companyRecord(companyFor(call.id, call.user), call));
  post<Verdict>(DEFAULT_API.TZ_COMPANY_AUDIT, ({ user, body }) => decide(companyFor(body.id, user), user, body));

  post<Search & { openingStatus?: number | null; companyId?: string; tag?: boolean }>(
    DEFAULT_API.TZ_GET_STORE_LIST,
    ({ user, body: { name = '', auditStatus, openingStatus, companyId, tag, ...page } }) => {
      // Sorting comes after a filter, which has already made a new array, so the source keeps its
      // order. The opening status is filtered after the rows are built, because storeRow is what
      // works it out.
      const rows = storesOfCompanies(world)
        .filter(({ company }) => worksOn(user, company) && (!companyId || company.id === companyId))
        .filter((store) => isIn(tag ? PASSED : auditStatus, stateOf(store)))
        .sort((one, other) => askedAt(other) - askedAt(one))
        .map((store) => storeRow(store, user))
        .filter((row) => isIn(openingStatus, row.openingStatus))
        .filter((row) => [row.companyName, ...placeTexts(row)].some((text) => text?.includes(name)));
      return pageOf(rows, page);
    },
  );
  get(DEFAULT_API.TZ_GET_STORE_DETAILS, ({ id, user }): StoreRecord => storeRecord(storeFor(id, user), world));
  post<Verdict>(DEFAULT_API.TZ_STORE_AUDIT, ({ user, body }) => {
    // Only refusals are taken here; for anything else the user is sent to the approval centre.
    if (body.auditStatus !== REFUSED) fail('门店请在审批中心审核');
    decide(storeFor(body.id, user), user, body);
  });

  // Runs the same checks as the creation below and answers with nothing, so a client learns
  // beforehand whether a new store would be refused.
  get(DEFAULT_API.TZ_IS_CREATE_STORE, ({ user, query }) => void companyForStore(query.companyId, user));
  post<StoreSubmission>(DEFAULT_API.TZ_CREATE_STORE, ({ user, body }) => {
    const company = companyForStore(body.ogzCompanyId, user);
    // Counted before the new store is added: with 12 stores the next id is '630013'. This relies
    // on stores not being removed, or a number would come up twice.
    const id = String(630_001 + storesOfCompanies(world).length);
    const store: CompanyStore = { ...storeEntered(world, body), id, company, reviews: [], finished: [] };
    company.stores.push(store);
    reviewStore(world, store, user);
  });
  post<StoreSubmission>(DEFAULT_API.TZ_UPDATE_STORE, ({ user, body }) => {
    needExpansion(user);
    const store = storeFor(body.storeId, user);
    if (stateOf(store) !== REFUSED) fail('只有被驳回的门店可以重新提交');
    // The form is read completely before anything is assigned, so a refused form leaves the store
    // as it was. The store itself is passed along so that its earlier pictures are accepted, and
    // its id, company and reviews are not part of the form and stay.
    Object.assign(store, storeEntered(world, body, store));
    reviewStore(world, store, user);
  });

  get(DEFAULT_API.TZ_STORE_OPENLIST, ({ user }) => {
    needExpansion(user);
    return [...openingSteps, 'eleAccount', 'Openinglist'];
  });
  get(DEFAULT_API.TZ_STORE_OPENING_STEPS_DETAILS, ({ id, user }): StoreOpeningSteps => openingOf(storeFor(id, user)));
};

/** What a list is searched in. */
const placeTexts = ({ name, legalPerson, ...place }: ReturnType<typeof companyRow | typeof storeRow>) => [
  name,
  legalPerson ?? '',
  `${'provinceName' in place ? place.provinceName : ''}${place.cityName}${place.countryName}${place.address}`,
];
