import { useNewLook } from '@/component/shared/page/useNewLook';
import { events, useEvent } from '@/core/events';
import { useLoad } from '@/core/hooks/useLoad';
import { messageCenterApi } from '@/services/messageService';

/** The state of approvals that wait for the user. */
const PENDING = 1;

const getApprovalCenterNum = async () =>
  (await messageCenterApi.postApprovalCenterList({ page: 1, size: 1, taskStatus: PENDING })).totalRecords;

/** How many approvals wait for the user; a count that cannot be had leaves the one before. */
export function useApprovalCount() {
  const { data = 0, reload } = useLoad(getApprovalCenterNum, []);
  useEvent('ChangeApprovalCenterNum', reload);
  // Others ask and decide meanwhile: with another count, the list is out of date as well.
  useNewLook(async () => {
    const count = await getApprovalCenterNum().catch(() => data);
    if (count === data) return;
    reload();
    events.emit('refreshApprovalCenter');
  });
  return data;
}
