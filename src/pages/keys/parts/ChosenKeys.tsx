/*
 * Shows how many keys are chosen and opens a sheet in which they can be looked through. The
 * component keeps no more than whether the sheet is open; the choice belongs to the parent, and
 * changes through onChange only when the sheet confirms. Both the audit bar and the lending screen
 * use it.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';
import { UnreadBadge } from '@/component/shared/details/UnreadBadge';
import { ChosenMark } from '@/component/shared/forms/ChosenMark';
import { ChosenSheet } from '@/component/shared/overlays/ChosenSheet';
import { pixelRatio, scaleSize, setSpText } from '@/core/metrics';
import { LINE_COLOR, TEXT_COLOR } from '@/core/ThemeTokens';
import type { KeyRecord } from '@/services/keyService';

interface Props {
  chosen: KeyRecord[];
  onChange: (chosen: KeyRecord[]) => void;
}

/**
 * Also handed to the sheet as a function for its title, so bar and sheet share one wording; 3
 * gives 已选择3把钥匙.
 */
const countText = (count: number) => `已选择${count}把钥匙`;

/** How many keys are chosen, at the left of the bottom bar; a tap shows which, to take some out again. */
export function ChosenKeys({ chosen, onChange }: Props) {
  const [isOpen, setOpen] = useState(false);
  // With nothing chosen a tap leaves the sheet closed, and the badge is hidden too. In the sheet a
  // row's mark follows the isChosen given to renderRow, not the parent's array, which stays as it
  // is until the sheet confirms.
  return (
    <>
      <Pressable style={styles.count} onPress={() => setOpen(chosen.length > 0)} accessibilityRole="button">
        <Text style={styles.text}>{countText(chosen.length)}</Text>
        {chosen.length > 0 && <UnreadBadge value={chosen.length} />}
      </Pressable>
      <ChosenSheet
        isOpen={isOpen}
        chosen={chosen}
        title={countText}
        renderRow={(key, isChosen, toggle) => (
          <Pressable style={styles.row} onPress={toggle} role="checkbox" aria-checked={isChosen}>
            <Text style={styles.name} numberOfLines={1}>
              {key.estateName}
            </Text>
            <Text style={styles.code}>{key.houseCode}</Text>
            <ChosenMark isChosen={isChosen} />
          </Pressable>
        )}
        onConfirm={onChange}
        onClose={() => setOpen(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  count: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: scaleSize(8), height: scaleSize(88) },
  text: { fontSize: setSpText(28), color: TEXT_COLOR.TITLE },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(24),
    height: scaleSize(90),
    marginHorizontal: scaleSize(32),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  name: { flex: 1, fontSize: setSpText(28), color: TEXT_COLOR.TITLE },
  code: { fontSize: setSpText(26), color: TEXT_COLOR.T_999 },
});
