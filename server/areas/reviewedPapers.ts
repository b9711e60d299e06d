/*
 * Turns the papers filed for a house into the shapes that reviews and audits show. Each kind of
 * paper has its own converter, which picks fields from `content` and adds who filed it and when,
 * through `submitted`. Nothing is stored or changed here.
 */
import type {
  IdentityPaper,
  KeyEntrustPaper,
  PropertyPaper,
  VipEntrustPaper,
  WrittenEntrustPaper,
} from '@/services/paperReviewRecords';
import type { Call } from '../area';
import { dateTime } from '../dateTime';
import type { HousePaper, PaperKind } from '../world/housePapers';
import { storeIn } from '../world/organization';
import { agreementAt } from './writtenEntrust';

/**
 * Once this holds, the compiler knows the content of that kind, so the paper can go to the
 * converter below that fits.
 */
export const isPaper = <Kind extends PaperKind>(paper: HousePaper, kind: Kind): paper is HousePaper<Kind> =>
  paper.kind === kind;

/**
 * Takes just two members of a paper, so papers of every kind fit.
 */
const submitted = ({ holder, filedAt }: Pick<HousePaper, 'holder' | 'filedAt'>) => ({
  submitBy: holder.name,
  submitTime: dateTime(filedAt),
});

/** Nobody who only judges a key learns its password. */
export const starsFor = (password?: string) => password?.replace(/./g, '*');

/** The agreement counts those who are paid from 1 on, its readers from 0. */
export const payeeOf = ({ pledgeList }: HousePaper<'vip'>['content']) => (pledgeList?.[0]?.pledgeType ?? 3) - 1;

/** Papers as reviews and audits show them. */
export function vipPaper(paper: HousePaper<'vip'>): VipEntrustPaper {
  // `payeeOf` shifts the number by one: a pledge type of 1 becomes 0. Without a pledge list it
  // starts from 3 and gives 2.
  const { no, startTime, endTime, type, exchangeMoney, deposit, remark, uploadImageIds } = paper.content;
  return {
    ...submitted(paper),
    entrustSerialNumber: no,
    entrustDateStart: startTime,
    entrustDateEnd: endTime,
    entrustType: type,
    exChangeMoney: exchangeMoney,
    deposit,
    callObject: payeeOf(paper.content),
    remark,
    imgId: uploadImageIds,
  };
}

export function keyPaper(paper: HousePaper<'key'>): KeyEntrustPaper {
  // The password leaves as stars, one for each character, so "a1b2" becomes "****"; a missing one
  // stays undefined.
  const { no, keyType, keyPassword, keyCount, shopSpace, remark, uploadImageIds } = paper.content;
  return {
    ...submitted(paper),
    entrustSerialNumber: no,
    keyType,
    keyPassWord: starsFor(keyPassword),
    keyCount,
    store: shopSpace,
    heirStore: storeIn(paper.holder, paper.house.community.area.region)?.name,
    remark,
    credentialsImgId: uploadImageIds,
  };
}

/**
 * Marks an entrustment that was made online; the one on paper leaves the type out.
 */
const SIGNED_FILE = 7;

/** The agreement, or the file that the owner has signed on his phone. */
export function writtenPaper(
  entrust: HousePaper<'entrust'>,
  call: Pick<Call, 'origin' | 'world'>,
): Omit<WrittenEntrustPaper, 'houseDetail'> {
  const { paper, online } = entrust.content;
  // The online form wins, and its dates come from its own record. Only without it are the fields
  // of the paper read.
  if (online) {
    return {
      ...submitted(entrust),
      entrustDateStart: online.record.startTime,
      entrustDateEnd: online.record.endTime,
      certificateType: SIGNED_FILE,
      perSignStatus: online.isSigned ? '99' : '0',
      delegatePdfUrl: agreementAt(entrust, call),
    };
  }
  return {
    ...submitted(entrust),
    entrustNumber: paper.no,
    entrustDateStart: paper.startTime,
    entrustDateEnd: paper.endTime,
    remark: paper.remark,
    certificateImgId: paper.uploadImageIds,
  };
}

export function propertyPapers(paper: HousePaper<'certificate'>): {
  housePropertyVO: PropertyPaper;
  identityPropertyVO?: IdentityPaper;
} {
  // Either half may be missing. An `isShared` that was never answered stays undefined, so it is
  // not mistaken for a no; true becomes 1 and false becomes 2.
  const { property, identity } = paper.content;
  const { submitBy, submitTime } = submitted(paper);
  return {
    housePropertyVO: {
      createName: submitBy,
      createTime: submitTime,
      registrationDate: property?.date,
      buildingArea: property?.buildingArea,
      withinArea: property?.roomArea,
      isOwned: property?.isShared === undefined ? undefined : property.isShared ? 1 : 2,
      remark: property?.remark,
      imgId: property?.uploadImageIds,
    },
    identityPropertyVO: identity,
  };
}
