/*
 * Scrolls the rows in a browser and lays a `PullMark` beside the scroll view, which gets the
 * refresh props in place of a `RefreshControl`. It also gets `isLifted`, so it can tell a lifted
 * row from a pull.
 */
import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { PullMark } from '@/component/PQComponent/PQBigList/PullMark';
import type { SortScrollerProps } from './sortScrollerProps';

/** The rows would keep sideways swipes from the pagers around them. */
const SWIPED = '.sortable-rows * { touch-action: pan-x pan-y !important; }';

/** Scrolls rows that can be lifted. */
export function SortScroller({ scroller, refreshing, onRefresh, isLifted, children, ...rest }: SortScrollerProps) {
  const element = useRef<HTMLElement>(null);
  // Refs are attached before layout effects run, so `scroller.current` is already there, and
  // `element` is filled before any passive effect reads it.
  useLayoutEffect(() => {
    // In a browser the scroll view is its own element.
    element.current = scroller.current as unknown as HTMLElement;
  }, [scroller]);

  return (
    <View style={styles.frame}>
      <style>{SWIPED}</style>
      <Animated.ScrollView
        ref={scroller}
        scrollEventThrottle={16}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        style={styles.all}
        {...rest}
      >
        <div className="sortable-rows" style={rowsStyle}>
          {children}
        </div>
      </Animated.ScrollView>
      <PullMark scroller={element} refreshing={refreshing} onRefresh={onRefresh} isHeld={isLifted} />
    </View>
  );
}

/**
 * A plain div is no flex box by itself; this restores the column the children would have directly
 * in the scroll view.
 */
const rowsStyle = { display: 'flex', flexDirection: 'column', flexGrow: 1 } as const;

const styles = StyleSheet.create({ frame: { flex: 1, overflow: 'hidden' }, all: { flex: 1 } });
