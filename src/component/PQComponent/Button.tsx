import {
  type GestureResponderEvent,
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { iconSizeMap, lineMap, sizeMap, typeMap } from './buttonLooks';
import { FONT_FAMILY, FONT_SIZE, RADIOS, TEXT_COLOR, VIEW_COLOR } from './KitThemeConstants';
import { Picture, type PictureSource } from './Picture';

export interface ButtonProps {
  type?: keyof typeof typeMap;
  /** Outlined instead of filled. */
  line?: boolean;
  size?: keyof typeof sizeMap;
  /** As wide as what it stands in, such as a sheet. */
  isWide?: boolean;
  text?: string;
  /** Takes no taps and fades. The type "disabled" is only grey, and stays so when it takes none. */
  disabled?: boolean;
  icon?: PictureSource;
  iconPath?: string;
  onPress?: (event: GestureResponderEvent) => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  iconStyle?: StyleProp<ViewStyle>;
}

export function Button({
  type = 'default',
  line = false,
  size = 'normal',
  isWide = false,
  text = '确定',
  disabled = false,
  icon,
  iconPath,
  onPress,
  style,
  textStyle,
  iconStyle,
}: ButtonProps) {
  const looks = [
    typeMap[type] ?? typeMap.default,
    line ? (lineMap[type] ?? lineMap.default) : undefined,
    sizeMap[size] ?? sizeMap.normal,
  ];
  const label = [styles.text, ...looks.map((look) => look?.text), textStyle];
  const picture = icon ?? (iconPath ? { uri: iconPath } : undefined);

  return (
    <Pressable
      accessibilityRole="button"
      disabled={disabled}
      onPress={onPress}
      style={[
        styles.box,
        ...looks.map((look) => look?.box),
        isWide && styles.wide,
        style,
        disabled && type !== 'disabled' && styles.disabled,
      ]}
    >
      {({ pressed }) => (
        <>
          {picture && (
            <Picture
              source={picture}
              color={StyleSheet.flatten(label).color as string}
              style={[iconSizeMap[size] ?? iconSizeMap.normal, iconStyle]}
            />
          )}
          <Text style={label} numberOfLines={1}>
            {text}
          </Text>
          {pressed && <View style={styles.veil} />}
        </>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: RADIOS[8],
    backgroundColor: VIEW_COLOR.WHITE,
    overflow: 'hidden',
  },
  wide: { width: 'auto', alignSelf: 'stretch' },
  text: {
    flexShrink: 1,
    fontFamily: FONT_FAMILY.REGULAR,
    fontWeight: '400',
    fontSize: FONT_SIZE.PX_32,
    color: TEXT_COLOR.TITLE,
  },
  veil: { ...StyleSheet.absoluteFillObject, pointerEvents: 'none', backgroundColor: 'rgba(0,0,0,0.1)' },
  disabled: { opacity: 0.4 },
});
