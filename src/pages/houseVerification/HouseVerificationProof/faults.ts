import { verifyIDCard } from '@/core/utils/idCard';
import { checkIsEmptyString } from '@/core/utils/text';
import type { OnlineEntrustment } from '@/services/entrustRecords';
import type { PaperAgreement } from './useProof';

/** What must be said before an agreement on paper can be sent. */
export function paperFault({ no, exchangeMoney, startTime, endTime }: PaperAgreement, photos: readonly string[]) {
  if (!no) return '请输入协议编号';
  if (!exchangeMoney) return '请输入协议金额';
  if (!startTime) return '请选择开始日期';
  if (!endTime) return '请选择截止日期';
  if (endTime < startTime) return '截止日期不能早于开始日期';
  if (!photos.length) return '请上传照片协议';
}

/** The same for one that the owner signs on his phone. */
export function onlineFault(agreement: OnlineEntrustment) {
  const { delegateIdNum, houseType } = agreement;
  const isWrongNumber = !checkIsEmptyString(delegateIdNum) && !verifyIDCard(delegateIdNum);
  const rules: (readonly [keyof OnlineEntrustment, string])[] = [
    ['delegateName', '请输入委托方姓名'],
    ['delegateIdNum', isWrongNumber ? '请输入正确的身份证号码' : '请输入委托方身份证号'],
    ['propertyYears', '请选择产权年限'],
    ['onlyOneHouse', '请选择是否江苏省内唯一住房'],
    ['hypStatus', '请选择抵押状况'],
    ['userRightGetMethod', '请选择土地使用权取得方式'],
    ['startTime', '请选择委托起始日期'],
    ['endTime', '请选择委托截止日期'],
    ...(houseType === 1 ? ([['housePrice', '请输入房屋售价']] as const) : []),
    ...(houseType === 2 ? ([['houseRentPrice', '请输入房屋租价']] as const) : []),
    ['houseType', '房源信息未知'],
  ];
  const isFault = (key: keyof OnlineEntrustment) =>
    checkIsEmptyString(agreement[key]) || (key === 'delegateIdNum' && isWrongNumber);
  return rules.find(([key]) => isFault(key))?.[1];
}
