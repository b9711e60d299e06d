/*
 * Loads an article by its id and shows the title, the source line, the HTML body and recommended
 * articles. The loaded record is used twice: for the content and for what HeadlinePage can share.
 * The recommendations are fetched apart from it, with this article's id.
 */
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { useLoad } from '@/core/hooks/useLoad';
import type { ScreenProps } from '@/core/routes';
import { HtmlFrame } from '@/device/HtmlFrame';
import { headlineApi } from '@/services/headlineService';
import { HeadlinePage } from '../parts/HeadlinePage';
import { HeadlineSource, HeadlineTitle } from '../parts/HeadlineText';
import { ARTICLE } from '../parts/headlineRows';
import { RecommendedArticles, useRecommendedArticles } from '../parts/RecommendedArticles';

/** One of the platform's own articles, with the picture that stood beside its title. */
export default function PQHeadlinesArticleDetail({
  params: { id, articleImg },
}: ScreenProps<{ id: string; articleImg?: string }>) {
  const article = useLoad(() => headlineApi.getHeadlinesArticleDetail(id), [id]);
  const others = useRecommendedArticles(id);
  const { data } = article;
  // Stays undefined until the article is there, and until then HeadlinePage offers no sharing. The
  // picture comes from the navigation parameters and not from the record, so it may be missing.
  const shared = data && {
    id: data.id,
    informationType: ARTICLE,
    title: data.articleTitle,
    picture: articleImg,
    link: data.articleLink,
  };

  // The page scrolls only once there is data. An article without content gives the frame an empty
  // string instead of undefined.
  return (
    <HeadlinePage scroll={Boolean(data)} shared={shared}>
      <LoadedRecord load={article} skeleton="articleDetail">
        {({ articleTitle, author, createTime, articleContent = '' }) => (
          <>
            <HeadlineTitle title={articleTitle} />
            <HeadlineSource author={author} createTime={createTime} />
            <HtmlFrame html={articleContent} />
            <RecommendedArticles articles={others} />
          </>
        )}
      </LoadedRecord>
    </HeadlinePage>
  );
}
