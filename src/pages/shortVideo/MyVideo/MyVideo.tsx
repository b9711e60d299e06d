/*
 * Loads the bound accounts first and then shows the videos of one of them, or a hint when none is
 * bound. The chosen id lives in Videos: the strip sets it, the account is derived from it, and the
 * paged list is keyed on that account, so one tap in the strip changes the whole grid. A tap on a
 * video opens it together with its account.
 */
import Clapperboard from 'lucide-react-native/icons/clapperboard';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { Page } from '@/component/shared/page/Page';
import { useBusy } from '@/core/hooks/useBusy';
import { useLoad } from '@/core/hooks/useLoad';
import { deviceWidth, scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { isSameId } from '@/core/utils/isSameId';
import type { BoundAccount } from '@/services/shortVideoRecords';
import { type AccountVideo, getAccountVideos } from '../parts/accountVideos';
import { getBoundAccounts } from '../parts/boundAccounts';
import { openAccountVideo } from '../parts/openAccountVideo';
import { VideoGrid } from '../parts/VideoGrid';
import { AccountStrip } from './AccountStrip';

/** What the user has published at Douyin and Kuaishou, account by account. */
export default function MyVideo() {
  const accounts = useLoad(() => getBoundAccounts(), []);
  // Videos is rendered only for a list with at least one account; it reads accountList[0] and
  // would fail on an empty one.
  return (
    <Page title="我的视频">
      <LoadedRecord load={accounts} skeleton="list">
        {(accountList) => (accountList.length ? <Videos accountList={accountList} /> : <NoAccount />)}
      </LoadedRecord>
    </Page>
  );
}

/**
 * The two kinds of video are told apart by their fields: one with an itemId has its name in title,
 * the other in caption.
 */
const coverOf = (video: AccountVideo) => ({
  thumb: video.cover,
  duration: video.duration,
  name: 'itemId' in video ? video.title : video.caption,
});

function Videos({ accountList }: { accountList: BoundAccount[] }) {
  const [chosenId, setChosenId] = useState<string>();
  // Until something is chosen, or when the chosen id is no longer in the list, the first account
  // stands in. Account is therefore never undefined here, and the strip rings account.id rather
  // than chosenId.
  const account = accountList.find(({ id }) => isSameId(id, chosenId)) ?? accountList[0];
  // The account's id is the dependency; without it the grid would keep the videos of the account
  // before.
  const list = usePagedList((page) => getAccountVideos(account.accountType, account.id, page), [account.id]);
  const [, run] = useBusy();
  return (
    <>
      <AccountStrip accountList={accountList} chosenId={account.id} onChoose={setChosenId} />
      <VideoGrid
        list={list}
        title="视频列表"
        columns={3}
        size={CELL}
        gap={scaleSize(2)}
        margin={0}
        coverOf={coverOf}
        onPress={(video) => run(() => openAccountVideo(account, video))}
        skeleton="examineList"
      />
    </>
  );
}

const NoAccount = () => (
  <View style={styles.none}>
    <Clapperboard size={scaleSize(200)} color="#C9D8EE" strokeWidth={1} />
    <Text style={styles.title}>未授权抖音或快手账号</Text>
    <Text style={styles.hint}>前往“自媒体”模块授权获得视频信息</Text>
  </View>
);

/**
 * The margin is 0, so only the two gaps of 2 between three columns are taken off: 2 * 2 = 4.
 */
const WIDTH = (deviceWidth - scaleSize(4)) / 3;
/**
 * The height follows the width at 331 to 249, so a cell keeps its shape on every screen width.
 */
const CELL = { width: WIDTH, height: (WIDTH * 331) / 249 };

const styles = StyleSheet.create({
  none: { flex: 1, alignItems: 'center', gap: scaleSize(16), paddingTop: scaleSize(200), backgroundColor: '#FFFFFF' },
  title: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE },
  hint: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
});
