import type { actionTypes as types } from '@/core/actionTypes';
import { sliceReducer } from '@/core/sliceReducer';

interface LoginState {
  /** The sign-in form asks for an SMS code as well. */
  isShowVerifyCode: boolean;
  receiveVerifyCodeOfPhone: string | undefined;
  /** The next device report is the first since a sign-in. */
  firstLogin: boolean;
}

export type LoginAction =
  | {
      type: typeof types.UPDATE_LOGIN_IS_SHOW_VERIFY_CODE;
      isShowVerifyCode: boolean;
      receiveVerifyCodeOfPhone: string | undefined;
    }
  | { type: typeof types.UPDATE_FIRST_LOGIN; firstLogin: boolean };

export const loginReducer = sliceReducer<LoginState, LoginAction>(
  { isShowVerifyCode: false, receiveVerifyCodeOfPhone: undefined, firstLogin: true },
  {
    UPDATE_LOGIN_IS_SHOW_VERIFY_CODE: 'fields',
    UPDATE_FIRST_LOGIN: 'fields',
  },
);
