import { Validators } from '@/core/Validators';
import type { CompanyRelatedPerson } from '@/store/slices/companyReducer';

/** What is wrong with the person at that place of the list; what was left empty is not. */
export function faultOf({ userMobile, idCardSn }: CompanyRelatedPerson, index: number) {
  const whose = index ? `人员${index}的` : '';
  if (userMobile && !Validators.checkout_mobliePhone(userMobile)) return `请输入${whose}正确的联系电话`;
  if (idCardSn && idCardSn.length < 18) return `请输入${whose}正确的身份证号`;
}
