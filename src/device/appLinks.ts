import { Linking } from 'react-native';

/** Tells of each link of the app's own scheme that is opened, first of the one that has started it. */
export function listenToLinks(onLink: (link: string) => void) {
  Linking.addEventListener('url', ({ url }) => onLink(url));
  Linking.getInitialURL().then(
    (url) => url && onLink(url),
    () => undefined,
  );
}
