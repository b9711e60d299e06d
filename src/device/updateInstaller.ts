import { Linking } from 'react-native';

/** Leads to the store's page, or has the system load the package; its installer checks who has signed it. */
export const installUpdate = (address: string) => Linking.openURL(address);
