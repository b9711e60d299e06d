/*
 * Gathers the loads that fill the panels and hands them to useWords, which returns the function
 * for asking again. The loaded words go to the store, and only the districts are read back here.
 */
import { newHomeWords } from '@/component/shared/houseFilters/loadNewHomeWords';
import { useWords } from '@/component/shared/houseFilters/useWords';
import { appActions } from '@/store/actions/appActions';
import { houseListActions } from '@/store/actions/houseListActions';
import { searchHouseActions } from '@/store/actions/searchHouseActions';
import { type AppDispatch, appStore, useAppDispatch, useAppSelector } from '@/store/appStore';

/**
 * One after the other: if the tags fail, the levels are not asked for. Both are stored for kind 3.
 */
async function loadNewHomeWords(dispatch: AppDispatch) {
  const { searchHouseChangeFilter } = searchHouseActions;
  dispatch(searchHouseChangeFilter('_LabelData', await newHomeWords.tags(), 3));
  dispatch(searchHouseChangeFilter('EstateLevelList', await newHomeWords.levels(), 3));
}

/** Loads what the panels of the results offer; gives the city's districts, and a way to ask for what did not come. */
export function useSearchWords() {
  const dispatch = useAppDispatch();
  const loadMissing = useWords(() => {
    // Read inside the callback, so the store is looked at when the loads are put together. The
    // enum and role lists are left out once they have entries.
    const { app } = appStore.getState();
    return [
      () => dispatch(houseListActions.getRegionData()),
      () => loadNewHomeWords(dispatch),
      ...(Object.keys(app.HouseFilterEnum).length ? [] : [() => dispatch(appActions.getHouseListFilterEnum())]),
      ...(app.preOwnedHouseRoleList.length ? [] : [() => dispatch(appActions.getHouseRoleList())]),
    ];
  });
  const districts = useAppSelector((state) => state.houseList.cityAreaTrade);
  return { districts, loadMissing };
}
