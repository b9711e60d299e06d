import Play from 'lucide-react-native/icons/play';
import { useEffect, useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scaleSize } from '@/core/metrics';
import { TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { NetworkPicture } from '@/device/NetworkPicture';
import { useVideo, type VideoOptions, VideoPicture } from '@/device/video';
import { SeekBar } from './SeekBar';

interface Props extends VideoOptions {
  /** Of a video file or a playlist. */
  url: string;
  /** Address of the picture that stands there until the video does. */
  thumb?: string;
  /** Hears when it begins to play, and when it stops: by a tap, at its end, or held back by its screen. */
  onPlayingChange?: (isPlaying: boolean) => void;
}

/** Fills its parent with a video that plays at once and repeats; a tap pauses it and plays on. */
export function VideoPlayer({ url, thumb, onPlayingChange, ...options }: Props) {
  const { player, isPlaying, status, time, duration, toggle, seek } = useVideo(url, options);
  const { bottom } = useSafeAreaInsets();
  const [hasStarted, setStarted] = useState(false);
  if (status === 'readyToPlay' && !hasStarted) setStarted(true);

  // biome-ignore lint/correctness/useExhaustiveDependencies: tells what has changed, not that the listener has
  useEffect(() => onPlayingChange?.(isPlaying), [isPlaying]);

  const isBroken = status === 'error' || !url;
  const isWaiting = !isBroken && (status === 'loading' || !hasStarted);

  return (
    <View style={styles.player}>
      <VideoPicture player={player} style={styles.fill} />
      {!hasStarted && thumb && <NetworkPicture uri={thumb} isWhole style={styles.fill} />}
      <Pressable
        onPress={toggle}
        accessibilityRole="button"
        accessibilityLabel={isPlaying ? '暂停' : '播放'}
        style={[styles.fill, styles.middle]}
      >
        {isWaiting && isPlaying && <ActivityIndicator size={40} color="#FFFFFF" />}
        {!isPlaying && !isBroken && (
          <View style={styles.play}>
            <Play size={scaleSize(48)} color="#FFFFFF" fill="#FFFFFF" />
          </View>
        )}
        {isBroken && <Text style={styles.message}>视频无法播放</Text>}
      </Pressable>
      {!isBroken && (
        <View style={[styles.controls, { bottom: bottom + scaleSize(24) }]}>
          <SeekBar time={time} duration={duration} onSeek={seek} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  player: { flex: 1, overflow: 'hidden', backgroundColor: '#000000' },
  fill: { ...StyleSheet.absoluteFillObject, width: '100%', height: '100%' },
  middle: { alignItems: 'center', justifyContent: 'center' },
  play: { padding: scaleSize(28), borderRadius: scaleSize(52), backgroundColor: 'rgba(0,0,0,0.45)' },
  message: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: 'rgba(255,255,255,0.7)' },
  controls: { position: 'absolute', left: scaleSize(32), right: scaleSize(32) },
});
