/*
 * Loads the ranking of one tab and period and shows it as a skeleton, as rows, or as a message
 * that is either an error with a retry or an empty state. The tab and the period are the keys of
 * the load.
 */
import { StyleSheet, View } from 'react-native';
import { SkeletonScreen } from '@/component/PQComponent/skeleton/SkeletonScreen';
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import { LoadFailed } from '@/component/shared/page/LoadFailed';
import type { Period } from '@/component/shared/pickers/period';
import { useIsShown } from '@/core/hooks/useIsShown';
import { useLoad } from '@/core/hooks/useLoad';
import { useReturn } from '@/core/hooks/useReturn';
import { scaleSize } from '@/core/metrics';
import { RankRow } from './RankRow';
import { loadRanking, type RankTab } from './rankTabs';

interface Props {
  tab: RankTab;
  period: Period;
}

/** Loads when it is first shown, and again when it is shown without rows. */
export function RankList({ tab, period }: Props) {
  const isShown = useIsShown();
  const { data, status, reload } = useLoad(() => loadRanking(tab, period), [tab, period], { isWaiting: !isShown });
  // Nothing is asked again while a load is running or when there are rows to show.
  useReturn(isShown, () => status !== 'loading' && !data?.length && reload());

  if (status === 'loading') return <SkeletonScreen _Type="renderAgentRank" listNum={8} />;
  // Tested before the failure below, so rows that are still held win over an error message. The
  // row at index 0 gets place 1.
  if (data?.length) return data.map((row, index) => <RankRow key={index} row={row} place={index + 1} kind={tab.key} />);
  return (
    <View style={styles.message}>
      {status === 'failed' ? <LoadFailed onRetry={reload} /> : <EmptyStates Type="emptyData" _Flex />}
    </View>
  );
}

const styles = StyleSheet.create({ message: { height: scaleSize(700) } });
