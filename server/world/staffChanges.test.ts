import { createSessions } from '../sessions';
import { APPLICATION_STATUS, type Application } from './applications';
import { waitingStep } from './approvals';
import { askToJoin, askToLeave, letGo, staffChanges } from './staffChanges';
import { World } from './world';

const world = new World();
const { approvals, applications } = world;
const person = (name: string) => world.account(name)!;
const [owner, manager, administrator] = ['shenguoping', 'zhoumin', 'yezhiqiu'].map(person);
const applicationOf = (phone: string) => applications.ofPhone.get(phone)!;
const apply = (role: Application['role'], cellPhone: string) =>
  applications.hold(role, { ...applicationOf('13905120001'), cellPhone, name: '陈一诺', code: '' });

test('the owner of the store admits an agent, who then is one of its staff', () => {
  const task = approvals.ofKind(staffChanges).find(({ about }) => about.person.name === '汪晓明')!;
  expect(() => approvals.decide(task, manager, { passed: true })).toThrow('暂无权限');
  expect(person('13905120001')).toBeUndefined();

  approvals.decide(task, owner, { passed: true });
  expect(person('13905120001')).toMatchObject({ role: 'A', storeId: 'store-1', groupName: '一组' });
  expect(applicationOf('13905120001').status).toBe(APPLICATION_STATUS.accepted);
  expect(new Set(world.people.map(({ userCode }) => userCode)).size).toBe(world.people.length);
});

test('a refused applicant reads the reason and may ask again', () => {
  const application = apply('agent', '13905120011');
  approvals.decide(askToJoin(world, application), owner, { passed: false, reason: '照片不清晰' });
  expect(application).toMatchObject({ status: APPLICATION_STATUS.refused, reason: '照片不清晰' });
  expect(person('13905120011')).toBeUndefined();
});

test('the office admits talents: a new account, or one more role for a colleague', () => {
  for (const phone of ['13905120012', person('lutingting').phone]) {
    approvals.decide(askToJoin(world, apply('talent', phone)), administrator, { passed: true });
  }
  expect(person('13905120012')).toMatchObject({ role: 'ZB', storeId: '' });
  expect(person('lutingting').posts.map(({ roleNum }) => roleNum)).toEqual(['040', '310']);
});

test('who leaves is signed out, and what waited for him alone goes to the office', () => {
  const sessions = createSessions('key');
  const leaver = person('qiansiyu');
  const token = sessions.open(leaver);
  const left = approvals.all.find(({ applicant }) => applicant.loginName === 'luyuan' && applicant.role === 'A')!;
  const houseWanted = world.maintainApplications.seenBy(leaver).find((one) => one.applicant === leaver && !one.status)!;
  const alone = approvals.open(left.kind, { ...left, steps: [[leaver]] });
  const task = approvals.ofKind(staffChanges).find(({ applicant }) => applicant === leaver)!;

  expect(waitingStep(task)).toBeDefined();
  expect(sessions.isOpen(token, world)).toBe(true);
  approvals.decide(task, owner, { passed: true });
  expect(sessions.isOpen(token, world)).toBe(false);
  expect(approvals.usersOf(alone, alone.steps[0])).toEqual([administrator]);
  expect(() => world.maintainApplications.decide(houseWanted, true)).toThrow('该申请已被处理');
  expect(world.messages(manager.id)[0].content).toBe('沈国平已为钱思雨办理离职。');

  const refused = askToLeave(world, person('xujianing'));
  approvals.decide(refused, owner, { passed: false });
  expect(person('xujianing').employment).toBe('working');
});

test('who comes back belongs to the group he has asked for', () => {
  const leaver = person('wuhao');
  expect(leaver.groupName).toBe('一组');
  letGo(world, leaver);
  const application = { ...apply('agent', leaver.phone), groupId: 'store-1-2' };
  approvals.decide(askToJoin(world, application), owner, { passed: true });
  expect(leaver).toMatchObject({ employment: 'working', groupName: '二组' });
});

test('the manager of the busy store has more than a page in every tab', () => {
  const counts = [
    approvals.all.filter((task) => waitingStep(task) && approvals.usersOf(task, waitingStep(task)!).includes(manager)),
    approvals.all.filter(({ steps }) => steps.some(({ end }) => end?.by === manager)),
    approvals.all.filter(({ applicant }) => applicant === manager),
  ].map(({ length }) => length > 10);
  expect(counts).toEqual([true, true, true]);
});
