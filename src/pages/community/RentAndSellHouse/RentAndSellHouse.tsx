import { FoundHouseCard } from '@/component/shared/houseCards/FoundHouseCard';
import { openHouseForRent, openHouseForSale } from '@/component/shared/houseCards/foundHouse';
import { hasLabel, LABEL } from '@/component/shared/houseCards/houseItems';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import { config } from '@/core/config';
import { scaleSize } from '@/core/metrics';
import { isLoading } from '@/core/paging/RefreshState';
import type { ScreenProps } from '@/core/routes';
import { photoAddress } from '@/core/watermark';
import type { HouseListItem } from '@/services/houseRows';
import { houseApi } from '@/services/houseService';
import { ListTabs } from '../parts/ListTabs';

interface Params {
  /** "preOwnedRes" lists houses for sale, anything else those for rent. */
  houseType?: string;
  estateName?: string;
}

const SIZE = 10;
const ROW = scaleSize(260);

/** The search takes all of them; these set no filter. */
const noFilters = {
  ...{ cityAreaId: '', tradeAreaId: '', roleType: '', estateId: '' },
  ...{ priceStart: '', priceEnd: '', areaStart: '', areaEnd: '' },
  sourceStatus: 0,
  ...{ decorationState: null, viewOutSide: null, hasSurveyClaim: null, tags: null, orderBy: null },
  ...{ followEstate: false, followHouse: false, isStoreGroup: false },
};

/** The houses of a community that are for sale, or those for rent, by their bedrooms. */
export default function RentAndSellHouse({ params: { houseType, estateName = '' } }: ScreenProps<Params>) {
  const isForSale = houseType === 'preOwnedRes';
  const load = (roomStart: number, roomEnd: number | null) => (page: number) =>
    houseApi.getESHouseList(
      { ...noFilters, page, size: SIZE, searchText: estateName, roomStart, roomEnd },
      isForSale ? 'preOwnedRes' : 'rentRes',
    );
  const deps = [estateName, isForSale];
  const one = usePagedList(load(1, 1), deps);
  const two = usePagedList(load(2, 2), deps, { isWaiting: isLoading(one.refreshState) });
  const isTwoWaiting = isLoading(one.refreshState) || isLoading(two.refreshState);
  const three = usePagedList(load(3, null), deps, { isWaiting: isTwoWaiting });

  return (
    <Page title={estateName}>
      <ListTabs
        tabs={[
          { key: 'one', caption: `1居室(${one.totalRecords}套)`, list: one },
          { key: 'two', caption: `2居室(${two.totalRecords}套)`, list: two },
          { key: 'three', caption: `3居+(${three.totalRecords}套)`, list: three, skeleton: 'list' },
        ]}
        rowHeight={ROW}
        renderItem={(house) => (
          <FoundHouseCard
            // Rows of one height have no room for the time that is left to prove a house.
            item={{ ...house, houseExpirationTime: undefined }}
            forSale={isForSale}
            marksFilms={false}
            pictureUri={pictureOf(house, isForSale)}
            height={ROW}
            onPress={() => (isForSale ? openHouseForSale : openHouseForRent)(house, 'pushPage')}
          />
        )}
      />
    </Page>
  );
}

/** A house with a tour shows the tour's cover. */
const pictureOf = (house: HouseListItem, isForSale: boolean) =>
  photoAddress(isForSale && hasLabel(house, LABEL.vr) ? house.imgUrl : house.livingRoomImgId, config.IMAGE_COMMON);
