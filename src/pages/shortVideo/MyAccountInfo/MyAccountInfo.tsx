import { LinearGradient } from 'expo-linear-gradient';
import { useRef } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { DETAILS_HEADER, DetailsHeader } from '@/component/shared/details/DetailsHeader';
import { NormalHeader } from '@/component/shared/lists/NormalHeader';
import { type SpringScrollHandle, SpringScrollView } from '@/component/shared/lists/SpringScrollView';
import { useRoomBelow } from '@/component/shared/page/PageFooter';
import { WatermarkContainer } from '@/component/shared/page/WatermarkContainer';
import { useScreen } from '@/core/hooks/useScreen';
import { scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { BACKGROUND_COLOR } from '@/core/ThemeTokens';
import type { BoundAccount } from '@/services/shortVideoRecords';
import { platformOf } from '../parts/platforms';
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

const nobody = {} as BoundAccount;

/** What one account at Douyin or Kuaishou has won, and who follows it. */
export default function MyAccountInfo({ params: { accountDetails = nobody } }: ScreenProps<Params>) {
  const { closeScreen } = useScreen();
  const { accountType } = accountDetails;
  const isDouyin = accountType === 'dy';
  const data = useAccountData(accountDetails);
  const scrolled = useRef(new Animated.Value(0)).current;
  const scroller = useRef<SpringScrollHandle>(null);

  const refresh = async () => {
    await data.refresh();
    scroller.current?.endRefresh();
  };

  const paddingBottom = useRoomBelow({}, true);
  return (
    <WatermarkContainer style={styles.page}>
      {/* Stays when the page is pulled. */}
      <Animated.View style={[styles.ground, { transform: [{ translateY: Animated.multiply(scrolled, -1) }] }]}>
        <LinearGradient colors={GROUND} style={StyleSheet.absoluteFill} />
      </Animated.View>
      <SpringScrollView
        ref={scroller}
        refreshHeader={NormalHeader}
        onRefresh={refresh}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scrolled } } }], { useNativeDriver: false })}
        scrollEventThrottle={16}
        contentContainerStyle={{ paddingBottom }}
        showsVerticalScrollIndicator={false}
      >
        <View style={styles.cards}>
          <AccountHead account={accountDetails} overview={data.overview.data} />
          {isDouyin && (
            <>
              <LatestDayCard load={data.latestDay} />
              <PeriodCard period={data.period} overview={data.overview.data} />
              <FansCard chart={data.fansChart} />
              <PortraitCard load={data.portrait} />
            </>
          )}
          {(isDouyin || accountType === 'ks') && <VideosCard account={accountDetails} load={data.videos} />}
        </View>
      </SpringScrollView>
      <DetailsHeader
        title={`我的${platformOf(accountType).name}`}
        isTitled
        isDark
        controls={[]}
        onBack={closeScreen}
        scrolled={scrolled}
        fadeEnd={isDouyin ? DETAILS_HEADER : 10}
      />
    </WatermarkContainer>
  );
}

const GROUND = ['#CFE2FB', BACKGROUND_COLOR.BACKGROUND_VI_COLOR] as const;

const styles = StyleSheet.create({
  page: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  ground: { position: 'absolute', top: 0, left: 0, right: 0, height: DETAILS_HEADER + scaleSize(360) },
  cards: { gap: scaleSize(20), paddingTop: DETAILS_HEADER, paddingHorizontal: scaleSize(24) },
});
