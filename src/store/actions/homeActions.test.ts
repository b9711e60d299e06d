/*
 * Runs the home page actions against the real store, with the two server calls replaced by spies.
 * `answer` sets what the server hands out, a dispatch loads it, and the checks read the `home`
 * slice. The store is shared and not reset between tests, so each test loads its own buttons
 * before it checks any.
 */
import type { LinkItem } from '@/core/AppLinkRouter';
import { AppStorage } from '@/core/AppStorage';
import { homeApi } from '@/services/homeService';
import { appStore } from '../appStore';
import { homeActions } from './homeActions';

const { dispatch, getState } = appStore;
const app = (appName: string, appType: number | string = 1): LinkItem => ({
  appName,
  appType,
  linkType: 1,
  path: appName,
});
const apps = (count: number) => Array.from({ length: count }, (_, index) => app(`${index}`));
const names = (items: LinkItem[]) => items.map(({ appName }) => appName).join(' ');

const buttons = jest.spyOn(homeApi, 'getUserApplicationButtonList');
const saved = jest.spyOn(homeApi, 'getIconList');
/**
 * These answers stay in force until the next `answer`; a `...Once` mock takes precedence for a
 * single call and then falls back to them.
 */
const answer = (appList: LinkItem[], pinned: string[] = []) => {
  buttons.mockResolvedValue({ appList, appTypeList: [{ type: '1', name: '房源' }] });
  saved.mockResolvedValue(pinned.map((name) => ({ name })));
};

// In the last row 0 to 4 fill the primary row, which leaves 5 6 7 8 for the grid. Of the pinned
// names, "0" is already primary and "gone" is not handed out, so both drop out; 8 and 6 lead in
// the order they were pinned, then 5 7 follow.
test.each([
  { all: 3, pinned: ['1'], primary: '0 1 2', grid: '', custom: '' },
  { all: 9, pinned: [], primary: '0 1 2 3 4', grid: '5 6 7 8', custom: '' },
  { all: 9, pinned: ['8', '0', 'gone', '6'], primary: '0 1 2 3 4', grid: '8 6 5 7', custom: '8 6' },
])('$all applications with $pinned pinned', async ({ all, pinned, primary, grid, custom }) => {
  answer(apps(all), pinned);
  await dispatch(homeActions.initUserApplicationButton());
  const { primaryButton, secondaryButton, userCustomButton, appTreeList } = getState().home;
  expect([primaryButton, secondaryButton, userCustomButton].map(names)).toEqual([primary, grid, custom]);
  expect(appTreeList[0].children).toHaveLength(all);
});

test('the grid has room for 19, however many are pinned', async () => {
  answer(apps(35));
  await dispatch(homeActions.initUserApplicationButton());
  expect(getState().home.secondaryButton).toHaveLength(19);
  // Pins 5 to 29, which is 25 applications: the choice is kept whole while the grid is cut to 19.
  dispatch(homeActions.saveIconData(apps(30).slice(5)));
  expect([getState().home.userCustomButton.length, getState().home.secondaryButton.length]).toEqual([25, 19]);
  dispatch(homeActions.saveIconData([app('20')]));
  expect(names(getState().home.secondaryButton)).toMatch(/^20 5 6 /);
});

test('another user sees nothing of the last one, and a failed or late load changes nothing', async () => {
  answer(apps(7));
  await dispatch(homeActions.initUserApplicationButton());
  buttons.mockRejectedValueOnce({});
  await expect(dispatch(homeActions.initUserApplicationButton())).rejects.toBeDefined();
  expect(getState().home.primaryButton).toHaveLength(5);

  let arrive = (_: { appList: LinkItem[] }) => {};
  // The load takes this pending promise as soon as it is dispatched, so it is under way when the
  // role changes below.
  buttons.mockReturnValueOnce(new Promise((resolve) => (arrive = resolve)));
  const late = dispatch(homeActions.initUserApplicationButton());
  // The role is part of the owner key, so the next load empties the buttons before it asks the
  // server, and they stay empty although that load fails.
  AppStorage.save('Role', 'M');
  buttons.mockRejectedValueOnce({});
  await expect(dispatch(homeActions.initUserApplicationButton())).rejects.toBeDefined();
  // The answer comes after a newer load has begun. It is dropped even though the newer one failed,
  // and `late` still resolves.
  arrive({ appList: apps(7) });
  await late;
  expect(getState().home).toMatchObject({ primaryButton: [], secondaryButton: [], appTreeList: [] });
});
