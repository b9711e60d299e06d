import type { RefObject } from 'react';
import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';

/** Draws a view into a picture of full quality; gives its address on this device. */
export const takeSnapshot = (view: RefObject<View | null>, format: 'png' | 'jpg' = 'png') =>
  captureRef(view, { format, quality: 1 });
