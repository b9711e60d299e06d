/*
 * Lets the user move and zoom a photo behind a fixed frame and hands the chosen area to
 * `onAnswer`. The frame is worked out on each render from the window, the safe-area insets and the
 * shape in `size`, then given both to `CropZoom` as its crop size and to the overlay that draws
 * it. The area is read through the ref only when "确定" is pressed, so nothing is reported while the
 * photo moves. The component doesn't close itself: whoever renders it takes it away after the
 * answer.
 */
import { useRef } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CropZoom, type CropZoomRefType } from 'react-native-zoom-toolkit';
import { useEvent } from '@/core/events';
import { scaleSize, windowSize } from '@/core/metrics';
import { TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { Photo } from '@/device/photos';
import { useBackKey } from '@/device/useBackKey';

/** In points of the photo. */
export interface CropArea {
  originX: number;
  originY: number;
  width: number;
  height: number;
}

interface Props {
  photo: Photo;
  /** The frame has its shape. */
  size: { width: number; height: number };
  /**
   * Without an area the answer means that nothing is cropped: "取消", the back key and signing out
   * all give that.
   */
  onAnswer: (area?: CropArea) => void;
}

/** A photo that moves and grows behind a frame. */
export function CropBox({ photo, size, onAnswer }: Props) {
  const zoom = useRef<CropZoomRefType>(null);
  const { top, bottom } = useSafeAreaInsets();
  useBackKey(() => {
    onAnswer();
    return true;
  });

  // Signing out counts as a cancel, so that whoever waits for the crop still gets an answer.
  useEvent('SignedOut', () => onAnswer());

  const room = windowSize();
  // The tighter side decides, so the frame keeps its shape and fits both ways. If 360 by 600
  // points are free and `size` is 720 by 600, the ratios are 0.5 and 1, and the frame becomes 360
  // by 300. One `BAR` of the height is taken by the buttons; the other leaves at least half a
  // `BAR` free above and below the centred frame.
  const scale = Math.min((room.width - 2 * SIDE) / size.width, (room.height - top - bottom - 2 * BAR) / size.height);
  const frame = { width: size.width * scale, height: size.height * scale };

  return (
    <GestureHandlerRootView style={styles.layer}>
      <View role="dialog" aria-modal style={[styles.room, { marginTop: top }]}>
        <CropZoom ref={zoom} cropSize={frame} resolution={photo} OverlayComponent={() => <Frame {...frame} />}>
          <Image source={{ uri: photo.url }} style={styles.picture} accessibilityLabel="要裁剪的图片" />
        </CropZoom>
      </View>
      <View style={[styles.bar, { marginBottom: bottom }]}>
        <Answer text="取消" onPress={() => onAnswer()} />
        <Answer text="确定" onPress={() => onAnswer(zoom.current?.crop().crop)} />
      </View>
    </GestureHandlerRootView>
  );
}

/** What lies around the frame is dimmed. */
const Frame = (frame: { width: number; height: number }) => (
  <View style={styles.frameRoom}>
    <View style={[styles.frame, frame]} />
  </View>
);

const Answer = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Pressable accessibilityRole="button" onPress={onPress} style={styles.answer}>
    <Text style={styles.text}>{text}</Text>
  </Pressable>
);

/**
 * Must stand above `styles`, which reads it while the module loads; `CropBox` reads it only when
 * rendering.
 */
const BAR = scaleSize(112);
const SIDE = scaleSize(32);

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFillObject, backgroundColor: '#000000' },
  room: { flex: 1, overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
  frameRoom: {
    ...StyleSheet.absoluteFillObject,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  frame: { borderWidth: 1, borderColor: '#FFFFFF', boxShadow: '0 0 0 2000px rgba(0,0,0,0.6)' },
  bar: { flexDirection: 'row', justifyContent: 'space-between', height: BAR },
  answer: { minWidth: scaleSize(160), alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, color: '#FFFFFF' },
});
