import type { CourseRecord, LearningRecord } from '@/services/collegeRecords';

const TRAINING_CAMP = '训练营';
/** The kinds that people enrol in, each begins on a day. */
const ledKinds = ['公开课', TRAINING_CAMP, '专栏'];
const lessonKinds = ['课程', '每日一课'];

/** A kind without a name, or with one that is new, takes enrolment like an open class. */
export const takesEnrolment = (kind?: string) => !lessonKinds.includes(kind ?? '');

export const kindOf = ({ categoryName, courseCategoryName }: LearningRecord) =>
  categoryName || courseCategoryName || undefined;

const FULL = 3;
const EXPIRED = 4;
const PAID = 2;
const AT_ANY_TIME = 1;

export const isOver = ({ enrollStatus }: Pick<CourseRecord, 'enrollStatus'>) =>
  enrollStatus === FULL || enrollStatus === EXPIRED;
export const isExpired = ({ enrollStatus }: Pick<CourseRecord, 'enrollStatus'>) => enrollStatus === EXPIRED;
export const isWithdrawn = ({ shelfStatus }: Pick<CourseRecord, 'shelfStatus'>) => shelfStatus === 1;
export const isFilm = ({ courseMediaType }: Pick<CourseRecord, 'courseMediaType'>) => courseMediaType === 2;
export const isPaid = ({ expenseType }: Pick<CourseRecord, 'expenseType'>) => expenseType === PAID;

/** On the button that enrols. */
export const enrolTexts: Record<number, string | undefined> = { 2: '已报名', 3: '名额已满', 4: '已过期' };

export const viewsText = ({ browseCount, browseCountUnit }: CourseRecord) =>
  `${browseCount ?? 0}${browseCountUnit ?? ''}次浏览`;

/** Empty for what costs nothing. */
export const priceText = (course: Pick<CourseRecord, 'expenseType' | 'price'>) =>
  isPaid(course) && (course.price ?? '') !== '' ? `¥${course.price}` : '';

/** Such as "顾明哲 |  高级培训讲师". */
export const lecturerText = ({ lecturerName, lecturerPosition }: CourseRecord, noPosition = '暂无职位') =>
  `${lecturerName?.slice(0, 10) || '暂无姓名'} |  ${lecturerPosition || noPosition}`;

export function placesText({ enrollNumber, isLimitQuota, limitQuota }: CourseRecord) {
  const enrolled = enrollNumber === undefined || enrollNumber === null ? '' : `${enrollNumber}人已报名`;
  const places = isLimitQuota ? limitQuota && `(${limitQuota}人)` : '(不限名额)';
  return enrolled + (places || '');
}

const startWord = (kind?: string) => (kind === TRAINING_CAMP ? '开营' : '开课');

const withoutZero = (field = '') => field.replace(/^0(?=\d)/, '');

/** "3月5日" */
function dayText(date: string) {
  const [, month, day] = date.split('-');
  return `${withoutZero(month)}月${withoutZero(day)}日`;
}

type Start = Pick<CourseRecord, 'enrollStatus' | 'courseStartTimeType' | 'courseStartTime'>;

/** When a course begins, in lists; with its year on its own page. */
export function startText(course: Start, kind?: string, hasYear = false) {
  if (isExpired(course)) return '时间已过期';
  if (course.courseStartTimeType === AT_ANY_TIME) return '不限时间';
  const { courseStartTime: date } = course;
  return date ? `${hasYear ? `${date.split('-')[0]}年` : ''}${dayText(date)}${startWord(kind)}` : '';
}

/** "03月05开课", as short as a card needs it. */
export function cardStartText(course: CourseRecord, kind?: string) {
  if (isExpired(course)) return '时间已过期';
  const { courseStartTimeType, courseStartTime, courseStartTimeTypeDesc = '' } = course;
  if (courseStartTimeType !== 2) return courseStartTimeTypeDesc;
  const [, month, day] = courseStartTime?.split('-') ?? [];
  return day ? `${month}月${day}${startWord(kind)}` : '';
}

/** Beside the button that enrols: "开营时间：3月5日". */
export function enrolmentTimeText(course: Start, kind?: string) {
  const { courseStartTimeType, courseStartTime } = course;
  const time = () => {
    if (isOver(course)) return '已结束';
    if (courseStartTimeType === AT_ANY_TIME) return '不限时间';
    return courseStartTime ? dayText(courseStartTime) : '';
  };
  return `${startWord(kind)}时间：${time()}`;
}

/** What stands at the foot of a course that somebody has learned. */
export function learningFacts(record: LearningRecord) {
  const kind = kindOf(record) ?? '';
  const { type, learnPercentage = 0, courseStartTimeType, courseStartTime } = record;
  if (lessonKinds.includes(kind)) return { progress: type === '视频' && learnPercentage > 0 ? learnPercentage : 0 };
  if (!ledKinds.includes(kind)) return {};
  const start = isExpired(record) ? '日期已过期' : courseStartTime && `${courseStartTime}${startWord(kind)}`;
  return { price: priceText(record), start: courseStartTimeType === AT_ANY_TIME ? '' : (start ?? '') };
}
