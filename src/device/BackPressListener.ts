import { useEffect, useRef } from 'react';
import { useScreen } from '@/core/hooks/useScreen';
import { addBackKeyHandler } from './backKey';

/** Takes the back key while its owner is open; `backPress` returns true when it took the press. */
export class BackPressListener {
  private remove: (() => void) | undefined;

  constructor(private readonly props: { backPress: () => boolean }) {}

  addListener() {
    this.remove ??= addBackKeyHandler(() => this.props.backPress());
  }

  removeListener() {
    this.remove?.();
    this.remove = undefined;
  }
}

/** The back key for a screen: its handler acts only while that screen is on top. */
export function useBackKey(handler: () => boolean) {
  const { isOnTop } = useScreen();
  const latest = useRef(handler);
  latest.current = handler;

  useEffect(() => {
    const listener = new BackPressListener({ backPress: () => isOnTop() && latest.current() });
    listener.addListener();
    return () => listener.removeListener();
  }, [isOnTop]);
}
