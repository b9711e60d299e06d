/*
 * Shows the film's cover in the state of its upload: dimmed under a ring while it runs, dimmed
 * alone when there is no uploaded film, and with a play sign once videoData is there. The state
 * comes from the upload hook by way of the parent; only the ring's progress is kept here.
 */
import Play from 'lucide-react-native/icons/play';
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { ProgressRing } from '@/component/shared/media/ProgressRing';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { VideoCover } from '../parts/VideoCover';
import type { useFilmUpload } from './useFilmUpload';

interface Props {
  film: ReturnType<typeof useFilmUpload>;
  cover?: string;
}

/** The film's picture, which plays it once it is in the cloud; until then it is dimmed under a ring. */
export function CoverTile({ film: { videoData, isUploading }, cover }: Props) {
  // Without videoData a tap does nothing, as there is no cloud URL to play yet.
  const watch = () =>
    videoData && NavigationService.goPage({ video: { url: videoData.videoURL, thumb: cover } }, 'VideoWatch');
  return (
    <Pressable onPress={watch} accessibilityRole="button" accessibilityLabel={isUploading ? '视频上传中' : '播放视频'}>
      <VideoCover thumb={cover} style={styles.cover}>
        {!videoData && <View style={styles.dim} />}
        <View>
          {isUploading && <UploadRing />}
          {videoData && <Play size={scaleSize(56)} color="#FFFFFF" fill="#FFFFFF" />}
        </View>
      </VideoCover>
    </Pressable>
  );
}

const FULL = 0.9;
const FILLED_AFTER = 2000;
/**
 * Each tick adds 0.9 * 100 / 2000 = 0.045, so about 20 ticks fill the ring to 0.9 in two seconds.
 */
const STEP = 100;

/** Nobody knows how far the upload has come: the ring fills and waits. */
function UploadRing() {
  // The ring is mounted only while uploading, so a new attempt starts again from 0.
  const [progress, setProgress] = useState(0);
  const isFull = progress >= FULL;
  // It depends on isFull and not on progress, so one interval serves all ticks; turning full runs
  // the cleanup, which stops it.
  useEffect(() => {
    if (isFull) return;
    const timer = setInterval(() => setProgress((now) => now + (FULL * STEP) / FILLED_AFTER), STEP);
    return () => clearInterval(timer);
  }, [isFull]);
  // The sum of the steps can end slightly above FULL, hence the cap.
  return <ProgressRing progress={Math.min(progress, FULL)} size={scaleSize(72)} width={scaleSize(8)} color="#FFFFFF" />;
}

const styles = StyleSheet.create({
  cover: { width: scaleSize(180), height: scaleSize(240), borderRadius: scaleSize(12) },
  dim: { ...StyleSheet.absoluteFillObject, backgroundColor: 'rgba(0,0,0,0.45)' },
});
