/*
 * Serves the college: banners, filters, the course catalogue, a user's learning lists and the
 * actions that change them. Reading routes filter the world's courses, page them with
 * `collegePage` and leave the shape of rows to the builders in `collegeRows`. Actions pass to
 * `courses(world)`, which keeps views, favourites and enrolments on the courses themselves, so the
 * next list or summary shows them at once.
 */
import { DEFAULT_API } from '@/core/api';
import type {
  CollegePageReply,
  CollegePageRequest,
  CourseBanner,
  CourseFilter,
  LearningFilter,
  LearningRecord,
} from '@/services/collegeRecords';
import { type Area, type Call, pageOf } from '../area';
import { textEntered } from '../entered';
import { fileAt } from '../fileAddress';
import { type Course, courses, progressOf, takesEnrolment } from '../world/courses';
import { courseKinds } from '../world/courseTopics';
import { groupOf } from '../world/organization';
import { roles } from '../world/roles';
import { storeOf } from '../world/stores';
import { courseDetail, courseRow, learningRow } from './collegeRows';

/**
 * Handed to each route of this area as its last argument.
 */
const HOST = { host: 'common' } as const;

/**
 * An id is the place in `courseKinds` counted from 1, so reordering that list changes what the ids
 * stand for.
 */
const categories = courseKinds.map((categoryName, index) => ({ id: String(index + 1), categoryName }));
/**
 * No id lets each course through; an unknown one matches none. Ids are compared as text, so 3 and
 * '3' are alike.
 */
const isOfCategory = ({ kind }: Course, id: unknown) =>
  !id || categories.some((category) => category.id === String(id) && category.categoryName === kind);
/**
 * Status 1 asks for withdrawn courses, another number for those on the shelf, and none for both.
 */
const isOnShelf = ({ isWithdrawn }: Course, status: unknown) => !status || isWithdrawn === (Number(status) === 1);

/** The college's own page of a list. */
function collegePage<Found, Row>(
  found: Found[],
  { pageIndex, pageSize, size }: Partial<CollegePageRequest<unknown>>,
  rowOf: (one: Found) => Row,
): CollegePageReply<Row> {
  // Requests name the size either `pageSize` or `size`, and the first wins. The names of the
  // common page are then changed to the college's own.
  const { data, ...page } = pageOf(found, { page: pageIndex, size: pageSize ?? size }, rowOf);
  return { records: data, total: page.totalRecords, pages: page.totalPages, current: page.page };
}

/** Courses and what everybody has learned of them. */
export const collegeArea: Area = ({ get, post, world }) => {
  const all = () => courses(world).all;
  const courseNamed = (id: unknown) => courses(world).get(id);
  const isHeldIn = ({ cityCode }: Course, cities: unknown) => {
    // Takes a single code or a list, and drops blanks: '' becomes an empty list, which means no
    // limit. A course without a city is held everywhere.
    const wanted = [cities].flat().filter(Boolean);
    return !cityCode || !wanted.length || wanted.includes(cityCode);
  };

  post(
    DEFAULT_API.GET_ROTATION_CHART_LIST,
    ({ body, origin }): CourseBanner[] =>
      all()
        .filter((course) => course.isPromoted && !course.isWithdrawn && isHeldIn(course, body.cityCode))
        .map(({ id, picture }) => ({ courseId: id, imgUrl: fileAt({ origin }, `courseBanner-${picture}`) })),
    HOST,
  );
  // With `prelectWay` '2' the kinds that need no enrolment are left out; the kind alone decides
  // that.
  get(
    DEFAULT_API.GET_COURSE_CATEGORY_LIST,
    ({ query }) =>
      categories.filter(({ categoryName }) => query.prelectWay !== '2' || takesEnrolment({ kind: categoryName })),
    HOST,
  );
  get(
    DEFAULT_API.GET_COURSEROLE_LIST,
    () => {
      // Offers just the roles some course is meant for, in the order of `roles` and without
      // repeats.
      const taught = new Set(all().flatMap((course) => course.roles));
      return roles
        .filter(({ roleNum }) => taught.has(roleNum))
        .map(({ roleNum, name }) => ({ roleId: roleNum, roleName: name }));
    },
    HOST,
  );

  post<CollegePageRequest<Partial<CourseFilter>>>(
    DEFAULT_API.POST_COURSE_PAGE,
    (call) => {
      // Filters come under `data`, the paging fields beside it; a request without `data` is
      // unfiltered.
      const { data, ...page } = call.body;
      const wanted = data ?? {};
      const name = textEntered(wanted.courseName).trim();
      // A filter that is not set lets each course pass, as an empty name is contained in any
      // other. For `expenseType`, 2 keeps courses with a price and 1 those without, a price of 0
      // included.
      const found = all().filter(
        (course) =>
          isOfCategory(course, wanted.courseCategoryId) &&
          isOnShelf(course, wanted.shelfStatus) &&
          isHeldIn(course, wanted.cityCodeList) &&
          course.name.includes(name) &&
          (!wanted.roles || course.roles.includes(String(wanted.roles))) &&
          (!wanted.expenseType || Boolean(course.price) === (Number(wanted.expenseType) === 2)),
      );
      return collegePage(found, page, (course) => courseRow(course, call));
    },
    HOST,
  );
  get(DEFAULT_API.GET_COURSE_DETAIL, (call) => courseDetail(courseNamed(call.query.id), call), HOST);

  // Counts are taken from the courses on each request, so no separate tally can fall out of step.
  // Hours are rounded to two places: 0.2176 becomes 0.22.
  get(
    DEFAULT_API.GET_USER_INFO_BUCOURSE,
    ({ user, origin }) => ({
      onePhotoUrl: fileAt({ origin }, user.photoId),
      userName: user.name,
      storeName: storeOf(user.storeId)?.name,
      groupName: groupOf(user, user.post).name,
      learnDurationSum: Math.round(courses(world).hoursOf(user) * 100) / 100,
      courseEnrollCount: all().filter(({ enrolled }) => enrolled.has(user.id)).length,
      favoritesCount: all().filter(({ favourites }) => favourites.has(user.id)).length,
    }),
    HOST,
  );

  /** One of the lists of what the user has done with courses, the latest first. */
  const learningList = (
    call: Call<CollegePageRequest<Partial<LearningFilter>>>,
    doneAt: (course: Course) => number | undefined,
    idsOf: (course: Course) => Pick<LearningRecord, 'id' | 'courseId'>,
  ) => {
    const { data, ...page } = call.body;
    const wanted = data ?? {};
    // `doneAt` gives the time of the deed, or undefined if the user has not done it; a time of 0
    // still counts. Filtering makes a new array, so the sort leaves the world's own order alone. A
    // `learnState` of 2 keeps courses at 100 percent, another value the unfinished ones.
    const found = all()
      .filter(
        (course) =>
          doneAt(course) !== undefined &&
          isOfCategory(course, wanted.categoryId) &&
          isOnShelf(course, wanted.shelfStatus) &&
          (!wanted.learnState || (progressOf(course, call.user) === 100) === (Number(wanted.learnState) === 2)),
      )
      .sort((one, other) => (doneAt(other) ?? 0) - (doneAt(one) ?? 0));
    return collegePage(found, page, (course) => learningRow(course, call, idsOf(course)));
  };
  // The record's id is put together from the course's id and the user's code, which makes it
  // differ from user to user.
  post<CollegePageRequest<Partial<LearningFilter>>>(
    DEFAULT_API.POST_BROWSE_LISTBYPAGE,
    (call) =>
      learningList(
        call,
        ({ learned }) => learned.get(call.user.id)?.at,
        ({ id }) => ({ id: `${id}${call.user.userCode}`, courseId: id }),
      ),
    HOST,
  );
  // Gives the favourite's own id, which the cancelling route expects back.
  post<CollegePageRequest<Partial<LearningFilter>>>(
    DEFAULT_API.POST_FAVORITES_PAGE,
    (call) =>
      learningList(
        call,
        ({ favourites }) => favourites.get(call.user.id)?.at,
        ({ id, favourites }) => ({ id: favourites.get(call.user.id)?.id, courseId: id }),
      ),
    HOST,
  );
  // An enrolment is stored as its bare time, without a record around it. The row carries the
  // course's id, and that is what cancelling an enrolment looks up.
  post<CollegePageRequest<Partial<LearningFilter>>>(
    DEFAULT_API.POST_ENROLL_GETPAGE,
    (call) =>
      learningList(
        call,
        ({ enrolled }) => enrolled.get(call.user.id),
        ({ id }) => ({ id }),
      ),
    HOST,
  );

  // The duration goes on as it came; `learn` refuses one that is not valid.
  post(
    DEFAULT_API.POST_BROWSE_ADD,
    ({ body, user }) => courses(world).learn(courseNamed(body.courseId), user, body.learnDuration),
    HOST,
  );
  post(DEFAULT_API.POST_FAVORITES_ADD, ({ body, user }) => courses(world).mark(courseNamed(body.courseId), user), HOST);
  // Unlike its neighbours it looks up no course: the id is that of the favourite, and `unmark` is
  // given the user to tell whose it is.
  get(DEFAULT_API.POST_FAVORITES_CANCEL, ({ query, user }) => courses(world).unmark(query.id, user), HOST);
  post(DEFAULT_API.POST_SIGNUP_ADD, ({ body, user }) => courses(world).enrol(courseNamed(body.courseId), user), HOST);
  get(
    DEFAULT_API.POST_SIGNUP_CANCEL,
    ({ query, user }) => courses(world).cancelEnrolment(courseNamed(query.id), user),
    HOST,
  );
};
