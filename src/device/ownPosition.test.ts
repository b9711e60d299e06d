/*
 * Runs `ownPosition` against a faked phone and clock. Each case sets what the listener is told or
 * what is switched on, then looks at the latitude that comes back or at the failure.
 */
import { type GeolocationPosition, LocationManager } from '@maplibre/maplibre-react-native';
import { getForegroundPermissionsAsync, hasServicesEnabledAsync } from 'expo-location';
import { ownPosition } from './ownPosition';

jest.mock('expo-location', () => ({ getForegroundPermissionsAsync: jest.fn(), hasServicesEnabledAsync: jest.fn() }));
jest.mock('@maplibre/maplibre-react-native', () => ({
  LocationManager: { addListener: jest.fn(), removeListener: jest.fn(), getCurrentPosition: jest.fn() },
}));

const positionAt = (latitude: number, age: number) =>
  ({ coords: { latitude, longitude: 120 }, timestamp: Date.now() - age }) as GeolocationPosition;
const HOUR = 3_600_000;

beforeEach(() => {
  // This holds `Date.now()` still as well, so a position made with age 0 is still new when its age
  // is judged.
  jest.useFakeTimers();
  jest.mocked(hasServicesEnabledAsync).mockResolvedValue(true);
  jest.mocked(getForegroundPermissionsAsync).mockResolvedValue({ granted: true } as never);
});
afterEach(() => jest.useRealTimers());

test.each<[string, number[], number]>([
  ['tells a new place', [31, 0], 31],
  ['passes over the place of the last time', [30, HOUR, 31, 0], 31],
  ['tells the place it knew last when it finds none', [30, HOUR], 29],
])('a phone %s', async (_, told, latitude) => {
  // No told pair has 29, so that latitude can come from the fallback alone.
  jest.mocked(LocationManager.getCurrentPosition).mockResolvedValue(positionAt(29, HOUR));
  jest.mocked(LocationManager.addListener).mockImplementation((listener) => {
    // `told` holds pairs of latitude and age: [30, HOUR, 31, 0] tells an hour-old 30, beyond the
    // 60 seconds allowed, and then a new 31.
    for (let index = 0; index < told.length; index += 2) listener(positionAt(told[index]!, told[index + 1]!));
  });
  const found = ownPosition();
  // The async form lets the permission promises settle first, so the 15-second timer is set before
  // the clock moves.
  await jest.advanceTimersByTimeAsync(15_000);
  expect(await found).toMatchObject({ latitude });
  expect(LocationManager.removeListener).toHaveBeenCalled();
});

test('a phone whose position is switched off fails at once', async () => {
  jest.mocked(hasServicesEnabledAsync).mockResolvedValue(false);
  await expect(ownPosition()).rejects.toThrow();
});
