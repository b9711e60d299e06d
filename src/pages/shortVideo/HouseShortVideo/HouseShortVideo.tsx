import { FeedHeader } from '../feed/FeedHeader';
import { loadHouseFeed } from '../feed/loadFeed';
import { VideoFeed } from '../feed/VideoFeed';

/** The films of the city's houses, the newest first. */
export default function HouseShortVideo() {
  return <VideoFeed load={loadHouseFeed} header={<FeedHeader />} />;
}
