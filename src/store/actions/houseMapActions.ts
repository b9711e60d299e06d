/*
 * Builds the store actions behind a map search for houses: a paged list for each kind of house,
 * the filter panel of that kind, and a region panel with areas and metro lines. Data of one kind
 * sits in `houseMap` under field names made from the prefixes `paraAt(kind)` and `resAt(kind)`, so
 * an action carries a prefix and the reducer needs no kind number. What a panel shows and what the
 * search applies are stored apart: the proof actions copy the applied values into the panel, and
 * `applyHouseMapFilter` goes the other way. A trade area list can be built only once
 * `cityAreaTrade` has been loaded.
 */
import { actionTypes } from '@/core/actionTypes';
import { mapListQuery } from '@/core/houseFilters/listQuery';
import { appliedOf, picksOf } from '@/core/houseFilters/picks';
import { type FilterLists, mapFilters } from '@/core/houseFilters/sections';
import { fieldsUnder, HOUSE_KINDS, kindAt, paraAt, resAt } from '@/core/houseKinds';
import { slicePaging } from '@/core/paging/slicePaging';
import { isSameId } from '@/core/utils/isSameId';
import { baseApi } from '@/services/baseService';
import { houseApi } from '@/services/houseService';
import type { AsyncAction } from '../appStore';
import { areaWith, loadCityAreas, withNoCityArea } from '../regions';
import type { RootState } from '../rootReducer';
import { commonHouseLists } from '../slices/appReducer';
import type { HouseMapAction, HouseMapState, MapMetroLine, MapPlace } from '../slices/houseMapReducer';

type Id = string | number;

/**
 * `mapFilters` is read by the position of the kind's name in `HOUSE_KINDS`, so both must keep the
 * same order.
 */
const sectionsOf = (kind: number) => mapFilters[HOUSE_KINDS.indexOf(kindAt(kind))];

/** Every choice that the map's filter panels know. */
export const mapLists = ({ app, houseList }: Pick<RootState, 'app' | 'houseList'>): FilterLists => ({
  ...commonHouseLists(app),
  newSourceLabelData: houseList.newSourceLabelData,
  newEstateLevel: houseList.newEstateLevel,
});

/**
 * One pager serves all kinds, with the kind number as its key. The callbacks below tell it where
 * that kind's page, rows and loading state are kept, and which actions write them.
 */
const paging = slicePaging<RootState, number, object, { kind: number; query: object }>({
  read: ({ houseMap }, kind) => ({
    page: houseMap[`${paraAt(kind)}PageIndex`],
    rows: houseMap[`${resAt(kind)}ListData`],
    refreshState: houseMap[`${resAt(kind)}ListLoading`],
  }),
  // The query is built from the kind's own fields. The kind travels along because `request` gets
  // these parameters and a page, but no key.
  parameters: ({ houseMap }, kind) => ({
    kind,
    query: mapListQuery(fieldsUnder(paraAt(kind), houseMap), kind),
  }),
  // `page` comes after the spread, so the pager's page number wins over a `page` that the query
  // might hold.
  request: ({ kind, query }, page) => houseApi.getESHouseList({ ...query, page }, resAt(kind)),
  startRefresh: (kind, { page, listLoading }): HouseMapAction => ({
    type: actionTypes.MAP_START_REFRESH,
    paraString: paraAt(kind),
    resString: resAt(kind),
    listLoading,
    pageIndex: page,
  }),
  startLoad: (kind, { page, listLoading }): HouseMapAction => ({
    type: actionTypes.MAP_START_LOAD,
    paraString: paraAt(kind),
    resString: resAt(kind),
    listLoading,
    pageIndex: page,
  }),
  // The result actions name the list as `tabString`, where the start actions use `resString`; both
  // hold `resAt(kind)`. The start actions also need `paraString`, as the page index is stored
  // under that other prefix.
  success: (kind, loaded): HouseMapAction => ({
    type: actionTypes.MAP_GET_SUCCESS,
    tabString: resAt(kind),
    ...loaded,
  }),
  fail: (kind, listLoading): HouseMapAction => ({
    type: actionTypes.MAP_GET_FAIL,
    tabString: resAt(kind),
    listLoading,
  }),
});

const houseMapRefreshList =
  (kind: number, then?: () => void): AsyncAction =>
  async (dispatch) => {
    // `then` runs only when the refresh resolves to something truthy, so a caller can't count on
    // it being called.
    if (await dispatch(paging.refresh(kind))) then?.();
  };

/**
 * `Field` ties the value to the type of the named field, so a wrong pair fails to compile. The
 * per-kind filter action below takes any string and any value, and has no such check.
 */
const change = <Field extends keyof HouseMapState>(
  paraType: Field,
  paraValue: HouseMapState[Field],
): HouseMapAction => ({
  type: actionTypes.MAP_CHANGE_PARAMS,
  paraType,
  paraValue,
});

/** Writes a field that all kinds share. */
const houseMapChangeParams =
  <Field extends keyof HouseMapState>(
    field: Field,
    value: HouseMapState[Field],
    then?: () => void,
  ): AsyncAction<void> =>
  (dispatch) => {
    // The store is written before `then` runs, so the callback can already read the new value.
    dispatch(change(field, value));
    then?.();
  };

const houseMapChangeFilter = (paraType: string, paraValue: unknown, kind: number): HouseMapAction => ({
  type: actionTypes.MAP_CHANGE_PARA,
  tabString: paraAt(kind),
  paraType,
  paraValue,
});

const houseMapChangePara =
  (paraType: string, paraValue: unknown, kind: number, then?: () => void): AsyncAction<void> =>
  (dispatch) => {
    dispatch(houseMapChangeFilter(paraType, paraValue, kind));
    then?.();
  };

/**
 * The position is the kind number: 0 resets the preowned filter, 1 the rent filter, 2 the new one.
 * Changing the order would reset another kind's filter.
 */
const RESETS = [
  actionTypes.MAP_RESET_PREOWNED_FILTER,
  actionTypes.MAP_RESET_RENT_FILTER,
  actionTypes.MAP_RESET_NEW_FILTER,
];

const houseMapResetFilter =
  (kind: number): AsyncAction<void> =>
  (dispatch) => {
    // A kind outside 0 to 2 finds no type here, and nothing is dispatched.
    const type = RESETS[kind];
    if (type) dispatch<HouseMapAction>({ type });
  };

/** An opened panel shows what applies now. */
const houseMapProofFilterIndex =
  (kind: number): AsyncAction<void> =>
  (dispatch, getState) => {
    const fields: Record<string, unknown> = fieldsUnder(paraAt(kind), getState().houseMap);
    // These two are taken out of the picks because the action carries them under other names,
    // `RentType` and `EstateLevel`.
    const { RentTypeIndex, EstateLevelIndex, ...picks } = picksOf(sectionsOf(kind), fields, mapLists(getState()));
    // The room range is copied straight from the stored fields, and for new houses only; for other
    // kinds the action has no such keys.
    const rooms = kindAt(kind) === 'new' ? { RoomStart: fields.RoomStart, RoomEnd: fields.RoomEnd } : {};
    // `type` and `tabString` stand last, so no pick of the same name can replace them.
    dispatch<HouseMapAction>({
      ...picks,
      ...rooms,
      RentType: RentTypeIndex,
      EstateLevel: EstateLevelIndex,
      type: actionTypes.MAP_PROOF_FILTER_INDEX,
      tabString: paraAt(kind),
    });
  };

/** Applies what the kind's panel holds. */
const applyHouseMapFilter =
  (kind: number): AsyncAction<void> =>
  (dispatch, getState) => {
    const fields = fieldsUnder(paraAt(kind), getState().houseMap);
    const applied = appliedOf(sectionsOf(kind), fields, mapLists(getState()));
    // All values come from one reading of the state, before the first dispatch. Each field is then
    // written by an action of its own, so subscribers may see a filter that is half applied;
    // refresh the list after this action, not during it.
    for (const [field, value] of Object.entries(applied)) dispatch(houseMapChangeFilter(field, value, kind));
  };

const getHouseMapAreaAndTrade = (): AsyncAction => async (dispatch) => {
  // If the load fails, neither list is touched, as both dispatches wait for it.
  const areas = await loadCityAreas();
  dispatch(change('cityAreaTrade', areas));
  dispatch(change('cityArea', withNoCityArea(areas)));
};

/**
 * The entry for "no limit" at the head of a line's stations; its empty id marks that no station is
 * chosen.
 */
const noStation = (parentName: string): MapPlace => ({ id: '', name: '不限', parentName });

const getHouseMapMetroLineList = (): AsyncAction => async (dispatch) => {
  // A missing reply counts as an empty list, which leaves just the "no limit" line.
  const { subwayLineNames = [] } = (await baseApi.getMetroLineList()) ?? {};
  // The id is the position in the reply: the first line gets 0, the second 1. Since 0 is a real
  // line, test for the empty id `''` and not for a falsy one.
  const lines: MapMetroLine[] = subwayLineNames.map((name, id) => ({ id, name, children: [noStation(name)] }));
  dispatch(change('metroLineList', [{ id: '', name: '不限', children: [noStation('不限')] }, ...lines]));
};

/** Loads the stations of a line into the list of lines. */
const getHouseMapMetroSiteListInterface =
  (line: string): AsyncAction =>
  async (dispatch, getState) => {
    const sites = await baseApi.getMetroSiteList(line);
    const stations = (sites ?? []).map((site) => ({
      id: site.subwaySiteId,
      name: site.subwaySiteName,
      parentName: line,
      latitude: site.gcjLatitude,
      longitude: site.gcjLongitude,
    }));
    // The lines are read after the request, so stations loaded for another line in the meantime
    // are kept. The match is by name; an unknown name changes no line.
    const lines = getState().houseMap.metroLineList.map((each) =>
      each.name === line ? { ...each, children: [noStation(line), ...stations] } : each,
    );
    dispatch(change('metroLineList', lines));
  };

/**
 * Puts an entry for the whole area before its trade areas. That entry takes the area's
 * coordinates, or empty strings when the id is not found, in which case it is also the only one.
 */
const tradePlaces = ({ cityAreaTrade }: HouseMapState, areaId: Id, parentName: string): MapPlace[] => {
  const area = areaWith(cityAreaTrade, areaId);
  const whole = { id: '', name: '不限', latitude: area?.latitude ?? '', longitude: area?.longitude ?? '' };
  return [whole, ...(area?.children ?? [])].map((place) => ({ ...place, parentName }));
};

const getHouseMapTradeArea =
  (areaId: Id = '', areaName = '不限'): AsyncAction<void> =>
  (dispatch, getState) => {
    dispatch(change('tradeArea', tradePlaces(getState().houseMap, areaId, areaName)));
  };

/** An opened region panel shows the place that applies. */
const houseMapProofAreaIndex = (): AsyncAction<void> => (dispatch, getState) => {
  const { houseMap } = getState();
  dispatch(change('screenType', houseMap.screenTypeUsed));
  // Screen type 1 is the metro. Its branch returns early and leaves the area fields of the panel
  // as they were.
  if (houseMap.screenTypeUsed === 1) {
    dispatch(change('metroLineId', houseMap.metroLineIdUsed));
    dispatch(change('screenMetroSiteId', houseMap.screenMetroSiteUsed));
    return;
  }
  const areaId = houseMap.screenCityAreaIdUsed;
  dispatch(change('screenCityAreaId', areaId));
  dispatch(change('screenTradeId', houseMap.screenTradeIdUsed));
  const name = houseMap.cityArea.find((area) => isSameId(area.id, areaId))?.name ?? '';
  // The trade areas must be rebuilt for the applied area, because the panel may have been left on
  // another one.
  dispatch(change('tradeArea', tradePlaces(houseMap, areaId, name)));
};

/** The map search: its region panel, its filters and the list in the sheet. */
export const houseMapActions = {
  getHouseMapAreaAndTrade,
  getHouseMapMetroLineList,
  getHouseMapMetroSiteListInterface,
  getHouseMapTradeArea,
  houseMapChangeFilter,
  houseMapChangePara,
  houseMapChangeParams,
  houseMapLoadList: (kind: number) => paging.loadNext(kind),
  houseMapCatchUp: (kind: number) => paging.catchUp(kind),
  houseMapProofAreaIndex,
  houseMapProofFilterIndex,
  applyHouseMapFilter,
  houseMapRefreshList,
  houseMapResetFilter,
  houseMapResetState: (): HouseMapAction => ({ type: actionTypes.MAP_RESET_STATE }),
};
