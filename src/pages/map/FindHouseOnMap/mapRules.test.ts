/*
 * Pins down the pure rules behind the map: what is searched at a zoom, how markers are read and
 * labelled, and where the camera goes for a region. The cases sit mostly on boundaries and on
 * missing values, with small metro lines and districts built by hand.
 */
import { initialHouseMap } from '@/store/slices/houseMapReducer';
import {
  getCenterLatOffsetY,
  getRegionPoint,
  readMarkers,
  returnMarkTextRectangle,
  returnMarkTextRound,
  returnSearchType,
} from './mapRules';
import { areaView, metroView, OVERVIEW_ZOOM, regionText } from './regionRules';

// Both limits belong to the middle level: 12.8 and 14.6 still give 2.
test.each([
  [12.79, 1],
  [12.8, 2],
  [14.6, 2],
  [14.61, 3],
])('at zoom %p the markers are of level %p', (zoom, level) => expect(returnSearchType(zoom)).toBe(level));

// A row applies from its own zoom upwards, so 10.49 misses the row of 10.5 and takes that of 10.
// Zoom 4 lies below all rows and gets the fallback of 6.
test.each([
  [4, 6],
  [5, 0.3],
  [10.49, 0.09],
  [15.5, 0.001],
  [19, 0.00008],
])('at zoom %p the camera looks %p degrees south', (zoom, offset) => expect(getCenterLatOffsetY(zoom)).toBe(offset));

test('the corners begin in the south-east', () => {
  const region = { northEast: { latitude: 32, longitude: 121 }, southWest: { latitude: 31, longitude: 120 } };
  expect(getRegionPoint(region).map(({ latitude, longitude }) => [latitude, longitude])).toEqual([
    [31, 121],
    [31, 120],
    [32, 120],
    [32, 121],
  ]);
});

// A count or price of nothing changes the circle and the label differently, and the brackets are
// compared exactly, half or full width.
test.each([
  [0, 5, 2.4, '2.4万', '2.4元 (5套)'],
  [0, 0, 2.4, '暂无', '2.4元 (0套)'],
  [0, 5, undefined, '暂无', '暂无 (5套)'],
  [1, 5, 3000, '5套', ' (5套）'],
  [2, 1, 310, '1个', '310万起'],
  [2, 1, '', '1个', '暂无'],
])('kind %p with %p at %p reads %p in a circle and %p on a label', (kind, num, price, round, rectangle) => {
  expect(returnMarkTextRound(kind, num, price)).toBe(round);
  expect(returnMarkTextRectangle(kind, num, price)).toBe(rectangle);
});

test('markers without a place are counted, not drawn', () => {
  const found = [
    { id: 1, name: '一二三四五六七八九十一', num: 3, latitude: '31.3', longitude: '120.6' },
    { id: 2, name: '无处', num: 4, latitude: undefined, longitude: '' },
    { id: 3, name: '一二三四五六七', latitude: 31, longitude: 120 },
  ];
  // The first name has eleven characters and is cut after ten on its label. The count is 3 + 4 +
  // 0, as a missing num adds nothing.
  const communities = readMarkers(found, 1, 3);
  expect(communities.houseCountNum).toBe(7);
  expect(communities.markArray.map(({ showName }) => showName)).toEqual([
    '一二三四五六七八九十...   (3套）',
    '一二三四五六七   (0套）',
  ]);
  expect(readMarkers(found, 1, 2).markArray.map(({ name }) => name)).toEqual(['一二三四五六七...', '一二三四五六七']);
});

/**
 * The latitude carries the id, so an expected target tells which station was chosen.
 */
const station = (id: number) => ({ id, name: `s${id}`, latitude: 31 + id / 100, longitude: 120 });
const lineOf = (...ids: number[]) => ({
  id: 0,
  name: '1号线',
  children: [{ id: '', name: '不限' }, ...ids.map(station)],
});

describe('a region that is confirmed', () => {
  // The entry without a place takes index 0. Four stations make five children, and half of that
  // rounded up is index 3, station 3; a single station makes two children and gives index 1.
  test.each([
    [[1, 2, 3, 4], 3],
    [[1, 2, 3], 2],
    [[1], 1],
  ])('shows the line of %p around station %p', (ids, middle) => {
    expect(metroView(lineOf(...ids), lineOf().children[0])).toEqual({
      target: { latitude: 31 + middle / 100, longitude: 120 },
      zoom: 11.6,
    });
  });

  // A line with nothing but the entry for any station has no located place, so there is no view at
  // all.
  test('shows a chosen station from near, and nothing of a line without stations', () => {
    expect(metroView(lineOf(1, 2), station(2))).toMatchObject({ target: { latitude: 31.02 }, zoom: 15 });
    expect(metroView(lineOf(), undefined)).toBeUndefined();
  });

  test('shows a district from near and the whole city from afar', () => {
    expect(areaView(initialHouseMap)).toEqual({ target: undefined, zoom: OVERVIEW_ZOOM });
    const tradeArea = [{ id: '', name: '不限', parentName: '姑苏区', latitude: '31.3', longitude: '120.6' }];
    expect(areaView({ ...initialHouseMap, tradeArea })).toEqual({
      target: { latitude: 31.3, longitude: 120.6 },
      zoom: 15,
    });
  });

  // Line id 0 has to count as chosen, and ids must match as text or number. A trade area is named
  // instead of its district.
  test.each([
    ['1号线-s2', { screenTypeUsed: 1, metroLineIdUsed: 0, screenMetroSiteUsed: '2' }],
    ['1号线', { screenTypeUsed: 1, metroLineIdUsed: 0 }],
    ['', { screenTypeUsed: 1 }],
    ['姑苏区', { screenCityAreaIdUsed: 7 }],
    ['观前', { screenCityAreaIdUsed: '7', screenTradeIdUsed: 71 }],
    ['', {}],
  ])('is named %p', (text, region) => {
    const metroLineList = [{ id: '', name: '不限', children: [] }, lineOf(1, 2)];
    const district = { id: 7, name: '姑苏区', children: [{ id: 71, name: '观前' }] };
    const cityArea = [{ id: '', name: '不限' }, district];
    expect(regionText({ ...initialHouseMap, metroLineList, cityArea, ...region })).toBe(text);
  });
});
