import { useRef, useState } from 'react';
import { useScreen } from '@/core/hooks/useScreen';
import { useBackKey } from '@/device/BackPressListener';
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

/**
 * Leaving a form: at once while it stands as it was opened, else after a question. It takes the back key as well.
 * A form that is still loading is undefined; it counts as opened when it is there.
 *
 * `const { leave, question } = useFormLeaving({ content, images });`
 * `<Page backClick={leave}> … <ConfirmModal {...question} /></Page>`
 */
export function useFormLeaving(form: object | undefined, leaveForm?: () => void) {
  const { closeScreen } = useScreen();
  const [isAsking, setIsAsking] = useState(false);
  const opened = useRef(form);
  opened.current ??= form;
  const goOut = leaveForm ?? closeScreen;

  const leave = () => {
    if (isSameForm(opened.current, form)) goOut();
    else setIsAsking(true);
  };
  useBackKey(() => {
    leave();
    return true;
  });

  const question: ConfirmModalProps = {
    modalVisible: isAsking,
    type: 'confirm',
    content: '确认退出当前页面吗？',
    onClose: () => setIsAsking(false),
    rightBtnClick: goOut,
  };
  return { leave, question };
}
