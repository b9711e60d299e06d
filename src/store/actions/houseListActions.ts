import { Toast } from '@/component/PQComponent/Toast';
import { AppStorage } from '@/core/AppStorage';
import { actionTypes } from '@/core/actionTypes';
import { setPointParams } from '@/core/analytics';
import type { Authenticate } from '@/core/api/Authenticate';
import { BURIED_API } from '@/core/BURIED_API';
import { houseListQuery, newHouseListQuery } from '@/core/houseFilters/listQuery';
import { appliedOf, nothingPicked, picksOf } from '@/core/houseFilters/picks';
import { type FilterGroup, type FilterLists, houseTabFilters } from '@/core/houseFilters/sections';
import {
  fieldsUnder,
  HOUSE_KINDS,
  type HouseKind,
  kindAt,
  paraAt,
  paraOf,
  type ResPrefix,
  resAt,
} from '@/core/houseKinds';
import { slicePaging } from '@/core/paging/slicePaging';
import { baseApi } from '@/services/baseService';
import { estateApi } from '@/services/estateService';
import { houseApi } from '@/services/houseService';
import type { AsyncAction } from '../appStore';
import type { HouseParameters } from '../houseParameters';
import {
  areaWith,
  cityAreasOf,
  metroLinesOf,
  metroSitesOf,
  NO_STATION,
  tradeAreasOf,
  withNoCityArea,
} from '../regions';
import type { RootState } from '../rootReducer';
import { commonHouseLists } from '../slices/appReducer';
import { type HouseListAction, type HouseListState, initialHouseList } from '../slices/houseListReducer';

type Then = () => void;

const write = (tabString: string, paraType: string, paraValue: unknown): HouseListAction => ({
  type: actionTypes.HOUSE_LIST_CHANGE_PARA,
  tabString,
  paraType,
  paraValue,
});

/** Several fields of one prefix at once. */
const writeAll = (tabString: string, fields: object): HouseListAction => ({
  type: actionTypes.HOUSE_LIST_CHANGE_FIELDS,
  tabString,
  fields,
});

const sectionsOf = (tabIndex: number) => houseTabFilters[HOUSE_KINDS.indexOf(kindAt(tabIndex))];

/** Every choice that the panels and chips of the house tab know. */
export const houseTabLists = ({ app, houseList }: Pick<RootState, 'app' | 'houseList'>): FilterLists => ({
  ...commonHouseLists(app),
  roleHouseRangeData: houseList.roleHouseRangeData,
  newSourceLabelData: houseList.newSourceLabelData,
  newEstateLevel: houseList.newEstateLevel,
});

const paging = slicePaging<RootState, ResPrefix, object, { list: ResPrefix; query: object }>({
  read: ({ houseList }, list) => ({
    page: houseList[`${paraOf(list)}PageIndex`],
    rows: houseList[`${list}ListData`],
    refreshState: houseList[`${list}ListLoading`],
  }),
  parameters({ houseList }, list) {
    const fields = fieldsUnder(paraOf(list), houseList);
    if (list === 'newRes') return { list, query: newHouseListQuery(fields) };
    return { list, query: houseListQuery(fields, list === 'preOwnedRes' ? 0 : 1) };
  },
  request: ({ list, query }, page) => houseApi.getESHouseList({ ...query, page }, list),
  startRefresh: (list, { page, listLoading }): HouseListAction => ({
    type: actionTypes.HOUSE_LIST_START_REFRESH,
    paraString: paraOf(list),
    resString: list,
    listLoading,
    pageIndex: page,
  }),
  startLoad: (list, { page, listLoading }): HouseListAction => ({
    type: actionTypes.HOUSE_LIST_START_LOAD,
    paraString: paraOf(list),
    resString: list,
    listLoading,
    pageIndex: page,
  }),
  success: (tabString, loaded): HouseListAction => ({
    type: actionTypes.HOUSE_LIST_GET_SUCCESS,
    tabString,
    ...loaded,
  }),
  fail: (tabString, listLoading): HouseListAction => ({
    type: actionTypes.HOUSE_LIST_GET_FAIL,
    tabString,
    listLoading,
  }),
});

const SEARCH_POINTS = [BURIED_API.PERLIST_JQSEARCH, BURIED_API.RENTLIST_JQSEARCH, BURIED_API.NEWLIST_JQSEARCH];
export const searchPointOf = (tabIndex: number) => SEARCH_POINTS[tabIndex] ?? BURIED_API.NEWLIST_JQSEARCH;

const namePaging = slicePaging<RootState, void, object, { size: number; estateName: string }>({
  read: ({ houseList }) => ({
    page: houseList.accurateSearchPage,
    rows: houseList.accurateSearchListData,
    refreshState: houseList.accurateSearchListLoading,
  }),
  parameters: ({ houseList }) => ({
    size: houseList.accurateSearchSize,
    estateName: houseList.accurateSearchText,
  }),
  request: (query, page) => estateApi.searchEstateName({ ...query, page }),
  startRefresh: (_, { page, listLoading }): HouseListAction => ({
    type: actionTypes.HOUSE_SEARCH_START_REFRESH,
    listLoading,
    pageIndex: page,
  }),
  startLoad: (_, { page, listLoading }): HouseListAction => ({
    type: actionTypes.HOUSE_SEARCH_START_LOAD,
    listLoading,
    pageIndex: page,
  }),
  success: (_, { listData, listLoading }): HouseListAction => ({
    type: actionTypes.HOUSE_SEARCH_GET_SUCCESS,
    listData,
    listLoading,
  }),
  fail: (_, listLoading): HouseListAction => ({ type: actionTypes.HOUSE_SEARCH_GET_FAIL, listLoading }),
});

/** First page of the search for a community by its name. */
const refreshHouseSearchList =
  (tabIndex: number): AsyncAction =>
  async (dispatch) => {
    if (await dispatch(namePaging.refresh())) setPointParams({ action: searchPointOf(tabIndex) });
  };

/** Writes a field of one tab; `then` finds it written. */
const houseListChangePara =
  <Field extends keyof HouseParameters>(
    field: Field,
    value: HouseParameters[Field],
    tabIndex: number,
    then?: Then,
  ): AsyncAction<void> =>
  (dispatch) => {
    dispatch(houseListChangeFilter(field, value, tabIndex));
    then?.();
  };

/** The same for panels and chips, which hold the field's name as data. */
const houseListChangeFilter = (field: string, value: unknown, tabIndex: number) =>
  write(paraAt(tabIndex), field, value);

/** Writes the field of exactly this name. */
const houseSearchChangePara =
  <Field extends keyof HouseListState>(field: Field, value: HouseListState[Field], then?: Then): AsyncAction<void> =>
  (dispatch) => {
    dispatch(write('', field, value));
    then?.();
  };

/** Nothing chosen in the tab's panel; what applies stays. */
const houseListResetFilter =
  (tabIndex: number): AsyncAction<void> =>
  (dispatch) => {
    dispatch(proofAction(tabIndex, nothingPicked(sectionsOf(tabIndex))));
  };

const proofAction = (tabIndex: number, picks: Record<string, unknown>): HouseListAction => ({
  ...picks,
  type: actionTypes.HOUSE_LISE_PROOF_FILTER_INDEX,
  tabString: paraAt(tabIndex),
});

/** An opened panel shows what the list uses now. */
const proofFilterIndex =
  (tabIndex: number): AsyncAction<void> =>
  (dispatch, getState) => {
    const sections = sectionsOf(tabIndex);
    const fields = fieldsUnder(paraAt(tabIndex), getState().houseList);
    dispatch(proofAction(tabIndex, picksOf(sections, fields, houseTabLists(getState()))));
  };

/** Applies what the tab's panel holds. */
const applyHouseListFilter =
  (tabIndex: number): AsyncAction<void> =>
  (dispatch, getState) => {
    const sections = sectionsOf(tabIndex);
    const fields = fieldsUnder(paraAt(tabIndex), getState().houseList);
    dispatch(writeAll(paraAt(tabIndex), appliedOf(sections, fields, houseTabLists(getState()))));
  };

const NO_SEARCH = {
  SearchText: '',
  SearchTextUsed: '',
  SchoolObj: {},
  SchoolObjUsed: {},
  CityAreaId: '',
  CityAreaIdUsed: '',
  TradeAreaId: '',
  TradeAreaIdUsed: '',
  MetroLineName: '',
  MetroLineNameUsed: '',
  MetroSiteName: '',
  MetroSiteNameUsed: '',
  OrderByType: undefined,
};

/** Takes off everything that the tab shows as a chip. */
const resetSearchFilter =
  (tabIndex: number, then?: Then): AsyncAction<void> =>
  (dispatch) => {
    const sections = sectionsOf(tabIndex);
    dispatch(writeAll(paraAt(tabIndex), { ...NO_SEARCH, ...appliedOf(sections, {}, {}) }));
    then?.();
  };

/** Leaves the chosen community and its building. */
const houseSearchResetFilter =
  (kind: HouseKind, then?: Then): AsyncAction<void> =>
  (dispatch) => {
    const noEstate = { EstateID: '', EstateName: '', EstateCountryName: '', EstateTradeName: '' };
    dispatch(writeAll(`${kind}Para`, { ...noEstate, AddressObj: {}, AddressObjUsed: {} }));
    dispatch(writeAll(kind, { BlockList: [], FloorList: [], SearchBlockModalVisible: false }));
    then?.();
  };

const houseListResetState = () => writeAll('', initialHouseList);

const houseSearchResetState = () => {
  const search = Object.entries(initialHouseList).filter(([key]) => key.startsWith('accurateSearch'));
  return writeAll('', Object.fromEntries(search));
};

const loadCityAreas = async (): Promise<HouseListState['cityAreaTrade']> =>
  cityAreasOf(await baseApi.getAreaAndTrade(String(AppStorage.get('regionCode'))));

/** The city's districts, asked for once. */
const getRegionData = (): AsyncAction => async (dispatch, getState) => {
  let { cityAreaTrade } = getState().houseList;
  if (!cityAreaTrade.length) {
    cityAreaTrade = await loadCityAreas();
    dispatch<HouseListAction>({ type: actionTypes.REGION_SAVE_CITY_AREA_TRADE, cityAreaTrade });
  }
  dispatch<HouseListAction>({ type: actionTypes.REGION_SAVE_CITY_AREA, cityArea: withNoCityArea(cityAreaTrade) });
};

const getTradeArea =
  (areaId: string | number = '', areaName = '不限'): AsyncAction<void> =>
  (dispatch, getState) => {
    const tradeArea = tradeAreasOf(getState().houseList.cityAreaTrade, areaId, areaName);
    dispatch<HouseListAction>({ type: actionTypes.REGION_SAVE_TRADE_AREA, tradeArea });
  };

const getMetroLineList = (): AsyncAction => async (dispatch) => {
  const { subwayLineNames } = await baseApi.getMetroLineList();
  dispatch<HouseListAction>({
    type: actionTypes.METRO_LINE_AND_SITE_DATA,
    paraType: 'metroLine',
    lineOrSiteData: metroLinesOf(subwayLineNames),
  });
};

const saveSites = (lineOrSiteData: HouseListState['metroSiteData']): HouseListAction => ({
  type: actionTypes.METRO_LINE_AND_SITE_DATA,
  paraType: 'metroSite',
  lineOrSiteData,
});

let lineAskedFor = '';

/** Stations of a line; a late answer for a line that is no longer browsed is dropped. */
const getMetroSiteList =
  (line: string): AsyncAction =>
  async (dispatch) => {
    lineAskedFor = line;
    if (!line || line === '不限') return void dispatch(saveSites([NO_STATION]));
    const sites = await baseApi.getMetroSiteList(line);
    if (lineAskedFor === line) dispatch(saveSites(metroSitesOf(sites)));
  };

/** An opened region panel shows the place that applies. */
const proofAreaIndex =
  (tabIndex: number): AsyncAction<void> =>
  (dispatch, getState) => {
    const { houseList } = getState();
    const prefix = paraAt(tabIndex);
    const areaId = houseList[`${prefix}CityAreaIdUsed`];
    const line = houseList[`${prefix}MetroLineNameUsed`] || '不限';
    dispatch(getTradeArea(areaId, areaWith(houseList.cityAreaTrade, areaId)?.name ?? '不限'));
    dispatch(
      writeAll(prefix, {
        CityAreaId: areaId,
        TradeAreaId: houseList[`${prefix}TradeAreaIdUsed`],
        MetroLineName: line,
        MetroSiteName: houseList[`${prefix}MetroSiteNameUsed`] || '不限',
      }),
    );
    dispatch(getMetroSiteList(line)).catch(() => {});
  };

/** The ranges of roles that the user may choose among. */
const getHouseUnionStatus = (): AsyncAction => async (dispatch) => {
  const isInGroup = AppStorage.get('Authenticate')?.Thisgroup;
  const hasUnion = await houseApi.getHouseUnionStatus('house_union');
  const hasMaintained = await houseApi.getHouseUnionStatus('store_maintain_estate');
  const value = [
    { name: '不限', value: null },
    ...(isInGroup ? [{ name: '本组角色房源', value: true }] : []),
    ...(hasUnion ? [{ name: '房源联卖', value: 1 }] : []),
    ...(hasMaintained ? [{ name: '维护盘房源', value: 2 }] : []),
  ];
  dispatch<HouseListAction>({
    type: actionTypes.GET_FILTER_CONTENT,
    tabString: '',
    paraType: 'roleHouseRangeData',
    paraValue: { name: 'roleHouseRange', nameCN: '范围', value },
  });
};

/** A list of choices that belongs to one kind: "SourceLabelData" of new homes is `newSourceLabelData`. */
const getFilterContent = (paraType: string, paraValue: FilterGroup, tabIndex: number): HouseListAction => ({
  type: actionTypes.GET_FILTER_CONTENT,
  tabString: kindAt(tabIndex),
  paraType,
  paraValue,
});

const isChosen = (state: RootState, tabIndex: number, estateId: string) =>
  state.houseList[`${paraAt(tabIndex)}EstateID`] === estateId;

/** Price and follow mark of the chosen community. */
const getEstateAveragePrice =
  (tabIndex: number, estateId: string): AsyncAction =>
  async (dispatch, getState) => {
    const estate = await estateApi.getEstateDetails(estateId);
    if (!isChosen(getState(), tabIndex, estateId)) return;
    const prices = [estate.tradeAveragePrice, estate.rentAveragePrice];
    dispatch<HouseListAction>({
      type: actionTypes.HOUSE_SAVE_AVERAGE_PRICE,
      tabString: resAt(tabIndex),
      estateAveragePrice: prices[tabIndex] ?? null,
      hasFollowEstate: estate.hasFollowEstate,
    });
  };

const onFollowHouseEstate =
  (tabIndex: number, estateId: string, isFollowed: boolean): AsyncAction =>
  async (dispatch, getState) => {
    await houseApi.followHouseEstate(estateId, !isFollowed);
    if (isChosen(getState(), tabIndex, estateId)) {
      const tabString = resAt(tabIndex);
      dispatch<HouseListAction>({
        type: actionTypes.HOUSE_SAVE_AVERAGE_PRICE,
        tabString,
        estateAveragePrice: getState().houseList[`${tabString}EstateAveragePrice`],
        hasFollowEstate: !isFollowed,
      });
    }
    Toast.show(isFollowed ? '已取消关注' : '关注小区成功');
    setPointParams({ action: tabIndex === 0 ? BURIED_API.PERLIST_FOLLOW : BURIED_API.RENTLIST_FOLLOW });
  };

const getHouseBlock =
  (tabIndex: number, estateId: string): AsyncAction =>
  async (dispatch, getState) => {
    const blocks = await estateApi.getEstateBlock(estateId);
    if (isChosen(getState(), tabIndex, estateId)) dispatch(write(kindAt(tabIndex), 'BlockList', blocks));
  };

const getEstateFloor =
  (tabIndex: number, estateId: string, blockId: string | null = null): AsyncAction =>
  async (dispatch) => {
    const tabString = kindAt(tabIndex);
    dispatch(write(tabString, 'FloorListLoading', true));
    const floors = await estateApi.getEstateFloor({ estateId, blockId }).catch(() => null);
    dispatch<HouseListAction>({
      type: actionTypes.HOUSE_SAVE_FLOOR_LIST,
      tabString,
      floorList: (floors ?? []).map((floor) => ({ id: floor, name: `${floor}层` })),
      floorListLoading: false,
    });
  };

/** The house tab: its lists, their filters and the words these are chosen from. */
export const houseListActions = {
  refreshHouseList: (list: ResPrefix) => paging.refresh(list),
  loadHouseList: (list: ResPrefix) => paging.loadNext(list),
  refreshHouseSearchList,
  loadHouseSearchList: () => namePaging.loadNext(),
  houseListChangePara,
  houseListChangeFilter,
  houseSearchChangePara,
  houseListSwitchTab: (tabIndex: number) => write('', 'tabIndex', tabIndex),
  houseListAuthenticate: (authenticate: Authenticate) => write('', 'Authenticate', authenticate),
  houseListResetFilter,
  resetSearchFilter,
  houseSearchResetFilter,
  houseListResetState,
  houseSearchResetState,
  proofFilterIndex,
  applyHouseListFilter,
  proofAreaIndex,
  getRegionData,
  getTradeArea,
  getMetroLineList,
  getMetroSiteList,
  getHouseUnionStatus,
  getFilterContent,
  getEstateAveragePrice,
  onFollowHouseEstate,
  getHouseBlock,
  getEstateFloor,
  getFeatureLabelList: houseApi.getFeatureLabelList,
};
