import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import {
  Keyboard,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextInput,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { scaleSize } from '@/core/metrics';
import { Divider } from './Divider';
import { FieldInput, type FieldInputProps } from './FieldInput';
import { FormTitle, type FormTitleProps } from './FormTitle';
import { FONT_SIZE, SPACE, TEXT_COLOR, VIEW_COLOR } from './KitThemeConstants';
import { Picture, type PictureSource } from './Picture';
import { Text } from './Text';

type Value = string | number | null | undefined;
type Action = () => void;

interface SingleValue {
  value?: Value;
  placeholder?: string;
  onChangeText?: (text: string) => void;
  /** Called in place of `onPress` on a tap on the input while it is not editable. */
  onPressField?: Action;
}

interface RangeValue {
  value: readonly [Value, Value];
  placeholder?: readonly [string, string];
  onChangeText?: (range: [Value, Value]) => void;
  onPressField?: Action | readonly (Action | undefined)[];
}

interface RowProps
  extends FormTitleProps,
    Omit<FieldInputProps, 'value' | 'placeholder' | 'onChangeText' | 'onPress' | 'ref'> {
  /** Makes the whole row a button. */
  onPress?: Action;
  rightText?: string;
  rightTextStyle?: StyleProp<TextStyle>;
  icon?: PictureSource | string;
  iconSize?: number;
  iconStyle?: StyleProp<ViewStyle>;
  onIconPress?: Action;
  /** What the icon does, for those who cannot see it. */
  iconLabel?: string;
  border?: boolean;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<FieldHandle>;
}

export type FieldProps = RowProps & (SingleValue | RangeValue);

export interface FieldHandle {
  /** One input, or the two of a range. */
  textInputRefs: readonly (TextInput | null)[];
}

/** A titled input row of a form. It keeps no text of its own: it shows `value`, a list of two as a range. */
export function Field(props: FieldProps) {
  const { title, required, titleStyle, titleTextStyle, border = true, ...row } = props;
  const { value, placeholder = '请输入', onChangeText, onPressField, onPress, ref, style, ...rest } = row;
  const { rightText, rightTextStyle, icon, iconSize, iconStyle, onIconPress, iconLabel, ...input } = rest;
  const textInputRefs = useRef<(TextInput | null)[]>([]).current;
  useImperativeHandle(ref, () => ({ textInputRefs }), [textInputRefs]);

  const drawInput = (n: 0 | 1) => (
    <FieldInput
      {...input}
      ref={(handle) => {
        textInputRefs[n] = handle;
      }}
      value={String((isRange(props) ? props.value[n] : value) ?? '')}
      placeholder={typeof placeholder === 'string' ? placeholder : placeholder[n]}
      onChangeText={(text) => reportChange(props, n, text)}
      onPress={onPressField && (() => pressField(props, n))}
    />
  );

  return (
    <>
      <Row
        onPress={onPress}
        isButton={input.editable === false && !onPressField && !onIconPress}
        style={[styles.row, input.height !== undefined && { height: input.height }, style]}
      >
        <FormTitle title={title} required={required} titleStyle={titleStyle} titleTextStyle={titleTextStyle} />
        {drawInput(0)}
        {isRange(props) && (
          <>
            <View style={styles.between} />
            {drawInput(1)}
          </>
        )}
        {Boolean(rightText) && <Text style={[styles.rightText, rightTextStyle]}>{rightText}</Text>}
        {icon !== undefined && icon !== '' && (
          <FieldIcon
            source={typeof icon === 'string' ? { uri: icon } : icon}
            style={[styles.icon, iconSize !== undefined && { width: iconSize, height: iconSize }, iconStyle]}
            onPress={onIconPress}
            label={iconLabel}
          />
        )}
      </Row>
      {border && <Divider borderWidth={0.5} />}
    </>
  );
}

const isRange = (props: FieldProps): props is RowProps & RangeValue => Array.isArray(props.value);

function reportChange(props: FieldProps, n: 0 | 1, text: string) {
  if (!isRange(props)) return (props as SingleValue).onChangeText?.(text);
  const range: [Value, Value] = [...props.value];
  range[n] = text;
  props.onChangeText?.(range);
}

function pressField({ onPressField }: FieldProps, n: 0 | 1) {
  Keyboard.dismiss();
  if (typeof onPressField === 'function') onPressField();
  else onPressField?.[n]?.();
}

interface RowAreaProps {
  onPress?: Action;
  /** Off when it holds buttons of its own. */
  isButton: boolean;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

function Row({ onPress, isButton, style, children }: RowAreaProps) {
  if (!onPress) return <View style={style}>{children}</View>;
  const press = () => {
    Keyboard.dismiss();
    onPress();
  };
  return (
    <Pressable
      onPress={press}
      style={({ pressed }) => [style, pressed && styles.pressed]}
      accessibilityRole={isButton ? 'button' : undefined}
    >
      {children}
    </Pressable>
  );
}

/** Without an action of its own it belongs to the row: the arrow of a select field opens it too. */
function FieldIcon({
  source,
  style,
  onPress,
  label,
}: {
  source: PictureSource;
  style: StyleProp<ViewStyle>;
  onPress?: Action;
  label?: string;
}) {
  const picture = <Picture source={source} style={style} color={TEXT_COLOR.T_999} />;
  if (!onPress) return picture;
  return (
    <Pressable onPress={() => onPress()} style={styles.iconTouch} accessibilityRole="button" accessibilityLabel={label}>
      {picture}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: scaleSize(95), backgroundColor: VIEW_COLOR.WHITE },
  pressed: { opacity: 0.9 },
  between: {
    width: scaleSize(22),
    marginHorizontal: scaleSize(8),
    borderTopWidth: 2,
    borderColor: TEXT_COLOR.T_EEE,
  },
  rightText: {
    marginLeft: SPACE[12],
    fontSize: FONT_SIZE.PX_28,
    lineHeight: FONT_SIZE.PX_28 * 1.5,
    color: TEXT_COLOR.TITLE,
  },
  icon: { width: scaleSize(48), height: scaleSize(48), padding: scaleSize(6) },
  iconTouch: { height: '100%', justifyContent: 'center' },
});
