/*
 * Puts together the page of one bound account. A single hook loads the data, and each card gets
 * its own part of it. A Douyin account has all the cards, one of type ks only the head and its
 * videos, any other just the head. Refreshing goes through the hook as well.
 */
import { DETAILS_HEADER } from '@/component/shared/details/DetailsHeader';
import { platformOf } from '@/component/shared/media/videoPlatforms';
import { WatermarkContainer } from '@/component/shared/page/WatermarkContainer';
import { useScreen } from '@/core/hooks/useScreen';
import { scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { BACKGROUND_COLOR } from '@/core/ThemeTokens';
import type { BoundAccount } from '@/services/shortVideoRecords';
import { GroundPage } from '../parts/GroundPage';
import { AccountHead } from './AccountHead';
import { FansCard } from './FansCard';
import { LatestDayCard } from './LatestDayCard';
import { PeriodCard } from './PeriodCard';
import { PortraitCard } from './PortraitCard';
import { useAccountData } from './useAccountData';
import { VideosCard } from './VideosCard';

interface Params {
  accountDetails?: BoundAccount;
}

/**
 * Stands in when the page is opened without an account. Being made once, it is the same object on
 * each render. It has no type, so only the head is drawn.
 */
const nobody = {} as BoundAccount;

/** What one account at Douyin or Kuaishou has won, and who follows it. */
export default function MyAccountInfo({ params: { accountDetails = nobody } }: ScreenProps<Params>) {
  const { closeScreen } = useScreen();
  const { accountType } = accountDetails;
  const isDouyin = accountType === 'dy';
  // Called for each type of account, since a hook must not depend on a condition. The choice of
  // cards comes after it.
  const data = useAccountData(accountDetails);
  // Those that the page before has shown, until newer ones are there.
  const overview = data.userDataOverview.data ?? accountDetails.details;

  // The overview goes to the head and also to the period card, which takes the number of fans from
  // it.
  return (
    <WatermarkContainer>
      <GroundPage
        title={`我的${platformOf(accountType).name}`}
        ground={GROUND}
        groundHeight={DETAILS_HEADER + scaleSize(360)}
        isLight
        onBack={closeScreen}
        fadeEnd={isDouyin ? undefined : 10}
        onRefresh={data.refresh}
      >
        <AccountHead account={accountDetails} overview={overview} />
        {isDouyin && (
          <>
            <LatestDayCard load={data.toDayUserDataTrend} />
            <PeriodCard period={data.period} overview={overview} />
            <FansCard chart={data.fansChart} />
            <PortraitCard load={data.dyFansPortraitData} />
          </>
        )}
        {(isDouyin || accountType === 'ks') && <VideosCard account={accountDetails} load={data.videos} />}
      </GroundPage>
    </WatermarkContainer>
  );
}

const GROUND = ['#CFE2FB', BACKGROUND_COLOR.BACKGROUND_VI_COLOR] as const;
