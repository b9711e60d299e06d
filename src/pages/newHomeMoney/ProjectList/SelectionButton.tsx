/*
 * Draws the left part of the bar for choosing several take-looks, plus the button to cancel. It
 * keeps no state: the choice comes in as `chosen`, and a new one goes out through `onChange`.
 */
import List from 'lucide-react-native/icons/list-checks';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { UnreadBadge } from '@/component/shared/details/UnreadBadge';
import { ChosenMark } from '@/component/shared/forms/ChosenMark';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { TakeLookBonusItem } from '@/services/takeLookBonusService';
import { isAllOf } from './selection';

interface Props {
  chosen: readonly TakeLookBonusItem[];
  /** Those that are loaded and can still be claimed: one that was missed would have all of them refused. */
  rows: readonly TakeLookBonusItem[];
  /**
   * Gets the complete new choice, which replaces the old one.
   */
  onChange: (chosen: readonly TakeLookBonusItem[]) => void;
  onOverview: () => void;
  /**
   * Only reports the tap; the choice is not emptied here.
   */
  onCancel: () => void;
}

/** Chooses all or none; with any other choice it tells how many there are and names them. */
export function SelectionButton({ chosen, rows, onChange, onOverview, onCancel }: Props) {
  // With five rows, none chosen shows an empty checkbox whose tap picks all five, and five chosen
  // a ticked one whose tap clears them. Two chosen show "已选择2个带看" instead, and the tap opens the
  // overview, so a partial choice can't be wiped by mistake.
  const isAll = isAllOf(chosen, rows);
  return (
    <>
      {isAll || !chosen.length ? (
        <Pressable
          style={styles.button}
          onPress={() => onChange(chosen.length ? [] : [...rows])}
          role="checkbox"
          aria-checked={isAll}
          aria-label="全选"
        >
          <ChosenMark isChosen={isAll} />
          <Text style={styles.text}>全选</Text>
        </Pressable>
      ) : (
        <Pressable style={styles.button} onPress={onOverview} accessibilityRole="button">
          <View style={styles.icon}>
            <List size={scaleSize(44)} color={TEXT_COLOR.THEME} strokeWidth={1.75} />
            <UnreadBadge value={chosen.length} containerStyle={styles.badge} />
          </View>
          <Text style={styles.text}>已选择{chosen.length}个带看</Text>
        </Pressable>
      )}
      <Button text="取消" style={styles.cancel} onPress={onCancel} />
    </>
  );
}

/**
 * The badge is positioned absolutely and takes no room, so the icon's right margin keeps it apart
 * from the text.
 */
const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12), minWidth: scaleSize(120) },
  icon: { marginRight: scaleSize(16) },
  text: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_666 },
  badge: { position: 'absolute', left: scaleSize(24), top: -scaleSize(20) },
  cancel: { backgroundColor: '#F1F2F4' },
});
