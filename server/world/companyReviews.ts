import { fail } from '../area';
import type { Approval, ApprovalKind } from './approvals';
import type { Position } from './city';
import type { Account } from './people';
import { ownsStoreOf } from './staffRights';
import type { World } from './world';

/** By the number of their kind, which means one thing for a company and another for a store. */
export type Pictures = Partial<Record<number, string[]>>;

export interface CompanyAccount {
  /** 0 Alipay, 1 WeChat, 2 of a company, 3 of a person. */
  accountType: number;
  /** 1 for rentals and second-hand houses, 2 for new homes. */
  houseType: number;
  openBank: string;
  bankSubName: string;
  /** Who holds it. */
  name: string;
  account: string;
  isDefault: number;
  isNew: number;
}

/** Somebody who stands for the company beside its legal person. */
interface CompanyPerson {
  name: string;
  phone: string;
  cardNo: string;
  /** The picture of his identity card. */
  cardId: string;
}

/** A company that joins the network or works in it. */
export interface Company {
  id: string;
  name: string;
  uccCode: string;
  legalPerson: string;
  phone: string;
  identityNumber: string;
  brandId: string;
  tradeAreaId: string;
  address: string;
  isCloud: boolean;
  persons: CompanyPerson[];
  accounts: CompanyAccount[];
  pictures: Pictures;
  stores: CompanyStore[];
  /** Its owner has read what was entered about it, and agrees. */
  isConfirmed: boolean;
  /** The newest first; those that worked here before there were reviews have none. */
  reviews: Approval<Company>[];
}

export const openingSteps = ['Finance', 'renovation', 'Systemaccount', 'Fusiontraining', 'Software'] as const;

/** A step of a store's opening that the office has confirmed. */
interface FinishedStep {
  by: string;
  at: number;
  photoId: string;
}

/** What is entered about a store. */
export interface StoreFacts {
  name: string;
  /** In m². */
  area: number;
  /** As YYYY-MM-DD; both or neither. */
  term: [from: string, to: string] | [];
  /** In 万 a year. */
  rent?: number;
  tradeAreaId: string;
  address: string;
  position: Position;
  pictures: Pictures;
}

/** A store that a company has or wants to open. */
export interface CompanyStore extends StoreFacts {
  id: string;
  company: Company;
  reviews: Approval<CompanyStore>[];
  /** In the order of `openingSteps`: with the last one the store is open. */
  finished: FinishedStep[];
}

export const companyReviews: ApprovalKind<Company> = { ended() {} };
export const storeReviews: ApprovalKind<CompanyStore> = {
  check({ company }, { passed }) {
    if (passed && !hasPassed(company)) fail(`${company.name}尚未审核通过，请先审核公司`);
  },
  ended() {},
};

/** Who worked here before there were reviews has passed. */
const hasPassed = ({ reviews: [review] }: Pick<Company | CompanyStore, 'reviews'>) =>
  review?.steps.every(({ end }) => end?.passed) ?? true;

export const isOpen = ({ finished }: CompanyStore) => finished.length === openingSteps.length;

/** The company of the store that somebody owns, and those that he stands for by law; never what he has entered or judged himself. */
export function owns(user: Account, { phone, stores, reviews }: Company) {
  const hasJudged = ({ steps }: Approval<Company>) => steps.some(({ end }) => end?.by === user);
  if (reviews.some((review) => review.applicant === user || hasJudged(review))) return false;
  return phone === user.phone || stores.some((store) => ownsStoreOf(user, { storeId: store.id }));
}

/** The head of the expansion decides; what he hands in himself goes to the administrators. */
const steps = [{ roles: ['TZZJ'], at: 'office' as const }];

/** What was entered or corrected has to be looked at. */
export function reviewCompany({ approvals }: World, company: Company, applicant: Account, at?: number) {
  const content = `${company.name}申请加盟`;
  const review = approvals.open(companyReviews, {
    type: 17,
    applicant,
    storeId: '',
    about: company,
    content,
    steps,
    at,
  });
  company.reviews.unshift(review);
  return review;
}

export function reviewStore({ approvals }: World, store: CompanyStore, applicant: Account, at?: number) {
  const content = `${store.company.name}申请开设${store.name}`;
  const review = approvals.open(storeReviews, { type: 18, applicant, storeId: '', about: store, content, steps, at });
  store.reviews.unshift(review);
  return review;
}

/** Who confirms a step at his computer, and what he files with it. */
const confirmations: [by: string, photoId: string][] = [
  ['万里', ''],
  ['熊晖', 'store-31'],
  ['叶知秋', 'document-31-4'],
  ['程亦凡', 'room-31-1'],
  ['叶知秋', 'room-32-2'],
];

/**
 * The office confirms what comes next before a store opens. With the accounts in the system it confirms the company too,
 * where its owner has none here and could not do so himself.
 */
export function finishNextStep({ staff }: Pick<World, 'staff'>, store: CompanyStore, at = Date.now()) {
  const next = confirmations[store.finished.length];
  if (!next || !hasPassed(store)) throw new Error(`${store.name} has no step to confirm`);
  const [by, photoId] = next;
  const isOurs = openingSteps[store.finished.length] === 'Systemaccount';
  if (isOurs && !staff.some((user) => owns(user, store.company))) store.company.isConfirmed = true;
  store.finished.push({ by, at, photoId });
}
