/*
 * Plays one film on a screen of its own, with a back button floating over the picture. The player
 * tells the learning-time hook when the film starts, waits or stops, and the hook reports the
 * seconds that ran, at the latest when the screen closes.
 */
import { StyleSheet, View } from 'react-native';
import { VideoPlayer } from '@/component/shared/media/VideoPlayer';
import { FloatingBack } from '@/component/shared/page/FloatingBack';
import { StatusBarSpacer } from '@/component/shared/page/StatusBarSpacer';
import { useWholeScreen } from '@/core/hooks/useWholeScreen';
import { pixelRatio, scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { useLearningTime } from './useLearningTime';

interface Params {
  videoUrl?: string;
  /** Without one nobody learns how long the film has run. */
  courseId?: string;
}

/** The film of a course, which counts as time that the user has learned. */
export default function CourseVideoPlay({ params: { videoUrl = '', courseId } }: ScreenProps<Params>) {
  // Holds the two callbacks that are spread onto the player. Without a courseId the time is still
  // counted but then discarded.
  const learningTime = useLearningTime(courseId);
  useWholeScreen();

  return (
    <View style={styles.screen}>
      <StatusBarSpacer />
      <View style={styles.film}>
        <VideoPlayer url={videoUrl} endsOnce {...learningTime} />
        <FloatingBack style={styles.back} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#FFFFFF' },
  film: { flex: 1, borderTopWidth: pixelRatio(1), borderColor: '#DDDDDD', backgroundColor: '#000000' },
  back: { position: 'absolute', left: scaleSize(24), top: scaleSize(24) },
});
