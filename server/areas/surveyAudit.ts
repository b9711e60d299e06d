import { DEFAULT_API } from '@/core/api';
import type {
  SurveyAuditDetail,
  SurveyAuditRequest,
  SurveyAuditRow,
  SurveyExamineListRequest,
} from '@/services/surveyExamineService';
import { type Area, type Call, fail, pageOf } from '../area';
import { dateTime } from '../dateTime';
import { textRequired } from '../entered';
import { fileAt } from '../fileAddress';
import type { Approval } from '../world/approvals';
import type { HouseKind } from '../world/houses';
import type { User } from '../world/people';
import { type SurveyUpload, surveyUploads } from '../world/surveyUploads';
import { auditedHouse, auditStatus, codeAskedFor, isAuditOf, refusalOf } from './auditRows';
import { surveyCells } from './houseRecord';

const REPLACED = 3;

const rowOf = (task: Approval<SurveyUpload>, call: Pick<Call, 'origin'>): SurveyAuditRow => {
  const { house, titleId, isReplaced } = task.about;
  const { houseCode, ...facts } = auditedHouse(house);
  return {
    ...facts,
    surveyId: task.id,
    type: house.kind === 'trade' ? 0 : 1,
    status: isReplaced ? REPLACED : auditStatus(task as Approval),
    imgUrl: fileAt(call, titleId),
    createTime: dateTime(task.createdAt),
  };
};

/** What an upload holds, and how it was judged. */
export function uploadOf(task: Approval<SurveyUpload>, call: Pick<Call, 'origin'>) {
  const [last] = task.steps.flatMap(({ end }) => end ?? []).slice(-1);
  return {
    uploadName: task.applicant.name,
    createTime: dateTime(task.createdAt),
    checkTime: last && dateTime(last.at),
    rejectReason: refusalOf(task as Approval),
    cells: surveyCells({ ...task.about, planId: undefined }, call),
    houseTypeImgUrl: fileAt(call, task.about.planId),
  };
}

/** The photos of houses that agents have filed: whoever approves the tasks sees and decides them here. */
export const surveyAuditArea: Area = ({ get, post, world }) => {
  const { approvals } = world;

  post<SurveyExamineListRequest>(DEFAULT_API.POST_SURVEY_EXAMINE_LIST, (call) => {
    const { body, user } = call;
    const found = approvals
      .ofKind(surveyUploads)
      .filter(({ about }) => about.house.code.includes(codeAskedFor(body)))
      .filter((task) => isAuditOf(task as Approval, user))
      .map((task) => rowOf(task, call))
      .filter(({ status }) => (body.status ?? status) === status);
    return pageOf(found, body);
  });

  const uploadAt = (id: string, user: User, kind: HouseKind) => {
    const task = approvals.readOf(surveyUploads, id, user);
    return task.about.house.kind === kind && isAuditOf(task as Approval, user) ? task : fail('实勘图不存在');
  };
  const detail = (kind: HouseKind) => (call: Call) => {
    const task = uploadAt(call.id, call.user, kind);
    const record: SurveyAuditDetail = {
      ...rowOf(task, call),
      ...uploadOf(task, call),
      houseCode: task.about.house.code,
    };
    return record;
  };
  get(DEFAULT_API.POST_SURVEY_EXAMINE_PRE_DETAIL, detail('trade'));
  get(DEFAULT_API.POST_SURVEY_EXAMINE_RENT_DETAIL, detail('rent'));

  post<SurveyAuditRequest>(DEFAULT_API.POST_SURVEY_AUDIT, ({ body, user }) => {
    const task = approvals.readOf(surveyUploads, body.surveyId, user);
    const passed = body.status === 1;
    if (!passed) textRequired(body.rejectReason, '请输入驳回原因');
    approvals.decide(task as Approval, user, { passed, reason: body.rejectReason });
  });
};
