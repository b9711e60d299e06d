/*
 * Pins down which deposit steps appear and which carry a time, by feeding flows of reached entries
 * through depositSteps.
 */
import { depositSteps } from './depositSteps';

const reached = (index: number) => ({ index, time: `day ${index}`, isOk: true });
const shown = (flow: Parameters<typeof depositSteps>[0]) =>
  depositSteps(flow).map(({ name, time, isOk }) => (isOk ? `${name} ${time}` : name));

// In the last case the end takes the first place, so reached(2) finds no step.
test.each([
  [
    'under way',
    [reached(1), reached(2)],
    ['创建定金 day 1', '最新一次盖章 day 2', '最新一次有章打印', '签约', '上传定金合同', '转合同', '交易完结'],
  ],
  ['invalid', [reached(1), reached(2), reached(-1)], ['创建定金 day 1', '最新一次盖章 day 2', '合同无效 day -1']],
  ['invalid from the beginning', [reached(-1), reached(2)], ['合同无效 day -1']],
])('a deposit that is %s', (_, flow, steps) => expect(shown(flow)).toEqual(steps));
