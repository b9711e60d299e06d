import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { VideoPlayer } from '@/component/shared/media/VideoPlayer';
import { FloatingBack } from '@/component/shared/page/FloatingBack';
import { useWholeScreen } from '@/core/hooks/useWholeScreen';
import { scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';

interface Params {
  video?: { url?: string; thumb?: string };
}

/** One video over the whole screen. */
export default function VideoWatch({ params: { video = {} } }: ScreenProps<Params>) {
  const { top } = useSafeAreaInsets();
  useWholeScreen();

  return (
    <View style={styles.screen}>
      <VideoPlayer url={video.url ?? ''} thumb={video.thumb} />
      <FloatingBack style={[styles.back, { top: top + scaleSize(20) }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#000000' },
  back: { position: 'absolute', left: scaleSize(24) },
});
