/*
 * Turns the filters, place, sort and search text of a list into chips, takes one chip off again,
 * and derives the button texts from the same chips. What applies is read from the store through
 * customerLists, so chips and buttons cannot disagree about it. Removing a chip writes the changed
 * fields first and then refreshes the list.
 */
import { chipsOf, type FilterTag, withoutChip } from '@/core/houseFilters/chips';
import { fieldsUnder } from '@/core/houseKinds';
import { customerListActions, customerTabLists } from '@/store/actions/customerListActions';
import type { AsyncAction } from '@/store/appStore';
import type { RootState } from '@/store/rootReducer';
import { type CustomerListName, customerLists, customerSorts, NO_PLACE } from './customerLists';

const { customerListChangeFields } = customerListActions;

/** What narrows or sorts the own customers of every kind, by the chip that takes it off. */
const outside: Record<string, object | undefined> = {
  CityAreaName: NO_PLACE,
  TradeAreaName: { tradeAreaId: '', tradeAreaIdUsed: '' },
  OrderByType: { orderType: undefined },
};

/** Everything that applies to a list now. */
export function chipsOfList(list: CustomerListName, state: RootState): FilterTag[] {
  const { customerList } = state;
  const { textOf, filters } = customerLists[list];
  const { prefix, sections } = filters(customerList);
  const place = {
    CityAreaIdUsed: customerList.cityAreaIdUsed,
    TradeAreaIdUsed: customerList.tradeAreaIdUsed,
    OrderByType: customerList.orderType,
    OrderByOrder: customerList.order,
  };
  // Spreading false adds nothing, so only the own list gets place and sort fields. The search text
  // comes last and wins over a field of the same name.
  const fields = {
    ...fieldsUnder(prefix, customerList),
    ...(list === 'own' && place),
    SearchTextUsed: textOf(customerList),
  };
  return chipsOf(fields, {
    sections,
    lists: customerTabLists(state),
    districts: customerList.cityAreaTrade,
    sortOptions: [...customerSorts],
  });
}

export const removeChip =
  (list: CustomerListName, chip: FilterTag): AsyncAction<void> =>
  (dispatch, getState) => {
    const { search, filters, refresh } = customerLists[list];
    const { customerList } = getState();
    const { prefix, sections } = filters(customerList);
    // A function, so that the remaining fields are worked out only when the chip is an ordinary
    // filter, not the search text or an entry of `outside`.
    const without = () => Object.fromEntries(withoutChip(chip, fieldsUnder(prefix, customerList), sections));
    if (chip.key === 'SearchTextUsed') search('', dispatch);
    else if (outside[chip.key]) dispatch(customerListChangeFields('', outside[chip.key]!));
    else dispatch(customerListChangeFields(prefix, without()));
    refresh(dispatch);
  };

/** What the buttons above a list say while their filters apply. */
export function barTexts(list: CustomerListName, state: RootState): Record<string, string | undefined> {
  const chips = chipsOfList(list, state);
  // The first key with a non-empty value wins, so a trade area is shown in preference to its city
  // area.
  const textOf = (...keys: string[]) => keys.map((key) => chips.find((chip) => chip.key === key)?.value).find(Boolean);
  // Search text, place and sort are left out of the count. Chips for a text, a city area and two
  // filters give "筛选 2".
  const filters = chips.filter(({ key }) => key !== 'SearchTextUsed' && !outside[key]).length;
  // A requirementType of 2 gives 租赁; 0 or an unset one gives an empty text.
  return {
    需求: ['', '二手', '租赁', '新房'][state.customerList.requirementType || 0],
    区域: textOf('TradeAreaName', 'CityAreaName'),
    排序: textOf('OrderByType') && '排序',
    筛选: filters ? `筛选 ${filters}` : '',
  };
}
