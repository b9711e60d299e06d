import { photoAddress } from '@/core/watermark';
import type { PictureMap } from '@/services/expansionService';

export interface PictureGroup {
  title: string;
  /** The addresses in full. */
  photos: string[];
}

/** What there is of each kind, in the order given; kinds without a picture are left out. */
export const picturesByKind = (
  pictureMap: PictureMap | null | undefined,
  kinds: readonly { key: number; title: string }[],
): PictureGroup[] =>
  kinds
    .map(({ key, title }) => ({
      title,
      photos: (pictureMap?.[key] ?? []).map(({ attachmentId }) => photoAddress(attachmentId, '')),
    }))
    .filter(({ photos }) => photos.length > 0);
