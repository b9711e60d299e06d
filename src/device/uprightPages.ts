import type { RefObject } from 'react';
import type { ScrollView, ScrollViewProps, ViewStyle } from 'react-native';

/** Makes a scroller come to rest on whole pages, one at a swipe. */
export const pageSteps = (height: number): Partial<ScrollViewProps> => ({
  snapToInterval: height,
  disableIntervalMomentum: true,
  decelerationRate: 'fast',
});

export const pageStyles: { scroller?: ViewStyle; page?: ViewStyle } = {};

/** Fingers turn pages by themselves. */
export function useMouseToTurn(_scroller: RefObject<ScrollView | null>) {}
