import { DEFAULT_API, path } from '@/core/api';
import { request } from '@/core/http/request';
import type { PagedListReply, PagedListRequest } from '@/core/paging/pageLoader';

/** 10 waits for the project's staff, 20 for the finance department, which 30 refuses or 40 pays; 50 is paid. */
export type BonusStatus = 10 | 20 | 30 | 40 | 50;

/** A take-look for which a bonus can be, or has been, claimed. */
export interface TakeLookBonusItem {
  takeLookId: string;
  newHouseId: string;
  newHouseName: string;
  newHouseAddress: string;
  reportNum: string;
  takeLookTime: string;
  /** In 元. */
  lookPrize: number;
  storeName: string;
  agentName: string;
  /** This and the next three once it was claimed. */
  status?: BonusStatus;
  statusDec?: string;
  applyTime?: string;
  paymentTime?: string;
  /** Days left to claim it: 0 on the last one, negative when it is too late. */
  surplusDay?: number;
  isApply: boolean;
}

export interface TakeLookBonusDetail {
  status: BonusStatus;
  statusDec: string;
  newHouseName: string;
  reportNum: string;
  lookPrize: number;
  applyTime: string;
  paymentTime: string;
  customerName: string;
  customerSex: string;
  customerPhone: string;
  takeLookTime: string;
  /** When the take-look passed. */
  checkTime: string;
  urlList?: string[];
}

export type ProjectApplyDTO = Pick<TakeLookBonusItem, 'takeLookId' | 'newHouseId' | 'lookPrize'>;

export interface CanApplyQuery extends PagedListRequest {
  newHouseName: string | null;
  /** Days. */
  takeLookTimeStart: string | null;
  takeLookTimeEnd: string | null;
}

export interface HadApplyQuery extends CanApplyQuery {
  isStatus: BonusStatus | null;
}

const list = (url: string, params: CanApplyQuery) =>
  request<PagedListReply<TakeLookBonusItem>>({ url, method: 'post', params, isNotCheckRequest: true });

export const TakeLookBonusService = {
  getCanProjectList: (query: CanApplyQuery) => list(DEFAULT_API.POST_CEN_APPLY_PROJECT_LIST, query),
  getHadProjectList: (query: HadApplyQuery) => list(DEFAULT_API.POST_HAD_APPLY_PROJECT_LIST, query),
  /** All of them, or none. */
  sureApply: (entries: ProjectApplyDTO[]) =>
    request<void>({ url: DEFAULT_API.POST_APPLY_TAKE_LOOK_BONUS, method: 'post', params: entries }),
  getProjectDetail: (takeLookId: string) =>
    request<TakeLookBonusDetail>({ url: path(DEFAULT_API.POST_TAKE_LOOK_PROJECT_DETAIL, takeLookId) }),
};
