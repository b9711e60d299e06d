import { Toast } from '@/component/PQComponent/Toast';
import { callNumber } from '@/component/shared/contact/callNumber';
import { events } from '@/core/events';
import { NavigationService } from '@/core/NavigationService';
import { onlineShopApi, type ShopVisitor } from '@/services/onlineShopService';

/** Leads to the form of a new customer, unless the visitor is one already. */
export async function enterVisitor(visitor: ShopVisitor, onKnown: () => unknown) {
  const isCustomer = await onlineShopApi.checkUpdateVisitorStatus({ id: visitor.id });
  if (!isCustomer) return NavigationService.goPage({ visitorData: visitor }, 'EditCustomBaseInfor');
  Toast.show('该客源已存在，可去【已录入】列表或【客源列表】查看详情');
  await onKnown();
  events.emit('_refreshVisitorListData');
}

interface Call {
  /** Calls to customers do not count. */
  isCustomer: boolean;
  /** The platform has counted the call. */
  onCounted: () => unknown;
  confirmText?: string;
}

export function callVisitor({ id, phone }: ShopVisitor, { isCustomer, onCounted, confirmText }: Call) {
  const count = () => onlineShopApi.increaseCallNum({ id }).then(onCounted, () => undefined);
  callNumber(phone, { confirmText, needsDialler: true, onDial: () => !isCustomer && count() });
}
