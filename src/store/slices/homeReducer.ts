import type { LinkItem } from '@/core/AppLinkRouter';
import type { actionTypes as types } from '@/core/actionTypes';
import { sliceReducer } from '@/core/sliceReducer';
import type { ApplicationType } from '@/services/homeService';

interface ApplicationGroup extends ApplicationType {
  children: LinkItem[];
}

interface HomeState {
  iconList: unknown[];
  homeIconList: unknown[];
  /** The five fixed ones at the top. */
  primaryButton: LinkItem[];
  /** The grid below them: the user's own choice first. */
  secondaryButton: LinkItem[];
  appTreeList: ApplicationGroup[];
  userCustomButton: LinkItem[];
  /** All but the first five, as the server orders them. */
  sysDefaultButton: LinkItem[];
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
  SAVE_USER_APPLICATION_BUTTON: 'fields',
  SAVE_USER_SECONDARY_BUTTON: 'fields',
});
