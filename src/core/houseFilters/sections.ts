/** One choice of a filter; which field tells it from the others depends on the filter. */
export interface FilterOption {
  name?: string;
  [field: string]: unknown;
}

/** The choices of one filter as the server sends them. */
export interface FilterGroup {
  name?: string;
  nameCN?: string;
  value?: FilterOption[];
}

/** Every list of choices a panel draws on, by the name its sections use. */
export type FilterLists = Readonly<Record<string, FilterGroup | undefined>>;

/** The filter fields of one house kind, named without the kind's prefix. */
export type FilterFields = Readonly<Record<string, unknown>>;

/** One of several: the panel holds the position of the choice, the request its value. */
export interface PositionSection {
  type: 'position';
  list: string;
  title?: string;
  pick: string;
  applied: string;
  /** The option's field that is applied. */
  by: 'status' | 'value' | 'tag';
  /** The applied value that places no restriction. */
  neutral: unknown;
  /** 0 places none either: it is the code of "全部". */
  isZeroAll?: boolean;
}

/** A room count chosen from presets; both ends of the preset are applied. */
interface RoomSection {
  type: 'rooms';
  list: string;
  pick: 'RoomIndex';
}

/** Several tags at once. */
export interface TagsSection {
  type: 'tags';
  list: string;
  pick: string;
  applied: string;
  /** The option's field that is applied, `tag` when absent. */
  by?: 'status' | 'value' | 'tag';
}

/** A project's grade: the panel holds the grade's id itself. */
interface LevelSection {
  type: 'level';
  list: string;
  pick: 'EstateLevelIndex';
  applied: 'EstateLevel';
}

/** What has two bounds. The requests name both of each, so a new one is sent everywhere. */
export const RANGES = ['Price', 'Area', 'Room', 'Floor'] as const;

/** Two typed bounds with presets below them. */
export interface RangeSection {
  type: 'range';
  /** The list of presets; floors have none. */
  list?: string;
  title?: string;
  of: (typeof RANGES)[number];
  unit: string;
  digits: number;
}

/** One typed bound, at least so much, with presets below it. */
export interface AtLeastSection {
  type: 'atLeast';
  list: string;
  of: string;
  applied: string;
  unit: string;
  digits: number;
}

export type FilterSection = PositionSection | RoomSection | TagsSection | LevelSection | RangeSection | AtLeastSection;

const position = (
  list: string,
  pick: string,
  applied: string,
  by: PositionSection['by'],
  neutral: unknown,
): PositionSection => ({ type: 'position', list, pick, applied, by, neutral });

export const range = (
  of: RangeSection['of'],
  list: string | undefined,
  unit: string,
  digits: number,
): RangeSection => ({
  type: 'range',
  of,
  list,
  unit,
  digits,
});

const sourceStatus = position('sourceStatusData', 'SourceIndex', 'SourceStatus', 'status', 0);
const follow = position('followHouseType', 'FollowHouseTypeIndex', 'FollowHouseTypeFilter', 'value', null);
const view = position('viewOutSide', 'ViewOutSideIndex', 'ViewOutSideFilter', 'status', null);
const decoration = position('decorateType', 'DecorateTypeIndex', 'DecorateTypeFilter', 'value', null);
const rentType = { ...position('rentType', 'RentTypeIndex', 'RentType', 'status', null), isZeroAll: true };
const houseStatus = { ...position('HouseStatus', 'HouseStatusIndex', 'HouseStatus', 'status', null), isZeroAll: true };
const housingUse = position('HousingUse', 'HousingUseIndex', 'HousingUse', 'status', null);
const role = (list: string) => ({ ...position(list, 'RoleIndex', 'Role', 'value', ''), title: '角色' });
const tag = (list: string) => position(list, 'TagIndex', 'TagFilter', 'tag', undefined);
const survey = (list: string) => position(list, 'SurveyStatusIndex', 'SurveyStatusFilter', 'status', null);
const roleRange = (list: string, neutral: unknown) =>
  position(list, 'RoleHouseRangeIndex', 'RoleHouseRange', 'value', neutral);

export const rooms = range('Room', 'roomsData', '室', 2);
export const area = range('Area', 'areaData', 'm²', 4);
export const price = range('Price', 'priceData', '万', 4);
export const rent = range('Price', 'rentPriceData', '元', 6);
const floor = { ...range('Floor', undefined, '层', 3), title: '楼层' };

const newHome: FilterSection[] = [
  position('newShowType', 'ShowIndex', 'ShowOutside', 'status', true),
  position('followEstate', 'FollowIndex', 'FollowStatus', 'status', false),
  range('Price', 'newPriceData', '万', 4),
  { type: 'rooms', list: 'newRoomsData', pick: 'RoomIndex' },
  position('newSourceStatusData', 'SourceIndex', 'SourceStatus', 'status', 0),
  { type: 'tags', list: 'newSourceLabelData', pick: 'TagTypeIndex', applied: 'TagType' },
  { type: 'level', list: 'newEstateLevel', pick: 'EstateLevelIndex', applied: 'EstateLevel' },
  position('newHouseDirectSigning', 'DirectSigningIndex', 'DirectSigning', 'value', null),
];

/** The filter panels of second-hand houses, rental houses and new homes, each from top to bottom. */
type FilterPanels = readonly [FilterSection[], FilterSection[], FilterSection[]];

export const houseTabFilters: FilterPanels = [
  [
    sourceStatus,
    roleRange('roleHouseRangeData', null),
    follow,
    role('preOwnedHouseRoleList'),
    tag('tagFilterData'),
    view,
    decoration,
    survey('surveyStatusForPreOwned'),
    housingUse,
    houseStatus,
    rooms,
    price,
    area,
    floor,
  ],
  [
    sourceStatus,
    roleRange('roleHouseRangeData', null),
    follow,
    rentType,
    role('rentHouseRoleList'),
    tag('rentTagFilterData'),
    view,
    decoration,
    survey('surveyStatusForRent'),
    houseStatus,
    rooms,
    rent,
    area,
    floor,
  ],
  newHome,
];

/** The range of roles is there only for members of a group; the screen leaves it out for others. */
export const searchFilters: FilterPanels = [
  [
    sourceStatus,
    roleRange('roleHouseRange', false),
    follow,
    role('preOwnedHouseRoleList'),
    tag('tagFilterData'),
    view,
    decoration,
    survey('surveyStatusForPreOwned'),
    rooms,
    price,
    area,
  ],
  [
    sourceStatus,
    roleRange('roleHouseRange', false),
    follow,
    rentType,
    role('rentHouseRoleList'),
    view,
    decoration,
    survey('surveyStatusForRent'),
    rooms,
    rent,
    area,
  ],
  newHome,
];

export const mapFilters: FilterPanels = [
  [
    sourceStatus,
    follow,
    role('preOwnedHouseRoleList'),
    tag('tagFilterData'),
    view,
    decoration,
    survey('surveyStatus'),
    rooms,
    price,
    area,
  ],
  [sourceStatus, follow, rentType, role('rentHouseRoleList'), view, decoration, rooms, rent, area],
  newHome,
];
