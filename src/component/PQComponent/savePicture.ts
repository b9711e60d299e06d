import { save } from '@/device/album';
import { Toast } from './Toast';

/** Saves a picture, says so and tells whether it worked. Without the permission nothing comes back: the user knows. */
export const savePicture = (address: string) =>
  save(address).then(
    () => {
      Toast.show('保存成功');
      return true;
    },
    () => {
      Toast.fail('保存失败');
      return false;
    },
  );
