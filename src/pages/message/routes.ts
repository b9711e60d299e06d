/*
 * Maps the screen names of the message pages to dynamic imports, so a screen's module is loaded
 * only when its function is called.
 */
import type { Routes } from '@/core/routes';

/**
 * `satisfies` checks the map against Routes yet keeps the exact keys in its type.
 */
export const messageRoutes = {
  AnnouncementList: () => import('./announcements/AnnouncementList'),
  AnnouncementDetail: () => import('./announcements/AnnouncementDetail'),
  AnnouncementComment: () => import('./announcements/AnnouncementComment'),
  MessageList: () => import('./systemMessages/MessageList'),
  MessageSearch: () => import('./systemMessages/MessageSearch'),
  MessageDetail: () => import('./systemMessages/MessageDetail'),
  MessagePrivateLetterList: () => import('./PrivateLetter/MessagePrivateLetterList'),
  MessagePrivateLetterDetail: () => import('./PrivateLetter/MessagePrivateLetterDetail'),
} satisfies Routes;
