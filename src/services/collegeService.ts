/*
 * Sends the requests of the college: banners, courses, what the user has learned, favourites and
 * enrolment. Each of them carries the options in `common`. The paged lists also run their replies
 * through `toPage`, so that screens get the same page shape as from other services. The user's
 * city is read from `AppStorage` at the moment of a call and is not held here.
 */
import { AppStorage } from '@/core/AppStorage';
import { collegePaths } from '@/core/api/collegePaths';
import { path } from '@/core/api/path';
import { config } from '@/core/config';
import { post, read, request } from '@/core/http/request';
import type { PagedListReply } from '@/core/paging/pageLoader';
import type {
  CollegePageReply,
  CollegePageRequest,
  CourseBanner,
  CourseCategory,
  CourseDetailRecord,
  CourseFilter,
  CourseRecord,
  CourseRole,
  CourseUserSummary,
  LearningFilter,
  LearningRecord,
} from './collegeRecords';

/**
 * Shared by all the calls, so it is spread into a new object where a call needs more options, and
 * must not be changed in place.
 */
const common = { urlType: config.URL_TYPE_COMMON };

/** The college pages its lists in its own way. */
const toPage = <Row>(reply: CollegePageReply<Row> | null): PagedListReply<Row> => ({
  data: reply?.records,
  totalRecords: reply?.total,
  totalPages: reply?.pages,
  page: reply?.current,
});

type LearningRequest = CollegePageRequest<LearningFilter>;
type LearningReply = CollegePageReply<LearningRecord>;

export const collegeApi = {
  getRotationChartList: (params: { cityCode: string }) =>
    post<CourseBanner[]>(collegePaths.GET_ROTATION_CHART_LIST, params, common),
  /** 2: those that take enrolment. */
  getCourseCategoryList: (prelectWay?: number) =>
    request<CourseCategory[]>({
      url: path(collegePaths.GET_COURSE_CATEGORY_LIST, { prelectWay: prelectWay || undefined }),
      ...common,
    }),
  getCourseRoleList: () => request<CourseRole[]>({ url: collegePaths.GET_COURSEROLE_LIST, ...common }),
  // A reply with total 45, pages 3 and current 2 comes out as `totalRecords` 45, `totalPages` 3
  // and `page` 2. A null reply gives a page whose fields are all undefined, not an error.
  getCourseList: (params: CollegePageRequest<CourseFilter>) =>
    read<CollegePageReply<CourseRecord>>(collegePaths.POST_COURSE_PAGE, params, common).then(toPage),
  getCourseDetail: (id: string) =>
    request<CourseDetailRecord>({ url: path(collegePaths.GET_COURSE_DETAIL, { id }), ...common }),

  getUserInfoByCourse: () =>
    request<CourseUserSummary>({
      url: path(collegePaths.GET_USER_INFO_BUCOURSE, { region: AppStorage.get('region') }),
      ...common,
    }),
  getMyBrowseList: (params: LearningRequest) =>
    read<LearningReply>(collegePaths.POST_BROWSE_LISTBYPAGE, params, common).then(toPage),
  getMyFavoritesList: (params: LearningRequest) =>
    read<LearningReply>(collegePaths.POST_FAVORITES_PAGE, params, common).then(toPage),
  getMyenrollList: (params: LearningRequest) =>
    read<LearningReply>(collegePaths.POST_ENROLL_GETPAGE, params, common).then(toPage),

  /**
   * With 0 seconds the user has opened the course. Learning time is told behind his back, and is a write like any other, so
   * that it is stored once; the openings must not come between a lost report and its repetition.
   */
  getBrowseAdd: (params: { courseId: string; learnDuration: number }) => {
    // Zero seconds gives `isNotCheckRequest` true and `isSilent` false; 30 seconds gives the
    // reverse.
    const isOpening = !params.learnDuration;
    return post(collegePaths.POST_BROWSE_ADD, params, {
      ...common,
      isNotCheckRequest: isOpening,
      isSilent: !isOpening,
    });
  },
  postFavoritesAdd: (courseId: string) => post(collegePaths.POST_FAVORITES_ADD, { courseId }, common),
  // Takes the id of the favourite, not of the course that `postFavoritesAdd` takes, so a caller
  // must have the `favouriteId` at hand. The id travels in the address, and `isWrite` is set by
  // hand because this goes through `request`.
  postFavoritesCancel: (favouriteId: string) =>
    request<void>({ url: path(collegePaths.POST_FAVORITES_CANCEL, { id: favouriteId }), isWrite: true, ...common }),
  postSignUpAdd: (courseId: string) =>
    post(
      collegePaths.POST_SIGNUP_ADD,
      { courseId, cityName: AppStorage.get('region'), cityCode: AppStorage.get('regionCode') },
      common,
    ),
  // Unlike the removal of a favourite, this goes by the id of the course, the same one that
  // `postSignUpAdd` was given.
  postSignUpCancel: (courseId: string) =>
    request<void>({ url: path(collegePaths.POST_SIGNUP_CANCEL, { id: courseId }), isWrite: true, ...common }),
};
