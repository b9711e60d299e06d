/*
 * Gives a browser the same WeChat functions as the phone, as far as it can: cards open as a page,
 * text goes to the clipboard, and images and files are downloaded.
 */
import { surroundings } from '@/core/surroundings';
import { download } from './browserDownload';
import { writeToClipboard } from './clipboard';
import type * as phone from './weChat';

export const isWXAppInstalled: typeof phone.isWXAppInstalled = async () => true;

/** A browser cannot send anything to WeChat: it opens what the friend would see. */
async function preview(address: string) {
  // With `noopener` the call returns null even when a tab opens, so its result says nothing about
  // success.
  window.open(address, '_blank', 'noopener');
  return true;
}

export const shareWebpage: typeof phone.shareWebpage = ({ webpageUrl }) => preview(webpageUrl);
export const shareMiniProgram: typeof phone.shareMiniProgram = ({ webpageUrl }) => preview(webpageUrl);

export const shareText: typeof phone.shareText = async (text) => {
  await writeToClipboard(text);
  surroundings.showMessage('已复制，请到微信中粘贴');
  return true;
};

export const shareImage: typeof phone.shareImage = async (address) => {
  download(await (await fetch(address)).blob(), '分享图片.png');
  return true;
};

export const shareFile: typeof phone.shareFile = async ({ url, title }) => {
  download(await (await fetch(url)).blob(), title);
  return true;
};
