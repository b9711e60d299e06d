import { useState } from 'react';
import type { SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';

export type OpenRow = ReturnType<typeof openRow>;

/** Of all rows only one shows its buttons. */
export const useOpenRow = () => useState(openRow)[0];

function openRow() {
  let open: SwipeableMethods | null = null;
  let isMoveEnding = false;

  const close = () => {
    open?.close();
    open = null;
  };

  /** A browser ends a drag with a click on what lay under the mouse at its start, all in one task. */
  const endMove = () => {
    isMoveEnding = true;
    setTimeout(() => {
      isMoveEnding = false;
    });
  };

  return {
    close,
    opens(row: SwipeableMethods | null) {
      if (open !== row) close();
      open = row;
      endMove();
    },
    closes(row: SwipeableMethods | null) {
      if (open === row) open = null;
      endMove();
    },
    /** Whether a press is no tap but the end of a row's move. */
    isMoveEnding: () => isMoveEnding,
    /** A tap beside the buttons puts them away and does nothing else. */
    takesTap() {
      const isTaken = isMoveEnding || open !== null;
      if (!isMoveEnding) close();
      return isTaken;
    },
  };
}
