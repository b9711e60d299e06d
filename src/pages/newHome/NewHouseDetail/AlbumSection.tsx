import { TitledCard } from '@/component/shared/details/TitledCard';
import { NavigationService } from '@/core/NavigationService';
import { TabbedGallery } from '../gallery/TabbedGallery';
import type { ProjectAlbumGroup } from '../projectAlbum';

/** The pictures and videos of the project by what they show. */
export const AlbumSection = ({ array }: { array: ProjectAlbumGroup[] }) => (
  <TitledCard
    title="楼盘相册"
    onMore={
      array.length
        ? () =>
            NavigationService.goPage(
              { detailKind: 3, title: '楼盘相册', data: array, intoType: 'more' },
              'ImageDetailView',
            )
        : undefined
    }
  >
    <TabbedGallery
      data={array}
      clickCallBack={(indexI, indexII) =>
        NavigationService.goPage(
          { detailKind: 3, data: array, indexI, indexII, title: '楼盘相册', issale: true },
          'ImageWatch',
        )
      }
    />
  </TitledCard>
);
