/*
 * Puts the home of the short-video area together from blocks that load on their own. The page owns
 * the four loads, the open sheet and the question before a deletion, and passes them down. Events
 * from elsewhere reload the accounts, the drafts or the works one by one, while pulling down
 * reloads all that the user may see.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DETAILS_HEADER } from '@/component/shared/details/DetailsHeader';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { AppStorage } from '@/core/AppStorage';
import { useEvent } from '@/core/events';
import { useLoad } from '@/core/hooks/useLoad';
import { BACKGROUND_COLOR } from '@/core/ThemeTokens';
import { VIDEO_STATUS } from '@/services/shortVideoRecords';
import { shortVideoApi } from '@/services/shortVideoService';
import { GroundPage } from '../parts/GroundPage';
import { useVideoDeletion } from '../parts/useVideoDeletion';
import { AccountBlock } from './AccountBlock';
import { AgentBlock } from './AgentBlock';
import { AuthorizationSheet } from './AuthorizationSheet';
import { CreateButtons } from './CreateButtons';
import { DraftModule } from './DraftModule';
import { SwitchAccountSheet } from './SwitchAccountSheet';
import { useAccounts } from './useAccounts';
import { WorkModule } from './WorkModule';

/**
 * Takes the first page alone; an empty answer or one without data becomes an empty list, so the
 * modules can read its length.
 */
const getNewest = async (status: 1 | 2, size: number) =>
  (await shortVideoApi.getMyShortVideoList({ page: 1, size, status }))?.data ?? [];

/** The agent's home for short videos: his accounts at other platforms, ways to make a video, drafts and works. */
export default function CreateVideoPage() {
  // Permissions are read once per mount. With nothing stored both are undefined, which hides the
  // agents' block and the college button.
  const [{ checkMyAgentVideoData, PQCollegeAuthentication }] = useState(() => AppStorage.get('Authenticate') ?? {});
  // One state for both sheets, so they cannot be open together: undefined means none, and setting
  // 'authorize' while 'switch' is open replaces it.
  const [sheet, setSheet] = useState<'authorize' | 'switch'>();
  const { askToDelete, question } = useVideoDeletion();

  const accounts = useAccounts();
  // DraftModule offers its link to all drafts at three rows, so a smaller size here would make
  // that link disappear.
  const myShortVideoDraft = useLoad(() => getNewest(VIDEO_STATUS.draft, 3), []);
  const myShortVideoOpus = useLoad(() => getNewest(VIDEO_STATUS.work, 4), []);
  // Without the permission the load is told to wait, and refresh leaves it out on the same
  // condition; the two must stay in step.
  const myAgentVideoSummaryData = useLoad(async () => (await shortVideoApi.getMyAgentData()) ?? {}, [], {
    isWaiting: !checkMyAgentVideoData,
  });
  useEvent('refreshShortVideoCreationBindUserList', accounts.reload);
  useEvent('refreshShortVideoDraftList', myShortVideoDraft.reload);
  useEvent('refreshShortVideoOpusList', myShortVideoOpus.reload);

  const refresh = async () => {
    myShortVideoDraft.reload();
    myShortVideoOpus.reload();
    if (checkMyAgentVideoData) myAgentVideoSummaryData.reload();
    // Only the accounts are awaited: the refresh counts as done once they are back, while the
    // other lists may still be loading.
    await accounts.reload();
  };

  return (
    <View style={styles.page}>
      <GroundPage title="我的资源" ground={GROUND} groundHeight={3 * DETAILS_HEADER} onRefresh={refresh}>
        <AccountBlock
          accounts={accounts}
          onAuthorize={() => setSheet('authorize')}
          onSwitch={() => setSheet('switch')}
        />
        <CreateButtons hasCollege={Boolean(PQCollegeAuthentication)} />
        {checkMyAgentVideoData && <AgentBlock load={myAgentVideoSummaryData} />}
        <DraftModule drafts={myShortVideoDraft} isTall={!checkMyAgentVideoData} onDelete={askToDelete} />
        <WorkModule works={myShortVideoOpus} onDelete={askToDelete} />
      </GroundPage>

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

/**
 * Stands below the component that uses it, which works because the component reads it when it
 * renders, after the whole module has run.
 */
const GROUND = ['#337DE0', '#6FA5EA', BACKGROUND_COLOR.BACKGROUND_VI_COLOR] as const;

const styles = StyleSheet.create({ page: { flex: 1 } });
