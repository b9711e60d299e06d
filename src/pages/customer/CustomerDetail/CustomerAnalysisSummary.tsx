/*
 * Draws a customer's scores as a radar chart in a card whose link opens the full analysis. The
 * score load is turned into one record, which feeds both the chart and the page behind the link. A
 * failed load without data hands the chart's place over to LoadedPart.
 */
import { StyleSheet, View } from 'react-native';
import { LoadedPart } from '@/component/shared/details/LoadedCard';
import { TitledCard } from '@/component/shared/details/TitledCard';
import type { Load } from '@/core/hooks/useLoad';
import { NavigationService } from '@/core/NavigationService';
import type { CustomerScore } from '@/services/customerStatisticsService';
import { CustomerScoreRadar } from '../parts/CustomerScoreRadar';
import { scoreRecord } from '../parts/scoreRecord';

interface Props {
  customId: string;
  /** The customer's. */
  name: string;
  load: Load<CustomerScore | null>;
}

/** The customer's scores beside those of others; the place is kept while they are on their way. */
export function CustomerAnalysisSummary({ customId, name, load }: Props) {
  const { data, status } = load;
  // Undefined while nothing has come and also for a null reply; the chart is then drawn without
  // data and the link passes no scores.
  const customerScoreData = data ? scoreRecord(data, name) : undefined;
  const openAll = () => NavigationService.goPage({ customerScoreData, customId }, 'CustomerAnalysis');
  return (
    <TitledCard title="客源分析" onMore={openAll}>
      {data === undefined && status === 'failed' ? (
        <View style={styles.failed}>
          <LoadedPart load={load}>{() => null}</LoadedPart>
        </View>
      ) : (
        <CustomerScoreRadar radarData={customerScoreData?.radarData} name={customerScoreData?.customName} />
      )}
    </TitledCard>
  );
}

// As high as the chart.
const styles = StyleSheet.create({ failed: { height: 264, justifyContent: 'center' } });
