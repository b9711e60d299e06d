import { LinearGradient } from 'expo-linear-gradient';
import { useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { DETAILS_HEADER, DetailsHeader } from '@/component/shared/details/DetailsHeader';
import { NormalHeader } from '@/component/shared/lists/NormalHeader';
import { type SpringScrollHandle, SpringScrollView } from '@/component/shared/lists/SpringScrollView';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { useRoomBelow } from '@/component/shared/page/PageFooter';
import { AppStorage } from '@/core/AppStorage';
import { useEvent } from '@/core/events';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR } from '@/core/ThemeTokens';
import { VIDEO_STATUS } from '@/services/shortVideoRecords';
import { shortVideoApi } from '@/services/shortVideoService';
import { useVideoDeletion } from '../useVideoDeletion';
import { AccountBlock } from './AccountBlock';
import { AgentBlock } from './AgentBlock';
import { AuthorizationSheet } from './AuthorizationSheet';
import { CreateButtons } from './CreateButtons';
import { DraftModule } from './DraftModule';
import { SwitchAccountSheet } from './SwitchAccountSheet';
import { useAccounts } from './useAccounts';
import { WorkModule } from './WorkModule';

const getNewest = async (status: 1 | 2, size: number) =>
  (await shortVideoApi.getMyShortVideoList({ page: 1, size, status })).data ?? [];

/** The agent's home for short videos: his accounts at other platforms, ways to make a video, drafts and works. */
export default function CreateVideoPage() {
  const [{ checkMyAgentVideoData, PQCollegeAuthentication }] = useState(() => AppStorage.get('Authenticate') ?? {});
  const [sheet, setSheet] = useState<'authorize' | 'switch'>();
  const scrolled = useRef(new Animated.Value(0)).current;
  const scroller = useRef<SpringScrollHandle>(null);
  const { askToDelete, question } = useVideoDeletion();

  const accounts = useAccounts();
  const myShortVideoDraft = useLoad(() => getNewest(VIDEO_STATUS.draft, 3), []);
  const myShortVideoOpus = useLoad(() => getNewest(VIDEO_STATUS.work, 4), []);
  const myAgentVideoSummaryData = useLoad(() => shortVideoApi.getMyAgentData(), [], {
    isWaiting: !checkMyAgentVideoData,
  });
  useEvent('refreshShortVideoCreationBindUserList', accounts.reload);
  useEvent('refreshShortVideoDraftList', myShortVideoDraft.reload);
  useEvent('refreshShortVideoOpusList', myShortVideoOpus.reload);

  const refresh = async () => {
    myShortVideoDraft.reload();
    myShortVideoOpus.reload();
    if (checkMyAgentVideoData) myAgentVideoSummaryData.reload();
    await accounts.reload();
    scroller.current?.endRefresh();
  };

  const paddingBottom = useRoomBelow({}, true);
  return (
    <View style={styles.page}>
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
        <View style={styles.modules}>
          <AccountBlock
            accounts={accounts}
            onAuthorize={() => setSheet('authorize')}
            onSwitch={() => setSheet('switch')}
          />
          <CreateButtons hasCollege={Boolean(PQCollegeAuthentication)} />
          {checkMyAgentVideoData && <AgentBlock load={myAgentVideoSummaryData} />}
          <DraftModule drafts={myShortVideoDraft} isTall={!checkMyAgentVideoData} onDelete={askToDelete} />
          <WorkModule works={myShortVideoOpus} onDelete={askToDelete} />
        </View>
      </SpringScrollView>
      <DetailsHeader title="我的资源" isTitled controls={[]} scrolled={scrolled} fadeEnd={DETAILS_HEADER} />

      <AuthorizationSheet
        isOpen={sheet === 'authorize'}
        onClose={() => setSheet(undefined)}
        onBound={accounts.reload}
      />
      <SwitchAccountSheet
        isOpen={sheet === 'switch'}
        accounts={accounts}
        onClose={() => setSheet(undefined)}
        onAdd={() => setSheet('authorize')}
      />
      <ConfirmModal {...question} />
    </View>
  );
}

const GROUND = ['#337DE0', '#6FA5EA', BACKGROUND_COLOR.BACKGROUND_VI_COLOR] as const;

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  ground: { position: 'absolute', top: 0, left: 0, right: 0, height: 3 * DETAILS_HEADER },
  modules: { gap: scaleSize(20), paddingTop: DETAILS_HEADER + scaleSize(8), paddingHorizontal: scaleSize(24) },
});
