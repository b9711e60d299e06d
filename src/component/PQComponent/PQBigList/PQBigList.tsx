/*
 * Turns flat or sectioned data into lines, each a section header or a group of rows side by side,
 * and hands them to VirtualList with a height for each line. The height, key and drawing functions
 * all look at these lines, so a position in the list below counts lines, not rows of the data. The
 * refresh state goes to the footer, turns the pull spinner on and decides whether reaching the end
 * asks for more rows.
 */
import { type ReactElement, type ReactNode, type Ref, useCallback, useMemo } from 'react';
import { Image, type ImageSourcePropType, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Device, scaleSize } from '@/core/metrics';
import { RefreshState } from '@/core/paging/RefreshState';
import { FONT_FAMILY, FONT_SIZE, TEXT_COLOR } from '../KitThemeConstants';
import type { SkeletonType } from '../skeleton/SkeletonScreen';
import { FAILURE_TEXT, ListFooter } from './ListFooter';
import { type ListLine, linesOf } from './lines';
import { VirtualList } from './VirtualList';
import type { VirtualListHandle } from './virtualListProps';

export interface PQBigListProps<Row> {
  ref?: Ref<VirtualListHandle>;
  /** The rows of a list without sections. */
  data?: readonly Row[];
  /** The rows grouped in sections. */
  sections?: readonly (readonly Row[])[];
  /**
   * `index` counts within the section, also with several columns, where it is the row's own index
   * and not that of its line.
   */
  renderItem: (row: Row, index: number, section: number) => ReactElement | null;
  /**
   * The key of a line's first row stands for the whole line; with several columns each cell is
   * keyed as well.
   */
  keyExtractor: (row: Row, index: number) => string;
  /** Heights are layout units. */
  itemHeight?: number | ((section: number, index: number) => number);
  /** Gives the rows' heights where `itemHeight` does not. */
  getItemLayout?: (index: number) => { length: number; offset: number };
  refreshState: RefreshState;
  /** Pulled down at the top. */
  onHeaderRefresh?: () => void;
  /** Reached the end, and more rows may follow. */
  onFooterRefresh?: () => void;
  /** Reached the end, in any state. */
  onEndReached?: () => void;
  /** A fraction of the visible height. */
  onEndReachedThreshold?: number;
  /** How far the list has been scrolled, in layout units. */
  onScroll?: (offset: number) => void;
  renderHeader?: () => ReactNode;
  /**
   * The header is laid out at exactly this height, 0 when left out, and the rows start below it.
   */
  headerHeight?: number;
  renderSectionHeader?: (section: number) => ReactElement | null;
  sectionHeaderHeight?: number;
  stickySectionHeadersEnabled?: boolean;
  numColumns?: number;
  loaderSkeletonType?: SkeletonType;
  /** In place of the whole built-in footer. */
  ListFooterComponent?: () => ReactNode;
  ListFooterComponentStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  showsVerticalScrollIndicator?: boolean;
}

/**
 * One shared array, so that a list without data keeps the same `data` from render to render and
 * the memos below hold.
 */
const nothing: readonly never[] = [];

/** The list for very long data sets: places its rows by the heights that the caller declares. */
function BigList<Row>(props: PQBigListProps<Row>) {
  const { data = nothing, renderItem, keyExtractor, itemHeight, getItemLayout, refreshState, numColumns = 1 } = props;
  const { renderHeader, headerHeight = 0, renderSectionHeader, sectionHeaderHeight = 0 } = props;
  const { onHeaderRefresh, onFooterRefresh, ListFooterComponent, loaderSkeletonType } = props;

  // `sections` wins over `data`; a flat list becomes a single section, number 0. An array written
  // in place by the caller is new on each render and rebuilds the lines each time.
  const sections = useMemo(() => props.sections ?? [data], [props.sections, data]);
  const hasSectionHeaders = Boolean(renderSectionHeader);
  // With headers and 2 columns, a section of 5 rows gives a header line with index -1 and lines
  // starting at rows 0, 2 and 4, the last holding one row.
  const lines = useMemo(
    () => linesOf(sections, numColumns, hasSectionHeaders),
    [sections, numColumns, hasSectionHeaders],
  );
  // Lines without rows are the headers. With one column and sections of 3 and 2 rows they stand at
  // 0 and 4; leaving the prop out counts as sticky.
  const sticky = useMemo(
    () => (props.stickySectionHeadersEnabled === false ? [] : lines.flatMap((line, at) => (line.rows ? [] : [at]))),
    [lines, props.stickySectionHeadersEnabled],
  );
  // Asks the sections and not the lines, because empty sections still have header lines.
  const hasRows = sections.some((rows) => rows.length > 0);

  // VirtualList works out the places of all lines again when this function changes, so an
  // `itemHeight` or `getItemLayout` written in place costs that on each render.
  const heightOf = useCallback(
    (at: number) => {
      const { rows, section, index } = lines[at];
      if (!rows) return sectionHeaderHeight;
      if (typeof itemHeight === 'function') return itemHeight(section, index);
      // Only the length is used; offsets are summed up in VirtualList. A fixed `itemHeight` of 0
      // is kept, since `??` passes over null and undefined alone.
      return itemHeight ?? getItemLayout?.(index).length ?? 0;
    },
    [lines, itemHeight, getItemLayout, sectionHeaderHeight],
  );

  const renderLine = ({ rows, section, index }: ListLine<Row>) => {
    if (!rows) return renderSectionHeader?.(section) ?? null;
    if (numColumns === 1) return renderItem(rows[0], index, section);
    // Widths are shares of the full line, so a short last line keeps its columns: one row of 4
    // columns still takes 25%.
    return (
      <View style={styles.line}>
        {rows.map((row, column) => (
          <View key={keyExtractor(row, index + column)} style={{ width: `${100 / numColumns}%` }}>
            {renderItem(row, index + column, section)}
          </View>
        ))}
      </View>
    );
  };

  return (
    <VirtualList
      ref={props.ref}
      rows={lines}
      keyOf={({ rows, section, index }) => (rows ? keyExtractor(rows[0], index) : `section ${section}`)}
      renderRow={renderLine}
      heightOf={heightOf}
      sticky={sticky}
      header={renderHeader && <View style={{ height: headerHeight }}>{renderHeader()}</View>}
      headerHeight={headerHeight}
      footer={
        ListFooterComponent ? (
          <View style={props.ListFooterComponentStyle}>{ListFooterComponent()}</View>
        ) : (
          <>
            <ListFooter
              refreshState={refreshState}
              hasRows={hasRows}
              skeleton={loaderSkeletonType}
              empty={
                <PictureView
                  picture={require('../common/images/EmptyStates/empty_data.png')}
                  text="空空如也，暂无数据"
                />
              }
              failed={
                <PictureView picture={require('../common/images/EmptyStates/loading_failed.png')} text={FAILURE_TEXT} />
              }
              onRetry={hasRows ? (onFooterRefresh ?? onHeaderRefresh) : onHeaderRefresh}
            />
            <View style={styles.bottom} />
          </>
        )
      }
      refreshing={refreshState === RefreshState.HeaderRefreshing && hasRows}
      onRefresh={onHeaderRefresh}
      onEndReached={() => {
        props.onEndReached?.();
        // An empty list never asks for a next page here, and a load that is under way is not asked
        // for twice; `onEndReached` above has neither condition.
        if (refreshState === RefreshState.Idle && hasRows) onFooterRefresh?.();
      }}
      endReachedThreshold={props.onEndReachedThreshold}
      onScroll={props.onScroll}
      style={props.style}
      showsScrollIndicator={props.showsVerticalScrollIndicator ?? true}
    />
  );
}

/**
 * Callers can write `PQBigList.RefreshState` without a second import, and the component keeps its
 * type parameter.
 */
export const PQBigList = Object.assign(BigList, { RefreshState });

const PictureView = ({ picture, text }: { picture: ImageSourcePropType; text: string }) => (
  <View style={styles.pictureView}>
    <Image source={picture} style={styles.picture} />
    <Text style={styles.text}>{text}</Text>
  </View>
);

/**
 * `bottom` takes up height only where `Device.isiOSX_pro` holds, and is left out along with the
 * built-in footer when the caller brings one.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row' },
  bottom: { width: '100%', height: Device.isiOSX_pro ? scaleSize(68) : 0 },
  pictureView: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: -(Math.trunc(scaleSize(100)) + 1),
  },
  picture: { width: scaleSize(350), height: scaleSize(268) },
  text: {
    marginTop: scaleSize(32),
    fontFamily: FONT_FAMILY.REGULAR,
    fontSize: FONT_SIZE.PX_28,
    fontWeight: '400',
    color: TEXT_COLOR.T_999,
  },
});
