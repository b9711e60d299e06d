/** A part of a course. What it has of text, papers and film can be opened. */
export interface CourseClassItem {
  classSort?: number;
  classTitle?: string;
  /** HTML. */
  classContent?: string;
  classAttachment?: CourseAttachment[];
  /** Address of a film. */
  classVideo?: string;
}

/** A PDF file. */
export interface CourseAttachment {
  /** Without its ending. */
  attachmentName?: string;
  /** Ends in the name of the file. */
  attachmentUrl?: string;
}

/** What all lists and the page of a course have in common. */
export interface CourseFacts {
  courseName?: string;
  coverUrl?: string;
  lecturerName?: string;
  lecturerPosition?: string;
  /** 1: off the shelf, 2: on it. */
  shelfStatus?: 1 | 2;
  /** 1: free, 2: paid. */
  expenseType?: 1 | 2;
  /** In yuan. */
  price?: number;
  /** Of the user: 1 may enrol, 2 has enrolled; 3: no place is left, 4: it is too late. */
  enrollStatus?: 1 | 2 | 3 | 4;
  /** 1: at any time, 2: on a day. */
  courseStartTimeType?: 1 | 2;
  /** YYYY-MM-DD */
  courseStartTime?: string;
}

export interface CourseRecord extends CourseFacts {
  id?: string;
  courseCategoryName?: string;
  /** 2: a film. */
  courseMediaType?: number;
  courseMediaTypeDesc?: string;
  browseCount?: number;
  /** Such as 万. */
  browseCountUnit?: string;
  enrollStatusDesc?: string;
  /** The start in words, where it is no day. */
  courseStartTimeTypeDesc?: string;
  classNumber?: number;
  enrollNumber?: number;
  isLimitQuota?: boolean;
  limitQuota?: number;
}

export interface CourseDetailRecord extends CourseRecord {
  lecturerDescription?: string;
  /** HTML. */
  courseDescription?: string;
  courseContent?: string;
  courseClassList?: CourseClassItem[];
  attachment?: CourseAttachment[];
  isFavourite?: boolean;
  favouriteId?: string;
  courseVideo?: string;
  /** In minutes. */
  courseDuration?: number;
  /** Without one the course has no poster. */
  posterBackGroundUrl?: string;
}

/** A course that the user has looked at, marked or enrolled in. */
export interface LearningRecord extends CourseFacts {
  /** Of the record itself, but for an enrolment, which has that of the course. */
  id?: string;
  /** Of the course; an enrolment has none. */
  courseId?: string;
  categoryName?: string;
  courseCategoryName?: string;
  /** "视频": a film. */
  type?: string;
  /** From 0 to 100. */
  learnPercentage?: number;
}

export interface CourseCategory {
  id: string;
  categoryName: string;
}

export interface CourseRole {
  roleId: string;
  roleName: string;
}

export interface CourseBanner {
  /** Without one the app's own picture stands there. */
  imgUrl?: string;
  /** What it opens. */
  courseId: string;
}

/** Who somebody is and how much he has learned. */
export interface CourseUserSummary {
  onePhotoUrl?: string;
  userName?: string;
  storeName?: string;
  groupName?: string;
  /** In hours. */
  learnDurationSum?: number;
  courseEnrollCount?: number;
  favoritesCount?: number;
}

/** What lists of courses are asked for; an empty text lets everything through. */
export interface CourseFilter {
  courseCategoryId?: string;
  courseName: string;
  expenseType?: 1 | 2 | '';
  /** One of them, by its id. */
  roles?: string;
  shelfStatus?: 2;
  cityCodeList: string[] | '';
}

export interface LearningFilter {
  categoryId: string;
  /** 2: can still be learned, 1: off the shelf. */
  shelfStatus: 1 | 2 | '';
  /** 1: not to its end, 2: to its end. */
  learnState: 1 | 2 | '';
}

export interface CollegePageRequest<Filter> {
  data: Filter;
  /** Counts from 1. */
  pageIndex: number;
  pageSize?: number;
  /** The same, for what somebody has learned. */
  size?: number;
}

export interface CollegePageReply<Row> {
  records: Row[];
  total: number;
  pages: number;
  current: number;
}
