/*
 * Collects the requests that fill the filter panels and hands them to `useWords` as functions, so
 * that it decides when they run. The filter enums and the role list are left out once the store
 * has them.
 */
import { useCallback } from 'react';
import { loadNewHomeWords } from '@/component/shared/houseFilters/loadNewHomeWords';
import { useWords } from '@/component/shared/houseFilters/useWords';
import { appActions } from '@/store/actions/appActions';
import { houseListActions } from '@/store/actions/houseListActions';
import { appStore, useAppDispatch } from '@/store/appStore';

/** Loads what the panels offer. `loadMissing` asks again for what did not come, `reloadWords` for those of one tab. */
export function useHouseFilterWords() {
  const dispatch = useAppDispatch();
  const loadMissing = useWords(() => {
    // Read from the store when the list is built, not from a render, so it sees what earlier
    // requests brought.
    const { app } = appStore.getState();
    return [
      () => dispatch(houseListActions.getRegionData()),
      () => dispatch(houseListActions.getMetroLineList()),
      () => dispatch(houseListActions.getHouseUnionStatus()),
      () => dispatch(appActions.getUserStoreLocation()),
      () => loadNewHomeWords(dispatch),
      ...(Object.keys(app.HouseFilterEnum).length ? [] : [() => dispatch(appActions.getHouseListFilterEnum())]),
      ...(app.preOwnedHouseRoleList.length ? [] : [() => dispatch(appActions.getHouseRoleList())]),
    ];
  });

  // Tab 2 has its own words; the other tabs ask for the union status. Failures are swallowed, so a
  // caller can await this without a catch.
  const reloadWords = useCallback(
    (tabIndex: number): Promise<void> =>
      (tabIndex === 2 ? loadNewHomeWords(dispatch) : dispatch(houseListActions.getHouseUnionStatus())).catch(() => {}),
    [dispatch],
  );
  return { reloadWords, loadMissing };
}
