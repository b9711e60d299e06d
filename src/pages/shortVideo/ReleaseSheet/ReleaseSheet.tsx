/*
 * Puts together the form for publishing a video or saving it as a draft. The upload starts when
 * the sheet opens, while the user still edits; title, place and ticked platforms are gathered into
 * one form on each render, and useRelease gets it along with the upload. The task it returns says
 * which action is waiting, and greys or disables the controls. Binding an account reloads the
 * accounts, from which the tiles are derived anew.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadedPart } from '@/component/shared/details/LoadedCard';
import { Page } from '@/component/shared/page/Page';
import { events } from '@/core/events';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { isSameId } from '@/core/utils/isSameId';
import { toggled } from '@/core/utils/toggled';
import { videoPublishApi } from '@/services/shortVideoService';
import { bindAccount } from '../parts/bindAccount';
import type { PickedVideo } from '../parts/makeVideo';
import { PlaceRow } from './PlaceRow';
import { PlatformTiles } from './PlatformTiles';
import { TitleCard } from './TitleCard';
import { type PlatformTile, tilesOf } from './tiles';
import { useFilmUpload } from './useFilmUpload';
import { usePlace } from './usePlace';
import { missingIn, useRelease } from './useRelease';
import { useTitle } from './useTitle';

interface Params {
  /** `id` and `title` are those of a draft that it continues. */
  video?: PickedVideo & { id?: string; title?: string };
}

/** Publishes a film of the phone at once on all platforms that the user ticks, or keeps it as a draft. */
export default function ReleaseSheet({ params }: ScreenProps<Params>) {
  // Kept in state without a setter, so later params cannot swap the film under an upload that has
  // begun. Without a video it is an empty object, and nothing is uploaded.
  const [video] = useState<Partial<NonNullable<Params['video']>>>(params.video ?? {});
  // Holds the openId of each ticked tile. Entries may outlive their tile when the accounts are
  // reloaded, so read form.chosen instead.
  const [bindPlatformSet, setBindPlatformSet] = useState<readonly string[]>([]);
  const accounts = useLoad(async () => (await videoPublishApi.postUserThirdAccountList({})) ?? [], []);
  // While the accounts load this works on an empty list, which yields tiles to bind and hence no
  // publish button yet.
  const tiles = tilesOf(accounts.data ?? []);
  const title = useTitle(video.title);
  const film = useFilmUpload(video);
  const { place, pick } = usePlace();

  // Ticks without a tile are dropped here: with a and b ticked and only a left among the tiles,
  // chosen is just a. An id of null marks a film that continues no draft.
  const form = {
    id: video.id ?? null,
    title: title.videoTitle,
    place,
    chosen: bindPlatformSet.filter((key) => tiles.some(({ openId }) => isSameId(openId, key))),
  };
  const { task, publishVideo, saveDraftVideo } = useRelease(form, film, video);

  // A tile to bind returns before anything is ticked by it, so its key never enters the set.
  // Platform 3 has no showBind in tilesOf, which leaves just two platforms to bind.
  const bindPlatform = ({ openId, platform, showBind }: PlatformTile) => {
    if (!showBind) return setBindPlatformSet(toggled(bindPlatformSet, openId));
    return bindAccount(platform === 1 ? 'dy' : 'ks', () => {
      accounts.reload();
      events.emit('refreshShortVideoCreationBindUserList');
    });
  };

  // Platform 3 is always among the tiles and needs no account, so it must not count. With nothing
  // bound the publish button is missing, but a draft can still be saved.
  const hasAccount = tiles.some(({ platform, showBind }) => platform !== 3 && !showBind);
  return (
    <Page
      title="发布"
      scroll
      style={styles.body}
      rightTitle="保存草稿"
      rightTitleStyle={[styles.draft, task && styles.off]}
      rightClick={saveDraftVideo}
      mainButton={
        hasAccount
          ? {
              text: '立即发布',
              onPress: publishVideo,
              isIncomplete: Boolean(missingIn(form)),
              disabled: Boolean(task),
            }
          : undefined
      }
    >
      <TitleCard title={title} film={film} cover={video.videoCover} task={task} />
      <View style={styles.card}>
        <PlaceRow landmark={place.landmark} onPress={pick} />
        <LoadedPart load={accounts}>
          {() => <PlatformTiles tiles={tiles} ticked={form.chosen} onPress={bindPlatform} />}
        </LoadedPart>
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  body: { gap: scaleSize(20), paddingTop: scaleSize(20), paddingHorizontal: scaleSize(24) },
  draft: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
  off: { color: TEXT_COLOR.T_CCC },
  card: { borderRadius: scaleSize(20), overflow: 'hidden', backgroundColor: '#FFFFFF' },
});
