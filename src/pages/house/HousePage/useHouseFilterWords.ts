import { useCallback, useEffect } from 'react';
import { loadNewHomeWords } from '@/component/shared/houseFilters/loadNewHomeWords';
import { appActions } from '@/store/actions/appActions';
import { houseListActions } from '@/store/actions/houseListActions';
import { appStore, useAppDispatch } from '@/store/appStore';

/** Loads what the panels offer; a list that fails to load leaves its section out. Gives the reload of one tab. */
export function useHouseFilterWords() {
  const dispatch = useAppDispatch();

  useEffect(() => {
    const { app } = appStore.getState();
    const loads: Promise<unknown>[] = [
      dispatch(houseListActions.getRegionData()),
      dispatch(houseListActions.getMetroLineList()),
      dispatch(houseListActions.getHouseUnionStatus()),
      dispatch(appActions.getUserStoreLocation()),
      loadNewHomeWords(dispatch),
    ];
    if (!Object.keys(app.HouseFilterEnum).length) loads.push(dispatch(appActions.getHouseListFilterEnum()));
    if (!app.preOwnedHouseRoleList.length) loads.push(dispatch(appActions.getHouseRoleList()));
    for (const load of loads) load.catch(() => {});
  }, [dispatch]);

  return useCallback(
    (tabIndex: number): Promise<void> =>
      (tabIndex === 2 ? loadNewHomeWords(dispatch) : dispatch(houseListActions.getHouseUnionStatus())).catch(() => {}),
    [dispatch],
  );
}
