/*
 * Holds settings that concern the whole app, such as theme, skin and authentication, together with
 * the choices for house filters. Each action carries its values under the names of the state
 * fields, which lets one rule, 'fields', serve them all. `commonHouseLists` turns the stored
 * choices into the shape that filter panels take, building a new object with every call; used
 * directly as a selector it would look changed each time.
 */
import type { actionTypes as types } from '@/core/actionTypes';
import type { Authenticate } from '@/core/api/Authenticate';
import type { FilterLists } from '@/core/houseFilters/sections';
import { sliceReducer } from '@/core/sliceReducer';

/** What the server says about the app's look; a missing field leaves the built-in picture or colour. */
export interface SkinResource {
  switch?: boolean;
  launchSwitch?: boolean;
  launchBackgroundImage?: string;
  tabSelected?: string;
  loginBackgroundImage?: string;
  showRegisterAndroid?: boolean;
  showRegisterIos?: boolean;
  /**
   * Lets fields through that are not listed above; the listed ones must fit this type too.
   */
  [field: string]: string | boolean | undefined;
}

interface HouseRoleOption {
  name: string;
  roleName: string;
  value: number;
  roleType: number;
}

export interface AppState {
  appTheme: string;
  skinResource: SkinResource;
  rankRoleArr: unknown[];
  isLoginSwiper: boolean;
  isActivitySwiper: boolean;
  /**
   * Undefined until the first UPDATE_USER_AUTHENTICATE, whose type does not allow setting it back.
   */
  authenticate: Authenticate | undefined;
  isCustomerService: boolean;
  /**
   * `commonHouseLists` copies each option of both role lists, so a mark set on a copy does not
   * reach the store.
   */
  preOwnedHouseRoleList: HouseRoleOption[];
  rentHouseRoleList: HouseRoleOption[];
  /**
   * Spread first in `commonHouseLists`, so the two role lists win over entries of the same name.
   */
  HouseFilterEnum: FilterLists;
}

export type AppAction =
  | { type: typeof types.SET_APP_THEME; appTheme: string }
  | { type: typeof types.UPDATE_SKIN_RESOURCE; skinResource: SkinResource }
  | { type: typeof types.UPDATE_RANK_ROLE_DATA; rankRoleArr: unknown[] }
  | { type: typeof types.UPDATE_IS_LOGIN_SWIPER; isLoginSwiper: boolean }
  | { type: typeof types.UPDATE_IS_ACTIVITY_SWIPER; isActivitySwiper: boolean }
  | { type: typeof types.UPDATE_IS_CUSTOMER_SERVICE; isCustomerService: boolean }
  | { type: typeof types.UPDATE_USER_AUTHENTICATE; authenticate: Authenticate }
  | {
      /**
       * Both role lists travel in one action and therefore change together.
       */
      type: typeof types.GET_HOUSE_ROLE_LIST;
      preOwnedHouseRoleList: HouseRoleOption[];
      rentHouseRoleList: HouseRoleOption[];
    }
  | { type: typeof types.GET_HOUSE_LIST_FILTER_ENUM; HouseFilterEnum: FilterLists };

const initial: AppState = {
  appTheme: 'default',
  skinResource: {},
  rankRoleArr: [],
  isLoginSwiper: true,
  isActivitySwiper: true,
  authenticate: undefined,
  isCustomerService: true,
  preOwnedHouseRoleList: [],
  rentHouseRoleList: [],
  HouseFilterEnum: {},
};

/**
 * There is no rule for a reset here, and the root reducer keeps this slice at logout, so these
 * values outlast a change of user until an action overwrites them.
 */
export const appReducer = sliceReducer<AppState, AppAction>(initial, {
  SET_APP_THEME: 'fields',
  UPDATE_SKIN_RESOURCE: 'fields',
  UPDATE_RANK_ROLE_DATA: 'fields',
  UPDATE_IS_LOGIN_SWIPER: 'fields',
  UPDATE_IS_ACTIVITY_SWIPER: 'fields',
  UPDATE_IS_CUSTOMER_SERVICE: 'fields',
  UPDATE_USER_AUTHENTICATE: 'fields',
  GET_HOUSE_ROLE_LIST: 'fields',
  GET_HOUSE_LIST_FILTER_ENUM: 'fields',
});

/** The choices that the house tab, the map and the keyword search have in common. */
export const commonHouseLists = ({
  HouseFilterEnum,
  preOwnedHouseRoleList,
  rentHouseRoleList,
}: AppState): FilterLists => ({
  ...HouseFilterEnum,
  preOwnedHouseRoleList: { value: preOwnedHouseRoleList.map((role) => ({ ...role })) },
  rentHouseRoleList: { value: rentHouseRoleList.map((role) => ({ ...role })) },
});
