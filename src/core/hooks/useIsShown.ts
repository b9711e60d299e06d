import { createContext, useContext } from 'react';

/** Filled by the navigator, by the bottom tabs and by whatever keeps pages that do not show. */
export const ShownContext = createContext(true);

/** Whether the user sees this page: its screen is on top and its tab is chosen. `useLoad` can wait for it. */
export const useIsShown = () => useContext(ShownContext);
