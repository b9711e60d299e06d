import { BFF_API } from '@/core/api';
import { config } from '@/core/config';
import { request } from '@/core/http/request';
import type { KeyStatus } from '@/core/keyStatus';
import type { PagedListReply, PagedListRequest } from '@/core/paging/pageLoader';

type Id = string | number;

/** The keys of a store, or those of a person. */
export type KeyOwner = { storeId: Id; userId?: undefined } | { userId: Id; storeId?: undefined };

/** The text of a key code, its members in this order. */
export type KeyQRPayload =
  { QRCodeType: 'borrowStoreKey'; storeId: Id | null } | { QRCodeType: 'borrowUserKey'; userId: Id | null };

export type KeyListRequest = PagedListRequest &
  KeyOwner & {
    /** Community or house code; null before anything was typed. */
    keyword: string | null;
    keyStatus: KeyStatus;
    /** The code of the store or person was scanned. */
    isQR: boolean;
  };

export interface KeyRecord {
  id: string;
  /** The house's picture. */
  imgUrl: string;
  estateName: string;
  houseCode: string;
  houseTypeRooms: number;
  houseTypeParlor: number;
  houseTypeBathroom: number;
  houseTypeKitchen: number;
  area: number;
  /** 万 for a sale, 元 a month for a rent. */
  salePrice: number;
  status: KeyStatus;
  borrowTime?: string;
  /** Where the key was taken. */
  storeName: string;
  /** Whoever filed the house's key voucher. */
  keyOwner: string;
  keyOwnerUrl: string;
  keyOwnerPhone: string;
  keyOwnerStore: string;
  storeGroupName: string;
}

interface KeyIds {
  keyIdList: string[];
}

const post = <Reply>(url: string, params: object, isNotCheckRequest = false) =>
  request<Reply>({ url, method: 'POST', params, baseUrl: config.getDomain()?.BFF_API, isNotCheckRequest });

/** The keys of houses: who has them, taking them and bringing them back. */
export const keyService = {
  getPreOwnedKeyList: (params: KeyListRequest) =>
    post<PagedListReply<KeyRecord>>(BFF_API.POST_KEY_TRADE_LIST, params, true),

  getRentKeyList: (params: KeyListRequest) => post<PagedListReply<KeyRecord>>(BFF_API.POST_KEY_RENT_LIST, params, true),

  sureReturnKey: (params: KeyIds) => post<void>(BFF_API.POST_KEY_RETURN, params),

  /** From the store, or with `transferId` from that person. An `errorMsg` tells why none was taken. */
  sureBorrowKey: (params: KeyIds & { transferId?: Id }) =>
    post<{ errorMsg?: string } | null>(BFF_API.POST_KEY_BORROW, params),

  /** Whether the returns of these keys pass. */
  sureAuditKey: (params: KeyIds & { audit: boolean }) => post<void>(BFF_API.POST_KEY_AUDIT, params),
};
