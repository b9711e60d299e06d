export interface Pull {
  /**
   * 1 for pulling the top down, -1 for drawing the end up. Asked when a finger is put down at an end, and again when it
   * moves: it may have lifted a row by then.
   */
  canPull: (direction: 1 | -1) => boolean;
  /** How far the finger has gone past the end: above 0 when it pulls the top down, below 0 when it draws the end up. */
  onMove: (distance: number) => void;
  onRelease: () => void;
}

interface Place {
  x: number;
  y: number;
}

/** A finger or mouse that moves less is tapping. */
const TAP = 8;

/** Tells pulling a list past its ends from scrolling it. */
export function pullGrip(pull: () => Pull, ends: () => { atTop: boolean; atEnd: boolean }) {
  let start: { x: number; y: number; canPullDown: boolean; canPullUp: boolean } | undefined;
  let direction: -1 | 0 | 1 = 0;

  return {
    begin({ x, y }: Place) {
      const { canPull } = pull();
      const { atTop, atEnd } = ends();
      start = { x, y, canPullDown: atTop && canPull(1), canPullUp: atEnd && canPull(-1) };
      direction = 0;
    },
    /** False when the movement is no pull. */
    move({ x, y }: Place) {
      if (!start) return false;
      const [across, down] = [x - start.x, y - start.y];
      if (!direction) {
        if (Math.abs(down) < TAP && Math.abs(across) < TAP) return false;
        const canPull = down > 0 ? start.canPullDown && pull().canPull(1) : start.canPullUp && pull().canPull(-1);
        const isPull = Math.abs(down) > Math.abs(across) && canPull;
        if (!isPull) {
          start = undefined;
          return false;
        }
        direction = down > 0 ? 1 : -1;
      }
      pull().onMove(direction * Math.max(direction * down - TAP, 0));
      return true;
    },
    /** True when there was a pull to end. */
    end() {
      const pulled = direction !== 0;
      start = undefined;
      direction = 0;
      if (pulled) pull().onRelease();
      return pulled;
    },
  };
}
