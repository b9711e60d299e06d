/*
 * Builds the tab list of a course from its detail record, in a fixed order and without tabs for
 * empty parts. Both written parts carry the lecturer card above their text, and the outline opens
 * a lesson on its own page.
 */
import type { ReactNode } from 'react';
import { NavigationService } from '@/core/NavigationService';
import type { CourseClassItem, CourseDetailRecord } from '@/services/collegeRecords';
import { AttachmentList } from '../parts/AttachmentList';
import { CourseText } from '../parts/CourseText';
import { OutlineList } from '../parts/OutlineList';
import { LecturerCard } from './LecturerCard';

interface Body {
  key: string;
  content: ReactNode;
}

/** What there is to read about a course, under the names of its tabs. */
export function bodiesOf(course: CourseDetailRecord, id: string): Body[] {
  const { courseDescription, courseContent, courseClassList, attachment } = course;
  const lessons = courseClassList ?? [];
  const papers = attachment ?? [];
  const written = (html: string) => (
    <>
      <LecturerCard course={course} />
      <CourseText html={html} />
    </>
  );
  // The lesson goes along with the list it comes from, because the lesson page finds its place
  // there with indexOf, which compares by reference.
  const openLesson = (lesson: CourseClassItem) =>
    NavigationService.goPage({ id, courseData: lesson, onlineList: lessons }, 'OutlineDatail');

  // An empty part spreads an empty array: a record with just courseContent and two papers yields
  // 课程内容 and 课程附件.
  return [
    ...(courseDescription ? [{ key: '课程介绍', content: written(courseDescription) }] : []),
    ...(courseContent ? [{ key: '课程内容', content: written(courseContent) }] : []),
    ...(lessons.length ? [{ key: '课程大纲', content: <OutlineList lessons={lessons} onOpen={openLesson} /> }] : []),
    ...(papers.length ? [{ key: '课程附件', content: <AttachmentList papers={papers} /> }] : []),
  ];
}
