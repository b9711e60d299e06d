import { fail } from '../area';
import { textEntered } from '../entered';
import type { ApprovalType } from './approvalTypes';
import type { HousePaper } from './housePapers';
import { storeAskedFor, storeOfHouse } from './houseRights';
import type { House } from './houses';
import type { HouseKey } from './keys';
import { messageOfEnd } from './messageTexts';
import { hasStayed, postIn } from './organization';
import { type Account, type Post, type User, worksHere } from './people';
import { storeOf } from './stores';
import { tell } from './tell';
import type { World } from './world';

/** Whoever has one of the roles, in the applicant's store or in the office. */
interface Office {
  roles: string[];
  at: 'store' | 'office';
  region?: string;
}

/** People by name, or by what they are. */
export type Holders = Account[] | Office;

interface Step {
  isCopy: boolean;
  holders: Holders;
  /** Who held it before it was handed on. */
  earlier?: Account[];
  /** Once the step is finished: who held it, in which posts, and who decided. Nobody did when the system has. */
  end?: { users: Account[]; posts: Post[]; at: number; passed: boolean; by?: Account };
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
  /** Once those who were named for it are gone, the leaders of the store decide, not the office. */
  staysInStore?: true;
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

/** Who asks, and how. */
export interface Asked {
  applicant: Account;
  /** For which he asks; its leaders decide, unless `steps` names others. */
  storeId: string;
  /** One after another; left out, manager and owner of the store decide. */
  steps?: (Holders | { copyTo: Holders })[];
  at?: number;
}

type Request<About> = Asked & Pick<Approval<About>, 'type' | 'about' | 'content'>;

/** He does it for the store of his session. */
export const askedBy = (user: User): Asked => ({ applicant: user, storeId: user.storeId });

const storeLeaders: Holders = { roles: ['M', 'S'], at: 'store' };
export const administrators: Holders = { roles: ['SA'], at: 'office' };

const isPostOf = ({ roles, at, region }: Office, storeId: string, post: Post) =>
  post.storeId === (at === 'store' ? storeId : '') && (!region || post.region === region) && roles.includes(post.role);

/** Whether people of that store ask somebody: what he is in each city follows from his first post there. */
export function isAmong(holders: Holders, storeId: string, person: Account) {
  if (!worksHere(person)) return false;
  if (Array.isArray(holders)) return holders.includes(person);
  return person.posts.some((post) => isPostOf(holders, storeId, post) && postIn(person, post.region) === post);
}

/** In which of his posts somebody can answer them, whatever he works as today. */
const postsAmong = (holders: Holders, storeId: string, person: Account) =>
  Array.isArray(holders) || !worksHere(person) ? [] : person.posts.filter((post) => isPostOf(holders, storeId, post));

export const mayAnswer = (holders: Holders, storeId: string, person: Account) =>
  isAmong(holders, storeId, person) || postsAmong(holders, storeId, person).length > 0;

/** Whether the user may answer them now, in the post that he works in. */
export const answersAs = (holders: Holders, storeId: string, user: User) =>
  worksHere(user) && (Array.isArray(holders) ? holders.includes(user) : isPostOf(holders, storeId, user.post));

/** Nobody decides about what he has asked for himself, unless he was named for it. */
const mayHold = ({ applicant }: Approval, { holders, isCopy }: Step, person: Account) =>
  Array.isArray(holders) || isCopy || person !== applicant;

const holds = (task: Approval, step: Step, person: Account) =>
  mayHold(task, step, person) && isAmong(step.holders, task.storeId, person);

const canHold = (task: Approval, step: Step, person: Account) =>
  mayHold(task, step, person) && mayAnswer(step.holders, task.storeId, person);

/** The step that waits for a decision; an ended task has none. */
export const waitingStep = ({ steps }: Approval) =>
  steps.some(({ end }) => end && !end.passed) ? undefined : steps.find(({ end }) => !end);

export const canDecide = (task: Approval, user: User) => {
  const step = waitingStep(task);
  return step !== undefined && mayHold(task, step, user) && answersAs(step.holders, task.storeId, user);
};

/** He reads it again for as long as he works for the store of then, or for the office. */
const heldOnce = ({ createdAt }: Approval, { end, earlier }: Step, user: User) =>
  end?.posts.includes(user.post) ||
  (end?.users.includes(user) && hasStayed(user, user.region, end.at)) ||
  (earlier?.includes(user) && hasStayed(user, user.region, createdAt));

export const hasDecided = (task: Approval, user: User) =>
  task.steps.some((step) => step.end?.by === user && heldOnce(task, step, user));

/** It waits for the user's decision, or did so once. */
export const judges = (task: Approval, user: User) =>
  canDecide(task, user) || task.steps.some((step) => !step.isCopy && heldOnce(task, step, user));

/** The same, or he was sent a copy. */
export const hasReached = (task: Approval, user: User) =>
  canDecide(task, user) || task.steps.some((step) => heldOnce(task, step, user));

/** What he has asked for himself he reads for that long, too: papers of the store may be part of it. */
export const hasAskedFor = ({ applicant, storeId, createdAt }: Approval, user: User) =>
  applicant === user &&
  (user.posts.some((post) => post.storeId === storeId) ||
    hasStayed(user, storeOf(storeId)?.region ?? user.region, createdAt));

/** It stands in the user's list of approvals. */
export const concerns = (task: Approval, user: User) => hasAskedFor(task, user) || hasReached(task, user);

/** What somebody asks about a house or key of one of his stores is decided there, whatever post he works in. */
function storeAsked<About>({ applicant, about, storeId }: Request<About>) {
  const { house, paper, key } = about as { house?: House; paper?: HousePaper; key?: HouseKey };
  const subject = house ?? paper?.house;
  return storeAskedFor(key?.storeId ?? (subject && storeOfHouse(subject)), applicant, storeId);
}

/** Of those that were asked for at one moment the last one. */
const newestFirst = <Task extends Pick<Approval, 'createdAt'>>(tasks: Task[]) =>
  tasks.reverse().sort((one, other) => other.createdAt - one.createdAt);

/** Everything that somebody asks others to approve. Each task is decided once, whatever screen shows it. */
export class Approvals {
  private readonly tasks = new Map<string, Approval>();

  constructor(private readonly world: World) {}

  /** The newest first. */
  get all() {
    return newestFirst([...this.tasks.values()]);
  }

  /** Those of one kind, with what they are about. */
  ofKind<About>(kind: ApprovalKind<About>) {
    return newestFirst([...this.tasks.values()].filter((task): task is Approval<About> => task.kind === kind));
  }

  /** A task for somebody whom it concerns. */
  read(id: string, user: User) {
    const task = this.tasks.get(id);
    return task && concerns(task, user) ? task : fail('审批不存在');
  }

  /** The same for a request that answers for one kind only, with what the task is about. */
  readOf<About>(kind: ApprovalKind<About>, id: string, user: User) {
    const task = this.read(id, user) as Approval<About>;
    return task.kind === kind ? task : fail('审批不存在');
  }

  open<About>(kind: ApprovalKind<About>, { steps = [storeLeaders], at = Date.now(), ...request }: Request<About>) {
    const task: Approval<About> = {
      ...request,
      id: `approval-${this.tasks.size + 1}`,
      kind,
      storeId: storeAsked(request),
      createdAt: at,
      steps: steps.map((step) =>
        'copyTo' in step ? { isCopy: true, holders: step.copyTo } : { isCopy: false, holders: step },
      ),
      log: [{ at, by: request.applicant, action: '发起申请' }],
    };
    this.tasks.set(task.id, task);
    this.leaveNoneAlone([task]);
    return task;
  }

  /** Who was named for a decision and leaves is not asked any more, should he come back. */
  excuse(leaver: Account) {
    for (const step of this.all.flatMap(({ steps }) => steps)) {
      if (!step.end && Array.isArray(step.holders)) step.holders = step.holders.filter((one) => one !== leaver);
    }
  }

  /** What nobody is there to decide goes to the office: whoever leads a store alone asks it, and people leave. */
  leaveNoneAlone(tasks: Approval[] = this.all) {
    for (const task of tasks) {
      const others = task.kind.staysInStore ? [storeLeaders, administrators] : [administrators];
      for (const step of task.steps) {
        for (const holders of others) {
          const isHeld = step.end || this.world.people.some((person) => canHold(task, step, person));
          if (!isHeld) step.holders = holders;
        }
      }
    }
  }

  usersOf(task: Approval, step: Step) {
    return step.end?.users ?? this.world.people.filter((user) => holds(task, step, user));
  }

  private postsOf({ storeId }: Approval, { holders }: Step) {
    return this.world.people.flatMap((person) => postsAmong(holders, storeId, person));
  }

  /** Only who holds the waiting step decides, the first for all of them. */
  decide(task: Approval, by: User, decision: Decision) {
    this.heldBy(task, by);
    task.kind.check?.(task.about, decision);
    this.finishStep(task, decision, by);
  }

  /** Others take the waiting step over; so does only who holds it. */
  handOn(task: Approval, by: User, to: Account[]) {
    const step = this.heldBy(task, by);
    if (!to.length) fail('请选择审批人');
    if (to.includes(task.applicant)) fail('申请人不能审批自己的申请');
    step.earlier = [...(step.earlier ?? []), ...this.usersOf(task, step), by];
    step.holders = to;
    const names = to.map(({ name }) => name).join('、');
    task.log.unshift({ at: Date.now(), by, action: '修改审批人', reason: `由${names}审批` });
  }

  private heldBy(task: Approval, user: User) {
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
    step.end = { users: [...users], posts: this.postsOf(task, step), at, passed, by };
    task.log.unshift({ at, by, action: passed ? '审核通过' : '审核驳回', reason, pictures });
    for (let next = waitingStep(task); next?.isCopy; next = waitingStep(task)) {
      next.end = { users: this.usersOf(task, next), posts: this.postsOf(task, next), at, passed: true };
    }
    if (waitingStep(task)) return;
    task.kind.ended(task.about, decision, task, this.world);
    if (by && past === undefined) tell(this.world, [task.applicant], '系统消息', messageOfEnd(task, decision));
  }
}
