import { useEffect } from 'react';
import { loadNewHomeWords } from '@/component/shared/houseFilters/loadNewHomeWords';
import { appActions } from '@/store/actions/appActions';
import { houseMapActions } from '@/store/actions/houseMapActions';
import { appStore, useAppDispatch } from '@/store/appStore';

/** Loads what the panels offer; words that the house tab has loaded already are not asked for again. */
export function useMapWords() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    const { app, houseList } = appStore.getState();
    const loads: Promise<unknown>[] = [
      dispatch(houseMapActions.getHouseMapAreaAndTrade()),
      dispatch(houseMapActions.getHouseMapMetroLineList()),
    ];
    if (!Object.keys(app.HouseFilterEnum).length) loads.push(dispatch(appActions.getHouseListFilterEnum()));
    if (!app.preOwnedHouseRoleList.length) loads.push(dispatch(appActions.getHouseRoleList()));
    if (!houseList.newEstateLevel) loads.push(loadNewHomeWords(dispatch));
    for (const load of loads) load.catch(() => {});
  }, [dispatch]);
}
