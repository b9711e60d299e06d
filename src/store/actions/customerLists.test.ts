/*
 * Runs the customer list actions against the real store, with the two service calls for customers
 * and follow-ups replaced by spies. Most cases change filters, refresh the list and then look at
 * the query that reached the service, which covers the path from panel field to request. The
 * others read the state directly, for panels and for rows that change while a request is under
 * way. All cases share one store, so the setup before each of them matters.
 */
import { actionTypes } from '@/core/actionTypes';
import { customerFilters } from '@/core/customerFilters/sections';
import { RefreshState } from '@/core/paging/RefreshState';
import type { CustomerRow } from '@/services/customerRows';
import { customerApi } from '@/services/customerService';
import { appStore } from '../appStore';
import { customerListActions } from './customerListActions';

const { dispatch, getState } = appStore;
/**
 * A function, because each dispatch may replace the state and a stored reference would show the
 * old one.
 */
const list = () => getState().customerList;

/**
 * The spies take effect because the code under test looks the methods up on customerApi at the
 * moment of the call.
 */
const asked = jest.spyOn(customerApi, 'getCustomList');
const follows = jest.spyOn(customerApi, 'getFollowUpList');
const customer = (id: string, memo = '') => ({ id, memo, lastFollowTime: '' }) as CustomerRow;
/**
 * Three pages in total leave a next page to load after the first.
 */
const page = (id: string, number = 1) => ({ data: [customer(id)], totalRecords: 9, totalPages: 3, page: number });
/**
 * Refreshes the list and gives back the query of the latest call.
 */
const request = async () => {
  await dispatch(customerListActions.refreshCustomerList());
  return asked.mock.lastCall?.[0];
};

beforeEach(() => {
  dispatch({ type: actionTypes.USER_LOGOUT });
  // Clears the recorded calls too, on which lastCall and the check for no calls depend.
  asked.mockReset().mockResolvedValue(page('a'));
  follows.mockReset();
});

// A missing start counts as 0 when there is an end, a missing end stays open, and bounds in the
// wrong order are swapped: 500 and 300 are asked for as 300-500.
test.each([
  ['', '', '-'],
  ['', '300', '0-300'],
  ['100', '', '100-'],
  ['500', '300', '300-500'],
])('a price from "%s" to "%s" is asked for as %s once the panel is confirmed', async (from, to, price) => {
  const { applyCustomerFilter, customerListChangeFilter, customerListChangePara } = customerListActions;
  // Two numberings meet here: the requirement type for rent is 2, while the prefix number of
  // rentPara is 1.
  dispatch(customerListChangePara('requirementType', 2));
  dispatch(customerListChangeFilter('PriceStart', from, 1));
  dispatch(customerListChangeFilter('PriceEnd', to, 1));
  // The bounds are in the panel's fields by now, but the request still carries the empty range.
  expect((await request())?.customRentSearchVO?.price).toBe('-');
  dispatch(applyCustomerFilter('rentPara', customerFilters.rentPara));
  expect((await request())?.customRentSearchVO?.price).toBe(price);
});

test('the kind decides which demand counts and what else is asked', async () => {
  expect(await request()).toMatchObject({ isTrade: null, isRent: null, isNew: null, requirementType: null });
  dispatch(customerListActions.customerListChangePara('requirementType', 1));
  dispatch(customerListActions.customerListChangeFilter('PurchasePurpose', 2, 0));
  dispatch(customerListActions.customerListChangeFilter('CustomerRefId', 101, 0));
  expect(await request()).toMatchObject({ isTrade: 1, isRent: null, purpose: '改善', refId: 101, customerType: 1 });
  dispatch(customerListActions.customerListChangePara('requirementType', 2));
  const rent = await request();
  expect(rent).toMatchObject({ isTrade: null, isRent: 1, customTradeSearchVO: { price: '-' } });
  // The fields must be absent for rent, not merely null, so the key itself is checked.
  expect(rent).not.toHaveProperty('purpose');
  expect(rent).not.toHaveProperty('propertyPurpose');
});

test('a place counts when it is confirmed, not while it is chosen', async () => {
  const { customerListChangePara, proofCustomerAreaIndex } = customerListActions;
  dispatch(customerListChangePara('cityAreaIdUsed', '1'));
  // The picked district differs from the applied one, so the query shows which of the two it
  // reads.
  dispatch(customerListChangePara('cityAreaId', '2'));
  expect((await request())?.customTradeSearchVO?.areaInfo).toBe('1');
  // No wait is needed, as the district is written before the action turns to the stations.
  dispatch(proofCustomerAreaIndex());
  expect(list().cityAreaId).toBe('1');
});

test('one panel is open at a time, and opens as the list is filtered', () => {
  const { hideCustomerModal, proofCustomerPoolFilterIndex, proofCustomerFilterIndex } = customerListActions;
  dispatch(hideCustomerModal('regionModalVisible'));
  dispatch(hideCustomerModal('orderModalVisible'));
  expect(list()).toMatchObject({ regionModalVisible: false, orderModalVisible: true });
  // Naming the open panel a second time closes it.
  dispatch(hideCustomerModal('orderModalVisible'));
  expect(list().orderModalVisible).toBe(false);

  // Prefix number 4 is allocatedPara, the same fields that half 1 of the pool stands for.
  dispatch(customerListActions.customerListChangeFilter('CustomerWishes', 2, 4));
  dispatch(proofCustomerPoolFilterIndex(1));
  expect(list()).toMatchObject({ allocatedParaCustomerWishesIndex: 2, allocatedParaRequirementTypeIndex: -1 });
  // Without a prefix number the plain field is written, and with no requirement type chosen the
  // proof action reads the plain fields as well.
  dispatch(customerListActions.customerListChangeFilter('FollowUpFilter', '7'));
  dispatch(proofCustomerFilterIndex());
  expect(list()).toMatchObject({ FollowUpStart: '7', CustomerLevelIndex: [] });
});

test('a new follow-up shows in the row as it stands when the answer comes', async () => {
  await request();
  const { renewFollowUp } = customerListActions;
  await dispatch(renewFollowUp('listData', 'unknown'));
  await dispatch(renewFollowUp('listData', ''));
  // Neither an id outside the list nor an empty one may cause a request.
  expect(follows).not.toHaveBeenCalled();

  const time = '2026-05-01 10:00:00';
  follows.mockResolvedValue({ ...page('a'), data: [{ memo: '约周六看房', time, userName: '陆远' }] });
  // Left unawaited on purpose of the case: the second page is loaded while the follow-up is still
  // pending.
  const renewed = dispatch(renewFollowUp('listData', 'a'));
  asked.mockResolvedValue(page('b', 2));
  await dispatch(customerListActions.loadCustomerList());
  await renewed;
  // Both changes must survive. Had the action kept the rows from before its request, row b would
  // be missing.
  expect(list().listData).toMatchObject([{ id: 'a', memo: '约周六看房', lastFollowTime: time }, { id: 'b' }]);
  expect(list().listLoading).toBe(RefreshState.Idle);
});
