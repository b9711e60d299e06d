/*
 * Turns the filters in the store into chips and lets the user take them off one by one or all
 * together. The hook gathers the chips with the fields and sections they came from; the component
 * needs those again to work out which fields a removed chip changes. After a removal or a reset
 * the list is reloaded and scrolled to its top.
 */
import { useMemo } from 'react';
import { FilterChips } from '@/component/shared/houseFilters/FilterChips';
import { chipsOf, type FilterTag, withoutChip } from '@/core/houseFilters/chips';
import { houseTabFilters } from '@/core/houseFilters/sections';
import { fieldsUnder, kindAt, paraAt, resAt } from '@/core/houseKinds';
import { houseListActions, houseTabLists } from '@/store/actions/houseListActions';
import { useAppDispatch, useAppSelector } from '@/store/appStore';
import { scrollToTopOf } from './useHouseSearch';

/** What narrows one list of the house tab. */
export function useAppliedFilters(tabIndex: 0 | 1 | 2) {
  const app = useAppSelector((state) => state.app);
  const houseList = useAppSelector((state) => state.houseList);
  // Computed again only when the house list state or the tab changes.
  const fields = useMemo(() => fieldsUnder(paraAt(tabIndex), houseList), [houseList, tabIndex]);
  const sections = houseTabFilters[tabIndex];
  const chips = chipsOf(fields, {
    sections,
    lists: houseTabLists({ app, houseList }),
    districts: houseList.cityAreaTrade,
    sortOptions: houseList[`${kindAt(tabIndex)}_Sort`],
  });
  return { chips, fields, sections };
}

/** Each chip's cross takes that filter off. */
export function AppliedFilters({ tabIndex }: { tabIndex: 0 | 1 | 2 }) {
  const dispatch = useAppDispatch();
  const { chips, fields, sections } = useAppliedFilters(tabIndex);
  // Also handed to the reset action as its callback.
  const refresh = () => {
    dispatch(houseListActions.refreshHouseList(resAt(tabIndex)));
    scrollToTopOf(tabIndex);
  };

  const removeFilter = (chip: FilterTag) => {
    // One chip can stand for several fields, so each pair is dispatched first and the list is
    // reloaded once, after the last.
    for (const [field, value] of withoutChip(chip, fields, sections)) {
      dispatch(houseListActions.houseListChangeFilter(field, value, tabIndex));
    }
    refresh();
  };

  return (
    <FilterChips
      chips={chips}
      onRemove={removeFilter}
      onReset={() => dispatch(houseListActions.resetSearchFilter(tabIndex, refresh))}
    />
  );
}
