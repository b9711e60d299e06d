import type { ReactElement, ReactNode, Ref } from 'react';
import type { LayoutChangeEvent, StyleProp, ViewStyle } from 'react-native';

export interface VirtualListHandle {
  scrollToTop: () => void;
  /** Jumps there. */
  scrollToOffset: (offset: number) => void;
}

export interface VirtualListProps<Row> {
  ref?: Ref<VirtualListHandle>;
  rows: readonly Row[];
  keyOf: (row: Row, index: number) => string;
  renderRow: (row: Row, index: number) => ReactElement | null;
  /** Rows of declared height are placed without being measured. */
  heightOf?: (index: number) => number;
  /** Positions of the rows that stay at the top while the rows after them scroll by. */
  sticky?: readonly number[];
  header?: ReactNode;
  /** Saves measuring the header where the rows' heights are declared. */
  headerHeight?: number;
  footer?: ReactNode;
  /** Without it the list cannot be pulled. */
  onRefresh?: () => void;
  refreshing: boolean;
  /** How much of its top lies under a header of the page: the mark of a reload shows below that. */
  coveredTop?: number;
  onEndReached: () => void;
  /** The position of the last row in sight, whenever it changes. */
  onLastVisible?: (index: number) => void;
  /** How far the list has been scrolled, in layout units. */
  onScroll?: (offset: number) => void;
  /** How close to the end counts as reaching it, as a fraction of the visible height. */
  endReachedThreshold?: number;
  /** Of the list itself, not of what scrolls in it. */
  onLayout?: (event: LayoutChangeEvent) => void;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  showsScrollIndicator?: boolean;
  /** Off while something around the list takes the finger's movements. */
  scrollEnabled?: boolean;
}

/** Lists that grow while they are read may bring a row twice; its second key gets its position. */
export function uniqueKeys<Row>(rows: readonly Row[], keyOf: (row: Row, index: number) => string) {
  const seen = new Set<string>();
  return rows.map((row, index) => {
    const key = keyOf(row, index);
    const unique = seen.has(key) ? `${key}/${index}` : key;
    seen.add(unique);
    return unique;
  });
}
