import { useEffect } from 'react';
import { newHouseApi } from '@/services/houseService';
import { appActions } from '@/store/actions/appActions';
import { houseListActions } from '@/store/actions/houseListActions';
import { searchHouseActions } from '@/store/actions/searchHouseActions';
import { type AppDispatch, appStore, useAppDispatch, useAppSelector } from '@/store/appStore';

async function loadNewHomeWords(dispatch: AppDispatch) {
  const { searchHouseChangeFilter } = searchHouseActions;
  const tags = (await newHouseApi.getTagLists()) ?? [];
  const labels = { name: 'tagType', nameCN: '标签', value: tags.map((tag) => ({ ...tag })) };
  dispatch(searchHouseChangeFilter('_LabelData', labels, 3));
  const levels = (await newHouseApi.getEstateLevelList({ page: 1, size: 100 })).data ?? [];
  const list = { name: 'estateLevel', nameCN: '楼盘等级', value: levels.map((level) => ({ ...level })) };
  dispatch(searchHouseChangeFilter('EstateLevelList', list, 3));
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
