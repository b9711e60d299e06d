import { Linking } from 'react-native';

/** Leaves the app for a page of the web; rejects where nothing can show it. */
export const openInBrowser = (address: string): Promise<unknown> => Linking.openURL(address);
