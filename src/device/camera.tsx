/*
 * Shows the back camera's live picture through Expo's view and lets the parent take pictures
 * through `ref`. Pausing also puts the torch out and stops codes being reported.
 */
import { CameraView } from 'expo-camera';
import { useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { CameraProps } from './cameraTypes';
import { render } from './photos';

export function Camera({ ref, isTorchOn = false, isPaused = false, onCode, onReady, onMissing }: CameraProps) {
  const camera = useRef<CameraView>(null);

  useImperativeHandle(ref, () => ({
    async takePicture({ width, quality }) {
      const picture = await camera.current?.takePictureAsync({ quality, shutterSound: false });
      if (!picture) throw new Error('The camera is not ready');
      // Only a picture that is too wide is shrunk: with `width` 1600, one of 4000 is resized and
      // one of 1200 keeps its size.
      return render(picture.uri, { resize: picture.width > width ? { width } : undefined, quality });
    },
  }));

  return (
    <CameraView
      ref={camera}
      facing="back"
      mute
      // Android's camera goes on while it is paused.
      enableTorch={isTorchOn && !isPaused}
      active={!isPaused}
      onCameraReady={onReady}
      onMountError={onMissing}
      barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
      onBarcodeScanned={isPaused || !onCode ? undefined : ({ data }) => onCode(data)}
      style={StyleSheet.absoluteFill}
    />
  );
}
