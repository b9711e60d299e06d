import { CERTIFICATE_KIND } from '@/core/entrustDictionaries';
import type { AccusationRecord } from '@/services/accusationAuditService';
import type { Call } from '../area';
import { type Approval, waitingStep } from '../world/approvals';
import type { PaperReport } from '../world/paperReports';
import { dateTime, fileAt } from './houseRows';

const statusOf = (task: Approval) => {
  if (waitingStep(task)) return 0;
  return task.steps.every(({ end }) => end?.passed) ? 1 : 2;
};

/** A report against a paper, as its audit and its approval show it. */
export function accusationOf(task: Approval<PaperReport>, call: Pick<Call, 'origin'>): AccusationRecord {
  const { paper, reason, photos } = task.about;
  const { house, kind } = paper;
  return {
    id: task.id,
    status: statusOf(task as Approval),
    houseId: house.id,
    houseType: house.kind === 'trade' ? 0 : 1,
    certificateType: CERTIFICATE_KIND[kind],
    imgUrl: fileAt(call, house.pictureIds[0]),
    estateName: house.community.name,
    houseCode: house.code,
    rooms: house.rooms,
    parlor: house.parlors,
    bathroom: house.bathrooms,
    kitchen: house.kitchens,
    area: house.area,
    salePrice: house.price,
    reportReason: reason,
    createTime: dateTime(task.createdAt),
    attachmentList: photos.map((id) => fileAt(call, id)),
  };
}
