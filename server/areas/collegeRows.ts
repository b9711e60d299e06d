/*
 * Turns a course of the world into the records the college sends: a row of the catalogue, the full
 * detail, and an entry in a user's learning lists. `factsOf` holds what these share, and the
 * detail is a catalogue row with more added, so a change there shows in all three. Each is built
 * for one caller, since enrolment, favourite and progress depend on the user and file addresses on
 * the origin.
 */
import type {
  CourseAttachment,
  CourseClassItem,
  CourseDetailRecord,
  CourseFacts,
  CourseRecord,
  LearningRecord,
} from '@/services/collegeRecords';
import type { Call } from '../area';
import { fileAt } from '../fileAddress';
import { type Course, type CoursePaper, enrolmentOf, progressOf, takesEnrolment } from '../world/courses';

type Asked = Pick<Call, 'user' | 'origin'>;

/**
 * Stands in the order of the enrolment states 1 to 4, so state 3 reads the text at index 2.
 */
const stateTexts = ['立即报名', '已报名', '名额已满', '已过期'];
/** From so many on, views are told in 万. */
const MANY = 10_000;

function viewsOf({ learned, earlierViews }: Course) {
  // Sums the views of each learner on top of the count the course began with.
  const views = [...learned.values()].reduce((sum, one) => sum + one.views, earlierViews);
  // Cuts to one decimal without rounding up: 9,999 stays as it is, 12,345 becomes 1.2 and 19,999
  // becomes 1.9.
  return views < MANY
    ? { browseCount: views, browseCountUnit: '' }
    : { browseCount: Math.floor(views / (MANY / 10)) / 10, browseCountUnit: '万' };
}

/**
 * Codes must agree with the filters of the catalogue: 1 is withdrawn or free, 2 on the shelf or
 * paid. A price of 0 counts as free.
 */
const factsOf = (course: Course, { user, origin }: Asked): CourseFacts => ({
  courseName: course.name,
  coverUrl: fileAt({ origin }, `course-${course.picture}`),
  lecturerName: course.lecturer.name,
  lecturerPosition: course.lecturer.position,
  shelfStatus: course.isWithdrawn ? 1 : 2,
  expenseType: course.price ? 2 : 1,
  price: course.price,
  enrollStatus: enrolmentOf(course, user),
  courseStartTimeType: course.startsOn ? 2 : 1,
  courseStartTime: course.startsOn,
});

/**
 * A course without lessons gives no class number instead of 0, while an enrolment count of 0 is
 * kept. A quota of 0 is still a limit, as only undefined means none.
 */
export const courseRow = (course: Course, call: Asked): CourseRecord => ({
  ...factsOf(course, call),
  id: course.id,
  courseCategoryName: course.kind,
  courseMediaType: course.filmId ? 2 : 1,
  courseMediaTypeDesc: course.filmId ? '视频' : '图文',
  ...viewsOf(course),
  enrollStatusDesc: stateTexts[enrolmentOf(course, call.user) - 1],
  courseStartTimeTypeDesc: course.startsOn ? undefined : '随报随学',
  classNumber: course.lessons.length || undefined,
  enrollNumber: takesEnrolment(course) ? course.enrolled.size : undefined,
  isLimitQuota: course.quota !== undefined,
  limitQuota: course.quota,
});

/** A paper's address ends in the name of its file, by which phones save it. */
const paperRow =
  ({ origin }: Asked) =>
  ({ name, fileId }: CoursePaper): CourseAttachment => ({
    attachmentName: name,
    attachmentUrl: `${fileAt({ origin }, fileId)}/${name}.pdf`,
  });

const paragraph = (text: string) => `<p>${text}</p>`;

/**
 * The first text is the introduction and the rest become the list. An empty array gives undefined,
 * for which the detail puts an empty string.
 */
const introOf = ([intro, ...points]: string[]) =>
  intro && `${paragraph(intro)}<h3>您将学到</h3><ul>${points.map((point) => `<li>${point}</li>`).join('')}</ul>`;

/**
 * The picture follows the text and is left out when there is none, so a course without text has
 * empty content.
 */
const textOf = ({ text, picture }: Course, { origin }: Asked) =>
  text.map(([title, each]) => `<h3>${title}</h3>${paragraph(each)}`).join('') +
  (text.length ? `<img src="${origin}/img/course-${picture}?x-oss-process=style/asmall">` : '');

export const courseDetail = (course: Course, call: Asked): CourseDetailRecord => {
  // Undefined unless this user has marked the course; its id goes along because removing the
  // favourite needs it.
  const favourite = course.favourites.get(call.user.id);
  // Lessons are numbered from 1 in their stored order, and a lesson without text gets no empty
  // paragraph.
  return {
    ...courseRow(course, call),
    lecturerDescription: course.lecturer.description,
    courseDescription: introOf(course.intro) ?? '',
    courseContent: textOf(course, call),
    courseClassList: course.lessons.map(
      ({ title, text, filmId, papers }, index): CourseClassItem => ({
        classSort: index + 1,
        classTitle: title,
        classContent: text && paragraph(text),
        classAttachment: papers.map(paperRow(call)),
        classVideo: fileAt(call, filmId),
      }),
    ),
    attachment: course.papers.map(paperRow(call)),
    isFavourite: Boolean(favourite),
    favouriteId: favourite?.id,
    courseVideo: fileAt(call, course.filmId),
    courseDuration: course.duration,
    posterBackGroundUrl: course.hasPoster ? fileAt(call, `coursePoster-${course.picture}`) : '',
  };
};

/** A course among those of a person; `ids` tell the record from its course. */
export const learningRow = (
  course: Course,
  call: Asked,
  ids: Pick<LearningRecord, 'id' | 'courseId'>,
): LearningRecord => ({
  ...factsOf(course, call),
  ...ids,
  categoryName: course.kind,
  type: course.filmId ? '视频' : '图文',
  learnPercentage: progressOf(course, call.user),
});
