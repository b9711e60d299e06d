/*
 * Checks who may decide, hand on and read an approval, and what a decision does to the house, the
 * messages and the timeline. One seeded world serves all tests, so they run in order and leave
 * their tasks, posts and staff changes to those after them. Most open a request for a tag on the
 * same house and then act as different people. Acting goes through `takePost`, which sets the post
 * somebody works in before the call is made.
 */
import { detailHead, progressOf, taskRow } from '../areas/approvalRows';
import { askedBy, canDecide, hasReached } from './approvals';
import { houseTags } from './houseApprovals';
import { takePost } from './people';
import { World } from './world';

const world = new World();
const { approvals } = world;
const person = (loginName: string) => world.account(loginName)!;
const [agent, colleague, manager, owner, stranger, auditor] = [
  'luyuan',
  'xujianing',
  'zhoumin',
  'shenguoping',
  'jiangxin',
  'xionghui',
].map(person);
const [house] = world.housesOf('trade');
const pass = { passed: true };

/**
 * Clears the tags first, so that finding `[2]` afterwards proves that this very task passed.
 * Without `steps` the approval gets its usual deciders.
 */
const askForTag = (steps?: Parameters<typeof approvals.open>[1]['steps'], applicant = agent) => {
  house.tags = [];
  const asked = { ...askedBy(takePost(applicant)), steps };
  return approvals.open(houseTags, { ...asked, type: 25, about: { house, tags: [2] }, content: '标签' });
};

test('the leaders of the store decide, the first of them for all, and once', () => {
  const task = askForTag();
  for (const other of [agent, colleague, stranger]) {
    expect(() => approvals.decide(task, takePost(other), pass)).toThrow('暂无权限');
  }
  expect(taskRow(task, takePost(owner))).toMatchObject({ canExamine: true, statusValue: '待审核' });

  approvals.decide(task, takePost(manager), pass);
  expect(house.tags).toEqual([2]);
  // The owner could have decided, so she hears that it is done, not that she lacks the right as
  // the others above do.
  expect(() => approvals.decide(task, takePost(owner), { passed: false })).toThrow('该审批已被处理');
  expect(taskRow(task, takePost(owner))).toMatchObject({ canExamine: false, statusValue: '审核通过' });
  // Entry 0 is the request itself. Of the two leaders in entry 1 only one carries an answer.
  expect(progressOf(task, { world, origin: '' })[1].userList?.map(({ approval }) => approval)).toEqual([null, 1]);
});

test('what waits for a manager stays hers while she works in another post, and is decided in her own', () => {
  const task = askForTag();
  // She now works in her second post, which must not make `leaveNoneAlone` treat her as absent.
  takePost(manager, manager.posts[1]);
  approvals.leaveNoneAlone();
  expect(approvals.usersOf(task, task.steps[0])).toContain(manager);
  // Each call switches her post right before the check, so the same person gets two answers.
  expect(manager.posts.map((post) => canDecide(task, takePost(manager, post)))).toEqual([true, false]);
});

test('who leads a store in a further post answers there, also alone, and keeps what he has handed on', () => {
  const asker = person('gaozixuan');
  // A function, because the post has to be taken anew each time; other calls in this test switch
  // it.
  const leader = () => takePost(agent, agent.posts[2]);
  const [decided, handedOn, waiting] = [1, 2, 3].map(() => askForTag(undefined, asker));
  approvals.decide(decided, takePost(person('tangwei')), pass);
  expect(() => approvals.decide(decided, leader(), pass)).toThrow('该审批已被处理');
  approvals.handOn(handedOn, leader(), [stranger]);
  expect(approvals.read(handedOn.id, leader())).toBe(handedOn);

  // Takes away the two other leaders, so that the waiting task is left to the agent alone. They
  // stay gone for the tests below.
  for (const name of ['tangwei', 'caominghui']) Object.assign(person(name), { employment: 'gone' });
  takePost(agent);
  approvals.leaveNoneAlone();
  // The order counts: the first check is made in the usual post, the second after switching to the
  // one that leads the store.
  expect([canDecide(waiting, takePost(agent)), canDecide(waiting, leader())]).toEqual([false, true]);
  expect(() => approvals.read(decided.id, takePost(agent))).toThrow('审批不存在');
});

test('what somebody asks about a house of his store is decided there, whatever post he works in', () => {
  const own = world.housesOf('trade').find(({ storeId }) => storeId === 'store-1')!;
  const about = { house: own, tags: [2] };
  const tasks = agent.posts.map((post) =>
    approvals.open(houseTags, { ...askedBy(takePost(agent, post)), type: 25, about, content: '标签' }),
  );
  // One task is opened per post; the set shrinks to one entry only if all went to the same store.
  expect(new Set(tasks.map(({ storeId }) => storeId))).toEqual(new Set(['store-1']));
});

test('nobody approves what he asks for himself', () => {
  const task = askForTag(undefined, manager);
  expect(() => approvals.decide(task, takePost(manager), pass)).toThrow('暂无权限');
  approvals.decide(task, takePost(owner), pass);
});

test('steps come one after another; copies go out once the last approval is there', () => {
  // Three kinds of step: named people, a role at the office, and copies that ask for no answer.
  const task = askForTag([[manager], { roles: ['PG'], at: 'office' }, { copyTo: [colleague] }]);
  expect(() => approvals.decide(task, takePost(auditor), pass)).toThrow('暂无权限');
  approvals.decide(task, takePost(manager), pass);
  // One approval of two changes nothing yet, neither the tags nor who has been reached.
  expect([house.tags, hasReached(task, takePost(colleague))]).toEqual([[], false]);
  approvals.decide(task, takePost(auditor), pass);
  expect([house.tags, hasReached(task, takePost(colleague))]).toEqual([[2], true]);
  expect(progressOf(task, { world, origin: '' }).map(({ taskType, status }) => [taskType, status])).toEqual([
    ['BEGIN_USER', 2],
    ['APPROVAL', 2],
    ['APPROVAL', 2],
    ['CC', 2],
  ]);
});

test('the applicant reads in his messages how it ended, and not before', () => {
  const newest = () => world.messages(agent.id)[0];
  const before = newest();
  const task = askForTag([[manager], [owner]]);
  approvals.decide(task, takePost(manager), pass);
  // Compares the object itself: no newer message may have arrived after the first step.
  expect(newest()).toBe(before);
  approvals.decide(task, takePost(owner), { passed: false, reason: '照片不清' });
  const content = `您提交的“标签”被驳回，原因：照片不清。房源编号：${house.code}`;
  expect(newest()).toMatchObject({ content, house, isRead: false });
});

test('a rejection ends the task, changes nothing, and its reason leads the log', () => {
  const task = askForTag([[manager], [owner]]);
  approvals.decide(task, takePost(manager), { passed: false, reason: '未满五年', pictures: ['/img/1'] });
  expect(house.tags).toEqual([]);
  // The second step was never opened, so the owner has no right here, unlike someone whose own
  // step was already decided.
  expect(() => approvals.decide(task, takePost(owner), pass)).toThrow('暂无权限');
  const { statusValue, nodeList } = detailHead(task, takePost(agent));
  expect(statusValue).toBe('审核驳回');
  // The log runs from the newest entry to the request, which is why the rejection stands at index
  // 0.
  expect(nodeList.map(({ content, reason }) => [content, reason])).toEqual([
    ['审核驳回', '未满五年'],
    ['发起申请', ''],
  ]);
  expect(nodeList[0].reasonMap.imageArray).toEqual(['/img/1']);
});

test('a task is told to nobody but those it concerns', () => {
  const { id } = askForTag();
  expect(approvals.read(id, takePost(agent)).id).toBe(id);
  // The colleague is told that there is no such task, which does not give away that it exists.
  expect(() => approvals.read(id, takePost(colleague))).toThrow('审批不存在');
});

test('what somebody is asked for shows every shape of the timeline', () => {
  // Reads the seeded tasks along with those of earlier tests. Each row is type, status, number of
  // people and number of answers.
  const steps = approvals.all
    .filter((task) => hasReached(task, takePost(manager)))
    .flatMap((task) => progressOf(task, { world, origin: '' }))
    .map(({ taskType, status, userList = [] }) => [
      taskType,
      status,
      userList.length,
      userList.filter(({ approval }) => approval !== null).length,
    ]);
  // Other rows may occur, in any order. Three people with one answer fits the seeded step for
  // several leaders, and two people with none the one finished without a decider.
  expect(steps).toEqual(
    expect.arrayContaining([
      ['APPROVAL', 3, 2, 0],
      ['APPROVAL', 2, 3, 1],
      ['APPROVAL', 2, 2, 0],
      ['CC', 2, 7, 0],
    ]),
  );
});

test('only who holds the waiting step hands it on; it then waits for the others, and stays in his list', () => {
  const task = askForTag();
  expect(() => approvals.handOn(task, takePost(colleague), [stranger])).toThrow('暂无权限');
  expect(() => approvals.handOn(task, takePost(manager), [agent])).toThrow('申请人不能审批自己的申请');
  expect(() => approvals.handOn(task, takePost(manager), [])).toThrow('请选择审批人');

  approvals.handOn(task, takePost(manager), [stranger]);
  // Having handed it on, she counts as done with it, and yet the next line shows that she can
  // still read it.
  expect(() => approvals.decide(task, takePost(manager), pass)).toThrow('该审批已被处理');
  expect(approvals.read(task.id, takePost(manager))).toBe(task);
  approvals.decide(task, takePost(stranger), { passed: false, reason: '未满五年' });
  expect(detailHead(task, takePost(agent)).nodeList[0].reason).toBe('未满五年');
});
