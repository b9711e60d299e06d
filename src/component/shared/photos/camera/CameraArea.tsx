/*
 * The upper part of a camera screen: the live camera, or a message where there is none, with the
 * taken photos laid over it during a preview. The parent owns the permission, the missing state
 * and the previewed index; only the torch is kept here. During a preview the camera stays mounted
 * beneath the pager and is merely paused, so the parent's ref and the torch setting outlast it.
 */
import Zap from 'lucide-react-native/icons/zap';
import ZapOff from 'lucide-react-native/icons/zap-off';
import { type RefObject, useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { SwipePager } from '@/component/shared/tabs/SwipePager';
import { scaleSize } from '@/core/metrics';
import { TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { Camera } from '@/device/camera';
import type { CameraHandle } from '@/device/cameraTypes';
import type { Photo } from '@/device/photos';

interface Props {
  camera: RefObject<CameraHandle | null>;
  isPermitted: boolean;
  isMissing: boolean;
  /**
   * Nothing changes here by itself: the message replaces the camera once the parent passes
   * `isMissing` as true.
   */
  onMissing: () => void;
  photos: Photo[];
  /** Absent: the camera is live. */
  previewed?: number;
  /**
   * Swiping only reports the new index; it must come back as `previewed` for the pager's `index`
   * to follow.
   */
  onPreview: (index: number) => void;
}

export function CameraArea({ camera, isPermitted, isMissing, onMissing, photos, previewed, onPreview }: Props) {
  const [flashMode, setFlashMode] = useState<'off' | 'torch'>('off');
  // Compared with undefined because 0 is a valid index: a check for a falsy value would take the
  // preview of the first photo for the live camera.
  const isLive = previewed === undefined;
  // The button shows and names what a press will do, not the present state: with the torch off it
  // offers "打开闪光灯".
  const isFlashOff = flashMode === 'off';

  return (
    <View style={styles.area}>
      {isPermitted && !isMissing ? (
        <Camera ref={camera} isTorchOn={!isFlashOff} isPaused={!isLive} onMissing={onMissing} />
      ) : (
        <Text style={styles.message}>{isPermitted ? '没有可用的相机，点击拍照选择图片' : '未打开相机权限'}</Text>
      )}
      {isLive && isPermitted && !isMissing && (
        <Pressable
          onPress={() => setFlashMode(isFlashOff ? 'torch' : 'off')}
          accessibilityRole="button"
          accessibilityLabel={isFlashOff ? '打开闪光灯' : '关闭闪光灯'}
          style={styles.flash}
        >
          {isFlashOff ? <Zap {...icon} /> : <ZapOff {...icon} />}
        </Pressable>
      )}
      {!isLive && (
        <View style={styles.preview}>
          <SwipePager
            index={previewed}
            onChange={onPreview}
            pages={photos.map((photo) => ({ key: photo.url, content: <WholePhoto {...photo} /> }))}
          />
        </View>
      )}
    </View>
  );
}

/** At its own size, when there is room for it. */
const WholePhoto = ({ url, width, height }: Photo) => (
  <View style={styles.page}>
    <Image
      source={{ uri: url }}
      resizeMode="contain"
      style={[styles.photo, { maxWidth: width, maxHeight: height }]}
      accessibilityLabel="照片"
    />
  </View>
);

/**
 * Shared by both torch icons, so the button keeps its look when they change places.
 */
const icon = { size: scaleSize(44), color: '#FFFFFF', strokeWidth: 1.75 };

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center', overflow: 'hidden', backgroundColor: '#111111' },
  message: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: 'rgba(255,255,255,0.7)' },
  flash: {
    position: 'absolute',
    top: scaleSize(16),
    right: scaleSize(16),
    width: scaleSize(88),
    height: scaleSize(88),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scaleSize(44),
    backgroundColor: 'rgba(0,0,0,0.35)',
  },
  preview: { ...StyleSheet.absoluteFillObject, backgroundColor: '#111111' },
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  photo: { width: '100%', height: '100%' },
});
