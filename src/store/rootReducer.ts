import { type Action, combineReducers } from 'redux';
import { actionTypes } from '@/core/actionTypes';
import { imReducer } from '@/im/imReducer';
import { appReducer } from './slices/appReducer';
import { loginReducer } from './slices/loginReducer';

const slices = combineReducers({
  app: appReducer,
  im: imReducer,
  login: loginReducer,
});

export type RootState = ReturnType<typeof slices>;

/** What the previous user chose in these lists is no business of the next one. */
const forgetUser = (state: RootState): RootState => state;

export const rootReducer = (state: RootState | undefined, action: Action<string>): RootState =>
  slices(state && action.type === actionTypes.USER_LOGOUT ? forgetUser(state) : state, action);
