import { type Photo, render } from '@/device/photos';

/** "up" has the portrait, "down" the emblem. */
export type CardSide = 'up' | 'down';

/** The portrait's side is filed as one reads it, the other as it lies in the camera's frame, wherever a photo is from. */
export async function asFiled(photo: Photo, side: CardSide) {
  const isUpright = photo.width >= photo.height;
  if (isUpright === (side === 'up')) return photo.url;
  return (await render(photo.url, { turn: isUpright ? 90 : 270 })).url;
}
