import { DetailsPage } from '@/component/shared/details/DetailsPage';
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import { useLoad } from '@/core/hooks/useLoad';
import type { ScreenProps } from '@/core/routes';
import { baseApi } from '@/services/baseService';
import { HouseAlbum } from '../parts/HouseAlbum';
import { TopCard } from './TopCard';
import { type HouseParams, useHouse } from './useHouse';

/** Another house that is handed to the open page begins it anew: nothing of the old one stays. */
export default function HouseDetail({ params }: ScreenProps<HouseParams>) {
  return <HousePage key={`${params.kind} ${params.id}`} {...params} />;
}

/** A house for sale or for rent, with everything an agent does on it. */
function HousePage(params: HouseParams) {
  const { showButton = true, whichPage = 0 } = params;
  const house = useHouse(params);
  const { data: settings } = useLoad(() => baseApi.getConfigByKeys(['house_show_address']), []);

  return (
    <DetailsPage
      load={house.load}
      title="房源详情"
      notice={house.isHidden ? <EmptyStates Type="hiddenHouseDetail" _Flex /> : undefined}
      picture={(record) => (
        <HouseAlbum
          houseId={house.id}
          isForSale={house.codes.isForSale}
          survey={house.survey}
          surveyStatus={record.surveyStatus}
        />
      )}
      intro={(record) => (
        <TopCard
          house={house}
          record={record}
          showsDoor={Boolean(settings?.house_show_address.available)}
          showsFeedback={showButton && whichPage !== 1}
          onMinimumPrice={() => {}}
        />
      )}
    />
  );
}
