import { useRenewal } from '@/component/shared/lists/useRenewal';
import { useLoad } from '@/core/hooks/useLoad';
import { messageCenterApi } from '@/services/messageService';

/** The state of approvals that wait for the user. */
const PENDING = 1;

const getApprovalCenterNum = async () =>
  (await messageCenterApi.postApprovalCenterList({ page: 1, size: 1, taskStatus: PENDING }))?.totalRecords;

/** How many approvals wait for the user; a count that cannot be had leaves the one before. */
export function useApprovalCount() {
  const { data = 0, reload } = useLoad(getApprovalCenterNum, []);
  // Others ask and decide meanwhile.
  useRenewal(reload, 'ChangeApprovalCenterNum');
  return data;
}
