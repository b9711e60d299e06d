import { DEFAULT_API } from '@/core/api';
import { post } from '@/core/http/request';
import type { PagedListReply, PagedListRequest } from '@/core/paging/pageLoader';

/** 0 for sale, 1 for rent. */
type HouseType = 0 | 1;

export interface MaintenanceStore {
  storeId: string;
  storeName: string;
  latitude: number | string;
  longitude: number | string;
}

export interface MaintainedEstate {
  estateId: string;
  estateName: string;
  latitude: number | string;
  longitude: number | string;
  /** Ready to be shown. */
  distanceStr: string;
  storeId: string;
}

/** Somebody who wants to look after a house. */
export interface MaintainAuditRecord {
  id: string;
  houseId: string;
  /** Id of the house's picture. */
  houseImg?: string;
  /** 0 待审核, 1 已通过, 2 已驳回, 3 已失效 */
  status: number;
  estateName?: string;
  houseCode?: string;
  rooms?: number;
  parlor?: number;
  kitchen?: number;
  bathroom?: number;
  area?: number;
  salePrice?: number;
  applyName?: string;
  storeName?: string;
  createTime?: string;
  checkTime?: string;
  applyReason?: string;
  rejectReason?: string;
}

/** The communities that stores maintain, and the agents who look after single houses. */
export const maintainerApi = {
  postMaintemanceMaplist: (params: PagedListRequest & { storeId: string; type: HouseType }) =>
    post<PagedListReply<MaintainedEstate>>(DEFAULT_API.POST_MAINTENANCE_MAPLIST, params),

  getMaintainEstateList: (params: { type: HouseType }) =>
    post<MaintenanceStore[]>(DEFAULT_API.GET_MAINTAIN_ESTATELIST, params),

  postMaintainUser: (params: object) => post<unknown>(DEFAULT_API.POST_MAINTAIN_USER, params),

  postMaintainSpecify: (params: object, forSale?: boolean) =>
    post<unknown>(
      forSale ? DEFAULT_API.POST_PREOWNED_MAINTAIN_SPECIFY : DEFAULT_API.POST_RENT_MAINTAIN_SPECIFY,
      params,
    ),

  /** Whether the user becomes the maintainer at once, without a written application. */
  postIsApplyAuto: (params: { houseId: string; type: HouseType }) =>
    post<boolean>(DEFAULT_API.POST_IS_APPLYAUTH, params),

  postApplyAuth: (params: { houseId: string; applyReason: string }, forSale?: boolean) =>
    post<void>(forSale ? DEFAULT_API.POST_PREOWNED_APPLYAUTH : DEFAULT_API.POST_RENT_APPLYAUTH, params),

  postMaintainAuditList: (
    params: PagedListRequest & { type: HouseType; status: number | null; houseCode: string | null },
  ) => post<PagedListReply<MaintainAuditRecord>>(DEFAULT_API.POST_MAINTAIN_AUDIT_LIST, params),

  postMaintainAudit: (params: { houseId: string; id: string; status: 1 | 2; rejectReason?: string }) =>
    post<void>(DEFAULT_API.POST_MAINTAIN_AUDIT, params),
};
