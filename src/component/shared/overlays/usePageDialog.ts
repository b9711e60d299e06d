import { useEffect, useRef } from 'react';
import { Dialog } from '@/component/PQComponent';
import { useIsShown } from '@/core/hooks/useIsShown';

/** Shows dialogs that go with the page; one that somebody else has shown since stays. */
export function usePageDialog() {
  const own = useRef<typeof Dialog.dialogSibling>(false);
  const isShown = useIsShown();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the page goes when it no longer shows, too
  useEffect(
    () => () => {
      if (own.current && own.current === Dialog.dialogSibling) Dialog.hide();
    },
    [isShown],
  );
  return (show: () => void) => {
    show();
    own.current = Dialog.dialogSibling;
  };
}
