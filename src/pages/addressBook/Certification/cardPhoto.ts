/*
 * Gets one side of an identity card from the camera or the album and uploads it. Permission comes
 * first, then the sheet with both sources; either way the photo ends in `take`, which uploads it
 * and reports the address.
 */
import { Toast } from '@/component/PQComponent';
import { ImageUploadSheet } from '@/component/shared/photos/ImageUploadSheet';
import { launchImageLibrary } from '@/component/shared/photos/photoSources';
import { NavigationService } from '@/core/NavigationService';
import { surroundings } from '@/core/surroundings';
import { askForSettings, checkMultiplePermission, permissions } from '@/device/permissions';
import { baseApi, uploadForm } from '@/services/baseService';
import { asFiled, type CardSide } from '../parts/asFiled';

async function upload(photo: string | Promise<string>) {
  const endLoading = surroundings.showLoading('上传中...');
  try {
    // The photo may still be a promise. It is awaited inside the `try`, so a photo that fails to
    // arrive is handled like a failed upload.
    const { httpPath } = await baseApi.uploadFile(await uploadForm(await photo), { isSilent: true });
    endLoading();
    return httpPath;
  } catch {
    Toast.show('上传文件失败,请重新上传');
  }
}

/** Asks for the camera or the album; `onUploaded` gets the photo's address. */
export function chooseCardPhoto(side: CardSide, onUploaded: (address: string) => void) {
  const take = async (photo: string | Promise<string>) => {
    const address = await upload(photo);
    // A failed upload yields `undefined`, so the caller keeps the photo it had.
    if (address) onUploaded(address);
  };
  const openCamera = () => {
    ImageUploadSheet.hide();
    NavigationService.goPage({ direction: side, callBack: ({ data }) => take(data) }, 'TakePhoto');
  };
  /** Who leaves the album without a photo finds the choice still open. */
  const openAlbum = () =>
    launchImageLibrary({
      asksForBoth: true,
      // Only the first photo counts. `asFiled` is applied to album photos alone; those of the
      // camera go to `take` as they come.
      onPhotos: ([photo]) => {
        ImageUploadSheet.hide();
        return take(asFiled(photo, side));
      },
    });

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
