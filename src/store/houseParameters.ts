/** Building, unit, floor and door of a community, with the choices loaded on the way there. */
export interface AddressChoice {
  /**
   * Every field is optional, so `{}` stands for no address chosen; `AddressObj` and
   * `AddressObjUsed` begin that way.
   */
  blockId?: string;
  blockIndex?: string;
  cellListData?: { id: string; unit: string }[];
  cellId?: string;
  cellIndex?: string;
  floorListData?: { id: number; name: string }[];
  /**
   * The floor is kept as a number, whereas building, unit and door are kept by text ids.
   */
  floor?: number;
  doorListData?: { id: string; number: string }[];
  doorId?: string;
  doorNo?: string;
}

interface School {
  /**
   * Optional like the address fields, so that `{}` can mean no school.
   */
  id?: string;
  name?: string;
}

/**
 * The casts on these three values widen the types. `HouseParameters` is read off the record below,
 * and without them a field that begins as '' would be typed as a text only and refuse a numeric
 * id.
 */
const empty = '' as string | number;
/**
 * For the bounds of ranges: '' at the start, and undefined is accepted as well.
 */
const unbounded = '' as string | number | undefined;
/**
 * Without the cast, a field that begins as null would have no type but null.
 */
const none = null as number | null;

/** What a list of the house tab is asked for, and what its panels hold meanwhile; nothing chosen. */
export const houseParameters = {
  PageIndex: 1,
  PageSize: 10,
  SearchText: '',
  SearchTextUsed: '',
  SchoolObj: {} as School,
  SchoolObjUsed: {} as School,
  EstateID: '',
  EstateName: '',
  EstateCountryName: '',
  EstateTradeName: '',
  AddressObj: {} as AddressChoice,
  AddressObjUsed: {} as AddressChoice,
  /** 0 district and trade area, 1 metro line and station. */
  RegionTypeIndex: 0,
  CityAreaId: empty,
  CityAreaIdUsed: empty,
  TradeAreaId: empty,
  TradeAreaIdUsed: empty,
  MetroLineName: '',
  MetroLineNameUsed: '',
  MetroSiteName: '',
  MetroSiteNameUsed: '',
  OrderByType: undefined as string | undefined,
  OrderByOrder: 'desc' as 'asc' | 'desc',
  Role: empty,
  RoleIndex: -1,
  SourceStatus: 0,
  SourceIndex: -1,
  PriceStart: unbounded,
  PriceEnd: unbounded,
  PriceStartFilter: unbounded,
  PriceEndFilter: unbounded,
  AreaStart: unbounded,
  AreaEnd: unbounded,
  AreaStartFilter: unbounded,
  AreaEndFilter: unbounded,
  RoomStart: unbounded,
  RoomEnd: unbounded,
  RoomStartFilter: unbounded,
  RoomEndFilter: unbounded,
  RoomIndex: -1,
  FloorStart: unbounded,
  FloorEnd: unbounded,
  FloorStartFilter: unbounded,
  FloorEndFilter: unbounded,
  DecorateTypeFilter: none,
  DecorateTypeIndex: -1,
  ViewOutSideFilter: none,
  ViewOutSideIndex: -1,
  SurveyStatusFilter: none,
  SurveyStatusIndex: -1,
  FollowHouseTypeFilter: none,
  FollowHouseTypeIndex: -1,
  TagFilter: undefined as number | undefined,
  TagIndex: -1,
  HouseStatus: none,
  HouseStatusIndex: -1,
  /** true: own group; 1: joint selling; 2: maintained communities. */
  RoleHouseRange: null as true | 1 | 2 | null,
  RoleHouseRangeIndex: -1,
  FeatureLabel: null as { id: number | string; title: string } | null,
  HousingUse: none,
  HousingUseIndex: -1,
  RentType: none,
  RentTypeIndex: -1,
  ShowOutside: true,
  ShowIndex: -1,
  FollowStatus: false,
  FollowIndex: -1,
  TagType: [] as number[],
  TagTypeIndex: [] as number[],
  EstateLevel: none,
  EstateLevelIndex: none,
  DirectSigning: none,
  DirectSigningIndex: -1,
};

/**
 * Derived from the starting values, so a field added to the record is part of the type at once. A
 * spread of the record copies only its top level: the objects and arrays in it, such as
 * `SchoolObj` and `TagType`, stay shared and must be replaced, not changed in place.
 */
export type HouseParameters = typeof houseParameters;
