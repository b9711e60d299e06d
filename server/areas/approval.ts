/*
 * Serves the approval centre: its tabs of tasks, the progress of one task, deciding it, handing it
 * on, and the records of staff changes. Tasks are looked up through `world.approvals` with the
 * user who asks, and the same object carries out decisions and transfers. Handlers check and
 * convert what was entered before they pass it there; `approvalRows` shapes most of what goes
 * back.
 */
import { DEFAULT_API } from '@/core/api';
import type { StaffApprovalRecord, StaffRecord } from '@/services/approvalRecords';
import type { ApprovalDecision, ApprovalListQuery, ApprovalTypeOption } from '@/services/approvalService';
import { type Area, type Call, fail, pageOf } from '../area';
import { picturesEntered, textRequired } from '../entered';
import { entryOf } from '../entryOf';
import { fileAt } from '../fileAddress';
import { type Approval, canDecide, concerns, hasAskedFor, hasDecided, hasReached } from '../world/approvals';
import { approvalTypes } from '../world/approvalTypes';
import type { User } from '../world/people';
import { staffChanges } from '../world/staffChanges';
import { detailHead, progressOf, taskRow } from './approvalRows';
import { organizationLevel, staffRecord } from './approvalStaff';

/** The tabs of the approval centre, by the number that asks for them. */
const tabs: Record<number, (task: Approval, user: User) => boolean> = {
  1: canDecide,
  2: hasDecided,
  3: hasAskedFor,
  4: hasReached,
};

/** The approval centre and what is decided there. */
export const approvalArea: Area = ({ get, post, world }) => {
  const { approvals } = world;

  post<Partial<ApprovalListQuery>>(DEFAULT_API.POST_APPROVAL_CENTER_LIST, ({ user, body }) => {
    const { taskStatus, type, beginTime, endTime, keyword = '' } = body;
    // Without a status the fourth tab answers, that is `hasReached`. A number that has no tab
    // fails.
    const isInTab = entryOf(tabs, taskStatus ?? 4) ?? fail('审批状态不存在');
    const rows = approvals.all
      .filter((task) => isInTab(task, user) && (!type || task.type === type))
      .map((task) => taskRow(task, user))
      .filter(({ processTime, content, typeName, processUser }) => {
        // Days are compared as text, which works for dates written year first with leading zeros.
        // Both ends count: a task of the `endTime` day itself is still listed.
        const day = processTime.slice(0, 10);
        const isInTime = (!beginTime || day >= beginTime) && (!endTime || day <= endTime);
        // The filter runs on finished rows because the keyword also searches the type's name and
        // the applicant's, which `taskRow` fills in.
        return isInTime && `${content} ${typeName} ${processUser}`.includes(keyword.trim());
      })
      .sort((one, other) => Number(other.canExamine) - Number(one.canExamine));
    return pageOf(rows, body);
  });

  post(DEFAULT_API.GET_APPROVAL_TYPE_LIST, (): ApprovalTypeOption[] =>
    Object.entries(approvalTypes).map(([type, desc]) => ({ type: Number(type), desc })),
  );

  post(DEFAULT_API.POST_APPROVAL_PROGRESS_LIST, (call) => progressOf(approvals.read(call.id, call.user), call));

  post<ApprovalDecision>(DEFAULT_API.POST_EXAMINE_APPROVAL, ({ user, body, origin }) => {
    const { content, imageList, ...more } = body.reasonMap ?? {};
    const reason = body.comment || content || '';
    // Anything but a literal `true` counts as a rejection, and a rejection needs a reason.
    // Approval may go without one.
    if (body.pass !== true) textRequired(reason, '请输入驳回原因');
    const pictures = picturesEntered(world, imageList).map((id) => fileAt({ origin }, id));
    // The reason and the pictures are checked by now, so bad input stops the call before `decide`
    // changes the task.
    const task = approvals.read(body.taskId, user);
    approvals.decide(task, user, { passed: body.pass === true, reason, pictures, more });
  });

  post<Parameters<typeof organizationLevel>[1]>(DEFAULT_API.POST_ORGANIZATION_TREE, (call) =>
    organizationLevel(call, call.body),
  );

  post<{ taskId: string; userIdList?: string[] }>(DEFAULT_API.POST_TRANSFER_CURRENT_USER, ({ user, body }) => {
    // Ids that match nobody in the staff drop out silently, and without a list `people` is empty.
    const people = world.staff.filter(({ id }) => body.userIdList?.includes(id));
    approvals.handOn(approvals.read(body.taskId, user), user, people);
  });

  const staffTask = ({ id, user }: Call): StaffApprovalRecord => {
    const task = approvals.readOf(staffChanges, id, user);
    const { person, isLeaving } = task.about;
    return { ...detailHead(task, user), userApplyInfo: { userId: person.id, isLeaving } };
  };
  get(DEFAULT_API.GET_WORKFLOW_TASK_DEPARTMENT_DETAIL, staffTask);
  get(DEFAULT_API.GET_WORKFLOW_TASK_STORE_DETAIL, staffTask);

  get(DEFAULT_API.GET_USERS_DETAIL, ({ id, user, origin }): StaffRecord => {
    // The id here is that of the person, not of the task. With several changes for one person, the
    // first that concerns the user is taken.
    const task = approvals.ofKind(staffChanges).find((one) => one.about.person.id === id && concerns(one, user));
    return task ? staffRecord(task.about, origin) : fail('审批不存在');
  });
};
