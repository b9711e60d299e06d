/*
 * Sends the requests by which reports of wrong listings are listed, opened and decided, and types
 * what goes out and comes back. A row of the list supplies the `id` and `businessType` that the
 * detail request needs. The detail record has neither in its type, so a caller must hold on to the
 * row's values to send a decision afterwards.
 */
import { DEFAULT_API, path } from '@/core/api';
import { post, request } from '@/core/http/request';
import type { PagedListReply, PagedListRequest } from '@/core/paging/pageLoader';
import type { UserCardInfo } from './personalCenterService';

/** 0 待审核, 1 已通过, 2 已驳回 */
type TipOffStatus = 0 | 1 | 2;
/** 0 for sale, 1 for rent. */
type BusinessType = 0 | 1;

export interface TipOffRow {
  id: string;
  businessType: BusinessType;
  status: TipOffStatus;
  /** Address of the house's picture. */
  imgUrl?: string;
  name?: string;
  houseCode?: string;
  salePrice?: number;
  createTime?: string;
}

/** Somebody has reported a wrong listing. */
export interface TipOffRecord extends Omit<TipOffRow, 'id' | 'businessType'> {
  houseTypeRooms?: number;
  houseTypeParlor?: number;
  houseTypeBathroom?: number;
  houseTypeKitchen?: number;
  area?: number;
  createBy?: string;
  /** Who looks after the house. */
  createId?: string;
  /** As `tipOffReasonList` names them. */
  causeList?: number[];
  caseText?: string;
  ownerPhone?: string;
  /** Why the report was rejected. */
  remark?: string;
  uploadFileList?: string[];
}

/**
 * Waiting (0) is left out of the type, so a decision can't put a report back among the undecided.
 */
export interface TipOffDecision {
  id: string;
  status: 1 | 2;
  remark?: string;
}

export const tipOffExamineApi = {
  getHouseTipOffExamineList: (params: PagedListRequest & { status: TipOffStatus | null }) =>
    post<PagedListReply<TipOffRow>>(DEFAULT_API.POST_HOUSE_TIP_OFF_EXAMINE_LIST, params),
  getHouseTipOffExamineDetail: (params: { id: string; businessType: number }) =>
    post<TipOffRecord>(DEFAULT_API.POST_HOUSE_TIP_OFF_EXAMINE_DETAIL, params),
  // Sales and rentals are decided at separate endpoints with the same body. The decision doesn't
  // carry the `businessType`, so the caller has to choose the method by it.
  throughOrRejectTrade: (decision: TipOffDecision) =>
    post<void>(DEFAULT_API.POST_HOUSE_TIP_OFF_EXAMINE_TRADE_REJECT, decision),
  throughOrRejectRent: (decision: TipOffDecision) =>
    post<void>(DEFAULT_API.POST_HOUSE_TIP_OFF_EXAMINE_RENT_REJECT, decision),
  getDetailUserCard: (userId: string) => request<UserCardInfo>({ url: path(DEFAULT_API.GET_USER_DETAIL_CARD, userId) }),
};
