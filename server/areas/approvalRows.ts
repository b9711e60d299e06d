/*
 * Turns approval tasks into what the approval centre shows: rows, the head of each record, and the
 * steps of progress. Status and the right to decide are worked out anew from the task at each
 * call, so they follow its steps without being stored.
 */
import type {
  ApprovalDetailRecord,
  ApprovalProgressStep,
  ApprovalStepUser,
  ApprovalTask,
} from '@/services/approvalService';
import type { Call } from '../area';
import { dateTime } from '../dateTime';
import { type Approval, canDecide, waitingStep } from '../world/approvals';
import { approvalTypes } from '../world/approvalTypes';
import type { Account, User } from '../world/people';

function statusOf(task: Approval) {
  // Has to come first: with one step passed and the next waiting, `every` below would fail and the
  // task would read as rejected.
  if (waitingStep(task)) return { statusValue: '待审核', statusColor: '#FF6010' };
  return task.steps.every(({ end }) => end?.passed)
    ? { statusValue: '审核通过', statusColor: '#3CB298' }
    : { statusValue: '审核驳回', statusColor: '#E64340' };
}

/** A task as the approval centre lists it. */
export const taskRow = (task: Approval, user: User): ApprovalTask => ({
  taskId: task.id,
  type: task.type,
  typeName: approvalTypes[task.type],
  content: task.content,
  ...statusOf(task),
  processUser: task.applicant.name,
  processTime: dateTime(task.createdAt),
  canExamine: canDecide(task, user),
});

/** What the record of every approval begins with, whatever it is about. */
export const detailHead = (task: Approval, user: User): Required<ApprovalDetailRecord> => ({
  ...statusOf(task),
  canExamine: canDecide(task, user),
  nodeList: task.log.map(({ at, by, action, reason = '', pictures = [] }) => ({
    processTime: dateTime(at),
    processUserName: by?.name ?? '系统',
    content: action,
    reason,
    // the log reads the pictures by one name, the reason's section by the other
    reasonMap: reason || pictures.length ? { content: reason, imageArray: pictures, imageList: pictures } : {},
  })),
});

/**
 * Keeps undecided apart from rejected: undefined gives null, false gives 0 and true gives 1.
 */
const codeOf = (passed?: boolean) => (passed === undefined ? null : passed ? 1 : 0);

/** The applicant, then the steps, each with everybody who holds or held it. */
export function progressOf(task: Approval, { world, origin }: Pick<Call, 'world' | 'origin'>): ApprovalProgressStep[] {
  const userOf = ({ name, photoId }: Account, approval: ApprovalStepUser['approval'] = null): ApprovalStepUser => ({
    userName: name,
    avatar: `${origin}/img/${photoId}`,
    approval,
  });
  // Compared by identity with each step below, so it has to be the very object from `task.steps`.
  const waiting = waitingStep(task);
  return [
    {
      taskType: 'BEGIN_USER',
      status: 2,
      approval: null,
      approvalTime: dateTime(task.createdAt),
      userList: [userOf(task.applicant)],
    },
    ...task.steps.map((step): ApprovalProgressStep => {
      const { isCopy, end } = step;
      // An ended step has status 2, the waiting one 3 and the others 1: with the first of three
      // steps done and the second waiting, that is 2, 3, 1. A copy step has no verdict of its own,
      // so its `approval` is null. Among the users, just the one who ended the step gets a code.
      return {
        taskType: isCopy ? 'CC' : 'APPROVAL',
        status: end ? 2 : step === waiting ? 3 : 1,
        approval: isCopy ? null : codeOf(end?.passed),
        approvalTime: end && dateTime(end.at),
        userList: world.approvals
          .usersOf(task, step)
          .map((user) => userOf(user, user === end?.by ? codeOf(end.passed) : null)),
      };
    }),
  ];
}
