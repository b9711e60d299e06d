/*
 * Draws communities as a one-column grid inside a scroll view and reports the new order when a
 * drag ends. The grid and the scroll view share one ref, which lets a drag scroll the list. A row
 * follows its own lift progress and grows while it is held.
 */
import { StyleSheet, Text } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, { interpolate, useAnimatedRef, useAnimatedStyle } from 'react-native-reanimated';
import Sortable, { useItemContext } from 'react-native-sortables';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { Community } from './communities';

interface Props {
  rows: Community[];
  /**
   * Gets the rows in their new order after a drag; the owner has to keep them, since nothing is
   * stored here.
   */
  onSort: (rows: Community[]) => void;
}

/** A long press lifts a row, which then goes where the finger goes. */
export function SortableList({ rows, onSort }: Props) {
  const scroller = useAnimatedRef<Animated.ScrollView>();
  return (
    <GestureHandlerRootView style={styles.all}>
      <Animated.ScrollView ref={scroller}>
        <Sortable.Grid
          columns={1}
          data={rows}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => <Row name={item.name} />}
          onDragEnd={({ data }) => onSort(data)}
          scrollableRef={scroller}
          autoScrollActivationOffset={100}
          autoScrollMaxVelocity={200}
          activeItemScale={1}
          enableActiveItemSnap={false}
          overDrag="both"
        />
      </Animated.ScrollView>
    </GestureHandlerRootView>
  );
}

/**
 * A component of its own because useItemContext works only inside an item that the grid renders.
 */
function Row({ name }: { name: string }) {
  const { activationAnimationProgress } = useItemContext();
  // Progress runs from 0 at rest to 1 when lifted, so halfway the row is 160 high before scaling.
  // With activeItemScale at 1, this growth is the only change of size.
  const height = useAnimatedStyle(() => ({
    height: interpolate(activationAnimationProgress.value, [0, 1], [HEIGHT, LIFTED]),
  }));
  return (
    <Animated.View style={[styles.row, height]}>
      <Text style={styles.name}>{name}</Text>
    </Animated.View>
  );
}

const HEIGHT = scaleSize(150);
const LIFTED = scaleSize(170);

const styles = StyleSheet.create({
  all: { flex: 1 },
  row: {
    justifyContent: 'center',
    paddingHorizontal: scaleSize(32),
    borderBottomWidth: pixelRatio(2),
    borderColor: LINE_COLOR.LINE_EEEEEE,
    backgroundColor: '#FFFFFF',
  },
  name: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE },
});
