/*
 * Loads one agent's viewing counts and hands them to a card that draws them twice: as a table of
 * the kinds that have viewings, and as a legend of all three kinds. Both come from the same list
 * of slices, so names and colours agree.
 */
import { StyleSheet } from 'react-native';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { LoadedCard } from '@/component/shared/details/LoadedCard';
import { ViewingDetailLegend } from '@/component/shared/figures/ViewingDetailLegend';
import { ViewingDetailTable } from '@/component/shared/figures/ViewingDetailTable';
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { personalCenterApi } from '@/services/personalCenterService';

/**
 * The order here is the order in table and legend; field is the key that reads the count from the
 * reply.
 */
const kinds = [
  { name: '二手', field: 'two', color: '#337DE0' },
  { name: '租赁', field: 'lease', color: '#3CB298' },
  { name: '新房', field: 'xin', color: '#F5A623' },
] as const;

/** What an agent has shown in the last month. */
export function LookStatisticalSection({ Id }: { Id: string }) {
  const looks = useLoad(() => personalCenterApi.getAgentLookStatistics(Id), [Id]);
  return (
    <LoadedCard title="带看统计 ｜ 近1月" load={looks} style={styles.card}>
      {(counts) => {
        // A count that the reply leaves out becomes 0, so the legend can still print it.
        const slices = kinds.map(({ name, field, color }) => ({ name, color, value: counts[field] ?? 0 }));
        // With two = 5, lease = 0 and no xin, the table gets one slice, while the legend reads 5次,
        // 0次 and 0次.
        const shown = slices.filter(({ value }) => value > 0);
        return (
          <>
            <DividerLine />
            {shown.length ? (
              <ViewingDetailTable data={shown} />
            ) : (
              <EmptyStates Type="emptyData" StatesText="空空如也，暂无数据" />
            )}
            {slices.map(({ name, color, value }) => (
              <ViewingDetailLegend key={name} bgColor={color} title={name} percent={`${value}次`} />
            ))}
          </>
        );
      }}
    </LoadedCard>
  );
}

const styles = StyleSheet.create({ card: { minHeight: scaleSize(300) + 220 } });
