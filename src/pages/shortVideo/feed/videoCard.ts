import { path } from '@/core/api';
import { config } from '@/core/config';
import { watermark } from '@/core/watermark';
import type { WebPageCard, WeChatScene } from '@/device/weChatCards';
import type { ConsumerVideo } from '@/services/consumerVideoService';

/** What a friend gets of a video; it opens the page that plays it. */
export const videoCard = (
  { id = '', publishId = '', title, publishName = '', thumb }: Partial<ConsumerVideo> = {},
  scene: WeChatScene,
): WebPageCard => ({
  title: title || 'Pelqo找房',
  description: `创作者：${publishName}`,
  webpageUrl: path(`${config.getDomain()?.H5_C}/share`, { customerId: publishId, videoId: id }),
  thumbImageUrl: (thumb || config.networkLogo) + watermark.default.s,
  scene,
});
