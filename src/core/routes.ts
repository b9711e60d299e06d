import type { ComponentType } from 'react';

/** What every screen gets: the record its opener passed. It is live: `goPage` to an open screen changes it. */
export interface ScreenProps<P extends object = object> {
  params: P;
}

/**
 * An area's screens under their route names. Each is behind its own `import()`, so the browser loads it
 * when it is first opened.
 */
export type Routes = Record<string, () => Promise<{ default: ComponentType<ScreenProps<never>> }>>;
