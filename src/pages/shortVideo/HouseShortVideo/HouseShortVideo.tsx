import { FloatingHeader } from '@/component/shared/page/FloatingHeader';
import { loadHouseFeed } from '../feed/loadFeed';
import { VideoFeed } from '../feed/VideoFeed';

/** The films of the city's houses, the newest first. */
export default function HouseShortVideo() {
  return <VideoFeed load={loadHouseFeed} header={<FloatingHeader />} />;
}
