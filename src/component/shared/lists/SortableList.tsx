import { type ReactElement, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import type Animated from 'react-native-reanimated';
import { useAnimatedRef } from 'react-native-reanimated';
import Sortable from 'react-native-sortables';
import { type Neighbours, neighboursOf, withRowMoved } from '@/core/utils/movedRow';
import { SortScroller } from './SortScroller';
import { type PagedFace, usePagedFace } from './usePagedFace';
import type { ChangeablePagedList } from './usePagedList';

interface Props<Row> extends PagedFace {
  list: Pick<ChangeablePagedList<Row>, 'rows' | 'refreshState' | 'refresh' | 'loadNext' | 'catchUp' | 'changeRows'>;
  /** A row keeps its height while it is lifted. `moveTo` puts it elsewhere as a drop does. */
  renderItem: (row: Row, index: number, moveTo: (neighbours: Neighbours) => void) => ReactElement;
  /** Stores where a row was dropped. When that fails it goes back to its place. */
  onMove: (id: string, neighbours: Neighbours) => Promise<unknown>;
}

/** How close to the end the next page is asked for, as a fraction of the visible height. */
const NEAR_END = 0.1;

/** A list that pages, as `PagedList` does, whose rows can be sorted: a long press lifts one, which then follows the finger. */
export function SortableList<Row extends { id: string }>({ list, renderItem, onMove, ...face }: Props<Row>) {
  const { rows, refresh, changeRows } = list;
  const { head, footer, refreshing, onEndReached } = usePagedFace(list, face);
  const scroller = useAnimatedRef<Animated.ScrollView>();
  const isLifted = useRef(false);
  /** Other rows would take the lifted one back to its place: what comes meanwhile waits until it is dropped. */
  const drawn = useRef(rows);
  if (!isLifted.current) drawn.current = rows;
  const [, setDrops] = useState(0);
  const place = useRef({ top: 0, view: 0, content: 0, rows: 0 }).current;

  const look = () => {
    const { top, view } = place;
    // Rows that have just come have no height yet, or the content does not count them.
    const end = Math.max(place.content, place.rows);
    if (view && place.rows && end - top - view <= NEAR_END * view) onEndReached();
  };

  const drop = async (id: string, next: Neighbours) => {
    const before = neighboursOf(
      rows.map((row) => row.id),
      id,
    );
    const put = (neighbours: Neighbours) => changeRows((held) => withRowMoved(held, id, neighbours, (row) => row.id));
    put(next);
    try {
      await onMove(id, next);
    } catch {
      put(before);
    }
  };

  return (
    <GestureHandlerRootView style={styles.all}>
      <SortScroller
        scroller={scroller}
        refreshing={refreshing}
        onRefresh={refresh}
        isLifted={() => isLifted.current}
        onScroll={({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
          place.top = nativeEvent.contentOffset.y;
          look();
        }}
        onLayout={({ nativeEvent }) => {
          place.view = nativeEvent.layout.height;
          look();
        }}
        onContentSizeChange={(_width, height) => {
          place.content = height;
          look();
        }}
        contentContainerStyle={styles.content}
      >
        {head}
        <View
          onLayout={({ nativeEvent }) => {
            place.rows = nativeEvent.layout.height;
            look();
          }}
        >
          <Sortable.Grid
            columns={1}
            data={drawn.current}
            keyExtractor={idOf}
            renderItem={({ item, index }) => renderItem(item, index, (neighbours) => void drop(item.id, neighbours))}
            onDragStart={() => {
              isLifted.current = true;
            }}
            onDragEnd={({ key, fromIndex, toIndex, indexToKey }) => {
              isLifted.current = false;
              setDrops((count) => count + 1);
              if (fromIndex !== toIndex) drop(key, neighboursOf(indexToKey, key));
            }}
            scrollableRef={scroller}
            autoScrollActivationOffset={100}
            autoScrollMaxVelocity={200}
            activeItemScale={1}
            inactiveItemOpacity={1}
            enableActiveItemSnap={false}
            overDrag="both"
          />
        </View>
        <View style={styles.footer}>{footer}</View>
      </SortScroller>
    </GestureHandlerRootView>
  );
}

const idOf = ({ id }: { id: string }) => id;

const styles = StyleSheet.create({ all: { flex: 1 }, content: { flexGrow: 1 }, footer: { flexGrow: 1 } });
