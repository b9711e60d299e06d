/*
 * Lists the services open to the user in a titled card: the profit board for those who have the
 * right to it, and the service hotline for everybody. The first row opens a page, the second
 * passes the configured number to callNumber.
 */
import ChartNoAxesCombined from 'lucide-react-native/icons/chart-no-axes-combined';
import Phone from 'lucide-react-native/icons/phone';
import { StyleSheet } from 'react-native';
import { callNumber } from '@/component/shared/contact/callNumber';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { MenuRow } from '@/component/shared/menus/MenuRow';
import { config } from '@/core/config';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { useCareMode } from './useCareMode';

const callService = () =>
  callNumber(config.servicePhone, { text: '电话联系  ', confirmText: '确认', needsDialler: true });

/**
 * A missing right arrives as undefined and becomes false, so the board stays hidden. The hotline
 * is the last row either way, hence its fixed isLast.
 */
export function ServicesCard({ hasProfitBoard = false }: { hasProfitBoard?: boolean }) {
  const isLarge = useCareMode();
  return (
    <TitledCard title=" 专属服务 " style={styles.card}>
      {hasProfitBoard && (
        <MenuRow
          title="收益看板"
          icon={ChartNoAxesCombined}
          onPress={() => NavigationService.goPage({}, 'ProfitBoard')}
          isLarge={isLarge}
          style={styles.row}
        />
      )}
      <MenuRow
        title="服务热线"
        icon={Phone}
        value={config.servicePhone}
        onPress={callService}
        isLarge={isLarge}
        isLast
        style={styles.row}
      />
    </TitledCard>
  );
}

/**
 * The negative margins widen each row by 32 on both sides, and overflow cuts what would stand out
 * at the rounded corners.
 */
const styles = StyleSheet.create({
  card: { gap: 0, paddingBottom: 0, borderRadius: scaleSize(16), overflow: 'hidden' },
  row: { marginHorizontal: -scaleSize(32) },
});
