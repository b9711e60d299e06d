import { useEffect, useRef, useSyncExternalStore } from 'react';
import { addBackKeyHandler } from '@/device/backKey';
import { overlayStore } from './overlays';

/** The back key for what hides the rest: whatever opens beneath it must not be asked first. */
export function useBackKeyAbove(handler: () => boolean) {
  const overlays = useSyncExternalStore(overlayStore.subscribe, overlayStore.read, overlayStore.read);
  const latest = useRef(handler);
  latest.current = handler;

  // biome-ignore lint/correctness/useExhaustiveDependencies: the handler that was added last is asked first
  useEffect(() => addBackKeyHandler(() => latest.current()), [overlays]);
}
