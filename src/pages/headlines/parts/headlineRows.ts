import { isSameId } from '@/core/utils/isSameId';
import type { HeadlineArticle, HeadlineRecord, HeadlineVideo } from '@/services/headlineService';

/** A video goes by the names of an article, so that both are drawn alike. */
export type HeadlineInfo = HeadlineArticle & Pick<HeadlineVideo, 'videoLink'>;

export interface HeadlineRow {
  informationType: number;
  articleInfo: HeadlineInfo;
}

export const ARTICLE = 1;
export const VIDEO = 2;

/** Articles and videos in their order; the app knows no others. */
export const headlineRows = (records: HeadlineRecord[]): HeadlineRow[] =>
  records.flatMap(({ articleInfoVO, videoInfoVO, ...record }): HeadlineRow[] => {
    if (record.informationType === ARTICLE && articleInfoVO) return [{ ...record, articleInfo: articleInfoVO }];
    if (record.informationType !== VIDEO || !videoInfoVO) return [];
    const { videoTitle, videoTitleImg, ...video } = videoInfoVO;
    return [{ ...record, articleInfo: { ...video, articleTitle: videoTitle, titleImg: videoTitleImg } }];
  });

/** An article and a video may have the same number. */
export type PinnedItem = { id: string; informationType: number };

/** The headline that the user has tapped elsewhere comes first. */
export function pinnedFirst(rows: HeadlineRow[], pinned?: PinnedItem) {
  if (!pinned) return rows;
  const isPinned = ({ informationType, articleInfo }: HeadlineRow) =>
    isSameId(articleInfo.id, pinned.id) && informationType === pinned.informationType;
  return [...rows.filter(isPinned), ...rows.filter((row) => !isPinned(row))];
}
