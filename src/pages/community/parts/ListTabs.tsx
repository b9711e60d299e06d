/*
 * Pairs a bar of captions with a pager of paged lists. One index drives both, and both report
 * changes to the same setter, so a swipe moves the caption and a caption turns the page.
 */
import { type ReactElement, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { SkeletonType } from '@/component/PQComponent/skeleton/SkeletonScreen';
import { PagedList } from '@/component/shared/lists/PagedList';
import type { PagedListSource } from '@/component/shared/lists/usePagedList';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import { SwipePager } from '@/component/shared/tabs/SwipePager';

interface Props<Row> {
  /**
   * The caller owns the list sources; order here is the order of captions and pages alike. Without
   * a skeleton, examineList is used.
   */
  tabs: { key: string; caption: string; list: PagedListSource<Row>; skeleton?: SkeletonType }[];
  /** Layout units. */
  rowHeight: number;
  /**
   * Shared by all tabs, as is rowHeight, so their rows must have the same type and height.
   */
  renderItem: (row: Row) => ReactElement;
}

/** Lists side by side, turned by a swipe or by their captions. */
export function ListTabs<Row>({ tabs, rowHeight, renderItem }: Props<Row>) {
  const [tabIndex, switchTab] = useState(0);
  return (
    <>
      <CaptionTabs
        captions={tabs.map(({ caption }) => caption)}
        index={tabIndex}
        onChange={switchTab}
        style={styles.tabs}
      />
      <SwipePager
        index={tabIndex}
        onChange={switchTab}
        pages={tabs.map(({ key, list, skeleton = 'examineList' }) => ({
          key,
          content: (
            <PagedList
              list={list}
              skeleton={skeleton}
              rowHeight={() => rowHeight}
              onEndReachedThreshold={0.1}
              renderItem={renderItem}
            />
          ),
        }))}
      />
    </>
  );
}

const styles = StyleSheet.create({ tabs: { backgroundColor: '#FFFFFF' } });
