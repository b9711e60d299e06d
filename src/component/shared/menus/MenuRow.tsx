import ChevronRight from 'lucide-react-native/icons/chevron-right';
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Picture, type PictureSource } from '@/component/PQComponent/Picture';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { SwitchPicture } from './SwitchPicture';

interface Props {
  title: string;
  icon?: PictureSource;
  /** What holds now, in grey. */
  value?: string | number | null;
  /** Stands in the value's place. */
  children?: ReactNode;
  onPress?: () => unknown;
  /** Opens nothing: without the arrow. */
  hasArrow?: boolean;
  /** Of a group: has no line below. */
  isLast?: boolean;
  /** For those who like to read large texts. */
  isLarge?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** One entry of a menu: icon, title, what holds now, and an arrow where it leads somewhere. */
export const MenuRow = ({ value, children, hasArrow = true, ...row }: Props) => (
  <Row {...row} role="button">
    {children ?? (
      <Text style={[styles.value, row.isLarge && styles.largeValue]} numberOfLines={1}>
        {value}
      </Text>
    )}
    {hasArrow && row.onPress && <Picture source={ChevronRight} style={styles.arrow} color={TEXT_COLOR.TEXT_X_COLOR} />}
  </Row>
);

interface SwitchProps extends Pick<Props, 'title' | 'icon' | 'isLast' | 'isLarge' | 'style'> {
  isOn: boolean;
  onPress: () => unknown;
  /** Behind the title, with a tap of its own: a `Tooltip`. */
  help?: ReactNode;
}

/** An entry that is turned on and off by a tap anywhere on it. */
export const SwitchRow = ({ isOn, ...row }: SwitchProps) => (
  <Row {...row} role="switch" isOn={isOn}>
    <SwitchPicture isOn={isOn} />
  </Row>
);

interface RowProps extends Pick<Props, 'title' | 'icon' | 'onPress' | 'isLast' | 'isLarge' | 'style'> {
  role: 'button' | 'switch';
  isOn?: boolean;
  help?: ReactNode;
  children: ReactNode;
}

function Row({ title, icon, onPress, isLast = false, isLarge = false, style, role, isOn, help, children }: RowProps) {
  const look = [styles.row, !isLast && styles.parted, style];
  const content = (
    <>
      {icon && <Picture source={icon} style={styles.icon} color={TEXT_COLOR.T_666} />}
      <Text style={[styles.title, isLarge && styles.largeTitle]}>{title}</Text>
      {help && <View style={styles.help}>{help}</View>}
      <View style={styles.right}>{children}</View>
    </>
  );
  if (!onPress) return <View style={look}>{content}</View>;
  const button = { onPress: () => void onPress(), role, 'aria-checked': isOn, 'aria-label': title };
  if (help) {
    return (
      <View style={look}>
        {content}
        <Pressable {...button} style={StyleSheet.absoluteFill} />
      </View>
    );
  }
  return (
    <Pressable {...button} style={({ pressed }) => [look, pressed && styles.pressed]}>
      {content}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: scaleSize(100),
    paddingHorizontal: scaleSize(32),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  parted: { borderBottomWidth: pixelRatio(1), borderColor: LINE_COLOR.LINE_EEEEEE },
  pressed: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_IV_COLOR },
  icon: { width: scaleSize(40), height: scaleSize(40), marginRight: scaleSize(20) },
  title: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE },
  /** Above the button that lies over the row. */
  help: { zIndex: 1, marginLeft: scaleSize(8) },
  right: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: scaleSize(8),
    marginLeft: scaleSize(24),
  },
  value: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_999 },
  largeTitle: { fontSize: TEXT_FONTSIZE.TEXT_20_SIZE },
  largeValue: { fontSize: TEXT_FONTSIZE.TEXT_18_SIZE },
  arrow: { width: scaleSize(32), height: scaleSize(32) },
});
