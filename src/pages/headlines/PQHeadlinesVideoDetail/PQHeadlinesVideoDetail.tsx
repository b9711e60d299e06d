/*
 * Loads a film by its id and shows the title, the player, the source line and recommended
 * articles. When the film is about to be shared, the page emits an event that the player listens
 * for, so neither needs a reference to the other.
 */
import X from 'lucide-react-native/icons/x';
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { events } from '@/core/events';
import { useLoad } from '@/core/hooks/useLoad';
import type { ScreenProps } from '@/core/routes';
import { headlineApi } from '@/services/headlineService';
import { HeadlinePage } from '../parts/HeadlinePage';
import { HeadlineSource, HeadlineTitle } from '../parts/HeadlineText';
import { VIDEO } from '../parts/headlineRows';
import { RecommendedArticles, useRecommendedArticles } from '../parts/RecommendedArticles';
import { HeadlineVideoPlayer } from './HeadlineVideoPlayer';

export default function PQHeadlinesVideoDetail({ params: { id } }: ScreenProps<{ id: string }>) {
  const video = useLoad(() => headlineApi.getHeadlinesVideoDetail(id), [id]);
  const others = useRecommendedArticles();
  const { data } = video;
  // Undefined until the film has loaded, which keeps the share button away. The link passed on is
  // videoPage, whereas the player gets videoLink.
  const shared = data && {
    id: data.id,
    informationType: VIDEO,
    title: data.videoTitle,
    picture: data.videoTitleImg,
    link: data.videoPage,
  };

  // The player appears only if the link contains 'http'. The empty default lets that test run on a
  // missing link, and the rest of the page then stands without a player.
  return (
    <HeadlinePage
      LeftIcon={X}
      scroll={Boolean(data)}
      shared={shared}
      onShare={() => events.emit('pauseVideoPlayStatus', {})}
    >
      <LoadedRecord load={video} skeleton="videoDetail">
        {({ videoTitle, videoLink = '', videoTitleImg, author, createTime }) => (
          <>
            <HeadlineTitle title={videoTitle} />
            {videoLink.includes('http') && <HeadlineVideoPlayer videoLink={videoLink} thumb={videoTitleImg} />}
            <HeadlineSource author={author} createTime={createTime} />
            <RecommendedArticles articles={others} />
          </>
        )}
      </LoadedRecord>
    </HeadlinePage>
  );
}
