/*
 * Turns a sent registration form into the facts of a company, or ends the call with a text that
 * says what to enter. The values are treated as unknown whatever their declared type, and small
 * readers turn them into text, numbers and lists. companyEntered drives this: it makes one reader
 * for pictures and hands it on to the persons and papers. Fields are read in the order they are
 * written, so the first bad one decides which refusal the user sees.
 */
import { Validators } from '@/core/Validators';
import type { CompanySubmission } from '@/services/companyRegistrationService';
import { fail } from '../area';
import { nameEntered, picturesEntered, textEntered, textRequired } from '../entered';
import type { Company, CompanyAccount, Pictures } from '../world/companyReviews';
import type { User } from '../world/people';
import { placeOf } from '../world/regions';
import { brandOf } from '../world/stores';
import type { World } from '../world/world';

/**
 * Keeps the keys but makes the values optional and unknown, so the compiler demands that each
 * passes through a reader.
 */
type Sent<T> = { [Key in keyof T]?: unknown };

/**
 * Counts for persons and for accounts separately; six pass and seven are refused.
 */
const MOST_ENTRIES = 6;

const textOf = (sent: unknown) => textEntered(sent).trim();
/**
 * The trimmed text is both checked and returned. With 相关人员 as whose, the refusal reads
 * 请输入相关人员正确的联系电话.
 */
const phoneEntered = (sent: unknown, whose = '') =>
  Validators.checkout_mobliePhone(textOf(sent)) ? textOf(sent) : fail(`请输入${whose}正确的联系电话`);
/**
 * Passes text that has exactly 18 characters once trimmed.
 */
const identityEntered = (sent: unknown, whose = '') =>
  textOf(sent).length === 18 ? textOf(sent) : fail(`请输入${whose}正确的身份证号`);

/**
 * Something other than an array counts as an empty list. Empty entries such as null are dropped
 * before counting, so they neither use up the limit nor reach the code that takes entries apart.
 */
function listEntered<Entry>(sent: unknown, most: number, refusal: string) {
  const list: Sent<Entry>[] = Array.isArray(sent) ? sent.filter(Boolean) : [];
  return list.length <= most ? list : fail(refusal);
}

/** Reads the pictures of a form whose company may have some already. */
type ReadPictures = (sent: unknown, missing?: string) => string[];

/**
 * Phone and card number may stay empty: empty text ends the && and is stored as it is, while a
 * given one has to be correct. Only the first card picture is kept, or empty text without one.
 */
const personEntered = (
  { name, phone, cardNo, cardImg }: Sent<CompanySubmission['users'][number]>,
  picturesOf: ReadPictures,
) => ({
  name: nameEntered(name).trim(),
  phone: textOf(phone) && phoneEntered(phone, '相关人员'),
  cardNo: textOf(cardNo) && identityEntered(cardNo, '相关人员'),
  cardId: picturesOf(cardImg)[0] ?? '',
});

function accountEntered(sent: Sent<CompanyAccount>): CompanyAccount {
  const houseType = Number(sent.houseType);
  // Number turns the text '2' into 2, and a missing type into NaN, which is not in the list and so
  // is refused.
  if (![1, 2].includes(houseType)) fail('请选择账户的业务类型');
  // Unlike houseType, these numbers are compared strictly: accountType '2' as text becomes -1, and
  // isDefault is 1 for the number 1 alone, so true or '1' gives 0.
  return {
    accountType: [0, 1, 2, 3].find((type) => type === sent.accountType) ?? -1,
    houseType,
    openBank: nameEntered(sent.openBank).trim(),
    bankSubName: nameEntered(sent.bankSubName).trim(),
    name: textRequired(nameEntered(sent.name), '请输入开户名'),
    account: textRequired(sent.account, '请输入开户账号'),
    isDefault: Number(sent.isDefault === 1),
    isNew: Number(sent.isNew === 1),
  };
}

/** By the numbers of their kinds. Those that the registration does not ask for are not among them. */
const papersEntered = (sent: Partial<CompanySubmission['attachments']> = {}, picturesOf: ReadPictures): Pictures => ({
  1: picturesOf(sent.legalPersonUp, '请上传法人身份证（正面）'),
  3: picturesOf(sent.legalPersonDown, '请上传法人身份证（反面）'),
  4: picturesOf(sent.tradeLicense, '请上传营业执照'),
  5: picturesOf(sent.publicAccount, '请上传对公账户'),
  7: picturesOf(sent.joinContracts, '请上传加盟合同'),
});

/**
 * The fields left out are set by the registration itself. A correction that assigns these facts
 * therefore cannot touch the id, the stores or the reviews.
 */
type CompanyFacts = Omit<Company, 'id' | 'stores' | 'isConfirmed' | 'reviews'>;

/** What the registration says about a company in the region of whoever hands it in; it may have been refused before. */
export function companyEntered(
  world: World,
  sent: Partial<CompanySubmission>,
  { region }: User,
  refused?: Company,
): CompanyFacts {
  // The pictures that a refused company already has, both its papers and the cards of its persons.
  // Papers are lists by kind, so flat makes one list: [a], [b, c] and the cards [d] become a, b,
  // c, d. For a new company this is undefined.
  const before = refused && [...Object.values(refused.pictures), refused.persons.map(({ cardId }) => cardId)].flat();
  const picturesOf: ReadPictures = (pictures, missing) => picturesEntered(world, pictures, { before, missing });
  const company: Sent<CompanySubmission['company']> = sent.company ?? {};
  // A trade area has to lie in the user's own region; one from another region is refused below
  // just like an unknown one.
  const place = placeOf(textEntered(company.tradeId));
  return {
    name: textRequired(nameEntered(company.name), '请输入公司名称'),
    uccCode: textRequired(company.uccCode, '请输入统一社会信用代码'),
    legalPerson: textRequired(nameEntered(company.legalPerson), '请输入法人姓名'),
    phone: phoneEntered(company.legalPersonPhone),
    identityNumber: identityEntered(company.certificateCode),
    brandId: brandOf(textEntered(company.brandId))?.id ?? fail('请选择品牌'),
    tradeAreaId: place?.area.region === region ? place.tradeArea.id : fail('请选择商圈'),
    address: textRequired(company.address, '请输入具体地址'),
    isCloud: company.isCloud === true,
    persons: listEntered<CompanySubmission['users'][number]>(sent.users, MOST_ENTRIES, '相关人员最多6人').map(
      (person) => personEntered(person, picturesOf),
    ),
    accounts: listEntered<CompanyAccount>(sent.accounts, MOST_ENTRIES, '账户最多6个').map(accountEntered),
    pictures: papersEntered(sent.attachments, picturesOf),
  };
}
