import { useState } from 'react';
import type { SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';

/** A browser sends a click after the drag that moved a row. */
const CLICK_AFTER_MOVE = 100;

export type OpenRow = ReturnType<typeof openRow>;

/** Of all rows only one shows its buttons. */
export const useOpenRow = () => useState(openRow)[0];

function openRow() {
  let open: SwipeableMethods | null = null;
  let movedAt = 0;

  const close = () => {
    open?.close();
    open = null;
  };

  return {
    close,
    opens(row: SwipeableMethods | null) {
      if (open !== row) close();
      open = row;
      movedAt = Date.now();
    },
    closes(row: SwipeableMethods | null) {
      if (open === row) open = null;
      movedAt = Date.now();
    },
    /** A tap beside the buttons puts them away and does nothing else. */
    takesTap() {
      const isTaken = open !== null || Date.now() - movedAt < CLICK_AFTER_MOVE;
      close();
      return isTaken;
    },
  };
}
