/*
 * Draws one person as a pressable row of fixed height: name and phone on the first line, a
 * labelled detail on the second, an optional third line, and a tick at the end if chosen. It keeps
 * no state; the caller decides who is chosen and what a press does. The phone goes through
 * phoneNumberAnonymous before it is shown.
 */
import Check from 'lucide-react-native/icons/check';
import { StyleSheet, Text, View } from 'react-native';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { phoneNumberAnonymous } from '@/core/utils/text';

interface Props {
  /**
   * A missing or empty name appears as '-', and so do the phone and `text`.
   */
  name?: string;
  phone?: string;
  /** What else is known, such as the store. */
  label: string;
  text?: string;
  /**
   * Undefined leaves the third line out. An empty string would still take up a line, so callers
   * turn it into undefined.
   */
  more?: string;
  /**
   * Padding and the bottom border lie within this height, so a list can use the same number for
   * its rows. The row does not grow with its content.
   */
  height: number;
  isChosen: boolean;
  onPress: () => void;
}

/** Somebody who can be picked for a contract. */
export const PersonRow = ({ name, phone, label, text, more, height, isChosen, onPress }: Props) => (
  <PressableCard style={[styles.row, { height }]} onPress={onPress}>
    <View style={styles.texts}>
      <View style={styles.line}>
        <Text style={styles.name} numberOfLines={1}>
          {name || '-'}
        </Text>
        <Text style={styles.phone}>{phoneNumberAnonymous(phone) || '-'}</Text>
      </View>
      <Text style={styles.text} numberOfLines={1}>{`${label}：${text || '-'}`}</Text>
      {more !== undefined && (
        <Text style={styles.more} numberOfLines={1}>
          {more}
        </Text>
      )}
    </View>
    {isChosen && <Check size={scaleSize(40)} color={TEXT_COLOR.THEME} strokeWidth={2} />}
  </PressableCard>
);

/**
 * The texts take all the width that is left, which keeps the tick at the right edge. In the first
 * line the name shrinks and is cut off, while the phone keeps its full width.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(20),
    paddingHorizontal: scaleSize(32),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  texts: { flex: 1, gap: scaleSize(12) },
  line: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(16) },
  name: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: '600', color: TEXT_COLOR.TITLE },
  phone: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.THEME, fontVariant: ['tabular-nums'] },
  text: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_666 },
  more: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
});
