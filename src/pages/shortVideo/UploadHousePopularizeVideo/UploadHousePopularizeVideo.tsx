/*
 * Lets the user pick a film from the album or from the Douyin videos, look at it and save it to a
 * house. The picking, the upload and the saving are done by useHouseFilm; this screen joins them
 * to the action sheet, the film box and the header. A step back is held while the film is
 * unfinished, and a question is asked first.
 */
import { useRef, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { ActionSheet, type ActionSheetHandle } from '@/component/PQComponent/ActionSheet';
import { FormCard } from '@/component/shared/forms/FormCard';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { Page } from '@/component/shared/page/Page';
import { events } from '@/core/events';
import { useBusy } from '@/core/hooks/useBusy';
import { useHeldOpen } from '@/core/hooks/useHeldOpen';
import { useScreen } from '@/core/hooks/useScreen';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { useBackKey } from '@/device/useBackKey';
import { FilmBox } from './FilmBox';
import { LIMITS } from './filmRules';
import { type FilmOfHouse, useHouseFilm } from './useHouseFilm';

/**
 * The sheet answers with the place in this list, so ALBUM must stay in step with the order: 0
 * opens the album, 1 goes to the Douyin videos.
 */
const sources = ['从手机相册选择', '从我的视频选择'];
const ALBUM = 0;

/** Puts a film to a house, or to a house type of a new project. */
export default function UploadHousePopularizeVideo({ params }: ScreenProps<FilmOfHouse>) {
  const { film, isUploading, isUnfinished, saveHouseVideo, ...picking } = useHouseFilm(params);
  const [isLeaving, setLeaving] = useState(false);
  // While a save runs, the header's save text turns grey and FilmBox gets no onDelete, so the film
  // cannot be taken away under the request.
  const [isSaving, save] = useBusy();
  const sheet = useRef<ActionSheetHandle>(null);
  const { closeScreen } = useScreen();

  const onSelectActionSheet = (selectVideoType: number) => {
    if (selectVideoType === ALBUM) return void picking.openAlbum();
    NavigationService.goPage({ selectVideoCallback: picking.onSelectDyVideoCallback }, 'VideoAccountBind');
  };
  // The result says whether the step back was held. With true the header's back button stops at
  // the question; with false its closeScreen runs.
  const onBackPress = () => {
    if (isUnfinished) setLeaving(true);
    return isUnfinished;
  };
  useHeldOpen(isUnfinished);
  useBackKey(onBackPress);

  return (
    <Page
      title="上传视频"
      scroll
      backClick={() => onBackPress() || closeScreen()}
      rightTitle="保存"
      rightTitleStyle={{ color: film && !isSaving ? TEXT_COLOR.THEME : TEXT_COLOR.T_999 }}
      rightClick={() => save(saveHouseVideo)}
    >
      <FormCard title="视频" required>
        <Text style={styles.limits}>{LIMITS}</Text>
        <FilmBox
          film={film}
          isUploading={isUploading}
          onAdd={() => sheet.current?.show()}
          onDelete={isSaving ? undefined : picking.delVideo}
        />
      </FormCard>
      <ActionSheet ref={sheet} data={sources} onSelect={onSelectActionSheet} backdropPressToClose={false} />
      <ConfirmModal
        modalVisible={isLeaving}
        type="confirm"
        content="视频未上传完成，确定退出?"
        onClose={() => setLeaving(false)}
        rightBtnClick={() => {
          // For a new project the event goes out even when the user leaves without saving, just as
          // it does after a successful save.
          if (params.houseType === 'new') events.emit('changeHouseBelongShop');
          closeScreen();
        }}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  limits: {
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    color: TEXT_COLOR.T_999,
  },
});
