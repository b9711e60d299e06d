import type { Routes } from '@/core/routes';

export const addressBookRoutes = {
  AccountUnsealing: () => import('./AccountUnsealing/AccountUnsealing'),
  AccountUnsealingLog: () => import('./AccountUnsealingLog/AccountUnsealingLog'),
  Contact: () => import('./Contact/Contact'),
  ContactList: () => import('./ContactList/ContactList'),
  ContactNoGrouped: () => import('./ContactNoGrouped/ContactNoGrouped'),
  ContactSearch: () => import('./ContactSearch/ContactSearch'),
  CooperationList: () => import('./CooperationList/CooperationList'),
} satisfies Routes;
