/*
 * Maps the names of the demo screens to functions that import them. A screen's module is requested
 * when its function is called, not when this table is loaded.
 */
import type { Routes } from '@/core/routes';

/**
 * The keys are the names used for navigation, such as PqButton in the demo menu, so renaming one
 * means changing its links too. With satisfies, the table is checked against Routes while its
 * exact keys stay known to the compiler.
 */
export const demoRoutes = {
  AlbumDemo: () => import('./AlbumDemo/AlbumDemo'),
  ApprovalDemo: () => import('./ApprovalDemo/ApprovalDemo'),
  DetailsDemo: () => import('./DetailsDemo/DetailsDemo'),
  DragSortDemo: () => import('./DragSortDemo/DragSortDemo'),
  FiguresDemo: () => import('./FiguresDemo/FiguresDemo'),
  FilterDemo: () => import('./FilterDemo/FilterDemo'),
  FormDemo: () => import('./FormDemo/FormDemo'),
  ListDemo: () => import('./ListDemo/ListDemo'),
  PartsDemo: () => import('./PartsDemo/PartsDemo'),
  PdfDemo: () => import('./PdfDemo/PdfDemo'),
  PqAction: () => import('./PqAction/PqAction'),
  PqButton: () => import('./PqButton/PqButton'),
  PqCheckBox: () => import('./PqCheckBox/PqCheckBox'),
  PqUIMain: () => import('./PqUIMain/PqUIMain'),
  RecordingsDemo: () => import('./RecordingsDemo/RecordingsDemo'),
  SharingDemo: () => import('./SharingDemo/SharingDemo'),
  SkeletonDemo: () => import('./SkeletonDemo/SkeletonDemo'),
  SnapshotDemo: () => import('./SnapshotDemo/SnapshotDemo'),
  SpringDemo: () => import('./SpringDemo/SpringDemo'),
  TableDemo: () => import('./TableDemo/TableDemo'),
} satisfies Routes;
