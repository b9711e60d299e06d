import { DEFAULT_API, path } from '@/core/api';
import { request } from '@/core/http/request';
import type { PagedListReply, PagedListRequest } from '@/core/paging/pageLoader';
import { codeOf } from '@/core/utils/labels';

/** A house recorded in advance: a run merges it into the stock. */
export interface HousePreInput {
  id: string;
  /** 1 for a sale, 2 for a rent. */
  delegateType: 1 | 2;
  /** Id and name of the community. */
  houseId: string;
  houseName: string;
  blockId: string;
  blockName: string;
  unitId: string;
  unitName: string;
  floorName: string;
  doorId: string;
  doorName: string;
  ownerName: string;
  ownerMobile: string;
  ownerWechat: string;
  /** The two parts of the landline. */
  ownerTelFirst: string;
  ownerTelAfter: string;
  houseRoomcount: number;
  houseHallcount: number;
  houseBathroomcount: number;
  hosueKitchenroomcount: number;
  houseArea: number;
  /** Codes joined by ",". */
  houseFace: string;
  /** 万 for a sale, 元 a month for a rent. */
  housePrice: number;
  /** 元 a square metre, of a sale. */
  houseUnitPrice?: number;
  houseDecoration?: number;
  houseNo: string;
  /** 0 waits for the merge run, 1 is in it, 2 has been. */
  status: number;
  /** 1 the only one, 2 known already, 3 waits for evidence, 4 void. */
  mergeResult?: number;
  createId: string;
  createBy: string;
  createTime: string;
  mergeStartTime: string;
  /** Ids of the evidence, joined by ",". */
  proofImgs: string;
  /** It is too late for evidence. */
  dayLimit: boolean;
  /** Why it was refused. */
  reasion: string;
}

type Stated = 'houseId' | 'houseName' | 'blockId' | 'blockName' | 'unitId' | 'unitName' | 'floorName' | 'doorId';

export interface HousePreInputForm
  extends Pick<HousePreInput, Stated | 'doorName' | 'ownerName' | 'ownerMobile' | 'ownerWechat' | 'houseFace'> {
  /** Of a record that is changed. */
  id?: string;
  delegateType: number;
  ownerTel: string;
  houseRoomcount: string;
  houseHallcount: string;
  houseBathroomcount: string;
  hosueKitchenroomcount: string;
  houseArea: string;
  housePrice: string;
  /** Of a rent. */
  houseDecoration?: string;
}

type Bound = string | null;

export interface PreInputListRequest extends PagedListRequest {
  type: 1 | 2;
  searchText: string;
  status: number | null;
  mergeResult: number | null;
  roomStart: Bound;
  roomEnd: Bound;
  priceStart: Bound;
  priceEnd: Bound;
  areaStart: Bound;
  areaEnd: Bound;
  orderBy?: { type: string; order: string };
}

/** What the last merge run has made of the store's houses. */
export interface MergeSummary {
  isShow: boolean;
  uniqueCount: number;
  repeatCount: number;
  needApprovalCount: number;
  /** 0 except during a run. */
  mergeStatus: number;
}

const save = (url: string, params: object) => request<void>({ url, method: 'POST', params, isShowLoading: true });

/** With the numbers that the screens compare. */
const withCodes = (record: HousePreInput): HousePreInput => ({
  ...record,
  delegateType: Number(record.delegateType ?? 1) as 1 | 2,
  status: Number(record.status),
  mergeResult: codeOf(record.mergeResult),
  houseDecoration: codeOf(record.houseDecoration),
});

export const prerecordHouseApi = {
  getHousepreinputList: (params: PreInputListRequest) =>
    request<PagedListReply<HousePreInput>>({
      url: DEFAULT_API.GET_HOUSEPREINPUT_LIST,
      method: 'POST',
      params,
      isNotCheckRequest: true,
    }).then((reply) => reply && { ...reply, data: reply.data?.map(withCodes) }),
  postHousepreinputAdd: (params: HousePreInputForm) => save(DEFAULT_API.POST_HOUSEPREINPUT_ADD, params),
  postHousepreinputEdit: (params: HousePreInputForm) => save(DEFAULT_API.POST_HOUSEPREINPUT_EDIT, params),
  getHousepreinputDelete: (id: string) =>
    request<void>({ url: path(DEFAULT_API.GET_HOUSEPREINPUT_DELETE, id), isWrite: true }),
  getHousepreinputDetail: (id: string) =>
    request<HousePreInput>({ url: path(DEFAULT_API.GET_HOUSEPREINPUT_DETAIL, id), isShowLoading: true }).then(
      (record) => record && withCodes(record),
    ),
  /** `housePreProofImgs` holds all ids as they are now, joined by ",". */
  postHousepreinputUpload: (params: { housePreInputId: string; housePreProofImgs: string }) =>
    save(DEFAULT_API.POST_HOUSEPREINPUT_UPLOADPROOF, params),
  getHousepreinputHouseCount: () =>
    request<MergeSummary>({ url: DEFAULT_API.GET_HOUSEPREINPUT_COUNT }).then(
      (summary) => summary && { ...summary, mergeStatus: Number(summary.mergeStatus) },
    ),
};
