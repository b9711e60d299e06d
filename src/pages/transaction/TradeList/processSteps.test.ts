/*
 * Checks how processSteps lays the states of an order over a small catalogue of five steps. The
 * `state` factory derives every text from the status number, so an expected 'time 4' tells which
 * state a field came from. `merge` runs the function with fixed materials, and `signing` picks the
 * one line that two states can share.
 */
import type { WarrantState } from '@/services/warrantRecords';
import { processSteps, type StepMaterial } from './processSteps';

const state = (status: number, more: Partial<WarrantState> = {}): WarrantState => ({
  index: status,
  status,
  desc: `desc ${status}`,
  time: `time ${status}`,
  isShow: true,
  isUpload: false,
  ...more,
});
const catalogue = [
  { index: 1, title: '订单审核', done: ['审核'] },
  { index: 3, title: '网签', done: ['提交', '结果'] },
  { index: 5, title: '资金托管', done: ['托管'] },
  { index: 6, title: '面签', done: ['面签'] },
  { index: 9, title: '过户', done: ['过户'] },
];
/**
 * There is no material for 1 and 3, so only the last three steps of the catalogue can receive one.
 */
const materials = [5, 6, 9].map((warrantStatus) => ({ warrantStatus, buyerHtml: `b${warrantStatus}` }) as StepMaterial);
const merge = (states: WarrantState[], warrantType: unknown = 2) =>
  processSteps({ catalogue, states, warrantType, materials });
/**
 * Position 1 of the catalogue is 网签, the step with index 3.
 */
const signing = (states: WarrantState[]) => merge(states)[1];

test('the two states of the net signing share a line, whichever comes first', () => {
  expect(signing([state(3), state(4)])).toMatchObject({
    index: 3,
    status: 3,
    time: 'time 3',
    registrationResultsName: '结果',
    registrationResultsTime: 'time 4',
    registrationResultsStatus: 4,
  });
  // State 4 comes first here and fills the main fields, while state 3 goes to the result fields,
  // where its empty time becomes '-'. State 5 between them belongs to 资金托管 and must not disturb
  // the pair.
  expect(signing([state(4), state(5), state(3, { time: '' })])).toMatchObject({
    index: 3,
    status: 4,
    desc: 'desc 4',
    registrationResultsTime: '-',
    registrationResultsStatus: 3,
  });
});

// State 4 alone still lands on the line with index 3. State 3 alone leaves the time of the result
// undefined rather than '-', since no second state was merged.
test('one state alone fills the line of the net signing', () => {
  expect(signing([state(4)])).toMatchObject({ index: 3, status: 4, desc: 'desc 4' });
  const withoutResult = signing([state(3)]);
  expect(withoutResult).toMatchObject({ index: 3, status: 3 });
  expect(withoutResult.registrationResultsTime).toBeUndefined();
});

test('a state finds its step by number or text, and the later one holds', () => {
  const [order] = merge([state(1), state(1, { time: 'again' })]);
  expect(order.time).toBe('again');
  // The status is text while the catalogue holds the number 9; they meet because both are compared
  // as strings.
  const asText = state(9, { status: '9' as unknown as number });
  expect(merge([asText])[4].time).toBe('time 9');
});

// The type is compared strictly: the number 1 leaves 面签 without material, while the text '1'
// counts as any other type and keeps all three.
test.each([
  [1, [5, undefined, 9]],
  ['1', [5, 6, 9]],
  [2, [5, 6, 9]],
])('with the type %p materials belong to %p', (warrantType, expected) => {
  const steps = merge([state(1)], warrantType);
  expect(steps.slice(2).map(({ warrantStatus }) => warrantStatus)).toEqual(expected);
  // Without a single state no material is laid over the steps, whatever the type.
  expect(merge([], warrantType).every(({ warrantStatus }) => warrantStatus === undefined)).toBe(true);
});
