import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { VideoPlayer } from '@/component/shared/media/VideoPlayer';
import { scaleSize } from '@/core/metrics';

interface Props {
  url?: string;
  thumb?: string;
  isPaused: boolean;
  onPlayingChange: (isPlaying: boolean) => void;
  marksPause?: boolean;
  progress?: 'full' | 'bar';
  /** One below the other at the right edge. */
  buttons: ReactNode;
  /** At the foot, from the left. */
  children: ReactNode;
}

/** A video that fills the screen, with what can be done about it and what it is. */
export function FilmPage({ url = '', thumb, buttons, children, ...player }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <VideoPlayer url={url} thumb={thumb} {...player}>
      <View style={styles.buttons}>{buttons}</View>
      <View style={[styles.texts, { bottom: bottom + ABOVE_PROGRESS }]}>{children}</View>
    </VideoPlayer>
  );
}

const ABOVE_PROGRESS = scaleSize(120);

export const FILM_TEXT = { color: '#FFFFFF', textShadowColor: 'rgba(0,0,0,0.6)', textShadowRadius: 4 } as const;

const styles = StyleSheet.create({
  buttons: {
    position: 'absolute',
    top: '55%',
    right: scaleSize(24),
    alignItems: 'center',
    gap: scaleSize(36),
    pointerEvents: 'box-none',
  },
  texts: {
    position: 'absolute',
    left: scaleSize(32),
    width: '80%',
    gap: scaleSize(16),
    pointerEvents: 'none',
  },
});
