import { type ComponentType, useEffect, useState } from 'react';
import type { Routes, ScreenProps } from '@/core/routes';
import { routeTable } from './routeTable';

/** The `import()` that brings a screen's code. */
export type ScreenCode<Props> = () => Promise<{ default: ComponentType<Props> }>;

const loaded = new Map<unknown, unknown>();

/** Fetches a screen's code; a failed fetch is tried again the next time it is asked for. */
export async function loadCode<Props>(code: ScreenCode<Props>) {
  loaded.set(code, (await code()).default);
}

const routes: Routes = routeTable;

/** The code of a route's screen. */
export const screenOf = (name: string) => routes[name] as ScreenCode<ScreenProps>;

export const loadScreen = (name: string) => loadCode(screenOf(name));

/**
 * The screen that the code holds, undefined until it is there. React's own `lazy` would hold a screen back for
 * 300 ms once its placeholder has been drawn.
 */
export function useScreenCode<Props>(code: ScreenCode<Props>) {
  const [, redraw] = useState(0);
  const [error, setError] = useState<unknown>();
  const screen = loaded.get(code) as ComponentType<Props> | undefined;

  useEffect(() => {
    if (!screen) loadCode(code).then(() => redraw((count) => count + 1), setError);
  }, [code, screen]);

  if (error) throw error;
  return screen;
}
