import { Toast } from '@/component/PQComponent/Toast';
import { getFileMime, getFileName } from '@/device/fileNames';
import { saveFile } from '@/device/saveFile';

/** Saves a file where the user finds it again, and says what became of it. */
export const FileDownloader = {
  async download(address: string, { fileName = getFileName(address) }: { fileName?: string } = {}) {
    if (!getFileMime(address)) return Toast.fail('未知文件类型');
    Toast.loading('下载中...');
    try {
      if (await saveFile(address, fileName)) Toast.show('下载成功,请打开文件管理查看');
      else Toast.clear();
    } catch {
      Toast.fail('下载失败');
    }
  },
};
