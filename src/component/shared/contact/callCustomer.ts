import { Toast } from '@/component/PQComponent';
import { isByLinkage } from '@/core/customerOrigins';
import { codesOf } from '@/core/utils/labels';
import { customerApi } from '@/services/customerService';
import { Loading } from '../overlays/Loading';
import { callNumber } from './callNumber';

interface Callable {
  id: string;
  /** Numbers joined by ",", the one to call first. */
  tel?: string | null;
  refId?: number | string | null;
}

/** Asks whether to call, through a number that stands for the customer's own. */
export async function callCustomer({ id, tel, refId }: Callable, { confirmText = '确认' } = {}) {
  const [phone] = codesOf(tel);
  if (!phone) return Toast.show('号码不存在');
  const { getCustomerVirtualNum, getCustomerVirtualNumQYLD } = customerApi;
  const ask = isByLinkage(refId) ? getCustomerVirtualNumQYLD : getCustomerVirtualNum;
  try {
    const number = await Loading.during(ask({ id, phone }));
    if (number) callNumber(number, { confirmText });
    else Toast.show('未获取到隐私号');
  } catch {
    // The refusal has been shown.
  }
}
