import { useRef, useState } from 'react';
import { useHeldOpen } from '@/core/hooks/useHeldOpen';
import { useScreen } from '@/core/hooks/useScreen';
import { useBackKey } from '@/device/useBackKey';
import type { ConfirmModalProps } from '../overlays/ConfirmModal';

const isEmpty = (entry: unknown) =>
  entry === undefined || entry === null || entry === '' || (Array.isArray(entry) && entry.length === 0);

/** What was typed and erased again is as good as never typed. */
export function isSameForm(one: unknown, other: unknown): boolean {
  if (isEmpty(one) || isEmpty(other)) return isEmpty(one) && isEmpty(other);
  if (typeof one !== 'object' || typeof other !== 'object') return one === other;
  const [first, second] = [one as Record<string, unknown>, other as Record<string, unknown>];
  const keys = new Set([...Object.keys(first), ...Object.keys(second)]);
  return [...keys].every((key) => isSameForm(first[key], second[key]));
}

interface Options {
  /** Where the form leaves to; it closes the screen by default. */
  leaveForm?: () => void;
  /** Asks also when nothing was changed. */
  alwaysAsks?: boolean;
  /** Off: the phone's back key leaves without a question. */
  takesBackKey?: boolean;
  /** Of the button that leaves. */
  confirmText?: string;
}

/**
 * Leaving a form: at once while it stands as it was opened or last saved, else after a question. It takes the back key
 * as well. A form that is still loading is undefined; it counts as opened when it is there.
 *
 * `const { leave, saved, question } = useFormLeaving({ content, images });`
 * `<Page backClick={leave}> … <ConfirmModal {...question} /></Page>`
 */
export function useFormLeaving(form: object | undefined, options: Options = {}) {
  const { closeScreen } = useScreen();
  const { leaveForm = closeScreen, alwaysAsks = false, takesBackKey = true, confirmText } = options;
  const [asked, setAsked] = useState<{ go?: () => void }>();
  const isSaved = useRef(false);
  const kept = useRef(form);
  kept.current ??= form;
  const present = useRef(form);
  present.current = form;

  const isUntouched = () => isSameForm(kept.current, present.current);
  const leave = () => {
    if (isUntouched() && (!alwaysAsks || isSaved.current)) leaveForm();
    else setAsked({});
  };
  /** Asks before anything else that drops what was entered, such as the form of another month. */
  const dropFor = (go: () => void) => {
    if (isUntouched()) go();
    else setAsked({ go });
  };
  const isChanged = !isSameForm(kept.current, form);
  useHeldOpen(takesBackKey && (isChanged || alwaysAsks));
  useBackKey(() => {
    if (!takesBackKey) return false;
    leave();
    return true;
  });

  /** The form as it stands is with the server. */
  const saved = () => {
    isSaved.current = true;
    kept.current = present.current;
  };

  const question: ConfirmModalProps = {
    modalVisible: Boolean(asked),
    type: 'confirm',
    content: asked?.go ? '已填写的内容尚未保存，确认放弃吗？' : '确认退出当前页面吗？',
    ...(confirmText && { rightBtnText: confirmText }),
    onClose: () => setAsked(undefined),
    rightBtnClick: asked?.go ?? leaveForm,
  };
  return { leave, dropFor, saved, question, isChanged };
}
