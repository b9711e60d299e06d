/*
 * Lays a contract's status flow over the fixed step names of a sale or rental. Entries match names
 * by position, not by code, so whatever is cut from one list must keep the other aligned.
 */
import type { StatusFlowEntry } from '@/services/contractRecords';
import type { ContractStep } from './ContractSteps';

const TERMINATED = -2;
const INVALID = -1;
const NOT_REACHED = '- -';
const PRINTED = '最新一次有章打印';

const roads = {
  sale: {
    names: [
      '创建合同',
      '提交签前审核',
      '签前审核通过',
      '最新一次盖章',
      PRINTED,
      '签约时间',
      '上传主体合同',
      '过户完成',
      '交易完结',
    ],
    closed: 10,
    printed: 5,
  },
  rent: {
    names: ['创建合同', '最新一次盖章', PRINTED, '签约时间', '上传主体合同', '备件审核通过', '租约到期'],
    closed: 8,
    printed: 3,
  },
};

interface Kind {
  isRental: boolean;
  /** A contract in the simple form is never printed. */
  isSimple?: boolean;
}

/** The steps of a contract with what its status flow says of them, by position, and the flow as it counts from there. */
export function stepsOfFlow(flow: readonly StatusFlowEntry[], { isRental, isSimple = false }: Kind) {
  const { names, closed, printed } = roads[isRental ? 'rent' : 'sale'];
  const ends = [
    { code: TERMINATED, name: '合同解约' },
    { code: INVALID, name: '合同无效' },
    { code: closed, name: '合同关闭' },
  ];
  // The order of ends sets the precedence: a termination wins over an invalid or closed contract,
  // wherever each stands in the flow.
  const end = ends.find(({ code }) => flow.some(({ index }) => index === code));

  let steps: ContractStep[] = names.map((name) => ({ name, time: NOT_REACHED, isOk: false }));
  let counted = [...flow];
  // The end replaces the step at its own position and cuts off the rest: at position 3, three
  // steps remain before it.
  if (end) {
    const place = flow.findIndex(({ index }) => index === end.code);
    steps = [...steps.slice(0, place), { name: end.name, time: NOT_REACHED, isOk: true, isFailure: true }];
  }
  // Name and entry go together, so later times stay with their steps. Without a printing, print is
  // -1 and no entry is dropped.
  if (isSimple && end?.code !== INVALID) {
    const print = flow.findIndex(({ index }) => index === printed);
    steps = steps.filter(({ name }) => name !== PRINTED);
    counted = counted.filter((_, place) => place !== print);
  }
  steps = steps.map((step, place) => {
    const entry = counted[place];
    return entry ? { ...step, time: entry.time || step.time, isOk: entry.isOk } : step;
  });
  const gap = end ? steps.findIndex(({ isOk }) => !isOk) : -1;
  return { steps: steps.filter((_, place) => place !== gap), flow: counted };
}
