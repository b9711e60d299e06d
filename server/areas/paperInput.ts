/*
 * Lists which fields of each house paper's form are taken in and whether each is read as text, a
 * code or a name, and turns a sent form into a record by those lists. The tables are plain data;
 * paperEntered runs one of them through fieldsEntered and adds the page pictures, which
 * picturesEntered goes through apart. Pledges are rows rather than single fields, so they have
 * their own small table and their own function. A field belongs in a table only if a form may set
 * it, since the tables are what fieldsEntered is given to go by.
 */
import { pledgeTypeEnum } from '@/core/entrustDictionaries';
import type {
  DeedTax,
  Identification,
  IdentityInput,
  KeyEntrust,
  OnlineEntrustment,
  PaperEntrustment,
  Pledge,
  SurveyInfo,
  VIPEntrust,
} from '@/services/entrustRecords';
import { type Call, fail } from '../area';
import { type FieldsOf, fieldsEntered, picturesEntered } from '../entered';
import type { PropertyFacts } from '../world/housePapers';

/**
 * The pages may be left out or null both in a sent form and in the paper before it.
 */
type Photographed = { uploadImageIds?: string | null };
/**
 * Takes the pictures out of a table's type, because paperEntered adds them itself after checking
 * them.
 */
type PaperFields<Paper> = FieldsOf<Omit<Paper, keyof Photographed>>;

export const paperAgreement: PaperFields<PaperEntrustment> = {
  no: 'text',
  startTime: 'text',
  endTime: 'text',
  housePrice: 'code',
  type: 'code',
  remark: 'text',
};

export const onlineAgreement: FieldsOf<OnlineEntrustment> = {
  houseId: 'text',
  houseType: 'code',
  houseCode: 'text',
  delegateName: 'name',
  delegateIdNum: 'text',
  propertyYears: 'code',
  houseOwnershipNum: 'text',
  landUseNum: 'text',
  onlyOneHouse: 'code',
  hypStatus: 'code',
  userRightGetMethod: 'code',
  startTime: 'text',
  endTime: 'text',
  housePrice: 'code',
  houseRentPrice: 'code',
  isInclude: 'code',
  houseRentCondition: 'code',
  operateType: 'code',
  delegateSignName: 'name',
  delegateSignPhone: 'text',
};

export const keyVoucher: PaperFields<KeyEntrust> = {
  no: 'text',
  keyType: 'code',
  keyCount: 'text',
  keyPassword: 'text',
  shopSpace: 'name',
  storeId: 'text',
  uploadShopSpace: 'name',
  remark: 'text',
};

/**
 * The pledge list is left out because its rows go through pledgesEntered one at a time.
 */
export const vipAgreement: PaperFields<Omit<VIPEntrust, 'pledgeList' | 'callObject'>> = {
  no: 'text',
  startTime: 'text',
  endTime: 'text',
  type: 'code',
  exchangeMoney: 'text',
  deposit: 'text',
  agencyFee: 'text',
  premium: 'text',
  payeeName: 'name',
  payeeBank: 'name',
  bankAccountNum: 'text',
  ownerName: 'name',
  ownerPhone: 'text',
  ownerIdCard: 'text',
  proxyName: 'name',
  proxyPhone: 'text',
  proxyIdCard: 'text',
  remark: 'text',
};

/**
 * Describes a single row. pledgesEntered takes an undefined list as empty, and refuses one with
 * more rows than pledgeTypeEnum has entries: with n entries n rows pass, while n + 1 would have to
 * repeat a type.
 */
const pledge: FieldsOf<Pledge> = { pledgeFee: 'text', pledgeType: 'code' };

/** Each payer has one row. */
export const pledgesEntered = (sent: Pledge[] = []) =>
  sent.length <= pledgeTypeEnum.length ? sent.map((one) => fieldsEntered(pledge, one)) : fail('保证金出款人重复');

export const deedTaxFacts: PaperFields<DeedTax> = { time: 'text', taxMoney: 'text', remark: 'text' };

export const propertyFacts: PaperFields<PropertyFacts> = {
  date: 'text',
  isShared: 'code',
  buildingArea: 'text',
  roomArea: 'text',
  remark: 'text',
};

export const identityFacts: PaperFields<Identification & Pick<IdentityInput, 'dateType'>> = {
  sellerTypeText: 'text',
  sellerTypeIdentityText: 'text',
  nationality: 'text',
  sellerName: 'name',
  effectiveStartTime: 'text',
  effectiveEndTime: 'text',
  dateType: 'code',
  remark: 'text',
};

/** Without its attachments. */
export const surveyFacts: FieldsOf<Omit<SurveyInfo, 'houseId' | 'attachment'>> = {
  propertyNature: 'code',
  accessWay: 'code',
  propertyNum: 'code',
  negotiate: 'code',
  certificateType: 'code',
  certificatePlace: 'code',
  certificateDate: 'text',
  taxPay: 'code',
  taxSole: 'code',
  originalPrice: 'text',
  taxType: 'text',
  loanCondition: 'code',
  loanRepayment: 'code',
  loanBalance: 'text',
  degree: 'code',
  register: 'code',
  leaveDate: 'text',
  deliveryDescriptio: 'code',
  payRequirement: 'code',
  downPayment: 'text',
  unitPrice: 'text',
  saleMotive: 'code',
  location: 'code',
  saleDate: 'text',
  commission: 'code',
  title: 'text',
  characteristic: 'text',
  remark: 'text',
};

/** What a form says about a paper of a house, with its pages, some of which the one before may have had. */
export function paperEntered<Paper extends object>(
  { world }: Pick<Call, 'world'>,
  fields: FieldsOf<Paper>,
  sent: NoInfer<Paper> & Photographed,
  before: Photographed | undefined,
  most = 15,
): Paper & { uploadImageIds: string } {
  // Without an earlier paper the ids before are undefined. A caller who names no limit gets 15
  // pages at most.
  const rules = { before: before?.uploadImageIds, most, missing: '请上传照片协议' };
  const ids = picturesEntered(world, sent.uploadImageIds, rules);
  // The pictures come after the spread, so the checked ids are the ones that stay. They are stored
  // as one string: ids a and b become "a,b".
  return { ...fieldsEntered(fields, sent), uploadImageIds: ids.join(',') };
}
