/*
 * Takes one photo in a full-screen booth and returns it as a promise. The booth answers through
 * callbacks with a photo, with nothing when the user leaves, or with word that the camera is
 * missing; the first answer settles the promise and the booth is then removed.
 */
import X from 'lucide-react-native/icons/x';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/component/PQComponent/IconButton';
import { overlaySlot } from '@/component/PQComponent/overlay/overlays';
import { useEvent } from '@/core/events';
import { useBusy } from '@/core/hooks/useBusy';
import { scaleSize } from '@/core/metrics';
import { Camera } from '@/device/camera';
import type { CameraHandle } from '@/device/cameraTypes';
import { launchCamera, type Photo, toPhoto } from '@/device/photos';
import { useBackKey } from '@/device/useBackKey';
import { ShutterButton } from './ShutterButton';

const slot = overlaySlot();

type Answer = (photo?: Photo) => void;

/**
 * One photo from the computer's camera. Without one the browser asks for a file, which on a phone is its camera app.
 */
export async function takePhoto() {
  // 'missing' is kept apart from undefined, so that someone who cancels is not asked for a file
  // afterwards. Answers after the first have no effect on a settled promise.
  const photo = await new Promise<Photo | 'missing' | undefined>((answer) =>
    slot.show(<CameraBooth onAnswer={answer} onMissing={() => answer('missing')} />),
  );
  // Removes the booth before the file chooser is opened.
  slot.clear();
  if (photo !== 'missing') return photo;
  const chosen = await launchCamera();
  return chosen && toPhoto(chosen);
}

function CameraBooth({ onAnswer, onMissing }: { onAnswer: Answer; onMissing: () => void }) {
  const camera = useRef<CameraHandle>(null);
  const [, run] = useBusy();
  useBackKey(() => {
    onAnswer();
    return true;
  });

  // Signing out answers like a cancel; otherwise the booth would stay up and its caller would go
  // on waiting.
  useEvent('SignedOut', () => onAnswer());

  // When taking the picture rejects, `onAnswer` is not reached: the booth stays open for another
  // try.
  const shoot = async () => onAnswer(await camera.current?.takePicture({ width: 1920, quality: 1 }));

  return (
    <View role="dialog" aria-modal style={styles.layer}>
      <View style={styles.picture}>
        <Camera ref={camera} onMissing={onMissing} />
      </View>
      <View style={styles.controls}>
        <IconButton icon={X} label="取消" size={48} color="#FFFFFF" style={styles.cancel} onPress={() => onAnswer()} />
        <ShutterButton onPress={() => run(() => shoot().catch(() => undefined))} />
        <View style={styles.cancel} />
      </View>
    </View>
  );
}

/**
 * `cancel` also sizes the empty view on the right, which balances the button on the left and keeps
 * the shutter in the middle.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFillObject, backgroundColor: '#000000' },
  picture: { flex: 1, overflow: 'hidden' },
  controls: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-around',
    height: scaleSize(240),
  },
  cancel: { width: scaleSize(96), height: scaleSize(96), alignItems: 'center', justifyContent: 'center' },
});
