/*
 * Shows the two lists of recorded houses as tabs, with search, sort and filters kept apart per
 * tab. Three arrays run in parallel by tab index: `recordedTabs`, `filters` and `rows`. Sort,
 * filter panel, chips and search all end in `apply`, which replaces the filter object of the shown
 * tab; that object is the dependency its paged list loads by. The `refreshPrerecordHouseList`
 * event reloads the counts and the lists, and while a merge is running the page emits that event
 * itself on a timer, so one handler serves both outside changes and polling.
 */
import Funnel from 'lucide-react-native/icons/funnel';
import Search from 'lucide-react-native/icons/search';
import { useEffect, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { NoticeBar } from '@/component/shared/details/NoticeBar';
import { FilterBar } from '@/component/shared/filters/FilterBar';
import { FilterChips } from '@/component/shared/houseFilters/FilterChips';
import { SortMenu } from '@/component/shared/houseFilters/SortMenu';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import { HeaderTabs } from '@/component/shared/tabs/HeaderTabs';
import { TabPages } from '@/component/shared/tabs/TabPages';
import { AppStorage } from '@/core/AppStorage';
import { events, useEvent } from '@/core/events';
import { useLoad } from '@/core/hooks/useLoad';
import type { FilterFields } from '@/core/houseFilters/sections';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { returnOrderType } from '@/core/utils/filters';
import { formatAmountThousand } from '@/core/utils/money';
import { prerecordHouseApi } from '@/services/prerecordHouseService';
import { useAppSelector } from '@/store/appStore';
import { RecordedFilterPanel } from './RecordedFilterPanel';
import { RecordedHouses } from './RecordedHouses';
import {
  gridConnectionStatusData,
  houseStatusData,
  recordedRequest,
  recordedTabs,
  tagsOf,
  unfiltered,
  withoutTag,
} from './recordedFilters';

/** Milliseconds until the list looks whether a merge run has ended: houses are added only between the runs. */
const MERGE_LOOK = 3000;

/** The rows of one tab, loaded once it is shown. */
const useRows = (tab: 0 | 1, fields: FilterFields, shown: number) =>
  usePagedList(
    (page) => prerecordHouseApi.getHousepreinputList(recordedRequest(recordedTabs[tab], fields, page)),
    [fields],
    { isWaiting: shown !== tab },
  );

/** Houses that the store's agents have recorded in advance, and what has become of them. */
export default function PrerecordHouseList() {
  const [index, setIndex] = useState(0);
  // Holds the label of the open filter, or undefined when none is open. It lives here because the
  // add button also depends on it.
  const [openFilter, setOpenFilter] = useState<string>();
  // One entry per tab, in the order of `recordedTabs`. Both start from the same `unfiltered`
  // object, which is why changes are made on copies.
  const [filters, setFilters] = useState<FilterFields[]>([unfiltered, unfiltered]);
  const enums = useAppSelector(({ app }) => app.HouseFilterEnum);
  // The two status lists are added under the names that the filter sections refer to by string in
  // their `list` property, so these property names must not change alone.
  const lists = { ...enums, gridConnectionStatusData, houseStatusData };
  const totalData = useLoad(prerecordHouseApi.getHousepreinputHouseCount, []);

  // Both hooks run on each render in a fixed order, as React requires; the hidden tab is held back
  // by `isWaiting` and not by skipping its hook.
  const rows = [useRows(0, filters[0], index), useRows(1, filters[1], index)];
  useEvent('refreshPrerecordHouseList', (change) => {
    // After an addition the filter objects are copied: the values stay the same, but the new
    // references change the `[fields]` dependency of both lists. Other changes leave the filters
    // alone and call `renew` on each list.
    if (change === 'added') setFilters(filters.map((fields) => ({ ...fields })));
    else for (const list of rows) void list.renew();
    // The counts are reloaded for either kind of change. Their new result also restarts the timer
    // effect below while a merge runs.
    void totalData.reload();
  });

  const tab = recordedTabs[index];
  const fields = filters[index];
  // With `index` 1, `[a, b]` becomes `[a, next]`: the other tab keeps its very object, so its list
  // sees no changed dependency.
  const apply = (next: FilterFields) => setFilters(filters.map((held, place) => (place === index ? next : held)));
  const tags = tagsOf(tab, fields, lists);
  // Sort and search text also yield chips, but they do not count as filtering. Sorting alone
  // leaves the 筛选 label unmarked.
  const isFiltered = tags.some(({ key }) => key !== 'OrderByType' && key !== 'SearchTextUsed');

  const search = () => {
    // Free text and a chosen community both end up as `SearchTextUsed`, on top of the filters that
    // applied when the search page was opened. A community contributes its name, not an id.
    const searchFor = (SearchTextUsed: string) => apply({ ...fields, SearchTextUsed });
    NavigationService.goPage(
      { houseType: tab.key, blurSearch: searchFor, accurateSearch: ({ name }) => searchFor(name) },
      'PrerecordHouseSearch',
    );
  };

  const summary = totalData.data;
  useEffect(() => {
    // Polling is a chain of single timers. A truthy `mergeStatus` schedules the event, its handler
    // reloads the counts, and the new `summary` object runs this effect again. The chain ends once
    // the status is 0 or absent. The cleanup cancels the pending timer on unmount or when a newer
    // summary arrives, so two never run side by side.
    if (!summary?.mergeStatus) return;
    const timer = setTimeout(() => events.emit('refreshPrerecordHouseList'), MERGE_LOOK);
    return () => clearTimeout(timer);
  }, [summary]);
  // The fallback to an empty object lets the destructuring work when no permissions are stored;
  // the add button then stays away.
  const { prerecordAddHouse } = AppStorage.get('Authenticate') ?? {};
  const showTab = (next: number) => {
    // The bar is remounted by its `key`, but the open label is held up here and both tabs use the
    // same labels. Without this line the new tab would start with that panel open.
    setOpenFilter(undefined);
    setIndex(next);
  };
  // The strict comparison with 0 matters: while the counts are still loading the status is
  // undefined, and adding is not offered yet.
  const canAdd = prerecordAddHouse && summary?.mergeStatus === 0;

  return (
    <Page
      midView={<HeaderTabs tabs={recordedTabs} index={index} onChange={showTab} />}
      rightIcon={Search}
      rightIconLabel="搜索"
      rightClick={search}
      {...(canAdd &&
        !openFilter && {
          mainButton: {
            text: '新建房源',
            onPress: () => NavigationService.goPage({ houseType: index }, 'AddPrerecordHouse'),
          },
        })}
    >
      <FilterBar
        key={tab.key}
        open={openFilter}
        onOpen={setOpenFilter}
        left={
          <Text style={styles.total}>
            房源共<Text style={styles.count}>{formatAmountThousand(rows[index].totalRecords)}</Text>套
          </Text>
        }
        filters={[
          {
            label: '排序',
            text: returnOrderType(String(fields.OrderByType ?? ''), String(fields.OrderByOrder ?? '')),
            // A sort without a `type` is stored as an empty string, which `recordedRequest` reads
            // as no sort at all. Type and order are written together so that they cannot come from
            // different choices.
            panel: (panel) => (
              <SortMenu
                {...panel}
                options={tab.sorts}
                sort={{ type: String(fields.OrderByType ?? ''), order: String(fields.OrderByOrder ?? '') }}
                firstOrder="desc"
                onSort={({ type = '', order = 'desc' }) => apply({ ...fields, OrderByType: type, OrderByOrder: order })}
              />
            ),
          },
          {
            label: '筛选',
            text: isFiltered ? '筛选' : undefined,
            icon: Funnel,
            // The confirmed filters are laid over the current fields, so the sort and the search
            // text survive where the panel does not set them.
            panel: (panel) => (
              <RecordedFilterPanel
                {...panel}
                sections={tab.sections}
                lists={lists}
                fields={fields}
                onApply={(applied) => apply({ ...fields, ...applied })}
              />
            ),
          },
        ]}
      >
        <FilterChips
          chips={tags}
          onRemove={(tag) => apply(withoutTag(tab, fields, tag))}
          onReset={() => apply({ ...unfiltered })}
        />
        {summary?.isShow && (
          <NoticeBar
            text={`房源处理完毕，唯一${summary.uniqueCount}个，重复${summary.repeatCount}个，待审核${summary.needApprovalCount}个`}
          />
        )}
        <TabPages
          index={index}
          pages={recordedTabs.map(({ key }, place) => ({
            key,
            content: (
              <RecordedHouses
                tab={key}
                list={{
                  ...rows[place],
                  // Replaces the list's own `refresh` so that the totals are fetched along with
                  // the rows. The list's promise is the one returned: whoever awaits it does not
                  // wait for the totals.
                  refresh: () => {
                    void totalData.reload();
                    return rows[place].refresh();
                  },
                }}
              />
            ),
          }))}
        />
      </FilterBar>
    </Page>
  );
}

const styles = StyleSheet.create({
  total: { paddingLeft: scaleSize(16), fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_666 },
  count: { color: TEXT_COLOR.THEME },
});
