import { numberFormat } from '@/core/utils/money';
import type { UserVideo, WorkFigures } from '@/services/shortVideoRecords';

type Works = Pick<Partial<UserVideo>, 'douYinData' | 'ksData' | 'pqzfC'>;

const names = { zanNum: '点赞', commentNum: '评论', shareNum: '分享' };

/** What a work has brought on all platforms together, or the figure's name while there is nothing; what is missing counts as 0. */
export function figureText({ douYinData, ksData, pqzfC }: Works, figure: keyof typeof names) {
  const total = [douYinData, pqzfC, ksData].reduce(
    (sum, brought: WorkFigures | undefined) => sum + (Number(brought?.[figure]) || 0),
    0,
  );
  return total > 0 ? numberFormat(total) : names[figure];
}
