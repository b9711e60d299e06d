/*
 * Shows a paged report of anchors that can be narrowed by days and ordered by one column. The two
 * filter panels write `days` and `sort`; both are dependencies of the list, so a new choice loads
 * it anew. Each request works out its period and its order from them, and each report becomes a
 * ReportRow.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { FilterBar } from '@/component/shared/filters/FilterBar';
import type { Sort } from '@/component/shared/houseFilters/nextSort';
import { SortMenu } from '@/component/shared/houseFilters/SortMenu';
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import { DateRangePanel } from '@/component/shared/pickers/DateRangePanel';
import type { DayRange } from '@/component/shared/pickers/range';
import { scaleSize } from '@/core/metrics';
import { anchorApi, type ReportColumn } from '@/services/anchorService';
import { liveDataTypeEnum } from '../parts/streams';
import { ReportRow } from './ReportRow';

const SIZE = 5;

/**
 * `key` goes to the server as the column to sort by, `value` is the wording in the menu and on the
 * filter once chosen.
 */
const columns: { key: ReportColumn; value: string }[] = [
  { key: 'liveTime', value: '本月直播时长' },
  { key: 'customCount', value: '留资数' },
  { key: 'customFollow', value: '跟进数' },
  { key: 'tradeTakeLook', value: '二手带看数' },
  { key: 'newHouseTakeLook', value: '新房带看数' },
  { key: 'newHouseSub', value: '新房认购' },
  { key: 'tradeContract', value: '二手签约' },
  { key: 'commission', value: '提成数' },
  { key: 'totalSign', value: '签约数' },
];

/** Without a choice it is this month until today. */
function periodOf([first, last = first]: DayRange) {
  // A single chosen day is both start and end, through the default of `last`. With none chosen on
  // 17 May, the first seven characters of today plus "-01" give 1 May, and the end is 17 May.
  const today = dayjs().format('YYYY-MM-DD');
  return { startTime: first ?? `${today.slice(0, 7)}-01`, endTime: last ?? today };
}

/** What each anchor has done and brought. */
export default function AnchorReport() {
  const [days, setDays] = useState<DayRange>([]);
  // Empty until something is chosen. The request then asks for `commission` with `sc` 2, as
  // anything but "asc" does, while the filter shows no column as chosen.
  const [sort, setSort] = useState<Sort<ReportColumn>>({});
  // `periodOf` runs within the request, so "today" is that of the moment of loading, not of
  // opening the page.
  const list = usePagedList(
    (page) =>
      anchorApi.getAnchorReportList({
        page,
        size: SIZE,
        ...periodOf(days),
        col: sort.type ?? 'commission',
        sc: sort.order === 'asc' ? 1 : 2,
        type: liveDataTypeEnum[0].key,
      }),
    [days, sort],
  );

  return (
    <Page title="数据报表" hideUnderLine>
      <FilterBar
        filters={[
          {
            label: '选择日期',
            text: days.join('--'),
            // The panel gets the raw choice, not the period filled in by `periodOf`, so an
            // untouched filter opens without days.
            panel: (panel) => <DateRangePanel {...panel} value={days} onConfirm={setDays} />,
          },
          {
            label: '排序',
            text: columns.find(({ key }) => key === sort.type)?.value,
            // The `columns` keys double as sort types, which is how the text above finds its label
            // again.
            panel: (panel) => <SortMenu {...panel} options={columns} sort={sort} firstOrder="desc" onSort={setSort} />,
          },
        ]}
      >
        <PagedList
          list={list}
          keyExtractor={({ userName }, index) => `${userName}${index}`}
          onEndReachedThreshold={0.1}
          failureText="加载失败, 点击重新加载"
          contentStyle={styles.list}
          renderItem={(report) => <ReportRow report={report} />}
        />
      </FilterBar>
    </Page>
  );
}

const styles = StyleSheet.create({ list: { paddingTop: scaleSize(20) } });
