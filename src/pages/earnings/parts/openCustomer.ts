import { Toast } from '@/component/PQComponent/Toast';
import { NavigationService } from '@/core/NavigationService';
import { customerApi } from '@/services/customerService';

/** Opens a customer who is still one; `referer` is the screen to go back to once he is not. */
export async function openCustomer(id: string, referer?: string) {
  const detail = await customerApi.getCustomerDetail(id, true).catch(() => undefined);
  if (detail) NavigationService.goPage({ id, ...(referer && { referer }) }, 'CustomerDetail');
  else if (detail === null) Toast.show('客源已无效，暂不支持查看');
}
