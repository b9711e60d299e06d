/** What a header or footer of the springy scroll view is told about the pull at its end. */
interface EdgeStatuses {
  drawn: string;
  enough: string;
  cancel: string;
  busy: string;
}

interface Edge {
  statuses: EdgeStatuses;
  /** How far the content must be drawn for letting go to have an effect, and how far it stays drawn meanwhile. */
  height: number;
  report: (status: string) => void;
  /** Moves the content there, and tells when it has arrived. */
  settle: (distance: number, onArrival?: () => void) => void;
  /** What letting go does when enough has been pulled. */
  act?: () => void;
}

/** One end of a springy scroll view, from the first pull until it has sprung back. */
export function springEdge(edge: () => Edge) {
  let phase: 'waiting' | keyof EdgeStatuses = 'waiting';

  const goTo = (next: typeof phase) => {
    phase = next;
    edge().report(next === 'waiting' ? 'waiting' : edge().statuses[next]);
  };
  const springBack = () => edge().settle(0, () => goTo('waiting'));
  const start = (act: () => void) => {
    goTo('busy');
    edge().settle(edge().height);
    act();
  };

  return {
    isBusy: () => phase === 'busy',
    move(distance: number) {
      if (distance >= edge().height) goTo('enough');
      else if (phase === 'enough' || phase === 'cancel') goTo('cancel');
      else goTo('drawn');
    },
    release() {
      const { act } = edge();
      if (phase === 'enough' && act) start(act);
      else springBack();
    },
    /** Acts without having been pulled. */
    push() {
      const { act } = edge();
      if (phase === 'waiting' && act) start(act);
    },
    end() {
      if (phase !== 'busy') return;
      edge().report('rebound');
      phase = 'waiting';
      springBack();
    },
  };
}
