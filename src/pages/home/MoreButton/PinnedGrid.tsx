/*
 * Lays the pinned applications out in rows of five and turns drags and taps on the minus mark into
 * new lists for onChange. It holds no list of its own: what it shows is the applications prop, so
 * a change stays visible only if the parent passes the new list back. The isEditing prop drives
 * the frames, the minus marks, the swing and how soon a drag begins. The sizes of the tiles are
 * exported, so that the groups below can stand in the same columns.
 */
import Minus from 'lucide-react-native/icons/minus';
import { useEffect, useRef } from 'react';
import { Animated, Easing, Platform, StyleSheet, View } from 'react-native';
import Sortable from 'react-native-sortables';
import { Picture } from '@/component/PQComponent/Picture';
import type { LinkItem } from '@/core/AppLinkRouter';
import { deviceWidth, scaleSize } from '@/core/metrics';
import { TEXT_COLOR } from '@/core/ThemeTokens';
import { AppIcon } from '../AppIcon';
import { AppName } from '../AppName';

const COLUMNS = 5;
export const TILE_GAP = 6;
/**
 * The 48 are 12 on either side and four gaps of 6. At a width of 390 this gives 342 / 5 = 68.4,
 * rounded down to 68; rounding up would make five tiles wider than the row and wrap the fifth in
 * the groups.
 */
export const TILE = Math.floor((deviceWidth - 48) / COLUMNS);

/**
 * Milliseconds before a drag starts outside editing, long enough to leave room for a tap that
 * opens the application. While editing the delay is 1, so a tile follows the finger almost at
 * once.
 */
const LONG_PRESS = 300;

interface Props {
  applications: LinkItem[];
  isEditing: boolean;
  canSort: boolean;
  onDragStart: () => void;
  onDragEnd: () => void;
  /**
   * Gets the complete list, either in the order after a drop or without the removed item.
   */
  onChange: (applications: LinkItem[]) => void;
  onOpen: (item: LinkItem) => void;
}

/** The applications that come first on the home page, put in order by dragging. */
export function PinnedGrid(props: Props) {
  const { applications, isEditing, canSort, onDragStart, onDragEnd, onChange, onOpen } = props;
  const swing = useSwing(isEditing);
  return (
    <View style={styles.grid}>
      <Sortable.Grid
        columns={COLUMNS}
        columnGap={TILE_GAP}
        rowGap={scaleSize(18)}
        data={applications}
        keyExtractor={({ appName }) => appName}
        sortEnabled={canSort}
        dragActivationDelay={isEditing ? 1 : LONG_PRESS}
        hapticsEnabled={false}
        onDragStart={onDragStart}
        onDragEnd={({ data, fromIndex, toIndex }) => {
          // Comes first and without a condition, since the parent has to let the page scroll again
          // even when the tile falls back to its old place. In that case the indexes are equal and
          // no change is reported.
          onDragEnd();
          if (fromIndex !== toIndex) onChange(data);
        }}
        renderItem={({ item }) => (
          <View style={[styles.tile, isEditing && styles.editedTile]}>
            <Sortable.Touchable onTap={() => onOpen(item)} style={styles.touch}>
              <Animated.View style={{ transform: [{ rotate: swing }] }}>
                <AppIcon icon={item.twoLevelIcon} />
              </Animated.View>
              <AppName name={item.appName} />
            </Sortable.Touchable>
            {isEditing && (
              <Sortable.Touchable
                style={styles.remove}
                onTap={() => onChange(applications.filter((other) => other !== item))}
              >
                <View style={styles.mark} accessibilityLabel={`移除${item.appName}`}>
                  <Picture source={Minus} style={styles.markIcon} color="#FFFFFF" />
                </View>
              </Sortable.Touchable>
            )}
          </View>
        )}
      />
    </View>
  );
}

/** The icons swing while their order can be changed. */
function useSwing(isSwinging: boolean) {
  // Runs from 0 to 1 for -5 to 5 degrees, so 0.5 is upright. The ref keeps one value through all
  // renders; a new one would cut the icons off from the running loop.
  const place = useRef(new Animated.Value(0.5)).current;
  useEffect(() => {
    if (!isSwinging) return;
    // Builds a new animation for each leg. Two legs of 200 ms make one swing there and back.
    const to = (toValue: number) =>
      Animated.timing(place, {
        toValue,
        duration: 200,
        easing: Easing.linear,
        useNativeDriver: Platform.OS !== 'web',
      });
    // Starts at -5 degrees, so that the first leg to 1 covers the full arc.
    place.setValue(0);
    const swing = Animated.loop(Animated.sequence([to(1), to(0)]));
    swing.start();
    // Runs when editing ends or the grid goes away. Without the return to 0.5 the icons would stay
    // tilted at the angle where the loop stopped.
    return () => {
      swing.stop();
      place.setValue(0.5);
    };
  }, [isSwinging, place]);
  return place.interpolate({ inputRange: [0, 1], outputRange: ['-5deg', '5deg'] });
}

const MARK = scaleSize(32);

/**
 * The grid is exactly five tiles and four gaps wide: with a tile of 68 that is 74 * 5 - 6 = 364.
 * The touch area of the minus mark is larger than the mark, which sits in its upper right corner.
 */
const styles = StyleSheet.create({
  grid: { marginLeft: 12, width: (TILE + TILE_GAP) * COLUMNS - TILE_GAP },
  tile: {
    minHeight: scaleSize(136),
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: scaleSize(12),
    borderColor: 'transparent',
  },
  editedTile: { borderColor: '#E4E6EA' },
  touch: { flexGrow: 1, alignItems: 'center', paddingVertical: scaleSize(8) },
  remove: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: scaleSize(72),
    height: scaleSize(72),
    alignItems: 'flex-end',
  },
  mark: {
    width: MARK,
    height: MARK,
    borderRadius: MARK / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: TEXT_COLOR.TEXT_E64340_COLOR,
  },
  markIcon: { width: scaleSize(22), height: scaleSize(22) },
});
