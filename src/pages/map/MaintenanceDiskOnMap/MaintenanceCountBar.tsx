/*
 * Draws the bar above the map: the number of communities, and a button that opens the choice of
 * store. It keeps no state; the screen passes in the count, the chosen store and whether the panel
 * is open.
 */
import { StyleSheet, Text, View } from 'react-native';
import { pixelRatio, scaleSize, setSpText } from '@/core/metrics';
import { LINE_COLOR, TEXT_COLOR } from '@/core/ThemeTokens';
import type { MaintenanceStore } from '@/services/maintainerService';
import { PanelButton } from '../PanelButton';

interface Props {
  houseCountNum: number;
  selectStoreData?: MaintenanceStore;
  isOpen: boolean;
  switchFilterModal: () => void;
}

/**
 * Without a store the button shows its general caption and does not count as set.
 */
export const MaintenanceCountBar = ({ houseCountNum, selectStoreData, isOpen, switchFilterModal }: Props) => (
  <View style={styles.bar}>
    <Text style={styles.text}>
      维护盘共<Text style={styles.count}>{houseCountNum}</Text>个
    </Text>
    <PanelButton
      text={selectStoreData?.storeName ?? '门店'}
      isSet={selectStoreData !== undefined}
      isOpen={isOpen}
      onPress={switchFilterModal}
    />
  </View>
);

/**
 * The zIndex lifts the bar above the area that follows it, which would otherwise be drawn on top.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: scaleSize(80),
    paddingLeft: scaleSize(32),
    paddingRight: scaleSize(16),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
    backgroundColor: '#FFFFFF',
    zIndex: 3,
  },
  text: { fontSize: setSpText(26), color: TEXT_COLOR.T_666 },
  count: { color: TEXT_COLOR.THEME },
});
