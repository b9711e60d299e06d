import type { RefObject } from 'react';
import type { View, ViewStyle } from 'react-native';

export interface Turning {
  /** Takes the keys as soon as it is there. */
  isFirst: boolean;
  /** Turns the column by so many rows. */
  turnBy: (rows: number) => void;
  confirm: () => void;
  cancel: () => void;
}

/** On a phone a finger turns the wheel; mouse and keyboard exist in browsers only. */
export const useMouseAndKeys = (_column: RefObject<View | null>, _turning: Turning) => {};

export const snapStyles: { scroller?: ViewStyle; row?: ViewStyle } = {};
