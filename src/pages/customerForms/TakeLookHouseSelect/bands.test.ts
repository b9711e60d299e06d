/*
 * Checks how boundsOf turns a price position into request bounds, for sale and for rent.
 */
import { boundsOf, NO_LIMIT } from './bands';

// toMatchObject compares just the listed price bounds; area, rooms and businessType may differ
// unnoticed.
test.each([
  ['no limit', NO_LIMIT, 0, { housePriceStart: '', housePriceEnd: '' }],
  [
    'a band that was tapped again',
    { ...NO_LIMIT, price: undefined },
    0,
    { housePriceStart: null, housePriceEnd: null },
  ],
  ['the highest price', { ...NO_LIMIT, price: 8 }, 0, { housePriceStart: 1000, housePriceEnd: '' }],
  ['the lowest rent', { ...NO_LIMIT, price: 1 }, 1, { housePriceStart: 0, housePriceEnd: 3000 }],
])('%s goes out with its bounds', (_what, bands, businessType, bounds) =>
  expect(boundsOf(bands, businessType)).toMatchObject(bounds),
);
