/*
 * Converts a company between the form the service stores, the draft that the store holds while it
 * is edited, and the form in which it is submitted. Between these conversions stand the checks
 * that decide whether a step of the draft is complete and whether the draft holds anything at all.
 * The functions are free of store access: they take values and return new ones, and the actions do
 * the dispatching.
 */
import { photoAddress } from '@/core/watermark';
import type { CompanySubmission, StoredCompany } from '@/services/companyRegistrationService';
import type { CompanyAccount } from '@/services/expansionService';
import type {
  CompanyCertificateDraft,
  CompanyInfoDraft,
  CompanyRelatedPerson,
  CompanyState,
} from '../slices/companyReducer';

const OF_COMPANY = 2;
const FOR_NEW_HOMES = 2;
const IDENTITY_CARD = 1;
/**
 * YES is 0 and NO is 1, so an answer has to be compared with these constants; a test for
 * truthiness would turn it round.
 */
const [YES, NO] = [0, 1];

/**
 * The -1 and the 0 of houseType mean that nothing is chosen yet: holdsAnything ignores an
 * accountType of -1, and isAccountComplete refuses a houseType of 0.
 */
export const blankAccount: CompanyAccount = {
  id: '',
  accountType: -1,
  houseType: 0,
  openBank: '',
  bankSubName: '',
  name: '',
  account: '',
  isDefault: 0,
  isNew: 0,
};

/** Turns the flag of one account on, which only one of them may have, or off again. */
export function withFlag(accounts: CompanyAccount[], place: number, field: 'isDefault' | 'isNew', value: number) {
  // The value passed in is the present one, not the wanted one: 1 becomes 0, and anything else, -1
  // included, becomes 1.
  const next = value === 1 ? 0 : 1;
  return accounts.map((account, index) => {
    if (index === place) return { ...account, [field]: next };
    // Switching on clears the flag in all other accounts: flags 1, 0 with place 1 and value 0
    // become 0, 1. Switching off leaves the others as the same objects.
    return next ? { ...account, [field]: 0 } : account;
  });
}

export const blankPerson: CompanyRelatedPerson = {
  userName: '',
  userMobile: '',
  idCardSn: '',
  idCardImg: '',
  proveType: IDENTITY_CARD,
};

/**
 * The proveType is left out because a blank person already carries one.
 */
export const isBlankPerson = ({ userName, userMobile, idCardSn, idCardImg }: CompanyRelatedPerson) =>
  !(userName || userMobile || idCardSn || idCardImg);

/**
 * The names that belong to the ids are not required, and neither is isCloud, whose YES is 0 and
 * would count as missing here.
 */
export const isInfoComplete = (info: CompanyInfoDraft) =>
  Boolean(
    info.name &&
      info.uccCode &&
      info.legalPerson &&
      info.legalPersonPhone &&
      info.certificateCode &&
      info.brandId &&
      info.countryId &&
      info.tradeId &&
      info.address,
  );

function isAccountComplete({
  accountType,
  houseType,
  openBank,
  bankSubName,
  name,
  account,
  isDefault,
}: CompanyAccount) {
  if (!name || !account || !houseType) return false;
  // The branch name is required for houseType 2 alone.
  if (houseType === FOR_NEW_HOMES && !bankSubName) return false;
  // For accountType 2 the bank must be filled in and the default question answered, where -1
  // stands for no answer; other types need neither.
  return accountType !== OF_COMPANY || (Boolean(openBank) && isDefault !== -1);
}

/**
 * True for an empty list, since there is no account that could fail.
 */
export const areAccountsComplete = (accounts: CompanyAccount[]) => accounts.every(isAccountComplete);

/**
 * Checks the ids, not the addresses of the pictures; the contract needs at least one page.
 */
export const areCertificatesComplete = (papers: CompanyCertificateDraft) =>
  Boolean(
    papers.idCardImgID &&
      papers.idCardReverseImgID &&
      papers.businessLicenseID &&
      papers.corporateAccountImgID &&
      papers.contractImgIds?.length,
  );

/** Whether anything would be lost. */
export function holdsAnything({ addCompanyInfo, addCompanyRelevant, addAccountArr, addCertificateInfo }: CompanyState) {
  // The cloud answer is taken out first, because NO is 1 and would by itself count as something
  // entered.
  const { isCloud: _answer, ...texts } = addCompanyInfo;
  return (
    Object.values(texts).some(Boolean) ||
    addCompanyRelevant.some((person) => !isBlankPerson(person)) ||
    addAccountArr.some(
      ({ accountType, account, openBank, name }) => accountType !== -1 || Boolean(account || openBank || name),
    ) ||
    Object.values(addCertificateInfo).some((paper) => paper?.length)
  );
}

export const infoOf = (company: StoredCompany): CompanyInfoDraft => ({
  name: company.name,
  uccCode: company.uccCode,
  legalPerson: company.legalPerson,
  legalPersonPhone: company.legalPersonPhone,
  certificateCode: company.certificateCode,
  brandId: company.brandId,
  brandName: company.brandName,
  countryId: company.countryId,
  countryName: company.countryName,
  tradeId: company.tradeId,
  tradeName: company.tradeName,
  address: company.address,
  isCloud: company.isCloud ? YES : NO,
});

export const personsOf = ({ orgnzCompanyUserList }: StoredCompany): CompanyRelatedPerson[] =>
  (orgnzCompanyUserList ?? []).map(({ name, phone, cardNo, cardImg }) => ({
    userName: name,
    userMobile: phone,
    idCardSn: cardNo,
    idCardImg: cardImg,
    proveType: IDENTITY_CARD,
  }));

/** Without an answer it is not the company's own choice, and could never become it. */
export const accountsOf = ({ accountVOList }: StoredCompany) =>
  accountVOList?.map((account) => ({ ...account, isDefault: Number(account.isDefault === 1) }));

export function certificatesOf({ pictureMap }: StoredCompany): CompanyCertificateDraft {
  // The keys of the map play no part: all its lists are joined into one, and attachmentType tells
  // the pictures apart.
  const pictures = Object.values(pictureMap ?? {}).flat();
  const idsOf = (kind: number) =>
    pictures.filter(({ attachmentType }) => Number(attachmentType) === kind).map(({ attachmentId }) => attachmentId);
  const addressOf = (id: string) => photoAddress(id, '');
  // If a kind occurs several times, the last picture wins, and a missing kind gives an empty id.
  // The order of the numbers must match the names on the left.
  const [front, back, licence, account] = [1, 3, 4, 5].map((kind) => idsOf(kind).at(-1) ?? '');
  // Contract pages are all kept. Addresses and ids both come from this array, so the same index
  // means the same page in both.
  const pages = idsOf(7);
  return {
    idCardImg: addressOf(front),
    idCardImgID: front,
    idCardReverseImg: addressOf(back),
    idCardReverseImgID: back,
    businessLicense: addressOf(licence),
    businessLicenseID: licence,
    corporateAccountImg: addressOf(account),
    corporateAccountImgID: account,
    contractImgs: pages.map(addressOf),
    contractImgIds: pages,
  };
}

/** What is handed in of all that was entered. */
export function submissionOf(company: CompanyState): CompanySubmission {
  // Fields never filled in go out as empty strings, and blank persons are dropped, while accounts
  // are passed on in full number. An unanswered isDefault of -1 becomes 0 through Math.max, as
  // does a missing isNew. isCloud turns back into a boolean, so a stored true, held as 0 in the
  // draft, is submitted as true again.
  const { addCompanyInfo: info, addCompanyRelevant, addAccountArr, addCertificateInfo: papers } = company;
  return {
    company: {
      name: info.name ?? '',
      uccCode: info.uccCode ?? '',
      legalPerson: info.legalPerson ?? '',
      legalPersonPhone: info.legalPersonPhone ?? '',
      certificateType: IDENTITY_CARD,
      certificateCode: info.certificateCode ?? '',
      brandId: info.brandId ?? '',
      countryId: info.countryId ?? '',
      countryName: info.countryName ?? '',
      tradeId: info.tradeId ?? '',
      tradeName: info.tradeName ?? '',
      address: info.address ?? '',
      isCloud: info.isCloud === YES,
    },
    users: addCompanyRelevant
      .filter((person) => !isBlankPerson(person))
      .map(({ userName, userMobile, idCardSn, idCardImg, proveType }) => ({
        cardImg: idCardImg,
        cardNo: idCardSn,
        cardType: proveType,
        phone: userMobile,
        name: userName,
      })),
    accounts: addAccountArr.map(
      ({ accountType, openBank, bankSubName, name, account, isDefault, isNew, houseType }) => ({
        accountType,
        openBank,
        bankSubName: bankSubName ?? '',
        name,
        account,
        isDefault: Math.max(isDefault, 0),
        isNew: Math.max(isNew ?? 0, 0),
        houseType,
      }),
    ),
    attachments: {
      legalPersonUp: papers.idCardImgID ?? '',
      legalPersonDown: papers.idCardReverseImgID ?? '',
      tradeLicense: papers.businessLicenseID ?? '',
      publicAccount: papers.corporateAccountImgID ?? '',
      joinContracts: papers.contractImgIds ?? [],
    },
  };
}
