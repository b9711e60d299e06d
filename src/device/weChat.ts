import { File, Paths } from 'expo-file-system';
import { isAvailableAsync, shareAsync } from 'expo-sharing';
import { Linking, Share } from 'react-native';
import type { MiniProgramCard, SharedFile, WebPageCard, WeChatScene } from './weChatCards';

export const isWXAppInstalled = () => Linking.canOpenURL('weixin://').catch(() => false);

/**
 * The phone's own sharing carries everything; WeChat is among what it offers. Each call tells whether it was sent: an
 * iPhone knows when the user has closed the sheet instead.
 */
async function send(title: string, message: string) {
  const { action } = await Share.share({ title, message });
  return action !== Share.dismissedAction;
}

async function sendFile(address: string, title: string) {
  if (!(await isAvailableAsync())) throw new Error('This phone shares no files.');
  await shareAsync(address, { dialogTitle: title });
  return true;
}

export const shareWebpage = ({ title, webpageUrl }: WebPageCard) => send(title, `${title}\n${webpageUrl}`);

/** Without WeChat's own kit a friend gets the page that stands in for the mini-program. */
export const shareMiniProgram = ({ title, webpageUrl }: MiniProgramCard) => send(title, `${title}\n${webpageUrl}`);

export const shareText = (text: string, _scene: WeChatScene) => send('', text);

/** A picture on this phone, such as a snapshot. */
export const shareImage = (address: string, _scene: WeChatScene) => sendFile(address, '分享图片');

export async function shareFile({ url, title }: SharedFile) {
  const copy = await File.downloadFileAsync(url, new File(Paths.cache, title), { idempotent: true });
  return sendFile(copy.uri, title);
}
