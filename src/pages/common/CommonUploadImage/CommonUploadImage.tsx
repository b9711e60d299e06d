/*
 * Configures PhotoCamera from the route's params and holds no state itself. Stamping, uploading
 * and handing back are passed down as callbacks, so PhotoCamera decides when each runs. Each photo
 * is turned into a form by uploadForm before it goes to the upload call.
 */
import { PhotoCamera } from '@/component/shared/photos/camera/PhotoCamera';
import type { SelectRule } from '@/component/shared/photos/camera/rules';
import { type Stamps, setWatermark } from '@/component/shared/photos/camera/setWatermark';
import type { UploadApi, UploadedPhoto } from '@/component/shared/photos/uploadBatch';
import type { ScreenProps } from '@/core/routes';
import type { AlbumOptions } from '@/device/photos';
import { baseApi, uploadForm } from '@/services/baseService';

/**
 * `width` is left out of the stamps because it is taken from the picture options, which keeps the
 * two equal.
 */
interface Params extends Omit<Stamps, 'width'> {
  pageTitle?: string;
  /** 9 when absent, and at most. */
  maxLength?: number;
  hasAlbum?: boolean;
  /** Stamps each photo with `textOption` and `imageOption`. */
  hasWatermark?: boolean;
  pictureOptions?: { quality?: number; width?: number };
  openPickerOptions?: AlbumOptions & { selectRule?: SelectRule };
  uploadApi?: UploadApi;
  extraParams?: object;
  /** Gets the photos once all are uploaded. */
  goBack?: (photos: UploadedPhoto[]) => void;
}

const ALBUM_SIZE = { width: 1920, height: 1080 };

/** Takes a few photos, stamps them when asked, uploads them and hands them back. */
export default function CommonUploadImage({ params }: ScreenProps<Params>) {
  const { hasWatermark, textOption, imageOption, uploadApi = baseApi.uploadFile, extraParams = {} } = params;
  // The caller's options are spread last and override the defaults one by one: `{ width: 1280 }`
  // keeps quality 1. A key that is present but undefined also overrides, so leave it out to get
  // the default.
  const pictureOptions = { quality: 1, width: 1920, ...params.pictureOptions };
  const stamps = { textOption, imageOption, width: pictureOptions.width };

  // Without `hasWatermark` no stamp function is passed at all, even if `textOption` or
  // `imageOption` is given.
  return (
    <PhotoCamera
      title={params.pageTitle}
      maxLength={params.maxLength}
      hasAlbum={params.hasAlbum}
      pictureOptions={pictureOptions}
      albumOptions={params.openPickerOptions}
      albumSize={ALBUM_SIZE}
      stamp={hasWatermark ? (photos) => setWatermark(photos, stamps) : undefined}
      upload={async ({ url }) => uploadApi(await uploadForm(url), extraParams)}
      onUploaded={params.goBack}
    />
  );
}
