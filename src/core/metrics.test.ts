/**
 * Checks `scaleSize` on several windows. The module reads the window size once, while it loads, so
 * `metricsOf` mocks `Dimensions.get` first and then loads a fresh copy in an isolated registry.
 */
const metricsOf = (width: number, height: number) => {
  let metrics = {} as typeof import('./metrics');
  jest.isolateModules(() => {
    const { Dimensions } = require('react-native') as typeof import('react-native');
    jest.spyOn(Dimensions, 'get').mockReturnValue({ width, height, scale: 3, fontScale: 1 });
    metrics = require('./metrics');
  });
  return metrics;
};

// On 411 x 731 the height decides: 731 / 667 is about 1.096, and floor(109.6 + 1) / 2 is 55.
test.each([
  [375, 667, 0, 0.5],
  [375, 667, 100, 50.5],
  [375, 667, -10, -4.5],
  [411, 731, 100, 55],
  [360, 780, 100, 48.5],
])('on %p x %p a design size of %p is %p', (width, height, size, expected) =>
  expect(metricsOf(width, height).scaleSize(size)).toBe(expected),
);
