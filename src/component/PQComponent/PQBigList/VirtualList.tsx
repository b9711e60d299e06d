/*
 * Puts React Native's FlatList behind the props that the web list takes too. Declared heights are
 * summed into the top of each row, so the FlatList can place rows it has not drawn; without them
 * it measures rows as they appear. The header's height, declared or measured, comes before the
 * first row and shifts all the others.
 */
import { useCallback, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { FlatList, RefreshControl, StyleSheet, View, type ViewToken } from 'react-native';
import { ListRow } from './ListRow';
import { uniqueKeys, type VirtualListProps } from './virtualListProps';

/** Draws only the rows in sight and those close to them. */
export function VirtualList<Row>(props: VirtualListProps<Row>) {
  const { ref, rows, keyOf, renderRow, heightOf, header, footer, sticky, onRefresh } = props;
  const [measuredHeader, setMeasuredHeader] = useState(0);
  // 0 until the header has been laid out; the measured height then sets state, and the tops are
  // summed again.
  const headerHeight = props.headerHeight ?? measuredHeader;
  const list = useRef<FlatList<Row>>(null);
  useImperativeHandle(ref, () => {
    const scrollToOffset = (offset: number) => list.current?.scrollToOffset({ offset, animated: false });
    return { scrollToOffset, scrollToTop: () => scrollToOffset(0) };
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: keys follow the rows, not the function written in place
  const keys = useMemo(() => uniqueKeys(rows, keyOf), [rows]);
  // Holds one entry more than there are rows, the end of the last one. A header of 50 and rows of
  // 100 and 80 give 50, 150, 230, so row 1 lies at 150 with length 230 - 150 = 80.
  const tops = useMemo(() => {
    if (!heightOf) return undefined;
    const all = [headerHeight];
    for (let index = 0; index < rows.length; index += 1) all.push(all[index] + heightOf(index));
    return all;
  }, [rows, heightOf, headerHeight]);
  const renderItem = useCallback(
    ({ item, index }: { item: Row; index: number }) => <ListRow row={item} index={index} render={renderRow} />,
    [renderRow],
  );

  const latest = useRef(props);
  latest.current = props;
  // FlatList throws when this handler changes after mounting, so one function is kept for good and
  // finds the current props through `latest`. It reports -1 when no row is in sight.
  const onViewableItemsChanged = useRef(({ viewableItems }: { viewableItems: ViewToken<Row>[] }) =>
    latest.current.onLastVisible?.(viewableItems.at(-1)?.index ?? -1),
  ).current;

  return (
    <FlatList
      ref={list}
      data={rows}
      keyExtractor={(_row, index) => keys[index]}
      renderItem={renderItem}
      getItemLayout={
        tops && ((_rows, index) => ({ index, offset: tops[index], length: tops[index + 1] - tops[index] }))
      }
      // It counts the header as the first row.
      stickyHeaderIndices={sticky?.map((index) => index + (header ? 1 : 0))}
      onViewableItemsChanged={onViewableItemsChanged}
      ListHeaderComponent={
        header ? (
          <View onLayout={({ nativeEvent }) => setMeasuredHeader(nativeEvent.layout.height)}>{header}</View>
        ) : null
      }
      ListFooterComponent={footer ? <View style={styles.footer}>{footer}</View> : null}
      ListFooterComponentStyle={styles.footer}
      refreshControl={
        onRefresh && (
          <RefreshControl refreshing={props.refreshing} onRefresh={onRefresh} progressViewOffset={props.coveredTop} />
        )
      }
      onScroll={props.onScroll && (({ nativeEvent }) => props.onScroll?.(nativeEvent.contentOffset.y))}
      onLayout={props.onLayout}
      onEndReached={props.onEndReached}
      onEndReachedThreshold={props.endReachedThreshold ?? 1}
      initialNumToRender={8}
      windowSize={5}
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      scrollEnabled={props.scrollEnabled}
      showsVerticalScrollIndicator={props.showsScrollIndicator ?? false}
      style={[styles.list, props.style]}
      contentContainerStyle={[styles.content, props.contentStyle]}
    />
  );
}

/**
 * Content and footer both grow, so below few or no rows the footer fills the rest of the screen
 * and can centre what it shows.
 */
const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { flexGrow: 1 },
  footer: { flexGrow: 1 },
});
