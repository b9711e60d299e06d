/*
 * Lists the customer rules of the projects in a sheet, one block for each rule, with a button that
 * confirms them all at once. The parent owns the open state and the rules, and sending the report
 * is left to onConfirm.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { TitledSheet } from '@/component/shared/overlays/TitledSheet';
import { scaleSize, windowSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { CustomerRule } from '@/services/newHomeReportRecords';

interface Props {
  isOpen: boolean;
  rules: CustomerRule[];
  /**
   * Closing the sheet calls onClose alone, so the report goes out only through this one.
   */
  onConfirm: () => void;
  onClose: () => void;
}

/** What the projects want to have confirmed before the report goes out. */
export function CustomerRules({ isOpen, rules, onConfirm, onClose }: Props) {
  return (
    <TitledSheet isOpen={isOpen} title="客户规则" onClose={onClose}>
      <ScrollView style={styles.rules}>
        {rules.map(({ newHouseId, newHouseName, confirmRole }) => (
          <View key={newHouseId} style={styles.rule}>
            <Text style={styles.name}>{newHouseName}</Text>
            <Text style={styles.text}>{confirmRole}</Text>
          </View>
        ))}
      </ScrollView>
      <Button type="primary" text="确认并报备" style={styles.button} onPress={onConfirm} />
    </TitledSheet>
  );
}

/**
 * The list takes at most half of the window's height and scrolls beyond that, which keeps the
 * button below it within reach. The height is measured once, when the module loads.
 */
const styles = StyleSheet.create({
  rules: { maxHeight: windowSize().height * 0.5, paddingHorizontal: scaleSize(32) },
  rule: { gap: scaleSize(12), paddingBottom: scaleSize(32) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, lineHeight: scaleSize(44), color: TEXT_COLOR.T_666 },
  button: { width: 'auto', marginTop: scaleSize(12), marginHorizontal: scaleSize(32) },
});
