import { DEFAULT_API, path } from '@/core/api';
import { read, request } from '@/core/http/request';
import type { PagedListReply, PagedListRequest } from '@/core/paging/pageLoader';

export interface DataDiskHouse {
  houseId: string;
  name: string;
  livingRoomImgId?: string;
  tags?: (number | string)[];
  roomNum?: number;
  parlorNum?: number;
  bathroomNum?: number;
  kitchenNum?: number;
  area?: number;
  orientation?: string | number[];
  floor?: number | string;
  locationTotalFloor?: number | string;
  /** In 万. */
  salePrice?: number;
  lastSalePrice?: number;
  /** In 元/m². */
  cellPrice?: number;
  /** In 元/月. */
  rentPrice?: number;
  lastRentPrice?: number;
}

export interface DataDiskRequest extends PagedListRequest {
  /** 1 the store's pool, 2 the region's. */
  poolType: 1 | 2;
  fullSearchValue: string;
  /** The states a house may be in; null takes all. */
  type: number[] | null;
  orderBy?: { name: string; seq: 0 | 1 }[];
}

/** Houses of the data bank; they are not on the market. */
export const dataDiskApi = {
  /** `kind` 0 gives houses once for sale, 1 rentals. */
  getPreOwnedHouseList: (params: DataDiskRequest, kind: 0 | 1, isShowLoading = false) =>
    read<PagedListReply<DataDiskHouse>>(
      kind === 0 ? DEFAULT_API.DATAPLATE_LIST : DEFAULT_API.DATAPLATE_RENT_LIST,
      params,
      { isShowLoading },
    ),

  getRentHouseList: (params: DataDiskRequest, isShowLoading = false) =>
    read<PagedListReply<DataDiskHouse>>(DEFAULT_API.DATAPLATE_RENT_LIST, params, { isShowLoading }),

  /** Puts a house back on the market, where the user looks after it from now on. */
  claimingHouse: (params: { houseId: string }, isSecondHand: boolean, isShowLoading = false) =>
    request<void>({
      url: isSecondHand ? DEFAULT_API.DATAPLATE_DDETAIL_KNOW : DEFAULT_API.DATAPLATE_DDETAILREACT_KNOW,
      method: 'POST',
      params,
      isShowLoading,
    }),

  getHouseDetail: (id: string, isSecondHand: boolean, isShowLoading = false) =>
    request<DataDiskHouse>({
      url: path(isSecondHand ? DEFAULT_API.DATAPLATE_HOUSEDETAIL : DEFAULT_API.DATAPLATE_HOUSEDETAILREACT, id),
      isShowLoading,
    }),
};
