import { Toast } from '@/component/PQComponent/Toast';
import { surroundings } from '@/core/surroundings';
import type { Photo } from '@/device/photos';
import { baseApi, uploadForm } from '@/services/baseService';

export interface UploadedPicture {
  /** Its address. */
  path: string;
  /** Of the file. */
  id: string;
}

type Entry = string | UploadedPicture;

export interface UploadTarget {
  imageArray?: readonly Entry[];
  limitNum?: number;
  isBackImageId?: boolean;
  callBackFun?: (list: Entry[]) => void;
}

const LARGEST = 10 * 1024 * 1024;
const FAILED = '上传文件失败,请重新上传';

/** Uploads photos into a list. The caller's own list stays as it is; each new picture gives it a new one. */
export function photoUploads({ imageArray = [], limitNum = 1, isBackImageId = false, callBackFun }: UploadTarget) {
  let list = [...imageArray];
  const isFull = () => list.length >= limitNum;
  const tellFull = () => Toast.show(`最多上传${limitNum}张图片`);
  const isTooLarge = ({ fileSize }: Photo) => fileSize > LARGEST;
  const tellTooLarge = () => Toast.show('图片不超过10M');

  /** Whether there was still room when the upload arrived. */
  async function upload({ url }: Photo) {
    const { httpPath, id } = await baseApi.uploadFile(await uploadForm(url), { isSilent: true });
    if (isFull()) return false;
    list = [...list, isBackImageId ? { path: httpPath, id } : httpPath];
    callBackFun?.(list);
    return true;
  }

  async function uploadOne(photo: Photo) {
    const endLoading = surroundings.showLoading('上传中...');
    try {
      const isAdded = await upload(photo);
      endLoading();
      if (!isAdded) tellFull();
    } catch {
      Toast.show(FAILED);
    }
  }

  return {
    freePlaces: () => limitNum - list.length,

    /** A cropped picture is small by its nature. */
    addCropped: uploadOne,

    async addTaken(photo: Photo) {
      if (isTooLarge(photo)) tellTooLarge();
      else await uploadOne(photo);
    },

    /** Uploads side by side; what there is no room for stays out. */
    async addPicked(picked: Photo[]) {
      if (isFull()) return void tellFull();
      const photos = picked.slice(0, limitNum - list.length);
      const fitting = photos.filter((photo) => !isTooLarge(photo));
      if (!fitting.length) return void tellTooLarge();

      const endLoading = surroundings.showLoading('上传中...');
      const outcomes = await Promise.allSettled(fitting.map(upload));
      endLoading();
      if (outcomes.some(({ status }) => status === 'rejected')) Toast.show(FAILED);
    },
  };
}
