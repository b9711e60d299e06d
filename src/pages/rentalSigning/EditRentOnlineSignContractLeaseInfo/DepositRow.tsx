/*
 * Shows the row for the deposit terms, with two boxes side by side that can be pressed separately.
 * It changes nothing itself: a press only reports the key of its box, and the new number arrives
 * through value.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Divider } from '@/component/PQComponent/Divider';
import { FormTitle } from '@/component/PQComponent/FormTitle';
import { rowStyles } from '@/component/shared/forms/entryRows';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { ContractValue } from '../parts/rentDraft';
import type { CountKey } from './useLeaseChoices';

interface Props {
  title: string;
  required: boolean;
  /**
   * The whole contract value, since this one row reads two keys of it, c4_4 and c4_5.
   */
  value: ContractValue;
  /**
   * Told which box was pressed, so that the caller can open the sheet for that number.
   */
  onPress: (key: CountKey) => void;
}

/**
 * Drawn from left to right, so a row set to 1 and 3 reads 押 1 付 3. Without a number, or with 0, a
 * box says 请选择.
 */
const cells: { key: CountKey; text: string }[] = [
  { key: 'c4_4', text: '押' },
  { key: 'c4_5', text: '付' },
];

/** How many months of rent are held, and how many are paid at a time. */
export const DepositRow = ({ title, required, value, onPress }: Props) => (
  <>
    <View style={styles.row}>
      <FormTitle title={title} required={required} titleStyle={rowStyles.column} titleTextStyle={rowStyles.title} />
      <View style={styles.cells}>
        {cells.map(({ key, text }) => (
          <Pressable
            key={key}
            style={styles.cell}
            onPress={() => onPress(key)}
            accessibilityRole="button"
            accessibilityLabel={text}
          >
            <Text style={styles.text}>{text}</Text>
            <Text style={[styles.box, !value[key] && styles.empty]}>{String(value[key] || '请选择')}</Text>
          </Pressable>
        ))}
      </View>
    </View>
    <Divider borderWidth={0.5} />
  </>
);

/**
 * The grey of empty wins because it comes after box in the style array. The least width keeps a
 * box with one digit from shrinking.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: scaleSize(96) },
  cells: { flex: 1, flexDirection: 'row', justifyContent: 'flex-end', gap: scaleSize(24) },
  cell: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12) },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
  box: {
    minWidth: scaleSize(112),
    paddingVertical: scaleSize(12),
    paddingHorizontal: scaleSize(12),
    textAlign: 'center',
    borderRadius: scaleSize(8),
    overflow: 'hidden',
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    color: TEXT_COLOR.TITLE,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
  },
  empty: { color: TEXT_COLOR.T_999 },
});
