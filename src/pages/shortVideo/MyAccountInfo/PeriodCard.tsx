/*
 * Shows what 7, 15 or 30 days have brought, as two rows in a FiguresCard. Days and load come from
 * the period object, and a choice goes back to it.
 */
import type { AccountOverview } from '@/services/shortVideoRecords';
import { PeriodRow } from '../parts/PeriodRow';
import { FiguresCard } from './FiguresCard';
import type { AccountData } from './useAccountData';

const periods = [
  { key: 7, label: '近7天' },
  { key: 15, label: '近15天' },
  { key: 30, label: '近30天' },
];

interface Props {
  period: AccountData['period'];
  /** Knows how many fans there are in all. */
  overview?: Partial<AccountOverview>;
}

/** What the chosen days have brought. */
export const PeriodCard = ({ period: { load, days, choose }, overview }: Props) => (
  <FiguresCard
    title="账户数据"
    load={load}
    filter={<PeriodRow periods={periods} value={days} onChange={choose} />}
    figuresOf={(sum) => {
      const figure = (title: string, value?: number) => ({ title, value: sum && (value ?? 0) });
      // The number of all fans comes from the overview, as the sum only knows the new ones. So it
      // may be there before the other figures, or after them.
      return [
        [
          figure('视频播放', sum?.play),
          figure('内容总数', sum?.content),
          { title: '粉丝总数', value: overview && (overview.fansNum ?? 0) },
          figure('新粉丝数', sum?.fans),
        ],
        [
          figure('新增点赞', sum?.stars),
          figure('新增评论', sum?.comment),
          figure('新增分享', sum?.share),
          figure('主页访问总数', sum?.visit),
        ],
      ];
    }}
  />
);
