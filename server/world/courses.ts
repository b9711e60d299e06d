import dayjs from 'dayjs';
import { fail } from '../area';
import { courseKinds, courseTopics, lecturers } from './courseTopics';
import { pdfFile } from './pdf';
import type { Account } from './people';
import { seeded } from './random';
import { recordsOf } from './recordsOf';
import { regionOf, regions } from './regions';
import type { World } from './world';

/** What somebody has learned of a course. */
interface Learning {
  /** When he last opened it. */
  at: number;
  views: number;
  /** Each time that the film has run for him, and for how long. */
  times: { at: number; seconds: number }[];
}

/** In seconds, until a time. */
const learnedFor = ({ learned }: Course, { id }: Account, until = Infinity) =>
  (learned.get(id)?.times ?? []).reduce((sum, { at, seconds }) => sum + (at <= until ? seconds : 0), 0);

export interface CoursePaper {
  name: string;
  fileId: string;
}

interface Lesson {
  title: string;
  /** Nothing yet, where it is still to come. */
  text?: string;
  filmId?: string;
  papers: CoursePaper[];
}

export interface Course {
  id: string;
  kind: (typeof courseKinds)[number];
  name: string;
  lecturer: { name: string; position: string; description: string };
  /** Place among the topics and among the kinds, by which its pictures are drawn. */
  picture: string;
  hasPoster: boolean;
  /** On the banners of the college. */
  isPromoted: boolean;
  isWithdrawn: boolean;
  /** Of the city where it is held; other courses are for all. */
  cityCode?: string;
  /** The numbers of the roles that it is for. */
  roles: string[];
  filmId?: string;
  /** In minutes. */
  duration: number;
  /** In yuan; without one it is free. */
  price?: number;
  /** YYYY-MM-DD; others begin at any time. */
  startsOn?: string;
  quota?: number;
  intro: string[];
  text: [title: string, text: string][];
  lessons: Lesson[];
  papers: CoursePaper[];
  /** How often it was opened before anybody kept count of who did. */
  earlierViews: number;
  /** By the ids of the people. */
  learned: Map<string, Learning>;
  favourites: Map<string, { id: string; at: number }>;
  enrolled: Map<string, number>;
}

export const takesEnrolment = ({ kind }: Pick<Course, 'kind'>) => kind !== '课程' && kind !== '每日一课';

const hasStarted = ({ startsOn }: Course) => Boolean(startsOn) && dayjs(startsOn).isBefore(dayjs(), 'day');
const isFull = ({ quota, enrolled }: Course) => quota !== undefined && enrolled.size >= quota;

const OPEN = 1;
const ENROLLED = 2;
const FULL = 3;
const EXPIRED = 4;

/** Whether somebody may enrol; once a course is over that is all there is to say about it. */
export function enrolmentOf(course: Course, { id }: Account): 1 | 2 | 3 | 4 {
  if (course.isWithdrawn || hasStarted(course)) return EXPIRED;
  if (course.enrolled.has(id)) return ENROLLED;
  return isFull(course) ? FULL : OPEN;
}

const refusals = { [ENROLLED]: '您已报名该课程', [FULL]: '名额已满，停止报名', [EXPIRED]: '课程已过期，无法报名' };

/** In percent of the time that the course is meant to take. */
export const progressOf = (course: Course, user: Account) =>
  Math.min(100, Math.floor((learnedFor(course, user) / (course.duration * 60)) * 100));

const LONGEST = 24 * 60 * 60;

class Courses {
  /** Nobody learns for longer than time has passed since he began, though reports that got lost come together. */
  private readonly countedUntil = new Map<string, number>();

  constructor(readonly all: Course[]) {}

  get = (id: unknown) => this.all.find((course) => course.id === id) ?? fail('课程不存在');

  enrol(course: Course, user: Account) {
    if (!takesEnrolment(course)) fail('该课程无需报名');
    const state = enrolmentOf(course, user);
    if (state !== OPEN) fail(refusals[state]);
    course.enrolled.set(user.id, Date.now());
  }

  cancelEnrolment(course: Course, user: Account) {
    if (enrolmentOf(course, user) !== ENROLLED) fail('您未报名该课程');
    if (course.price) fail('付费课程不支持取消报名');
    course.enrolled.delete(user.id);
  }

  /** Without any seconds he has only opened it. */
  learn(course: Course, user: Account, sent: unknown) {
    const reported = Number(sent);
    if (!(reported >= 0 && reported <= LONGEST)) fail('学习时长无效');
    const at = Date.now();
    const from = Math.max(this.countedUntil.get(user.id) ?? at, at - LONGEST * 1000);
    const seconds = Math.min(reported, (at - from) / 1000);
    this.countedUntil.set(user.id, from + seconds * 1000);
    const before = course.learned.get(user.id) ?? { views: 0, times: [] };
    course.learned.set(user.id, {
      at,
      views: before.views + (reported ? 0 : 1),
      times: seconds ? [...before.times, { at, seconds }] : before.times,
    });
  }

  /** In hours, of all courses until a time. */
  hoursOf = (user: Account, until?: number) =>
    this.all.reduce((sum, course) => sum + learnedFor(course, user, until), 0) / 3600;

  mark(course: Course, user: Account) {
    if (course.favourites.has(user.id)) fail('您已收藏该课程');
    course.favourites.set(user.id, { id: `${course.id}${user.userCode}`, at: Date.now() });
  }

  unmark(favouriteId: unknown, user: Account) {
    const course = this.all.find(({ favourites }) => favourites.get(user.id)?.id === favouriteId) ?? fail('收藏不存在');
    course.favourites.delete(user.id);
  }
}

const AGENT = '040';
const MANAGER = '020';
const OWNER = '030';
const EVERYBODY = [AGENT, MANAGER, OWNER];
/** To whom the topics matter that are not for everybody. */
const ownRoles: Record<string, string[] | undefined> = {
  门店: [MANAGER, OWNER],
  新房: [AGENT, '110', '120', '140'],
  贷款: [AGENT, MANAGER, '230'],
  税费: [AGENT, MANAGER, '230'],
};

const promoted = [
  '金牌带看公开课：让客户主动约复看',
  '税费计算公开课：二十道练习题',
  '短视频拍摄训练营',
  '无锡门店管理训练营',
];

const prices = [199, 99, 299, 399];
const DAY = 24 * 60 * 60 * 1000;

function createCourse(world: World, kindIndex: number, topicIndex: number, papers: CoursePaper[]): Course {
  const kind = courseKinds[kindIndex];
  const { word, lecturer, titles, intro, points, hasFilm } = courseTopics[topicIndex];
  const filmId = hasFilm ? `lesson-${topicIndex}` : undefined;
  const isLed = takesEnrolment({ kind });
  const isDaily = kind === '每日一课';
  /** A film that needs no more words, and a lesson that consists of its papers. */
  const isBare = isDaily && word === '短视频';
  const isPaperOnly = kind === '公开课' && word === '产权';
  const startsIn = word === '客户' ? -20 : 3 + 2 * topicIndex;
  const hasOwnFilm = kind !== '训练营' && kind !== '专栏';

  return {
    id: String(2001 + kindIndex * 100 + topicIndex),
    kind,
    name: titles[kindIndex],
    lecturer: { name: lecturer, ...lecturers[lecturer] },
    picture: `${topicIndex}-${kindIndex}`,
    hasPoster: topicIndex % 6 !== 5,
    isPromoted: promoted.includes(titles[kindIndex]),
    isWithdrawn: word === '旧版',
    cityCode: titles[kindIndex].startsWith('无锡') ? regions[1].cityCode : undefined,
    roles: ownRoles[word] ?? EVERYBODY,
    filmId: hasOwnFilm ? filmId : undefined,
    duration: hasOwnFilm && filmId ? 3 : 8 + 2 * points.length * (isLed ? 5 : 1),
    price: isLed && topicIndex % 4 === 1 ? prices[(topicIndex + kindIndex) % prices.length] : undefined,
    startsOn: isLed && topicIndex % 5 !== 3 ? dayjs(world.today + startsIn * DAY).format('YYYY-MM-DD') : undefined,
    intro: isBare || isPaperOnly ? [] : [intro, ...points.map(([title]) => title)],
    text: isBare || isPaperOnly || kind === '公开课' || kind === '训练营' ? [] : points,
    lessons:
      !isLed || isPaperOnly
        ? []
        : [
            ...points.map(([title, text], index) => ({
              title,
              text,
              filmId: index ? undefined : filmId,
              papers: index === 1 ? papers : [],
            })),
            { title: '结业答疑', papers: [] },
          ],
    papers: !isDaily && (isPaperOnly || topicIndex % 2 === 0) ? papers : [],
    earlierViews: kind === '课程' && word === '产权' ? 12_380 : 0,
    learned: new Map(),
    favourites: new Map(),
    enrolled: new Map(),
  };
}

/** What everybody has done with the course before today. */
function letLearn(world: World, course: Course) {
  const people = world.staff.filter(({ posts: [{ region }] }) =>
    [undefined, regionOf(region).cityCode].includes(course.cityCode),
  );
  for (const person of people) {
    const drawn = seeded(Number(course.id) * 7919 + Number(person.userCode));
    const at = world.today - drawn.int(1, 60 * 24) * (DAY / 24);
    const [hasMarked, hasEnrolled] = [drawn.chance(0.1), drawn.chance(0.18)];
    if (drawn.chance(0.2) || hasMarked || hasEnrolled) {
      const minutes = drawn.pick([0, 0.5, 1, 1, 1.2]) * course.duration;
      const views = drawn.int(1, 5);
      const times = [{ at: at - drawn.int(0, 300) * DAY, seconds: Math.round(minutes * 60) }];
      course.learned.set(person.id, { at, views, times });
    }
    if (hasMarked) course.favourites.set(person.id, { id: `${course.id}${person.userCode}`, at });
    if (hasEnrolled && takesEnrolment(course)) course.enrolled.set(person.id, at);
  }
}

/** Some courses have places for so many more. */
const free: Record<string, number | undefined> = { 带看: 1, 房源: 0, 税费: 12, 短视频: 25, 租赁: 40 };

function seedCourses(world: World) {
  const all = courseTopics.flatMap(({ word, titles, intro, points }, topic) => {
    const paperOf = (name: string, lines: string[]) => ({ name, fileId: world.upload(pdfFile(name, lines)) });
    const papers = [
      paperOf(`${word}要点清单`, [intro, ...points.flatMap(([title, text]) => [title, `· ${text}`])]),
      paperOf(
        `${word}课后练习`,
        points.map(([title], index) => `${index + 1}. ${title}。结合最近的一位客户，写下您的做法和结果。`),
      ),
    ];
    return titles.map((_, kind) => createCourse(world, kind, topic, papers));
  });
  for (const course of all) {
    letLearn(world, course);
    const places = free[courseTopics[Number(course.picture.split('-')[0])].word];
    if (takesEnrolment(course) && places !== undefined) course.quota = course.enrolled.size + places;
  }
  return new Courses(all);
}

export const courses = recordsOf(seedCourses);
