import { Toast } from '@/component/PQComponent/Toast';
import { DeviceInfo } from '@/core/DeviceInfo';
import { surroundings } from '@/core/surroundings';
import { askForSettings, checkMultiplePermission, permissions } from '@/device/permissions';
import { type Photo, pickPhotos, toPhoto } from '@/device/photos';
import { cropPicture } from './cropPicture';
import { takePhoto } from './takePhoto';
import { photoUploads, type UploadTarget } from './uploadPhotos';

export interface SourceOptions extends UploadTarget {
  /** Lets the user cut each picture to this many points; then one at a time. */
  isPictureClipping?: boolean;
  croppingWidth?: number;
  croppingHeight?: number;
  /** Gets what was taken or picked, in place of the upload into `imageArray`. */
  onPhotos?: (photos: Photo[]) => unknown;
  /** Asks for camera and album in one question, whichever is opened. */
  asksForBoth?: boolean;
  /** The album gives several at once on every phone; without it HUAWEI's give one. */
  takesSeveral?: boolean;
  /** The most that the album gives at once; as many as there is room for when absent. */
  mostAtOnce?: number;
}

async function fromCamera(options: SourceOptions) {
  const photo = await takePhoto().catch(() => undefined);
  if (!photo) return;
  if (options.onPhotos) return void options.onPhotos([photo]);
  const uploads = photoUploads(options);
  if (!options.isPictureClipping) return uploads.addTaken(photo);
  const cropped = await cropPicture(photo, cropSize(options));
  if (cropped) await uploads.addCropped(cropped);
}

async function fromAlbum(options: SourceOptions) {
  const uploads = photoUploads(options);
  const { limitNum = 1, isPictureClipping = false, tellsLeftOut = false, mostAtOnce = limitNum } = options;
  const givesSeveral = options.takesSeveral || DeviceInfo.brand !== 'HUAWEI';
  const isMultiple = givesSeveral && limitNum !== 1 && !isPictureClipping;
  const picked = await pickPhotos({
    limit: isMultiple ? Math.max(Math.min(tellsLeftOut ? limitNum : uploads.freePlaces(), mostAtOnce), 1) : 1,
  }).catch(() => []);
  if (!picked.length) return;

  const endLoading = surroundings.showLoading('处理中，请稍后...');
  const photos = await Promise.all(picked.map((asset) => toPhoto(asset))).finally(endLoading);
  if (options.onPhotos) return void options.onPhotos(photos);
  if (!isPictureClipping) return uploads.addPicked(photos);
  const cropped = await cropPicture(photos[0], cropSize(options));
  if (cropped) await uploads.addCropped(cropped);
}

const cropSize = ({ croppingWidth = 400, croppingHeight = 300 }: SourceOptions) => ({
  width: croppingWidth,
  height: croppingHeight,
});

const questionOf = (name: '相机' | '相册', { asksForBoth }: SourceOptions) =>
  asksForBoth
    ? { name: '相机和相册', set: permissions.useCamera }
    : { name, set: name === '相机' ? permissions.useCameraSplit : permissions.savePhotos };

/** `onAnswer`: the phone allows it, or has to be told in its settings. Who refuses just now is asked again at the next tap. */
const permitted =
  (device: '相机' | '相册', next: (options: SourceOptions) => Promise<void>) =>
  (options: SourceOptions, onAnswer?: () => void) => {
    const { name, set } = questionOf(device, options);
    return checkMultiplePermission(
      set,
      `请您开启${name}权限`,
      () => {
        onAnswer?.();
        next(options).catch(() => Toast.show('图片无法读取，请重新选择'));
      },
      () => {
        onAnswer?.();
        setTimeout(() => askForSettings(`请前往设置中打开${name}权限`), 300);
      },
    );
  };

/** Takes a photo, or chooses from the album, and uploads what comes of it into the caller's list. */
export const launchCamera = permitted('相机', fromCamera);
export const launchImageLibrary = permitted('相册', fromAlbum);
