/*
 * Loads the payment types when mounted and finds names by key, compared as strings so that 1
 * matches "1"; until then nothing counts as named.
 */
import { useLoad } from '@/core/hooks/useLoad';
import { baseApi } from '@/services/baseService';

/** Names the ways to pay by their keys. */
export function usePayTypes() {
  const { data } = useLoad(() => baseApi.getSystemEnum({ type: 'contractCollectionPaymentType' }), []);
  const nameOf = (payType: number | string) => data?.find(({ key }) => String(key) === String(payType))?.name;
  return {
    isNamed: (payType: number | string) => Boolean(nameOf(payType)),
    getPayType: (payType: number | string) => nameOf(payType) || '-',
  };
}
