import { Accuracy, getCurrentPositionAsync } from 'expo-location';
import type { Coordinate } from './mapTypes';

/** Where the satellites see this device. */
export async function ownPosition(): Promise<Coordinate> {
  return (await getCurrentPositionAsync({ accuracy: Accuracy.Balanced })).coords;
}
