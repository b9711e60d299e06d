/*
 * Shows one of two list samples over the same communities, chosen by the actionType parameter. One
 * is the shared sortable list, fed through usePagedList; the other is a PQBigList with a header
 * and a section header.
 */
import { StyleSheet, Text, View } from 'react-native';
import { PQBigList } from '@/component/PQComponent';
import { SortableList } from '@/component/shared/lists/SortableList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { PageHeader } from '@/component/shared/page/PageHeader';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { onlyPage } from '@/core/paging/pageLoader';
import { RefreshState } from '@/core/paging/RefreshState';
import type { ScreenProps } from '@/core/routes';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { type Community, communities } from './communities';

interface Params {
  pageName?: string;
  /**
   * DragSort or BigList, matched exactly; with another value, or none, the page shows its header
   * alone.
   */
  actionType?: string;
}

export default function DragSortDemo({ params: { pageName, actionType } }: ScreenProps<Params>) {
  return (
    <View style={styles.page}>
      <PageHeader title={pageName} backClick={NavigationService.goBack} />
      {actionType === 'DragSort' && <SortedCommunities />}
      {actionType === 'BigList' && <BigListDemo />}
    </View>
  );
}

/**
 * onMove resolves at once without doing anything, so a new order is not saved anywhere by this
 * page.
 */
function SortedCommunities() {
  // onlyPage lets the fixed array pass through the paged list as a single page.
  const list = usePagedList(async () => onlyPage(communities), []);
  return (
    <SortableList
      list={list}
      renderItem={({ name }) => <Text style={styles.cell}>{name}</Text>}
      onMove={async () => undefined}
    />
  );
}

/**
 * The heights are given in advance and must be kept in step with the styles: a cell is 150 high in
 * a slot of 165, while the section header fills its 86 exactly.
 */
const BigListDemo = () => (
  <PQBigList
    data={communities}
    refreshState={RefreshState.EmptyData}
    keyExtractor={({ id }) => id}
    itemHeight={scaleSize(165)}
    renderItem={(community: Community) => <Text style={styles.cell}>{community.name}</Text>}
    headerHeight={scaleSize(165)}
    renderHeader={() => <Text style={styles.cell}>BigListHeader</Text>}
    sectionHeaderHeight={scaleSize(86)}
    renderSectionHeader={() => <Text style={[styles.cell, styles.section]}>renderSectionHeader</Text>}
    onHeaderRefresh={() => {}}
    onEndReached={() => {}}
  />
);

/**
 * lineHeight equals height so that one line of text sits in the middle; section therefore
 * overrides both together.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  cell: {
    height: scaleSize(150),
    lineHeight: scaleSize(150),
    paddingHorizontal: scaleSize(32),
    fontSize: TEXT_FONTSIZE.TEXT_15_SIZE,
    color: TEXT_COLOR.TITLE,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  section: {
    height: scaleSize(86),
    lineHeight: scaleSize(86),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_BLUE_I_COLOR,
  },
});
