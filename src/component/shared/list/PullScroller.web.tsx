import { type RefObject, useImperativeHandle, useRef } from 'react';
import { ScrollView } from 'react-native';
import { usePull } from '@/component/PQComponent/PQBigList/usePull';
import type { PullScrollerProps } from './pullScrollerProps';

/** A scroll view that reports when it is pulled past its ends. */
export function PullScroller({ ref, pull, ...rest }: PullScrollerProps) {
  const scroller = useRef<ScrollView>(null);
  useImperativeHandle(ref, () => scroller.current!);
  // In a browser the scroll view is its own element.
  usePull(scroller as unknown as RefObject<HTMLElement | null>, pull);
  return <ScrollView ref={scroller} {...rest} />;
}
