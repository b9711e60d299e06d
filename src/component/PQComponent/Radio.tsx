/*
 * Renders a form title and its options side by side, each option a mark with a text.
 * `useShownValue` supplies the index that counts as chosen, and a press goes first to its setter
 * and then to the caller's `onChange`. `markOf` picks the mark for each option, and `Picture`
 * draws it, be it a file, an icon or the ring and tick defined here.
 */
import Check from 'lucide-react-native/icons/check';
import { memo } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { Divider } from './Divider';
import { FormTitle, type FormTitleProps } from './FormTitle';
import { FONT_SIZE, SPACE, TEXT_COLOR, VIEW_COLOR } from './KitThemeConstants';
import { Picture, type PictureSource } from './Picture';
import { Text } from './Text';
import { useShownValue } from './useShownValue';

export interface RadioProps extends FormTitleProps {
  data?: readonly string[];
  /** Index of the chosen option; anything else chooses none. */
  value?: number | string | null;
  editable?: boolean;
  onChange?: (index: number) => void;
  /**
   * Replaces the tick only while the row is editable. A row that is not editable takes
   * `disableCheckedIcon`, which falls back to the built-in tick and not to this one.
   */
  checkedIcon?: PictureSource;
  disableCheckedIcon?: PictureSource;
  notCheckedIcon?: PictureSource;
  border?: boolean;
  style?: StyleProp<ViewStyle>;
  radioViewStyle?: StyleProp<ViewStyle>;
  radioItemStyle?: StyleProp<ViewStyle>;
  radioIconStyle?: StyleProp<ViewStyle>;
}

/**
 * Used when `data` is omitted, so index 0 means yes and 1 means no.
 */
const YES_OR_NO = ['是', '否'];

/** A titled row of single-choice options. */
export const Radio = memo(function Radio(props: RadioProps) {
  const { title, required, titleStyle, titleTextStyle, border = true, data = YES_OR_NO, editable = true } = props;
  // `in` asks whether the prop was passed at all: `value={undefined}` still counts as given,
  // unlike leaving it out.
  const [chosen, choose] = useShownValue('value' in props, props.value, props.onChange !== undefined);

  return (
    <>
      <View style={[styles.row, props.style]}>
        <FormTitle
          title={title}
          required={required}
          titleStyle={[styles.title, titleStyle]}
          titleTextStyle={titleTextStyle}
        />
        <View style={[styles.options, props.radioViewStyle]} accessibilityRole="radiogroup">
          {data.map((text, index) => {
            // The comparison is strict: 1 marks the second option, while the string '1' marks
            // none.
            const isChosen = index === chosen;
            return (
              <Pressable
                key={index}
                disabled={!editable}
                onPress={() => {
                  // Runs for the option already chosen too, so `onChange` may report the same
                  // index again.
                  choose(index);
                  props.onChange?.(index);
                }}
                style={[styles.option, props.radioItemStyle]}
                hitSlop={TOUCH}
                accessibilityRole="radio"
                aria-checked={isChosen}
              >
                <Picture {...markOf(props, isChosen, editable)} style={[styles.icon, props.radioIconStyle]} />
                <Text style={styles.text}>{text}</Text>
              </Pressable>
            );
          })}
        </View>
      </View>
      {border && <Divider borderWidth={0.5} />}
    </>
  );
});

/**
 * The part of a drawn icon's props that the two marks use. `Picture` derives `size` from the icon
 * style's width less its padding on both sides: before scaling, 48 - 2 * 6 = 36.
 */
interface MarkProps {
  size?: number;
  color?: string;
}

const Ring = ({ size = 0, color }: MarkProps) => (
  <View style={[styles.ring, { width: size, height: size, borderRadius: size / 2, borderColor: color }]} />
);

/**
 * The check takes 0.7 of the disc, so a disc of 36 holds one of 25.2.
 */
const Tick = ({ size = 0, color }: MarkProps) => (
  <View style={[styles.tick, { width: size, height: size, borderRadius: size / 2, backgroundColor: color }]}>
    <Check size={size * 0.7} color={VIEW_COLOR.WHITE} strokeWidth={3} />
  </View>
);

/**
 * An option that is not chosen looks the same whether or not the row is editable. The colour
 * reaches drawn icons only; `Picture` ignores it for image files.
 */
function markOf(props: RadioProps, isChosen: boolean, editable: boolean) {
  const { checkedIcon = Tick, disableCheckedIcon = Tick, notCheckedIcon = Ring } = props;
  if (!isChosen) return { source: notCheckedIcon, color: TEXT_COLOR.T_CCC };
  return editable
    ? { source: checkedIcon, color: TEXT_COLOR.THEME }
    : { source: disableCheckedIcon, color: TEXT_COLOR.T_999 };
}

/**
 * Widens the touch area beyond the option's box, though not to the left.
 */
const TOUCH = { top: 8, bottom: 8, right: 5 };

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    minHeight: scaleSize(96),
    paddingVertical: SPACE[24],
    backgroundColor: VIEW_COLOR.WHITE,
  },
  title: { minHeight: scaleSize(48), alignItems: 'center' },
  options: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    rowGap: SPACE[16],
    minHeight: scaleSize(48),
  },
  option: { flexDirection: 'row', alignItems: 'center', marginRight: SPACE[48] },
  icon: { width: scaleSize(48), height: scaleSize(48), padding: scaleSize(6), marginRight: SPACE[16] },
  ring: { borderWidth: 1.5 },
  tick: { alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: FONT_SIZE.PX_28, lineHeight: FONT_SIZE.PX_28 * 1.5, color: TEXT_COLOR.TITLE },
});
