/*
 * Loads the places that the region panel offers, districts with their trade areas and metro lines
 * with their stations, and saves them in the customer list's state. Districts are fetched once and
 * reused; the trade areas of a district are then worked out from them without a request, so the
 * districts have to be loaded before. Stations are requested per line. When the panel opens,
 * proofCustomerAreaIndex puts the applied place back into the panel's fields and renews the
 * dependent lists.
 */
import { actionTypes } from '@/core/actionTypes';
import { baseApi } from '@/services/baseService';
import type { AppDispatch, AsyncAction } from '../appStore';
import {
  areaWith,
  loadCityAreas,
  metroLinesOf,
  metroSitesOf,
  NO_STATION,
  tradeAreasOf,
  withNoCityArea,
} from '../regions';
import type { CustomerListAction, CustomerListState } from '../slices/customerListReducer';

/** The city's districts with their trade areas. */
async function getAreaAndTrade(dispatch: AppDispatch) {
  // The areas are returned as well as saved, so a caller can go on with them without reading the
  // state again.
  const cityAreaTrade = await loadCityAreas();
  dispatch<CustomerListAction>({ type: actionTypes.CUSTOMER_REGION_SAVE_CITY_AREA_TRADE, cityAreaTrade });
  return cityAreaTrade;
}

const getCustomerRegionData = (): AsyncAction => async (dispatch, getState) => {
  const known = getState().customerList.cityAreaTrade;
  // An empty list counts as not loaded and is requested again.
  const areas = known.length ? known : await getAreaAndTrade(dispatch);
  const cityArea = withNoCityArea(areas);
  dispatch<CustomerListAction>({ type: actionTypes.CUSTOMER_REGION_SAVE_CITY_AREA, cityArea });
};

/**
 * Called without arguments it stands for no particular district.
 */
const getCustomerTradeArea =
  (areaId: string | number = '', areaName = '不限'): AsyncAction<void> =>
  (dispatch, getState) => {
    const tradeArea = tradeAreasOf(getState().customerList.cityAreaTrade, areaId, areaName);
    dispatch<CustomerListAction>({ type: actionTypes.CUSTOMER_REGION_SAVE_TRADE_AREA, tradeArea });
  };

const saveMetro = (
  paraType: 'metroLine' | 'metroSite',
  lineOrSiteData: CustomerListState['metroLineData'],
): CustomerListAction => ({ type: actionTypes.CUSTOMER_METRO_LINE_AND_SITE_DATA, paraType, lineOrSiteData });

const getCustomerMetroLineList = (): AsyncAction => async (dispatch) => {
  const reply = await baseApi.getMetroLineList();
  // Without a reply the lines already held stay.
  if (reply) dispatch(saveMetro('metroLine', metroLinesOf(reply.subwayLineNames)));
};

const getCustomerMetroSiteList =
  (line: string): AsyncAction =>
  async (dispatch) => {
    // This word means that no line is chosen, so no request is made and the single entry for no
    // station is offered. The void drops the result of dispatch, as the action promises none.
    if (line === '不限') return void dispatch(saveMetro('metroSite', [NO_STATION]));
    const sites = await baseApi.getMetroSiteList(line);
    if (sites) dispatch(saveMetro('metroSite', metroSitesOf(sites)));
  };

/** An opened region panel shows the place that applies. */
const proofCustomerAreaIndex = (): AsyncAction<void> => (dispatch, getState) => {
  // Taking out cityAreaTrade leaves the rest of the state in used, from which the fields ending in
  // Used are read: these are the applied values, as opposed to the picked ones written below.
  const { cityAreaTrade, ...used } = getState().customerList;
  const metroLineName = used.metroLineNameUsed || '不限';
  const areaName = areaWith(cityAreaTrade, used.cityAreaIdUsed)?.name ?? '不限';
  dispatch(getCustomerTradeArea(used.cityAreaIdUsed, areaName));
  dispatch<CustomerListAction>({
    type: actionTypes.CUSTOMER_LIST_CHANGE_FIELDS,
    tabString: '',
    fields: {
      cityAreaId: used.cityAreaIdUsed,
      tradeAreaId: used.tradeAreaIdUsed,
      metroLineName,
      metroSiteName: used.metroSiteNameUsed || '不限',
    },
  });
  // The stations arrive later and are not waited for; the panel's fields are already written. The
  // catch keeps a failed request from becoming an unhandled rejection.
  dispatch(getCustomerMetroSiteList(metroLineName)).catch(() => {});
};

/** The places that the customer tab's region panel offers. */
export const customerListRegions = {
  getAreaAndTrade,
  getCustomerRegionData,
  getCustomerTradeArea,
  getCustomerMetroLineList,
  getCustomerMetroSiteList,
  proofCustomerAreaIndex,
};
