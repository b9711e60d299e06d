import { memo, type ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { FONT_FAMILY, FONT_SIZE, SPACE, TEXT_COLOR } from './KitThemeConstants';
import { Picture, type PictureSource } from './Picture';
import { PressableCard } from './PressableCard';
import { Text } from './Text';

export interface CellProps {
  title?: string;
  titleTextLines?: number;
  titleStyle?: StyleProp<ViewStyle>;
  titleTextStyle?: StyleProp<TextStyle>;
  content?: string | number | null;
  /** Stands in the value's place. */
  contentComponent?: ReactNode;
  contentStyle?: StyleProp<ViewStyle>;
  contentTextStyle?: StyleProp<TextStyle>;
  /** Of the value. */
  numberOfLines?: number;
  leftIcon?: PictureSource;
  leftIconStyle?: StyleProp<ViewStyle>;
  onLeftIconPress?: () => void;
  icon?: PictureSource;
  iconStyle?: StyleProp<ViewStyle>;
  /** What its press does, for those who hear the screen. */
  iconLabel?: string;
  onIconPress?: () => void;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** One row of a detail card: a grey label and its value. */
export const Cell = memo(function Cell(props: CellProps) {
  const { title, titleTextLines = 1, content, contentComponent, numberOfLines = 1, leftIcon, icon, onPress } = props;
  const row = (
    <>
      {leftIcon !== undefined && (
        <CellIcon source={leftIcon} style={props.leftIconStyle} onPress={props.onLeftIconPress} />
      )}
      {Boolean(title) && (
        <View style={[styles.title, props.titleStyle]}>
          <Text style={[styles.titleText, props.titleTextStyle]} numberOfLines={titleTextLines}>
            {title}
          </Text>
        </View>
      )}
      {contentComponent ?? (
        <View style={[styles.content, props.contentStyle]}>
          <Text style={[styles.contentText, props.contentTextStyle]} numberOfLines={numberOfLines}>
            {content}
          </Text>
        </View>
      )}
      {icon !== undefined && (
        <CellIcon source={icon} style={props.iconStyle} label={props.iconLabel} onPress={props.onIconPress} />
      )}
    </>
  );

  if (!onPress) return <View style={[styles.row, props.style]}>{row}</View>;
  return (
    <PressableCard
      style={[styles.row, props.style]}
      onPress={() => onPress()}
      holdsButton={Boolean(props.onIconPress || props.onLeftIconPress)}
    >
      {row}
    </PressableCard>
  );
});

interface CellIconProps {
  source: PictureSource;
  style: StyleProp<ViewStyle>;
  label?: string;
  onPress?: () => void;
}

/** Without an action of its own it belongs to the row. */
function CellIcon({ source, style, label, onPress }: CellIconProps) {
  const picture = (
    <Picture source={source} style={[styles.icon, style]} color={onPress ? TEXT_COLOR.THEME : TEXT_COLOR.T_999} />
  );
  if (!onPress) return picture;
  return (
    <Pressable onPress={() => onPress()} hitSlop={SPACE[16]} accessibilityRole="button" accessibilityLabel={label}>
      {picture}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginVertical: SPACE[12] },
  icon: { width: scaleSize(36), height: scaleSize(36) },
  title: { flexShrink: 1, marginRight: SPACE[12] },
  titleText: {
    fontFamily: FONT_FAMILY.REGULAR,
    fontWeight: '400',
    fontSize: FONT_SIZE.PX_28,
    lineHeight: FONT_SIZE.PX_28 * 1.5,
    color: TEXT_COLOR.T_999,
  },
  content: { flex: 1, minWidth: '30%' },
  contentText: {
    fontFamily: FONT_FAMILY.REGULAR,
    fontWeight: '400',
    fontSize: FONT_SIZE.PX_28,
    lineHeight: FONT_SIZE.PX_28 * 1.5,
    color: TEXT_COLOR.TITLE,
  },
});
