import type { ReactNode } from 'react';
import type { ScrollViewProps } from 'react-native';
import type Animated from 'react-native-reanimated';
import type { AnimatedRef } from 'react-native-reanimated';

export interface SortScrollerProps
  extends Pick<ScrollViewProps, 'onScroll' | 'onLayout' | 'onContentSizeChange' | 'contentContainerStyle'> {
  scroller: AnimatedRef<Animated.ScrollView>;
  refreshing: boolean;
  onRefresh: () => unknown;
  /** A row lies under the finger, which moves it and nothing else. */
  isLifted: () => boolean;
  children: ReactNode;
}
