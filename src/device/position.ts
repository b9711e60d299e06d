import type { Coordinate } from './mapTypes';
import { ownPosition } from './ownPosition';

const AXIS = 6_378_245;
const ECCENTRICITY = 0.006_693_421_622_965_943;

const wave = (value: number, ...parts: [height: number, frequency: number][]) =>
  parts.reduce((sum, [height, frequency]) => sum + (height * Math.sin(value * frequency * Math.PI) * 2) / 3, 0);

/** Satellites count places otherwise than maps here do: some hundred metres lie between the two. */
function toMapPlace({ latitude, longitude }: Coordinate): Coordinate {
  const [x, y] = [longitude - 105, latitude - 35];
  const common = wave(x, [20, 6], [20, 2]);
  const north =
    -100 +
    2 * x +
    3 * y +
    0.2 * y * y +
    0.1 * x * y +
    0.2 * Math.sqrt(Math.abs(x)) +
    common +
    wave(y, [20, 1], [40, 1 / 3], [160, 1 / 12], [320, 1 / 30]);
  const east =
    300 +
    x +
    2 * y +
    0.1 * x * x +
    0.1 * x * y +
    0.1 * Math.sqrt(Math.abs(x)) +
    common +
    wave(x, [20, 1], [40, 1 / 3], [150, 1 / 12], [300, 1 / 30]);

  const angle = (latitude / 180) * Math.PI;
  const bulge = 1 - ECCENTRICITY * Math.sin(angle) ** 2;
  const meridian = (AXIS * (1 - ECCENTRICITY)) / bulge ** 1.5;
  const parallel = (AXIS / Math.sqrt(bulge)) * Math.cos(angle);
  return {
    latitude: latitude + (north * 180) / (meridian * Math.PI),
    longitude: longitude + (east * 180) / (parallel * Math.PI),
  };
}

/** Where the phone is, as the map counts it; fails without the permission. */
export const currentPlace = async () => toMapPlace(await ownPosition());
