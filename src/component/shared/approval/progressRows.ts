/*
 * Turns a step of an approval into the texts, colours and people that the screen shows.
 * `progressRow` first asks `personOf` whether one person can stand for the step; if so the row
 * tells of him, otherwise of the whole group. The functions are pure and read nothing but the
 * step.
 */
import type { ApprovalProgressStep, ApprovalStepUser } from '@/services/approvalService';

export type Outcome = 'success' | 'fail' | 'wait';

interface Text {
  text: string;
  color?: string;
}

/**
 * `progressRow` sets either `person` or `several`, not both; readers tell the two kinds of row
 * apart by that.
 */
export interface ProgressRow {
  /** The one who applied, decided or is asked; several stand as small pictures. */
  person?: ApprovalStepUser;
  several?: ApprovalStepUser[];
  isCopy: boolean;
  badge: Outcome;
  title: string;
  /**
   * Set only in rows with a `person`; a group has no time even if the step carries one.
   */
  time?: string;
  note: Text;
  /** Of the line down to the next step. */
  lineColor: string;
}

const GREEN = '#3CB298';
const RED = '#E64340';
const ORANGE = '#FF6010';
const GREY = '#DDDDDD';

/**
 * Null and undefined both count as waiting; only an exact 0 is a refusal.
 */
const outcomeOf = (approval: ApprovalStepUser['approval'] | undefined): Outcome =>
  approval === 1 ? 'success' : approval === 0 ? 'fail' : 'wait';

const colorOf = { success: GREEN, fail: RED, wait: ORANGE };
const decisionOf = { success: '已同意', fail: '已拒绝', wait: '待审核' };
const resultOf = { success: '审核通过', fail: '审核驳回', wait: '待审核' };

/** The one person that a step is told of, if it is told of one: who applied, who decided, or who alone is asked. */
function personOf({ taskType, status, approval, userList = [] }: ApprovalProgressStep): ApprovalStepUser | undefined {
  const hasEnded = taskType === 'APPROVAL' && status === 2;
  // Tests the type and not the truth of the value, as a refusal is 0 and would otherwise be lost.
  const decided = userList.filter((user) => typeof user.approval === 'number');
  // One of three asked has decided: he alone is shown. If two have decided, the list is longer
  // than one and falls through to the group below.
  if (hasEnded && decided.length === 1) return decided[0];
  // The step has ended although nobody on its list decided, so "系统" stands in as the person, with
  // the step's own result.
  if (hasEnded && !decided.length) return { userName: '系统', approval };
  // Copies count as a group even with one receiver or none.
  if (taskType === 'CC' || (taskType === 'APPROVAL' && userList.length > 1)) return undefined;
  // The blank person keeps a step with an empty list in the single form, so it still gets its
  // title and note.
  return userList[0] ?? { userName: '', approval: null };
}

/**
 * The order of the checks matters: the applicant's line is green whatever the status, and an
 * unfinished step is grey before its approval is looked at. Copies carry no approval and would
 * turn red without their own exception.
 */
function lineColorOf({ taskType, status, approval }: ApprovalProgressStep) {
  if (taskType === 'BEGIN_USER') return GREEN;
  if (status !== 2) return GREY;
  return approval === 1 || taskType === 'CC' ? GREEN : RED;
}

export function progressRow(step: ApprovalProgressStep): ProgressRow {
  const { taskType, status, approval, approvalTime, userList = [] } = step;
  const isCopy = taskType === 'CC';
  const outcome = outcomeOf(approval);
  const lineColor = lineColorOf(step);
  const person = personOf(step);
  if (person) {
    const isApplicant = taskType === 'BEGIN_USER';
    // The note follows the person's own decision, while the badge follows that of the step.
    const decision = outcomeOf(person.approval);
    return {
      person,
      isCopy,
      badge: isApplicant ? 'success' : outcome,
      title: isApplicant ? '发起申请' : '审批人',
      time: approvalTime,
      note: isApplicant ? { text: '' } : { text: `(${decisionOf[decision]})`, color: colorOf[decision] },
      lineColor,
    };
  }
  return {
    several: userList,
    isCopy,
    badge: isCopy && status === 2 ? 'success' : outcome,
    title: isCopy ? '抄送人' : '审批人',
    note: isCopy ? { text: `已抄送${userList.length}人` } : { text: resultOf[outcome], color: colorOf[outcome] },
    lineColor,
  };
}
