/*
 * Checks when a changed form may be left at once and when a question has to come first. The
 * comparison of two forms is tested as a plain function, the hook itself through renderHook, where
 * a rerender with another text stands for typing. Two of the hook tests turn takesBackKey off; the
 * last keeps the default, because holding the screen open depends on it.
 */
import { act, renderHook } from '@testing-library/react-native';
import { createElement, type PropsWithChildren } from 'react';
import { ScreenContext } from '@/core/hooks/useScreen';
import { isSameForm, useFormLeaving } from './useFormLeaving';

// Zero and false count as answers, so a form that holds them differs from one that lacks the keys.
test.each([
  ['typed and erased', { content: '', images: [] }, {}, true],
  ['the same pictures', { images: ['a', 'b'] }, { images: ['a', 'b'] }, true],
  ['a picture less', { images: ['a', 'b'] }, { images: ['a'] }, false],
  ['an answer of 0 or no', { kind: 0, isSold: false }, {}, false],
])('%s', (_, opened, form, isSame) => expect(isSameForm(opened, form)).toBe(isSame));

test('a form that always asks leaves at once after it was saved, until it is changed again', () => {
  const leaveForm = jest.fn();
  const { result, rerender } = renderHook(
    ({ text }: { text: string }) => useFormLeaving({ text }, { leaveForm, alwaysAsks: true, takesBackKey: false }),
    { initialProps: { text: '' } },
  );
  // Tries to leave, notes whether the question came up, then closes it so that the next call
  // starts without one.
  const asks = () => {
    act(() => result.current.leave());
    const isAsking = result.current.question.modalVisible;
    act(() => result.current.question.onClose?.(undefined));
    return isAsking;
  };
  expect(asks()).toBe(true);
  rerender({ text: 'typed' });
  // Saving makes 'typed' the state to compare with, so the next leave runs leaveForm although
  // alwaysAsks is set.
  act(() => result.current.saved());
  expect(asks()).toBe(false);
  expect(leaveForm).toHaveBeenCalledTimes(1);
  rerender({ text: 'typed more' });
  expect(asks()).toBe(true);
});

test('another form takes the place of a changed one only once that was confirmed', () => {
  const showNext = jest.fn();
  const { result, rerender } = renderHook(
    ({ text }: { text: string }) => useFormLeaving({ text }, { takesBackKey: false }),
    { initialProps: { text: '' } },
  );
  act(() => result.current.dropFor(showNext));
  expect(showNext).toHaveBeenCalledTimes(1);
  rerender({ text: 'typed' });
  act(() => result.current.dropFor(showNext));
  // Still one call: the changed form has only raised the question, which keeps showNext until the
  // right button runs it.
  expect(showNext).toHaveBeenCalledTimes(1);
  act(() => result.current.question.rightBtnClick?.(undefined));
  expect(showNext).toHaveBeenCalledTimes(2);
});

test('no swipe closes a form while it is changed', () => {
  let isHeld = false;
  const screen = {
    closeScreen() {},
    isOnTop: () => true,
    holdOpen(next: boolean) {
      isHeld = next;
    },
  };
  const wrapper = ({ children }: PropsWithChildren) =>
    createElement(ScreenContext.Provider, { value: screen }, children);
  const { rerender } = renderHook(({ text }: { text: string }) => useFormLeaving({ text }), {
    initialProps: { text: '' },
    wrapper,
  });
  expect(isHeld).toBe(false);
  rerender({ text: 'typed' });
  expect(isHeld).toBe(true);
  rerender({ text: '' });
  expect(isHeld).toBe(false);
});
