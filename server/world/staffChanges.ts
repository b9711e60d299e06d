import { randomUUID } from 'node:crypto';
import dayjs from 'dayjs';
import { APPLICATION_STATUS, type Application } from './applications';
import { type ApprovalKind, type Decision, type Holders, waitingStep } from './approvals';
import { DAY } from './houses';
import { type Account, hire, type Post, takePost } from './people';
import { looksAfter } from './staffRights';
import { storeOf } from './stores';
import { tell } from './tell';
import type { World } from './world';

/** Somebody who wants to join, or to leave. */
export interface StaffChange {
  person: Account;
  /** What the person has told about himself. */
  application?: Application;
  isLeaving?: boolean;
  ended: (decision: Decision, by?: Account) => void;
}

export const staffChanges: ApprovalKind<StaffChange> = {
  ended: (change, decision, { log: [{ by }] }) => change.ended(decision, by),
};

const TALENT = '310';
const IN_OFFICE = 19;
const IN_STORE = 40;
const storeOwner: Holders = { roles: ['S'], at: 'store' };
const administrators: Holders = { roles: ['SA'], at: 'office' };

function postOf({ role, region, brandId = '', storeId }: Application): Post {
  if (role === 'talent') return { region, roleNum: TALENT, brandId, storeId: '' };
  return { region, roleNum: '040', brandId: storeOf(storeId)?.brandId ?? '', storeId };
}

/** Talents work for the office, agents in the group that they have asked for. */
function groupOf({ people }: World, { role, groupId }: Application) {
  const id = role === 'talent' ? '直播运营部' : groupId;
  return { groupId: id, groupName: people.find((person) => person.groupId === id)?.groupName ?? '' };
}

/** In nobody's list before he is admitted, and without a password before he has set one by SMS. */
function newcomer(world: World, application: Application): Account {
  const { name = '', cellPhone, certificateNumber = '' } = application;
  const place = { post: postOf(application), ...groupOf(world, application) };
  return {
    ...hire({ person: `${name} ${cellPhone}`, ...place, employment: 'working' }, world.people.length),
    id: randomUUID(),
    publicId: randomUUID(),
    phone: cellPhone,
    password: randomUUID(),
    certificateNumber,
    practiceNumber: '',
    userCode: '',
    joinedOn: '',
  };
}

function admit(world: World, person: Account, application: Application) {
  const { people } = world;
  const post = postOf(application);
  const joinedOn = dayjs().format('YYYY-MM-DD');
  if (!people.includes(person)) {
    people.push(Object.assign(person, { joinedOn, userCode: `${20481 + people.length}` }));
  } else if (person.employment === 'gone') {
    const place = { posts: [post], ...groupOf(world, application) };
    Object.assign(person, { employment: 'working', joinedOn, leftOn: undefined, ...place });
    takePost(person, post);
  } else {
    takeFurtherPost(person, post);
  }
}

function takeFurtherPost({ posts }: Account, post: Post) {
  if (!posts.some(({ roleNum }) => roleNum === post.roleNum)) posts.push(post);
}

/** Makes films and live streams, perhaps beside the work in a store. */
export const worksAsTalent = ({ posts }: Account) => posts.some(({ roleNum }) => roleNum === TALENT);

export const becomeTalent = (person: Account) =>
  takeFurtherPost(person, { region: person.region, roleNum: TALENT, brandId: '', storeId: '' });

/** An agent asks the owner of the store, a talent the office; a colleague may become a talent as well. */
export function askToJoin(world: World, application: Application, at?: number) {
  const isTalent = application.role === 'talent';
  const person = world.people.find(({ phone }) => phone === application.cellPhone) ?? newcomer(world, application);
  return world.approvals.open(staffChanges, {
    type: isTalent ? IN_OFFICE : IN_STORE,
    applicant: person,
    about: {
      person,
      application,
      ended({ passed, reason = '' }) {
        if (passed) admit(world, person, application);
        const { accepted, refused } = APPLICATION_STATUS;
        Object.assign(application, passed ? { status: accepted, reason: '' } : { status: refused, reason });
      },
    },
    content: isTalent ? `${person.name}申请成为达人` : `${person.name}申请加入${storeOf(application.storeId)?.name}`,
    steps: [isTalent ? administrators : storeOwner],
    at,
  });
}

/** His sessions end, he gets no more houses, and what waited for his decision alone goes to the office. */
export function letGo({ approvals, maintainApplications }: World, person: Account) {
  Object.assign(person, { employment: 'gone', leftOn: dayjs().format('YYYY-MM-DD') });
  maintainApplications.lapse(person);
  approvals.leaveNoneAlone();
}

export function askToLeave(world: World, person: Account, at?: number) {
  const store = storeOf(person.storeId);
  return world.approvals.open(staffChanges, {
    type: store ? IN_STORE : IN_OFFICE,
    applicant: person,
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
  const leaders = world.staff.filter((one) => one.role !== 'SA' && looksAfter(one, person));
  tell(world, leaders, '系统消息', { title: '员工离职', content: `${by.name}已为${person.name}办理离职。` }, by);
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
