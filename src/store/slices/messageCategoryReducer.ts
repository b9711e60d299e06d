/*
 * Keeps what the message centre and the change of approvers share between screens: the open tab,
 * the unread count, and the people chosen for an approval task. Most actions write their own
 * fields; logging out and choosing approvers have handlers of their own.
 */
import type { actionTypes as types } from '@/core/actionTypes';
import { sliceReducer } from '@/core/sliceReducer';
import type { ApprovalPerson, ApprovalStepUser } from '@/services/approvalService';

interface MessageCategoryState {
  /** The tab shown in the message centre. */
  tabViewIndex: number;
  /** Of system messages. */
  unreadCount: number;
  /**
   * The new choice; the old list beside it allows a comparison.
   */
  approvalCenterSelectedPersonList: ApprovalPerson[];
  /** Who approves the task's present step before the change. */
  approvalCenterSelectedOldList: ApprovalStepUser[];
  /** The task that gets other approvers. */
  approvalCenterCurrentInfo: { taskId?: string };
}

export type MessageCategoryAction =
  | { type: typeof types.MESSAG_LIST_SWITCH_TAB; tabViewIndex: number }
  | { type: typeof types.SAVE_UNREAD_COUNT; unreadCount: number }
  | { type: typeof types.USER_LOGOUT }
  | ({ type: typeof types.APPROVAL_CENTER_SELECTED_PERSON_LIST } & Pick<
      MessageCategoryState,
      'approvalCenterSelectedPersonList'
    > &
      Partial<Pick<MessageCategoryState, 'approvalCenterSelectedOldList' | 'approvalCenterCurrentInfo'>>);

const initial: MessageCategoryState = {
  tabViewIndex: 0,
  unreadCount: 0,
  approvalCenterSelectedPersonList: [],
  approvalCenterSelectedOldList: [],
  approvalCenterCurrentInfo: {},
};

export const messageCategoryReducer = sliceReducer<MessageCategoryState, MessageCategoryAction>(initial, {
  MESSAG_LIST_SWITCH_TAB: 'fields',
  SAVE_UNREAD_COUNT: 'fields',
  // The action carries no count, so the 0 is set here. Tab and approver choice are not touched.
  USER_LOGOUT: () => ({ unreadCount: 0 }),
  // The old list and the task are optional: left out, they keep their present value, so a later
  // change of the choice need not repeat them. An empty list or object does replace what is there,
  // since defaults apply only to undefined.
  APPROVAL_CENTER_SELECTED_PERSON_LIST: (
    slice,
    {
      approvalCenterSelectedPersonList,
      approvalCenterSelectedOldList = slice.approvalCenterSelectedOldList,
      approvalCenterCurrentInfo = slice.approvalCenterCurrentInfo,
    },
  ) => ({ approvalCenterSelectedPersonList, approvalCenterSelectedOldList, approvalCenterCurrentInfo }),
});
