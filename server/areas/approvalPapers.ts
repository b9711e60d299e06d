/*
 * Builds the records for approvals of a house's papers and for reports that doubt a paper, and
 * hands out the list of reasons for rejection. A paper's record is the common head of the task,
 * one section chosen by the kind of paper, and the facts of the house. The report's record reuses
 * the row of `accusationOf`.
 */
import { DEFAULT_API } from '@/core/api';
import type { CertificateApprovalRecord, PaperReportRecord } from '@/services/approvalRecords';
import type { Area, Call } from '../area';
import { fileAt } from '../fileAddress';
import { type HousePaper, paperReviews } from '../world/housePapers';
import { paperReports } from '../world/paperReports';
import { rejectReasons } from '../world/rejectReasons';
import { accusationOf } from './accusationRow';
import { roomsOf } from './approvalHouses';
import { detailHead } from './approvalRows';
import { isPaper, keyPaper, propertyPapers, vipPaper, writtenPaper } from './reviewedPapers';

/** The one paper that the task is about, under the name of its kind. */
function paperOf(paper: HousePaper, call: Call): Partial<CertificateApprovalRecord> {
  // Each check also narrows the type, so the builder behind it gets the kind of paper it expects.
  if (isPaper(paper, 'vip')) return { vipEntrustVO: vipPaper(paper) };
  if (isPaper(paper, 'key')) return { keyInfoEntrustVO: keyPaper(paper) };
  if (isPaper(paper, 'certificate')) return { houseDoubleCertPropertyVO: propertyPapers(paper) };
  // A kind that none of the checks knows adds no section; the record then shows the head and the
  // house alone.
  if (!isPaper(paper, 'entrust')) return {};
  // Inside this section a sale is 1 and a rental 2, while `businessType` in the record around it
  // uses 0 and 1 for the same house.
  const { id, kind } = paper.house;
  const houseDetail = { houseId: id, houseType: kind === 'trade' ? 1 : 2 };
  return { writtenEntrustVO: { ...writtenPaper(paper, call), houseDetail } };
}

/** What approvals of a house's papers, and of doubts about them, show. */
export const approvalPapersArea: Area = ({ get, post, world }) => {
  const { approvals, housePapers } = world;

  get(DEFAULT_API.GET_CERTIFICATE_DETAIL_HOUSE_INFO, (call): CertificateApprovalRecord => {
    const task = approvals.readOf(paperReviews, call.id, call.user);
    const { paper } = task.about;
    const { house } = paper;
    return {
      ...detailHead(task, call.user),
      ...paperOf(paper, call),
      houseId: house.id,
      businessType: house.kind === 'trade' ? 0 : 1,
      isValid: house.bank ? 0 : 1,
      houseImg: fileAt(call, house.pictureIds[0]),
      houseName: house.community.name,
      houseCode: house.code,
      ...roomsOf(house),
      area: house.area,
      price: house.price,
    };
  });

  get(DEFAULT_API.GET_CERTIFICATE_REPORT_DETAIL_INFO, (call): PaperReportRecord => {
    const task = approvals.readOf(paperReports, call.id, call.user);
    const { paper } = task.about;
    // Drops the row's own `id` and `status`, so the record does not carry them beside the task's
    // `statusValue`.
    const { id: _id, status: _status, ...accusation } = accusationOf(task, call);
    // Being able to read the task does not settle whether the user may read the paper;
    // `isPaperHidden` tells the page the answer of `mayRead`.
    return {
      ...detailHead(task, call.user),
      ...accusation,
      isValid: paper.house.bank ? 0 : 1,
      isPaperHidden: !housePapers.mayRead(paper, call.user),
    };
  });

  post(DEFAULT_API.GET_APPROVAL_REJECT_REASON_LIST, () => rejectReasons);
};
