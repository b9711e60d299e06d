import { StyleSheet } from 'react-native';
import { LoadedCard } from '@/component/shared/details/LoadedCard';
import { MoreLink } from '@/component/shared/details/MoreLink';
import type { Load } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { CloudScore } from '@/services/personalCenterService';
import { CloudScoreRadar } from './CloudScoreRadar';
import { CloudScoreReading } from './CloudScoreReading';

export interface CloudScoreCardProps {
  score: Load<CloudScore>;
  /** For the screen with the details. */
  details: { isSelf: boolean; userName: string; Id: string };
  /** The total in the middle opens the details, too. */
  isTotalLink?: boolean;
}

/** What an agent's work is worth, by dimensions and in words. */
export function CloudScoreCard({ score, details, isTotalLink = false }: CloudScoreCardProps) {
  const openDetails = () => NavigationService.goPage(details, 'BrokerPoints');
  return (
    <LoadedCard
      title="经纪人云分"
      beside={<MoreLink text="查看明细" onPress={openDetails} />}
      load={score}
      style={styles.card}
    >
      {(record) => (
        <>
          <CloudScoreRadar {...record} onPress={isTotalLink ? openDetails : undefined} />
          <CloudScoreReading {...record} />
        </>
      )}
    </LoadedCard>
  );
}

// As high as it is once the score is there, so that nothing below moves.
const styles = StyleSheet.create({ card: { minHeight: scaleSize(980), borderRadius: scaleSize(16) } });
