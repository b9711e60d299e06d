import type { Ref } from 'react';
import type { Photo } from './photos';

export interface CameraHandle {
  /** `width` is the most that the picture has, `quality` goes from 0 to 1. */
  takePicture(options: { width: number; quality: number }): Promise<Photo>;
}

/** The live picture of the camera at the back, filling its parent. */
export interface CameraProps {
  ref?: Ref<CameraHandle>;
  isTorchOn?: boolean;
  /** Holds the picture still. */
  isPaused?: boolean;
  /** Gets the text of a QR code for as long as one is in sight, again and again. */
  onCode?: (text: string) => void;
  /** The live picture shows. */
  onReady?: () => void;
  /** There is no camera, or it may not be used. */
  onMissing?: () => void;
}
