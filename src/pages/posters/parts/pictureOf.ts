import { photoAddress } from '@/core/watermark';
import type { HouseListItem } from '@/services/houseRows';

/** The cover of a house, else a living room; nothing for one without photos. */
export const pictureOf = ({ imgUrl, livingRoomImgId }: HouseListItem, size: string) =>
  photoAddress(imgUrl || livingRoomImgId, size);
