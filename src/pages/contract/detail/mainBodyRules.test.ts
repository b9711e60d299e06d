/*
 * Checks mainBodyRules for when the pages are complete and how many can still be added. The
 * `rules` helper varies the page count, the opening page and single contract fields over one base.
 */
import { mainBodyRules } from './mainBodyRules';

/**
 * The code '320500' makes pages count against the 12, but only together with isOfCustomer; with 8
 * pages, 4 are left to add.
 */
const contract = { isSelf: 1, canUploadContract: true, pdfPageNum: 12, cityType: '320500' } as const;
const flow = [{ index: 6, time: '', isOk: true }];
const rules = (pageCount: number, isOfCustomer = false, more = {}) =>
  mainBodyRules({ contract: { ...contract, ...more }, flow, pageCount, isOfCustomer });

test('pages are handed in once all are there, and never none', () => {
  expect([0, 11, 12, 13].map((count) => rules(count).isComplete)).toEqual([false, false, true, true]);
  // A missing page number counts as 0, so one page is enough, while no page at all is still
  // incomplete.
  expect([0, 1].map((count) => rules(count, false, { pdfPageNum: undefined }).isComplete)).toEqual([false, true]);
});

test.each([
  ['nine at a time', rules(18), { room: 9, count: 18, keepsStored: false }],
  ['the rest', rules(8, true), { room: 4, count: '8/12', keepsStored: true }],
  ['no more than the contract has', rules(12, true), { room: 0, count: '12/12' }],
  [
    'nine at a time in other cities',
    rules(12, true, { cityType: '320200' }),
    { room: 9, count: 12, keepsStored: false },
  ],
  ["nothing to somebody else's", rules(3, false, { isSelf: 0 }), { room: 0, canChange: false, canEnterTime: false }],
])('adds %s', (_, given, expected) => expect(given).toMatchObject(expected));
