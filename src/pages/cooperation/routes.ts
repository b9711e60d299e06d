/*
 * Maps screen names to functions that import the screen's module, so a module is loaded only when
 * its function is called. With satisfies the table is checked against Routes yet keeps its exact
 * keys in its type.
 */
import type { Routes } from '@/core/routes';

export const cooperationRoutes = {
  CustomerBindPartners: () => import('./CustomerBindPartners/CustomerBindPartners'),
  CustomerInviteList: () => import('./CustomerInviteList/CustomerInviteList'),
  CustomerPartnerPicker: () => import('./CustomerPartnerPicker/CustomerPartnerPicker'),
  CustomerSourceFollowUpDetails: () => import('./CustomerSourceFollowUpDetails/CustomerSourceFollowUpDetails'),
  EditCustomerFollowUp: () => import('./EditCustomerFollowUp/EditCustomerFollowUp'),
  SearchTmall: () => import('./SearchTmall/SearchTmall'),
  TmallOrderPage: () => import('./TmallOrderPage/TmallOrderPage'),
} satisfies Routes;
