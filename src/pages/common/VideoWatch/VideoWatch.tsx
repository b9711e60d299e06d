import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { VideoPlayer } from '@/component/shared/media/VideoPlayer';
import { useScreen } from '@/core/hooks/useScreen';
import { useWholeScreen } from '@/core/hooks/useWholeScreen';
import { scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';

interface Params {
  video?: { url?: string; thumb?: string };
}

/** One video over the whole screen. */
export default function VideoWatch({ params: { video = {} } }: ScreenProps<Params>) {
  const { top } = useSafeAreaInsets();
  const { closeScreen } = useScreen();
  useWholeScreen();

  return (
    <View style={styles.screen}>
      <VideoPlayer url={video.url ?? ''} thumb={video.thumb} />
      <Pressable
        onPress={closeScreen}
        hitSlop={scaleSize(20)}
        accessibilityRole="button"
        accessibilityLabel="返回"
        style={[styles.back, { top: top + scaleSize(20) }]}
      >
        <ChevronLeft size={scaleSize(48)} color="#FFFFFF" />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#000000' },
  back: { position: 'absolute', left: scaleSize(24) },
});
