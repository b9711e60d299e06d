/*
 * Opens the search page and hands it two callbacks, one for a text or school and one for a single
 * community. Both reset the filter of the tab shown, write the new search to the store, refresh
 * that list and scroll it to the top.
 */
import { BURIED_API } from '@/core/BURIED_API';
import { events } from '@/core/events';
import { kindAt, paraAt, resAt } from '@/core/houseKinds';
import { NavigationService } from '@/core/NavigationService';
import type { FoundEstate } from '@/services/houseService';
import { houseListActions } from '@/store/actions/houseListActions';
import { appStore, useAppDispatch } from '@/store/appStore';
import type { HouseParameters } from '@/store/houseParameters';

/**
 * Both arrays are indexed by `tabIndex`, so their order must stay second-hand, rental, new homes.
 */
const POINTS = [BURIED_API.PERLIST_SEARCH, BURIED_API.RENTLIST_SEARCH, BURIED_API.NEWLIST_SEARCH];
const TO_TOP = ['scrollPreOwnedListToTop', 'scrollRentListToTop', 'scrollNewListToTop'] as const;

export const scrollToTopOf = (tabIndex: number) => events.emit(TO_TOP[tabIndex]);

export type ChosenEstate = Pick<FoundEstate, 'id' | 'name'> & { countryName?: string; tradeName?: string };

/** Opens the keyword search, and applies what the user picks there. */
export function useHouseSearch(closePanels: () => void) {
  const dispatch = useAppDispatch();
  const { houseListChangePara, houseListChangeFilter, houseSearchResetFilter, refreshHouseList } = houseListActions;
  // Asked on each call, because the callbacks run later, from the search page.
  const shownTab = () => appStore.getState().houseList.tabIndex;

  /** A text or a school; a community chosen before is left. */
  const fuzzySearch = (kind?: 'school') => {
    const tabIndex = shownTab();
    dispatch(houseSearchResetFilter(kindAt(tabIndex)));
    // Read after the reset, so that the pending value applied is the one now in the store.
    const { houseList } = appStore.getState();
    const [used, pending] =
      kind === 'school' ? (['SchoolObjUsed', 'SchoolObj'] as const) : (['SearchTextUsed', 'SearchText'] as const);
    // The refresh waits in the callback until the applied value has been changed.
    dispatch(
      houseListChangePara(used, houseList[`${paraAt(tabIndex)}${pending}`], tabIndex, () =>
        dispatch(refreshHouseList(resAt(tabIndex))),
      ),
    );
    scrollToTopOf(tabIndex);
  };

  /** One community, in place of text and label. */
  const preciseSearch = (estate: ChosenEstate) => {
    const tabIndex = shownTab();
    const fields: Partial<HouseParameters> = {
      SearchText: '',
      SearchTextUsed: '',
      FeatureLabel: null,
      AddressObj: {},
      AddressObjUsed: {},
      EstateName: estate.name,
      EstateCountryName: estate.countryName ?? '',
      EstateTradeName: estate.tradeName ?? '',
    };
    // The reset comes first, so that it cannot undo the fields written after it.
    dispatch(houseSearchResetFilter(kindAt(tabIndex)));
    for (const [field, value] of Object.entries(fields)) dispatch(houseListChangeFilter(field, value, tabIndex));
    dispatch(houseListChangeFilter('EstateID', estate.id, tabIndex));
    scrollToTopOf(tabIndex);
    // Buildings and average price are extras: if either call fails, the list is still refreshed.
    dispatch(houseListActions.getHouseBlock(tabIndex, estate.id)).catch(() => {});
    dispatch(houseListActions.getEstateAveragePrice(tabIndex, estate.id)).catch(() => {});
    dispatch(refreshHouseList(resAt(tabIndex)));
  };

  return () => {
    const tabIndex = shownTab();
    closePanels();
    const { houseList } = appStore.getState();
    // The search starts from the applied text, so a text typed earlier but never applied is
    // dropped.
    dispatch(houseListChangePara('SearchText', houseList[`${paraAt(tabIndex)}SearchTextUsed`], tabIndex));
    NavigationService.goPage({ tabIndex, fuzzySearch, preciseSearch }, 'HouseListSearch', POINTS[tabIndex]);
  };
}
