/*
 * Pins down which message comes first when a subscription is incomplete, for the agent and for the
 * staff, and how a stored record is turned back into a form.
 */
import type { SubscriptionDetail } from '@/services/newHomeTakeLookRecords';
import { formOf, missingIn, missingToPass, type SubscriptionForm } from './subscriptionForm';

/**
 * The commission is blank on purpose: `missingIn` does not ask for it, so this form still counts
 * as complete for an agent.
 */
const complete: SubscriptionForm = {
  block: '3',
  blockCell: '1',
  floor: '12',
  roomNumber: '1201',
  buildingArea: '108',
  money: '3200000',
  commission: '',
  subscribeTime: '2026-03-08 15:00',
  attachmentList: [0, 1, 2].map((type) => ({ type: type as 0, path: `${type}` })),
};

// With block and floor both blank just the block is named, and a missing field comes before a
// missing paper.
test.each<[Partial<SubscriptionForm>, string | undefined]>([
  [{}, undefined],
  [{ block: '', floor: '' }, '请填写楼栋'],
  [{ money: '', attachmentList: [] }, '请填写成交GMV'],
  [{ attachmentList: complete.attachmentList.slice(0, 2) }, '请上传交款凭证'],
])('with %j an agent is told %p', (changed, text) => {
  expect(missingIn({ ...complete, ...changed })).toBe(text);
});

test('what a stored subscription lacks is asked for before it passes', () => {
  // The undefined values must become '' and not the text 'undefined', which would pass as filled
  // in.
  const stored = { ...complete, commission: 60000, buildingArea: undefined, money: undefined };
  const form = formOf(stored as unknown as SubscriptionDetail);
  expect(missingToPass(form, '18000', 'BD')).toBe('请填写建筑面积');
  expect(missingToPass({ ...form, buildingArea: '108' }, '18000', 'BD')).toBe('请填写成交GMV');
});

test.each([
  ['', '', 'BD', '请输入佣金'],
  ['60000', '', 'BD', '请输入公司收入'],
  ['60000', '', 'XF', undefined],
  ['60000', '18000', 'BD', undefined],
])('with commission %p and income %p, %s is told %p', (commission, income, role, text) => {
  expect(missingToPass({ ...complete, commission }, income, role)).toBe(text);
});

test('only the photos of known papers are sent again, in the order of the papers', () => {
  // Type 7 belongs to no known paper and is dropped; 2 and 0 come out as 0 and 2.
  const attachmentList = [2, 7, 0].map((type) => ({ type: type as 0, path: `${type}` }));
  const { attachmentList: sent } = formOf({ ...complete, attachmentList } as unknown as SubscriptionDetail);
  expect(sent.map(({ path }) => path)).toEqual(['0', '2']);
});
