/*
 * Builds the rows and records that the expansion's lists and detail pages show from companies,
 * stores and their reviews. State, right to examine and refusal reason come from the first review,
 * the newest one, while the log gathers refusals from all of them. Places are stored as the id of
 * a trade area and resolved here into names. What isn't known or finished stays undefined or
 * becomes an empty string, so a record can be built at any stage.
 */
import dayjs from 'dayjs';
import type {
  CompanyRecord,
  CompanyRow,
  PictureMap,
  StoreOpeningSteps,
  StoreRecord,
  StoreRow,
} from '@/services/expansionService';
import type { Call } from '../area';
import { dateTime } from '../dateTime';
import { fileAt } from '../fileAddress';
import { type Approval, canDecide } from '../world/approvals';
import { type Company, type CompanyStore, isOpen, openingSteps, type Pictures } from '../world/companyReviews';
import { hasRole } from '../world/organization';
import type { User } from '../world/people';
import { placeOf, regionOf } from '../world/regions';
import { brandOf } from '../world/stores';
import type { World } from '../world/world';
import { auditStatus, refusalOf } from './auditRows';

/**
 * Has to agree with the number that auditStatus gives for an approved review, since stateOf
 * returns either of them.
 */
const PASSED = 1;
const IDENTITY_CARD = 1;

/** In 元, as every store pays them. */
const DEPOSIT = 50_000;
const FRANCHISE_FEE = 120_000;

/** Who worked here before there were reviews has passed. */
export const stateOf = ({ reviews: [review] }: Pick<Company | CompanyStore, 'reviews'>) =>
  review ? auditStatus(review) : PASSED;

/**
 * Without a review there is nothing to decide, so nobody can examine it, whatever his role.
 */
const canExamine = ({ reviews: [review] }: Pick<Company | CompanyStore, 'reviews'>, user: User) =>
  review !== undefined && canDecide(review, user);

/**
 * Goes through all reviews and not just the newest, so the reasons of earlier rounds remain
 * visible after a correction.
 */
const logOf = (reviews: Approval[]) =>
  reviews.flatMap(({ log }) =>
    log
      .filter(({ action }) => action === '审核驳回')
      .map(({ at, reason = '' }) => ({ createTime: dateTime(at), reason })),
  );

function placeFacts(tradeAreaId: string) {
  // An unknown trade area yields an empty object instead of an error; its names then become empty
  // strings, while the id is still passed on.
  const { area, tradeArea } = placeOf(tradeAreaId) ?? {};
  const { cityName, provinceName } = regionOf(area?.region);
  return {
    countryId: area?.id ?? '',
    countryName: area?.name ?? '',
    tradeId: tradeAreaId,
    tradeName: tradeArea?.name ?? '',
    cityName: `${cityName}市`,
    provinceName,
  };
}

/**
 * Object keys are strings, so the kind is turned back into a number: { 4: ['a'] } gives { 4: [{
 * attachmentId: 'a', attachmentType: 4 }] }. A kind without ids gives an empty list.
 */
export const pictureMap = (pictures: Pictures): PictureMap =>
  Object.fromEntries(
    Object.entries(pictures).map(([kind, ids = []]) => [
      kind,
      ids.map((attachmentId) => ({ attachmentId, attachmentType: Number(kind) })),
    ]),
  );

/** Whoever has handed it in last is asked about it. */
const specialistOf = ({ staff }: World, [review]: Approval[]) =>
  review?.applicant ?? staff.find((person) => hasRole(person, 'TZZY'));

/**
 * Ids are made from the position, so the third account of company c1 is 'c1-3'. Reordering or
 * removing accounts would make such an id point to another one.
 */
export const accountsIn = ({ id, accounts }: Company) =>
  accounts.map((account, index) => ({ ...account, id: `${id}-${index + 1}` }));

/**
 * Gives a store id only when the company has exactly one store, as there is no single one to name
 * otherwise. The search for companies also runs on the names and address of this row, not on the
 * company itself.
 */
export function companyRow(company: Company): CompanyRow {
  const { id, name, legalPerson, address, tradeAreaId, stores, reviews } = company;
  const { provinceName, cityName, countryName } = placeFacts(tradeAreaId);
  return {
    id,
    name,
    legalPerson,
    provinceName,
    cityName,
    countryName,
    address,
    auditStatus: stateOf(company),
    reason: reviews[0] && refusalOf(reviews[0]),
    storeNum: stores.length,
    storeId: stores.length === 1 ? stores[0].id : undefined,
  };
}

/**
 * Depends on who asks, as canExamine is worked out for the user of the call. In the list of
 * persons the id of the card picture is taken out and replaced by an address for it.
 */
export function companyRecord(company: Company, { world, user, origin }: Call): CompanyRecord {
  const { countryId, countryName, tradeId, tradeName } = placeFacts(company.tradeAreaId);
  return {
    id: company.id,
    name: company.name,
    uccCode: company.uccCode,
    legalPerson: company.legalPerson,
    legalPersonPhone: company.phone,
    certificateType: IDENTITY_CARD,
    certificateCode: company.identityNumber,
    brandId: company.brandId,
    brandName: brandOf(company.brandId)?.name ?? '',
    countryId,
    countryName,
    tradeId,
    tradeName,
    address: company.address,
    isCloud: company.isCloud,
    auditStatus: stateOf(company),
    logList: logOf(company.reviews),
    canExamine: canExamine(company, user),
    expandPhone: specialistOf(world, company.reviews)?.phone,
    orgnzCompanyUserList: company.persons.map(({ cardId, ...person }) => ({
      ...person,
      cardImg: fileAt({ origin }, cardId),
    })),
    accountVOList: accountsIn(company),
    pictureMap: pictureMap(company.pictures),
  };
}

/**
 * The opening status is 0 or 1 and not a boolean, because the store list compares it with the
 * number a client sends.
 */
export function storeRow(store: CompanyStore, user: User): StoreRow {
  const { id, name, company, address, tradeAreaId } = store;
  const { cityName, countryName } = placeFacts(tradeAreaId);
  return {
    id,
    name,
    companyName: company.name,
    legalPerson: company.legalPerson,
    cityName,
    countryName,
    address,
    auditStatus: stateOf(store),
    openingStatus: Number(isOpen(store)),
    canExamine: canExamine(store, user),
  };
}

/**
 * Shows two places, the company's and the store's own, which may lie in different trade areas. A
 * store without a term has an empty list there, so both of its dates stay undefined.
 */
export function storeRecord(store: CompanyStore, world: World): StoreRecord {
  const { company, position } = store;
  const { provinceName, cityName } = placeFacts(company.tradeAreaId);
  const place = placeFacts(store.tradeAreaId);
  // As the form writes them.
  const [signDateStart, signDateEnd] = store.term.map((day) => dayjs(day).format('YYYY-M-D'));
  // The applicant of the newest review, or else the first specialist on the staff; there may be
  // neither, hence the optional reads below.
  const specialist = specialistOf(world, store.reviews);
  return {
    id: store.id,
    companyId: company.id,
    companyName: company.name,
    legalPerson: company.legalPerson,
    companyProvinceName: provinceName,
    companyCityName: cityName,
    companyAddress: company.address,
    name: store.name,
    area: store.area,
    signDateStart,
    signDateEnd,
    annualRent: store.rent,
    cityName: place.cityName,
    countryId: place.countryId,
    countryName: place.countryName,
    tradeId: place.tradeId,
    tradeName: place.tradeName,
    address: store.address,
    gcjLongitude: position.longitude,
    gcjLatitude: position.latitude,
    auditStatus: stateOf(store),
    openingStatus: Number(isOpen(store)),
    expandName: specialist?.name,
    expandPhone: specialist?.phone,
    logList: logOf(store.reviews),
    pictureMap: pictureMap(store.pictures),
  };
}

/** What is not confirmed yet has no record. */
export function openingOf({ finished, company }: CompanyStore): StoreOpeningSteps {
  // Steps are matched by position, so these five names have to follow the order of openingSteps.
  // With two steps finished, finance and decoration get a record and the other three stay
  // undefined.
  const [finance, decoration, sysAccount, training, software] = openingSteps.map((_, index) => {
    const step = finished[index];
    return step && { status: 1, operateName: step.by, updateTime: step.at, photoId: step.photoId };
  });
  // The fees are added only once the finance step is done. The last entry doesn't come from the
  // finished steps but from the company's confirmation, so it has a status of 0 or 1 from the
  // start.
  return {
    financeVO: finance && { ...finance, securityDeposit: DEPOSIT, franchiseFee: FRANCHISE_FEE },
    decorationVO: decoration,
    sysAccountVO: sysAccount,
    trainingVO: training,
    softwareVO: software,
    eleAccountVO: { status: Number(company.isConfirmed) },
  };
}
