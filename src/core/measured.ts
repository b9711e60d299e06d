import type { LayoutChangeEvent, LayoutRectangle } from 'react-native';

/**
 * For `onLayout`. Passes over a view that another screen covers: a browser reports no size for it, and what is drawn by that
 * size would begin anew on the way back.
 */
export const measured =
  (take: (place: LayoutRectangle) => void) =>
  ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (layout.width) take(layout);
  };
