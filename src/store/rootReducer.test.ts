/*
 * Runs actions through the root reducer as a plain function, without a store, and compares the
 * resulting state. `send` makes one step, and longer cases chain it by passing on the state it
 * returned. `fresh`, the state after a first action, is both the starting point and the yardstick
 * of the tests, which works only as long as no reducer changes its input in place.
 */
import { actionTypes } from '@/core/actionTypes';
import { type RootState, rootReducer } from './rootReducer';

/**
 * An undefined state makes every slice begin with its initial record. The payload is spread last,
 * so a `type` in it would win.
 */
const send = (state: RootState | undefined, type: string, payload: object = {}) =>
  rootReducer(state, { type, ...payload });
const fresh = send(undefined, 'START');

test('an unknown action leaves every slice the very same record, a new user the lists that are his own', () => {
  const same = send(fresh, 'NOBODY_KNOWS_THIS');
  // `toBe` asks for the same reference, not equal content: a reducer that returned a copy would
  // fail here, and would make selectors report a change after unrelated actions.
  for (const name of Object.keys(fresh) as (keyof RootState)[]) expect(same[name]).toBe(fresh[name]);

  // Three slices are marked before the logout: one that must start anew, one that must survive,
  // and `home`, of which only some fields are cleared.
  let used = send(fresh, actionTypes.HOUSE_LIST_CHANGE_PARA, { tabString: 'rentPara', paraType: 'Role', paraValue: 3 });
  used = send(used, actionTypes.MAP_CHANGE_PARAMS, { paraType: 'screenType', paraValue: 1 });
  used = send(used, actionTypes.SAVE_USER_SECONDARY_BUTTON, { userCustomButton: [{}], secondaryButton: [{}] });
  const next = send(used, actionTypes.USER_LOGOUT);
  expect(next.houseList).toEqual(fresh.houseList);
  expect(next.houseMap.screenType).toBe(1);
  expect(next.home.secondaryButton).toHaveLength(1);
});

// Each row names a reset, its slice and the values that differ from a fresh slice afterwards. The
// types are written as plain texts, so the rows rest on each constant having its own name as
// value.
test.each<[string, keyof RootState, object]>([
  ['MAP_RESET_NEW_FILTER', 'houseMap', { newParaShowIndex: 0 }],
  [
    'SEARCH_HOUSE_LIST_RESET_PREOWNED_FILTER',
    'searchHouse',
    { preOwnedParaSourceIndex: 0, preOwnedParaRoleHouseRangeIndex: -1 },
  ],
  ['SEARCH_HOUSE_LIST_RESET_RENT_FILTER', 'searchHouse', { rentParaSourceIndex: -1, rentParaRoleHouseRangeIndex: -1 }],
])('%s on a fresh slice changes only the odd values', (type, slice, changes) =>
  expect(send(fresh, type)[slice]).toEqual({ ...fresh[slice], ...changes }),
);

test('resets of map and search leave what applies, those of the customer list clear it', () => {
  // The same price is written to both slices; after the reset the map still holds '100' while the
  // customer list is back at ''.
  const write = { paraType: 'PriceStartFilter', paraValue: '100' };
  const map = send(fresh, actionTypes.MAP_CHANGE_PARA, { tabString: 'rentPara', ...write });
  expect(send(map, actionTypes.MAP_RESET_RENT_FILTER).houseMap.rentParaPriceStartFilter).toBe('100');
  const customers = send(fresh, actionTypes.CUSTOMER_LIST_CHANGE_FILTER, { tabString: 'rentPara', ...write });
  expect(send(customers, actionTypes.CUSTOMER_LIST_RESET_RENT_FILTER).customerList.rentParaPriceStartFilter).toBe('');
});

test('customers of no particular kind have filters and pages of their own', () => {
  // An empty `tabString` writes the bare field `PurchaseCycle`, and 'newPara' writes
  // `newParaPurchaseCycle`. The reset clears the first and must leave the 3 in the second.
  const write = { tabString: '', paraType: 'PurchaseCycle', paraValue: 3 };
  let state = send(fresh, actionTypes.CUSTOMER_LIST_CHANGE_FILTER, write);
  state = send(state, actionTypes.CUSTOMER_LIST_CHANGE_FILTER, { ...write, tabString: 'newPara' });
  state = send(state, actionTypes.CUSTOMER_LIST_RESET_FILTER);
  expect(state.customerList).toMatchObject({ Page: 1, PurchaseCycle: null, newParaPurchaseCycle: 3 });
});

test('a slice that starts anew keeps no key that it did not begin with', () => {
  // This key is not among the starting fields, yet the reducer writes it; a reset that merely
  // spread the initial values over the state would leave it there.
  const write = { tabString: 'rentPara', paraType: 'OnlyOnThisScreen', paraValue: 1 };
  const used = send(fresh, actionTypes.MAP_CHANGE_PARA, write);
  // Unlike `toEqual`, `toStrictEqual` also fails on a leftover key whose value is undefined.
  expect(send(used, actionTypes.MAP_RESET_STATE).houseMap).toStrictEqual(fresh.houseMap);
});

test('a failed load keeps the rows', () => {
  let state = send(fresh, actionTypes.SOURCE_LIST_GET_SUCCESS, { sourceListData: [{ id: 1 }], sourceListLoading: 0 });
  // The rows are passed explicitly as undefined, so a reducer that copied every key of the action
  // would lose them.
  state = send(state, actionTypes.SOURCE_LIST_GET_FAIL, { sourceListLoading: 4, sourceListData: undefined });
  expect(state.customerList).toMatchObject({ sourceListData: [{ id: 1 }], sourceListLoading: 4 });
});

test('approvers: what an action does not carry stays, an empty list it carries replaces', () => {
  const type = actionTypes.APPROVAL_CENTER_SELECTED_PERSON_LIST;
  const people = { approvalCenterSelectedPersonList: [] };
  const first = send(fresh, type, { ...people, approvalCenterSelectedOldList: [{ id: 1 }] });
  // The second action lacks the old list, so its one entry stays. The next step carries [] and
  // must empty it: what counts is whether the field is present, not its length.
  expect(send(first, type, people).messageCategory.approvalCenterSelectedOldList).toHaveLength(1);
  const emptied = send(first, type, { ...people, approvalCenterSelectedOldList: [] });
  expect(emptied.messageCategory.approvalCenterSelectedOldList).toEqual([]);
});

test('the report lists keep their fields apart, and closing the panels touches nothing else', () => {
  let state = send(fresh, actionTypes.SUBSCRIBE_LIST_START_REFRESH, { page: 1, listLoading: 1, listData: [] });
  state = send(state, actionTypes.REPORT_SWITCH_MODAL, { modalName: 'filterModalVisibleNewTake', visible: true });
  expect(state.reportTab).toMatchObject({ listLoadingSubscribe: 1, listLoadingReport: 0 });
  // Closing returns the NewTake flag to its fresh value, while the loading state 1 of the other
  // list remains.
  expect(send(state, actionTypes.REPORT_CLOSE_ALL_MODAL).reportTab).toEqual({
    ...fresh.reportTab,
    listLoadingSubscribe: 1,
  });
});
