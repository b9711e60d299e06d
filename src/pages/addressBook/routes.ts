import type { Routes } from '@/core/routes';

export const addressBookRoutes = {
  Contact: () => import('./Contact/Contact'),
  ContactList: () => import('./ContactList/ContactList'),
  ContactNoGrouped: () => import('./ContactNoGrouped/ContactNoGrouped'),
  ContactSearch: () => import('./ContactSearch/ContactSearch'),
  CooperationList: () => import('./CooperationList/CooperationList'),
} satisfies Routes;
