import { Toast } from '@/component/PQComponent';
import { ImageUploadSheet } from '@/component/shared/photos/ImageUploadSheet';
import { launchImageLibrary } from '@/component/shared/photos/photoSources';
import { NavigationService } from '@/core/NavigationService';
import { surroundings } from '@/core/surroundings';
import { askForSettings, checkMultiplePermission, permissions } from '@/device/permissions';
import { type Photo, render } from '@/device/photos';
import { baseApi, uploadForm } from '@/services/baseService';

/** "up" has the portrait, "down" the emblem. */
export type CardSide = 'up' | 'down';

/** The portrait's side is filed as one reads it, the other as it lies in the camera's frame, wherever a photo is from. */
async function asFiled(photo: Photo, side: CardSide) {
  const isUpright = photo.width >= photo.height;
  if (isUpright === (side === 'up')) return photo.url;
  return (await render(photo.url, { turn: isUpright ? 90 : 270 })).url;
}

async function upload(photo: Photo, side: CardSide) {
  const endLoading = surroundings.showLoading('上传中...');
  try {
    const { httpPath } = await baseApi.uploadFile(await uploadForm(await asFiled(photo, side)), { isSilent: true });
    endLoading();
    return httpPath;
  } catch {
    Toast.show('上传文件失败,请重新上传');
  }
}

/** Asks for the camera or the album; `onUploaded` gets the photo's address. */
export function chooseCardPhoto(side: CardSide, onUploaded: (address: string) => void) {
  const take = async (photo: Photo) => {
    const address = await upload(photo, side);
    if (address) onUploaded(address);
  };
  const openCamera = () => {
    ImageUploadSheet.hide();
    NavigationService.goPage({ direction: side, callBack: ({ data }) => take(data) }, 'TakePhoto');
  };
  const openAlbum = () =>
    launchImageLibrary({ asksForBoth: true, onPhotos: ([photo]) => photo && take(photo) }, ImageUploadSheet.hide);

  return checkMultiplePermission(
    permissions.useCamera,
    '请您开启相机和相册权限',
    () =>
      ImageUploadSheet.show({
        modalBtnArr: [
          { text: '相机', onPress: openCamera },
          { text: '相册', onPress: openAlbum },
        ],
      }),
    () => setTimeout(() => askForSettings('请前往设置中打开相机和相册权限'), 300),
  );
}
