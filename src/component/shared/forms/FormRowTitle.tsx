/*
 * Lays out the title of a form row: the text, a red star if the entry is required, and a warning
 * icon wrapped in a `Tooltip`. Rows pass their leftover props straight into it, which is why the
 * shared props live in an interface that the rows extend. Beside an entry the title has a fixed
 * width, so the entries of stacked rows start at the same place; `isAbove` drops that width.
 */
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Text } from '@/component/PQComponent/Text';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { Tooltip } from '../overlays/Tooltip';
import { useRowEdge } from './rowEdge';

/** What the titles of the form rows have in common. */
export interface FormRowTitleProps {
  Title?: string;
  /** Shows the red mark. */
  Require?: boolean;
  /**
   * Rows that are pressable themselves also read this, to tell their card that it holds a button.
   */
  showWarningIcon?: boolean;
  /** Shown in a bubble after a tap on the icon. */
  warningText?: string;
  TooltipWidth?: number;
  TooltipHeight?: number;
}

interface Props extends FormRowTitleProps {
  /** On a line of its own above the entry. */
  isAbove?: boolean;
  /**
   * Comes last in the style list, so it can override the column width and the left padding.
   */
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

export function FormRowTitle({ Title = '标题', Require = false, showWarningIcon = false, ...props }: Props) {
  const paddingLeft = useRowEdge();
  return (
    <View style={[styles.title, { paddingLeft }, !props.isAbove && styles.column, props.style]}>
      <Text style={[styles.text, props.textStyle]}>
        {Title}
        {Require && <Text style={styles.mark}>*</Text>}
      </Text>
      {showWarningIcon && (
        <Tooltip text={props.warningText ?? ''} width={props.TooltipWidth} height={props.TooltipHeight}>
          <CircleAlert size={scaleSize(28)} color={TEXT_COLOR.TEXT_ORANGE_COLOR} />
        </Tooltip>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(8) },
  column: { width: scaleSize(220) },
  text: {
    flexShrink: 1,
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    fontWeight: '600',
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  mark: { fontWeight: '400', color: TEXT_COLOR.TEXT_E64340_COLOR },
});
