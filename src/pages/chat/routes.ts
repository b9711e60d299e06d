/*
 * Maps the route names of the chat pages to functions that import them, so a page's module is
 * loaded when its function is called rather than with this table.
 */
import type { Routes } from '@/core/routes';

/**
 * Checked with satisfies, which keeps the exact route names in the type.
 */
export const chatRoutes = {
  ImBridgeWebPage: () => import('./ImBridgeWebPage/ImBridgeWebPage'),
  IMDetail: () => import('./IMDetail/IMDetail'),
  ImCreateGroup: () => import('./contacts/ImCreateGroup/ImCreateGroup'),
  ImSelectContactList: () => import('./contacts/ImSelectContactList/ImSelectContactList'),
  ImGroupAllMember: () => import('./groupSettings/ImGroupAllMember/ImGroupAllMember'),
  ImGroupSetName: () => import('./groupSettings/ImGroupSetName/ImGroupSetName'),
  ImGroupSetting: () => import('./groupSettings/ImGroupSetting/ImGroupSetting'),
  ImMyGroupList: () => import('./MyGroup/ImMyGroupList'),
  ImPhotoPreview: () => import('./ImPhotoPreview/ImPhotoPreview'),
  ImRemoveMember: () => import('./groupSettings/ImRemoveMember/ImRemoveMember'),
} satisfies Routes;
