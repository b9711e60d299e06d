import { PhotoCamera } from '@/component/shared/photos/camera/PhotoCamera';
import type { UploadedPhoto } from '@/component/shared/photos/uploadBatch';
import { deviceScreenHeight, deviceScreenWidth } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { baseApi } from '@/services/baseService';

interface UploadedPage {
  imgUrl: string;
  imgId: string;
}

interface Params {
  /** 9 when absent, and at most. */
  maxLength?: number;
  /** Gets the pages once all are uploaded. */
  goBack?: (pages: UploadedPhoto<UploadedPage>[]) => void;
}

/** Sharp enough to read a page in full. */
const SIZE = { width: deviceScreenWidth * 3, height: deviceScreenHeight * 3 };
const QUALITY = 0.8;

async function uploadPage({ url }: { url: string }): Promise<UploadedPage> {
  const { fileUrl, fileId } = await baseApi.uploadFileCommon({ url });
  return { imgUrl: fileUrl, imgId: fileId };
}

/** Photographs the signed pages of a contract. */
export default function UploadContractMainBody({ params }: ScreenProps<Params>) {
  return (
    <PhotoCamera
      title="请上传完整的主体合同"
      maxLength={params.maxLength}
      pictureOptions={{ quality: QUALITY, width: SIZE.width }}
      albumOptions={{ quality: QUALITY }}
      albumSize={SIZE}
      upload={uploadPage}
      onUploaded={params.goBack}
    />
  );
}
