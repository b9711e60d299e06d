import { useEvent } from '@/core/events';
import { useLoad } from '@/core/hooks/useLoad';
import { firstOfDuplicate, isRefusedDuplicate } from '@/core/http/request';
import { messageCenterApi } from '@/services/messageService';

/** The state of approvals that wait for the user. */
export const PENDING = 1;

async function getApprovalCenterNum(): Promise<number> {
  try {
    return (await messageCenterApi.postApprovalCenterList({ page: 1, size: 1, taskStatus: PENDING })).totalRecords;
  } catch (error) {
    if (!isRefusedDuplicate(error)) throw error;
    // The message centre may be open twice, as a tab and as a screen.
    await firstOfDuplicate(error);
    return getApprovalCenterNum();
  }
}

/** How many approvals wait for the user; a count that cannot be had leaves the one before. */
export function useApprovalCount() {
  const { data = 0, reload } = useLoad(getApprovalCenterNum, []);
  useEvent('ChangeApprovalCenterNum', reload);
  return data;
}
