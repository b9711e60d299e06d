/*
 * Binds the user's Douyin number and lists the videos published under it. The stored number is
 * shown at once, and the profile's answer replaces it when it differs. Binding and profile both go
 * through keep, which brings storage, bound number, typed text and mode into line. The bound
 * number drives the list; the typed one has no effect on it until it is bound. A tapped video goes
 * back to the caller if one asked for it, and is otherwise played.
 */
import { useEffect, useState } from 'react';
import { Toast } from '@/component/PQComponent/Toast';
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import { AppStorage } from '@/core/AppStorage';
import { useLoad } from '@/core/hooks/useLoad';
import { useScreen } from '@/core/hooks/useScreen';
import { deviceWidth, scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { accountService } from '@/services/accountService';
import { type DyLibraryVideo, personalCenterApi } from '@/services/personalCenterService';
import { VideoGrid } from '../parts/VideoGrid';
import { NumberRow } from './NumberRow';

interface Params {
  /** Takes the tapped video; without it a tap plays. */
  selectVideoCallback?: (video: DyLibraryVideo) => void;
}

/**
 * The m3u8 address is preferred, and the plain video address serves when that is missing or empty.
 */
const watch = ({ m3u8Url, videoUrl, thumb }: DyLibraryVideo) =>
  NavigationService.goPage({ video: { url: m3u8Url || videoUrl, thumb } }, 'VideoWatch');

/** The number by which Douyin knows the user, and what he has published there. */
export default function VideoAccountBind({ params: { selectVideoCallback } }: ScreenProps<Params>) {
  // Read from storage in an initializer, so only the first render touches it.
  const [boundNumber, setBoundNumber] = useState(() => AppStorage.get('UserDyAccount') ?? '');
  const [dyAccount, setDyAccount] = useState(boundNumber);
  // Without a bound number the page opens with the field, as there is nothing to show.
  const [isEdit, setEdit] = useState(!boundNumber);
  const { closeScreen } = useScreen();

  // An empty number is kept too: it clears the stored one and brings back the field.
  const keep = (number: string) => {
    AppStorage.save('UserDyAccount', number);
    setBoundNumber(number);
    setDyAccount(number);
    setEdit(!number);
  };
  // A profile without a number becomes '', which differs from undefined, the state before an
  // answer. So the effect below can tell "no number" from "not known yet".
  const profile = useLoad(async () => String((await accountService.getUserInfo()).douyinUserId ?? ''), []);
  // biome-ignore lint/correctness/useExhaustiveDependencies: what is being typed stays unless the profile names another number
  useEffect(() => {
    if (profile.data !== undefined && profile.data !== boundNumber) keep(profile.data);
  }, [profile.data]);

  const list = usePagedList(
    (page) =>
      personalCenterApi.myDyVideoList({
        page,
        size: 10,
        douyinUserId: boundNumber,
        cityCode: AppStorage.get('regionCode') ?? '',
      }),
    [boundNumber],
  );

  const bindDyAccount = async () => {
    if (!dyAccount.trim()) return Toast.show('请输入抖音号');
    const isBound = await personalCenterApi.bindDyAccount({ douyinUserId: dyAccount }, true).then(
      () => true,
      () => false,
    );
    // After a failure nothing is kept: the field stays open with what was typed.
    if (!isBound) return;
    keep(dyAccount.trim());
    // An answer of before would bring the former number back.
    void profile.reload();
    // boundNumber is still the value from before keep. A changed number reloads the list through
    // its dependency; binding "abc" over "abc" changes nothing there, so the list is refreshed by
    // hand.
    if (dyAccount.trim() === boundNumber) list.refresh();
  };
  const select = (video: DyLibraryVideo) => {
    if (!selectVideoCallback) return watch(video);
    selectVideoCallback(video);
    // The caller gets the video before this screen closes, so its film is in place when it is seen
    // again.
    closeScreen();
  };

  return (
    <Page title="我的抖音" rightTitle={isEdit ? '确定' : undefined} rightClick={bindDyAccount}>
      <NumberRow
        dyAccount={dyAccount}
        isEdit={isEdit}
        onChange={setDyAccount}
        onEdit={() => setEdit(true)}
        onCancel={() => {
          // Drops what was typed and goes back to the bound number; storage was not touched while
          // typing.
          setDyAccount(boundNumber);
          setEdit(false);
        }}
      />
      <VideoGrid
        list={list}
        title="抖音视频库"
        columns={2}
        size={CELL}
        gap={GAP}
        margin={scaleSize(24)}
        coverOf={({ thumb, duration }) => ({ thumb, duration: duration || undefined })}
        onPress={select}
        onPlay={selectVideoCallback && watch}
        skeleton="singleLine"
        empty={<EmptyStates Type="emptyData" reduceHeight={400} />}
        onEndReachedThreshold={0.2}
      />
    </Page>
  );
}

const GAP = scaleSize(16);
/**
 * The 64 are both margins of 24 and the gap of 16 between the two columns; a change to one of
 * these must be made here too.
 */
const WIDTH = (deviceWidth - scaleSize(64)) / 2;
/**
 * Keeps a proportion of 343 to 457, so a cell 343 wide is 457 high.
 */
const CELL = { width: WIDTH, height: (WIDTH * 457) / 343 };
