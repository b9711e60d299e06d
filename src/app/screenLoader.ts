import { type ComponentType, useEffect, useState } from 'react';
import type { ScreenProps } from '@/core/routes';
import { routeTable } from './routeTable';

type Screen = ComponentType<ScreenProps>;

const loaded = new Map<string, Screen>();

/** Fetches a screen's code; a failed fetch is tried again the next time it is asked for. */
export async function loadScreen(name: string) {
  const { default: screen } = await routeTable[name]();
  loaded.set(name, screen as Screen);
}

/**
 * The screen of a route, undefined until its code is there. React's own `lazy` would hold a screen back for
 * 300 ms once its placeholder has been drawn.
 */
export function useScreenCode(name: string) {
  const [, redraw] = useState(0);
  const [error, setError] = useState<unknown>();
  const screen = loaded.get(name);

  useEffect(() => {
    if (!screen) loadScreen(name).then(() => redraw((count) => count + 1), setError);
  }, [name, screen]);

  if (error) throw error;
  return screen;
}
