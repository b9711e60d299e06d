import { type ReactNode, useState } from 'react';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { useBusy } from '@/core/hooks/useBusy';

interface Question {
  title?: string;
  content?: ReactNode;
  /** Left out where there is only something to be told. */
  onConfirm?: () => Promise<unknown>;
  confirmText?: string;
}

/** One question of a page at a time; it goes with the page. `ask({ … })`, and `question` stands in the page. */
export function useQuestion() {
  const [asked, setAsked] = useState<Question>();
  const [, run] = useBusy();
  const { title = '', content, onConfirm, confirmText = '确定' } = asked ?? {};

  const question = (
    <ConfirmModal
      modalVisible={asked !== undefined}
      type={onConfirm ? 'confirm' : 'alert'}
      titleText={title}
      content={content}
      rightBtnText={confirmText}
      alertBtnText={confirmText}
      onClose={() => setAsked(undefined)}
      rightBtnClick={() => onConfirm && void run(onConfirm).catch(() => undefined)}
    />
  );
  return { ask: setAsked, question };
}
