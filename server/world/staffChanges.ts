import { randomUUID } from 'node:crypto';
import dayjs from 'dayjs';
import { fail } from '../area';
import { pictureIdOf } from '../fileAddress';
import { APPLICATION_STATUS, type Application } from './applications';
import { type ApprovalKind, administrators, type Decision, type Holders, waitingStep } from './approvals';
import { handBack } from './handingBack';
import { DAY } from './houses';
import { isSameNumber, refuseColleaguesNumber } from './identityProofs';
import { postKnownIn } from './organization';
import { type Account, departmentOf, groupsOfStore, hire, type Post, postOf, type User } from './people';
import { regionOf } from './regions';
import { staffPapers } from './staffPapers';
import { leadersOf } from './staffRights';
import { storeOf } from './stores';
import { tell } from './tell';
import { passOrdersOn } from './viewingOrders';
import type { World } from './world';

/** Somebody who wants to join, or to leave. */
export interface StaffChange {
  person: Account;
  /** What the person has told about himself. */
  application?: Application;
  isLeaving?: boolean;
  /** Refuses to admit him. */
  check?: () => void;
  ended: (decision: Decision, by?: Account) => void;
}

export const staffChanges: ApprovalKind<StaffChange> = {
  check: (change, { passed }) => passed && change.check?.(),
  ended: (change, decision, { log: [{ by }] }) => change.ended(decision, by),
};

const AGENT = '040';
const TALENT = '310';
const IN_OFFICE = 19;
const IN_STORE = 40;
const storeOwner: Holders = { roles: ['S'], at: 'store' };

type Wanted = Pick<Application, 'role' | 'region' | 'storeId' | 'groupId'>;

/** Where he will work: an agent in the group of the store that he has asked for, a talent for the office. */
export function workplaceFor({ role, region, storeId, groupId }: Wanted) {
  if (role === 'talent') {
    const department = departmentOf(TALENT);
    const post = postOf({ region: regionOf(region).region, roleNum: TALENT, brandId: '', storeId: '' });
    return { post, groupId: department, groupName: department };
  }
  const store = storeOf(storeId) ?? fail('门店不存在');
  const group = groupsOfStore(storeId).find((one) => one.groupId === groupId) ?? fail('该小组不属于此门店');
  return { post: postOf({ region: store.region, roleNum: AGENT, brandId: store.brandId, storeId }), ...group };
}

/** In nobody's list before he is admitted, and without a password before he has set one by SMS. */
function newcomer(world: World, application: Application): Account {
  const { name = '', cellPhone, certificateNumber = '' } = application;
  const hired = { name, loginName: cellPhone, ...workplaceFor(application), employment: 'working' } as const;
  return {
    ...hire(hired, world.people.length),
    id: randomUUID(),
    publicId: randomUUID(),
    phone: cellPhone,
    password: randomUUID(),
    certificateNumber,
    realNameStatus: 0,
    practiceNumber: '',
    userCode: '',
    joinedOn: '',
  };
}

function admit(world: World, person: Account, application: Application) {
  const { people } = world;
  const { post, ...group } = workplaceFor(application);
  const joinedOn = dayjs().format('YYYY-MM-DD');
  if (!people.includes(person)) {
    for (const former of people) if (former.phone === person.phone) former.phone = '';
    people.push(Object.assign(person, { joinedOn, userCode: `${20481 + people.length}` }));
  } else if (person.employment === 'gone') {
    const { posts, groupId, groupName, joinedOn: since, leftOn, earlierJobs } = person;
    earlierJobs.push({ posts, groupId, groupName, joinedOn: since, leftOn, returnedAt: Date.now() });
    const anew = { employment: 'working', isSealed: false, joinedOn, leftOn: undefined } as const;
    Object.assign(person, { ...anew, posts: [post], ...group });
  } else return takeFurtherPost(person, post);
  const pictureIds = (application.attachmentUrlList ?? []).flatMap((address) => pictureIdOf(address) ?? []);
  staffPapers(world).set(person, pictureIds);
}

function takeFurtherPost({ posts }: Account, post: Post) {
  if (!posts.some(({ roleNum }) => roleNum === post.roleNum)) posts.push(post);
}

/** Makes films and live streams, perhaps beside the work in a store. */
export const worksAsTalent = ({ posts }: Account) => posts.some(({ roleNum }) => roleNum === TALENT);

export const becomeTalent = (person: User) =>
  takeFurtherPost(person, postOf({ region: person.region, roleNum: TALENT, brandId: '', storeId: '' }));

/** Who has no account yet, or none any more, hears by SMS what has become of his application. */
function tellApplicant({ sms, hasBegun }: World, { cellPhone }: Application, { passed, reason = '' }: Decision) {
  if (!hasBegun) return;
  const result = passed
    ? '您的入职申请已通过，账号为本手机号，请在登录页点击“找回密码”设置密码'
    : `您的入职申请未通过${reason && `，原因：${reason}`}`;
  sms.sendText(cellPhone, result);
}

/** Nobody where the number has gone on to somebody else since its owner left. */
const knownApplicant = ({ people }: World, { cellPhone, certificateNumber }: Application) =>
  people.find(
    (person) =>
      person.phone === cellPhone &&
      (person.employment !== 'gone' || isSameNumber(person.certificateNumber, certificateNumber ?? '')),
  );

/** An agent asks the owner of the store, a talent the office; a colleague may become a talent as well. */
export function askToJoin(world: World, application: Application, at?: number) {
  const { people, approvals } = world;
  const isTalent = application.role === 'talent';
  const person = knownApplicant(world, application) ?? newcomer(world, application);
  return approvals.open(staffChanges, {
    type: isTalent ? IN_OFFICE : IN_STORE,
    applicant: person,
    storeId: isTalent ? '' : application.storeId,
    about: {
      person,
      application,
      // Two may have applied with one number, and the other one works here by now.
      check: () => refuseColleaguesNumber(world, application.certificateNumber ?? '', application.cellPhone),
      ended(decision) {
        const { passed, reason = '' } = decision;
        const isColleague = people.includes(person) && person.employment === 'working';
        if (passed) admit(world, person, application);
        const { accepted, refused } = APPLICATION_STATUS;
        Object.assign(application, passed ? { status: accepted, reason: '' } : { status: refused, reason });
        if (!isColleague) tellApplicant(world, application, decision);
      },
    },
    content: isTalent ? `${person.name}申请成为达人` : `${person.name}申请加入${storeOf(application.storeId)?.name}`,
    steps: [isTalent ? administrators : storeOwner],
    at,
  });
}

/** A leave or another post that he has asked for: granted later, it would bring him back. */
function endOwnRequests({ approvals }: World, person: Account) {
  for (const task of approvals.ofKind(staffChanges)) {
    if (task.about.person === person && waitingStep(task)) {
      approvals.finishStep(task, { passed: false, reason: '申请人已离职' });
    }
  }
}

/**
 * His sessions end, what he had in hand goes back to his store, he gets no more houses, and what waited for his decision
 * alone goes to the office.
 */
export function letGo(world: World, person: Account) {
  endOwnRequests(world, person);
  // Whoever leads a store answers for its sealed agents, too.
  passOrdersOn(world, () => Object.assign(person, { employment: 'gone', leftOn: dayjs().format('YYYY-MM-DD') }));
  person.passwordVersion += 1;
  handBack(world, person);
  world.chat.leaveGroups(person.publicId);
  world.maintainApplications.lapse(person);
  world.approvals.excuse(person);
  world.approvals.leaveNoneAlone();
}

export function askToLeave(world: World, person: Account, at?: number) {
  const { storeId } = postKnownIn(person);
  const store = storeOf(storeId);
  return world.approvals.open(staffChanges, {
    type: store ? IN_STORE : IN_OFFICE,
    applicant: person,
    storeId,
    about: {
      person,
      isLeaving: true,
      application: world.applications.ofPhone.get(person.phone),
      ended({ passed }, by) {
        if (passed) release(world, person, by);
      },
    },
    content: `${person.name}申请从${store?.name ?? person.groupName}离职`,
    steps: [store ? storeOwner : administrators],
    at,
  });
}

/** The others who lead him hear of it: somebody has to take over what he looked after. */
function release(world: World, person: Account, by?: Account) {
  letGo(world, person);
  if (!by) return;
  const content = `${by.name}已为${person.name}办理离职。`;
  tell(world, leadersOf(world, person), '系统消息', { title: '员工离职', content }, by);
}

/** Who leads him lets him go; where he has asked for it himself, that is granted. */
export function dismiss(world: World, person: Account, by: Account) {
  const asked = world.approvals
    .ofKind(staffChanges)
    .find((task) => task.about.isLeaving && task.about.person === person && waitingStep(task));
  if (asked) world.approvals.finishStep(asked, { passed: true }, by);
  else release(world, person, by);
}

export function seedStaffChanges(world: World) {
  const { applications, approvals, today } = world;
  const morning = today - DAY + 9 * 3_600_000;
  for (const application of applications.ofPhone.values()) {
    const { status, reason } = application;
    if (status === APPLICATION_STATUS.accepted) continue;
    const task = askToJoin(world, application, morning);
    const [owner] = approvals.usersOf(task, task.steps[0]);
    if (status === APPLICATION_STATUS.refused) {
      approvals.finishStep(task, { passed: false, reason }, owner, morning + 1_200_000);
    }
  }
  const leaver = world.account('qiansiyu');
  if (leaver) askToLeave(world, leaver, morning + 11 * 3_600_000);
}
