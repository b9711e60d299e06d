import { useLayoutEffect, useRef, useState } from 'react';
import { type LayoutChangeEvent, Pressable, ScrollView, StyleSheet, Text } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { windowSize } from '@/core/metrics';
import { useBackKey } from '@/device/BackPressListener';
import { NetworkPicture } from '@/device/NetworkPicture';
import { overlaySlot } from './overlay/overlays';

export interface ImagePreviewOptions {
  /** Addresses of the pictures. */
  images: string[];
  /** The one shown first. */
  index?: number;
}

const slot = overlaySlot();

/** Pictures over the whole screen, one at a time; a tap puts them away. */
export const ImagePreview = {
  show: (options: ImagePreviewOptions) => slot.show(<Preview {...options} />),
  clear: slot.clear,
};

function Preview({ images, index = 0 }: ImagePreviewOptions) {
  const { top } = useSafeAreaInsets();
  const scroller = useRef<ScrollView>(null);
  const [size, setSize] = useState(windowSize);
  const [shown, setShown] = useState(index);
  useBackKey(() => {
    ImagePreview.clear();
    return true;
  });

  // A browser knows no first offset.
  // biome-ignore lint/correctness/useExhaustiveDependencies: turning the phone keeps the picture, a swipe moves on
  useLayoutEffect(() => scroller.current?.scrollTo({ x: shown * size.width, animated: false }), [size.width]);

  return (
    <>
      <ScrollView
        ref={scroller}
        role="dialog"
        aria-modal
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        contentOffset={{ x: index * size.width, y: 0 }}
        scrollEventThrottle={32}
        onScroll={({ nativeEvent }) => setShown(Math.round(nativeEvent.contentOffset.x / size.width))}
        onLayout={({ nativeEvent: { layout } }: LayoutChangeEvent) =>
          setSize({ width: layout.width, height: layout.height })
        }
        style={styles.layer}
      >
        {images.map((uri, position) => (
          <Pressable key={position} style={size} onPress={ImagePreview.clear} accessibilityLabel="关闭">
            <NetworkPicture uri={uri} isWhole style={styles.picture} />
          </Pressable>
        ))}
      </ScrollView>
      <Text style={[styles.place, { top: top + 12 }]}>{`${shown + 1}/${images.length}`}</Text>
    </>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFillObject, backgroundColor: '#000000' },
  picture: { flex: 1 },
  place: { position: 'absolute', left: 0, right: 0, textAlign: 'center', fontSize: 16, color: '#FFFFFF' },
});
