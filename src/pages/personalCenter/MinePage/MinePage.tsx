/*
 * Puts the user's own page together from useMineData, the rights and id in AppStorage, and the
 * picture of the current skin. Rights and statuses decide which cards appear between the person
 * card and the services. Pulling down refreshes the data as a whole, whereas proving one's
 * identity or opening a further role reloads just the part concerned. The scroll view writes its
 * offset into an Animated.Value that MineHeader, which stays outside the scrolled content, reads.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Button, Dialog, Toast } from '@/component/PQComponent';
import { NormalHeader } from '@/component/shared/lists/NormalHeader';
import { type SpringScrollHandle, SpringScrollView } from '@/component/shared/lists/SpringScrollView';
import { headerH } from '@/component/shared/page/StatusBarSpacer';
import { WatermarkContainer } from '@/component/shared/page/WatermarkContainer';
import { RemoteImageBackground } from '@/component/shared/photos/RemoteImageBackground';
import { WorkCard } from '@/component/shared/work/WorkCard';
import { AppStorage } from '@/core/AppStorage';
import { useScreen } from '@/core/hooks/useScreen';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { REAL_NAME } from '@/core/realNameStatus';
import { BACKGROUND_COLOR } from '@/core/ThemeTokens';
import { personalCenterApi } from '@/services/personalCenterService';
import { appActions } from '@/store/actions/appActions';
import { useAppDispatch, useAppSelector } from '@/store/appStore';
import { MineHeader, TOP_HEIGHT } from './MineHeader';
import { MineToolsGrid } from './MineToolsGrid';
import { mineTools } from './mineTools';
import { PersonCard } from './PersonCard';
import { isProofMissing, RealNameStrip } from './RealNameStrip';
import { ServicesCard } from './ServicesCard';
import { ShareAppCard } from './ShareAppCard';
import { ShopAndWallet } from './ShopAndWallet';
import { useCareMode } from './useCareMode';
import { useMineData } from './useMineData';

const REFRESH_SHOWN = 1000;
/**
 * The qualificationStatus that earns the badge on PersonCard; any other value, or none yet, shows
 * no badge.
 */
const QUALIFIED = 3;

/** Who the user is to the network, what wants doing, and the way to everything that concerns himself. */
export default function MinePage() {
  const dispatch = useAppDispatch();
  // Read from storage once, at the first render, and kept while the page is mounted. The empty
  // object makes each right read as absent when nothing is stored.
  const [rights] = useState(() => AppStorage.get('Authenticate') ?? {});
  const [ownId] = useState(() => AppStorage.get('Id') ?? '');
  // Besides passing on to a larger look, care mode adds the button at the end of the cards that
  // sets the theme back to the default.
  const isCare = useCareMode();
  // Used only if it is a string; otherwise RemoteImageBackground gets no url, just the gradient
  // given as drawn.
  const { minePageBackgroundImage: picture } = useAppSelector(({ app }) => app.skinResource);
  const { leaveAfter } = useScreen();
  const scroller = useRef<SpringScrollHandle>(null);
  // The ref keeps the value of the first render, so the header stays tied to the same one.
  // Scrolling sets it directly and does not render the page again.
  const scrolled = useRef(new Animated.Value(0)).current;
  const mine = useMineData(ownId, rights);
  const { realNameStatus, companyNum, credit } = mine;
  // Undefined until the user is loaded, which PersonCard, MineHeader and mineTools have to cope
  // with.
  const user = mine.user.data;

  // The spinner ends after a fixed delay and does not wait for the data, which reaches the cards
  // whenever it arrives. The optional call covers a scroll view that is gone by then.
  const onRefresh = () => {
    mine.refresh();
    leaveAfter(REFRESH_SHOWN, () => scroller.current?.endRefresh());
  };
  // Goes to the certificate when the identity is proved and to the verification otherwise. The
  // page opened gets reloadRealName as its callBack, the means to bring the status here up to
  // date.
  const proveIdentity = () =>
    NavigationService.goPage(
      { callBack: mine.reloadRealName },
      realNameStatus === REAL_NAME.certified ? 'Certification' : 'PersonVerifiedWebView',
    );
  const becomeTalent = () =>
    Dialog.show({
      type: 'confirm',
      title: '提示',
      content: '确认开通店内达人角色吗？开通后可切换到达人角色，进行达人作业。',
      rightText: '确认',
      confirmAfterClose: true,
      // The user is fetched again only after the change went through. The failure handler is the
      // second argument of then, so it takes a rejected request and leaves everything as it was,
      // but not an error thrown in the success handler.
      onConfirm: () =>
        personalCenterApi.agentChangeSage(true).then(
          () => {
            mine.user.reload();
            Toast.show('操作成功');
          },
          () => undefined,
        ),
    });

  return (
    <View style={styles.page}>
      <WatermarkContainer>
        <SpringScrollView
          ref={scroller}
          refreshHeader={NormalHeader}
          onRefresh={onRefresh}
          onScroll={({ nativeEvent }) => scrolled.setValue(nativeEvent.contentOffset.y)}
          showsVerticalScrollIndicator={false}
        >
          <View style={styles.top}>
            <RemoteImageBackground
              url={typeof picture === 'string' ? picture : undefined}
              drawn={<LinearGradient colors={['#337DE0', '#8DB8F2', '#F5F6F8']} style={StyleSheet.absoluteFill} />}
              imageStyle={StyleSheet.absoluteFill}
            />
            <PersonCard
              ownId={ownId}
              user={user}
              isShopOpen={mine.isShopOpen}
              isQualified={mine.qualificationStatus === QUALIFIED}
              counts={mine.counts}
              creditScore={credit?.creditScore}
            />
          </View>
          <View style={styles.cards}>
            {rights.personAuthentication && isProofMissing(realNameStatus) && (
              <RealNameStrip status={realNameStatus} onPress={proveIdentity} />
            )}
            <ShopAndWallet rights={rights} isShopOpen={mine.isShopOpen} />
            {rights.mineModulesCardButtonListSharePqzfC && <ShareAppCard />}
            <WorkCard work={mine.work} details={{ isSelf: true, userName: '', Id: ownId }} isTotalLink />
            <MineToolsGrid tools={mineTools({ rights, user, companyNum, credit, proveIdentity, becomeTalent })} />
            <ServicesCard hasProfitBoard={rights.homeModulesfunctionButtonListBIDashBoardProfitBoard} />
            {isCare && <Button isWide text="回到标准版" onPress={() => dispatch(appActions.setAppTheme('default'))} />}
          </View>
        </SpringScrollView>
      </WatermarkContainer>
      <MineHeader rights={rights} user={user} scrolled={scrolled} />
    </View>
  );
}

/**
 * Room under headerH that keeps the person card clear of the header's controls.
 */
const BAR = scaleSize(88);
/** The cards below lie over the end of the picture. */
const OVERLAP = scaleSize(44);
const GAP = scaleSize(20);

/**
 * The bottom padding of top and the negative margin of cards belong together: 44 + 20 of padding
 * less 44 of overlap leaves a gap of 20 below the person card, the same as between the cards.
 * Where minHeight makes top taller than its content, the gap grows. Changing OVERLAP alone keeps
 * this sum right.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  top: { minHeight: TOP_HEIGHT, paddingTop: headerH + BAR, paddingBottom: OVERLAP + GAP },
  cards: { gap: GAP, marginTop: -OVERLAP, paddingHorizontal: scaleSize(24), paddingBottom: scaleSize(40) },
});
