/*
 * Checks the map arithmetic without a map engine: places go through `spread` and `restAt`, and the
 * results are judged in layout units or degrees.
 */
import { toEngineZoom } from './mapShapes';
import { restAt, spread, toWorld, worldSize } from './mercator';

const ZOOM = 11;
const SIZE = 68;
const place = (latitude: number, longitude: number) => ({ latitude, longitude });

test('circles that would cover each other give way, and all others stay', () => {
  const far = place(31.65, 120.75);
  // The first and fourth places are the same, so their distance is zero; `spread` then takes 0.1
  // to the right, which gives it a direction to push.
  const crowded = [place(31.31, 120.6), place(31.3, 120.62), place(31.27, 120.61), place(31.31, 120.6), far];
  const placed = spread(crowded, ZOOM, SIZE).map((each) => {
    const { x, y } = toWorld(each);
    return [x, y].map((way) => way * worldSize(toEngineZoom(ZOOM)));
  });
  for (const [index, [x, y]] of placed.entries()) {
    for (const [otherX, otherY] of placed.slice(index + 1)) {
      // One unit of slack: pushing one pair apart can bring another closer, and the rounds are
      // limited.
      expect(Math.hypot(x - otherX, y - otherY)).toBeGreaterThan(SIZE - 1);
    }
  }
  expect(spread(crowded, ZOOM, SIZE)[4].latitude).toBeCloseTo(far.latitude, 6);
});

test('the corners of what a map shows lie around its middle', () => {
  const { northEast, southWest } = restAt(place(31.3, 120.62), ZOOM, { width: 375, height: 600 });
  expect((northEast.longitude + southWest.longitude) / 2).toBeCloseTo(120.62, 6);
  // The latitudes need not average to 31.3, since the projection stretches towards the poles.
  expect(northEast.latitude).toBeGreaterThan(31.3);
  expect(southWest.latitude).toBeLessThan(31.3);
  // One level holds twice as much as the next.
  const closer = restAt(place(31.3, 120.62), ZOOM + 1, { width: 375, height: 600 });
  const width = (rest: typeof closer) => rest.northEast.longitude - rest.southWest.longitude;
  expect(width(closer) * 2).toBeCloseTo(northEast.longitude - southWest.longitude, 6);
});
