/*
 * Shows a list of pictures in a zoomable gallery and keeps its position in step with the caller's
 * `index`. A ref holds the index last agreed on, so a turn by finger is reported once and a turn
 * asked for by the caller is not reported back. The measured size of the layer flows into each
 * page, which fits its picture into that room once the picture has loaded.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { ActivityIndicator, type LayoutChangeEvent, StyleSheet, Text, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Gallery, type GalleryProps, type GalleryRefType } from 'react-native-zoom-toolkit';
import { windowSize } from '@/core/metrics';
import { NetworkPicture } from '@/device/NetworkPicture';

/** How it turns and grows; all are optional. */
export type GalleryOptions = Pick<GalleryProps, 'gap' | 'maxScale' | 'scaleMode' | 'zoomEnabled' | 'longPressDuration'>;

export interface PictureGalleryProps extends GalleryOptions {
  /** Addresses. */
  images: readonly string[];
  /** The one shown; a change turns to it. */
  index?: number;
  onChange?: (index: number) => void;
  onTap?: (isOnPicture: boolean) => void;
  onLongPress?: () => void;
}

/** Pictures on black, one at a time; fingers turn to the next one and make them larger. */
export default function PictureGallery({
  images,
  index = 0,
  onChange,
  onTap,
  onLongPress,
  ...options
}: PictureGalleryProps) {
  const gallery = useRef<GalleryRefType>(null);
  // Written by both the effect and `onIndexChange`, each before it passes the change on. It is a
  // ref because a new value needs no render.
  const shown = useRef(index);
  const [room, setRoom] = useState(windowSize);
  // Depends on `room` alone, so the pages get a new renderer when the layer is resized, not on
  // each render.
  const renderItem = useCallback((uri: string) => <WholePicture uri={uri} room={room} />, [room]);

  useEffect(() => {
    // Also true when the caller merely hands back the index it got from `onChange`; the gallery is
    // already there.
    if (index === shown.current) return;
    shown.current = index;
    gallery.current?.setIndex(index);
  }, [index]);

  const isOnPicture = (x: number, y: number) => {
    const state = gallery.current?.getState();
    if (!state) return false;
    const { childSize, containerSize, scale, translateX, translateY } = state;
    // The picture's centre lies at half the container plus the shift. In a container 400 wide, a
    // picture 200 wide at scale 2, moved by 50, spans 50 to 450: a tap at 30 is 220 from the
    // centre, more than 200, and so beside it.
    const isWithin = (point: number, size: number, all: number, moved: number) =>
      Math.abs(point - all / 2 - moved) <= (size * scale) / 2;
    return (
      isWithin(x, childSize.width, containerSize.width, translateX) &&
      isWithin(y, childSize.height, containerSize.height, translateY)
    );
  };

  return (
    <GestureHandlerRootView
      style={styles.layer}
      onLayout={({ nativeEvent: { layout } }: LayoutChangeEvent) =>
        setRoom({ width: layout.width, height: layout.height })
      }
    >
      <Gallery
        {...options}
        ref={gallery}
        data={[...images]}
        initialIndex={index}
        renderItem={renderItem}
        windowSize={3}
        tapOnEdgeToItem={false}
        onTap={({ x, y }) => onTap?.(isOnPicture(x, y))}
        onLongPress={onLongPress}
        onIndexChange={(next) => {
          // Drops the echo of the effect's own `setIndex`.
          if (next === shown.current) return;
          shown.current = next;
          onChange?.(next);
        }}
      />
    </GestureHandlerRootView>
  );
}

interface Size {
  width: number;
  height: number;
}

function WholePicture({ uri, room }: { uri: string; room: Size }) {
  const [size, setSize] = useState<Size>();
  // Without an address no picture is mounted that could report an error, so the page starts out as
  // broken.
  const [isBroken, setBroken] = useState(!uri);
  // The smaller ratio keeps the whole picture in sight: 1000 by 500 in a room of 400 by 800 gives
  // 0.4, so 400 by 200. Small pictures are enlarged likewise.
  const scale = size ? Math.min(room.width / size.width, room.height / size.height) : 0;
  const fitted = size ? { width: size.width * scale, height: size.height * scale } : room;

  return (
    <View style={[styles.page, fitted]}>
      {Boolean(uri) && (
        <NetworkPicture uri={uri} isWhole onLoad={setSize} onError={() => setBroken(true)} style={styles.picture} />
      )}
      {!size && !isBroken && <ActivityIndicator color="#FFFFFF" style={styles.waiting} />}
      {isBroken && <Text style={styles.message}>{uri ? '图片加载失败' : '暂无图片'}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFillObject, backgroundColor: '#000000' },
  page: { alignItems: 'center', justifyContent: 'center' },
  picture: { ...StyleSheet.absoluteFillObject },
  waiting: { position: 'absolute' },
  message: { fontSize: 14, color: 'rgba(255,255,255,0.7)' },
});
