/*
 * Shows an album as a full-screen viewer whose position is one index counted over the pictures of
 * all groups. The groups come from the parameters, from a loaded house survey, or from what the
 * page with all pictures hands back, and the flat picture list, the counter in the header and the
 * gallery follow from them. A tap looks for a video at the current index, a long press opens the
 * sheet for saving the current picture. Saving goes through the album access hook, whose question
 * is rendered at the bottom of the screen.
 */
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import { useMemo, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Toast } from '@/component/PQComponent';
import { IconButton } from '@/component/PQComponent/IconButton';
import { savePicture } from '@/component/PQComponent/savePicture';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { StatusBarSpacer } from '@/component/shared/page/StatusBarSpacer';
import { AlbumGallery } from '@/component/shared/photos/AlbumGallery';
import { allPictures } from '@/component/shared/photos/albumGroups';
import { SaveImageSheet } from '@/component/shared/photos/SaveImageSheet';
import { surveyGroups } from '@/component/shared/photos/surveyGroups';
import { useAlbumAccess } from '@/component/shared/photos/useAlbumAccess';
import { useLoad } from '@/core/hooks/useLoad';
import { useScreen } from '@/core/hooks/useScreen';
import { useWholeScreen } from '@/core/hooks/useWholeScreen';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { watermark } from '@/core/watermark';
import { houseApi } from '@/services/houseService';
import { COMPRESSING, type ProjectAlbumGroup } from '../projectAlbum';

interface Params {
  /** 3: the pictures are in `data`; else those of a house for sale (1) or for rent are loaded. */
  detailKind?: number;
  /**
   * Needed only when `detailKind` is not 3, since the survey is asked for by it.
   */
  houseId?: string;
  /**
   * With a survey these groups are appended after those of the survey; otherwise they are the
   * whole album.
   */
  data?: ProjectAlbumGroup[];
  indexI?: number;
  /** The picture shown first, counted over all groups. */
  indexII?: number;
  /** "户型相册": the groups are counts of rooms. */
  title?: string;
  /** Of the page with all pictures. */
  sparetitle?: string;
  /** Offers "全部". */
  issale?: boolean | number;
  /** "more": there is no page with all pictures to go to. */
  intoType?: string;
  /** 0: without the groups. */
  fromPage?: number;
}

/** An album in full on black, one picture at a time. */
export default function ImageWatch({ params }: ScreenProps<Params>) {
  const { detailKind = 3, houseId = '', data = [], indexII = 0, title, intoType, fromPage } = params;
  // True also when `detailKind` is left out, because it defaults to 3.
  const hasData = detailKind === 3;
  const { closeScreen } = useScreen();
  useWholeScreen();
  // Waits for good when the pictures came with the parameters, so no request is made for them.
  // Otherwise a new house or kind loads again.
  const survey = useLoad(
    (isQuiet) =>
      houseApi.getHouseSurveyImg(houseId, detailKind === 1).catch((error) => {
        // A quiet load fails without a message. The error is thrown on in both cases, so that
        // useLoad still learns of the failure.
        if (!isQuiet) Toast.show('获取实勘信息失败,请稍后重试');
        throw error;
      }),
    [houseId, detailKind],
    { isWaiting: hasData },
  );
  // Groups handed back by the page with all pictures; undefined until a picture is tapped there.
  const [left, setLeft] = useState<ProjectAlbumGroup[]>();
  // What was handed back wins over the parameters and the survey, since the index set along with
  // it counts in those groups. While a survey is still missing the list is empty, even if `data`
  // holds something, so the groups do not shift under the index later.
  const groups = useMemo<ProjectAlbumGroup[]>(
    () => left ?? (hasData ? data : survey.data ? [...surveyGroups(survey.data), ...data] : []),
    [left, hasData, data, survey.data],
  );

  // `indexII` only sets the start; afterwards the gallery and the callback of openAll move it.
  const [index, setIndex] = useState(indexII);
  const [isSaving, setSaving] = useState(false);
  const { withAlbum, question } = useAlbumAccess();
  const pictures = allPictures(groups);
  // The group is found by its exact name. Without it the list is empty and a tap does nothing.
  const videos = groups.find(({ name }) => name === '楼盘视频')?.video ?? [];
  // Appended to the group names for the gallery only, so "3" reads "3居"; openAll passes the groups
  // on with their plain names.
  const unit = title === '户型相册' ? '居' : '';

  // Takes the video at the same index as the picture on show, which fits as long as the pictures
  // of the video group come first. A video without an address only brings up a message.
  const watch = () => {
    if (!videos[index]) return;
    if (!videos[index].videoUrl) return Toast.show(COMPRESSING);
    NavigationService.goPage({ houseVideoList: videos, currentIndex: index, houseType: 'new' }, 'HouseVideoWatch');
  };

  // The list of house types may be open below; this page stands above the viewer, which a tap leads back to.
  const openAll = () =>
    NavigationService.pushPage(
      {
        title,
        sparetitle: params.sparetitle,
        data: groups,
        detailKind,
        // `picture` counts from 1 here while `index` counts from 0: the fifth picture arrives as 5
        // and becomes index 4. The groups and the index must change together, or the index would
        // point into another list.
        clickImageCallback: (_group, picture, albums) => {
          setLeft(albums);
          setIndex(picture - 1);
        },
      },
      'ImageDetailView',
    );

  const save = () => {
    // The sheet closes first, so that it does not stand in the way of a question about album
    // access.
    setSaving(false);
    withAlbum(() => void savePicture(pictures[index] + watermark.default.l));
  };

  // The counter is for people and starts at 1: index 0 of 12 pictures reads "1/12", and an empty
  // album reads "0/0".
  return (
    <View style={styles.screen}>
      <StatusBarSpacer containStyle={styles.black} />
      <View style={styles.header}>
        <IconButton
          icon={ChevronLeft}
          label="返回"
          size={48}
          color="#FFFFFF"
          style={styles.side}
          onPress={closeScreen}
        />
        <Text style={styles.text}>{`${pictures.length ? index + 1 : 0}/${pictures.length}`}</Text>
        <Pressable
          style={[styles.side, styles.right]}
          disabled={intoType === 'more'}
          onPress={openAll}
          accessibilityRole="button"
          accessibilityLabel="全部"
        >
          {Boolean(params.issale) && intoType !== 'more' && <Text style={styles.text}>全部</Text>}
        </Pressable>
      </View>
      <AlbumGallery
        groups={unit ? groups.map((group) => ({ ...group, name: group.name + unit })) : groups}
        index={index}
        onChange={setIndex}
        onTap={watch}
        onLongPress={() => pictures[index] && setSaving(!isSaving)}
        hidesGroups={hasData && fromPage === 0}
      />
      <SaveImageSheet modalVisible={isSaving} saveBtnClick={save} cancelBtnClick={() => setSaving(false)} />
      <ConfirmModal {...question} />
    </View>
  );
}

/**
 * Both sides of the header have the same fixed width, which keeps the counter in the middle even
 * when "全部" is not shown.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#000000' },
  black: { backgroundColor: '#000000' },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: scaleSize(88),
    paddingHorizontal: scaleSize(24),
  },
  side: { width: scaleSize(150), minHeight: scaleSize(60), justifyContent: 'center' },
  right: { alignItems: 'flex-end' },
  text: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, color: '#FFFFFF' },
});
