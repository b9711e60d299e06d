/*
 * Shows four lists, two pools times two house types, and keeps a separate query for each of them.
 * The chosen pool and type pick the current query, which the sort menu, the filter and the search
 * layer read and change. Their results go through apply, which closes the panel and replaces that
 * one query; the list concerned sees a new object and loads again, while the other three keep
 * theirs. Tabs and swiping lead to the same two functions, so captions and pages stay in step.
 */
import Search from 'lucide-react-native/icons/search';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CheckBox } from '@/component/PQComponent/CheckBox';
import { PQModalBox } from '@/component/PQComponent/PQModalBox';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { DropButton } from '@/component/shared/filters/DropButton';
import { SortMenu } from '@/component/shared/houseFilters/SortMenu';
import { SearchLayer } from '@/component/shared/lists/SearchLayer';
import { Page } from '@/component/shared/page/Page';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import { SwipePager } from '@/component/shared/tabs/SwipePager';
import { scaleSize } from '@/core/metrics';
import { DiskHouseList } from './DiskHouseList';
import {
  type DiskDataType,
  type DiskHouseType,
  type DiskQuery,
  houseStatuses,
  houseTypes,
  pools,
  sortName,
  sortOptions,
} from './diskFilters';

type Panel = 'sort' | 'filter' | 'search';

/**
 * A function rather than a constant, so that each of the four lists starts with an object of its
 * own.
 */
const unfiltered = (): DiskQuery => ({ searchText: '' });

/** Houses that are off the market: the store's and the region's, once for sale or to let. */
export default function DiskDataList() {
  const [diskDataType, setDiskDataType] = useState<DiskDataType>('store');
  const [houseType, setHouseType] = useState<DiskHouseType>('pre');
  // A single value for three panels, so that two cannot be open together; undefined means that
  // none is.
  const [panel, setPanel] = useState<Panel>();
  // The status ticked in the filter panel, not yet applied. It reaches the query only through the
  // confirm button.
  const [houseStatusShow, setHouseStatusShow] = useState<number>();
  const [queries, setQueries] = useState(() => ({
    store: { pre: unfiltered(), rent: unfiltered() },
    region: { pre: unfiltered(), rent: unfiltered() },
  }));
  // Follows the pool and type on show, so the buttons and panels below describe that list alone.
  const query = queries[diskDataType][houseType];

  const close = () => setPanel(undefined);
  /** A panel tells that it has slid shut when another one may be open already. */
  const closeOf = (closed: Panel) => () => setPanel((open) => (open === closed ? undefined : open));
  const toggle = (next: Panel) => {
    // Starts from the status that applies and so drops ticks that were never confirmed: with 2
    // applied and 4 ticked, closing the panel and opening it again shows 2.
    if (next === 'filter') setHouseStatusShow(query.houseStatus);
    // The button of the open panel closes it, another button switches straight over. With "sort"
    // open, a press on the filter button makes the value "filter", and the late report of the sort
    // menu must then leave it alone.
    setPanel(panel === next ? undefined : next);
  };

  /** Every new query loads its list anew, be it equal to the last one. */
  const apply = (next: DiskQuery) => {
    close();
    // The copy of next is what makes an equal query load again, because the list compares objects
    // and not their contents. For the region's rentals only queries.region.rent is replaced; the
    // other three objects stay the same and their lists keep their rows.
    setQueries({ ...queries, [diskDataType]: { ...queries[diskDataType], [houseType]: { ...next } } });
  };
  /** However its layer closes, the list searches for what stands there. */
  const search = (searchText: string) => apply({ ...query, searchText });
  // Called by the captions and by the pager alike. The panel closes first, since it shows the
  // query of the list that is being left.
  const showPool = (index: number) => {
    close();
    setDiskDataType(pools[index].key);
  };
  // The type is shared by both pools: whoever looks at rentals in the store and changes the pool
  // sees the region's rentals.
  const showType = (index: number) => {
    close();
    setHouseType(houseTypes[index].key);
  };

  // The state holds keys, while tabs and pagers count positions. The keys are typed from these
  // same arrays, so a position is found for each of them.
  const poolIndex = pools.findIndex(({ key }) => key === diskDataType);
  const typeIndex = houseTypes.findIndex(({ key }) => key === houseType);

  // The outer pager moves between pools and holds an inner pager of types for each. Every list
  // gets its own query, but isShown is true for just one of the four, which decides what loads and
  // what answers an event.
  return (
    <Page
      midView={
        <CaptionTabs
          captions={pools.map(({ title }) => title)}
          index={poolIndex}
          onChange={showPool}
          style={styles.pools}
        />
      }
      rightIcon={Search}
      rightClick={() => setPanel('search')}
    >
      <View style={styles.strip}>
        <CaptionTabs
          captions={houseTypes.map(({ title }) => title)}
          index={typeIndex}
          onChange={showType}
          style={styles.types}
        />
        <View style={styles.buttons}>
          <DropButton idle="排序" applied={sortName(query)} isOpen={panel === 'sort'} onPress={() => toggle('sort')} />
          <DropButton
            idle="筛选"
            applied={query.houseStatus === undefined ? undefined : '筛选'}
            isOpen={panel === 'filter'}
            onPress={() => toggle('filter')}
          />
        </View>
      </View>
      <DividerLine />
      <View style={styles.lists}>
        <SwipePager
          index={poolIndex}
          onChange={showPool}
          pages={pools.map((pool) => ({
            key: pool.key,
            content: (
              <SwipePager
                index={typeIndex}
                onChange={showType}
                pages={houseTypes.map((type) => ({
                  key: type.key,
                  content: (
                    <DiskHouseList
                      pool={pool.key}
                      type={type.key}
                      query={queries[pool.key][type.key]}
                      isShown={pool.key === diskDataType && type.key === houseType}
                    />
                  ),
                }))}
              />
            ),
          }))}
        />
        <SortMenu
          isOpen={panel === 'sort'}
          onClose={closeOf('sort')}
          options={sortOptions}
          sort={{ type: query.orderByType, order: query.orderByOrder }}
          firstOrder="asc"
          onSort={({ type, order }) => apply({ ...query, orderByType: type, orderByOrder: order })}
        />
        <PQModalBox
          isOpen={panel === 'filter'}
          onClosed={closeOf('filter')}
          hasFooter
          onReset={() => setHouseStatusShow(undefined)}
          onConfirm={() => apply({ ...query, houseStatus: houseStatusShow })}
          style={styles.filterPanel}
          contentView={
            <CheckBox<(typeof houseStatuses)[number], number>
              style={styles.statuses}
              title="状态"
              numberOfLines={2}
              listData={houseStatuses}
              value={houseStatusShow ?? null}
              hasControlled
              handleChange={setHouseStatusShow}
            />
          }
        />
      </View>
      <SearchLayer
        isOpen={panel === 'search'}
        placeholder="请输入楼盘名称、房源编号"
        text={query.searchText}
        onSearch={search}
        onCancel={search}
      />
    </Page>
  );
}

/**
 * The area of the lists takes the height left under the strip and clips what is laid out inside
 * it, the sort menu and the filter included.
 */
const styles = StyleSheet.create({
  pools: { width: '100%' },
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: scaleSize(84),
    paddingHorizontal: scaleSize(32),
    backgroundColor: '#FFFFFF',
  },
  types: { width: scaleSize(240), marginLeft: scaleSize(-24) },
  buttons: { flexDirection: 'row', gap: scaleSize(48) },
  lists: { flex: 1, overflow: 'hidden' },
  filterPanel: { height: scaleSize(420) },
  statuses: { paddingHorizontal: scaleSize(32), paddingTop: scaleSize(36) },
});
