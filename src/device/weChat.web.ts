import type { WebPageCard } from './weChatCards';

export const isWXAppInstalled = async () => true;

/** A browser cannot send the card: it opens what the friend would see. */
export async function shareWebpage({ webpageUrl }: WebPageCard) {
  window.open(webpageUrl, '_blank', 'noopener');
}
