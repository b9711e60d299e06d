import { useEffect, useRef } from 'react';
import { useScreen } from '@/core/hooks/useScreen';
import { addBackKeyHandler } from './backKey';

/** The back key for a screen: its handler acts only while that screen is on top. */
export function useBackKey(handler: () => boolean) {
  const { isOnTop } = useScreen();
  const latest = useRef(handler);
  latest.current = handler;

  useEffect(() => addBackKeyHandler(() => isOnTop() && latest.current()), [isOnTop]);
}
