/*
 * Shows the backgrounds as a row of small pictures with a mark on the chosen one. The choice
 * belongs to the parent: a tap reports its place through onChange, and the new index comes back to
 * move the mark and scroll the strip.
 */
import { useEffect, useRef } from 'react';
import { Pressable, type ScrollView, StyleSheet, View } from 'react-native';
import { ChosenMark } from '@/component/shared/forms/ChosenMark';
import { SideScroller } from '@/component/shared/lists/SideScroller';
import { scaleSize } from '@/core/metrics';
import { watermark } from '@/core/watermark';
import { NetworkPicture } from '@/device/NetworkPicture';
import type { PosterBackground } from '@/services/postersService';

interface Props {
  grounds: readonly PosterBackground[];
  index: number;
  onChange: (index: number) => void;
}

/** The grounds of the posters in small; follows the poster in sight. */
export function GroundStrip({ grounds, index, onChange }: Props) {
  const strip = useRef<ScrollView>(null);
  // One step is a picture and a gap, 156 + 24 = 180 before scaling. Index 2 scrolls to 360 while
  // its picture begins at 384 because of the padding, so a gap stays visible on its left.
  useEffect(() => strip.current?.scrollTo({ x: index * (WIDTH + GAP), animated: true }), [index]);
  return (
    <SideScroller ref={strip} style={styles.strip} contentContainerStyle={styles.grounds}>
      {grounds.map(({ imageUrl }, place) => (
        <Pressable
          key={imageUrl}
          onPress={() => onChange(place)}
          accessibilityRole="radio"
          aria-checked={place === index}
          accessibilityLabel={`背景${place + 1}`}
        >
          <NetworkPicture uri={imageUrl + watermark.default.x} style={styles.ground} />
          <View style={styles.mark}>
            <ChosenMark isChosen={place === index} />
          </View>
        </Pressable>
      ))}
    </SideScroller>
  );
}

/**
 * The scroll step is computed from this width and the gap, so the styles must keep using the same
 * two constants.
 */
const WIDTH = scaleSize(156);
const GAP = scaleSize(24);

const styles = StyleSheet.create({
  strip: { flexGrow: 0, backgroundColor: '#FFFFFF' },
  grounds: { gap: GAP, padding: GAP },
  ground: { width: WIDTH, height: scaleSize(293.28), borderRadius: scaleSize(8), overflow: 'hidden' },
  mark: { position: 'absolute', top: scaleSize(4), right: scaleSize(4) },
});
