/*
 * Drives the college area as two users and checks course search, enrolment, learning time, cloud
 * score and favourites. The tests hold the same course objects as the server, so they can set a
 * quota or an enrolment directly and then ask the routes what has become of it. Courses are picked
 * by their properties, since changes stay in the shared world between tests. Learning runs on fake
 * timers, which are taken off after each test.
 */
import { DEFAULT_API } from '@/core/api';
import type {
  CollegePageReply,
  CourseDetailRecord,
  CourseRecord,
  CourseUserSummary,
  LearningRecord,
} from '@/services/collegeRecords';
import { answersOf } from '../answersOf';
import { cloudScoresOf } from '../world/cloudScore';
import { type Course, courses, enrolmentOf, takesEnrolment } from '../world/courses';
import { courseKinds } from '../world/courseTopics';
import type { Account } from '../world/people';
import { World } from '../world/world';
import { collegeArea } from './college';

const world = new World();
const [agent, colleague] = ['luyuan', 'jiangxin'].map((name) => world.account(name)!);
const answer = answersOf(world, collegeArea);
const { all } = courses(world);

/**
 * Pages hold 10 rows, so tests that look at `total` count beyond the page they receive.
 */
const page = (data: object = {}, user = agent) =>
  answer<CollegePageReply<CourseRecord>>(DEFAULT_API.POST_COURSE_PAGE, {
    user,
    body: { data, pageIndex: 1, pageSize: 10 },
  });
const detail = ({ id }: Course, user = agent) =>
  answer<CourseDetailRecord>(DEFAULT_API.GET_COURSE_DETAIL, { user, query: { id } });
const enrol = ({ id }: Course, user = agent) => answer(DEFAULT_API.POST_SIGNUP_ADD, { user, body: { courseId: id } });
const cancel = ({ id }: Course, user = agent) => answer(DEFAULT_API.POST_SIGNUP_CANCEL, { user, query: { id } });
/**
 * The duration is `unknown` so that the same helper can send values the server must refuse.
 */
const learn = ({ id }: Course, learnDuration: unknown, user = agent) =>
  answer(DEFAULT_API.POST_BROWSE_ADD, { user, body: { courseId: id, learnDuration } });
afterEach(() => jest.useRealTimers());

/** Learns for so many seconds, and reports them. */
const study = (course: Course, seconds: number) => {
  // The clock moves by the span that is reported, which needs fake timers to be on already.
  jest.advanceTimersByTime(seconds * 1000);
  learn(course, seconds);
};
const learned = (path: string, data: object = {}, user = agent) =>
  answer<CollegePageReply<LearningRecord>>(path, { user, body: { data, pageIndex: 1, size: 100 } }).records;
const summary = (user: Account) => answer<CourseUserSummary>(DEFAULT_API.GET_USER_INFO_BUCOURSE, { user });

/** A course that is open to both. */
const openCourse = (fits: (course: Course) => boolean) =>
  all.find(
    (course) =>
      takesEnrolment(course) && fits(course) && [agent, colleague].every((user) => enrolmentOf(course, user) === 1),
  )!;

test('courses of every kind fill more than a page, and are found by city, role, price and name', () => {
  // Filters passed in come last and may replace the shelf status or the city.
  const ofCity = (data: object = {}) => page({ shelfStatus: 2, cityCodeList: ['320500'], ...data });
  // Category ids count from 1 in the order of `courseKinds`, hence the index plus one.
  for (const index of courseKinds.keys()) {
    expect(ofCity({ courseCategoryId: String(index + 1) }).total).toBeGreaterThan(10);
  }
  // The one course with this name is hidden by the city filter. An empty `cityCodeList` asks for
  // no city in particular, so it is found then.
  expect(ofCity({ courseName: '无锡' }).total).toBe(0);
  expect(page({ courseName: '无锡', cityCodeList: '' }).total).toBe(1);
  const { total } = ofCity();
  // Type 1 is free and 2 is paid; together they must cover each course once.
  expect(ofCity({ expenseType: 1 }).total + ofCity({ expenseType: 2 }).total).toBe(total);
  expect(ofCity({ roles: '140' }).records.map(({ courseName }) => courseName)).toContain('新房报备与带看规则');
  expect(ofCity({ roles: '140' }).total).toBeLessThan(total);
});

test('whoever takes the last place makes the course full for all, and frees it again', () => {
  const course = openCourse(({ price }) => !price);
  // Leaves exactly one place: with 7 enrolled the quota becomes 8.
  course.quota = course.enrolled.size + 1;
  const before = detail(course).enrollNumber!;
  enrol(course);
  // The course is full now, yet its new member sees 2 (enrolled) while the colleague sees 3
  // (full).
  expect(detail(course)).toMatchObject({ enrollStatus: 2, enrollNumber: before + 1 });
  expect(detail(course, colleague).enrollStatus).toBe(3);
  // The agent's own enrolment is reported ahead of the full course, so the two users get different
  // messages.
  expect(() => enrol(course)).toThrow('您已报名该课程');
  expect(() => enrol(course, colleague)).toThrow('名额已满');
  cancel(course);
  expect(detail(course, colleague).enrollStatus).toBe(1);
});

test('nobody gets into a course that is over, or out of one that he has paid for', () => {
  const led = all.filter(takesEnrolment);
  // ISO dates compare correctly as text. The default '9' sorts after today's date, so a course
  // without a start is not taken for an expired one.
  const expired = led.find(({ startsOn = '9' }) => startsOn < new Date(world.today).toISOString().slice(0, 10))!;
  const withdrawn = led.find(({ isWithdrawn }) => isWithdrawn)!;
  for (const course of [expired, withdrawn]) {
    expect(() => enrol(course)).toThrow('课程已过期');
    // Writes the enrolment past the refusal above, to show that a course that is over reads 4 even
    // for someone enrolled.
    course.enrolled.set(agent.id, 0);
    expect(detail(course).enrollStatus).toBe(4);
  }

  const paid = openCourse(({ price }) => Boolean(price));
  enrol(paid);
  expect(() => cancel(paid)).toThrow('付费课程不支持取消报名');
  expect(() => enrol(all.find(({ kind }) => kind === '每日一课')!)).toThrow('该课程无需报名');
});

test('learning time becomes progress, hours and a finished course, for the one who has learned', () => {
  jest.useFakeTimers();
  // Neither user may have learned it before, or the progress and views below would not start from
  // nothing.
  const course = all.find(
    (each) => each.duration === 3 && !each.learned.has(agent.id) && !each.learned.has(colleague.id),
  )!;
  const progress = (user = agent) =>
    learned(DEFAULT_API.POST_BROWSE_LISTBYPAGE, {}, user).find(({ courseId }) => courseId === course.id)
      ?.learnPercentage;
  const views = detail(course).browseCount!;
  const hours = summary(agent).learnDurationSum!;

  // A report of 0 seconds opens the course: it counts one view and puts it on the agent's list at
  // 0 percent, while the colleague's list stays without it.
  learn(course, 0);
  expect([detail(course).browseCount, progress(), progress(colleague)]).toEqual([views + 1, 0, undefined]);
  study(course, 63.5);
  // The duration of 3 is in minutes: 63.5 of 180 seconds is 35.3 percent, shown as 35. The later
  // report adds no view.
  expect([detail(course).browseCount, progress()]).toEqual([views + 1, 35]);
  study(course, 720);
  // 783.5 seconds are far more than the course lasts, but progress stops at 100.
  expect(progress()).toBe(100);
  // 783.5 / 3600 is about 0.22 hours, so time beyond the course's length still counts towards the
  // sum.
  expect(summary(agent).learnDurationSum).toBeCloseTo(hours + 0.22, 1);
  const finished = learned(DEFAULT_API.POST_BROWSE_LISTBYPAGE, { learnState: 2 });
  // The list is sorted with the latest first, so the course just studied leads it.
  expect(finished[0].courseId).toBe(course.id);

  for (const seconds of [-5, 'long', 1e9]) expect(() => learn(course, seconds)).toThrow('学习时长无效');
});

test('an hour of learning adds to the cloud score, and to its change since a month ago', () => {
  jest.useFakeTimers();
  const score = () => {
    // Defaults let a missing score end in an empty list.
    const { dimensions = [] } = cloudScoresOf(world, agent.posts[0].region).get(agent.id) ?? {};
    return dimensions.flatMap(({ items }) => items).find(({ name }) => name === 'pqCollegeScore')!;
  };
  const before = score();
  learn(all[0], 0);
  study(all[0], 3600);
  // The hour adds 3 points to the present score and none to that of a month ago, so the change
  // grows by the same 3.
  expect(score()).toMatchObject({ score: before.score + 3, change: before.change! + 3 });
});

test('a favourite has an id of its own, by which only its owner takes it away', () => {
  const course = all.find(({ favourites }) => !favourites.has(agent.id))!;
  const count = summary(agent).favoritesCount!;
  answer(DEFAULT_API.POST_FAVORITES_ADD, { user: agent, body: { courseId: course.id } });
  const { favouriteId, isFavourite } = detail(course);
  expect(isFavourite).toBe(true);
  // The list must give the favourite's id, not the course's, since removal goes by that id.
  expect(learned(DEFAULT_API.POST_FAVORITES_PAGE)[0]).toMatchObject({ id: favouriteId, courseId: course.id });
  const remove = (user: Account) => answer(DEFAULT_API.POST_FAVORITES_CANCEL, { user, query: { id: favouriteId } });
  // To the colleague the agent's favourite does not exist, and the refused attempt leaves it in
  // place for its owner.
  expect(() => remove(colleague)).toThrow('收藏不存在');
  remove(agent);
  expect(summary(agent).favoritesCount).toBe(count);
});
