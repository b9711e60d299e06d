import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { GalleryPicture } from './GalleryPicture';

interface Props {
  /** Whole addresses; an empty one shows that there is no picture yet. */
  pictures: readonly string[];
  /** Asks for a size, perhaps with a brand's mark. */
  size: string;
  hasVideo?: boolean;
  onPress: (place: number) => void;
  /** Over a picture. */
  mark?: (place: number) => ReactNode;
  /** Below it. */
  below?: (place: number) => ReactNode;
}

/** Pictures in two columns. */
export const PictureGrid = ({ pictures, size, hasVideo, onPress, mark, below }: Props) => (
  <View style={styles.grid}>
    {pictures.map((uri, place) => (
      <View key={place} style={styles.cell}>
        <Pressable
          onPress={() => onPress(place)}
          accessibilityRole="button"
          accessibilityLabel={`${hasVideo ? '视频' : '图片'}${place + 1}`}
        >
          <GalleryPicture uri={uri && uri + size} place={place} hasVideo={hasVideo} style={styles.picture} />
          {mark?.(place)}
        </Pressable>
        {below?.(place)}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: scaleSize(24) },
  cell: { width: '48.5%', gap: scaleSize(8) },
  picture: { width: '100%', aspectRatio: 1.25, borderRadius: scaleSize(8) },
});
