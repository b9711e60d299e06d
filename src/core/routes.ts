import type { ComponentType } from 'react';

/** What every screen gets: the record its opener passed. It is live: `goPage` to an open screen changes it. */
export interface ScreenProps<P extends object = object> {
  params: P;
}

/** The bottom tabs, for a screen that is one of them. */
export interface TabNavigation {
  /** Shows the tab of that name; a tab that the user does not have stays away. */
  navigate(name: string, params?: object): void;
}

/** What the screen of a bottom tab gets; `params` are those it was last shown with. */
export interface TabProps<P extends object = object> extends ScreenProps<P> {
  navigation: TabNavigation;
}

/**
 * An area's screens under their route names. Each is behind its own `import()`, so the browser loads it
 * when it is first opened.
 */
export type Routes = Record<string, () => Promise<{ default: ComponentType<ScreenProps<never>> }>>;
