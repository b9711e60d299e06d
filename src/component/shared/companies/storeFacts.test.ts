/*
 * Checks the texts for area, rent, term, coordinates and address of a store, each in the plain
 * form and in the detailed one.
 */
import type { StoreRecord } from '@/services/expansionService';
import { companyFacts, storeFacts } from './storeFacts';

/**
 * In this form a missing value reads "暂无数据" instead of "-", and an area of 0 is shown as "0m²".
 */
const detailed = { missing: '暂无数据', knowsZero: true };

test.each<[Partial<StoreRecord>, string, string, string]>([
  [{ area: 0 }, '门店面积：', '-', '0m²'],
  [{ area: 85 }, '门店面积：', '85m²', '85m²'],
  [{ area: '' }, '门店面积：', '-', '暂无数据'],
  [{}, '门店租金：', '-', '暂无数据'],
  [{ signDateStart: '2026-12-01' }, '门店年限：', '2026-12-01', '2026-12-01'],
  [
    { signDateStart: '2026-12-01', signDateEnd: '2029-11-30' },
    '门店年限：',
    '2026-12-01至2029-11-30',
    '2026-12-01至2029-11-30',
  ],
  [{ gcjLatitude: 31.3 }, '门店经纬度：', '31.3', '31.3'],
  [{ companyCityName: '苏州市', companyAddress: '前进路 1 号' }, '地址：', '苏州市前进路 1 号', '苏州市前进路 1 号'],
])('%p gives %s %s, and %s in the details', (store, label, text, inDetails) => {
  // Both lists go into one `Map`, so a case needs only the label; an absent label gives undefined
  // and fails.
  expect(new Map([...companyFacts(store), ...storeFacts(store)]).get(label)).toBe(text);
  expect(new Map([...companyFacts(store, detailed), ...storeFacts(store, detailed)]).get(label)).toBe(inDetails);
});
