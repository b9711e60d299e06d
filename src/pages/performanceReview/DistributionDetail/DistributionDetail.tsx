/*
 * Shows one share of a commission taken straight from the params. Nothing is loaded here, so the
 * figures are those the opener held when it opened this screen, and a later change does not reach
 * them.
 */
import { StyleSheet, View } from 'react-native';
import { ShareBlock } from '@/component/shared/contracts/ShareBlock';
import { Page } from '@/component/shared/page/Page';
import { scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import type { CommissionShare } from '@/services/commissionExamineService';

/** One share of a commission, as its opener has it. */
export default function DistributionDetail({
  params,
}: ScreenProps<{ fromPage?: number; roleAchievement: CommissionShare }>) {
  return (
    <Page title="业绩分配">
      <View style={styles.place}>
        <ShareBlock share={params.roleAchievement} />
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({ place: { padding: scaleSize(24) } });
