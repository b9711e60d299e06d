import { type RefObject, useRef } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { useDragToScroll } from '@/device/dragToScroll';

interface Props extends ScrollViewProps {
  ref?: RefObject<ScrollView | null>;
}

/** What stands side by side and goes on beyond the edge; a mouse draws it as a finger does. */
export function SideScroller({ ref, ...props }: Props) {
  const own = useRef<ScrollView>(null);
  const scroller = ref ?? own;
  useDragToScroll(scroller);
  return (
    <ScrollView
      ref={scroller}
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      {...props}
    />
  );
}
