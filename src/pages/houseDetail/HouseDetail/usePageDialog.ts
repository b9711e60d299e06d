import { useEffect, useRef } from 'react';
import { Dialog } from '@/component/PQComponent';

/** Shows dialogs that go with the page; one that somebody else has shown since stays. */
export function usePageDialog() {
  const own = useRef<typeof Dialog.dialogSibling>(false);
  useEffect(
    () => () => {
      if (own.current && own.current === Dialog.dialogSibling) Dialog.hide();
    },
    [],
  );
  return (show: () => void) => {
    show();
    own.current = Dialog.dialogSibling;
  };
}
