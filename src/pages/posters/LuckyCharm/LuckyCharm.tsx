/*
 * Shows the lucky draw poster with the agent's details and code laid over it, and offers to share
 * or save that view as a picture. The code and the number of people counted load separately, so
 * either can appear first. The number has two sources, the request made here and an event carrying
 * a newer number, and both write the same state. The share panel closes itself once sharing or
 * saving has succeeded.
 */
import { useEffect, useRef, useState } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { BottomSheet } from '@/component/shared/overlays/BottomSheet';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { Page } from '@/component/shared/page/Page';
import { useNewLook } from '@/component/shared/page/useNewLook';
import { PosterAgent } from '@/component/shared/sharing/PosterAgent';
import { PosterShareBar } from '@/component/shared/sharing/PosterShareBar';
import { useViewSharing } from '@/component/shared/sharing/useViewSharing';
import { AppStorage } from '@/core/AppStorage';
import { useEvent } from '@/core/events';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { FONT_WEIGHT, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { baseApi } from '@/services/baseService';
import { luckyCharmApi } from '@/services/postersService';
import { appActions } from '@/store/actions/appActions';
import { useAppDispatch } from '@/store/appStore';

/**
 * Read afresh at each call; without a stored id the requests carry an empty string.
 */
const ownId = () => AppStorage.get('Id') ?? '';

/** The poster of the lucky draw: who comes through its code is counted for the agent. */
export default function LuckyCharm() {
  const dispatch = useAppDispatch();
  // The flag is false while this page is mounted and goes back to true on leaving. Without the
  // cleanup it would stay false for the rest of the app. The void makes the cleanup return
  // nothing, as React expects.
  useEffect(() => {
    dispatch(appActions.updateiSActivitySwiper(false));
    return () => void dispatch(appActions.updateiSActivitySwiper(true));
  }, [dispatch]);

  const { data: code } = useLoad(() => baseApi.getMiniAppQrCode({ type: 1, brokerId: ownId() }), []);
  /** As counted last, here or by the list of those people. */
  const [shareNum, setShareNum] = useState(0);
  // The loader writes to shareNum instead of returning the number, so that the event below can
  // replace it too. A missing answer counts as 0.
  const { reload } = useLoad(async () => {
    const counted = await luckyCharmApi.getLuckyCharmInviteUserNums({ page: 1, size: 10, agentId: ownId() });
    setShareNum(counted?.num ?? 0);
  }, []);
  // LuckyCharmLog emits this with the number it has just loaded, which keeps this page in step
  // without a request of its own.
  useEvent('refreshLuckyCharmInviteUserNums', setShareNum);
  useNewLook(reload);

  const [isSharing, setSharing] = useState(false);
  const close = () => setSharing(false);
  // Points at the view around picture and agent strip, the part that is turned into an image; the
  // button and the count lie outside it. collapsable={false} on that view keeps Android from
  // flattening it away, which would leave nothing to capture.
  const poster = useRef<View>(null);
  // question feeds the permission dialog, while everything else is spread into the share bar.
  const { question, ...ways } = useViewSharing(poster, { format: 'jpg', onShared: close, onSaved: close });

  return (
    <Page title="锦鲤分享抽幸运大礼" style={styles.page}>
      <ScrollView bounces={false} overScrollMode="never" contentContainerStyle={styles.content}>
        <View ref={poster} collapsable={false}>
          <Image source={require('@/images/posters/lucky_charm.jpg')} style={styles.picture} />
          <PosterAgent code={code?.qrCode} detail={AppStorage.get('StoreName')} style={styles.agent} />
        </View>
        <Pressable
          style={({ pressed }) => [styles.button, pressed && styles.pressed]}
          onPress={() => setSharing(true)}
          accessibilityRole="button"
        >
          <Text style={styles.buttonText}>分享好友抽幸运大礼</Text>
        </Pressable>
        <Count shareNum={shareNum} />
      </ScrollView>
      <BottomSheet isOpen={isSharing} onClosed={close}>
        <View style={styles.ways}>
          <PosterShareBar {...ways} momentsText="分享给微信朋友圈" />
        </View>
      </BottomSheet>
      <ConfirmModal {...question} content="请前往设置中打开相机和相册权限" rightBtnText="确定" />
    </Page>
  );
}

function Count({ shareNum }: { shareNum: number }) {
  // With nobody counted there is nothing to list, so 0 gives plain text and any other number a
  // link to the log.
  if (!shareNum) return <Text style={styles.count}>目前已分享给0人，点击上方按钮去分享</Text>;
  return (
    <Pressable onPress={() => NavigationService.goPage({}, 'LuckyCharmLog')} hitSlop={10} accessibilityRole="link">
      <Text style={[styles.count, styles.link]}>{`目前已分享给${shareNum}人，点击查看 >`}</Text>
    </Pressable>
  );
}

/**
 * The picture takes this width and a height of WIDTH * 1442 / 750, so its proportions hold on
 * every screen size.
 */
const WIDTH = scaleSize(750);

const styles = StyleSheet.create({
  page: { backgroundColor: '#B01B15' },
  content: { alignItems: 'center' },
  picture: { width: WIDTH, height: (WIDTH * 1442) / 750 },
  agent: {
    position: 'absolute',
    left: scaleSize(32),
    right: scaleSize(32),
    bottom: scaleSize(32),
    borderRadius: scaleSize(16),
    backgroundColor: '#FFF8EC',
  },
  button: {
    marginTop: scaleSize(32),
    paddingHorizontal: scaleSize(90),
    borderRadius: scaleSize(48),
    backgroundColor: '#FFD98A',
  },
  pressed: { opacity: 0.8 },
  buttonText: {
    fontSize: TEXT_FONTSIZE.TEXT_18_SIZE,
    lineHeight: scaleSize(96),
    fontWeight: FONT_WEIGHT,
    color: '#B01B15',
  },
  count: { marginVertical: scaleSize(28), fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: '#FFF3DC' },
  link: { textDecorationLine: 'underline' },
  ways: { flexDirection: 'row', paddingVertical: scaleSize(40) },
});
