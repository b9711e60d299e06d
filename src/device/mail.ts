import { Linking } from 'react-native';

/** Opens the phone's mail program; fails when there is none. */
export const writeMail = (address: string) => Linking.openURL(`mailto:${address}`);
