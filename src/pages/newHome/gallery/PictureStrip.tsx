import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { Pressable, ScrollView, StyleSheet } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { useDragToScroll } from '@/device/dragToScroll';
import { GalleryPicture } from './GalleryPicture';

interface StripProps {
  children: ReactNode;
  ref?: Ref<{ toStart(): void }>;
}

/** Cards or pictures in a row that scrolls sideways, from edge to edge of the card that holds it. */
export function Strip({ children, ref }: StripProps) {
  const scroller = useRef<ScrollView>(null);
  useDragToScroll(scroller);
  useImperativeHandle(ref, () => ({ toStart: () => scroller.current?.scrollTo({ x: 0, animated: true }) }));
  return (
    <ScrollView
      ref={scroller}
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.content}
    >
      {children}
    </ScrollView>
  );
}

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
