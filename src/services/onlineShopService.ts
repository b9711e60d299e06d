import { DEFAULT_API, path } from '@/core/api';
import { post, read, request } from '@/core/http/request';
import type { PagedListReply, PagedListRequest } from '@/core/paging/pageLoader';
import { baseApi } from './baseService';

export interface OnlineShop {
  shop?: { shopId?: string | number; name?: string; shopInfo?: string; tags?: number[] };
}

/** What consumers read at the top of the shop. */
export interface ShopDecoration {
  name: string;
  shopInfo: string;
  /** The marks of up to three tags. */
  tags: number[];
}

export interface ShopTag {
  tagMark: number;
  tagName: string;
}

/** Where a function takes it, the kind of a house: 0 for sale, 1 for rent, 2 a new-home project. */
export type ShopHouseKind = 0 | 1 | 2;

/** A house or a project of the shop, or one that it could show as well. */
export interface ShopHouse {
  id: string;
  /** Of the community, or of the project. */
  name?: string;
  /** Addresses of pictures; the first one that is there covers the row. */
  firstHouseImg?: string;
  livingRoomImg?: string;
  tags?: (number | string)[];
  isVr?: boolean;

  roomNum?: number;
  parlorNum?: number;
  bathroomNum?: number;
  kitchenNum?: number;
  area?: number;
  orientation?: string | number[];
  houseCode?: string;
  floor?: number | string;
  totalFloor?: number | string;
  /** Of houses for sale. */
  score?: number;
  /** In 万. */
  salePrice?: number;
  /** In 元/月. */
  rentPrice?: number;
  /** In 元/m²; a project has none before its price is set. */
  cellPrice?: number;

  newHouseAddress?: string;
  /** The room counts of a project. */
  roomModel?: string | number[];
  areaStart?: number;
  areaEnd?: number;
}

interface ShopHouseQuery extends PagedListRequest {
  searchText: string;
}

/** The kinds of `ShopHouseKind`, counted from 1. */
export type CountedKind = 1 | 2 | 3;

export interface HouseMove {
  houseId: string;
  /** The row that will stand above the moved one, and the row below it. */
  prevHouseId: string | null;
  nextHouseId: string | null;
  houseType: CountedKind;
}

/** Somebody who has come to the shop by one of its codes. */
export interface ShopVisitor {
  id: string;
  nickname?: string;
  /** The whole address of his picture. */
  nickphoto?: string;
  phone?: string;
  weChatNo?: string;
  /** How often the agent has called him; a number, or one in letters. */
  callNum?: number | string;
  /** 1: he looks for a house for sale, for rent, a new home. */
  isTrade?: number;
  isRent?: number;
  isNew?: number;
  /** He has signed for one. */
  dealTrade?: boolean;
  dealRent?: boolean;
  dealNew?: boolean;
}

export interface ShopVisitorDetail extends ShopVisitor {
  /** How often he has scanned a code. */
  vistNum?: number;
  /** For how long he has looked around, in words. */
  vistDuration?: string;
  /** What he has become; nothing yet of most. */
  customerId?: string;
}

/** A house that a visitor has looked at; the texts are ready to be shown. */
export interface VisitorBrowsedHouse {
  houseId: string;
  houseName?: string;
  houseModel?: string;
  houseArea?: string;
  houseMoney?: string;
  createTime?: string;
  duration?: string;
  /** 0: it cannot be looked at any more. */
  status?: number;
  shopId?: string;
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

/** By the kind of the house. */
const removals = [
  DEFAULT_API.POST_REMOVE_TRADE_HOUSE,
  DEFAULT_API.POST_REMOVE_RENT_HOUSE,
  DEFAULT_API.POST_REMOVE_NEW_HOUSE,
];
const candidates = [DEFAULT_API.SHOP_TRADE_LIST, DEFAULT_API.SHOP_RENT_LIST, DEFAULT_API.SHOP_NEW_LIST];
const bindings = [DEFAULT_API.SHOP_TRADE_BIND, DEFAULT_API.SHOP_RENT_BIND, DEFAULT_API.SHOP_NEW_BIND];
/** Those who can still become customers, and those who are. */
const visitors = [DEFAULT_API.ONLINE_SHOP_USER_MAINTAIN, DEFAULT_API.ONLINE_SHOP_USER_ENTER];

const listOf = (url: string) => (params: ShopHouseQuery & { newPage: number }) =>
  read<PagedListReply<ShopHouse>>(url, params);

/** The user's shop on the web. */
export const onlineShopApi = {
  getOnlineShopStatus: () => request<boolean>({ url: DEFAULT_API.ONLINE_SHOP_STATUS }),
  /** 1 opens the shop, 2 closes it. */
  modifyOnlineShopStatus: (status: 1 | 2) =>
    request<void>({
      url: path(DEFAULT_API.ONLINE_SHOP_STATUS_CHANGE, { status }),
      isShowLoading: true,
      isWrite: true,
    }),
  /** Of any agent's shop; `status` 1 is open. */
  getOnlineAllShopStatus: (userId: string) =>
    request<{ status: number; shopId?: string }>({ url: path(DEFAULT_API.ONLINE_SHOP_ALLSTATUS, userId) }),

  /** Whether the shop recommends only houses that the user has put there. */
  getRecommendStatus: () => request<boolean>({ url: DEFAULT_API.ONLINE_SHOP_RECOMMEND_HOUSE_STATUS }),
  changeRecommendStatus: (status: 1 | 0) =>
    request<void>({
      url: path(DEFAULT_API.SWITCH_ONLINE_SHOP_RECOMMEND_HOUSE_STATUS, { status }),
      isShowLoading: true,
      isWrite: true,
    }),

  getOnlineShopDetails: async () => (await request<OnlineShop>({ url: DEFAULT_API.ONLINE_SHOP_DETAILS })) ?? {},
  getOnlineShopLabel: () => request<ShopTag[]>({ url: DEFAULT_API.ONLINE_SHOP_TAGS_LIST }),
  saveOnlineShopDetails: (params: ShopDecoration) => post(DEFAULT_API.ONLINE_SHOP_EDIT, params),

  onlineShopPreOwnedList: listOf(DEFAULT_API.POST_TRADE_SELECTED_LIST),
  onlineShopRentList: listOf(DEFAULT_API.POST_RENT_SELECTED_LIST),
  onlineShopNewList: listOf(DEFAULT_API.POST_NEW_SELECTED_LIST),
  houseSort: (params: HouseMove, isShowLoading = false) => post(DEFAULT_API.SHOP_HOUSE_SORT, params, { isShowLoading }),
  deleteHouse: (params: { houseIds: string[] }, kind: number, isShowLoading = false) =>
    post(removals[kind], params, { isShowLoading }),

  /** What the shop does not show yet. */
  getOptionalHouse: (params: ShopHouseQuery, kind: number) => read<PagedListReply<ShopHouse>>(candidates[kind], params),
  houseBindShop: (params: { houseIds: string[] }, kind: number) => post(bindings[kind], params),

  /** 0 lists those who are no customers yet, 1 those who are. */
  getMaintainableList: (params: PagedListRequest, list: number) =>
    read<PagedListReply<ShopVisitor>>(visitors[list], params),
  delMaintainableList: (id: string) =>
    request<void>({ url: path(DEFAULT_API.ONLINE_SHOP_DELETE_USER_MAINTAIN, id), isWrite: true }),
  increaseCallNum: (params: { id: string }) => post(DEFAULT_API.ONLINE_SHOP_INCREASE_CALL_NUMS, params),
  /** True once the visitor is a customer of the user. */
  checkUpdateVisitorStatus: (params: { id: string }) =>
    read<boolean>(DEFAULT_API.ONLINE_SHOP_CHECK_VISITOR_STATUS, params),
  getVisitorDetail: (id: string) =>
    request<ShopVisitorDetail>({ url: path(DEFAULT_API.ONLINE_SHOP_VISITOR_DETAIL, { id }) }),
  getGuestBrowsingHouse: (params: PagedListRequest & { accId: string; houseType: CountedKind }) =>
    read<PagedListReply<VisitorBrowsedHouse>>(DEFAULT_API.ONLINE_SHOP_VISITOR_DETAIL_HOUSE_LIST, params),

  getAppletCode: (params: MiniCodeRequest) => read<MiniCodeReply>(DEFAULT_API.POST_SHARE_QR, params),
  getMiniAppQrCode: (params: MiniCodeRequest, isShowLoading = false): Promise<MiniCodeReply> =>
    baseApi.getMiniAppQrCode(params, isShowLoading),
};
