/*
 * Shows the filters in force on one customer list as chips, and takes them off singly or all at
 * once.
 */
import { FilterChips } from '@/component/shared/houseFilters/FilterChips';
import type { FilterTag } from '@/core/houseFilters/chips';
import { useAppDispatch, useAppSelector } from '@/store/appStore';
import { type CustomerListName, customerLists } from './customerLists';
import { chipsOfList, removeChip } from './listChips';

/** Each chip's cross takes that filter off. */
export function AppliedFilters({ list }: { list: CustomerListName }) {
  const dispatch = useAppDispatch();
  // Selecting a string makes the comparison go by content: equal chips cause no new render, even
  // if the array behind them is a new one.
  const chips = JSON.parse(useAppSelector((state) => JSON.stringify(chipsOfList(list, state)))) as FilterTag[];
  const { reset, search, refresh } = customerLists[list];
  return (
    <FilterChips
      chips={chips}
      onRemove={(chip) => dispatch(removeChip(list, chip))}
      onReset={() => {
        // The filters and the search word are cleared before the refresh, so that the list is
        // asked for with neither.
        reset(dispatch);
        search('', dispatch);
        refresh(dispatch);
      }}
    />
  );
}
