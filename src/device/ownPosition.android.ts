import { type GeolocationPosition, LocationManager } from '@maplibre/maplibre-react-native';
import { getForegroundPermissionsAsync, hasServicesEnabledAsync } from 'expo-location';
import type { Coordinate } from './mapTypes';

/** How long the phone may look for itself, in milliseconds; under a roof it takes its time. */
const PATIENCE = 15_000;
/** How old a place may be that it still knows. */
const FRESH = 60_000;

/**
 * Asks the phone itself. `expo-location` finds a place through Google's services alone, which most phones here lack; what
 * is allowed and switched on it knows without them.
 */
export async function ownPosition(): Promise<Coordinate> {
  const [{ granted }, isOn] = await Promise.all([getForegroundPermissionsAsync(), hasServicesEnabledAsync()]);
  if (!granted || !isOn) throw new Error('The phone may not say where it is.');
  const position = (await nextPosition()) ?? (await LocationManager.getCurrentPosition());
  if (!position) throw new Error('The phone does not know where it is.');
  return position.coords;
}

const nextPosition = () =>
  new Promise<GeolocationPosition | undefined>((resolve) => {
    const end = (position?: GeolocationPosition) => {
      clearTimeout(timer);
      LocationManager.removeListener(take);
      resolve(position);
    };
    // The first one told may be left from the last time.
    const take = (position: GeolocationPosition) => {
      if (position.timestamp > Date.now() - FRESH) end(position);
    };
    const timer = setTimeout(end, PATIENCE);
    LocationManager.addListener(take);
  });
