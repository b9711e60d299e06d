import { NavigationService } from '@/core/NavigationService';
import { ARTICLE, type HeadlineRow } from './headlineRows';

const OUTSIDE = [1, 2];
const OWN = 3;

/** What belongs to a headline stacks: one that was recommended under another opens above it. */
export function openHeadline({ articleInfo, informationType }: HeadlineRow) {
  const { id, articleSourceType = 0, articleLink = '', titleImg: articleImg } = articleInfo;
  if (informationType !== ARTICLE) NavigationService.pushPage({ id }, 'PQHeadlinesVideoDetail');
  else if (articleSourceType === OWN) NavigationService.pushPage({ id, articleImg }, 'PQHeadlinesArticleDetail');
  else if (OUTSIDE.includes(articleSourceType)) {
    NavigationService.pushPage({ title: '', url: articleLink, articleImg, articleInfo }, 'PQHeadlinesOtherDetail');
  }
}
