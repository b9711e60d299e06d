import { Toast } from '@/component/PQComponent/Toast';
import { surroundings } from '@/core/surroundings';
import type { Photo } from '@/device/photos';
import { baseApi, uploadForm } from '@/services/baseService';

const MOST_BYTES = 15 * 1024 * 1024;

interface Batch {
  photos: Photo[];
  /** How many more there is a place for. */
  room: number;
  /** Gets the id of each one that has arrived, at once. */
  onArrived: (id: string) => void;
  /** The form is still open. */
  isWanted: () => boolean;
}

/** One after the other. Those that arrive stay, whatever becomes of the others, and the user reads which did not. */
export async function uploadInTurn({ photos, room, onArrived, isWanted }: Batch) {
  if (photos.length > room) return void Toast.show(`最多上传${room}张图片`);
  const fitting = photos.filter(({ fileSize }) => fileSize <= MOST_BYTES);
  if (!fitting.length) return void Toast.show('图片大小超过15M，不支持上传，请重新选择！');

  let endLoading = surroundings.showLoading();
  const failed: number[] = [];
  for (const [index, { url }] of fitting.entries()) {
    if (index) endLoading = surroundings.showLoading(`开始上传第${index + 1}张`);
    try {
      const { id } = await baseApi.uploadFile(await uploadForm(url), { isSilent: true });
      if (isWanted()) onArrived(id);
    } catch {
      failed.push(index + 1);
    }
    if (!isWanted()) return endLoading();
  }
  endLoading();
  const tooLarge = fitting.length < photos.length ? '部分图片超过15M，不支持上传' : '';
  if (failed.length) Toast.fail(`上传第${failed.join('、')}张失败了${tooLarge && `，${tooLarge}`}`);
  else if (tooLarge) Toast.show(tooLarge);
  else Toast.success('上传完成');
}
