import { loadNewHomeWords } from '@/component/shared/houseFilters/loadNewHomeWords';
import { useWords } from '@/component/shared/houseFilters/useWords';
import { appActions } from '@/store/actions/appActions';
import { houseMapActions } from '@/store/actions/houseMapActions';
import { appStore, useAppDispatch } from '@/store/appStore';

/** Loads what the panels offer, besides what the house tab has loaded; the returned function asks for what did not come. */
export function useMapWords() {
  const dispatch = useAppDispatch();
  return useWords(() => {
    const { app, houseList } = appStore.getState();
    return [
      () => dispatch(houseMapActions.getHouseMapAreaAndTrade()),
      () => dispatch(houseMapActions.getHouseMapMetroLineList()),
      ...(Object.keys(app.HouseFilterEnum).length ? [] : [() => dispatch(appActions.getHouseListFilterEnum())]),
      ...(app.preOwnedHouseRoleList.length ? [] : [() => dispatch(appActions.getHouseRoleList())]),
      ...(houseList.newEstateLevel ? [] : [() => loadNewHomeWords(dispatch)]),
    ];
  });
}
