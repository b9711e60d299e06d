/*
 * Puts the home tab together: hooks deliver the data, the scroll state and the two checks, and the
 * markup turns them into sections that drop out when they have nothing to show. The header and the
 * category bar are each built once and placed twice, in the scrolling content and in a layer above
 * it that follows the scroll position. The alerts at the end take turns: first the shop owner's,
 * then the qualification, then the honours. A pull to refresh repeats the qualification check and
 * the data loads.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { NormalHeader } from '@/component/shared/lists/NormalHeader';
import { type SpringScrollHandle, SpringScrollView } from '@/component/shared/lists/SpringScrollView';
import { RemoteImageBackground } from '@/component/shared/photos/RemoteImageBackground';
import { AppStorage } from '@/core/AppStorage';
import type { Load } from '@/core/hooks/useLoad';
import { deviceWidth, scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { TabProps } from '@/core/routes';
import { BACKGROUND_COLOR } from '@/core/ThemeTokens';
import { useAppSelector } from '@/store/appStore';
import { BANNER_HEIGHT, BannerCarousel } from './BannerCarousel';
import { HeadlineTicker, tickerStyle } from './HeadlineTicker';
import { HomeAppGrid } from './HomeAppGrid';
import { HEADER_HEIGHT, HomeHeader } from './HomeHeader';
import { HomeVideoList, VIDEO_ROW } from './HomeVideoList';
import { HonorRankingAlert } from './HonorRankingAlert';
import { HonorView } from './HonorView';
import { wantsHonours } from './honourPages';
import { PrimaryButtons } from './PrimaryButtons';
import { QualificationAlert } from './QualificationAlert';
import { QuotationAnalysis } from './QuotationAnalysis';
import { ShopOwnerAuditAlert } from './ShopOwnerAuditAlert';
import { useCompanyCheck } from './useCompanyCheck';
import { useHomeData } from './useHomeData';
import { useQualificationCheck } from './useQualificationCheck';
import { useScrollingHeader } from './useScrollingHeader';
import { useTabMoves } from './useTabMoves';
import { CATEGORY_BAR_HEIGHT, VideoCategoryBar } from './VideoCategoryBar';

export default function HomePage({ navigation }: TabProps) {
  // Read from storage once, on mount; what is stored later is not picked up while the page lives.
  // With nothing stored, the empty object leaves every permission undefined, which hides the parts
  // that depend on one. The unchanging identity also lets the memoised children skip renders.
  const [authenticate] = useState(() => AppStorage.get('Authenticate') ?? {});
  // The function itself is handed over, not its result, so React calls it on the first render
  // alone and the answer then stays fixed.
  const [modalVisible] = useState(wantsHonours);
  const { appTheme, skinResource } = useAppSelector((state) => state.app);
  const { primaryButton, secondaryButton } = useAppSelector((state) => state.home);
  // Selects a yes or no and not the count, so going from 3 unread messages to 4 yields the same
  // value.
  const hasUnreadChats = useAppSelector((state) => state.im.imTotalUnreadNum > 0);
  // HomeVideoList gets appTheme and makes this same comparison for itself, so a change of the
  // theme's name has to be made in both places.
  const isCare = appTheme === 'elderly';

  useTabMoves(navigation);
  const qualification = useQualificationCheck(authenticate);
  const home = useHomeData(authenticate);
  const scrolling = useScrollingHeader();
  const scroller = useRef<SpringScrollHandle>(null);
  // The checks are compared strictly with true and false, since an answer may not be there yet. A
  // company check that is neither opens no alert, but still holds back the qualification alert and
  // the honours; the honours wait until both checks are exactly false.
  const company = useCompanyCheck();

  // Starts the check and the loads without waiting for them, then ends the pull animation in the
  // same call. New data arrives afterwards through the hooks, while the old stays in view where a
  // hook keeps it.
  const onRefresh = () => {
    qualification.check();
    home.refresh();
    scroller.current?.endRefresh();
  };

  // Banners still loading and banners that came back empty both give length 0 here; awaitsBanners
  // tells them apart.
  const banners = home.banners.data ?? [];
  // While the first banners are on their way, the top block is pushed down by BANNER_HEIGHT, so it
  // does not jump when the carousel fills that space. Without the permission, or once the answer
  // is empty, it moves up to HEADER_HEIGHT, just clear of the absolutely placed header.
  const awaitsBanners = isAwaited(home.banners) && authenticate.homeModulesbanner;
  // White icons need a banner behind them. Care mode, a page without banners and the white layer
  // shown after scrolling all give a light ground, so each of them turns the header dark.
  const header = (
    <HomeHeader
      authenticate={authenticate}
      isDark={isCare || !banners.length || scrolling.isOverPage}
      hasUnread={hasUnreadChats || home.msgUnreadCount > 0}
    />
  );
  // The chosen index lives in home and not in the bar, so the copy in the content and the pinned
  // one agree whichever was pressed.
  const categories = (
    <VideoCategoryBar selected={home.videoCategorizeIndex} onSelect={home.selectVideos} isCare={isCare} />
  );

  // The pinned header ignores touches until isOverPage, otherwise it would catch presses meant for
  // the header in the content while itself faded out. Both pinned copies are aria-hidden so that a
  // screen reader does not meet the same buttons twice. Everything above the category bar sits in
  // the one view that reports its layout to the scrolling hook; a section added outside it would
  // be missing from that measure.
  return (
    <View style={styles.page}>
      <RemoteImageBackground url={textOf(skinResource.homePageBackgroundImage)} imageStyle={StyleSheet.absoluteFill} />
      <SpringScrollView
        ref={scroller}
        refreshHeader={NormalHeader}
        onRefresh={onRefresh}
        onScroll={scrolling.onScroll}
        scrollEventThrottle={1}
        onMomentumScrollBegin={NavigationService.changeDisablePushAction}
        showsVerticalScrollIndicator={false}
      >
        <View onLayout={scrolling.onTopLayout}>
          {(isCare || !banners.length) && <LinearGradient colors={['#D6E6FC', '#F5F6F8']} style={styles.gradient} />}
          <Animated.View style={[styles.header, { opacity: scrolling.inPage }]}>{header}</Animated.View>
          {banners.length > 0 && <BannerCarousel banners={banners} isShadeLight={isCare} />}
          <View style={[styles.top, !banners.length && { marginTop: awaitsBanners ? BANNER_HEIGHT : HEADER_HEIGHT }]}>
            <PrimaryButtons {...{ primaryButton, secondaryButton, isCare }} skin={skinResource} />
            {!isCare && <HomeAppGrid secondaryButton={secondaryButton} />}
          </View>
          <HonorView Authenticate={authenticate} skinResource={skinResource} />
          {isAwaited(home.headlines) && <View style={tickerStyle} />}
          {home.headlines.data?.length ? <HeadlineTicker headlines={home.headlines.data} /> : null}
          <QuotationAnalysis
            authenticate={authenticate}
            quotationAnalysisData={home.quotationAnalysisData}
            unreadCount={home.unreadCount}
            appTheme={appTheme}
          />
        </View>
        {categories}
        {isAwaited(home.videos) && <View style={styles.videos} />}
        {home.videos.data?.length ? <HomeVideoList pqVideoList={home.videos.data} appTheme={appTheme} /> : null}
      </SpringScrollView>

      <Animated.View
        aria-hidden
        pointerEvents={scrolling.isOverPage ? 'auto' : 'none'}
        style={[styles.header, styles.white, { opacity: scrolling.opacity }]}
      >
        {header}
      </Animated.View>
      <Animated.View aria-hidden style={[styles.bar, { transform: [{ translateY: scrolling.barPlace }] }]}>
        {categories}
      </Animated.View>

      <ShopOwnerAuditAlert isOpen={company.isAsked === true} close={company.close} />
      <QualificationAlert
        isOpen={qualification.isAsked === true && company.isAsked === false}
        close={qualification.close}
        canBeSilenced={authenticate.qualificationModalNotShowSelect}
      />
      <HonorRankingAlert
        modalVisible={modalVisible}
        isHeld={company.isAsked !== false || qualification.isAsked !== false}
        skinResource={skinResource}
      />
    </View>
  );
}

/** Until its first answer a part keeps its place, so that the page does not jump. */
const isAwaited = ({ data, status }: Load<unknown>) => !data && status === 'loading';

/**
 * A skin entry can also be a boolean, which is no address; it becomes undefined, as if there were
 * no picture.
 */
const textOf = (value: string | boolean | undefined) => (typeof value === 'string' ? value : undefined);

/**
 * The gradient is as high as a 16:9 picture across the screen: a width of 360 gives 202.5. The
 * placeholder for videos holds three rows, which is six cards in two columns.
 */
const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  gradient: { position: 'absolute', top: 0, left: 0, right: 0, height: (deviceWidth * 9) / 16 },
  header: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 2 },
  white: { backgroundColor: '#FFFFFF' },
  bar: {
    position: 'absolute',
    top: HEADER_HEIGHT,
    left: 0,
    right: 0,
    height: CATEGORY_BAR_HEIGHT,
    zIndex: 2,
    backgroundColor: '#FFFFFF',
  },
  videos: { height: 3 * VIDEO_ROW },
  top: {
    minHeight: scaleSize(190),
    backgroundColor: '#FFFFFF',
    borderRadius: scaleSize(16),
  },
});
