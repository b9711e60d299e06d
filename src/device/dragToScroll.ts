import type { RefObject } from 'react';
import type { ScrollView } from 'react-native';

/** Fingers scroll by themselves. */
export function useDragToScroll(_scroller: RefObject<ScrollView | null>, _isPaged = false, _isUpright = false) {}
