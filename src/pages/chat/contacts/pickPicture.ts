import { launchImageLibraryAsync } from 'expo-image-picker';
import { Toast } from '@/component/PQComponent';
import { baseApi, uploadForm } from '@/services/baseService';

/** The address of a picture that the user has chosen and that is uploaded by now; nothing when there is none. */
export async function pickPicture() {
  const { assets } = await launchImageLibraryAsync({ mediaTypes: ['images'] });
  if (!assets?.length) return;
  Toast.loading('上传中...');
  try {
    const { httpPath } = await baseApi.uploadFile(await uploadForm(assets[0].uri));
    Toast.clear();
    return httpPath;
  } catch {
    Toast.show('上传文件失败,请重新上传');
  }
}
