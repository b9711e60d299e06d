import { DEFAULT_API } from '@/core/api';
import { request } from '@/core/http/request';

export interface OnlineShop {
  shop?: { shopId?: string | number | null } | null;
}

export const onlineShopApi = {
  getOnlineShopDetails: () => request<OnlineShop>({ url: DEFAULT_API.ONLINE_SHOP_DETAILS }),
};
