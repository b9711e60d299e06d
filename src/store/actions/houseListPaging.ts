/*
 * Connects the paged lists in the `houseList` slice to `slicePaging`, once for the houses and once
 * for the search of communities by name. Each connection says where page, rows and refresh state
 * are read, which parameters the request takes, and which action reports each stage. The three
 * kinds of house share one connection and are told apart by their `Res` prefix. The exported
 * functions return actions that still have to be dispatched.
 */
import { actionTypes } from '@/core/actionTypes';
import { setPointParams } from '@/core/analytics';
import { BURIED_API } from '@/core/BURIED_API';
import { houseListQuery, newHouseListQuery } from '@/core/houseFilters/listQuery';
import { fieldsUnder, paraOf, type ResPrefix } from '@/core/houseKinds';
import { slicePaging } from '@/core/paging/slicePaging';
import { estateApi } from '@/services/estateService';
import { houseApi } from '@/services/houseService';
import type { AsyncAction } from '../appStore';
import type { RootState } from '../rootReducer';
import type { HouseListAction } from '../slices/houseListReducer';

const houses = slicePaging<RootState, ResPrefix, object, { list: ResPrefix; query: object }>({
  // The page number lives under the `Para` prefix, rows and refresh state under the `Res` one,
  // which is why `paraOf` translates between them here and in both start actions.
  read: ({ houseList }, list) => ({
    page: houseList[`${paraOf(list)}PageIndex`],
    rows: houseList[`${list}ListData`],
    refreshState: houseList[`${list}ListLoading`],
  }),
  // Taken for the first page; a next page repeats these values. A filter changed between page 1
  // and page 2 therefore does not mix two queries in one list.
  parameters({ houseList }, list) {
    const fields = fieldsUnder(paraOf(list), houseList);
    if (list === 'newRes') return { list, query: newHouseListQuery(fields) };
    // New homes have left by the line above, so 0 stands for pre-owned homes and 1 for rentals,
    // the same as their tab positions.
    return { list, query: houseListQuery(fields, list === 'preOwnedRes' ? 0 : 1) };
  },
  // `page` comes after the spread, so the page being loaded wins over one that the query might
  // hold.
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

/**
 * Ordered like the tabs: pre-owned, rent, new. A position past the end, such as 3, falls back to
 * the point of new homes.
 */
const SEARCH_POINTS = [BURIED_API.PERLIST_JQSEARCH, BURIED_API.RENTLIST_JQSEARCH, BURIED_API.NEWLIST_JQSEARCH];
export const searchPointOf = (tabIndex: number) => SEARCH_POINTS[tabIndex] ?? BURIED_API.NEWLIST_JQSEARCH;

/**
 * There is one such search for all tabs, so its key is void and the callbacks below ignore it.
 */
const names = slicePaging<RootState, void, object, { size: number; estateName: string }>({
  read: ({ houseList }) => ({
    page: houseList.accurateSearchPage,
    rows: houseList.accurateSearchListData,
    refreshState: houseList.accurateSearchListLoading,
  }),
  // Size and text come from the store, so the typed name must be written to `accurateSearchText`
  // before a refresh is dispatched.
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
  // Passes on the rows and the refresh state alone, whereas the house lists hand over everything
  // that was loaded.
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
    // The search is counted only when the refresh reports a truthy result, and under the point of
    // the tab it was started from.
    if (await dispatch(names.refresh())) setPointParams({ action: searchPointOf(tabIndex) });
  };

/** The first and the next page of the house tab's lists, and of the search for a community. */
export const houseListPaging = {
  refreshHouseList: (list: ResPrefix) => houses.refresh(list),
  renewHouseList: (list: ResPrefix) => houses.renew(list),
  catchUpHouseList: (list: ResPrefix) => houses.catchUp(list),
  loadHouseList: (list: ResPrefix) => houses.loadNext(list),
  refreshHouseSearchList,
  loadHouseSearchList: () => names.loadNext(),
};
