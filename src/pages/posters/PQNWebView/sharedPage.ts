import { config } from '@/core/config';
import { isWebAddress } from '@/core/utils/webAddress';

export interface SharedPage {
  title: string;
  desc: string;
  url: string;
  /** Address of a picture. */
  img: string;
}

const textOf = (value: unknown) => (typeof value === 'string' ? value : '');
const addressOf = (value: unknown) => (isWebAddress(textOf(value)) ? textOf(value) : '');

/** What a page wants to share; for what it leaves out the page itself stands, and the usual picture. */
export function sharedPage(asked: unknown, page: { title: string; url: string }): SharedPage {
  const { title, desc, url, img } = Object(asked) as Partial<Record<keyof SharedPage, unknown>>;
  return {
    title: textOf(title) || page.title || 'Pelqo找房',
    desc: textOf(desc),
    url: addressOf(url) || page.url,
    img: addressOf(img) || config.noticeThumbnail,
  };
}
