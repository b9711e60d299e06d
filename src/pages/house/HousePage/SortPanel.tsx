/*
 * Connects the sort menu to one tab of the house list: the options, type and direction come from
 * the store under the tab's names, and a pick is written back there before the list is refreshed
 * and scrolled to the top.
 */
import type { FilterPanelProps } from '@/component/shared/filters/FilterBar';
import type { Sort } from '@/component/shared/houseFilters/nextSort';
import { SortMenu } from '@/component/shared/houseFilters/SortMenu';
import { kindAt, paraAt, resAt } from '@/core/houseKinds';
import { houseListActions } from '@/store/actions/houseListActions';
import { useAppDispatch, useAppSelector } from '@/store/appStore';
import { scrollToTopOf } from './useHouseSearch';

interface Props extends FilterPanelProps {
  tabIndex: 0 | 1 | 2;
}

export function SortPanel({ tabIndex, ...panel }: Props) {
  const dispatch = useAppDispatch();
  const prefix = paraAt(tabIndex);
  const options = useAppSelector(({ houseList }) => houseList[`${kindAt(tabIndex)}_Sort`]);
  const type = useAppSelector(({ houseList }) => houseList[`${prefix}OrderByType`]);
  const order = useAppSelector(({ houseList }) => houseList[`${prefix}OrderByOrder`]);

  const apply = (next: Sort) => {
    const { houseListChangeFilter } = houseListActions;
    // A sort without a direction is stored as 'desc', the same direction the menu gets as
    // `firstOrder`. Both fields are set before the refresh is asked for.
    dispatch(houseListChangeFilter('OrderByOrder', next.order ?? 'desc', tabIndex));
    dispatch(houseListChangeFilter('OrderByType', next.type, tabIndex));
    dispatch(houseListActions.refreshHouseList(resAt(tabIndex)));
    scrollToTopOf(tabIndex);
  };

  return <SortMenu {...panel} options={options} sort={{ type, order }} firstOrder="desc" onSort={apply} />;
}
