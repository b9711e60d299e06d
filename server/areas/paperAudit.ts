/*
 * Serves the audit of house papers and of accusations against them. Tasks come from the world's
 * approvals: the lists keep those the user judges, and reviewAt guards the details, reasons and
 * decisions on papers in the same way. What a row shows as result is not stored but worked out
 * from the paper's present state and its term, so a later refutation or a passed end date changes
 * it without a new decision. Decisions go back through approvals.decide.
 */
import dayjs from 'dayjs';
import { DEFAULT_API } from '@/core/api';
import { reasonsIn, rejectText } from '@/core/rejectText';
import type { AccusationDecision } from '@/services/accusationAuditService';
import type {
  CertificateAuditDecision,
  CertificateAuditQuery,
  CertificateAuditRow,
  CertificateHouseInfo,
  CertificateRejectReason,
  HousePropertyAndIdentityDetail,
  HousePropertyDetail,
  KeyInfoEntrustDetail,
  VipEntrustDetail,
  WrittenEntrustDetail,
} from '@/services/certificateAuditService';
import { type Area, type Call, fail, type Paged, pageOf } from '../area';
import { dateTime } from '../dateTime';
import { idsEntered, textEntered, textRequired } from '../entered';
import { entryOf } from '../entryOf';
import { type Approval, judges } from '../world/approvals';
import { type HousePaper, type PaperKind, paperReviews, paperState } from '../world/housePapers';
import type { House } from '../world/houses';
import { paperReports } from '../world/paperReports';
import { rejectReasons } from '../world/rejectReasons';
import { accusationOf } from './accusationRow';
import { isPaper, keyPaper, propertyPapers, vipPaper, writtenPaper } from './reviewedPapers';

type Review = Approval<{ paper: HousePaper }>;

/** As `certificateTypeEnum` names it; survey information has an audit of its own. */
function codeOf(paper: HousePaper) {
  // Two kinds split further by content: an entrust paper is 7 when made online and otherwise 3, a
  // certificate 8 with an identity part and otherwise 1. Any other kind has no code, which keeps
  // it out of the audit list.
  if (isPaper(paper, 'vip')) return 0;
  if (isPaper(paper, 'key')) return 2;
  if (isPaper(paper, 'entrust')) return paper.content.online ? 7 : 3;
  if (isPaper(paper, 'certificate')) return paper.content.identity ? 8 : 1;
  return undefined;
}

function endOf(paper: HousePaper) {
  if (isPaper(paper, 'vip')) return paper.content.endTime;
  // The term stands in the paper version if there is one, else in the online record. Kinds without
  // a term give undefined and so never run out.
  if (isPaper(paper, 'entrust')) return (paper.content.paper ?? paper.content.online.record).endTime;
  return undefined;
}

/**
 * The values are sent to the client as examinationResult and compared with what it sends, so they
 * are more than local names.
 */
const [REJECTED, PASSED, RUN_OUT] = [0, 1, 2];

function stateOf(paper: HousePaper) {
  const state = paperState(paper);
  // A waiting paper carries no result at all, which the filter of the list relies on.
  if (state === 'waiting') return { examinationStatus: 0 };
  const end = endOf(paper);
  // Compared by whole days: a term that ends today still counts as passed, one that ended
  // yesterday has run out.
  const held = end && dayjs(end).isBefore(dayjs(), 'day') ? RUN_OUT : PASSED;
  return { examinationStatus: 1, examinationResult: state === 'passed' ? held : REJECTED };
}

const countsOf = ({ rooms, parlors, bathrooms, kitchens }: House) => ({
  rooms,
  parlor: parlors,
  bathroom: bathrooms,
  kitchen: kitchens,
});

const rowOf = ({ id, createdAt, about: { paper } }: Review, certificateType: number): CertificateAuditRow => ({
  id,
  approvalId: id,
  certificateType,
  businessType: paper.house.kind === 'trade' ? 0 : 1,
  houseId: paper.house.id,
  houseImgId: paper.house.pictureIds[0],
  houseName: paper.house.community.name,
  ...countsOf(paper.house),
  houseArea: paper.house.area,
  housePrice: paper.house.price,
  submitTime: dateTime(createdAt),
  ...stateOf(paper),
});

/**
 * houseType counts trade as 1 and rent as 2 here, while businessType in the list rows uses 0 and 1
 * for the same two.
 */
const houseInfo = (house: House): CertificateHouseInfo => ({
  houseId: house.id,
  houseType: house.kind === 'trade' ? 1 : 2,
  houseImgId: house.pictureIds[0],
  houseName: house.community.name,
  houseCode: house.code,
  ...countsOf(house),
  houseArea: house.area,
  housePrice: house.price,
});

/** Audits of certificates, and accusations against them: whoever approves the tasks sees and decides them here. */
export const paperAuditArea: Area = ({ get, post, world }) => {
  const { approvals } = world;

  post<CertificateAuditQuery>(DEFAULT_API.POST_CERTIFICATE_LIST, ({ body, user }) => {
    const rows = approvals.ofKind(paperReviews).flatMap((task) => {
      // The code is compared with undefined because 0 is a valid one; a plain truth test would
      // drop the vip papers.
      const code = codeOf(task.about.paper);
      return code !== undefined && judges(task as Approval, user) ? [rowOf(task, code)] : [];
    });
    const { examinationStatus, examinationResult } = body;
    // A missing filter lets all rows through. Waiting rows have no result and are compared as -1,
    // so asking for results 0, 1 or 2 leaves them out; an empty list of results matches nothing.
    const found = rows.filter(
      (row) =>
        (examinationStatus === undefined || row.examinationStatus === examinationStatus) &&
        (!examinationResult || examinationResult.includes(row.examinationResult ?? -1)),
    );
    return pageOf(found, body);
  });

  // Someone who doesn't judge the task gets the same message as for a task that doesn't exist, so
  // the reply doesn't reveal it.
  const reviewAt = (id: string, { user }: Pick<Call, 'user'>) => {
    const task = approvals.readOf(paperReviews, id, user);
    return judges(task as Approval, user) ? task : fail('审批不存在');
  };
  // The id alone doesn't tell the kind, so a key task opened through the vip route is refused here
  // before its content is read as the wrong type.
  const paperAt = <Kind extends PaperKind>(call: Call, kind: Kind) => {
    const { paper } = reviewAt(call.id, call).about;
    return isPaper(paper, kind) ? paper : fail('证件不存在');
  };

  get(DEFAULT_API.GET_VIPENTRUSDETAIL, (call): VipEntrustDetail => {
    const paper = paperAt(call, 'vip');
    return { ...vipPaper(paper), houseDetail: houseInfo(paper.house) };
  });
  get(DEFAULT_API.GET_KEYINFOENTRUST, (call): KeyInfoEntrustDetail => {
    const paper = paperAt(call, 'key');
    return { ...keyPaper(paper), houseDetail: houseInfo(paper.house) };
  });
  get(DEFAULT_API.GET_WRITTENENTRUST, (call): WrittenEntrustDetail => {
    const paper = paperAt(call, 'entrust');
    return { ...writtenPaper(paper, call), houseDetail: houseInfo(paper.house) };
  });
  get(DEFAULT_API.GET_HOUSEPROPERTY, (call): HousePropertyDetail => {
    const paper = paperAt(call, 'certificate');
    // These three are taken out because the reply names or writes them differently; the rest
    // passes through unchanged.
    const { createName, createTime, isOwned, ...property } = propertyPapers(paper).housePropertyVO;
    // isOwned is a code counted from 1, hence the index minus one: 1 gives 是 and 2 gives 否. Zero
    // or a missing value stays undefined.
    return {
      ...property,
      submitBy: createName ?? '',
      submitTime: createTime ?? '',
      isOwned: isOwned ? ['是', '否'][isOwned - 1] : undefined,
      houseDetail: houseInfo(paper.house),
    };
  });
  get(DEFAULT_API.GET_HOUSE_PROPERTY_AND_IDENTITY_DETAIL, (call): HousePropertyAndIdentityDetail => {
    const paper = paperAt(call, 'certificate');
    return { ...propertyPapers(paper), houseDetail: houseInfo(paper.house) };
  });

  /** Why the paper does not count: it was rejected, or refuted later on. */
  get(DEFAULT_API.GET_APPROVAL_REJECT_REASON_CONTENT, (call): CertificateRejectReason => {
    const { about, log } = reviewAt(call.id, call);
    if (paperState(about.paper) !== 'rejected') return {};
    const report = approvals.ofKind(paperReports).find((task) => task.about.paper === about.paper);
    // Has to come before the log is read: a refuted paper may have passed its audit, and then the
    // log holds no rejection. The reason is the one given in the accusation.
    if (about.paper.isRefuted) return { rejectReasonTextList: ['举报属实'], remark: report?.about.reason };
    // The log keeps names and remark as one text, made by rejectText at the rejection; reasonsIn
    // takes it apart again.
    const { names, other } = reasonsIn(log.find(({ action }) => action === '审核驳回')?.reason ?? '');
    return { rejectReasonTextList: names, remark: other };
  });

  post<CertificateAuditDecision>(DEFAULT_API.POST_CERTIFICATE_REJECT, ({ body, user }) => {
    const { approvalId, examinationResult, rejectReasonList, remark } = body;
    const task = reviewAt(approvalId, { user });
    // Only result 1 passes the paper; any other value is a rejection and needs a reason.
    const passed = examinationResult === PASSED;
    // Ids that match no known reason are dropped silently, so a list of unknown ids with a blank
    // remark ends as no reason and is refused below.
    const reason = rejectText({
      names: idsEntered(rejectReasonList).flatMap((id) => entryOf(rejectReasons, id) ?? []),
      other: textEntered(remark).trim(),
    });
    if (!passed && !reason) fail('请选择驳回原因');
    approvals.decide(task as Approval, user, { passed, reason });
  });

  post<Paged & { status: number }>(DEFAULT_API.HOUSE_CERTIFICATE_ACCUSATION_LIST, (call) => {
    // The status is worked out by accusationOf, so rows are built first and filtered by it
    // afterwards. Accusations against survey papers are left out, as in the audit list.
    const rows = approvals
      .ofKind(paperReports)
      .filter((task) => task.about.paper.kind !== 'survey' && judges(task as Approval, call.user))
      .map((task) => accusationOf(task, call))
      .filter(({ status }) => status === call.body.status);
    return pageOf(rows, call.body);
  });

  post<AccusationDecision>(DEFAULT_API.HOUSE_CERTIFICATE_ACCUSATION_AUDIT_APPROVED, ({ body, user }) => {
    // judges isn't asked here; the user is handed to the approvals, and a user without the right
    // is refused there.
    const task = approvals.readOf(paperReports, body.id, user);
    const passed = body.status === 1;
    // Stands before decide, so that a rejection without a reason leaves the accusation open for
    // another try.
    if (!passed) textRequired(body.rejectReason, '请输入驳回原因');
    approvals.decide(task as Approval, user, { passed, reason: body.rejectReason });
  });
};
