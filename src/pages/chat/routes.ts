import type { Routes } from '@/core/routes';

export const chatRoutes: Routes = {
  ImCreateGroup: () => import('./contacts/ImCreateGroup/ImCreateGroup'),
  ImSelectContactList: () => import('./contacts/ImSelectContactList/ImSelectContactList'),
  ImGroupAllMember: () => import('./groupSettings/ImGroupAllMember/ImGroupAllMember'),
  ImGroupSetName: () => import('./groupSettings/ImGroupSetName/ImGroupSetName'),
  ImGroupSetting: () => import('./groupSettings/ImGroupSetting/ImGroupSetting'),
  ImRemoveMember: () => import('./groupSettings/ImRemoveMember/ImRemoveMember'),
};
