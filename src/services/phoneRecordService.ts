import { DEFAULT_API } from '@/core/api';
import { read } from '@/core/http/request';
import type { PagedListReply, PagedListRequest } from '@/core/paging/pageLoader';

/** A call that an agent has made to the owner of a house. */
export interface OwnerCallRecord {
  id: string;
  houseName?: string;
  /** 1 answered, 0 not. */
  status: number;
  houseNo: string;
  houseId?: string;
  /** 1 sold or let, 2 on hold, 3 in signing. */
  houseStatus: number;
  storeName?: string;
  groupName?: string;
  callTime: string;
  /** Empty where nothing was recorded. */
  voiceUrl?: string;
  /** Its length in seconds. */
  times: number;
  peerName?: string;
  onePhotoId?: string;
  photoId?: string;
  userName?: string;
  phoneNo?: string;
}

interface OwnerCallQuery extends PagedListRequest {
  /** `null` for all. */
  status: 0 | 1 | null;
  type: 'tradeHouse' | 'rentHouse';
}

export const phoneRecordService = {
  phoneRecordPageList: (query: OwnerCallQuery) =>
    read<PagedListReply<OwnerCallRecord>>(DEFAULT_API.POST_PHONE_LIST, query),
};
