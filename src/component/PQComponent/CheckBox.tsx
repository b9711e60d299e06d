import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { CheckBoxGrid } from './CheckBoxGrid';
import { CheckBoxList } from './CheckBoxList';
import type { OptionLook } from './checkBoxOptions';
import { FONT_FAMILY, FONT_SIZE, FONT_WEIGHT, TEXT_COLOR, VIEW_COLOR } from './KitThemeConstants';
import { Text } from './Text';
import { useShownValue } from './useShownValue';

type Key = string | number | boolean;

interface Common<T> extends OptionLook {
  type?: 'grid' | 'list';
  title?: string;
  listData?: readonly T[];
  /** Which fields of an option hold its text and its value: "label" and "value" when not given. */
  fieldNames?: { text: keyof T & string; valueName: keyof T & string };
  /** The inputs win over a tap at once, as they do with `handleChange`, whose screen may refuse it. */
  hasControlled?: boolean;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<ViewStyle>;
  titleTextStyle?: StyleProp<TextStyle>;
}

interface Single<T, K extends Key> {
  multiple?: false;
  value?: K | null;
  /** The selection by position. When given at all, the box works with positions instead of values. */
  keyValue?: number | null;
  handleChange?: (selection: K | undefined, option: T, position: number) => void;
}

interface Multiple<T, K extends Key> {
  multiple: true;
  value?: readonly K[];
  keyValue?: readonly number[];
  handleChange?: (selection: K[], option: T, position: number) => void;
}

type AnyProps<T extends object> = Common<T> & (Single<T, Key> | Multiple<T, Key>);

/** A set of options of which the user picks one or, with `multiple`, several. */
export function CheckBox<T extends object, K extends Key>(props: Common<T> & Multiple<T, K>): ReactNode;
export function CheckBox<T extends object, K extends Key>(props: Common<T> & Single<T, K>): ReactNode;
export function CheckBox<T extends object>(props: AnyProps<T>) {
  const { type = 'grid', title, style, titleStyle, titleTextStyle, listData = [], fieldNames, ...look } = props;
  const byPosition = 'keyValue' in props;
  const isControlled = props.hasControlled || props.handleChange !== undefined;
  const [picked, pick] = useShownValue(byPosition || 'value' in props, givenKeys(props), isControlled);
  const Options = type === 'grid' ? CheckBoxGrid : type === 'list' && CheckBoxList;

  const field = (option: T, name: string) => option[name as keyof T] as Key | undefined;
  const keyOf = (option: T, position: number) =>
    byPosition ? position : (field(option, fieldNames?.valueName ?? 'value') as Key);

  const press = (position: number) => {
    const option = listData[position];
    const next = toggle(picked, keyOf(option, position), props.multiple);
    pick(next);
    if (props.multiple) props.handleChange?.(next, option, position);
    else props.handleChange?.(next[0], option, position);
  };

  return (
    <View style={[styles.box, style]}>
      {Boolean(title) && (
        <View style={[styles.title, titleStyle]}>
          <Text style={[styles.titleText, titleTextStyle]}>{title}</Text>
        </View>
      )}
      {Options && (
        <Options
          {...look}
          role={props.multiple ? 'checkbox' : 'radio'}
          options={listData.map((option, position) => ({
            text: String(field(option, fieldNames?.text ?? 'label') ?? ''),
            isPicked: picked.includes(keyOf(option, position)),
          }))}
          onPress={press}
        />
      )}
    </View>
  );
}

function givenKeys({ multiple, value, keyValue }: Pick<AnyProps<object>, 'multiple' | 'value' | 'keyValue'>) {
  const given = keyValue ?? value;
  if (given === undefined || given === null) return [];
  if (!multiple) return [given as Key];
  if (!Array.isArray(given)) throw new Error('多选模式，请传入数组');
  return given as readonly Key[];
}

/** A new list each time: the old one may be the store's. */
function toggle(picked: readonly Key[], key: Key, multiple = false) {
  const position = picked.indexOf(key);
  if (!multiple) return position < 0 ? [key] : [];
  return position < 0 ? [...picked, key] : picked.filter((_, index) => index !== position);
}

const styles = StyleSheet.create({
  box: { backgroundColor: VIEW_COLOR.WHITE },
  title: { justifyContent: 'center' },
  titleText: {
    fontFamily: FONT_FAMILY.SEMIBOLD,
    fontWeight: FONT_WEIGHT,
    fontSize: FONT_SIZE.PX_28,
    color: TEXT_COLOR.TITLE,
  },
});
