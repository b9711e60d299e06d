/*
 * Shows the headlines as a paged list. Each reply is turned into rows by headlineRows before the
 * list hook gets it, and pinnedFirst then joins the loaded rows with the item handed over by the
 * navigation. A tap is dealt with by the cell.
 */
import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import type { ScreenProps } from '@/core/routes';
import { BACKGROUND_COLOR } from '@/core/ThemeTokens';
import { headlineApi } from '@/services/headlineService';
import { HeadlineCell } from '../parts/HeadlineCell';
import { type HeadlineRow, headlineRows, type PinnedItem, pinnedFirst } from '../parts/headlineRows';

interface Params {
  /** Tapped on the home page. */
  item?: PinnedItem;
  listData?: object[];
}

/**
 * Only data is replaced; the other fields of the reply pass through to the hook. A null reply
 * spreads to nothing and goes on with an empty array.
 */
async function loadPage(page: number) {
  const reply = await headlineApi.getPQHeadlinesList({ page, size: 10 });
  return { ...reply, data: headlineRows(reply?.data ?? []) };
}

/** News, articles and films for the network's agents. */
export default function PQHeadlinesList({ params: { item } }: ScreenProps<Params>) {
  const list = usePagedList<HeadlineRow>(loadPage, []);
  // Worked out again only when the rows or the item change. The list's keys join type and id, so
  // an article and a film with the same id don't clash.
  const rows = useMemo(() => pinnedFirst(list.rows, item), [list.rows, item]);
  return (
    <Page title="Pelqo头条" style={styles.page}>
      <PagedList
        list={{ ...list, rows }}
        skeleton="rejectReasonList"
        keyExtractor={({ informationType, articleInfo }) => `${informationType}-${articleInfo.id}`}
        failureText="加载失败, 点击重新加载"
        onEndReachedThreshold={0.1}
        renderItem={(row) => <HeadlineCell {...row} />}
      />
    </Page>
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR } });
