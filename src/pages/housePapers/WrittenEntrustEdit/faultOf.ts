/*
 * Finds the first message that stands between a mandate and its sending, for paper and online
 * alike. Filled entries are checked for their form first, then the required ones for presence,
 * with a list of rules that depends on the mode. The caller passes the agreement of the current
 * mode, as the rules look entries up in it by name.
 */
import { SIGNED_ONLINE } from '@/core/entrustDictionaries';
import { verifyIDCard } from '@/core/utils/idCard';
import { Validators } from '@/core/Validators';
import type { OnlineEntrustment, PaperEntrustment } from '@/services/entrustRecords';

/** What either agreement may carry beside its own entries. */
interface People {
  appointFee?: string | number;
  ownerIdCard?: string;
  ownerPhone?: string;
  proxyIdCard?: string;
  proxyPhone?: string;
}

/**
 * The key must be the name of an entry in the agreement, as it is looked up by it.
 */
type Rule = [key: string, message: string];

const term: Rule[] = [
  ['startTime', '请选择委托起始日期'],
  ['endTime', '请选择委托截止日期'],
];

/**
 * The price is required for a sale, the type just where the user can choose one.
 */
const paperRules = (isSale: boolean, canChooseType: boolean): Rule[] => [
  ['no', '请输入协议编号'],
  ...term,
  ['uploadImageIds', '请上传照片协议'],
  ...(isSale ? [['housePrice', '请输入房屋委托价'] as Rule] : []),
  ...(canChooseType ? [['type', '请选择委托类型'] as Rule] : []),
];

/**
 * Either price is required under its own key, housePrice for a sale and houseRentPrice for a
 * rental.
 */
const onlineRules = (isSale: boolean): Rule[] => [
  ['delegateName', '请输入委托方姓名'],
  ['propertyYears', '请选择产权年限'],
  ['onlyOneHouse', '请选择是否江苏省内唯一住房'],
  ['hypStatus', '请选择抵押状况'],
  ['userRightGetMethod', '请选择土地使用权取得方式'],
  ...term,
  isSale ? ['housePrice', '请输入房屋委托价'] : ['houseRentPrice', '请输入房屋租价'],
];

interface Form {
  mode?: number;
  isSale: boolean;
  canChooseType: boolean;
  /** The agreement of that mode. */
  agreement: (PaperEntrustment | OnlineEntrustment) & People;
}

/** What must be said before the agreement can be sent. */
export function faultOf({ mode, isSale, canChooseType, agreement }: Form) {
  if (!mode) return '请选择委托签署方式';
  // The cast gives access to an entry of the online agreement; isOnline guards its use below.
  const { delegateIdNum } = agreement as OnlineEntrustment;
  const { appointFee, ownerIdCard, ownerPhone, proxyIdCard, proxyPhone, housePrice } = agreement;
  const isOnline = mode === SIGNED_ONLINE;
  // Optional entries are judged once they are filled. A sale price left undefined falls to the
  // required rules, but a cleared one, '', becomes 0 and is wrong here, as is "0.5"; the negated
  // comparison also catches text that gives NaN. An appointFee of 100 passes, 100.5 doesn't.
  const wrong: [boolean, string][] = [
    [isOnline && Boolean(delegateIdNum) && !verifyIDCard(delegateIdNum), '请输入正确的身份证号码'],
    [isSale && housePrice !== undefined && !(Number(housePrice) >= 1), '请输入正确的房屋委托价'],
    [Number(appointFee ?? 0) > 100, '请输入正确的溢价约定'],
    [Boolean(ownerIdCard) && !verifyIDCard(ownerIdCard), '请输入正确的产权人身份证号码'],
    [Boolean(ownerPhone) && !Validators.checkout_mobliePhone(ownerPhone), '请输入正确的产权人联系电话'],
    [Boolean(proxyIdCard) && !verifyIDCard(proxyIdCard), '请输入正确的代理人身份证号码'],
    [Boolean(proxyPhone) && !Validators.checkout_mobliePhone(proxyPhone), '请输入正确的代理人联系电话'],
  ];
  const values = agreement as unknown as Record<string, unknown>;
  // Compared one by one and not by truthiness, so 0 and false count as answers.
  const isMissing = ([key]: Rule) => values[key] === undefined || values[key] === null || values[key] === '';
  const rules = isOnline ? onlineRules(isSale) : paperRules(isSale, canChooseType);
  // A wrong entry is named before a missing one, even if the missing one stands higher in the
  // form.
  return wrong.find(([isWrong]) => isWrong)?.[1] ?? rules.find(isMissing)?.[1];
}
