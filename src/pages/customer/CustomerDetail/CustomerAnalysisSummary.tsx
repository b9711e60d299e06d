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
  load: Load<CustomerScore>;
}

/** The customer's scores beside those of others; the place is kept while they are on their way. */
export function CustomerAnalysisSummary({ customId, name, load: { data } }: Props) {
  const customerScoreData = data && scoreRecord(data, name);
  const openAll = () => NavigationService.goPage({ customerScoreData, customId }, 'CustomerAnalysis');
  return (
    <TitledCard title="客源分析" onMore={NavigationService.hasRoute('CustomerAnalysis') ? openAll : undefined}>
      <CustomerScoreRadar radarData={customerScoreData?.radarData} name={customerScoreData?.customName} />
    </TitledCard>
  );
}
