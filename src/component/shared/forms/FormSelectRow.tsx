/*
 * Shows a chosen text, or a grey placeholder while it is empty, in a pressable row. It holds no
 * state: a tap calls `Click`, and the text changes when the parent passes a new `defultValue`. The
 * title and the right icon can each bring a button of their own, which the card is told about
 * through `holdsButton`.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import type { PictureSource } from '@/component/PQComponent/Picture';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { Text } from '@/component/PQComponent/Text';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { FormRowIcon } from './FormRowIcon';
import { FormRowTitle, type FormRowTitleProps } from './FormRowTitle';

interface Props extends FormRowTitleProps {
  TitleStyle?: StyleProp<TextStyle>;
  /** The chosen text. */
  defultValue?: string;
  placeholder?: string;
  Click?: () => void;
  showRightIcon?: boolean;
  icon?: PictureSource;
  /**
   * Gives the right icon an action of its own; without `showRightIcon` there is no icon to tap and
   * it has no effect.
   */
  ClickRightButton?: () => void;
}

/** Shows what was chosen and reports taps; the screen does the choosing. */
export function FormSelectRow({
  TitleStyle,
  defultValue = '',
  placeholder = '请选择',
  Click,
  showRightIcon = false,
  icon = ChevronRight,
  ClickRightButton,
  ...title
}: Props) {
  // An icon without an action is a mere picture and does not count: `showRightIcon` alone gives
  // false, together with `ClickRightButton` it gives true.
  const holdsButton = Boolean(title.showWarningIcon || (showRightIcon && ClickRightButton));
  return (
    <PressableCard style={styles.row} onPress={() => Click?.()} holdsButton={holdsButton}>
      <FormRowTitle {...title} textStyle={TitleStyle} />
      <Text style={[styles.text, defultValue === '' && styles.hint]}>{defultValue || placeholder}</Text>
      {showRightIcon && <FormRowIcon icon={icon} onPress={ClickRightButton} />}
    </PressableCard>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: scaleSize(36),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  text: {
    flex: 1,
    marginLeft: scaleSize(12),
    marginRight: scaleSize(24),
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    color: '#333333',
  },
  hint: { color: '#999999' },
});
