import type { Routes } from '@/core/routes';

export const collegeRoutes = {
  CourseDetail: () => import('./CourseDetail/CourseDetail'),
  OutlineDatail: () => import('./OutlineDatail/OutlineDatail'),
  CoursePdf: () => import('./CoursePdf/CoursePdf'),
  CourseVideoPlay: () => import('./CourseVideoPlay/CourseVideoPlay'),
  CourseShare: () => import('./CourseShare/CourseShare'),
} satisfies Routes;
