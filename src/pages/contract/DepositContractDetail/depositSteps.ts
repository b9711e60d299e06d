import type { ContractStep } from '@/component/shared/contracts/ContractSteps';
import type { StatusFlowEntry } from '@/services/contractRecords';

export interface DepositStep extends ContractStep {
  /** Absent for the end of an invalid deposit. */
  index?: number;
}

const names = ['创建定金', '最新一次盖章', '最新一次有章打印', '签约', '上传定金合同', '转合同', '交易完结'];

/** The seven steps with what was reached of them; those after an invalid deposit's end are left out. */
export function depositSteps(flow: readonly StatusFlowEntry[]): DepositStep[] {
  const end = flow.findIndex(({ index }) => index === -1);
  const steps: DepositStep[] = names.map((name, index) => ({ index: index + 1, name, time: '- -', isOk: false }));
  if (end >= 0) steps.splice(end, steps.length, { name: '合同无效', time: '- -', isOk: false, isFailure: true });
  return steps.map((step, position) => {
    const entry = flow[position];
    return entry ? { ...step, time: entry.time || step.time, isOk: entry.isOk } : step;
  });
}
