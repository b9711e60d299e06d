import type { ReactElement, ReactNode, Ref } from 'react';

export interface InvertedListHandle {
  scrollToStart: () => void;
}

/** A list whose first row stands at the bottom, where reading starts. */
export interface InvertedListProps<Row> {
  ref?: Ref<InvertedListHandle>;
  rows: readonly Row[];
  keyOf: (row: Row) => string;
  renderRow: (row: Row, index: number) => ReactElement | null;
  /** Stands above the last row. */
  end?: ReactNode;
  /** Called once for each set of rows, before the last one comes into sight. */
  onEndNear?: () => void;
  /** The rows in sight, whenever they change. */
  onSeen: (rows: Row[]) => void;
  /** Whether the first rows have been scrolled out of sight. */
  onAway: (isAway: boolean) => void;
}
