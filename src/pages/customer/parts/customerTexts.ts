import { isByLinkage } from '@/core/customerOrigins';
import { returnBrandType } from '@/core/utils/newHomeDictionaries';
import type { CustomerDetailRecord } from '@/services/customerRecords';

/** "138****5678": what is left of a number for those who need not dial it. */
export const maskedPhone = (phone: string) => `${phone.slice(0, 3)}****${phone.slice(7)}`;

/** Through whom the customer has come to the network. */
export function sourceText({ refId, custom: { source } }: CustomerDetailRecord) {
  if (isByLinkage(refId)) return '全员联动';
  return source ? returnBrandType(Number(source)) : '';
}
