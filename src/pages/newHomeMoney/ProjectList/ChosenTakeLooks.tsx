/*
 * Lists the chosen take-looks on a sheet half as high as the window, where single ones can be
 * unticked. The props go to `ChosenSheet` unchanged. The sheet in turn tells each row whether it
 * is ticked and how to toggle it, so no state is kept here.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { ChosenMark } from '@/component/shared/forms/ChosenMark';
import { ChosenSheet } from '@/component/shared/overlays/ChosenSheet';
import { scaleSize, windowSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { TakeLookBonusItem } from '@/services/takeLookBonusService';
import { NO_VALUE } from '../parts/moneyFormat';

interface Props {
  isOpen: boolean;
  /**
   * The choice as the page holds it, which may be wider than the rows now loaded.
   */
  chosen: readonly TakeLookBonusItem[];
  /**
   * Gets the whole choice as it stands on confirming, not the difference; `ProjectList` puts it in
   * place of the old one.
   */
  onConfirm: (chosen: readonly TakeLookBonusItem[]) => void;
  onClose: () => void;
}

/** The chosen take-looks by name, also those that the list does not show now. */
export const ChosenTakeLooks = (choice: Props) => (
  <ChosenSheet
    {...choice}
    title={() => '带看明细'}
    height={windowSize().height / 2}
    renderRow={(row, isChosen, toggle) => (
      <Pressable onPress={toggle} role="checkbox" aria-checked={isChosen}>
        <DividerLine type={1} />
        <View style={styles.row}>
          <View style={styles.texts}>
            <Text style={styles.name} numberOfLines={1}>
              {row.newHouseName}
            </Text>
            <Text style={styles.number}>{row.reportNum || NO_VALUE}</Text>
          </View>
          <ChosenMark isChosen={isChosen} />
        </View>
      </Pressable>
    )}
  />
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: scaleSize(32), paddingVertical: scaleSize(20) },
  texts: { flex: 1, gap: scaleSize(8) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE },
  number: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_999 },
});
