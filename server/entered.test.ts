/*
 * Feeds values that no form would send to the readers of entered.ts, directly or through the areas
 * and rental drafts, and expects a refusal or a harmless value. The tests share one world and one
 * account, so the customer that one test adds stays for those after it.
 */
import { DEFAULT_API } from '@/core/api';
import { answersOf } from './answersOf';
import { customerArea } from './areas/customer';
import { customerFormsArea } from './areas/customerForms';
import { houseArea } from './areas/house';
import { amountEntered, facesEntered, fieldsEntered, roomsEntered } from './entered';
import { factsOfDraft, recordOf } from './world/rentalDrafts';
import { World } from './world/world';

const world = new World();
const user = world.account('luyuan');

// Number makes NaN of 'abc' and {}, which fails both comparisons of isAmount; 1e300 is finite but
// above its limit of 1e10.
test.each([-5000, 0, 1e300, Number.POSITIVE_INFINITY, 'abc', {}])('%p is no amount', (sent) => {
  expect(() => amountEntered(sent, 'no')).toThrow('no');
});

test('a name that is sent as a number leaves the searches of others alone', () => {
  const answer = answersOf(world, customerFormsArea, customerArea);
  const add = (name: unknown, tel: string) =>
    answer(DEFAULT_API.CUSTOMER_ADD, {
      user,
      body: {
        custom: { name, tel },
        tradeDetail: { tradeId: world.customers[0].demands[1]?.tradeAreaIds[0], priceFrom: '-5' },
      },
    });
  add(20_261_224, '13905129991');
  expect(() => add({ a: 1 }, '13905129992')).toThrow('无效');
  // The last customer is still the first one sent, so the refused one was not appended. A price
  // from -5 has become 0, and without an upper bound the range stays open.
  expect(world.customers.at(-1)).toMatchObject({ name: '20261224', demands: { 1: { price: [0, Infinity] } } });
  const found = answer<{ data: object[] }>(DEFAULT_API.CUSTOMER_LIST, {
    user,
    body: { searchText: '2026122' },
  });
  expect(found.data).toHaveLength(1);
});

// filtersEntered takes at most 50 entries in a list and no list within a list. The last row has a
// single entry in tradeInfo and fails by its nesting, not its length.
test.each([
  [DEFAULT_API.PREOWNED_LIST, { usage: Array(1000).fill(0) }],
  [DEFAULT_API.PREOWNED_LIST, { usage: Array(1000).fill([]) }],
  [DEFAULT_API.NEW_ES_LIST, { roomList: Array(1000).fill(1) }],
  [DEFAULT_API.CUSTOMER_LIST, { customTradeSearchVO: { tradeInfo: [Array(1000).fill(1)] } }],
])('the rows of %s are not compared with a thousand values each', (path, body) => {
  expect(() => answersOf(world, houseArea, customerArea)(path, { user, body })).toThrow('填写的内容无效');
});

test.each(['-5000', '1e400'])('a rent of %s reaches nobody', (rent) => {
  const rental = world.contracts.find(({ kind }) => kind === 'rent');
  if (!rental) throw new Error('no rental');
  const record = recordOf(rental);
  // The terms are JSON held in a text, so they are parsed, changed and written again. As a text,
  // 1e400 survives this and becomes Infinity only when read as a number.
  const value = JSON.stringify({ ...JSON.parse(record.value), c4_1: rent });
  expect(() => factsOfDraft({ ...record, value })).toThrow('请正确填写');
  expect(factsOfDraft(record).price).toBe(rental.price);
});

test('a lease names people by texts', () => {
  const record = recordOf(world.contracts.find(({ kind }) => kind === 'rent')!);
  const [owner] = record.contractBase.customersSealer;
  const customersSealer = [{ ...owner, address: { a: 1 } as unknown as string }];
  const contractBase = { ...record.contractBase, customersSealer };
  expect(() => factsOfDraft({ ...record, contractBase })).toThrow('填写的内容无效');
});

test.each([-1, 1.5, '1e400', {}])('no home has %p rooms', (sent) => {
  expect(() => roomsEntered(sent)).toThrow('户型');
});

interface Form {
  owner?: string;
  note?: string | null;
  kind?: number | string;
  isShown?: boolean;
  reasons?: (number | string)[];
}
const read = (sent: object) =>
  fieldsEntered<Form>({ owner: 'name', note: 'text', kind: 'code', isShown: 'code', reasons: 'codes' }, sent);

// houseImgId is no field of the form and is dropped, the number in note becomes a text, and null
// counts as not sent.
test('a record takes the fields of its form alone, and texts where it has texts', () => {
  const sent = { owner: '王先生', kind: '2', isShown: true, reasons: [1, '2'] };
  expect(read({ ...sent, note: 20_260_101, houseImgId: 12_345 })).toEqual({ ...sent, note: '20260101' });
  expect(read({ note: null })).toEqual({});
});

// Each entry without end is one over its limit: 50 for names, codes and lists, 5000 for texts.
test.each<[string, object]>([
  ['a record for a text', { note: { a: 1 } }],
  ['a list for a code', { kind: [1] }],
  ['a text for a list', { reasons: '1,2' }],
  ['a record in a list', { reasons: [{ a: 1 }] }],
  ['a name without end', { owner: '王'.repeat(51) }],
  ['a text without end', { note: '王'.repeat(5001) }],
  ['a code without end', { kind: '1'.repeat(51) }],
  ['a list without end', { reasons: Array(51).fill(1) }],
])('no form brings %s', (_what, sent) => {
  expect(() => read(sent)).toThrow(/无效|最多/);
});

// Codes become numbers before the Set removes repeats, so '3' comes out as 3; 8 and 'x' stand for
// no direction.
test('a home looks in each direction once', () => {
  expect(facesEntered([...Array(100_000).fill(1), '3', 8, 'x'])).toEqual([1, 3]);
});
