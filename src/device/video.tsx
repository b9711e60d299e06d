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
  /** In seconds: begins there, and moves on to another place when it changes. */
  startsAt?: number;
}

/** A video that begins by itself; it stops when its screen closes. */
export function useVideo(url: string, { isPaused = false, endsOnce = false, startsAt = 0 }: VideoOptions = {}) {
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
    // Android also says so of a video that waits for more of itself, or gets no more.
    if (event.isPlaying || !['loading', 'error'].includes(player.status)) setPlaying(event.isPlaying);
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
    return () => {
      // A browser's player would go on telling the time after its view has gone.
      if (Platform.OS === 'web') player.timeUpdateEventInterval = 0;
    };
  }, [player]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: as its screen decides, and at once with another video
  useEffect(() => {
    if (isPaused) pause();
    else play();
  }, [player, isPaused]);

  // After the picture is there, without which a browser knows no place in the film.
  useEffect(() => {
    if (startsAt) player.currentTime = startsAt;
  }, [player, startsAt]);

  return {
    player,
    isPlaying,
    status,
    /** In seconds, as `duration`. */
    time,
    duration: Number.isFinite(player.duration) ? player.duration : 0,
    /** Wider than high, as far as the phone can tell. */
    isWide: () => {
      const { width = 0, height = 0 } = player.videoTrack?.size ?? {};
      return width > height;
    },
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
  /** The picture is there; until then the view is black, or empty. */
  onFirstFrame?: () => void;
}

export function VideoPicture({ player, style, onFirstFrame }: Props) {
  const view = useRef<VideoView>(null);
  useEffect(() => {
    const element: HTMLVideoElement | undefined = Platform.OS === 'web' ? view.current?.nativeRef.current : undefined;
    if (!element) return;
    // Refused before the first tap, and cut short by a pause: `playingChange` tells of both.
    element.play = () => HTMLMediaElement.prototype.play.call(element).catch(() => undefined);
  }, []);
  useEventListener(player, 'statusChange', ({ status }) => {
    // A browser may have the picture before its view listens for it.
    if (Platform.OS === 'web' && status === 'readyToPlay') onFirstFrame?.();
  });
  return (
    <VideoView
      ref={view}
      player={player}
      style={style}
      contentFit="contain"
      nativeControls={false}
      playsInline
      useExoShutter={false}
      // The usual surface of an Android phone lags behind a page that moves, and is black meanwhile.
      surfaceType="textureView"
      onFirstFrameRender={onFirstFrame}
    />
  );
}
