/*
 * Draws one estate as a row: a house icon in a tinted square, the name, and the distance text just
 * as the service gives it. It holds no state and does not react to presses.
 */
import House from 'lucide-react-native/icons/house';
import { StyleSheet, Text, View } from 'react-native';
import { pixelRatio, scaleSize, setSpText } from '@/core/metrics';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { MaintainedEstate } from '@/services/maintainerService';

export const MaintenanceEstateRow = ({ estate }: { estate: MaintainedEstate }) => (
  <View style={styles.row}>
    <View style={styles.icon}>
      <House size={scaleSize(36)} color={TEXT_COLOR.THEME} />
    </View>
    <Text style={styles.name} numberOfLines={1}>
      {estate.estateName}
    </Text>
    <Text style={styles.distance}>{estate.distanceStr}</Text>
  </View>
);

/**
 * The name's flex: 1 takes the width that icon and distance leave, so a long name is cut at one
 * line instead of pushing the distance out. The row height is fixed, whatever the texts hold.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(24),
    height: scaleSize(128),
    paddingHorizontal: scaleSize(32),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
    backgroundColor: '#FFFFFF',
  },
  icon: {
    width: scaleSize(72),
    height: scaleSize(72),
    borderRadius: scaleSize(16),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_BLUE_I_COLOR,
  },
  name: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE },
  distance: { fontSize: setSpText(26), color: TEXT_COLOR.T_999 },
});
