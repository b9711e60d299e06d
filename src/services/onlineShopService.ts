import { DEFAULT_API, path } from '@/core/api';
import { request } from '@/core/http/request';
import { baseApi } from './baseService';

export interface OnlineShop {
  shop?: { shopId?: string | number | null; name?: string; shopInfo?: string; tags?: number[] } | null;
}

/** A scannable code that opens a page of the maker's mini-program. */
export interface MiniCodeRequest {
  page: 'pages/share/index';
  /** Opened by `page`, which reads the scene. */
  targetPage: string;
  /** Of the picture's edge. */
  width: number | string;
  /** `key=value` pairs joined by "&". */
  scene: string;
  /** 2: of a house opened from the user's web shop. */
  type?: 1 | 2;
}

/** The picture of the code, as an address. */
export interface MiniCodeReply {
  qrCode: string;
}

/** By the index of the house kind: for sale, for rent, new homes. */
const bindings = [DEFAULT_API.SHOP_TRADE_BIND, DEFAULT_API.SHOP_RENT_BIND, DEFAULT_API.SHOP_NEW_BIND];

/** The user's shop on the web. */
export const onlineShopApi = {
  getOnlineShopDetails: () => request<OnlineShop>({ url: DEFAULT_API.ONLINE_SHOP_DETAILS }),

  getOnlineShopStatus: () => request<boolean>({ url: DEFAULT_API.ONLINE_SHOP_STATUS }),

  /** Of any agent's shop; `status` 1 is open. */
  getOnlineAllShopStatus: (userId: string) =>
    request<{ status: number; shopId?: string }>({ url: path(DEFAULT_API.ONLINE_SHOP_ALLSTATUS, userId) }),

  /** 1 opens the shop, 2 closes it. */
  modifyOnlineShopStatus: (status: 1 | 2) =>
    request<void>({ url: path(DEFAULT_API.ONLINE_SHOP_STATUS_CHANGE, { status }), isShowLoading: true }),

  getMiniAppQrCode: (params: MiniCodeRequest): Promise<MiniCodeReply> => baseApi.getMiniAppQrCode(params),

  getAppletCode: (params: MiniCodeRequest) =>
    request<MiniCodeReply>({ url: DEFAULT_API.POST_SHARE_QR, method: 'POST', params }),

  houseBindShop: (params: { houseIds: string[] }, kind: number) =>
    request<void>({ url: bindings[kind], method: 'POST', params }),
};
