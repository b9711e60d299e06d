import { NavigationService } from '@/core/NavigationService';
import type { UserVideo } from '@/services/shortVideoRecords';

/** Plays one of the user's own videos; false when there is nothing to play yet. */
export function watchVideo({ videoUrl, thumb }: UserVideo) {
  if (videoUrl) NavigationService.goPage({ video: { url: videoUrl, thumb } }, 'VideoWatch');
  return Boolean(videoUrl);
}
