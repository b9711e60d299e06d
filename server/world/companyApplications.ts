/*
 * Builds the companies of the world with their stores, accounts, pictures and reviews.
 * `workingCompanies` takes those in `registered` from the constant stores and puts their opening
 * steps in the past; `joiningCompanies` plays the histories of `applicants` through real
 * approvals. A company is created with an empty store list first, because its stores point back to
 * it. Order matters: a company is reviewed before its stores, and a store before its steps.
 */
import dayjs from 'dayjs';
import type { Approval } from './approvals';
import { applicants, type History, type OpeningStore, registered } from './companyApplicants';
import {
  type Company,
  type CompanyAccount,
  type CompanyStore,
  finishNextStep,
  openingSteps,
  type Pictures,
  reviewCompany,
  reviewStore,
} from './companyReviews';
import { DAY } from './houses';
import { recordsOf } from './recordsOf';
import { placeOf, regions } from './regions';
import { brands, stores } from './stores';
import type { World } from './world';

const plain = { houseType: 1, openBank: '', bankSubName: '', isDefault: 0, isNew: 0 };
/**
 * Cuts `accountsOf` after the personal and the company bank account; an applicant may ask for
 * another number, from none to all five.
 */
const USUAL = 2;

/** In the order in which companies open them. */
const accountsOf = (name: string, legalPerson: string, phone: string): CompanyAccount[] => [
  {
    accountType: 3,
    houseType: 1,
    openBank: '招商银行',
    bankSubName: '',
    name: legalPerson,
    account: '6214835120766028',
    isDefault: 0,
    isNew: 0,
  },
  {
    accountType: 2,
    houseType: 2,
    openBank: '中国建设银行',
    bankSubName: '苏州工业园区支行',
    name,
    account: '32201988636051504178',
    isDefault: 1,
    isNew: 0,
  },
  { ...plain, accountType: 0, name: legalPerson, account: phone },
  {
    ...plain,
    accountType: 2,
    openBank: '中国工商银行',
    bankSubName: '苏州工业园区支行',
    name,
    account: '1102020309000216873',
  },
  { ...plain, accountType: 1, name: legalPerson, account: phone },
];

/**
 * A company uses the numbers from `seed` to `seed + 4`; callers keep seeds ten apart, so no two
 * companies share a paper. With seed 600, kind 7 gets document-601-1 and document-602-1.
 */
function papersOf(seed: number, hasAccounts: boolean): Pictures {
  const paper = (number: number, sheet: number) => `document-${seed + number}-${sheet}`;
  return {
    1: [paper(0, 4)],
    2: [paper(3, 1)],
    3: [paper(1, 4)],
    4: [paper(0, 2)],
    ...(hasAccounts && { 5: [paper(0, 1)] }),
    6: [paper(4, 1)],
    7: [paper(1, 1), paper(2, 1)],
  };
}

const photosOf = (seed: number): Pictures => ({
  4: [`document-${seed}-1`, `document-${seed + 1}-1`],
  5: [`store-${seed}`, `store-${seed + 1}`],
  6: [`store-${seed + 2}`],
  7: [`store-${seed + 3}`],
});

/**
 * Whole months, with the last day included: an opening in mid-May gives 1 May to 30 April three
 * years later.
 */
function termFrom(at: number): [string, string] {
  const begin = dayjs(at).startOf('month');
  return [begin.format('YYYY-MM-DD'), begin.add(3, 'year').subtract(1, 'day').format('YYYY-MM-DD')];
}

const positionOf = (tradeAreaId: string) => {
  const { latitude = 0, longitude = 0 } = placeOf(tradeAreaId)?.tradeArea ?? {};
  return { latitude, longitude };
};

/** The companies of the constants, open for long. */
function workingCompanies(world: World): Company[] {
  const { staff, today } = world;
  return Object.entries(registered).map(([id, [uccCode, identityNumber]], index) => {
    const own = stores.filter(({ companyId }) => companyId === id);
    // A registered id needs at least one store among the constants: name, brand and address come
    // from the first, and `first.id` throws without it.
    const [first] = own;
    const owner = staff.find(({ posts: [{ role, storeId }] }) => role === 'S' && storeId === first.id);
    const { name: legalPerson = '', phone = '' } = owner ?? {};
    const company: Company = {
      id,
      name: first.companyName,
      uccCode,
      legalPerson,
      phone,
      identityNumber,
      brandId: first.brandId,
      tradeAreaId: first.tradeAreaId,
      address: first.address,
      isCloud: false,
      persons: [],
      accounts: accountsOf(first.companyName, legalPerson, phone).slice(0, USUAL),
      pictures: papersOf(500 + index * 10, true),
      stores: [],
      isConfirmed: true,
      reviews: [],
    };
    company.stores = own.map(({ id: storeId, name, tradeAreaId, address }, place) => {
      const opened = today - (400 + place * 25) * DAY;
      const store: CompanyStore = {
        id: storeId,
        company,
        name,
        area: 78 + ((place * 17) % 60),
        term: termFrom(opened),
        rent: 11.5 + (place % 7),
        tradeAreaId,
        address,
        position: positionOf(tradeAreaId),
        pictures: photosOf(200 + index * 50 + place * 4),
        reviews: [],
        finished: [],
      };
      // The steps are finished ten, eight, six, four and two days before `opened`.
      // `finishNextStep` accepts the store without a review, since an empty `reviews` counts as
      // passed.
      for (const [number] of openingSteps.entries()) finishNextStep(world, store, opened - (5 - number) * 2 * DAY);
      return store;
    });
    return company;
  });
}

const tradeAreaNamed = (name: string) =>
  regions.flatMap(({ areas }) => areas.flatMap(({ tradeAreas }) => tradeAreas)).find((each) => each.name === name)
    ?.id ?? '';

/** Those on their way, handed in by a specialist and decided by the head; the newest first. */
function joiningCompanies(world: World): Company[] {
  const { approvals, staff, today } = world;
  const specialist = staff.find(({ posts: [{ role }] }) => role === 'TZZY');
  const head = staff.find(({ posts: [{ role }] }) => role === 'TZZJ');
  // Requests need an applicant, so without a specialist no company is on its way.
  if (!specialist) return [];

  /** The last request of a history was made at `last`, those before it two days apart. */
  const live = (history: History, last: number, ask: (at: number) => Approval) =>
    history.forEach((end, index) => {
      // Three requests fall four, two and zero days before `last`. Going from oldest to newest
      // matters, as each review is put at the front of its list.
      const at = last - (history.length - 1 - index) * 2 * DAY;
      const review = ask(at);
      if (!end) return;
      const decision = end === true ? { passed: true } : { passed: false, reason: end };
      approvals.finishStep(review, decision, head, at + DAY / 12);
    });

  const openStore = (company: Company, [name, address, history, done = 0]: OpeningStore, place: number, at: number) => {
    // The index of the company plus twenty for each earlier store: the second store of the sixth
    // company gets 25 and the id 620026. This stays unique while there are at most twenty
    // applicants.
    const number = Number(company.id) - 610_001 + place * 20;
    const store: CompanyStore = {
      id: String(620_001 + number),
      company,
      name,
      area: 85 + (number % 5) * 22,
      term: termFrom(today),
      rent: 12.6 + (number % 5) * 3,
      tradeAreaId: company.tradeAreaId,
      address,
      position: positionOf(company.tradeAreaId),
      pictures: photosOf(80 + number * 5),
      reviews: [],
      finished: [],
    };
    live(history, at, (asked) => reviewStore(world, store, specialist, asked));
    // Comes after the reviews: `finishNextStep` throws unless the newest one has passed, so a
    // history with steps done must end in `PASSED`.
    for (let step = 0; step < done; step += 1) finishNextStep(world, store, at + (step + 1) * DAY);
    company.stores.push(store);
  };

  return applicants.map(({ facts, history, stores: opening, accounts = USUAL, isConfirmed = false }, index) => {
    // Relies on seven facts in this order, split at the ASCII comma; another such comma inside an
    // address would cut off its end.
    const [name, uccCode, legalPerson, phone, identityNumber, place, address] = facts.split(',');
    const company: Company = {
      id: String(610_001 + index),
      name,
      uccCode,
      legalPerson,
      phone,
      identityNumber,
      brandId: brands[index % brands.length].id,
      tradeAreaId: tradeAreaNamed(place),
      address,
      isCloud: index % 4 === 3,
      persons: [],
      accounts: accountsOf(name, legalPerson, phone).slice(0, accounts),
      pictures: papersOf(600 + index * 10, accounts > 0),
      stores: [],
      isConfirmed,
      reviews: [],
    };
    // The first applicant's last request is dated `today` less one day plus ten hours, the tenth's
    // less ten days plus eleven hours.
    const at = today - (index + 1) * DAY + (10 + (index % 8)) * (DAY / 24);
    live(history, at, (asked) => reviewCompany(world, company, specialist, asked));
    // Stores ask an hour after the company's last request, once its history is decided, because
    // `storeReviews` refuses to pass a store whose company has not passed.
    opening.forEach((store, number) => void openStore(company, store, number, at + DAY / 24));
    return company;
  });
}

/** Every company of the network and on its way there, with its stores; those that came last stand first. */
export const companies = recordsOf((world): Company[] => [...joiningCompanies(world), ...workingCompanies(world)]);

export const storesOfCompanies = (world: World) => companies(world).flatMap((company) => company.stores);
