import { Toast } from '@/component/PQComponent/Toast';
import { AppStorage } from '@/core/AppStorage';
import { events } from '@/core/events';
import { useIsOpen } from '@/core/hooks/useIsOpen';
import { useScreen } from '@/core/hooks/useScreen';
import { isRefusal, isRefusedDuplicate } from '@/core/http/request';
import { surroundings } from '@/core/surroundings';
import { type ApprovalDecision, approvalApi } from '@/services/approvalService';
import { backToApprovals } from './backToApprovals';

const READING_TIME = 500;

/**
 * Passes or rejects a task and goes back to the list, or leaves as it is told; the promise lasts until then. The lists
 * hear of the decision with its answer, also when the user has left by then: toast and way back end with the screen.
 * It tells whether the decision was refused, as it is where somebody else has decided meanwhile.
 */
export function useApprovalDecision(taskId: string) {
  const { leaveAfter } = useScreen();
  const isOpen = useIsOpen();

  return async (decision: Omit<ApprovalDecision, 'userId' | 'taskId'>, leave: () => unknown = backToApprovals) => {
    const word = decision.pass ? '审核' : '驳回';
    const endLoading = surroundings.showLoading(`${word}中...`);
    try {
      await approvalApi.postExamineApproval({ userId: AppStorage.get('Id') ?? '', taskId, ...decision });
    } catch (error) {
      endLoading();
      const { errorMsg } = error as { errorMsg?: string };
      if (errorMsg) events.emit('refreshApprovalCenter');
      if (!isOpen() || isRefusedDuplicate(error)) return false;
      if (!errorMsg) {
        Toast.fail(`${word}失败`);
        return false;
      }
      Toast.show(errorMsg);
      return isRefusal(error);
    }
    events.emit('refreshApprovalCenter');
    if (!isOpen()) return false;
    await new Promise<void>((resolve) =>
      leaveAfter(READING_TIME, async () => {
        await leave();
        Toast.success(`${word}成功`);
        resolve();
      }),
    );
    return false;
  };
}
