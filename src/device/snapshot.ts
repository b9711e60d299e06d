import type { RefObject } from 'react';
import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';
import { picturesDrawn } from './picturesUnderWay';

/** Draws a view into a picture of full quality, with the pictures in it; gives its address on this device. */
export async function takeSnapshot(view: RefObject<View | null>, format: 'png' | 'jpg' = 'png') {
  await picturesDrawn();
  return captureRef(view, { format, quality: 1 });
}
