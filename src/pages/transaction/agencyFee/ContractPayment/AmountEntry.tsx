/*
 * Lays out the amount field for the dialog that changes a payment code's price. It keeps no text
 * of its own: each keystroke goes to the parent, which also checks the text on confirmation, so
 * unfinished input may pass through here. The field takes focus with its text selected, so typing
 * replaces the old amount.
 */
import { StyleSheet, Text, TextInput, View } from 'react-native';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

interface Props {
  value: string;
  onChangeText: (text: string) => void;
}

/** What the dialog asks for that changes the amount of a code. */
export const AmountEntry = ({ value, onChangeText }: Props) => (
  <View style={styles.content}>
    <Text style={styles.title}>支付金额</Text>
    <View style={styles.row}>
      <Text style={styles.label}>金额：</Text>
      <TextInput
        value={value}
        onChangeText={onChangeText}
        keyboardType="numeric"
        autoFocus
        selectTextOnFocus
        accessibilityLabel="金额"
        style={styles.input}
      />
    </View>
  </View>
);

/**
 * flex 1 with minWidth 0 lets the input fill the row beside its label and still shrink on a narrow
 * dialog.
 */
const styles = StyleSheet.create({
  content: { gap: scaleSize(40), paddingVertical: scaleSize(44), paddingHorizontal: scaleSize(40) },
  title: {
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_18_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TITLE,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12) },
  label: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE },
  input: {
    flex: 1,
    minWidth: 0,
    height: scaleSize(76),
    paddingVertical: 0,
    paddingHorizontal: scaleSize(20),
    borderWidth: pixelRatio(2),
    borderColor: '#DDDDDD',
    borderRadius: scaleSize(8),
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    color: TEXT_COLOR.TITLE,
    outlineWidth: 0,
  },
});
