/*
 * Photographs one side of an identity card and hands the result to whoever opened the screen. The
 * shutter runs `take`, which asks the mounted camera for a photo, lets `asFiled` turn it if its
 * side needs that, passes the address to `callBack` and only then closes the screen. The cross
 * closes it without calling back. `direction` picks the hint, the frame and the turning.
 */
import X from 'lucide-react-native/icons/x';
import { useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IconButton } from '@/component/PQComponent/IconButton';
import { StatusBarSpacer } from '@/component/shared/page/StatusBarSpacer';
import { useCameraPermission } from '@/component/shared/photos/camera/useCameraPermission';
import { ShutterButton } from '@/component/shared/photos/ShutterButton';
import { useBusy } from '@/core/hooks/useBusy';
import { useScreen } from '@/core/hooks/useScreen';
import { deviceWidth, scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { Camera } from '@/device/camera';
import type { CameraHandle } from '@/device/cameraTypes';
import { asFiled, type CardSide } from '../parts/asFiled';
import { CardFrame } from './CardFrame';

interface Params {
  /** "up" for the side with the portrait. */
  direction?: CardSide;
  /** `data` is the photo's address on this device. */
  callBack?: (taken: { data: string; direction?: CardSide }) => unknown;
}

/** Takes one side of an identity card, which lies lengthwise in the frame. */
export default function TakePhoto({ params: { direction, callBack } }: ScreenProps<Params>) {
  // Null until Camera is mounted, which takes both a granted permission and a camera that has not
  // reported itself missing. `take` therefore reads it with `?.`.
  const camera = useRef<CameraHandle>(null);
  const { closeScreen } = useScreen();
  const { bottom } = useSafeAreaInsets();
  // The message about permission waits for an explicit false, so an answer still undefined shows
  // neither the camera nor a warning.
  const { isPermissions } = useCameraPermission();
  // Once true it stays so until the page is opened again, as the camera that could report
  // otherwise is unmounted.
  const [isMissing, setMissing] = useState(false);
  const [, run] = useBusy();

  const take = () =>
    run(async () => {
      // A rejected shot and an absent camera both end as undefined, so the next line leaves the
      // screen open for another try.
      const photo = await camera.current?.takePicture({ width: 1920, quality: 0.5 }).catch(() => undefined);
      if (!photo) return;
      // Without a direction the photo is turned as the "down" side, yet the caller gets back the
      // undefined he passed. The turning is awaited first, since it may yield a new address.
      callBack?.({ data: await asFiled(photo, direction ?? 'down'), direction });
      closeScreen();
    });

  return (
    <View style={[styles.page, { paddingBottom: bottom + scaleSize(40) }]}>
      <StatusBarSpacer />
      <IconButton icon={X} label="关闭" size={56} color="#FFFFFF" onPress={closeScreen} style={styles.close} />
      <View style={styles.middle}>
        <View style={styles.preview}>
          {isPermissions && !isMissing && <Camera ref={camera} onMissing={() => setMissing(true)} />}
          {isPermissions === false && <Text style={styles.message}>未打开相机权限</Text>}
          {isMissing && <Text style={styles.message}>没有可用的相机</Text>}
          <CardFrame hasPortrait={direction === 'up'} />
        </View>
        <View style={styles.column}>
          <Text style={styles.hint}>{direction === 'up' ? '将人像放置扫描框内' : '将国徽放置扫描框内'}</Text>
        </View>
      </View>
      <ShutterButton onPress={take} />
    </View>
  );
}

const PREVIEW = deviceWidth - scaleSize(150);
/**
 * The frame stands upright: a width of 300 gives a height of 474. The hint takes this height as
 * its width because it is rotated by 90 degrees and so runs along the frame's long side.
 */
const HEIGHT = (PREVIEW * 79) / 50;

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', backgroundColor: '#333333' },
  close: { alignSelf: 'flex-end', margin: scaleSize(24) },
  middle: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingLeft: scaleSize(50) },
  preview: {
    width: PREVIEW,
    height: HEIGHT,
    maxHeight: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scaleSize(16),
    overflow: 'hidden',
    backgroundColor: '#111111',
  },
  message: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: 'rgba(255,255,255,0.7)' },
  column: { width: scaleSize(100), alignItems: 'center' },
  hint: {
    width: HEIGHT,
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_15_SIZE,
    color: '#FFFFFF',
    transform: [{ rotate: '90deg' }],
  },
});
