import CircleX from 'lucide-react-native/icons/circle-x';
import { type Ref, useRef, useState } from 'react';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { scaleSize } from '@/core/metrics';
import { FONT_SIZE, TEXT_COLOR } from './KitThemeConstants';
import { Picture, type PictureSource } from './Picture';
import { Text, TextInput } from './Text';

export interface FieldInputProps extends Omit<TextInputProps, 'style' | 'onFocus' | 'onBlur' | 'onPress'> {
  /** While off, a tap belongs to `onPress`, else to the row, and no keyboard opens. */
  editable?: boolean;
  onPress?: () => void;
  /** Offers to empty the input while the user types in it, unless this is false. */
  isClear?: boolean;
  /** Told of such a clear before `onChangeText` is. */
  onClear?: () => void;
  clearIcon?: PictureSource;
  clearIconStyle?: StyleProp<ViewStyle>;
  onFocus?: () => void;
  blur?: () => void;
  height?: number;
  inputViewStyle?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
  ref?: Ref<TextInput>;
}

/** The entry area of a `Field`, twice in a range. */
export function FieldInput({ editable = true, height, inputViewStyle, ...input }: FieldInputProps) {
  const area = [styles.area, height !== undefined && { height }, inputViewStyle];
  if (editable) return <EditableInput {...input} area={area} />;
  if (!input.onPress) {
    return (
      <View style={area}>
        <ShownValue {...input} />
      </View>
    );
  }
  return (
    <Pressable style={area} onPress={input.onPress} accessibilityRole="button">
      <ShownValue {...input} />
    </Pressable>
  );
}

function ShownValue({
  value,
  placeholder,
  placeholderTextColor = HINT,
  secureTextEntry,
  numberOfLines = 1,
  inputStyle,
}: FieldInputProps) {
  const text = secureTextEntry ? '•'.repeat(value?.length ?? 0) : value;
  return (
    <Text
      style={[styles.text, styles.shown, inputStyle, !text && { color: placeholderTextColor }]}
      numberOfLines={numberOfLines}
    >
      {text || placeholder}
    </Text>
  );
}

type EditableInputProps = Omit<FieldInputProps, 'onPress'> & { area: StyleProp<ViewStyle> };

function EditableInput(props: EditableInputProps) {
  const {
    area,
    isClear = true,
    clearIcon = CircleX,
    clearIconStyle,
    onClear,
    onFocus,
    blur,
    inputStyle,
    ref,
    ...input
  } = props;
  const [isFocused, setIsFocused] = useState(false);
  const offersClear = isClear && isFocused && Boolean(input.value);
  const handle = useRef<TextInput>(null);
  const focus = () => handle.current?.focus();

  return (
    // A tap beside the text belongs to the input, not to the row.
    <Pressable style={area} onPress={focus} tabIndex={-1}>
      <TextInput
        placeholderTextColor={HINT}
        underlineColorAndroid="transparent"
        {...input}
        ref={(element) => {
          handle.current = element;
          if (typeof ref === 'function') ref(element);
        }}
        onFocus={() => {
          setIsFocused(true);
          onFocus?.();
        }}
        onBlur={() => {
          setIsFocused(false);
          blur?.();
        }}
        style={[styles.text, styles.input, offersClear && styles.besideClear, inputStyle]}
      />
      {offersClear && (
        <View style={styles.clear} {...keepFocus}>
          <Pressable
            onPress={() => {
              onClear?.();
              input.onChangeText?.('');
              focus();
            }}
            accessibilityRole="button"
            accessibilityLabel="清空"
          >
            <Picture source={clearIcon} style={[styles.clearIcon, clearIconStyle]} color={TEXT_COLOR.T_CCC} />
          </Pressable>
        </View>
      )}
    </Pressable>
  );
}

/** In a browser the press of a mouse would take the focus away, and the button with it, before it is a click. */
export const keepFocus = { onMouseDown: (event: { preventDefault(): void }) => event.preventDefault() };

const HINT = '#999999';

const styles = StyleSheet.create({
  area: { flex: 1, height: scaleSize(96), justifyContent: 'center' },
  text: { fontSize: FONT_SIZE.PX_28, color: TEXT_COLOR.TITLE },
  shown: { lineHeight: FONT_SIZE.PX_28 * 1.5 },
  input: { alignSelf: 'stretch', flex: 1, minWidth: 0, padding: 0, outlineStyle: 'solid', outlineWidth: 0 },
  besideClear: { paddingRight: scaleSize(48) },
  clear: { position: 'absolute', right: 0, top: 0, bottom: 0, zIndex: 4, justifyContent: 'center' },
  clearIcon: { width: scaleSize(48), height: scaleSize(48), padding: scaleSize(8) },
});
