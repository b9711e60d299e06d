import { DEFAULT_API, path } from '@/core/api';
import { request } from '@/core/http/request';

export interface OnlineShop {
  shop?: { shopId?: string | number | null; name?: string; shopInfo?: string; tags?: number[] } | null;
}

/** By the index of the house kind: for sale, for rent, new homes. */
const bindings = [DEFAULT_API.SHOP_TRADE_BIND, DEFAULT_API.SHOP_RENT_BIND, DEFAULT_API.SHOP_NEW_BIND];

/** The user's shop on the web. */
export const onlineShopApi = {
  getOnlineShopDetails: () => request<OnlineShop>({ url: DEFAULT_API.ONLINE_SHOP_DETAILS }),

  getOnlineShopStatus: () => request<boolean>({ url: DEFAULT_API.ONLINE_SHOP_STATUS }),

  /** 1 opens the shop, 2 closes it. */
  modifyOnlineShopStatus: (status: 1 | 2) =>
    request<void>({ url: path(DEFAULT_API.ONLINE_SHOP_STATUS_CHANGE, { status }), isShowLoading: true }),

  houseBindShop: (params: { houseIds: string[] }, kind: number) =>
    request<void>({ url: bindings[kind], method: 'POST', params }),
};
