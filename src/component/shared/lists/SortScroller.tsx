/*
 * Wraps the animated scroll view with the platform's pull to refresh. `isLifted` is taken out so
 * that it does not reach the scroll view, and the remaining props come last, so they override the
 * defaults set here.
 */
import { RefreshControl, StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import type { SortScrollerProps } from './sortScrollerProps';

/** Scrolls rows that can be lifted. */
export const SortScroller = ({ scroller, refreshing, onRefresh, isLifted: _none, ...rest }: SortScrollerProps) => (
  <Animated.ScrollView
    ref={scroller}
    refreshControl={<RefreshControl refreshing={refreshing} onRefresh={() => void onRefresh()} />}
    scrollEventThrottle={16}
    keyboardDismissMode="on-drag"
    keyboardShouldPersistTaps="handled"
    showsVerticalScrollIndicator={false}
    style={styles.all}
    {...rest}
  />
);

const styles = StyleSheet.create({ all: { flex: 1 } });
