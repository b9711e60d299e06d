import type { actionTypes as types } from '@/core/actionTypes';
import { sliceReducer } from '@/core/sliceReducer';

/** What an icon of the home page opens. */
export interface ApplicationButton {
  appName: string;
  path: string;
  /** JSON text. */
  params?: string;
  /** 1 a screen of the app, 2 a web page, 3 a mini-program. */
  linkType: number;
  buriedPoint?: string;
  icon?: string;
  [field: string]: unknown;
}

export interface ApplicationGroup {
  children: ApplicationButton[];
  [field: string]: unknown;
}

export interface HomeState {
  iconList: unknown[];
  homeIconList: unknown[];
  /** The five fixed ones at the top. */
  primaryButton: ApplicationButton[];
  /** The grid below them: the user's own choice first. */
  secondaryButton: ApplicationButton[];
  appTreeList: ApplicationGroup[];
  userCustomButton: ApplicationButton[];
  /** All but the first five, as the server orders them. */
  sysDefaultButton: ApplicationButton[];
}

type Buttons = 'primaryButton' | 'secondaryButton' | 'appTreeList' | 'userCustomButton' | 'sysDefaultButton';

export type HomeAction =
  | ({ type: typeof types.SAVE_USER_APPLICATION_BUTTON } & Pick<HomeState, Buttons>)
  | ({ type: typeof types.SAVE_USER_SECONDARY_BUTTON } & Pick<HomeState, 'userCustomButton' | 'secondaryButton'>);

const initial: HomeState = {
  iconList: [],
  homeIconList: [],
  primaryButton: [],
  secondaryButton: [],
  appTreeList: [],
  userCustomButton: [],
  sysDefaultButton: [],
};

export const homeReducer = sliceReducer<HomeState, HomeAction>(initial, {
  SAVE_USER_APPLICATION_BUTTON: (_, { type: _type, ...buttons }) => buttons,
  SAVE_USER_SECONDARY_BUTTON: (_, { userCustomButton, secondaryButton }) => ({ userCustomButton, secondaryButton }),
});
