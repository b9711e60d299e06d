import { AppState } from 'react-native';

/** Tells each return of the app to the foreground; gives the way to stop listening. */
export function onForeground(listener: () => void) {
  const subscription = AppState.addEventListener('change', (state) => {
    if (state === 'active') listener();
  });
  return () => subscription.remove();
}
