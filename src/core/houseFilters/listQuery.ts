/*
 * Translates the applied filter fields into the request objects of the house tab, the keyword
 * search and the map. The builders are pure: they read the values that `appliedOf` produces, not
 * the panel's positions, and share small helpers for surveys, follows, order and bounds. Requests
 * differ in how they express an unset filter, by null, false, an empty text or a missing key, so a
 * helper that suits one builder may change the meaning of another.
 */
import { type FilterFields, RANGES } from './sections';

/**
 * 0 and false count as set, because several filters use them as real values.
 */
const isSet = (value: unknown) => value !== undefined && value !== null && value !== '';
/**
 * Replaces just null and undefined; 0, false and an empty text pass through.
 */
const orNull = (value: unknown) => value ?? null;

/** A photo survey: 0 and 1 ask whether one can be booked, 2 and 3 whether there is one. */
const surveyOf = (status: unknown) => ({
  hasSurveyClaim: status === 0 || status === 1 ? status : null,
  hasSurvey: status === 2 ? true : status === 3 ? false : null,
});

/**
 * Any other type, including none, gives false for both, so callers that must omit the pair have to
 * check first, as `mapHouseFields` does.
 */
const followOf = (type: unknown) => ({ followEstate: type === 2, followHouse: type === 1 });

const orderOf = ({ OrderByType, OrderByOrder }: FilterFields) =>
  isSet(OrderByType) ? { type: OrderByType, order: OrderByOrder } : null;

/**
 * "不限" is the picker's entry for no restriction and must not be sent as the name of a line or
 * stop.
 */
const metroOf = (name: unknown) => (isSet(name) && name !== '不限' ? name : null);

const idOf = (record: unknown) => (record as { id?: unknown } | null | undefined)?.id;

/**
 * Derived from `RANGES`, so a range added there reaches every builder that spreads `boundsOf`,
 * unless it is taken out again as the floors are.
 */
const BOUNDS = RANGES.flatMap((of) => [`${of}Start`, `${of}End`]);
/**
 * `PriceStart` becomes the key `priceStart` with the value of `PriceStartFilter`. Values are not
 * converted, so an open end stays an empty text and a missing field stays undefined.
 */
const boundsOf = (fields: FilterFields) =>
  Object.fromEntries(BOUNDS.map((bound) => [bound[0].toLowerCase() + bound.slice(1), fields[`${bound}Filter`]]));

/** What the second-hand (0) and the rental list (1) of the house tab ask for. */
export function houseListQuery(fields: FilterFields, kind: 0 | 1) {
  // With no address chosen, the empty object makes each address key below null instead of failing
  // on the read.
  const address = (fields.AddressObjUsed ?? {}) as Record<string, unknown>;
  const school = idOf(fields.SchoolObjUsed);
  // The one field `RoleHouseRange` feeds three keys: 1 sets `isUnion`, true sets `isStoreGroup`
  // and 2 sets `isStoreMaintain`. The comparisons are strict because 1 and true mean different
  // things. `TagFilter` is tested against undefined alone, so tag 0 is sent as [0], and clearing
  // the filter has to leave undefined, not null.
  return {
    size: fields.PageSize,
    searchText: fields.SearchTextUsed,
    cityAreaId: fields.CityAreaIdUsed,
    tradeAreaId: fields.TradeAreaIdUsed,
    roleType: fields.Role,
    ...boundsOf(fields),
    decorationState: orNull(fields.DecorateTypeFilter),
    viewOutSide: orNull(fields.ViewOutSideFilter),
    sourceStatus: orNull(fields.SourceStatus),
    houseStatus: orNull(fields.HouseStatus),
    ...surveyOf(fields.SurveyStatusFilter),
    ...followOf(fields.FollowHouseTypeFilter),
    tags: fields.TagFilter === undefined ? null : [fields.TagFilter],
    orderBy: orderOf(fields),
    estateId: fields.EstateID,
    isUnion: fields.RoleHouseRange === 1 ? 1 : false,
    isStoreGroup: fields.RoleHouseRange === true ? true : null,
    isStoreMaintain: fields.RoleHouseRange === 2,
    tagId: orNull(idOf(fields.FeatureLabel)),
    subwayLineName: metroOf(fields.MetroLineNameUsed),
    subwaySiteName: metroOf(fields.MetroSiteNameUsed),
    blockId: orNull(address.blockId),
    blockIndex: orNull(address.blockIndex),
    cellId: orNull(address.cellId),
    floor: orNull(address.floor),
    doorId: orNull(address.doorId),
    doorNumber: orNull(address.doorNo),
    ...(kind === 0
      ? { usage: fields.HousingUse, schoolIds: school === undefined ? null : [school] }
      : { rentType: fields.RentType }),
  };
}

/**
 * An empty selection must not be sent as an empty list here, so [] and undefined both give null.
 */
const tagsOf = (tags: unknown) => ((tags as unknown[] | undefined)?.length ? tags : null);

/** What the new-home list of the house tab asks for. */
export const newHouseListQuery = (fields: FilterFields) => ({
  size: fields.PageSize,
  searchText: fields.SearchTextUsed,
  cityAreaId: fields.CityAreaIdUsed,
  tradeAreaId: fields.TradeAreaIdUsed,
  priceStart: fields.PriceStartFilter,
  priceEnd: fields.PriceEndFilter,
  ...(isSet(fields.RoomStart) ? { room: String(fields.RoomStart) } : {}),
  viewOutSide: orNull(fields.ViewOutSideFilter),
  sourceStatus: orNull(fields.SourceStatus),
  orderBy: orderOf(fields),
  tagType: tagsOf(fields.TagType),
  isShowOutSide: fields.ShowOutside,
  attentionStatus: fields.FollowStatus ? 1 : null,
  newHouseLevelId: fields.EstateLevel,
  directIssue: fields.DirectSigning,
});

/** What the results of a keyword search ask for: a community or a keyword, never both. */
export function searchHouseQuery(fields: FilterFields, searchText: string, kind: 1 | 2) {
  // The search sends no floor bounds; naming them here keeps them out of the rest that is spread
  // below.
  const { floorStart: _from, floorEnd: _to, ...bounds } = boundsOf(fields);
  // Place fields are read without the `Used` suffix of the tab's lists. `RoleHouseRange` goes into
  // `isStoreGroup` unchanged, with false when absent, which matches the neutral value of the
  // search panels. A set `EstateID` replaces the keyword: 'e' with '湖' sends `estateId` and no
  // `searchText`.
  return {
    size: fields.PageSize ?? 10,
    cityAreaId: fields.CityAreaId,
    tradeAreaId: fields.TradeAreaId,
    roleType: fields.Role,
    ...bounds,
    sourceStatus: fields.SourceStatus ?? 0,
    decorationState: orNull(fields.DecorateTypeFilter),
    viewOutSide: orNull(fields.ViewOutSideFilter),
    ...surveyOf(fields.SurveyStatusFilter),
    ...followOf(fields.FollowHouseTypeFilter),
    tags: isSet(fields.TagFilter) ? [fields.TagFilter] : null,
    orderBy: orderOf(fields),
    isStoreGroup: fields.RoleHouseRange ?? false,
    tagId: orNull(idOf(fields.FeatureLabel)),
    ...(isSet(fields.EstateID) ? { estateId: fields.EstateID } : { searchText }),
    ...(kind === 2 ? { rentType: fields.RentType } : {}),
  };
}

/** The same for new homes, which know no communities. */
export const searchNewHouseQuery = (fields: FilterFields, searchText: string) => ({
  ...newHouseListQuery({ ...fields, CityAreaIdUsed: fields.CityAreaId, TradeAreaIdUsed: fields.TradeAreaId }),
  size: fields.PageSize ?? 10,
  searchText,
  houseId: fields.HouseId,
});

/**
 * Stricter than `isSet`: the number 0 and false count as no choice too. The text '0' still passes,
 * so a typed lower bound of '0' is sent.
 */
const isChosen = (value: unknown) => isSet(value) && value !== 0 && value !== false;
/**
 * Gives an object to spread, so that an unchosen filter leaves no key at all.
 */
const whenChosen = (name: string, value: unknown) => (isChosen(value) ? { [name]: value } : {});
/**
 * For filters where 0 or false is a real choice, such as decoration 0, which `whenChosen` would
 * drop.
 */
const whenPresent = (name: string, value: unknown) => (value === undefined || value === null ? {} : { [name]: value });

/**
 * Shared by the map's list and its markers, so a change here affects both. The role and the source
 * status are left to the callers, which send them differently.
 */
function mapHouseFields(fields: FilterFields, kind: 0 | 1) {
  const { floorStart: _from, floorEnd: _to, ...bounds } = boundsOf(fields);
  const follow = fields.FollowHouseTypeFilter;
  // Most filters vanish when unset, but `rentType` stays as null. Tags and the survey apply to
  // kind 0 alone. With bounds '0' and '200' both prices are sent, while empty area bounds leave no
  // keys.
  return {
    ...whenPresent('viewOutSide', fields.ViewOutSideFilter),
    ...(isChosen(follow) ? followOf(follow) : {}),
    ...Object.fromEntries(Object.entries(bounds).filter(([, bound]) => isChosen(bound))),
    ...whenChosen('estateId', fields.EstateID),
    ...whenPresent('decorationState', fields.DecorateTypeFilter),
    rentType: orNull(fields.RentType),
    ...(kind === 0 && fields.TagFilter !== undefined ? { tags: [fields.TagFilter] } : {}),
    ...(kind === 0 ? whenPresent('hasSurveyClaim', fields.SurveyStatusFilter) : {}),
  };
}

function mapProjectFields(fields: FilterFields) {
  // Holds just the ends that were chosen: a start of '100' with an open end gives { start: '100'
  // }.
  const range = {
    ...whenChosen('start', fields.PriceStartFilter),
    ...whenChosen('end', fields.PriceEndFilter),
  };
  // Without a price the key stays and holds null, not a list with an empty range. `tagType` passes
  // through as it is, so [] remains [], unlike in `newHouseListQuery`.
  return {
    ...(fields.FollowStatus === true ? { attentionType: 1 } : {}),
    ...whenChosen('houseId', fields.HouseId),
    salePriceRangeList: Object.keys(range).length ? [range] : null,
    ...(isChosen(fields.RoomStart) ? { roomList: [String(fields.RoomStart)] } : {}),
    tagType: fields.TagType,
    ...whenChosen('newHouseLevelId', fields.EstateLevel),
    ...whenPresent('directIssue', fields.DirectSigning),
  };
}

/** What the list in the sheet over the map asks for. */
export const mapListQuery = (fields: FilterFields, kind: number) => ({
  size: fields.PageSize,
  sourceStatus: orNull(fields.SourceStatus),
  ...(kind === 0 || kind === 1
    ? { ...mapHouseFields(fields, kind), roleType: fields.Role ?? '' }
    : { ...mapProjectFields(fields), viewOutSide: fields.ShowOutside }),
});

/** The filters in the search of the map's markers, which counts houses of every status. */
export const getFilterRequestPara = (kind: number, fields: FilterFields) => ({
  sourceStatus: 0,
  ...(kind === 0 || kind === 1
    ? { ...mapHouseFields(fields, kind), roleType: isSet(fields.Role) ? Number(fields.Role) : '' }
    : { ...mapProjectFields(fields), isShowOutSide: fields.ShowOutside }),
});
