/*
 * Checks which value is named when a release's settings are held against the local ones.
 */
import { missingSetting } from './releaseSettings.mjs';

const region = { API: '/gateway', IMG: '/img/' };
const local = {
  madeFor: 'this machine',
  noticeThumbnail: '/img/banner-2',
  miniPrograms: { main: 'gh_1' },
  regions: { sz: region, wx: region },
};
const release = { noticeThumbnail: 'https://img.example/1', miniPrograms: { main: 'gh_2' }, regions: { sz: region } };

// Each row gives the expected path and the settings; `undefined` means complete, even without
// `wx`. The region `nj` is measured by the local `sz`, so its missing `IMG` is found.
test.each<[string | undefined, object]>([
  [undefined, release],
  ['noticeThumbnail', { ...release, noticeThumbnail: undefined }],
  ['noticeThumbnail', { ...release, noticeThumbnail: '' }],
  ['miniPrograms.main', { ...release, miniPrograms: {} }],
  ['regions.sz.API', { ...release, regions: undefined }],
  ['regions.nj.IMG', { ...release, regions: { sz: region, nj: { API: '/nj' } } }],
])('%s is found missing', (missing, settings) => {
  expect(missingSetting(settings, local)).toBe(missing);
});
