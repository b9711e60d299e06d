/*
 * Hands the video from the route's params to the player; without one, the player gets no props.
 */
import { VideoScreen } from '@/component/shared/media/VideoScreen';
import type { ScreenProps } from '@/core/routes';

interface Params {
  video?: { url?: string; thumb?: string };
}

/** One video over the whole screen. */
export default function VideoWatch({ params: { video } }: ScreenProps<Params>) {
  return <VideoScreen {...video} />;
}
