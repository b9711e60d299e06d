import type { Photo } from '@/device/photos';

const MOST = 9;

export const limitOf = (maxLength = 0) => (maxLength >= 1 && maxLength < MOST ? maxLength : MOST);

/** Which of the remaining photos is selected after one has been taken out. */
export function selectionAfterDelete(selected: number, deleted: number, remaining: number) {
  const moved = deleted < selected ? selected - 1 : selected;
  return Math.max(Math.min(moved, remaining - 1), 0);
}

export interface SelectRule {
  minWidth?: number;
  minHeight?: number;
}

/** Parts picked photos by their size; the refused ones as their places in the choice, counted from 1. */
export function partBySize<P extends Pick<Photo, 'width' | 'height'>>(
  photos: P[],
  { minWidth = 0, minHeight = 0 }: SelectRule = {},
) {
  const isLargeEnough = ({ width, height }: P) => width >= minWidth && height >= minHeight;
  return {
    accepted: photos.filter(isLargeEnough),
    refused: photos.flatMap((photo, index) => (isLargeEnough(photo) ? [] : index + 1)),
  };
}
