import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, Text, View } from 'react-native';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { FormCard } from '@/component/shared/forms/FormCard';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { VerifyRejectReason } from '@/services/houseVerificationService';
import { RejectionText } from '../parts/RejectionText';

interface Props {
  rejection?: VerifyRejectReason;
  houseVerifyId: string;
}

/** Why the last proof was turned down; a tap shows all of them. */
export const LastRejection = ({ rejection, houseVerifyId }: Props) => (
  <FormCard>
    <PressableCard style={styles.row} onPress={() => NavigationService.goPage({ houseVerifyId }, 'HouseRejectReason')}>
      <View style={styles.texts}>
        <View style={styles.head}>
          <Text style={styles.title}>驳回原因</Text>
          <Text style={styles.time}>{rejection?.createTime}</Text>
        </View>
        {rejection && <RejectionText rejection={rejection} />}
      </View>
      <ChevronRight size={scaleSize(32)} color={TEXT_COLOR.T_999} strokeWidth={1.75} />
    </PressableCard>
  </FormCard>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(16),
    paddingTop: scaleSize(16),
    paddingBottom: scaleSize(24),
  },
  texts: { flex: 1, gap: scaleSize(12) },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
  time: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
});
