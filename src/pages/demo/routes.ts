import type { Routes } from '@/core/routes';

export const demoRoutes = {
  AlbumDemo: () => import('./AlbumDemo/AlbumDemo'),
  ApprovalDemo: () => import('./ApprovalDemo/ApprovalDemo'),
  DetailsDemo: () => import('./DetailsDemo/DetailsDemo'),
  DragSortDemo: () => import('./DragSortDemo/DragSortDemo'),
  FilterDemo: () => import('./FilterDemo/FilterDemo'),
  FormDemo: () => import('./FormDemo/FormDemo'),
  ListDemo: () => import('./ListDemo/ListDemo'),
  PartsDemo: () => import('./PartsDemo/PartsDemo'),
  PqAction: () => import('./PqAction/PqAction'),
  PqButton: () => import('./PqButton/PqButton'),
  PqCheckBox: () => import('./PqCheckBox/PqCheckBox'),
  PqUIMain: () => import('./PqUIMain/PqUIMain'),
  SharingDemo: () => import('./SharingDemo/SharingDemo'),
  SkeletonDemo: () => import('./SkeletonDemo/SkeletonDemo'),
  SpringDemo: () => import('./SpringDemo/SpringDemo'),
  TableDemo: () => import('./TableDemo/TableDemo'),
} satisfies Routes;
