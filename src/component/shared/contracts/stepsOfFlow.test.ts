/*
 * Checks stepsOfFlow by flattening its steps into one line of text per case: a reached step reads
 * as name and time, an open one as its name alone.
 */
import { stepsOfFlow } from './stepsOfFlow';

const reached = (...codes: number[]) => codes.map((index) => ({ index, time: `t${index}`, isOk: true }));
const shown = (...[flow, kind]: Parameters<typeof stepsOfFlow>) =>
  stepsOfFlow(flow, kind)
    .steps.map(({ name, time, isOk }) => (isOk ? `${name} ${time}` : name))
    .join('，');

const sale = { isRental: false };
const simpleSale = { isRental: false, isSimple: true };
/**
 * Has a place in the flow but was not reached, so it must disappear once the contract has ended.
 */
const gap = { index: 2, time: '', isOk: false };

// In the termination case -2 wins over -1 and 10. It stands third, so two ordinary steps stay
// before it and the second takes the time t-1.
test.each([
  [
    'a sale under way',
    reached(1, 2, 3, 4),
    sale,
    '创建合同 t1，提交签前审核 t2，签前审核通过 t3，最新一次盖章 t4，最新一次有章打印，签约时间，上传主体合同，过户完成，交易完结',
  ],
  ['a terminated sale', reached(1, 2, 3, -2), sale, '创建合同 t1，提交签前审核 t2，签前审核通过 t3，合同解约 t-2'],
  ['a step that was passed over', [...reached(1), gap, ...reached(-1)], sale, '创建合同 t1，合同无效 t-1'],
  ['a termination before all else', reached(1, -1, -2, 10), sale, '创建合同 t1，提交签前审核 t-1，合同解约 t-2'],
  ['a closed rental', reached(1, 8), { isRental: true }, '创建合同 t1，合同关闭 t8'],
  [
    'a simple rental',
    reached(1, 2, 3, 4),
    { isRental: true, isSimple: true },
    '创建合同 t1，最新一次盖章 t2，签约时间 t4，上传主体合同，备件审核通过，租约到期',
  ],
  [
    'an invalid simple sale that was printed',
    reached(1, 2, 3, 4, 5, -1),
    simpleSale,
    '创建合同 t1，提交签前审核 t2，签前审核通过 t3，最新一次盖章 t4，最新一次有章打印 t5，合同无效 t-1',
  ],
])('%s', (_, flow, kind, steps) => expect(shown(flow, kind)).toBe(steps));

// Dropping the entry with index 5 leaves 4 as the last.
test('a printing that does not count is no present step either', () => {
  expect(stepsOfFlow(reached(1, 2, 3, 4, 5), simpleSale).flow.at(-1)?.index).toBe(4);
});
