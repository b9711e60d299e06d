import type { HeadlineRecord } from '@/services/headlineService';

export interface HeadlineItem {
  id: string;
  /** The place in the reply. */
  label: number;
  value: string;
  informationType: 1 | 2;
  articleLink?: string;
  articleSourceType?: number;
  titleImg?: string;
}

/** Articles and videos as one kind of entry; the app knows no others. */
export const headlineItems = (records: HeadlineRecord[]): HeadlineItem[] =>
  records.flatMap(({ informationType, articleInfoVO, videoInfoVO }, label): HeadlineItem[] => {
    if (informationType === 1 && articleInfoVO) {
      const { id, articleTitle, articleLink, articleSourceType, titleImg } = articleInfoVO;
      return [{ id, label, value: articleTitle, articleLink, articleSourceType, titleImg, informationType }];
    }
    if (informationType === 2 && videoInfoVO) {
      return [{ id: videoInfoVO.id, label, value: videoInfoVO.videoTitle, informationType }];
    }
    return [];
  });
