import type { ReactNode } from 'react';
import { PQModalBox, type PQModalBoxProps } from '@/component/PQComponent/PQModalBox';
import { Toast } from '@/component/PQComponent/Toast';
import { usePending } from '@/core/hooks/usePending';
import type { FilterPanelProps } from './FilterBar';

type BoxProps = Pick<
  PQModalBoxProps,
  'position' | 'entry' | 'coverScreen' | 'hasReset' | 'confirmType' | 'animationDuration' | 'swipeToClose' | 'style'
>;

export interface PendingPanelProps<T> extends FilterPanelProps, BoxProps {
  /** What applies. */
  value: T;
  onConfirm: (value: T) => void;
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

/** What is chosen in the open panel counts only from "确定" on; closed in any other way, the panel forgets it. */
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
          onConfirm(pending);
          onClose();
        }}
        contentView={children(pending, setPending)}
      />
      {over?.(pending, setPending)}
    </>
  );
}
