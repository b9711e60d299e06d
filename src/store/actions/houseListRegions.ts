/*
 * Fills the region panel of the house tab with districts, trade areas, metro lines and stations.
 * Districts arrive together with their trade areas, so `getTradeArea` works on what
 * `getRegionData` has stored and asks the server nothing. Stations are fetched line by line.
 * `proofAreaIndex` brings the panel back to the place that applies, by copying the `Used` fields
 * over the drafts and offering the matching areas and stations.
 */
import { actionTypes } from '@/core/actionTypes';
import { paraAt } from '@/core/houseKinds';
import { baseApi } from '@/services/baseService';
import type { AsyncAction } from '../appStore';
import {
  areaWith,
  loadCityAreas,
  metroLinesOf,
  metroSitesOf,
  NO_STATION,
  tradeAreasOf,
  withNoCityArea,
} from '../regions';
import type { HouseListAction, HouseListState } from '../slices/houseListReducer';
import { writeFields } from './houseListFields';

/** The city's districts, asked for once. */
const getRegionData = (): AsyncAction => async (dispatch, getState) => {
  let { cityAreaTrade } = getState().houseList;
  // An empty list counts as not loaded, so after an empty answer the next call asks again. If the
  // request rejects, neither list is written.
  if (!cityAreaTrade.length) {
    cityAreaTrade = await loadCityAreas();
    dispatch<HouseListAction>({ type: actionTypes.REGION_SAVE_CITY_AREA_TRADE, cityAreaTrade });
  }
  dispatch<HouseListAction>({ type: actionTypes.REGION_SAVE_CITY_AREA, cityArea: withNoCityArea(cityAreaTrade) });
};

/**
 * Called without arguments it stands for no particular district: an empty id under the name "不限".
 */
const getTradeArea =
  (areaId: string | number = '', areaName = '不限'): AsyncAction<void> =>
  (dispatch, getState) => {
    const tradeArea = tradeAreasOf(getState().houseList.cityAreaTrade, areaId, areaName);
    dispatch<HouseListAction>({ type: actionTypes.REGION_SAVE_TRADE_AREA, tradeArea });
  };

const getMetroLineList = (): AsyncAction => async (dispatch) => {
  const { subwayLineNames = [] } = (await baseApi.getMetroLineList()) ?? {};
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

/**
 * Shared by all tabs, as there is a single list of stations in the store.
 */
let lineAskedFor = '';

/** Stations of a line; a late answer for a line that is no longer browsed is dropped. */
const getMetroSiteList =
  (line: string): AsyncAction =>
  async (dispatch) => {
    // Set before the check for "不限", so leaving a line also makes its pending answer outdated. Set
    // any later, those stations could replace the single "不限" entry.
    lineAskedFor = line;
    if (!line || line === '不限') return void dispatch(saveSites([NO_STATION]));
    const sites = await baseApi.getMetroSiteList(line);
    if (lineAskedFor === line) dispatch(saveSites(metroSitesOf(sites ?? [])));
  };

/** An opened region panel shows the place that applies. */
const proofAreaIndex =
  (tabIndex: number): AsyncAction<void> =>
  (dispatch, getState) => {
    const { houseList } = getState();
    const prefix = paraAt(tabIndex);
    const areaId = houseList[`${prefix}CityAreaIdUsed`];
    // With no line applied this becomes "不限", for which `getMetroSiteList` offers one entry
    // without a request.
    const line = houseList[`${prefix}MetroLineNameUsed`] || '不限';
    // A district that is not among the loaded ones gets the name "不限", so the panel can open
    // before the districts are there.
    dispatch(getTradeArea(areaId, areaWith(houseList.cityAreaTrade, areaId)?.name ?? '不限'));
    dispatch(
      writeFields(prefix, {
        CityAreaId: areaId,
        TradeAreaId: houseList[`${prefix}TradeAreaIdUsed`],
        MetroLineName: line,
        MetroSiteName: houseList[`${prefix}MetroSiteNameUsed`] || '不限',
      }),
    );
    // Nobody waits for the stations, so a failed request is silenced here; otherwise it would
    // surface as an unhandled rejection.
    dispatch(getMetroSiteList(line)).catch(() => {});
  };

/** The places that the house tab's region panel offers. */
export const houseListRegions = {
  getRegionData,
  getTradeArea,
  getMetroLineList,
  getMetroSiteList,
  proofAreaIndex,
};
