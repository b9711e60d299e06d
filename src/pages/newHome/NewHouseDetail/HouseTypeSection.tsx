import { TitledCard } from '@/component/shared/details/TitledCard';
import { NavigationService } from '@/core/NavigationService';
import { type HouseTypeGroup, TabbedGallery } from '../gallery/TabbedGallery';

/** The house types of the project by their rooms. */
export const HouseTypeSection = ({ housearray, houseId }: { housearray: HouseTypeGroup[]; houseId: string }) => (
  <TitledCard
    title="户型介绍"
    onMore={
      housearray.length
        ? () =>
            NavigationService.goPage(
              { detailKind: 3, title: '户型相册', data: housearray, intoType: 'more', houseId },
              'ImageDetailView',
            )
        : undefined
    }
  >
    <TabbedGallery
      informationShow
      data={housearray}
      houseId={houseId}
      clickCallBack={(houseTypeItem) => NavigationService.goPage({ houseTypeItem }, 'HouseTypeDetails')}
    />
  </TitledCard>
);
