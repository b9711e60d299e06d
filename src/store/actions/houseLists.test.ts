/*
 * Checks the house lists and the search results through the real store, with the server calls
 * replaced by spies. The tests follow a filter from the panel to the request, a second page into
 * rows that have changed, and answers that arrive late. `beforeEach` signs out and loads a small
 * set of choices, so that a test does not build on the filters of the one before it.
 */
import { actionTypes } from '@/core/actionTypes';
import { RefreshState } from '@/core/paging/RefreshState';
import { baseApi } from '@/services/baseService';
import { estateApi } from '@/services/estateService';
import { houseApi } from '@/services/houseService';
import { appStore } from '../appStore';
import { houseListActions } from './houseListActions';
import { getFilterTags, searchHouseActions } from './searchHouseActions';

const { dispatch, getState } = appStore;

const group = (...value: object[]) => ({ nameCN: '', value });
/**
 * One entry for each list is enough: position 0 stands for status 1 in the first, and for 100 to
 * 150 in the second.
 */
const HouseFilterEnum = {
  sourceStatusData: group({ name: '成交房源', status: 1 }),
  priceData: group({ name: '100-150万', priceStart: '100', priceEnd: '150' }),
};

const asked = jest.spyOn(houseApi, 'getESHouseList');
const house = (id: string) => ({ id, name: '湖东花园' });
/**
 * Three pages in total, so a next page is there to be loaded after the first.
 */
const page = (id: string) => ({ data: [house(id)], totalRecords: 9, totalPages: 3, page: 1 });

beforeEach(() => {
  dispatch({ type: actionTypes.USER_LOGOUT });
  dispatch({ type: actionTypes.GET_HOUSE_LIST_FILTER_ENUM, HouseFilterEnum });
  // `mockReset` drops the recorded calls as well as the answers, so `lastCall` cannot come from an
  // earlier test.
  asked.mockReset().mockResolvedValue(page('a'));
});

test('a panel applies on confirm, opens as applied, and resets without touching what applies', async () => {
  const { houseListChangeFilter, applyHouseListFilter, houseListResetFilter, proofFilterIndex } = houseListActions;
  dispatch(houseListChangeFilter('SourceIndex', 0, 0));
  dispatch(houseListChangeFilter('PriceStart', '150', 0));
  dispatch(houseListChangeFilter('PriceEnd', '100', 0));
  await dispatch(houseListActions.refreshHouseList('preOwnedRes'));
  // The three picks are in the store but not applied, so the request still has status 0 and no
  // price.
  expect(asked.mock.lastCall?.[0]).toMatchObject({ sourceStatus: 0, priceStart: '' });

  dispatch(applyHouseListFilter(0));
  await dispatch(houseListActions.refreshHouseList('preOwnedRes'));
  // Position 0 has become status 1, and the prices, typed the wrong way round, are sent in
  // ascending order.
  expect(asked.mock.lastCall?.[0]).toMatchObject({ sourceStatus: 1, priceStart: '100', priceEnd: '150', page: 1 });

  dispatch(houseListResetFilter(0));
  // The pick is gone while the applied status stays, which is what lets the next step find
  // position 0 again.
  expect(getState().houseList).toMatchObject({ preOwnedParaSourceIndex: -1, preOwnedParaSourceStatus: 1 });
  dispatch(proofFilterIndex(0));
  expect(getState().houseList).toMatchObject({ preOwnedParaSourceIndex: 0, preOwnedParaPriceStart: '100' });
});

test('a next page repeats the first page and keeps the marks set meanwhile', async () => {
  await dispatch(houseListActions.refreshHouseList('rentRes'));
  // Changed after the first page was loaded; the request for page 2 must still carry the empty
  // `roleType`.
  dispatch(houseListActions.houseListChangeFilter('Role', 3, 1));
  asked.mockResolvedValue({ ...page('b'), page: 2 });
  const next = dispatch(houseListActions.loadHouseList('rentRes'));
  // Replaces the rows while page 2 is on its way. The new rows must be added to those in the store
  // when they arrive, because rows remembered from the start would lose the `visited` mark.
  dispatch(houseListActions.houseSearchChangePara('rentResListData', [{ ...house('a'), visited: true }]));
  await next;
  expect(asked.mock.lastCall?.[0]).toMatchObject({ page: 2, roleType: '' });
  expect(getState().houseList.rentResListData).toEqual([{ ...house('a'), visited: true }, house('b')]);
  expect(getState().houseList.rentResListLoading).toBe(RefreshState.Idle);
});

test('late answers do not land under another line or community', async () => {
  const answers: ((sites: never[]) => void)[] = [];
  jest.spyOn(baseApi, 'getMetroSiteList').mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  const first = dispatch(houseListActions.getMetroSiteList('1号线'));
  const second = dispatch(houseListActions.getMetroSiteList('2号线'));
  const station = (subwaySiteName: string) => [{ subwaySiteId: subwaySiteName, subwaySiteName }] as never[];
  answers[1](station('二'));
  answers[0](station('一'));
  await Promise.all([first, second]);
  expect(getState().houseList.metroSiteData.map(({ name }) => name)).toEqual(['不限', '二']);

  jest
    .spyOn(estateApi, 'getEstateDetails')
    .mockResolvedValue({ id: 'e', name: '', tradeAveragePrice: 1, hasFollowEstate: true });
  // No community has been chosen yet, so the answer for "e" is ignored and the follow mark stays
  // false.
  await dispatch(houseListActions.getEstateAveragePrice(0, 'e'));
  expect(getState().houseList.preOwnedResHasFollowEstate).toBe(false);
  // With the same id chosen, the very same answer is stored; tab 0 takes the sale price of 1.
  dispatch(houseListActions.houseListChangeFilter('EstateID', 'e', 0));
  await dispatch(houseListActions.getEstateAveragePrice(0, 'e'));
  expect(getState().houseList).toMatchObject({ preOwnedResHasFollowEstate: true, preOwnedResEstateAveragePrice: 1 });

  dispatch(houseListActions.houseSearchResetFilter('preOwned'));
  expect(getState().houseList).toMatchObject({
    preOwnedResHasFollowEstate: false,
    preOwnedResEstateAveragePrice: null,
  });
});

test('search results name what applies, kind by kind', () => {
  const { searchHouseChangeFilter } = searchHouseActions;
  dispatch(searchHouseChangeFilter('PriceStartFilter', '100', 1));
  dispatch(searchHouseChangeFilter('PriceEndFilter', '150', 1));
  dispatch(searchHouseChangeFilter('CityAreaName', '工业园区', 1));
  // "不限" is a choice that narrows nothing, so it must not appear among the tags.
  dispatch(searchHouseChangeFilter('TradeAreaName', '不限', 1));
  const tags = (kind: number) => getFilterTags(kind, getState().searchHouse, getState().app).map(({ value }) => value);
  // The two prices give a single tag. Kinds 2 and 4 stay empty, which shows that the fields of one
  // kind do not leak into another.
  expect(tags(1)).toEqual(['工业园区', '100-150万']);
  expect(tags(2)).toEqual([]);
  expect(tags(4)).toEqual([]);
});
