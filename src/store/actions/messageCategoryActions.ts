import { actionTypes } from '@/core/actionTypes';
import { approvalApi } from '@/services/approvalService';
import type { AsyncAction } from '../appStore';
import type { MessageCategoryAction } from '../slices/messageCategoryReducer';

const WAITS_FOR_DECISION = 3;

const messageCategorySwitchTab =
  ({ tabViewIndex }: { tabViewIndex: number }): AsyncAction =>
  async (dispatch) => {
    dispatch<MessageCategoryAction>({ type: actionTypes.MESSAG_LIST_SWITCH_TAB, tabViewIndex });
  };

async function presentApprovers({ taskId }: { taskId?: string }) {
  if (!taskId) return [];
  const steps = await approvalApi.postApprovalProgressList(taskId, true);
  return steps.find(({ status }) => status === WAITS_FOR_DECISION)?.userList ?? [];
}

/** Begins the change of an approval's approvers when `info` names it; later calls only change who was picked. */
const updateApprovalCenterSelectedPersonList =
  (approvalCenterSelectedPersonList: object[] = [], callBack?: () => void, info?: { taskId?: string }): AsyncAction =>
  async (dispatch) => {
    const type = actionTypes.APPROVAL_CENTER_SELECTED_PERSON_LIST;
    if (info) {
      let approvalCenterSelectedOldList: object[];
      try {
        approvalCenterSelectedOldList = await presentApprovers(info);
      } catch {
        return;
      }
      dispatch<MessageCategoryAction>({
        type,
        approvalCenterSelectedPersonList,
        approvalCenterSelectedOldList,
        approvalCenterCurrentInfo: info,
      });
    } else {
      dispatch<MessageCategoryAction>({ type, approvalCenterSelectedPersonList });
    }
    callBack?.();
  };

export const messageCategoryActions = { messageCategorySwitchTab, updateApprovalCenterSelectedPersonList };
