import { type RefObject, useImperativeHandle, useRef } from 'react';
import { ScrollView } from 'react-native';
import { usePull } from '@/component/PQComponent/PQBigList/usePull';
import type { PullScrollerProps } from './pullScrollerProps';
import { useFling } from './useFling';
import { useWheelAtEnd } from './useWheelAtEnd';

/** A scroll view that reports when it is pulled past its ends. */
export function PullScroller({ ref, pull, onWheelAtEnd, onMomentumScrollBegin, ...rest }: PullScrollerProps) {
  const scroller = useRef<ScrollView>(null);
  useImperativeHandle(ref, () => scroller.current!);
  // In a browser the scroll view is its own element.
  const element = scroller as unknown as RefObject<HTMLElement | null>;
  usePull(element, pull);
  useWheelAtEnd(element, onWheelAtEnd);
  useFling(element, onMomentumScrollBegin as (() => void) | undefined);
  return <ScrollView ref={scroller} {...rest} />;
}
