import { CONTRACT_STATUS } from '@/core/contractStatus';
import { isCode } from '@/core/utils/isCode';
import { WARRANT_STEP } from '@/core/warrantSteps';
import type { WarrantInfo, WarrantState } from '@/services/warrantRecords';
import { assignmentOf } from '../parts/assignment';
import { isOfficer } from '../parts/isOfficer';

export interface OrderAction {
  text: string;
  isEnabled: boolean;
  /** Done by the officer who is chosen next, instead of completing the step that waits. */
  assigns?: boolean;
}

interface Situation {
  info: WarrantInfo;
  /** The last of the flow; absent before it is loaded. */
  state?: Pick<WarrantState, 'status' | 'isShow'>;
  isAvailable: boolean;
}

const { transfer, closing } = WARRANT_STEP;

function completionOf({ info, state }: Situation): OrderAction[] {
  if (!state || !isOfficer() || isCode(info.contractStatus, CONTRACT_STATUS.closed)) return [];
  const { status, isShow } = state;
  if (status <= transfer) return [{ text: '完成过户', isEnabled: status === transfer && info.isAllPay === 'YES' }];
  return [{ text: status === closing && isShow ? '已结案' : '结案', isEnabled: status === closing && !isShow }];
}

/** What the user can do with an order. */
export function offeredActions(situation: Situation): OrderAction[] {
  const { info, state, isAvailable } = situation;
  const assignment = state?.status === closing ? undefined : assignmentOf(info, isAvailable);
  return [...completionOf(situation), ...(assignment ? [{ text: assignment, isEnabled: true, assigns: true }] : [])];
}
