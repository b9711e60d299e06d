import { overlaySlot } from '@/component/PQComponent/overlay/overlays';
import { type Photo, render } from '@/device/photos';
import type { CropArea } from './CropBox';

interface Size {
  width: number;
  height: number;
}

const slot = overlaySlot();

/** Lets the user choose the part of a photo; it comes back in that many points, or not at all. */
export async function cropPicture(photo: Photo, size: Size) {
  const { CropBox } = await import('./CropBox');
  const area = await new Promise<CropArea | undefined>((answer) =>
    slot.show(<CropBox photo={photo} size={size} onAnswer={answer} />),
  );
  slot.clear();
  return area && render(photo.url, { crop: inside(area, photo), resize: size });
}

/** Whole points, none of them beside the photo. */
function inside(area: CropArea, { width, height }: Size): CropArea {
  const originX = Math.min(Math.max(Math.round(area.originX), 0), width - 1);
  const originY = Math.min(Math.max(Math.round(area.originY), 0), height - 1);
  return {
    originX,
    originY,
    width: Math.min(Math.max(Math.round(area.width), 1), width - originX),
    height: Math.min(Math.max(Math.round(area.height), 1), height - originY),
  };
}
