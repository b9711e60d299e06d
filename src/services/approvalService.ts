import { DEFAULT_API, path } from '@/core/api';
import { request } from '@/core/http/request';

/** A row of the approval centre. */
export interface ApprovalTask {
  taskId: string;
  type: number;
  typeName: string;
  content: string;
  statusValue: string;
  statusColor: string;
  /** Who has applied, and when. */
  processUser: string;
  processTime: string;
  /** The user may decide this task and change who does. */
  canExamine: boolean;
}

export interface ApprovalStepUser {
  userName: string;
  avatar?: string;
  /** 1 approved, 0 rejected, null not decided. */
  approval: 0 | 1 | null;
}

export interface ApprovalProgressStep {
  taskType: 'BEGIN_USER' | 'APPROVAL' | 'CC';
  /** 2: finished; 3: waits for a decision. */
  status: number;
  approval: 0 | 1 | null;
  approvalTime?: string;
  userList?: ApprovalStepUser[];
}

export const approvalApi = {
  postApprovalProgressList: (taskId: string, isShowLoading = false) =>
    request<ApprovalProgressStep[]>({
      url: path(DEFAULT_API.POST_APPROVAL_PROGRESS_LIST, taskId),
      method: 'POST',
      isShowLoading,
    }),
};
