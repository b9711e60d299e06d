/*
 * Validates the city's style against the MapLibre specification, after a round trip through JSON,
 * as a client would receive it.
 */
import { validateStyleMin } from '@maplibre/maplibre-gl-style-spec';
import { World } from '../world/world';
import { cityMap } from './cityMap';

test('the map engines understand the drawing of the city', () => {
  const style = JSON.parse(JSON.stringify(cityMap(new World().communities.values())));
  expect(validateStyleMin(style)).toEqual([]);
});
