import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FloatingBack } from '@/component/shared/page/FloatingBack';
import { useWholeScreen } from '@/core/hooks/useWholeScreen';
import { scaleSize } from '@/core/metrics';
import { VideoPlayer } from './VideoPlayer';

/** What a screen shows that is there for one video alone. */
export function VideoScreen({ url = '', thumb }: { url?: string; thumb?: string }) {
  const { top } = useSafeAreaInsets();
  useWholeScreen();

  return (
    <View style={styles.screen}>
      <VideoPlayer url={url} thumb={thumb} />
      <FloatingBack style={[styles.back, { top: top + scaleSize(20) }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#000000' },
  back: { position: 'absolute', left: scaleSize(24) },
});
