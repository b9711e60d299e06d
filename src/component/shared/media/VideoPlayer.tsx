import { LinearGradient } from 'expo-linear-gradient';
import type { LucideIcon } from 'lucide-react-native';
import Play from 'lucide-react-native/icons/play';
import { type ReactNode, useEffect, useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IconButton } from '@/component/PQComponent/IconButton';
import { useEvent } from '@/core/events';
import { useIsShown } from '@/core/hooks/useIsShown';
import { scaleSize } from '@/core/metrics';
import { TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { NetworkPicture } from '@/device/NetworkPicture';
import { useBackKey } from '@/device/useBackKey';
import { useVideo, type VideoOptions, VideoPicture } from '@/device/video';
import { returnTime } from './returnTime';
import { SeekBar } from './SeekBar';

export interface VideoPlace {
  /** In seconds. */
  time: number;
  /** The video is wider than high. */
  isWide: boolean;
}

interface Props extends VideoOptions {
  /** Of a video file or a playlist. */
  url: string;
  /** Address of the picture that stands there until the video does. */
  thumb?: string;
  /** Hears when it begins to play, and when it stops: by a tap, at its end, or held back by its screen. */
  onPlayingChange?: (isPlaying: boolean) => void;
  /** Hears when its picture moves, and when it only waits for more of itself; before `onPlayingChange`. */
  onRunningChange?: (isRunning: boolean) => void;
  /** Marks a pause in the middle of the picture. */
  marksPause?: boolean;
  /** "bar" shows no times; "time" nothing else, and only while it plays. */
  progress?: 'full' | 'bar' | 'time';
  /** Over the picture, below the progress; it begins behind a higher shade. */
  children?: ReactNode;
  /** Part of a page, away from the edges of the screen. */
  isInPage?: boolean;
  /** A button after the progress, which the back key may press too; it hears where the video stands. */
  corner?: { icon: LucideIcon; label: string; isBack?: boolean; onPress: (place: VideoPlace) => void };
}

/** Fills its parent with a video that plays at once and repeats; a tap pauses it and plays on. Another screen holds it back. */
export function VideoPlayer({ startsAt = 0, ...film }: Props) {
  // What has failed is tried again by a player of its own, from where it stood.
  const [last, setLast] = useState({ attempts: 0, time: 0, startsAt });
  const isMoved = startsAt !== last.startsAt;
  return (
    <Film
      key={last.attempts}
      {...film}
      startsAt={isMoved ? startsAt : last.time || startsAt}
      onRetry={(time) => setLast({ attempts: last.attempts + 1, time, startsAt })}
    />
  );
}

function Film({
  url,
  thumb,
  onPlayingChange,
  onRunningChange,
  marksPause = true,
  progress = 'full',
  children,
  isInPage = false,
  corner,
  isPaused = false,
  onRetry,
  ...options
}: Props & { onRetry: (time: number) => void }) {
  const isShown = useIsShown();
  const video = useVideo(url, { ...options, isPaused: isPaused || !isShown });
  const { isPlaying, status, time } = video;
  const { bottom } = useSafeAreaInsets();
  const [hasStarted, setStarted] = useState(false);

  const hasFailed = status === 'error' && url !== '';
  const isBroken = hasFailed || !url;
  const isWaiting = !isBroken && (status === 'loading' || !hasStarted);
  const isRunning = isPlaying && !isWaiting && !isBroken;

  // biome-ignore lint/correctness/useExhaustiveDependencies: tells what has changed, not that the listener has
  useEffect(() => {
    onRunningChange?.(isRunning);
  }, [isRunning]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: tells what has changed, not that the listener has
  useEffect(() => {
    onPlayingChange?.(isPlaying);
  }, [isPlaying]);

  useEvent('NetworkReturned', () => {
    if (hasFailed) onRetry(time);
  });
  const tryAgain = () => {
    onPlayingChange?.(true);
    onRetry(time);
  };

  const pressCorner = () => corner?.onPress({ time, isWide: video.isWide() });
  useBackKey(() => {
    if (corner?.isBack) pressCorner();
    return Boolean(corner?.isBack);
  });

  return (
    <View style={styles.player}>
      <VideoPicture player={video.player} style={styles.fill} onFirstFrame={() => setStarted(true)} />
      {!hasStarted && thumb && <NetworkPicture uri={thumb} isWhole style={styles.fill} />}
      <Pressable
        onPress={hasFailed ? tryAgain : video.toggle}
        accessibilityRole="button"
        accessibilityLabel={isPlaying && !hasFailed ? '暂停' : '播放'}
        style={[styles.fill, styles.middle]}
      >
        {isWaiting && isPlaying && <ActivityIndicator size={40} color="#FFFFFF" />}
        {!isPlaying && !isBroken && marksPause && (
          <View style={styles.play}>
            <Play size={scaleSize(48)} color="#FFFFFF" fill="#FFFFFF" />
          </View>
        )}
        {isBroken && <Text style={styles.message}>{hasFailed ? '视频加载失败，点击重试' : '视频无法播放'}</Text>}
      </Pressable>
      <LinearGradient
        colors={['rgba(0,0,0,0)', 'rgba(0,0,0,0.6)']}
        style={[styles.shade, Boolean(children) && styles.highShade]}
      />
      {children}
      <View style={[styles.controls, { bottom: isInPage ? 0 : bottom + scaleSize(24) }]}>
        <View style={styles.progress}>
          {!isBroken && progress !== 'time' && (
            <SeekBar time={time} duration={video.duration} onSeek={video.seek} hasTimes={progress === 'full'} />
          )}
          {!isBroken && progress === 'time' && isPlaying && <Text style={styles.time}>{returnTime(time)}</Text>}
        </View>
        {corner && <IconButton icon={corner.icon} label={corner.label} color="#FFFFFF" onPress={pressCorner} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  player: { flex: 1, overflow: 'hidden', backgroundColor: '#000000' },
  fill: { ...StyleSheet.absoluteFillObject, width: '100%', height: '100%' },
  middle: { alignItems: 'center', justifyContent: 'center' },
  play: { padding: scaleSize(28), borderRadius: scaleSize(52), backgroundColor: 'rgba(0,0,0,0.45)' },
  time: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: '#FFFFFF' },
  message: {
    paddingHorizontal: scaleSize(32),
    paddingVertical: scaleSize(16),
    borderRadius: scaleSize(40),
    overflow: 'hidden',
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    color: '#FFFFFF',
    backgroundColor: 'rgba(0,0,0,0.45)',
  },
  /** So that what is white can be seen on any picture. */
  shade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: scaleSize(160), pointerEvents: 'none' },
  highShade: { height: '32%' },
  controls: {
    pointerEvents: 'box-none',
    position: 'absolute',
    left: scaleSize(32),
    right: scaleSize(32),
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(24),
  },
  progress: { flex: 1, pointerEvents: 'box-none' },
});
