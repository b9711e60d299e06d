/*
 * Hands a number to the system as a tel: address, without reformatting it.
 */
import { Linking } from 'react-native';

const addressOf = (number: string) => `tel:${number}`;

export const canDial = (number: string) => Linking.canOpenURL(addressOf(number));
export const dial = (number: string) => Linking.openURL(addressOf(number));
