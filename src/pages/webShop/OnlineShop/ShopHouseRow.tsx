/*
 * Draws one house as a summary with a strip of actions below it. It keeps no state and calls no
 * service: pinning and removing are passed back through the callbacks. The grip is a plain icon
 * and nothing here handles a long press, so lifting the row is up to the list around it.
 */
import ArrowUpToLine from 'lucide-react-native/icons/arrow-up-to-line';
import GripHorizontal from 'lucide-react-native/icons/grip-horizontal';
import Trash2 from 'lucide-react-native/icons/trash-2';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Picture, type PictureSource } from '@/component/PQComponent/Picture';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { ShopHouse, ShopHouseKind } from '@/services/onlineShopService';
import { HouseSummary } from '../parts/HouseSummary';

interface Props {
  house: ShopHouse;
  /**
   * Handed on to the summary only; the actions are the same for each kind.
   */
  kind: ShopHouseKind;
  /** Missing for the one that is on top already. */
  onPin?: () => void;
  /**
   * Reports the wish only: `ShopHouseList` asks for confirmation before it deletes anything.
   */
  onRemove: () => void;
}

/** A house in the shop; its grip says that a long press lifts it. */
export const ShopHouseRow = ({ house, kind, onPin, onRemove }: Props) => (
  <View style={styles.row}>
    <HouseSummary house={house} kind={kind} />
    <View style={styles.actions}>
      <GripHorizontal size={scaleSize(36)} color={TEXT_COLOR.TEXT_X_COLOR} strokeWidth={1.75} />
      <Text style={styles.hint}>长按拖动排序</Text>
      {onPin && <Action icon={ArrowUpToLine} text="置顶" onPress={onPin} />}
      <Action icon={Trash2} text="移除" onPress={onRemove} />
    </View>
  </View>
);

/**
 * The hit slop widens the touch area without moving the layout. Two neighbouring actions stand 12
 * + 20 = 32 apart before scaling, and their slops take 12 + 12 = 24 of that, so the touch areas do
 * not overlap. A larger slop or a smaller margin has to keep this sum.
 */
const Action = ({ icon, text, onPress }: { icon: PictureSource; text: string; onPress: () => void }) => (
  <Pressable
    style={({ pressed }) => [styles.action, pressed && styles.pressed]}
    onPress={onPress}
    hitSlop={scaleSize(12)}
    accessibilityRole="button"
  >
    <Picture source={icon} style={styles.icon} color={TEXT_COLOR.T_666} />
    <Text style={styles.text}>{text}</Text>
  </Pressable>
);

/**
 * The hint takes the free width of the strip and so pushes the actions to the right edge, whether
 * or not the pin is there.
 */
const styles = StyleSheet.create({
  row: {
    gap: scaleSize(16),
    paddingHorizontal: scaleSize(32),
    paddingTop: scaleSize(28),
    paddingBottom: scaleSize(20),
    borderBottomWidth: pixelRatio(2),
    borderBottomColor: LINE_COLOR.LINE_EEEEEE,
    backgroundColor: '#FFFFFF',
  },
  actions: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12), minHeight: scaleSize(44) },
  hint: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_11_SIZE, color: TEXT_COLOR.TEXT_X_COLOR },
  action: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(6), marginLeft: scaleSize(20) },
  pressed: { opacity: 0.6 },
  icon: { width: scaleSize(28), height: scaleSize(28) },
  text: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_666 },
});
