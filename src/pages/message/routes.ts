import type { Routes } from '@/core/routes';

export const messageRoutes: Routes = {
  MessageList: () => import('./systemMessages/MessageList'),
  MessageSearch: () => import('./systemMessages/MessageSearch'),
  MessageDetail: () => import('./systemMessages/MessageDetail'),
  MessagePrivateLetterList: () => import('./PrivateLetter/MessagePrivateLetterList'),
  MessagePrivateLetterDetail: () => import('./PrivateLetter/MessagePrivateLetterDetail'),
};
