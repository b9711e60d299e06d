/*
 * Answers the approval record of a company or a store by putting the common head of its task
 * before the id of the application.
 */
import { DEFAULT_API } from '@/core/api';
import type { CompanyApprovalRecord, StoreApprovalRecord } from '@/services/approvalRecords';
import type { Area } from '../area';
import { companyReviews, storeReviews } from '../world/companyReviews';
import { detailHead } from './approvalRows';

/** Companies that want to join, and the stores they want to open. */
export const approvalCompaniesArea: Area = ({ get, world }) => {
  const { approvals } = world;

  get(DEFAULT_API.GET_COMPANY_DETAIL_INFO, ({ id, user }): CompanyApprovalRecord => {
    // The task is looked up with the user before anything is answered; `id` finds the task, while
    // `about.id` names the application itself.
    const task = approvals.readOf(companyReviews, id, user);
    return { ...detailHead(task, user), companyApplyInfo: { id: task.about.id } };
  });
  get(DEFAULT_API.GET_STORE_APPLY_DETAIL, ({ id, user }): StoreApprovalRecord => {
    const task = approvals.readOf(storeReviews, id, user);
    return { ...detailHead(task, user), storeApplyInfo: { id: task.about.id } };
  });
};
