/*
 * Makes up the papers of sample houses, either laid down as already valid or filed so that they
 * wait for a review. The builders derive their varying values from the house, mostly from
 * remainders of its numeric id, so the same house gets the same variant each time. seedHousePapers
 * uses keep, which opens no review and leaves roles alone, and a paper without a review counts as
 * passed. fileForReview uses file, which does open one.
 */
import dayjs from 'dayjs';
import type { KeyEntrust, OnlineEntrustment, SurveyInfo, VIPEntrust } from '@/services/entrustRecords';
import type { Asked } from './approvals';
import type { PropertyFacts } from './housePapers';
import { DAY, type House } from './houses';
import type { Account } from './people';
import { storeOf } from './stores';
import type { World } from './world';

const day = (at: number) => dayjs(at).format('YYYY-MM-DD');

/** The pictures that are drawn of papers, by what they show. */
const sheets = { property: 0, agreement: 1, contract: 3, identity: 4, tax: 5 };
/**
 * For house 12, 'agreement' and a count of 3 this gives document-12-1,document-13-1,document-14-1.
 * The page is added to the id, so houses with neighbouring ids share some pictures.
 */
const photosOf = (house: House, sheet: keyof typeof sheets, count: number) =>
  Array.from({ length: count }, (_, page) => `document-${Number(house.id) + page}-${sheets[sheet]}`).join(',');

/**
 * The letters tell the kinds of paper apart, and the house id at the end keeps numbers of one kind
 * distinct.
 */
const numberOf = (house: House, letters: string) => `${letters}${dayjs(house.createdAt).format('YYYYMM')}${house.id}`;

const termOf = (at: number) => ({ startTime: day(at), endTime: day(at + 90 * DAY) });

/**
 * Returns only the one key that fits the kind, so spreading it into a record never sets both
 * prices.
 */
const priceOf = ({ kind, price }: House) => (kind === 'trade' ? { housePrice: price } : { houseRentPrice: price });

/**
 * Wrapped in paper, as online agreements are wrapped in online: HousePapers tells the two forms
 * apart by that key. The type is 1 for even ids and 2 for odd ones.
 */
const paperAgreement = (house: House, at: number) => ({
  paper: {
    no: numberOf(house, 'WT'),
    ...termOf(at),
    housePrice: house.kind === 'trade' ? house.price : undefined,
    type: (Number(house.id) % 2) + 1,
    remark: '',
    uploadImageIds: photosOf(house, 'agreement', 3),
  },
});

const onlineAgreement = (house: House, at: number, isSigned: boolean) => {
  const record: OnlineEntrustment = {
    houseId: house.id,
    houseType: house.kind === 'trade' ? 1 : 2,
    houseCode: house.code,
    delegateName: house.ownerName,
    propertyYears: 3,
    onlyOneHouse: 1,
    hypStatus: 1,
    userRightGetMethod: 1,
    ...termOf(at),
    ...priceOf(house),
    operateType: 1,
    delegateSignName: house.ownerName,
    delegateSignPhone: house.ownerPhone,
  };
  // isSigned stays beside the record because isVacant reads it: an unsigned agreement gives way
  // once its holder has lost the house.
  return { online: { record, isSigned } };
};

/**
 * Names two stores: the one the community belongs to, and the one of the holder's first post. The
 * holder must therefore have at least one post.
 */
const keyVoucher = (house: House, holder: Account): KeyEntrust => {
  // House 13 gives 13 % 9 = 4, so it has a password, its own id, and no key count; house 14 has
  // two keys instead.
  const hasPassword = Number(house.id) % 9 === 4;
  const store = storeOf(house.community.storeId);
  return {
    no: numberOf(house, 'YS'),
    keyType: hasPassword ? 2 : 1,
    keyCount: hasPassword ? '' : '2',
    keyPassword: hasPassword ? house.id : '',
    shopSpace: store?.name,
    storeId: store?.id,
    uploadShopSpace: storeOf(holder.posts[0].storeId)?.name,
    remark: '',
    uploadImageIds: photosOf(house, 'agreement', 1),
  };
};

const vipAgreement = (house: House, at: number): VIPEntrust => ({
  no: numberOf(house, 'VIP'),
  ...termOf(at),
  type: 0,
  exchangeMoney: String(house.price),
  deposit: '5000',
  agencyFee: '1.5',
  pledgeList: [{ pledgeFee: '5000', pledgeType: 1 }],
  ownerName: house.ownerName,
  ownerPhone: house.ownerPhone,
  remark: '',
  uploadImageIds: photosOf(house, 'agreement', 2),
});

/**
 * House 20 is dated 2014-03-16: 20 % 14 = 6 years after 2008, and month 20 % 9 + 1 = 3. The month
 * stays between 1 and 9, which is why the zero before it can be fixed.
 */
const propertyFacts = (house: House, sheet: 'property' | 'contract'): PropertyFacts => ({
  date: `${2008 + (Number(house.id) % 14)}-0${(Number(house.id) % 9) + 1}-16`,
  isShared: Number(house.id) % 2 === 0,
  buildingArea: String(house.area),
  roomArea: (house.area * 0.81).toFixed(2),
  remark: '',
  uploadImageIds: photosOf(house, sheet, 4),
});

const certificate = (house: House) => ({
  property: propertyFacts(house, 'property'),
  identity: {
    sellerTypeText: '个人',
    sellerTypeIdentityText: '身份证',
    nationality: '中国大陆',
    sellerName: house.ownerName,
    dateType: 1,
    effectiveStartTime: '2016-05-20',
    effectiveEndTime: '2036-05-20',
    remark: '',
    uploadImageIds: photosOf(house, 'identity', 2),
  },
});

const surveyInfo = (house: House): SurveyInfo => {
  // Runs from 1 to 3 and varies several answers together; house 7 gets 2 in all of them.
  const one = (Number(house.id) % 3) + 1;
  return {
    houseId: house.id,
    propertyNature: 1,
    accessWay: one,
    propertyNum: one,
    negotiate: 1,
    certificateType: 1,
    certificatePlace: 1,
    certificateDate: '2016-09-12',
    taxPay: one,
    taxSole: 0,
    originalPrice: house.kind === 'trade' ? String(Math.round(house.price * 0.7)) : null,
    taxType: '1,2',
    loanCondition: 1,
    loanRepayment: 1,
    loanBalance: '0',
    degree: one,
    register: 0,
    leaveDate: null,
    deliveryDescriptio: 1,
    payRequirement: one,
    downPayment: null,
    unitPrice: null,
    saleMotive: one,
    location: 1,
    saleDate: null,
    commission: 1,
    attachment: house.pictureIds.slice(0, 3).join(','),
    title: house.core,
    characteristic: house.core,
    remark: '',
  };
};

/** What somebody files who asks for its review. */
export const reviewedPapers = {
  entrust: paperAgreement,
  // Takes the time only to keep the argument order of the other builders, so that fileForReview
  // can call whichever it needs in the same way.
  key: (house: House, _at: number, holder: Account) => keyVoucher(house, holder),
  certificate,
  vip: vipAgreement,
  survey: surveyInfo,
};

/** The house next to the given one whose paper nobody has asked about yet gets one that waits for its review. */
export function fileForReview(
  { housePapers }: Pick<World, 'housePapers'>,
  kind: keyof typeof reviewedPapers,
  houses: House[],
  from: House,
  asked: Asked,
) {
  const place = houses.indexOf(from);
  // Turns the list so that the search starts at the given house and wraps round: from C in A, B,
  // C, D it runs C, D, A, B. VIP papers are limited to houses for sale.
  const inTurn = [...houses.slice(place), ...houses.slice(0, place)].filter(
    (one) => kind !== 'vip' || one.kind === 'trade',
  );
  // A finished review also rules a house out, but a seeded paper has none and is replaced. When no
  // house is left, the given one is filed again, and file first ends a review still waiting there.
  const house = inTurn.find((one) => !housePapers.of(one, kind)?.review) ?? from;
  const { applicant, ...how } = asked;
  const content = reviewedPapers[kind](house, asked.at ?? Date.now(), applicant);
  // The review is there because each kind in reviewedPapers has an entry in reviews, and the
  // agreement filed here is on paper; an online one would get no review.
  return housePapers.file(house, kind, applicant, content, how).review!;
}

/** Everybody who plays a part for a house by a paper has filed it; some houses have more. */
export function seedHousePapers({ housePapers, houses, people }: World) {
  const accounts = new Map(people.map((person) => [person.id, person]));
  for (const house of houses.values()) {
    const number = Number(house.id);
    const { roles } = house;
    // An eighth of a day after the house was entered, so no paper is older than its house.
    const at = house.createdAt + DAY / 8;
    // Lays nothing when the role is empty or its person is not among the people, so a paper always
    // has a real holder.
    const by = (id: string | undefined, lay: (holder: Account) => void) => {
      const holder = accounts.get(id ?? '');
      if (holder) lay(holder);
    };
    by(roles.entrust, (holder) => {
      // Only houses of usage 1 with an id divisible by 3 sign online: house 6 has signed, house 9
      // has not yet.
      const isOnline = number % 3 === 0 && house.usage === 1;
      const content = isOnline ? onlineAgreement(house, at, number % 2 === 0) : paperAgreement(house, at);
      housePapers.keep(house, 'entrust', holder, content, at);
    });
    by(roles.key, (holder) => housePapers.keep(house, 'key', holder, keyVoucher(house, holder), at));
    by(roles.vip, (holder) => housePapers.keep(house, 'vip', holder, vipAgreement(house, at), at));
    by(roles.certificate, (holder) => housePapers.keep(house, 'certificate', holder, certificate(house), at));
    // The three remainders are independent, so papers combine: house 21 gets deed tax and survey,
    // house 36 deed tax and contract. Each still needs its role to be filled.
    if (number % 5 === 1) {
      const tax = { time: '2015-10-08', taxMoney: '1860000', remark: '', uploadImageIds: photosOf(house, 'tax', 1) };
      by(roles.maintainer, (holder) => housePapers.keep(house, 'deedTax', holder, tax, at));
    }
    if (number % 7 === 1) {
      const contract = propertyFacts(house, 'contract');
      by(roles.discoverer, (holder) => housePapers.keep(house, 'contract', holder, contract, at));
    }
    if (number % 4 === 1)
      by(roles.maintainer, (holder) => housePapers.keep(house, 'survey', holder, surveyInfo(house), at));
  }
}
