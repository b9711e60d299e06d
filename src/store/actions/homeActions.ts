import type { LinkItem } from '@/core/AppLinkRouter';
import { AppStorage } from '@/core/AppStorage';
import { actionTypes } from '@/core/actionTypes';
import { pendingRequests } from '@/core/http/PendingRequests';
import { latestOnly } from '@/core/latestOnly';
import { homeApi } from '@/services/homeService';
import type { AsyncAction } from '../appStore';
import type { HomeAction } from '../slices/homeReducer';

const PRIMARY_BUTTONS = 5;
/** What the grid on the home page has room for beside its last tile. */
const GRID_BUTTONS = 19;

const noButtons = {
  primaryButton: [],
  secondaryButton: [],
  appTreeList: [],
  userCustomButton: [],
  sysDefaultButton: [],
};

/** The pinned applications, then the others. */
function gridOf(pinned: LinkItem[], all: LinkItem[]) {
  const names = new Set(pinned.map(({ appName }) => appName));
  return [...pinned, ...all.filter(({ appName }) => !names.has(appName))].slice(0, GRID_BUTTONS);
}

const loads = latestOnly();
let ownerOfButtons: string | undefined;

/** Rejects when it fails, and the buttons stay as they were. */
const initUserApplicationButton = (): AsyncAction => async (dispatch) => {
  const step = pendingRequests.steps();
  const save = (buttons: Omit<Extract<HomeAction, { type: 'SAVE_USER_APPLICATION_BUTTON' }>, 'type'>) =>
    dispatch<HomeAction>({ type: actionTypes.SAVE_USER_APPLICATION_BUTTON, ...buttons });

  const isNewest = loads.begin();
  const owner = JSON.stringify([AppStorage.get('publicId'), AppStorage.get('Role')]);
  // Another user, or the same one in another role, must not see what the last one may open.
  if (ownerOfButtons !== undefined && ownerOfButtons !== owner) save(noButtons);
  ownerOfButtons = owner;

  const { appList = [], appTypeList = [] } = (await homeApi.getUserApplicationButtonList()) ?? {};
  const savedNames = ((await step(homeApi.getIconList)) ?? []).map(({ name }) => name);
  if (!isNewest()) return;

  const sysDefaultButton = appList.slice(PRIMARY_BUTTONS);
  const userCustomButton = savedNames.flatMap((name) => sysDefaultButton.find(({ appName }) => appName === name) ?? []);
  save({
    primaryButton: appList.slice(0, PRIMARY_BUTTONS),
    secondaryButton: gridOf(userCustomButton, sysDefaultButton),
    appTreeList: appTypeList.map((group) => ({
      ...group,
      children: appList.filter(({ appType }) => String(appType) === String(group.type)),
    })),
    userCustomButton,
    sysDefaultButton,
  });
};

/** Shows another choice of pinned applications at once; `uploadIconData` keeps it. */
const saveIconData =
  (pinned: LinkItem[] = []): AsyncAction<void> =>
  (dispatch, getState) => {
    dispatch<HomeAction>({
      type: actionTypes.SAVE_USER_SECONDARY_BUTTON,
      userCustomButton: pinned,
      secondaryButton: gridOf(pinned, getState().home.sysDefaultButton),
    });
  };

const uploadIconData =
  (pinned: LinkItem[]): AsyncAction =>
  async () => {
    await homeApi.saveIconList(pinned.map(({ appName }) => ({ name: appName }))).catch(() => undefined);
  };

/** The applications on the home page: as the server hands them out, and as the user has put them. */
export const homeActions = { initUserApplicationButton, saveIconData, uploadIconData };
