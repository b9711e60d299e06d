import { events } from './events';
import { NavigationService } from './NavigationService';

const topScreen = () => {
  const state = NavigationService.navigation?.getState();
  return state?.routes[state.index].key;
};

/** Calls `end` once the user has left the screen that he sees now, unless the returned function is called first. */
export function onScreenLeft(end: () => void) {
  let stop = () => {};
  // A screen that hands over what was chosen and closes in the same breath has not been left: the one below waits.
  const begin = setTimeout(() => {
    const screen = topScreen();
    stop = events.on('ScreenChanged', () => {
      if (topScreen() === screen) return;
      stop();
      end();
    });
  });
  return () => {
    clearTimeout(begin);
    stop();
  };
}
