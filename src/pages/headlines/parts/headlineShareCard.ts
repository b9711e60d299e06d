import { path } from '@/core/api';
import { config } from '@/core/config';
import type { MiniProgramCard } from '@/device/weChatCards';

export interface SharedHeadline {
  id: string;
  informationType: number;
  title?: string;
  picture?: string;
}

/** What opens a headline from a chat, in the mini-program for customers. */
export const headlineShareCard = ({ id, informationType, title, picture }: SharedHeadline): MiniProgramCard => ({
  title: title || 'Pelqo找房',
  userName: config.miniPrograms.main,
  webpageUrl: config.downloadPage,
  thumbImageUrl: picture || config.noticeThumbnail,
  path: path('/pages/content/news_detail/index', { newsId: id, informationType }),
  miniProgramType: config.APP_ENV === 'prod' ? 0 : 2,
});
