import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useRef, useState } from 'react';
import { Platform, type StyleProp, type ViewStyle } from 'react-native';
import { Device } from '@/core/metrics';

const BUFFER = {
  preferredForwardBufferDuration: Device.isiOS ? 1 : 10,
  minBufferForPlayback: 2.5,
  waitsToMinimizeStalling: true,
};

export interface VideoOptions {
  /** Held back by its screen. When that ends the video plays on, even if the user had paused it. */
  isPaused?: boolean;
  /** Stops at its end, where it begins again otherwise. */
  endsOnce?: boolean;
}

/** A video that begins by itself; it stops when its screen closes. */
export function useVideo(url: string, { isPaused = false, endsOnce = false }: VideoOptions = {}) {
  const player = useVideoPlayer(url || null, (made) => {
    made.loop = !endsOnce;
    made.audioMixingMode = 'mixWithOthers';
    made.bufferOptions = BUFFER;
  });
  const [isPlaying, setPlaying] = useState(!isPaused);
  const [status, setStatus] = useState(player.status);
  const [time, setTime] = useState(0);
  const hasEnded = useRef(false);

  const play = () => {
    setPlaying(true);
    if (hasEnded.current) player.currentTime = 0;
    hasEnded.current = false;
    player.play();
  };
  const pause = () => {
    setPlaying(false);
    player.pause();
  };

  useEventListener(player, 'playingChange', (event) => {
    // Android also says so of a video that only waits for more of itself.
    if (event.isPlaying || player.status !== 'loading') setPlaying(event.isPlaying);
  });
  useEventListener(player, 'playToEnd', () => {
    hasEnded.current = endsOnce;
  });
  useEventListener(player, 'statusChange', (event) => {
    setStatus(event.status);
    // A browser lets nothing with sound begin before the user has touched the page, and says nothing.
    if (Platform.OS === 'web' && event.status === 'readyToPlay' && !player.playing) setPlaying(false);
  });
  useEventListener(player, 'timeUpdate', ({ currentTime }) => setTime(currentTime));

  useEffect(() => {
    player.timeUpdateEventInterval = 0.5;
  }, [player]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: as its screen decides, and at once with another video
  useEffect(() => {
    if (isPaused) pause();
    else play();
  }, [player, isPaused]);

  return {
    player,
    isPlaying,
    status,
    /** In seconds, as `duration`. */
    time,
    duration: Number.isFinite(player.duration) ? player.duration : 0,
    toggle: () => (isPlaying ? pause() : play()),
    seek(to: number) {
      hasEnded.current = false;
      player.currentTime = to;
      setTime(to);
    },
  };
}

interface Props {
  player: ReturnType<typeof useVideo>['player'];
  style?: StyleProp<ViewStyle>;
}

export const VideoPicture = ({ player, style }: Props) => (
  <VideoView player={player} style={style} contentFit="contain" nativeControls={false} playsInline />
);
