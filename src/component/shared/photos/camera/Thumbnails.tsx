/*
 * Shows the photos as a strip that scrolls sideways, each with a button to delete it. It holds no
 * selection of its own: taps go to the caller as an index, and the `selected` that comes back
 * decides the highlighted frame and the scroll position.
 */
import X from 'lucide-react-native/icons/x';
import { useEffect, useRef } from 'react';
import { Image, Pressable, type ScrollView, StyleSheet, View } from 'react-native';
import { IconButton } from '@/component/PQComponent/IconButton';
import { SideScroller } from '@/component/shared/lists/SideScroller';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR } from '@/core/ThemeTokens';
import type { Photo } from '@/device/photos';

interface Props {
  photos: Photo[];
  /**
   * Undefined while the camera is live; then no frame is highlighted.
   */
  selected?: number;
  /**
   * The index is the place in `photos`, counted from 0, though the labels count from 1.
   */
  onSelect: (index: number) => void;
  onDelete: (index: number) => void;
}

/** So many fit beside each other. */
const FITTING = 5;

export function Thumbnails({ photos, selected, onSelect, onDelete }: Props) {
  const scroller = useRef<ScrollView>(null);

  // While the camera is live, the newest photo stays in sight.
  const first = selected === undefined ? photos.length : selected;
  // Runs when the target changes, not on each render, so the user's own scrolling is left alone in
  // between. Index 4 still fits and scrolls to the start; index 6 scrolls by six cells.
  useEffect(() => {
    scroller.current?.scrollTo({ x: first >= FITTING ? first * CELL : 0, animated: true });
  }, [first]);

  // Has to stay below the hooks, which must run in the same order on each render, also with an
  // empty list.
  if (!photos.length) return null;
  return (
    <View>
      <SideScroller ref={scroller} contentContainerStyle={styles.strip}>
        {photos.map(({ url }, index) => (
          <View key={url} style={styles.cell}>
            <Pressable
              onPress={() => onSelect(index)}
              accessibilityRole="button"
              accessibilityLabel={`查看第${index + 1}张`}
              aria-selected={index === selected}
              style={[styles.frame, index === selected && styles.selected]}
            >
              <Image source={{ uri: url }} resizeMode="contain" style={styles.photo} />
            </Pressable>
            <IconButton
              icon={X}
              label={`删除第${index + 1}张`}
              size={24}
              color="#FFFFFF"
              strokeWidth={2.5}
              style={styles.cross}
              onPress={() => onDelete(index)}
            />
          </View>
        ))}
      </SideScroller>
    </View>
  );
}

/**
 * The effect multiplies this to find a photo's offset, so it must remain the full width of a cell;
 * the gap is therefore padding inside the cell, not a margin around it.
 */
const CELL = scaleSize(128);
const GAP = scaleSize(8);

/**
 * The frame has a transparent border from the start, so selecting a photo changes a colour and
 * does not shift its picture.
 */
const styles = StyleSheet.create({
  strip: { paddingHorizontal: scaleSize(24), paddingTop: scaleSize(16) },
  cell: { width: CELL, height: CELL, padding: GAP },
  frame: {
    flex: 1,
    borderWidth: scaleSize(4),
    borderColor: 'transparent',
    borderRadius: scaleSize(8),
    overflow: 'hidden',
    backgroundColor: '#F1F2F4',
  },
  selected: { borderColor: TEXT_COLOR.THEME },
  photo: { flex: 1 },
  cross: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: scaleSize(36),
    height: scaleSize(36),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scaleSize(18),
    backgroundColor: 'rgba(0,0,0,0.55)',
  },
});
