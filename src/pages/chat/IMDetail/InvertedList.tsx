/*
 * Shows rows from the bottom up with an inverted FlatList, so offset 0 is the end where the first
 * row stands. Scrolling reports whether the reader is more than half a screen away from it, and
 * visible rows are reported through a callback that stays the same for the life of the list.
 */
import { useCallback, useImperativeHandle, useRef } from 'react';
import { FlatList, StyleSheet, View, type ViewToken } from 'react-native';
import { ListRow } from '@/component/PQComponent/PQBigList/ListRow';
import type { InvertedListProps } from './invertedListProps';

/** Near enough to the first row to follow when another one comes before it. */
const FOLLOWS_WITHIN = 60;

export function InvertedList<Row>(props: InvertedListProps<Row>) {
  const { ref, rows, keyOf, renderRow, end, onEndNear, onAway } = props;
  const list = useRef<FlatList<Row>>(null);
  useImperativeHandle(ref, () => ({
    scrollToStart: () => list.current?.scrollToOffset({ offset: 0, animated: true }),
  }));

  // Changes only with renderRow, so other renders do not hand the FlatList a new item renderer.
  const renderItem = useCallback(
    ({ item, index }: { item: Row; index: number }) => <ListRow row={item} index={index} render={renderRow} />,
    [renderRow],
  );
  const latest = useRef(props);
  latest.current = props;
  // FlatList refuses a changed onViewableItemsChanged while mounted, so this one is created once
  // and finds the current onSeen through `latest`.
  const onViewableItemsChanged = useRef(({ viewableItems }: { viewableItems: ViewToken<Row>[] }) =>
    latest.current.onSeen(viewableItems.map(({ item }) => item)),
  ).current;

  return (
    <FlatList
      ref={list}
      inverted
      data={rows}
      keyExtractor={keyOf}
      renderItem={renderItem}
      ListFooterComponent={<View>{end}</View>}
      onEndReached={onEndNear}
      onEndReachedThreshold={1}
      onViewableItemsChanged={onViewableItemsChanged}
      onScroll={({ nativeEvent: { contentOffset, layoutMeasurement } }) =>
        onAway(contentOffset.y > layoutMeasurement.height / 2)
      }
      scrollEventThrottle={100}
      maintainVisibleContentPosition={{ minIndexForVisible: 0, autoscrollToTopThreshold: FOLLOWS_WITHIN }}
      initialNumToRender={12}
      windowSize={7}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  );
}

/**
 * The inversion turns the layout's end into the top of the screen, so a few rows that do not fill
 * the list stand at the top.
 */
const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { flexGrow: 1, justifyContent: 'flex-end' },
});
