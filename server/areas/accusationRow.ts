/*
 * Turns an approval task about a reported paper into the flat record that the app shows, joining
 * the task, the report and the house the paper belongs to.
 */
import { CERTIFICATE_KIND } from '@/core/entrustDictionaries';
import type { AccusationRecord } from '@/services/accusationAuditService';
import type { Call } from '../area';
import { dateTime } from '../dateTime';
import { fileAt } from '../fileAddress';
import type { Approval } from '../world/approvals';
import type { PaperReport } from '../world/paperReports';
import { auditedHouse, auditStatus } from './auditRows';

/** A report against a paper, as its audit and its approval show it. */
export function accusationOf(task: Approval<PaperReport>, call: Pick<Call, 'origin'>): AccusationRecord {
  const { paper, reason, photos } = task.about;
  const { house, kind } = paper;
  // The house's fields are spread first so that those below win: id is the task's, and the house's
  // own goes out as houseId. A house for trade gets type 0, other kinds 1.
  return {
    ...auditedHouse(house),
    id: task.id,
    status: auditStatus(task as Approval),
    houseId: house.id,
    houseType: house.kind === 'trade' ? 0 : 1,
    certificateType: CERTIFICATE_KIND[kind],
    imgUrl: fileAt(call, house.pictureIds[0]),
    reportReason: reason,
    createTime: dateTime(task.createdAt),
    attachmentList: photos.map((id) => fileAt(call, id)),
  };
}
