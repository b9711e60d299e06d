/*
 * Creates the actions for the message tabs, the unread count and the choice of approvers. The
 * unread count is guarded by two counters shared through the module, which let late answers be
 * told from new ones. A change of approvers first loads those of the waiting step and only then
 * stores the selection and calls back.
 */
import { actionTypes } from '@/core/actionTypes';
import { type ApprovalPerson, type ApprovalStepUser, approvalApi } from '@/services/approvalService';
import { getUnreadNum } from '@/services/messageService';
import type { AsyncAction } from '../appStore';
import type { MessageCategoryAction } from '../slices/messageCategoryReducer';

const WAITS_FOR_DECISION = 3;

const messageCategorySwitchTab =
  ({ tabViewIndex }: { tabViewIndex: number }): AsyncAction =>
  async (dispatch) => {
    dispatch<MessageCategoryAction>({ type: actionTypes.MESSAG_LIST_SWITCH_TAB, tabViewIndex });
  };

/**
 * Requests are numbered from 1. `lastKnown` is the number up to which answers are outdated, and it
 * never exceeds `lastAsked`.
 */
let lastAsked = 0;
let lastKnown = 0;

const saveUnreadCount =
  (unreadCount: number): AsyncAction<void> =>
  (dispatch) => {
    dispatch<MessageCategoryAction>({ type: actionTypes.SAVE_UNREAD_COUNT, unreadCount });
    // Every request sent so far may have been counted before this change, so all their answers are
    // ruled out.
    lastKnown = lastAsked;
  };

/** Several places ask at once: any answer counts, unless a newer one is known. */
const getUnreadNumCurrent = (): AsyncAction => async (dispatch) => {
  lastAsked += 1;
  const asked = lastAsked;
  const unreadCount = await getUnreadNum();
  // If request 2 has answered, `lastKnown` is 2 and a late answer to request 1 is dropped. A
  // request that fails leaves `lastKnown` alone, so an older answer can still count.
  if (asked <= lastKnown) return;
  dispatch<MessageCategoryAction>({ type: actionTypes.SAVE_UNREAD_COUNT, unreadCount });
  lastKnown = asked;
};

async function presentApprovers({ taskId }: { taskId?: string }) {
  if (!taskId) return [];
  const steps = await approvalApi.postApprovalProgressList(taskId, true);
  return steps?.find(({ status }) => status === WAITS_FOR_DECISION)?.userList ?? [];
}

/** Begins the change of an approval's approvers when `info` names it; later calls only change who was picked. */
const updateApprovalCenterSelectedPersonList =
  (
    approvalCenterSelectedPersonList: ApprovalPerson[] = [],
    callBack?: () => void,
    info?: { taskId?: string },
  ): AsyncAction =>
  async (dispatch) => {
    const type = actionTypes.APPROVAL_CENTER_SELECTED_PERSON_LIST;
    if (info) {
      let approvalCenterSelectedOldList: ApprovalStepUser[];
      try {
        approvalCenterSelectedOldList = await presentApprovers(info);
      } catch {
        // Without the present approvers the change doesn't begin: the earlier selection stays and
        // `callBack` is not run.
        return;
      }
      dispatch<MessageCategoryAction>({
        type,
        approvalCenterSelectedPersonList,
        approvalCenterSelectedOldList,
        approvalCenterCurrentInfo: info,
      });
    } else {
      // The old list and the task are left out on purpose of the action's shape, so the reducer
      // can keep those of the running change.
      dispatch<MessageCategoryAction>({ type, approvalCenterSelectedPersonList });
    }
    callBack?.();
  };

export const messageCategoryActions = {
  messageCategorySwitchTab,
  saveUnreadCount,
  getUnreadNumCurrent,
  updateApprovalCenterSelectedPersonList,
};
