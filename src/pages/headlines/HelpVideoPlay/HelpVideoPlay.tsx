import { useEffect } from 'react';
import { VideoScreen } from '@/component/shared/media/VideoScreen';
import type { ScreenProps } from '@/core/routes';
import { helpApi } from '@/services/helpService';

/** A film about the app. */
export default function HelpVideoPlay({
  params: { videoUrl, contentId },
}: ScreenProps<{ videoUrl: string; contentId: string }>) {
  // Nothing is read from the answer: the platform learns what is watched.
  useEffect(() => {
    helpApi.helpCenterContentDetail(contentId, true).catch(() => undefined);
  }, [contentId]);
  return <VideoScreen url={videoUrl} />;
}
