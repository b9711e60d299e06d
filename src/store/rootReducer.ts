/*
 * Combines the slice reducers into one state and puts a step in front of them for logout. On that
 * action the state is first stripped of what belongs to the user, and then every slice still
 * receives the action. A slice whose key was removed is called with undefined and so returns its
 * initial record.
 */
import { type Action, combineReducers } from 'redux';
import { actionTypes } from '@/core/actionTypes';
import { imReducer } from '@/im/imReducer';
import { agentDetailsReducer } from './slices/agentDetailsReducer';
import { appReducer } from './slices/appReducer';
import { companyReducer } from './slices/companyReducer';
import { customerListReducer } from './slices/customerListReducer';
import { homeReducer } from './slices/homeReducer';
import { houseListReducer } from './slices/houseListReducer';
import { houseMapReducer } from './slices/houseMapReducer';
import { loginReducer } from './slices/loginReducer';
import { messageCategoryReducer } from './slices/messageCategoryReducer';
import { reportTabReducer } from './slices/reportTabReducer';
import { searchHouseReducer } from './slices/searchHouseReducer';

const slices = combineReducers({
  houseList: houseListReducer,
  customerList: customerListReducer,
  reportTab: reportTabReducer,
  home: homeReducer,
  app: appReducer,
  im: imReducer,
  login: loginReducer,
  messageCategory: messageCategoryReducer,
  company: companyReducer,
  houseMap: houseMapReducer,
  searchHouse: searchHouseReducer,
  agentDetails: agentDetailsReducer,
});

export type RootState = ReturnType<typeof slices>;

/** What the previous user chose in these lists is no business of the next one: they start anew. */
function forgetUser({ houseList: _houses, customerList: _customers, searchHouse: _search, home, ...kept }: RootState) {
  // Whole slices are dropped by leaving them out of `kept`; of `home` just the two icon lists are
  // emptied. The result lacks keys, hence `Partial`.
  return { ...kept, home: { ...home, iconList: [], homeIconList: [] } } as Partial<RootState>;
}

/**
 * The check on `state` matters for the very first call, when there is nothing to take apart yet.
 */
export const rootReducer = (state: RootState | undefined, action: Action<string>): RootState =>
  slices(state && action.type === actionTypes.USER_LOGOUT ? forgetUser(state) : state, action);
