import { createContext, useContext } from 'react';

/** Filled where a browser draws a wide face turned by a quarter, to the right. */
export const TurnedContext = createContext(false);

/** Whether the user sees this part turned. Whoever follows a finger by himself takes its way with `alongFace`. */
export const useIsTurned = () => useContext(TurnedContext);

/** A way on the screen, as it runs on the face that is drawn there. */
export const alongFace = (isTurned: boolean, x: number, y: number) => (isTurned ? { x: y, y: -x } : { x, y });
