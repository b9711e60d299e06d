import { Toast } from '@/component/PQComponent/Toast';
import { surroundings } from '@/core/surroundings';
import type { Photo } from '@/device/photos';
import type { UploadReply } from '@/services/baseService';

/** A photo merged with what its upload answered. */
export type UploadedPhoto<Reply = UploadReply> = Photo & Reply;

/** Uploads one picture. */
export type UploadApi = (form: FormData, extraParams: object) => Promise<UploadReply>;

interface Batch<Reply> {
  photos: Photo[];
  upload: (photo: Photo) => Promise<Reply>;
  /** What is said during the upload of one, counted from 1. */
  textOf?: (number: number) => string;
  /** A batch of a screen that has closed stops without a word. */
  isWanted?: () => boolean;
}

/** Uploads photos one after the other. Nothing comes back when one has failed: the user has been told. */
export async function uploadBatch<Reply extends object>({
  photos,
  upload,
  textOf = (number) => `上传第${number}张`,
  isWanted = () => true,
}: Batch<Reply>) {
  let endLoading = surroundings.showLoading('开始上传');
  const uploaded: UploadedPhoto<Reply>[] = [];
  try {
    for (const [index, photo] of photos.entries()) {
      endLoading = surroundings.showLoading(textOf(index + 1));
      const reply = await upload(photo);
      if (!isWanted()) return void endLoading();
      uploaded.push({ ...photo, ...reply });
    }
  } catch {
    endLoading();
    if (isWanted()) Toast.fail('上传失败');
    return;
  }
  Toast.success('上传成功');
  return uploaded;
}
