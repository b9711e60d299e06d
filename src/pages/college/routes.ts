/*
 * Maps the page names that goPage is called with, such as 'CoursePdf', to functions that import
 * the page when called; `satisfies` checks the map yet keeps its exact keys.
 */
import type { Routes } from '@/core/routes';

export const collegeRoutes = {
  CollegeTabs: () => import('./CollegeTabs/CollegeTabs'),
  CourseList: () => import('./CourseList/CourseList'),
  CourseSearch: () => import('./CourseSearch/CourseSearch'),
  CourseDetail: () => import('./CourseDetail/CourseDetail'),
  OutlineDatail: () => import('./OutlineDatail/OutlineDatail'),
  CoursePdf: () => import('./CoursePdf/CoursePdf'),
  CourseVideoPlay: () => import('./CourseVideoPlay/CourseVideoPlay'),
  CourseShare: () => import('./CourseShare/CourseShare'),
} satisfies Routes;
