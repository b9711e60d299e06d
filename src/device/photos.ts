import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { type ImagePickerAsset, launchCameraAsync, launchImageLibraryAsync } from 'expo-image-picker';
import { Device } from '@/core/metrics';
import { fileSizeOf } from './fileSize';

interface Size {
  width: number;
  height: number;
}

/** A photo on this device. */
export interface Photo extends Size {
  url: string;
  /** In bytes. */
  fileSize: number;
}

/** From 0 to 1. Android's cameras compress enough by themselves. */
const QUALITY = Device.isiOS ? 0.8 : 1;

export interface AlbumOptions {
  /** How many may be chosen; 1 when absent. A browser lets the user choose more. */
  limit?: number;
  quality?: number;
}

/** Photos of the album, in the order chosen; none when the user has thought better of it. */
export async function pickPhotos({ limit = 1, quality = QUALITY }: AlbumOptions = {}) {
  const { assets } = await launchImageLibraryAsync({
    mediaTypes: ['images'],
    allowsMultipleSelection: limit > 1,
    selectionLimit: limit,
    orderedSelection: true,
    quality,
  });
  return assets ?? [];
}

/** One photo from the phone's own camera app. */
export async function launchCamera() {
  const { assets } = await launchCameraAsync({ mediaTypes: ['images'], quality: QUALITY });
  return assets?.[0];
}

/** What was picked as a JPEG file, made smaller when it does not fit into `within`. */
export async function toPhoto(asset: ImagePickerAsset, within?: Size): Promise<Photo> {
  const { uri, width, height, mimeType, fileSize } = asset;
  const scale = within ? Math.min(within.width / width, within.height / height, 1) : 1;
  if (scale === 1 && mimeType === 'image/jpeg') {
    return { url: uri, width, height, fileSize: fileSize ?? (await fileSizeOf(uri)) };
  }
  return render(uri, { resize: scale < 1 ? { width: Math.floor(width * scale) } : undefined });
}

interface Change {
  crop?: Size & { originX: number; originY: number };
  resize?: Partial<Size>;
  quality?: number;
}

/** A changed copy of a picture, as a JPEG file. */
export async function render(url: string, { crop, resize, quality = QUALITY }: Change): Promise<Photo> {
  const drawing = ImageManipulator.manipulate(url);
  if (crop) drawing.crop(crop);
  if (resize) drawing.resize(resize);
  const picture = await drawing.renderAsync();
  const { uri, width, height } = await picture.saveAsync({ format: SaveFormat.JPEG, compress: quality });
  return { url: uri, width, height, fileSize: await fileSizeOf(uri) };
}
