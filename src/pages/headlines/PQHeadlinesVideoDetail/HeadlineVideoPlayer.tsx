/*
 * Plays a film in a 16:9 box and pauses it when 'pauseVideoPlayStatus' is emitted, which the
 * detail page does on sharing.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PageVideo } from '@/component/shared/media/PageVideo';
import { useEvent } from '@/core/events';
import { scaleSize } from '@/core/metrics';

interface Props {
  videoLink: string;
  thumb?: string;
}

/** Stops while its page is passed on, until the user plays on. */
export function HeadlineVideoPlayer({ videoLink, thumb }: Props) {
  // Cleared as soon as the player reports playing. If it stayed true, the next event would change
  // nothing and couldn't pause the film again.
  const [isStopped, setStopped] = useState(false);
  useEvent('pauseVideoPlayStatus', () => setStopped(true));

  return (
    <View style={styles.box}>
      <PageVideo
        url={videoLink}
        thumb={thumb}
        isPaused={isStopped}
        onPlayingChange={(isPlaying) => isPlaying && setStopped(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { aspectRatio: 16 / 9, marginTop: scaleSize(24), borderRadius: scaleSize(8), overflow: 'hidden' },
});
