/*
 * Shows one looked-at house as a pressable row: a coloured kind label, the name cut to one line,
 * the house code and an arrow. The numeric type of the house picks an entry from a table, and that
 * entry supplies both the label and the detail page a press opens. The row keeps no state of its
 * own.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet } from 'react-native';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { Text } from '@/component/PQComponent/Text';
import { pixelRatio, scaleSize, setSpText } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { LINE_COLOR, TEXT_COLOR } from '@/core/ThemeTokens';
import type { WantedHouse } from '@/services/customerRecords';

/**
 * Keyed by `house.type`. Type 3, for example, gives an orange label and opens NewHouseDetail with
 * kind NewHouseList. A type outside the table, say 4, gives undefined: the row then has no label
 * and its press is disabled.
 */
const kinds: Record<number, { label: string; color: string; route: string; kind: string } | undefined> = {
  1: { label: '[二手]', color: '#337DE0', route: 'HouseDetail', kind: 'PreOwnedList' },
  2: { label: '[租赁]', color: '#3CB298', route: 'HouseDetail', kind: 'RentList' },
  3: { label: '[新房]', color: '#FF6010', route: 'NewHouseDetail', kind: 'NewHouseList' },
};

/**
 * The row's style uses this same value, so the exported height and the drawn one cannot drift
 * apart.
 */
export const WANTED_HOUSE_ROW = scaleSize(76);

/** A house or project that a recommended lead has looked at. */
export function WantedHouseRow({ house }: { house: WantedHouse }) {
  const kind = kinds[house.type];
  return (
    <PressableCard
      style={styles.row}
      disabled={!kind}
      onPress={() => kind && NavigationService.goPage({ id: house.id, kind: kind.kind }, kind.route)}
    >
      {kind && <Text style={[styles.name, { color: kind.color }]}>{kind.label}</Text>}
      <Text style={styles.name} numberOfLines={1}>
        {house.name}
      </Text>
      <Text style={styles.code}>{house.houseCode}</Text>
      <ChevronRight size={scaleSize(30)} color={TEXT_COLOR.T_999} />
    </PressableCard>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(10),
    height: WANTED_HOUSE_ROW,
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  name: { flexShrink: 1, fontSize: setSpText(28), color: TEXT_COLOR.TITLE },
  code: { flex: 1, fontSize: setSpText(22), color: TEXT_COLOR.T_999 },
});
