import type { Routes } from '@/core/routes';

export const customerFormsRoutes = {
  EditCustomBaseInfor: () => import('./EditCustomBaseInfor/EditCustomBaseInfor'),
  EditCustomMoreInfor: () => import('./EditCustomMoreInfor/EditCustomMoreInfor'),
  EditCustomXuqiuInfor: () => import('./EditCustomXuqiuInfor/EditCustomXuqiuInfor'),
} satisfies Routes;
