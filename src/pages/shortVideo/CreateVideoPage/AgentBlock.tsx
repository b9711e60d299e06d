/*
 * Shows a manager two rows of three totals about his agents: people and bound accounts first, then
 * videos, plays and likes. The page owns the load, and LoadedCard hands its data to the render
 * function here. The card's more link opens the detailed board.
 */
import { StyleSheet } from 'react-native';
import { LoadedCard } from '@/component/shared/details/LoadedCard';
import { FigureRow } from '@/component/shared/figures/FigureRow';
import type { Load } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { numberFormat } from '@/core/utils/money';
import type { AgentVideoSummary } from '@/services/shortVideoRecords';

/** What the manager's agents have done with short videos. */
export function AgentBlock({ load }: { load: Load<AgentVideoSummary> }) {
  // Unlike a figure that may be unknown, a missing count reads as zero: undefined and 0 both give
  // '0', and 12 goes through numberFormat. An empty summary thus still fills both rows.
  const figure = (name: string, value?: number) => ({ name, value: value ? numberFormat(value) : '0' });
  const openBoard = () => NavigationService.goPage({}, 'MyAgentVideoData');
  return (
    <LoadedCard load={load} title="我的经纪人" onMore={openBoard} style={styles.card}>
      {(summary) => (
        <>
          <FigureRow
            figures={[
              figure('人员数', summary.userNum),
              figure('已绑定抖音', summary.dyNum),
              figure('已绑定快手', summary.ksNum),
            ]}
          />
          <FigureRow
            figures={[
              figure('已发布视频', summary.videoNum),
              figure('播放总量', summary.playNum),
              figure('点赞总量', summary.zanNum),
            ]}
          />
        </>
      )}
    </LoadedCard>
  );
}

const styles = StyleSheet.create({ card: { borderRadius: scaleSize(20), paddingHorizontal: scaleSize(24), gap: 0 } });
