/*
 * Shows the rows behind a figure as a paged table, upright or wide. Tab, filter, search and sort
 * are kept here and together make up the query; they are also the dependencies of the paged list.
 * Changing the tab resets the other three. The search screen reports back through a callback that
 * is handed to it, and both forms of the table get the same list and sort, so turning the phone
 * keeps them.
 */
import Search from 'lucide-react-native/icons/search';
import TabletSmartphone from 'lucide-react-native/icons/tablet-smartphone';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import type { TableSort } from '@/component/shared/tables/FigureTable';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import { useScreen } from '@/core/hooks/useScreen';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { type DataType, type DetailQuery, dataScreenApi, type StockType } from '@/services/dataScreenService';
import { ScreenPeriodFilter } from '../parts/ScreenPeriodFilter';
import { freshFilter, requestOf, type ScreenFilter } from '../parts/screenPeriod';
import type { SearchType } from '../SearchDataScreen/SearchDataScreen';
import { DetailTable } from './DetailTable';
import { columnsOf, dimensions } from './detailColumns';
import { WideTable } from './WideTable';

/**
 * From the kind of name searched for to the query field that carries it.
 */
const nameFields = { 门店: 'storeName', 商圈: 'districtName', 大区: 'regionName', 品牌: 'brandName' } as const;

const SIZE = 15;
/** The phone has turned back by then. */
const ONCE_UPRIGHT = 500;

interface Params {
  title: DataType;
  /** Of the figures that led here. */
  filter?: ScreenFilter;
  /** Which houses are counted: those on sale, or those that are only known. */
  stockType?: StockType;
}

/** The stores, trade areas, regions or brands behind figures of the data screen, as a table. */
export default function DataScreenDetail({ params: { title, filter: first, stockType } }: ScreenProps<Params>) {
  const { leaveAfter } = useScreen();
  const [tabIndex, setTabIndex] = useState(0);
  // The filter passed in is a starting value. Later changes stay on this screen and don't reach
  // the tab that opened it.
  const [filter, setFilter] = useState(() => first ?? freshFilter());
  const [search, setSearch] = useState<{ content: string; typeName: SearchType }>();
  const [sort, setSort] = useState<TableSort>();
  const [isWide, setWide] = useState(false);

  const list = usePagedList(
    (page) => {
      // The sort is stored by column name, and the columns depend on title and tab. The name is
      // looked up here to get the server's `orderName`; if no column has it, both order fields are
      // sent as null.
      const order = columnsOf(title, tabIndex).find(({ name }) => name === sort?.column);
      // The order of the lines matters: the four name fields are first set to null, and the search
      // then overwrites one of them. A search of kind 商圈 fills `districtName` and leaves the other
      // three null. Tabs count from 1 in the query, so the first tab, index 0, is sent as 1.
      // `type` is added for stock type 2 and otherwise left out altogether.
      const query: DetailQuery = {
        ...requestOf(filter),
        tab: tabIndex + 1,
        ...(stockType === 2 && { type: stockType }),
        storeName: null,
        districtName: null,
        regionName: null,
        brandName: null,
        ...(search && { [nameFields[search.typeName]]: search.content }),
        orderName: order?.orderName ?? null,
        orderType: order && sort ? (sort.isRising ? 'asc' : 'desc') : null,
        page,
        size: SIZE,
      };
      // The last argument is true for the first page and false for the ones after it.
      return dataScreenApi.getDataDetail(query, title, page === 1);
    },
    [title, stockType, tabIndex, filter, search, sort],
  );

  // A search or sort of the old tab may name something the new one lacks, so both are dropped
  // along with the filter. React batches the four updates into one render, so the list doesn't see
  // a new tab with an old filter. `ScreenPeriodFilter` has the tab as its key and is mounted anew
  // as well.
  const switchTab = (index: number) => {
    setTabIndex(index);
    setFilter(freshFilter);
    setSearch(undefined);
    setSort(undefined);
  };
  const openSearch = () => {
    // Called by the search screen with what was entered. Empty content clears the search, which
    // also takes the active state off the icon.
    const searchContent = (content: string, typeName: SearchType) =>
      setSearch(content ? { content, typeName } : undefined);
    // Hands over the current search so that it can be taken up again, or null for both parts when
    // there is none.
    const { content = null, typeName = null } = search ?? {};
    NavigationService.goPage({ searchContent, searchContentText: content, typeName }, 'SearchDataScreen');
  };

  // Takes the wide table down first and then leaves after the delay. Turning back, by contrast,
  // just sets `isWide` to false and stays on this screen.
  const leaveWideTable = () => {
    setWide(false);
    leaveAfter(ONCE_UPRIGHT);
  };

  const table = { list, title, tabIndex, sort, onSort: setSort };
  // Has to come after the hooks above: React needs the same hooks in the same order at each
  // render, whichever form is shown.
  if (isWide) return <WideTable {...table} onTurnBack={() => setWide(false)} onClose={leaveWideTable} />;
  return (
    <Page
      title={title}
      rightIcon={Search}
      rightIconLabel="搜索"
      rightClick={openSearch}
      isRightIconActive={search !== undefined}
    >
      <CaptionTabs captions={dimensions} index={tabIndex} onChange={switchTab} style={styles.tabs} />
      <ScreenPeriodFilter key={tabIndex} filter={filter} setFilter={setFilter} hasCity>
        <View style={styles.head}>
          <Text style={styles.dimension}>{dimensions[tabIndex] + (stockType === 2 ? '（资料盘）' : '')}</Text>
          {list.rows.length > 0 && (
            <Pressable style={styles.turn} onPress={() => setWide(true)} hitSlop={10} accessibilityRole="button">
              <TabletSmartphone size={scaleSize(30)} color={TEXT_COLOR.THEME} strokeWidth={1.75} />
              <Text style={styles.turnText}>横屏查看</Text>
            </Pressable>
          )}
        </View>
        <View style={styles.table}>
          <DetailTable {...table} />
        </View>
      </ScreenPeriodFilter>
    </Page>
  );
}

/**
 * `table` takes the height that is left below the heading row, which is fixed so that it doesn't
 * shrink when the turn button is absent.
 */
const styles = StyleSheet.create({
  tabs: { backgroundColor: '#FFFFFF' },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: scaleSize(84),
    paddingHorizontal: scaleSize(24),
    backgroundColor: '#FFFFFF',
  },
  dimension: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  turn: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(8) },
  turnText: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.THEME },
  table: { flex: 1, paddingHorizontal: scaleSize(24), backgroundColor: '#FFFFFF' },
});
