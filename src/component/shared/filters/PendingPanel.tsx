import type { ReactNode } from 'react';
import { PQModalBox, type PQModalBoxProps } from '@/component/PQComponent/PQModalBox';
import { Toast } from '@/component/PQComponent/Toast';
import { events } from '@/core/events';
import { usePending } from '@/core/hooks/usePending';
import type { FilterPanelProps } from './FilterBar';

type BoxProps = Pick<
  PQModalBoxProps,
  'position' | 'entry' | 'coverScreen' | 'hasReset' | 'confirmType' | 'animationDuration' | 'swipeToClose' | 'style'
>;

export interface PendingPanelProps<T> extends FilterPanelProps, BoxProps {
  /** What applies. */
  value: T;
  /** False where the choice is only a part of another one, which does not apply yet. */
  onConfirm: (value: T) => unknown;
}

interface Props<T> extends PendingPanelProps<T> {
  /** What "重置" leaves in the open panel. */
  empty: T;
  /** Tells why a choice cannot apply, which then stays open. */
  refusalOf?: (pending: T) => string | undefined;
  /** A second panel over this one, for a part of the choice. */
  over?: (pending: T, change: (next: T) => void) => ReactNode;
  children: (pending: T, change: (next: T) => void) => ReactNode;
}

/**
 * What is chosen in the open panel counts only from "确定" on, when the list under it loads anew, also for the same choice;
 * closed in any other way, the panel forgets it.
 */
export function PendingPanel<T>({ value, onConfirm, onClose, empty, refusalOf, over, children, ...panel }: Props<T>) {
  const [pending, setPending] = usePending(panel.isOpen, value);

  return (
    <>
      <PQModalBox
        {...panel}
        hasFooter
        onClosed={onClose}
        onReset={() => setPending(empty)}
        onConfirm={() => {
          const refusal = refusalOf?.(pending);
          if (refusal) return void Toast.show(refusal);
          if (onConfirm(pending) !== false) events.emit('FilterSubmitted');
          onClose();
        }}
        contentView={children(pending, setPending)}
      />
      {over?.(pending, setPending)}
    </>
  );
}
