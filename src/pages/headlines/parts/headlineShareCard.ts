import { path } from '@/core/api';
import { config } from '@/core/config';
import { isWebAddress } from '@/core/utils/webAddress';
import type { MiniProgramCard } from '@/device/weChatCards';

export interface SharedHeadline {
  id: string;
  informationType: number;
  title?: string;
  picture?: string;
  /** Web address where it can be read without the mini-program. */
  link?: string;
}

/** What opens a headline from a chat, in the mini-program for customers. */
export const headlineShareCard = ({ id, informationType, title, picture, link }: SharedHeadline): MiniProgramCard => ({
  title: title || 'Pelqo找房',
  userName: config.miniPrograms.main,
  webpageUrl: link && isWebAddress(link) ? link : config.downloadPage,
  thumbImageUrl: picture || config.noticeThumbnail,
  path: path('/pages/content/news_detail/index', { newsId: id, informationType }),
  miniProgramType: config.APP_ENV === 'prod' ? 0 : 2,
});
