import { Toast } from '@/component/PQComponent/Toast';
import { surroundings } from '@/core/surroundings';
import type { Photo } from '@/device/photos';
import { baseApi, type UploadReply, uploadForm } from '@/services/baseService';
import { uploadBatch } from './uploadBatch';

export interface UploadedPicture {
  /** Its address. */
  path: string;
  /** Of the file. */
  id: string;
}

type Entry = string | UploadedPicture;

export interface UploadOptions {
  /** Of one photo; 10 when absent. */
  maxMegabytes?: number;
  /** Uploads those picked one after the other. They join the list together; when one fails, none does. */
  inTurn?: boolean;
  /** Sends one photo, where others than the usual address keep it. */
  uploadPhoto?: (photo: Photo) => Promise<UploadReply>;
  /** Lets more be picked than there is room for, and says so when some were left out for that or for their size. */
  tellsLeftOut?: boolean;
  /** Uploads nothing when more are picked than there is room for, and says so. */
  takesAllOrNone?: boolean;
}

export interface UploadTarget extends UploadOptions {
  imageArray?: readonly Entry[];
  /** The most pictures that the list may hold; 1 when absent. */
  limitNum?: number;
  isBackImageId?: boolean;
  /** `isTaken`: the newest is from the camera. */
  callBackFun?: (list: Entry[], isTaken: boolean) => void;
}

const FAILED = '上传文件失败,请重新上传';

const uploadSilently = async ({ url }: Photo) => baseApi.uploadFile(await uploadForm(url), { isSilent: true });

/** Uploads photos into a list. The caller's own list stays as it is; each change gives it a new one. */
export function photoUploads({ imageArray = [], limitNum = 1, isBackImageId = false, ...target }: UploadTarget) {
  const { callBackFun, maxMegabytes, inTurn = false, uploadPhoto = uploadSilently } = target;
  const { tellsLeftOut = false, takesAllOrNone = false } = target;
  let list = [...imageArray];
  const isFull = () => list.length >= limitNum;
  const tellFull = () => Toast.show(takesAllOrNone ? `最多只能上传${limitNum}张` : `最多上传${limitNum}张图片`);
  const isTooLarge = ({ fileSize }: Photo) => fileSize > (maxMegabytes ?? 10) * 1024 * 1024;
  const tellTooLarge = (advice: string) =>
    Toast.show(maxMegabytes ? `图片大小超过${maxMegabytes}M，不支持上传，${advice}！` : '图片不超过10M');

  /** Whether there was still room when the uploads arrived. */
  function add(replies: UploadReply[], isTaken = false) {
    if (isFull()) return false;
    list = [...list, ...replies.map(({ httpPath, id }) => (isBackImageId ? { path: httpPath, id } : httpPath))];
    callBackFun?.(list, isTaken);
    return true;
  }

  async function uploadOne(photo: Photo) {
    const endLoading = surroundings.showLoading(inTurn ? '正在上传' : '上传中...');
    try {
      const isAdded = add([await uploadPhoto(photo)], true);
      endLoading();
      if (!isAdded) tellFull();
    } catch {
      Toast.show(FAILED);
    }
  }

  /** They join the list in the order picked. */
  async function uploadSideBySide(photos: Photo[]) {
    const endLoading = surroundings.showLoading('上传中...');
    const uploads = photos.map((photo) => uploadPhoto(photo).catch(() => undefined));
    let hasFailed = false;
    for (const arriving of uploads) {
      const reply = await arriving;
      if (reply) add([reply]);
      else hasFailed = true;
    }
    endLoading();
    if (hasFailed) Toast.show(FAILED);
  }

  async function uploadInTurn(photos: Photo[]) {
    const textOf = (number: number) => (photos.length > 1 ? `正在上传第${number}张` : '正在上传...');
    const uploaded = await uploadBatch({ photos, upload: uploadPhoto, textOf });
    if (uploaded) add(uploaded);
  }

  return {
    freePlaces: () => limitNum - list.length,

    /** A cropped picture is small by its nature. */
    addCropped: uploadOne,

    async addTaken(photo: Photo) {
      if (isTooLarge(photo)) tellTooLarge('请重新拍照');
      else await uploadOne(photo);
    },

    /** What there is no room for stays out. */
    async addPicked(picked: Photo[]) {
      if (isFull() || (takesAllOrNone && picked.length > limitNum - list.length)) return void tellFull();
      const photos = picked.slice(0, limitNum - list.length);
      const fitting = photos.filter((photo) => !isTooLarge(photo));
      if (!fitting.length) return void tellTooLarge('请重新选择');
      if (maxMegabytes && fitting.length < photos.length)
        Toast.show(`部分图片大小超过${maxMegabytes}M，不支持上传，请修改！`);
      await (inTurn ? uploadInTurn : uploadSideBySide)(fitting);
      if (!tellsLeftOut) return;
      if (photos.length < picked.length) tellFull();
      else if (fitting.length < photos.length) tellTooLarge('请重新选择');
    },
  };
}
