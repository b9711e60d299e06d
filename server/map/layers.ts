/**
 * Builds the ordered list of style layers from which a map client paints the city. Small helpers
 * put together the fill, line and text layers, and the exported list calls them from the ground
 * up, so a later entry is painted over an earlier one. A layer names its data only by source id,
 * so the sources have to be supplied under exactly these names.
 */
const LAND = '#F6F6F4';
const OUTSIDE = '#EBEDEF';
const WATER = '#BCDCF5';
const WATER_TEXT = '#5E93C0';
const METRO = ['#7DBE62', '#E2757B', '#EFA458', '#6B9FDE', '#B08AD0', '#B59A7A'];

/** Widths and sizes grow with the map's zoom, given as pairs of zoom and value. */
const growing = (...stops: number[]) => ['interpolate', ['exponential', 1.5], ['zoom'], ...stops];

/**
 * The id doubles as the name of the source. `more` is spread last, so a `paint` given in it
 * replaces the default one whole; that is why houses and outside state their fill colour again.
 */
const fill = (id: string, color: string, more: object = {}) => ({
  id,
  type: 'fill',
  source: id,
  paint: { 'fill-color': color },
  ...more,
});

/**
 * Paint names come in short and get their prefix here: `dasharray` becomes `line-dasharray`. Id
 * and source are separate because one source can feed two layers. Roads are drawn twice, and at
 * zoom 12 the 2.8 wide white over the 4 wide grey leaves a rim of 0.6 on either side.
 */
const line = (id: string, source: string, paint: Record<string, unknown>, more: object = {}) => ({
  id,
  type: 'line',
  source,
  layout: { 'line-cap': 'round', 'line-join': 'round' },
  paint: Object.fromEntries(Object.entries(paint).map(([name, value]) => [`line-${name}`, value])),
  ...more,
});

const text = (id: string, source: string, color: string, size: unknown, more: object, layout: object = {}) => ({
  id,
  type: 'symbol',
  source,
  layout: { 'text-field': ['get', 'name'], 'text-size': size, 'text-padding': 6, ...layout },
  paint: { 'text-color': color, 'text-halo-color': '#FFFFFF', 'text-halo-width': 1.2 },
  ...more,
});

/**
 * Three text layers share the source `places`, and this filter keeps each to its own kind.
 */
const ofKind = (kind: string) => ['==', ['get', 'kind'], kind];

/** What covers what, from the ground up. */
export const layers = [
  { id: 'land', type: 'background', paint: { 'background-color': LAND } },
  line('streets', 'streets', { color: '#FFFFFF', width: growing(12, 0.8, 15, 4, 18, 18) }, { minzoom: 12 }),
  line('roadEdges', 'roads', { color: '#E1E3E6', width: growing(8, 1.2, 12, 4, 15, 10, 18, 36) }),
  line('roads', 'roads', { color: '#FFFFFF', width: growing(8, 0.6, 12, 2.8, 15, 8, 18, 32) }),
  fill('houses', '#E4E6E9', { minzoom: 13.5, paint: { 'fill-color': '#E4E6E9', 'fill-outline-color': '#D3D7DC' } }),
  line('districtBorders', 'districtBorders', { color: '#B9BDC9', width: 1, dasharray: [4, 3] }),
  line('rivers', 'rivers', { color: WATER, width: growing(8, 1, 12, 4, 15, 18, 18, 110) }),
  fill('lakes', WATER),
  fill('outside', OUTSIDE, { paint: { 'fill-color': OUTSIDE, 'fill-opacity': 0.75 } }),
  line('border', 'border', { color: '#A9AEBC', width: 1.4 }),
  line('metro', 'metro', {
    color: ['to-color', ['at', ['get', 'line'], ['literal', METRO]]],
    width: growing(9, 1.2, 13, 3, 17, 6),
    opacity: 0.75,
  }),
  {
    id: 'stations',
    type: 'circle',
    source: 'stations',
    minzoom: 11,
    paint: {
      'circle-radius': growing(11, 1.6, 15, 4.5),
      'circle-color': '#FFFFFF',
      'circle-stroke-color': '#8C95A3',
      'circle-stroke-width': 1.2,
    },
  },
  text('communityNames', 'places', '#7C848F', 11, { minzoom: 15, filter: ofKind('community') }),
  text('stationNames', 'stations', '#5F6875', 11, { minzoom: 12.4 }, { 'text-anchor': 'top', 'text-offset': [0, 0.6] }),
  text('lakeNames', 'lakes', WATER_TEXT, growing(8, 11, 13, 15), {}),
  text('tradeAreaNames', 'places', '#98A1AE', 13, { minzoom: 11, maxzoom: 15, filter: ofKind('tradeArea') }),
  text('districtNames', 'places', '#98A1AE', 14, { maxzoom: 12, filter: ofKind('district') }),
];
