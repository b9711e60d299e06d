import { useState } from 'react';

/** What is changed in an open panel before it counts: every opening begins with the value that holds. */
export function usePending<T>(isOpen: boolean, value: T) {
  const [pending, setPending] = useState(value);
  const [wasOpen, setWasOpen] = useState(isOpen);
  if (wasOpen !== isOpen) {
    setWasOpen(isOpen);
    if (isOpen) setPending(value);
  }
  return [pending, setPending] as const;
}
