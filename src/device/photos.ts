import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import {
  type ImagePickerAsset,
  launchCameraAsync,
  launchImageLibraryAsync,
  VideoExportPreset,
} from 'expo-image-picker';
import { Platform } from 'react-native';
import { Device } from '@/core/metrics';
import { surroundings } from '@/core/surroundings';
import { fileSizeOf } from './fileSize';
import { takeStill } from './filmStill';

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

/** A film on this device. */
export interface Film {
  url: string;
  name: string;
  /** By which the phone's album knows it; empty where it doesn't tell. */
  localIdentifier: string;
  /** In bytes. */
  fileSize: number;
  /** In seconds. */
  duration: number;
  /** Address of a picture out of it; empty when none could be taken. */
  still: string;
}

const ONLY_MP4 = '仅支持MP4格式的视频';
const LARGEST_FILM = 100 * 1024 * 1024;
/** By then a film shows what it is about, in seconds. */
const STILL_AT = 10;
const STILL_PATIENCE = 5000;

interface FilmOptions {
  /** Films of other kinds are refused. */
  isMp4?: boolean;
  /** Said of a film above 100 MB. */
  tooLarge?: string;
  /** Stands there until the film is ready. */
  preparing?: string;
}

/** One film of the album; nothing when the user has thought better of it, or was told why it won't do. */
export async function pickFilm({
  isMp4 = false,
  tooLarge = '视频大小不能超过100M',
  preparing = '处理中，请稍后...',
}: FilmOptions = {}): Promise<Film | undefined> {
  const asset = await pickVideo().catch(() => refuse(isMp4 && Platform.OS === 'web' ? ONLY_MP4 : '文件不可用'));
  if (!asset) return undefined;
  const { uri, mimeType, fileName, assetId } = asset;
  if (isMp4 && mimeType !== 'video/mp4' && !/\.mp4$/i.test(fileName ?? uri)) return refuse(ONLY_MP4);
  const fileSize = asset.fileSize ?? (await fileSizeOf(uri));
  if (fileSize > LARGEST_FILM) return refuse(tooLarge);

  const endLoading = surroundings.showLoading(preparing);
  const duration = durationOf(asset);
  const still = await stillOf(uri, duration);
  endLoading();
  return { url: uri, name: fileName ?? '', localIdentifier: assetId ?? '', fileSize, duration, still };
}

const refuse = (text: string) => void surroundings.showMessage(text);

/** An iPhone's own films become mp4 files on the way, which may fail; a browser fails over a file that is no film. */
const pickVideo = () =>
  launchImageLibraryAsync({
    mediaTypes: ['videos'],
    quality: 1,
    videoExportPreset: VideoExportPreset.HighestQuality,
  }).then(({ assets }) => assets?.[0]);

/** Phones count in milliseconds, browsers in seconds. */
function durationOf({ duration }: ImagePickerAsset) {
  const seconds = (duration ?? 0) / (Platform.OS === 'web' ? 1 : 1000);
  return Number.isFinite(seconds) ? seconds : 0;
}

/** A film that ends before gives its last picture. */
function stillOf(url: string, duration: number) {
  const at = Math.min(STILL_AT, Math.max(duration - 0.1, 0));
  let timer: ReturnType<typeof setTimeout>;
  const outOfPatience = new Promise<string>((resolve) => {
    timer = setTimeout(resolve, STILL_PATIENCE, '');
  });
  return Promise.race([takeStill(url, at).catch(() => ''), outOfPatience]).finally(() => clearTimeout(timer));
}

/** What was picked as a JPEG file, made smaller when it does not fit into `within`. */
export async function toPhoto(asset: ImagePickerAsset, within?: Size, quality?: number): Promise<Photo> {
  const { uri, width, height, mimeType, fileSize } = asset;
  const scale = within ? Math.min(within.width / width, within.height / height, 1) : 1;
  if (scale === 1 && mimeType === 'image/jpeg') {
    return { url: uri, width, height, fileSize: fileSize ?? (await fileSizeOf(uri)) };
  }
  return render(uri, { resize: scale < 1 ? { width: Math.floor(width * scale) } : undefined, quality });
}

interface Change {
  crop?: Size & { originX: number; originY: number };
  resize?: Partial<Size>;
  /** Clockwise, in degrees. */
  turn?: number;
  quality?: number;
}

/** A changed copy of a picture, as a JPEG file. */
export async function render(url: string, { crop, resize, turn, quality = QUALITY }: Change): Promise<Photo> {
  const drawing = ImageManipulator.manipulate(url);
  if (crop) drawing.crop(crop);
  if (resize) drawing.resize(resize);
  if (turn) drawing.rotate(turn);
  const picture = await drawing.renderAsync();
  const { uri, width, height } = await picture.saveAsync({ format: SaveFormat.JPEG, compress: quality });
  return { url: uri, width, height, fileSize: await fileSizeOf(uri) };
}
