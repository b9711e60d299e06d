/*
 * Plays one of the user's works over the whole screen, with its summed figures and a delete button
 * at the side. The work comes in with the route and is not loaded again here. Pressing the figures
 * pauses the film and opens a sheet with the same figures split by platform. Deleting goes through
 * useVideoDeletion, whose question is shown in the modal at the end and whose success leads off
 * the screen.
 */
import Heart from 'lucide-react-native/icons/heart';
import MessageCircleMore from 'lucide-react-native/icons/message-circle-more';
import Share from 'lucide-react-native/icons/share-2';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Picture, type PictureSource } from '@/component/PQComponent/Picture';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { FloatingHeader } from '@/component/shared/page/FloatingHeader';
import { useScreen } from '@/core/hooks/useScreen';
import { useWholeScreen } from '@/core/hooks/useWholeScreen';
import { scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { type UserVideo, VIDEO_STATUS } from '@/services/shortVideoRecords';
import { FILM_TEXT, FilmPage } from '../feed/FilmPage';
import { useVideoDeletion } from '../parts/useVideoDeletion';
import { FiguresSheet } from './FiguresSheet';
import { figureText } from './figureText';

/**
 * Handed to leaveAfter once the work is deleted, so the screen does not close at once.
 */
const READING = 1500;
/**
 * Stands in when the route brings no work. The page then still draws: the title is "-", and the
 * figures show their names instead of numbers.
 */
const NO_WORK: Partial<UserVideo> = {};

/** A published work of the user, and what it has brought on each platform. */
export default function VideoStatisticsData({
  params: { videoDetail = NO_WORK },
}: ScreenProps<{ videoDetail?: Partial<UserVideo> }>) {
  const { id = '', videoUrl, thumb, title } = videoDetail;
  // Starts true, so the film plays on opening. The player writes its own changes back here, which
  // keeps a tap on the film and the pause by the sheet in one state.
  const [isAllPlayState, setAllPlayState] = useState(true);
  const [isSheetOpen, setSheetOpen] = useState(false);
  const { leaveAfter } = useScreen();
  // askToDelete starts the question and question holds the modal's props, so both must come from
  // the same call of the hook.
  const { askToDelete, question } = useVideoDeletion(undefined, () => leaveAfter(READING));
  useWholeScreen();

  // Pauses first, so the film does not run on behind the sheet. Closing the sheet does not start
  // it again; that is left to the user.
  const openFigures = () => {
    setAllPlayState(false);
    setSheetOpen(true);
  };

  return (
    <View style={styles.screen}>
      <FilmPage
        url={videoUrl}
        thumb={thumb}
        isPaused={!isAllPlayState}
        onPlayingChange={setAllPlayState}
        buttons={
          <>
            <Pressable style={styles.figures} onPress={openFigures} accessibilityRole="button">
              <Figure icon={Heart} text={figureText(videoDetail, 'zanNum')} />
              <Figure icon={MessageCircleMore} text={figureText(videoDetail, 'commentNum')} />
              <Figure icon={Share} text={figureText(videoDetail, 'shareNum')} />
            </Pressable>
            <Pressable
              onPress={() => askToDelete({ id }, VIDEO_STATUS.work)}
              hitSlop={scaleSize(20)}
              accessibilityRole="button"
            >
              <Text style={styles.text}>删除</Text>
            </Pressable>
          </>
        }
      >
        <Text style={styles.title} numberOfLines={5}>
          {title || '-'}
        </Text>
      </FilmPage>
      <FloatingHeader />
      <FiguresSheet isOpen={isSheetOpen} work={videoDetail} onClose={() => setSheetOpen(false)} />
      <ConfirmModal {...question} />
    </View>
  );
}

/**
 * One icon with its text below. The text may be a label instead of a number, since figureText
 * gives the figure's name when the sum is 0.
 */
const Figure = ({ icon, text }: { icon: PictureSource; text: string }) => (
  <View style={styles.figure}>
    <Picture source={icon} style={styles.icon} color="#FFFFFF" />
    <Text style={styles.text}>{text}</Text>
  </View>
);

/**
 * FILM_TEXT brings the white colour and the shadow that keep texts readable on a bright picture;
 * size and line height are added here.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#000000' },
  figures: { alignItems: 'center', gap: scaleSize(32) },
  figure: { alignItems: 'center', gap: scaleSize(6) },
  icon: { width: scaleSize(60), height: scaleSize(60) },
  text: { ...FILM_TEXT, fontSize: TEXT_FONTSIZE.TEXT_12_SIZE },
  title: { ...FILM_TEXT, fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, lineHeight: scaleSize(44) },
});
