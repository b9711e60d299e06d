import { useScreen } from '@/core/hooks/useScreen';
import { NavigationService } from '@/core/NavigationService';
import { messageCategoryActions } from '@/store/actions/messageCategoryActions';
import { useAppDispatch } from '@/store/appStore';

/** Opens the picker of other approvers for a task; closed, it returns to `fromPage`, or to the list of approvals. */
export function useApproverChange() {
  const dispatch = useAppDispatch();
  const { isOnTop } = useScreen();

  return (task: { taskId: string }, fromPage?: string) => {
    const openPicker = () => {
      if (isOnTop()) NavigationService.goPage({ isFirst: true, fromPage }, 'ChangePersonList');
    };
    return dispatch(messageCategoryActions.updateApprovalCenterSelectedPersonList([], openPicker, task));
  };
}
