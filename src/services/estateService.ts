import { DEFAULT_API, path } from '@/core/api';
import { read, request } from '@/core/http/request';
import type { PagedListReply, PagedListRequest } from '@/core/paging/pageLoader';
import type { Coordinate } from '@/device/map';
import type {
  ClaimStatus,
  CommunityBaseData,
  CommunityExpert,
  FloorPlanGroup,
  SalesControlChartData,
} from './communityRecords';

export interface EstateDetails {
  id: string;
  name: string;
  county?: string;
  tradeName?: string;
  location?: Coordinate;
  tradeAveragePrice?: number;
  rentAveragePrice?: number;
  hasFollowEstate: boolean;
  /** Whether there are figures to show. */
  whether?: boolean;
  /** That of the asking price, counted from 1. */
  month?: number;
  /** In 元 a square metre. */
  houseAvgPrice?: number;
  theSale?: number;
  rentSale?: number;
  /** Homes sold in the last 30 days. */
  dealCount?: number;
  /** By which the data report finds it. */
  areaCode?: string;
  communityCode?: string;
  status?: ClaimStatus;
  estateSpecialist?: CommunityExpert[];
  baseData?: CommunityBaseData;
  houseTypeArr?: FloorPlanGroup[];
}

/** A community found by its name. */
export interface NamedEstate {
  id: string;
  name: string;
  countryName: string;
  tradeName: string;
  tradeAveragePrice: number;
  rentAveragePrice: number;
  tradeHouseNum: number;
  rentHouseNum: number;
}

/** A community found by name, district or trade area. */
export interface EstateSummary {
  id: string;
  name: string;
  county: string;
  tradeName: string;
}

/** The plan of a home that the community has. */
export interface HouseTypePicture {
  id: string;
  img: string;
}

/** A building of a community. */
export interface EstateBlock {
  id: string;
  index: string;
}

export interface EstateUnit {
  id: string;
  unit: string;
}

export interface EstateDoor {
  id: string;
  number: string;
}

/** A door as it was chosen step by step: building, unit, floor, door. */
export interface DoorAddress {
  /** Of the door. */
  locationId: string;
  unitId: string;
  /** The building's name. */
  selectTitle: string;
  buildingNumberId: string;
  /** The unit's name. */
  buildingCell: string;
  floor: string;
  doorplate: string;
}

/** Communities with their buildings, units, floors and doors. */
export const estateApi = {
  getEstateDetails: (estateId: string) =>
    request<EstateDetails>({ url: path(DEFAULT_API.HOUSE_ESTATE_Details, estateId) }),

  searchEstateName: (params: PagedListRequest & { estateName: string }) =>
    read<PagedListReply<NamedEstate>>(DEFAULT_API.HOUSE_SEARCH_ESTATE_NAME, params),

  searchEstate: (params: PagedListRequest & { name: string }) =>
    read<PagedListReply<EstateSummary>>(DEFAULT_API.POST_ESTATE_LIST, params),

  /** Counts that are empty leave the rooms open. */
  getHouseTypeImage: (params: Record<'estateId' | 'roomCount' | 'hallCount' | 'toiletCount' | 'kichCount', string>) =>
    read<HouseTypePicture[]>(DEFAULT_API.GET_HOUSETYPE, params),

  /** What a home of that size should cost there, in 万. */
  getPreOwnedGuidancePrice: (params: { estateId: string; area: string }) =>
    read<{ minPrice: number; maxPrice: number }>(DEFAULT_API.PREOWNED_PRICE_GUIDANCE, params),

  getEstateBlock: (estateId: string, isShowLoading = false) =>
    request<EstateBlock[]>({ url: path(DEFAULT_API.HOUSE_SEARCH_ESTATE_BLOCK, estateId), isShowLoading }),

  getEstateFloor: (params: { estateId: string; blockId: string | null }) =>
    read<number[] | null>(DEFAULT_API.HOUSE_SEARCH_ESTATE_FLOOR, params),

  searchEstateBlockDoor: (blockId: string, isShowLoading = false) =>
    request<EstateUnit[]>({ url: path(DEFAULT_API.GET_ESTATE_CELL_LIST, blockId), isShowLoading }),

  /** The floors of a unit. */
  getUnitFloors: (cellId: string, isShowLoading = false) =>
    request<number[] | null>({ url: path(DEFAULT_API.GET_ESTATE_FLOOR_LIST, cellId), isShowLoading }),

  /** The doors of a unit on one floor. */
  searchEstateBlockDoorFloor: (cellId: string, floor: string | number, isShowLoading = false) =>
    request<EstateDoor[]>({ url: path(DEFAULT_API.GET_ESTATE_FLOOR_LIST, cellId, floor), isShowLoading }),

  /** Every door of the buildings as one brand sees it. */
  getEstateSalesControlChartData: (params: { blockIdList: string[]; brandId: string; estateId: string }) =>
    read<SalesControlChartData>(DEFAULT_API.GET_ESTATE_SALES_CONTROL_CHART_DATA, params),
};
