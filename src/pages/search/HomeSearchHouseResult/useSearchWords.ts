import { useEffect } from 'react';
import { newHomeWords } from '@/component/shared/houseFilters/loadNewHomeWords';
import { appActions } from '@/store/actions/appActions';
import { houseListActions } from '@/store/actions/houseListActions';
import { searchHouseActions } from '@/store/actions/searchHouseActions';
import { type AppDispatch, appStore, useAppDispatch, useAppSelector } from '@/store/appStore';

async function loadNewHomeWords(dispatch: AppDispatch) {
  const { searchHouseChangeFilter } = searchHouseActions;
  dispatch(searchHouseChangeFilter('_LabelData', await newHomeWords.tags(), 3));
  dispatch(searchHouseChangeFilter('EstateLevelList', await newHomeWords.levels(), 3));
}

/** Loads what the panels of the results offer, and gives the city's districts. */
export function useSearchWords() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    const { app } = appStore.getState();
    const loads: Promise<unknown>[] = [dispatch(houseListActions.getRegionData()), loadNewHomeWords(dispatch)];
    if (!Object.keys(app.HouseFilterEnum).length) loads.push(dispatch(appActions.getHouseListFilterEnum()));
    if (!app.preOwnedHouseRoleList.length) loads.push(dispatch(appActions.getHouseRoleList()));
    for (const load of loads) load.catch(() => {});
  }, [dispatch]);
  return useAppSelector((state) => state.houseList.cityAreaTrade);
}
