/*
 * Checks how missing and partial store values read. Both fact lists are merged into one Map by
 * label, so the labels tested must differ between company and store.
 */
import type { StoreRecord } from '@/services/expansionService';
import { companyFacts, storeFacts } from './storeFacts';

test.each<[StoreRecord, string, string]>([
  [{ area: 0 }, '门店面积：', '-'],
  [{ area: 85 }, '门店面积：', '85m²'],
  [{ signDateStart: '2026-12-01' }, '门店年限：', '2026-12-01'],
  [{ signDateStart: '2026-12-01', signDateEnd: '2029-11-30' }, '门店年限：', '2026-12-01至2029-11-30'],
  [{ gcjLatitude: 31.3 }, '门店经纬度：', '31.3'],
  [{ companyCityName: '苏州市', companyAddress: '前进路 1 号' }, '地址：', '苏州市前进路 1 号'],
])('%p gives %s %s', (store, label, text) => {
  expect(new Map([...companyFacts(store), ...storeFacts(store)]).get(label)).toBe(text);
});
