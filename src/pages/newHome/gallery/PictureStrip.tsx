import type { ReactNode, RefObject } from 'react';
import { Pressable, type ScrollView, StyleSheet } from 'react-native';
import { SideScroller } from '@/component/shared/lists/SideScroller';
import { scaleSize } from '@/core/metrics';
import { GalleryPicture } from './GalleryPicture';

interface StripProps {
  children: ReactNode;
  ref?: RefObject<ScrollView | null>;
}

/** Cards or pictures in a row that scrolls sideways, from edge to edge of the card that holds it. */
export const Strip = (props: StripProps) => (
  <SideScroller bounces={false} style={styles.strip} contentContainerStyle={styles.content} {...props} />
);

interface Props {
  /** Whole addresses; an empty one shows that there is no picture yet. */
  pictures: readonly string[];
  /** Asks for a size, perhaps with a brand's mark. */
  size: string;
  hasVideo?: boolean;
  onPress: (place: number) => void;
  ref?: StripProps['ref'];
}

export const PictureStrip = ({ pictures, size, hasVideo, onPress, ref }: Props) => (
  <Strip ref={ref}>
    {pictures.map((uri, place) => (
      <Pressable
        key={place}
        onPress={() => onPress(place)}
        accessibilityRole="button"
        accessibilityLabel={`${hasVideo ? '视频' : '图片'}${place + 1}`}
      >
        <GalleryPicture uri={uri && uri + size} place={place} hasVideo={hasVideo} style={styles.picture} />
      </Pressable>
    ))}
  </Strip>
);

const styles = StyleSheet.create({
  strip: { marginHorizontal: -scaleSize(32) },
  content: { gap: scaleSize(16), paddingHorizontal: scaleSize(32) },
  picture: { width: scaleSize(300), height: scaleSize(210), borderRadius: scaleSize(8) },
});
