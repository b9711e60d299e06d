import type { ScreenProps } from '@/core/routes';
import type { HouseTypeGroup } from '../gallery/TabbedGallery';
import type { ProjectAlbumGroup } from '../projectAlbum';
import { AlbumPage } from './AlbumPage';
import { HouseTypesPage } from './HouseTypesPage';

interface Shared {
  /** In place of `title`, where that decides what the page offers. */
  sparetitle?: string;
  detailKind?: number;
  intoType?: string;
  houseId?: string;
}

interface HouseTypes extends Shared {
  title: '户型相册';
  data: HouseTypeGroup[];
}

export interface Album extends Shared {
  /** "楼盘相册": its pictures may be saved. */
  title?: string;
  data?: ProjectAlbumGroup[];
  /** Of the viewer that this page was opened from; a tap leads back to it. `picture` counts over all groups, from 1; `left` is without deleted videos. */
  clickImageCallback?: (group: number, picture: number, left: ProjectAlbumGroup[]) => void;
}

const isOfHouseTypes = (params: HouseTypes | Album): params is HouseTypes => params.title === '户型相册';

/** All pictures of an album, or all house types of a project, by their groups. */
export default function ImageDetailView({ params }: ScreenProps<HouseTypes | Album>) {
  return isOfHouseTypes(params) ? <HouseTypesPage {...params} /> : <AlbumPage {...params} />;
}
