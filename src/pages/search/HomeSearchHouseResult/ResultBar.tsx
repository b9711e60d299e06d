/*
 * Draws the bar above a result list and keeps the panels for region, sort and filter. The choices
 * live in the store under keys made from the house kind, and the only state held here is which
 * panel is open. Panels send field changes either to write, which stores them and leaves the list
 * alone, or to apply, which stores them, closes the panel and calls onChange so that the parent
 * can fetch again. A district has two fields, CityAreaId for the one being looked at and
 * CityAreaIdFilter for the one in force, and opening, switching or dismissing a panel copies the
 * second back over the first.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { PQModalBox } from '@/component/PQComponent/PQModalBox';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { DropButton } from '@/component/shared/filters/DropButton';
import { FilterChips } from '@/component/shared/houseFilters/FilterChips';
import { FilterSections } from '@/component/shared/houseFilters/FilterSections';
import { SortMenu } from '@/component/shared/houseFilters/SortMenu';
import { type FieldChanges, type FilterTag, withoutChip } from '@/core/houseFilters/chips';
import { searchFilters } from '@/core/houseFilters/sections';
import { fieldsUnder, paraAt, resAt } from '@/core/houseKinds';
import { scaleSize, setSpText, windowSize } from '@/core/metrics';
import { TEXT_COLOR } from '@/core/ThemeTokens';
import { getFilterTags, searchHouseActions, searchLists } from '@/store/actions/searchHouseActions';
import { useAppDispatch, useAppSelector } from '@/store/appStore';
import type { CityArea } from '@/store/regions';
import type { HouseKindNumber } from '../HomeSearchHouse/suggestions';
import { ResultRegion } from './ResultRegion';

/**
 * The parent supplies the list as children and does the fetching. onOpen runs on each press of one
 * of the three buttons, even a press that closes a panel, so it must be cheap to repeat.
 */
interface Props {
  kind: HouseKindNumber;
  districts: CityArea[];
  /** Members of a group can narrow a list to its houses. */
  isInGroup: boolean;
  onOpen: () => void;
  /** A filter applies now, or no longer. */
  onChange: () => void;
  children: ReactNode;
}

/**
 * Pairs each name with an empty string: emptied('TradeAreaId', 'TradeAreaName') gives
 * [['TradeAreaId', ''], ['TradeAreaName', '']].
 */
const emptied = (...fields: string[]): FieldChanges => fields.map((field) => [field, '']);

/** Here a chip of a place stands for names that the panel has stored. */
const PLACE: Record<string, FieldChanges | undefined> = {
  CityAreaName: emptied(
    'CityAreaId',
    'CityAreaIdFilter',
    'TradeAreaId',
    'TradeAreaIdFilter',
    'CityAreaName',
    'TradeAreaName',
  ),
  TradeAreaName: emptied('TradeAreaId', 'TradeAreaIdFilter', 'TradeAreaName'),
  OrderByType: [
    ['OrderByType', undefined],
    ['OrderByOrder', ''],
  ],
};

/** Number of results, the three panels, and the filters that apply. */
export function ResultBar({ kind, districts, isInGroup, onOpen, onChange, children }: Props) {
  const dispatch = useAppDispatch();
  // One value for all three panels, so two can't be open at once; undefined means that all are
  // shut.
  const [panel, setPanel] = useState<'region' | 'sort' | 'filter'>();
  // Kinds count from 1 and the tables from 0, hence the minus one. para starts the store keys of
  // the request fields, res those of the results.
  const [para, res] = [paraAt(kind - 1), resAt(kind - 1)];
  const searchHouse = useAppSelector((state) => state.searchHouse);
  const app = useAppSelector((state) => state.app);
  const fields: Record<string, unknown> = fieldsUnder(para, searchHouse);
  // The section applied as RoleHouseRange is offered to group members only. Chips are removed with
  // this same narrowed list.
  const sections = searchFilters[kind - 1].filter(
    (section) => isInGroup || !('applied' in section && section.applied === 'RoleHouseRange'),
  );
  const sorts = searchHouse[`${para}_SortData`];
  const sortType = searchHouse[`${para}OrderByType`];
  // On the sort button 'asc' reads as 正序, and any other value, an empty one included, as 倒序.
  const order = searchHouse[`${para}OrderByOrder`];
  // Stays undefined when no option has the stored key, and the button then gets no applied text.
  const sortName = sorts.find(({ key }) => key === sortType)?.value;

  // One dispatch per field, in the order given. Nothing is fetched, so the region and filter
  // panels can use it while the user is still choosing.
  const write = (changes: FieldChanges) => {
    for (const [field, value] of changes) dispatch(searchHouseActions.searchHouseChangeFilter(field, value, kind));
  };
  // The fields are stored before onChange runs, because the refresh it starts has to find the new
  // values. An empty list of changes is allowed and just closes the panel and refreshes.
  const apply = (changes: FieldChanges) => {
    write(changes);
    setPanel(undefined);
    onChange();
  };
  /** A district that was only looked at must not travel with the next request. */
  const browseApplied = () =>
    write([
      ['CityAreaId', fields.CityAreaIdFilter ?? ''],
      ['TradeAreaId', fields.TradeAreaIdFilter ?? ''],
    ]);

  // Pressing the button of the open panel shuts it, and pressing another switches straight over.
  // The applied district is put back first, so the region panel opens on the district in force and
  // not on one left from browsing.
  const toggle = (next: typeof panel) => {
    browseApplied();
    onOpen();
    // Runs for the filter button alone, before the panel is shown, and also when the press closes
    // it.
    if (next === 'filter') dispatch(searchHouseActions.rectifySearchHouseFilterIndex(kind));
    setPanel(panel === next ? undefined : next);
  };
  /** A panel tells that it has slid shut when another one may be open already. */
  const closeOf = (closed: typeof panel) => () => {
    // With the region panel open, a press on sort sets panel to 'sort'. When the region box then
    // reports that it has closed, 'sort' differs from 'region' and the call ends here; without
    // this test it would shut the sort panel that has just opened.
    if (panel !== closed) return;
    browseApplied();
    setPanel(undefined);
  };

  /** For new homes this takes the sort off too, which the list has to follow. */
  const reset = () => {
    // The filter panel stays open after a reset. For kinds 1 and 2 the list keeps its rows until
    // the user confirms. sortType below was read at render, so it still tells whether a sort was
    // set before this dispatch.
    dispatch(searchHouseActions.searchHouseResetFilter(kind));
    if (kind === 3 && sortType) onChange();
  };

  // Chips for the district, the trade area and the sort have fixed changes in PLACE; the others
  // are worked out from the fields and sections. Removing the district clears its trade area as
  // well, while removing the trade area leaves the district.
  const removeTag = (tag: FilterTag) => apply(PLACE[tag.key] ?? withoutChip(tag, fields, sections));
  // The trade area is the narrower place and goes first. An empty string has to fall through to
  // the district, which ?? would not do.
  const place = String(fields.TradeAreaName || fields.CityAreaName || '');
  // The dash stands in while the store has no total; a total of 0 is shown as 0.
  const count = searchHouse[`${res}TotalRecords`] ?? '-';

  return (
    <>
      <View style={styles.bar}>
        <Text style={styles.count}>
          {kind === 3 ? '项目共' : '房源共'}
          <Text style={styles.number}>{count}</Text>
          {kind === 3 ? '个' : '套'}
        </Text>
        <DropButton idle="区域" applied={place} isOpen={panel === 'region'} onPress={() => toggle('region')} />
        <DropButton
          idle="排序"
          applied={sortName && sortName + (order === 'asc' ? '正序' : '倒序')}
          isOpen={panel === 'sort'}
          onPress={() => toggle('sort')}
        />
        <DropButton idle="筛选" isOpen={panel === 'filter'} onPress={() => toggle('filter')} />
      </View>
      <DividerLine />
      <View style={styles.area}>
        <FilterChips chips={getFilterTags(kind, searchHouse, app)} onRemove={removeTag} />
        {children}
        <PQModalBox
          isOpen={panel === 'region'}
          onClosed={closeOf('region')}
          style={{ height: scaleSize(600) }}
          contentView={<ResultRegion districts={districts} fields={fields} write={write} apply={apply} />}
        />
        <SortMenu
          isOpen={panel === 'sort'}
          onClose={closeOf('sort')}
          options={sorts}
          sort={{ type: sortType, order }}
          firstOrder="asc"
          onSort={(next) =>
            apply([
              ['OrderByOrder', next.order ?? ''],
              ['OrderByType', next.type],
            ])
          }
        />
        <PQModalBox
          isOpen={panel === 'filter'}
          onClosed={closeOf('filter')}
          hasFooter
          onReset={reset}
          onConfirm={() => {
            // The picks were already written to the store one by one, so after this action no
            // field is left to change and apply gets an empty list, for closing and refreshing
            // only.
            dispatch(searchHouseActions.applySearchHouseFilter(kind));
            apply([]);
          }}
          style={{ height: 0.7 * windowSize().height }}
          contentView={
            <ScrollView keyboardShouldPersistTaps="handled" showsVerticalScrollIndicator={false}>
              <FilterSections
                sections={sections}
                lists={searchLists(searchHouse, app)}
                picks={fields}
                onPick={(field, value) => write([[field, value]])}
              />
            </ScrollView>
          }
        />
      </View>
    </>
  );
}

/**
 * area takes the height left under the bar and clips what its children would draw outside it.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: scaleSize(24),
    height: scaleSize(80),
    paddingHorizontal: scaleSize(32),
  },
  count: { fontSize: setSpText(26), color: TEXT_COLOR.T_666 },
  number: { color: TEXT_COLOR.THEME },
  area: { flex: 1, overflow: 'hidden' },
});
