/*
 * Fills a screen with the player and lays the header over it: the header stands after the player
 * among the children, so it is drawn on top of the picture.
 */
import { StyleSheet, View } from 'react-native';
import { FloatingHeader } from '@/component/shared/page/FloatingHeader';
import { useWholeScreen } from '@/core/hooks/useWholeScreen';
import { VideoPlayer } from './VideoPlayer';

/** What a screen shows that is there for one video alone. */
export function VideoScreen({ url = '', thumb }: { url?: string; thumb?: string }) {
  useWholeScreen();

  return (
    <View style={styles.screen}>
      <VideoPlayer url={url} thumb={thumb} />
      <FloatingHeader />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#000000' },
});
