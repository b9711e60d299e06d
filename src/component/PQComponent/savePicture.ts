import { save } from '@/device/album';
import { Toast } from './Toast';

/** Saves a picture and says so. Without the permission nothing comes back, and nothing more is to be said. */
export const savePicture = (address: string) =>
  save(address).then(
    () => Toast.show('保存成功'),
    () => Toast.fail('保存失败'),
  );
