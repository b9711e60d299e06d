/*
 * Finds the first thing that keeps a VIP agreement from being sent. Conditions are paired with
 * messages in a list, and the message of the first failed condition is returned, or undefined when
 * all hold.
 */
import { isAmount } from '@/component/shared/forms/entryRows';
import { Validators } from '@/core/Validators';
import type { VIPEntrust } from '@/services/entrustRecords';

/**
 * An empty rate is fine, as it is optional; "100" passes and "100.5" doesn't.
 */
const isRate = (text?: string) => !text || (isAmount(text) && Number(text) <= 100);
const isPhone = (text?: string) => !text || Validators.checkout_mobliePhone(text) || Validators.checkout_ZUOJI(text);
/**
 * Just the length is compared, not the digits.
 */
const isCard = (text?: string) => !text || text.length === 18;

/** What must be said before the agreement can be sent. */
export function faultOf(agreement: VIPEntrust, isNumberRequired: boolean) {
  const { no, startTime, endTime, type, exchangeMoney, deposit, uploadImageIds } = agreement;
  // The order decides which message the user sees when several entries are at fault.
  const checks: [boolean, string][] = [
    [!isNumberRequired || Boolean(no), '请输入协议编号'],
    [Boolean(startTime), '请选择开始日期'],
    [Boolean(endTime), '请选择截止日期'],
    [type !== undefined, '请选择委托类型'],
    [isAmount(exchangeMoney), '请输入委托价格'],
    [isAmount(deposit), '请输入保证金'],
    [isRate(agreement.agencyFee), '请输入正确的约定中介费率'],
    [isRate(agreement.premium), '请输入正确的溢价约定费率'],
    [isPhone(agreement.ownerPhone), '请输入正确的产权人联系电话'],
    [isCard(agreement.ownerIdCard), '请输入正确的产权人身份证号'],
    [isPhone(agreement.proxyPhone), '请输入正确的代理人联系电话'],
    [isCard(agreement.proxyIdCard), '请输入正确的代理人身份证号'],
    [(agreement.pledgeList ?? []).every(({ pledgeFee }) => !pledgeFee || isAmount(pledgeFee)), '请输入出款金额'],
    [Boolean(uploadImageIds), '请上传照片协议'],
  ];
  return checks.find(([isFine]) => !isFine)?.[1];
}
