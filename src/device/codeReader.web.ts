/*
 * Finds the text of a QR code in what a canvas can draw: `codeIn` takes a picture or a video frame
 * with its size, and `readCode` first loads a picture by its address. Without a code the answer is
 * undefined.
 */
import type { readCode as read } from './codeReader';

/** Larger pictures take long to search and are read no better. */
const LARGEST = 800;

export async function codeIn(picture: CanvasImageSource, width: number, height: number) {
  // A video has no size before its first frame.
  if (!width || !height) return undefined;
  // 1920 by 1080 becomes 800 by 450; smaller pictures keep their size.
  const scale = Math.min(LARGEST / Math.max(width, height), 1);
  const canvas = document.createElement('canvas');
  canvas.width = Math.round(width * scale);
  canvas.height = Math.round(height * scale);
  const drawing = canvas.getContext('2d', { willReadFrequently: true });
  if (!drawing) return undefined;
  drawing.drawImage(picture, 0, 0, canvas.width, canvas.height);
  const { data } = drawing.getImageData(0, 0, canvas.width, canvas.height);
  const { default: jsQR } = await import('jsqr');
  return jsQR(data, canvas.width, canvas.height)?.data;
}

export const readCode: typeof read = async (url) => {
  const picture = new Image();
  picture.src = url;
  await picture.decode();
  return codeIn(picture, picture.naturalWidth, picture.naturalHeight);
};
