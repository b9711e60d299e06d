import { surroundings } from '@/core/surroundings';
import { randomString } from '@/core/utils/text';
import { download } from './browserDownload';
import { getPictureName } from './fileNames';

/** In a browser a saved picture is a download. */
export async function save(address: string) {
  const endLoading = surroundings.showLoading('下载中...');
  try {
    const reply = await fetch(address);
    if (!reply.ok) throw new Error(`The picture's host answered ${reply.status}`);
    const picture = await reply.blob();
    download(picture, isDrawnHere(address) ? `${randomString(12)}.png` : getPictureName(address));
  } catch (error) {
    endLoading();
    surroundings.showMessage('下载失败');
    throw error;
  }
  endLoading();
  surroundings.showMessage('下载成功');
}

/** A picture that a screen has drawn, such as a poster, has no name. */
const isDrawnHere = (address: string) => /^(data|blob):/.test(address);
