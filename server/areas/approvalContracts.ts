/*
 * Answers the approval records of sales, splits and rental papers with the common head of the task
 * and the id of the contract.
 */
import { DEFAULT_API } from '@/core/api';
import type { ContractApprovalRecord, RentalPapersRecord } from '@/services/approvalRecords';
import type { Area, Call } from '../area';
import { dateTime } from '../dateTime';
import type { ApprovalKind } from '../world/approvals';
import { rentalPaperReviews, saleReviews, splitReviews } from '../world/contractReviews';
import type { Contract } from '../world/contracts';
import { detailHead } from './approvalRows';

/** What approvals about contracts begin with; the contract answers for the rest. */
export const approvalContractsArea: Area = ({ get, world }) => {
  // Takes the kind first and returns the handler, so one body serves both paths below. It accepts
  // just those kinds whose subject holds a contract, since it reads `about.contract`.
  const record =
    (kind: ApprovalKind<{ contract: Contract }>) =>
    ({ id, user }: Call): ContractApprovalRecord => {
      const task = world.approvals.readOf(kind, id, user);
      return { ...detailHead(task, user), contractId: task.about.contract.id };
    };
  get(DEFAULT_API.GET_CONTRACT_DETAIL_INFO, record(saleReviews));
  get(DEFAULT_API.GET_ACHIEVEMENT_DETAIL_INFO, record(splitReviews));

  get(DEFAULT_API.GET_RENT_ATTACHMENT_UPLOAD_EXAMINE_DETAIL, ({ id, user }): RentalPapersRecord => {
    const task = world.approvals.readOf(rentalPaperReviews, id, user);
    const { contract } = task.about;
    // `processTime` is when the task was created, not when it was decided.
    return { ...detailHead(task, user), contractId: contract.id, processTime: dateTime(task.createdAt) };
  });
};
