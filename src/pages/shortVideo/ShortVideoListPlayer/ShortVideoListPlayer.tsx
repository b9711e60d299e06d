import { FloatingHeader } from '@/component/shared/page/FloatingHeader';
import type { ScreenProps } from '@/core/routes';
import type { ConsumerVideo } from '@/services/consumerVideoService';
import { loadCityFeed } from '../feed/loadFeed';
import { VideoFeed } from '../feed/VideoFeed';

interface Params {
  listData?: ConsumerVideo[];
  /** The one that plays first. */
  currentIndex?: number;
}

/** The videos of a list; after its last one the city's feed goes on. */
export default function ShortVideoListPlayer({ params: { listData, currentIndex } }: ScreenProps<Params>) {
  return <VideoFeed given={listData} first={currentIndex} load={loadCityFeed} loadsAtEnd header={<FloatingHeader />} />;
}
