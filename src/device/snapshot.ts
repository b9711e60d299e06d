import type { RefObject } from 'react';
import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';

/** Draws a view into a picture; gives its address on this device. */
export const takeSnapshot = (view: RefObject<View | null>) => captureRef(view, { format: 'png' });
