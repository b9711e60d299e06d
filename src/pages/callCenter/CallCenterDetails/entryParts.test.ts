/*
 * Checks entryParts against the real dictionary: calls with and without a link to a recording, and
 * entries that are no calls. Types 5 and 6 swap their roles between house and customer, so both
 * dictionaries are needed.
 */
import { callCenterDictionary } from '@/core/callCenterDictionary';
import { entryParts } from './entryParts';

const { house, customer } = callCenterDictionary.operateLogType;
const time = { operateTime: '2026-12-20 10:00:00' };

test.each([
  [house, 6, 'https://files/a.mp3', { text: '拨打电话', recording: 'https://files/a.mp3' }],
  [house, 6, '录音：https://files/a.mp3', { text: '拨打电话', recording: 'https://files/a.mp3' }],
  [customer, 5, '未接通', { text: '拨打电话-未接通' }],
  [house, 5, '周末看房', { text: '【写】周末看房' }],
  [customer, 6, undefined, { text: '【写】-' }],
])('of %p the type %p with %p reads %p', (types, operateType, operateContent, parts) =>
  expect(entryParts({ ...time, operateType, operateTypeName: '写', operateContent }, types)).toEqual(parts),
);
