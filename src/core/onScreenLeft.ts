import { events } from './events';
import { NavigationService } from './NavigationService';

const topScreen = () => {
  const state = NavigationService.navigation?.getState();
  return state?.routes[state.index].key;
};

/** Calls `end` once another screen than that of this moment stands on top, unless the returned function is called first. */
export function onScreenLeft(end: () => void) {
  const screen = topScreen();
  const stop = events.on('ScreenChanged', () => {
    if (topScreen() === screen) return;
    stop();
    end();
  });
  return stop;
}
