import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Device } from '@/core/metrics';

const BUFFER = {
  preferredForwardBufferDuration: Device.isiOS ? 1 : 10,
  minBufferForPlayback: 2.5,
  waitsToMinimizeStalling: true,
};

/** A video that begins by itself and starts again at its end; it stops when its screen closes. */
export function useVideo(url: string) {
  const player = useVideoPlayer(url || null, (made) => {
    made.loop = true;
    made.audioMixingMode = 'mixWithOthers';
    made.bufferOptions = BUFFER;
  });
  const [isPlaying, setPlaying] = useState(true);
  const [status, setStatus] = useState(player.status);
  const [time, setTime] = useState(0);

  useEventListener(player, 'playingChange', (event) => setPlaying(event.isPlaying));
  useEventListener(player, 'statusChange', (event) => setStatus(event.status));
  useEventListener(player, 'timeUpdate', ({ currentTime }) => setTime(currentTime));

  useEffect(() => {
    player.timeUpdateEventInterval = 0.5;
    player.play();
  }, [player]);

  return {
    player,
    isPlaying,
    status,
    /** In seconds, as `duration`. */
    time,
    duration: Number.isFinite(player.duration) ? player.duration : 0,
    toggle: () => (player.playing ? player.pause() : player.play()),
    seek(to: number) {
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
