import { Linking, Share } from 'react-native';
import type { WebPageCard } from './weChatCards';

export const isWXAppInstalled = () => Linking.canOpenURL('weixin://').catch(() => false);

/** The phone's own sharing carries the card; WeChat is among what it offers. */
export async function shareWebpage({ title, webpageUrl }: WebPageCard) {
  await Share.share({ title, message: `${title}\n${webpageUrl}` });
}
