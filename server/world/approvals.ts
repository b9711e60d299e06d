import { fail } from '../area';
import { textEntered } from '../entered';
import type { ApprovalType } from './approvalTypes';
import { messageOfEnd } from './messageTexts';
import { type Account, worksHere } from './people';
import { tell } from './tell';
import type { World } from './world';

/** People by name, or whoever has one of the roles: in the applicant's store, or in the office. */
export type Holders = Account[] | { roles: string[]; at: 'store' | 'office'; region?: string };

interface Step {
  isCopy: boolean;
  holders: Holders;
  /** Who held it before it was handed on. */
  earlier?: Account[];
  /** Once the step is finished: who held it, and who decided. Nobody did when the system has. */
  end?: { users: Account[]; at: number; passed: boolean; by?: Account };
}

export interface Decision {
  passed: boolean;
  reason?: string;
  /** Addresses of pictures that explain the reason. */
  pictures?: string[];
  /** What the approver has chosen beside it, by the screen's own names. */
  more?: Record<string, unknown>;
}

interface LogEntry extends Pick<Decision, 'reason' | 'pictures'> {
  at: number;
  by?: Account;
  action: '发起申请' | '修改审批人' | '审核通过' | '审核驳回';
}

/** What the tasks of one kind are about, and what the end of one does to it. */
export interface ApprovalKind<About> {
  /** Refuses a decision that lacks what its end needs. */
  check?(about: About, decision: Decision): void;
  ended(about: About, decision: Decision, task: Approval<About>, world: World): void;
}

export interface Approval<About = unknown> {
  id: string;
  type: ApprovalType;
  kind: ApprovalKind<About>;
  about: About;
  content: string;
  applicant: Account;
  storeId: string;
  createdAt: number;
  steps: Step[];
  /** The newest first. */
  log: LogEntry[];
}

interface Request<About> extends Pick<Approval<About>, 'type' | 'about' | 'content' | 'applicant'> {
  /** Whose leaders decide, where that is not the applicant's. */
  storeId?: string;
  /** One after another; left out, the manager and the owner of the applicant's store decide. */
  steps?: (Holders | { copyTo: Holders })[];
  at?: number;
}

const storeLeaders: Holders = { roles: ['M', 'S'], at: 'store' };
const administrators: Holders = { roles: ['SA'], at: 'office' };

/** Whether the user is one of those whom somebody of that store asks. */
export function isAmong(holders: Holders, storeId: string, user: Account) {
  if (!worksHere(user)) return false;
  if (Array.isArray(holders)) return holders.includes(user);
  const { roles, at, region = user.region } = holders;
  return user.storeId === (at === 'store' ? storeId : '') && user.region === region && roles.includes(user.role);
}

const holds = ({ applicant, storeId }: Approval, { holders, isCopy }: Step, user: Account) =>
  isAmong(holders, storeId, user) && (Array.isArray(holders) || isCopy || user !== applicant);

/** The step that waits for a decision; an ended task has none. */
export const waitingStep = ({ steps }: Approval) =>
  steps.some(({ end }) => end && !end.passed) ? undefined : steps.find(({ end }) => !end);

export const canDecide = (task: Approval, user: Account) => {
  const step = waitingStep(task);
  return step !== undefined && holds(task, step, user);
};

export const hasDecided = ({ steps }: Approval, user: Account) => steps.some(({ end }) => end?.by === user);

const heldOnce = ({ end, earlier }: Step, user: Account) => end?.users.includes(user) || earlier?.includes(user);

/** It waits for the user's decision, or did so once. */
export const judges = (task: Approval, user: Account) =>
  canDecide(task, user) || task.steps.some((step) => !step.isCopy && heldOnce(step, user));

/** The same, or he was sent a copy. */
export const hasReached = (task: Approval, user: Account) =>
  canDecide(task, user) || task.steps.some((step) => heldOnce(step, user));

/** It stands in the user's list of approvals. */
export const concerns = (task: Approval, user: Account) => task.applicant === user || hasReached(task, user);

/** Everything that somebody asks others to approve. Each task is decided once, whatever screen shows it. */
export class Approvals {
  private readonly tasks = new Map<string, Approval>();

  constructor(private readonly world: World) {}

  /** The newest first. */
  get all() {
    return [...this.tasks.values()].reverse().sort((one, other) => other.createdAt - one.createdAt);
  }

  /** Those of one kind, with what they are about. */
  ofKind<About>(kind: ApprovalKind<About>) {
    return this.all.filter((task): task is Approval<About> => task.kind === kind);
  }

  /** A task for somebody whom it concerns. */
  read(id: string, user: Account) {
    const task = this.tasks.get(id);
    return task && concerns(task, user) ? task : fail('审批不存在');
  }

  /** The same for a request that answers for one kind only, with what the task is about. */
  readOf<About>(kind: ApprovalKind<About>, id: string, user: Account) {
    const task = this.read(id, user) as Approval<About>;
    return task.kind === kind ? task : fail('审批不存在');
  }

  open<About>(kind: ApprovalKind<About>, { steps = [storeLeaders], at = Date.now(), ...request }: Request<About>) {
    const { applicant, storeId = applicant.storeId } = request;
    const task: Approval<About> = {
      ...request,
      id: `approval-${this.tasks.size + 1}`,
      kind,
      storeId,
      createdAt: at,
      steps: steps.map((step) =>
        'copyTo' in step ? { isCopy: true, holders: step.copyTo } : { isCopy: false, holders: step },
      ),
      log: [{ at, by: applicant, action: '发起申请' }],
    };
    this.tasks.set(task.id, task);
    this.leaveNoneAlone([task]);
    return task;
  }

  /** What nobody is there to decide goes to the office: whoever leads a store alone asks it, and people leave. */
  leaveNoneAlone(tasks: Approval[] = this.all) {
    for (const task of tasks) {
      for (const step of task.steps) {
        const isHeld = step.end || this.world.people.some((user) => holds(task, step, user));
        if (!isHeld) step.holders = administrators;
      }
    }
  }

  usersOf(task: Approval, step: Step) {
    return step.end?.users ?? this.world.people.filter((user) => holds(task, step, user));
  }

  /** Only who holds the waiting step decides, the first for all of them. */
  decide(task: Approval, by: Account, decision: Decision) {
    this.heldBy(task, by);
    task.kind.check?.(task.about, decision);
    this.finishStep(task, decision, by);
  }

  /** Others take the waiting step over; so does only who holds it. */
  handOn(task: Approval, by: Account, to: Account[]) {
    const step = this.heldBy(task, by);
    if (!to.length) fail('请选择审批人');
    if (to.includes(task.applicant)) fail('申请人不能审批自己的申请');
    step.earlier = [...(step.earlier ?? []), ...this.usersOf(task, step)];
    step.holders = to;
    const names = to.map(({ name }) => name).join('、');
    task.log.unshift({ at: Date.now(), by, action: '修改审批人', reason: `由${names}审批` });
  }

  private heldBy(task: Approval, user: Account) {
    const step = waitingStep(task);
    return step && canDecide(task, user) ? step : fail(hasReached(task, user) ? '该审批已被处理' : '暂无权限');
  }

  /** Ends the waiting step; without `by` the system has decided. What ended in the `past` sends no message any more. */
  finishStep(task: Approval, sent: Decision, by?: Account, past?: number) {
    const decision = { ...sent, reason: sent.reason && textEntered(sent.reason) };
    const at = past ?? Date.now();
    const step = waitingStep(task) ?? fail('该审批已被处理');
    const { passed, reason, pictures } = decision;
    const users = new Set([...this.usersOf(task, step), ...(by ? [by] : [])]);
    step.end = { users: [...users], at, passed, by };
    task.log.unshift({ at, by, action: passed ? '审核通过' : '审核驳回', reason, pictures });
    for (let next = waitingStep(task); next?.isCopy; next = waitingStep(task)) {
      next.end = { users: this.usersOf(task, next), at, passed: true };
    }
    if (waitingStep(task)) return;
    task.kind.ended(task.about, decision, task, this.world);
    if (by && past === undefined) tell(this.world, [task.applicant], '系统消息', messageOfEnd(task, decision));
  }
}
