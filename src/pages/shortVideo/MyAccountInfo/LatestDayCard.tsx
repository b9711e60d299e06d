/*
 * Turns the trend of a day into two rows of four figures, each with its change, and leaves the
 * frame to FiguresCard. A tooltip beside the date explains which day is meant.
 */
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import { Tooltip } from '@/component/shared/overlays/Tooltip';
import type { Load } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR } from '@/core/ThemeTokens';
import type { AccountTrend } from '@/services/videoFigureRecords';
import { FiguresCard } from './FiguresCard';

/** What the latest day has brought, more or less than the one before. */
export const LatestDayCard = ({ load }: { load: Load<Partial<AccountTrend>> }) => (
  <FiguresCard
    title="今日数据"
    load={load}
    beside={
      <Tooltip text="增量数据记录前一天的数据情况" width={240} height={40}>
        <CircleAlert size={scaleSize(32)} color={TEXT_COLOR.T_999} strokeWidth={1.75} />
      </Tooltip>
    }
    figuresOf={(day) => {
      // Without a day the value is undefined and only the title stands. With a day, a missing
      // value becomes 0, but a missing trend stays undefined, so that no change is not claimed
      // where none is known.
      const figure = (title: string, value?: number, trend?: number) => ({ title, value: day && (value ?? 0), trend });
      return [
        [
          figure('视频增量', day?.video, day?.videoTrend),
          figure('播放增量', day?.play, day?.playTrend),
          figure('评论增量', day?.comment, day?.commentTrend),
          figure('粉丝增量', day?.fans, day?.fansTrend),
        ],
        [
          figure('内容增量', day?.content, day?.contentTrend),
          figure('点赞增量', day?.stars, day?.starsTrend),
          figure('分享增量', day?.share, day?.shareTrend),
          figure('主页访问增量', day?.visit, day?.visitTrend),
        ],
      ];
    }}
  />
);
