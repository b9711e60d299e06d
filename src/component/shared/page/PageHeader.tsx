/*
 * Draws the bar at the top of a page: a spacer for the status bar, then a left, a middle and a
 * right part, and a thin line below. Both sides have the same fixed width, which keeps the title
 * centred whatever stands beside it. Each part can be replaced by a view of the caller's;
 * otherwise `Left` and `Right` read the same props and choose between text and icons. Presses for
 * `rightClick` pass through `useBusy`, while the back arrow and the extra icon call their handlers
 * directly.
 */
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { Picture, type PictureSource } from '@/component/PQComponent/Picture';
import { useBusy } from '@/core/hooks/useBusy';
import { Device, pixelRatio, scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { StatusBarSpacer } from './StatusBarSpacer';

export interface PageHeaderProps {
  title?: string;
  /** Stands in the title's place. */
  midView?: ReactNode;
  /**
   * True when not given, and then the arrow wins over `leftTitle`. With false and no `leftTitle`
   * the left side stays empty, but keeps its width.
   */
  showLeftIcon?: boolean;
  LeftIcon?: PictureSource;
  /** Without the arrow, any text here shows "取消". */
  leftTitle?: string;
  backClick?: () => void;
  /** Stands in the place of everything at the left. */
  leftView?: ReactNode;
  /**
   * A non-empty text here leaves out both right icons; `rightClick` then answers the press on the
   * text.
   */
  rightTitle?: string;
  /**
   * Takes the place of the default style as a whole, so size and colour have to be given again.
   */
  rightTitleStyle?: StyleProp<TextStyle>;
  rightIcon?: PictureSource;
  /** What the icon does, for those who cannot see it. */
  rightIconLabel?: string;
  /** Blue while what it opens is applied, such as a search. */
  isRightIconActive?: boolean;
  /** Further taps are ignored until the promise it returns has settled. */
  rightClick?: () => unknown;
  /** A second icon, left of the right one. */
  rightIconExtro?: PictureSource;
  rightIconExtroLabel?: string;
  /**
   * Runs on every tap, without the waiting that `rightClick` gets.
   */
  rightExtroClick?: () => void;
  /** Stands in the place of everything at the right. */
  rightView?: ReactNode;
  hideUnderLine?: boolean;
  /**
   * Comes after the bar's own style, so it can change the height or background of the bar, but not
   * the spacer above or the line below it.
   */
  containStyle?: StyleProp<ViewStyle>;
}

/**
 * The replacing views are chosen with `??`: null or undefined brings the default back, while
 * `false` leaves the place empty.
 */
export function PageHeader(props: PageHeaderProps) {
  const { title, midView, hideUnderLine = false, containStyle } = props;
  return (
    <View style={styles.header}>
      <StatusBarSpacer />
      <View style={[styles.bar, containStyle]}>
        <View style={styles.side}>{props.leftView ?? <Left {...props} />}</View>
        <View style={styles.middle}>
          {midView ?? (
            <Text style={styles.title} numberOfLines={1} accessibilityRole="header">
              {title}
            </Text>
          )}
        </View>
        <View style={[styles.side, styles.right]}>{props.rightView ?? <Right {...props} />}</View>
      </View>
      {!hideUnderLine && <View style={styles.underLine} />}
    </View>
  );
}

function Left({ showLeftIcon = true, LeftIcon = ChevronLeft, leftTitle, backClick }: PageHeaderProps) {
  if (!showLeftIcon && !leftTitle) return null;
  return (
    <Pressable
      onPress={() => backClick?.()}
      style={({ pressed }) => [styles.touch, pressed && styles.pressed]}
      accessibilityRole="button"
      accessibilityLabel={showLeftIcon ? '返回' : undefined}
    >
      {showLeftIcon ? (
        <Picture source={LeftIcon} style={styles.icon} color={TEXT_COLOR.TEXT_VVI_COLOR} />
      ) : (
        <Text style={styles.cancel}>取消</Text>
      )}
    </Pressable>
  );
}

/**
 * Without a title, the extra icon comes first, then the right icon. Where that is absent, a spacer
 * as wide as an icon and its edge follows, so that the extra icon does not slide to the rim.
 */
function Right(props: PageHeaderProps) {
  const { rightTitle, rightTitleStyle, rightIcon, rightClick, rightIconExtro, rightExtroClick } = props;
  const [, run] = useBusy();
  // The async wrapper turns a plain return value or a synchronous throw into a promise, so `run`
  // gets the same kind of result from any handler.
  const click = () => run(async () => rightClick?.());
  if (rightTitle) {
    return (
      <Pressable
        onPress={click}
        style={({ pressed }) => [styles.touch, pressed && styles.pressed]}
        accessibilityRole="button"
      >
        <Text style={rightTitleStyle ?? styles.rightTitle} numberOfLines={1}>
          {rightTitle}
        </Text>
      </Pressable>
    );
  }
  return (
    <>
      {rightIconExtro && (
        <IconButton icon={rightIconExtro} label={props.rightIconExtroLabel} onPress={rightExtroClick} />
      )}
      {rightIcon ? (
        <IconButton
          icon={rightIcon}
          label={props.rightIconLabel}
          onPress={click}
          isActive={props.isRightIconActive}
          isLast
        />
      ) : (
        <View style={styles.noIcon} />
      )}
    </>
  );
}

interface IconButtonProps {
  icon: PictureSource;
  label?: string;
  onPress?: () => void;
  isActive?: boolean;
  /**
   * Widens the right padding to `EDGE`, the same margin that the arrow has at the left.
   */
  isLast?: boolean;
}

function IconButton({ icon, label, onPress, isActive, isLast }: IconButtonProps) {
  return (
    <Pressable
      onPress={() => onPress?.()}
      style={({ pressed }) => [styles.iconButton, isLast && styles.lastIcon, pressed && styles.pressed]}
      accessibilityRole="button"
      accessibilityLabel={label}
    >
      <Picture source={icon} style={styles.icon} color={isActive ? TEXT_COLOR.THEME : TEXT_COLOR.TEXT_VVI_COLOR} />
    </Pressable>
  );
}

const EDGE = scaleSize(24);
const ICON = scaleSize(48);
/**
 * Room for two icons. Before scaling, the extra one takes 8 + 48 + 8 = 64 and the last one 8 + 48
 * + 24 = 80, together 144; a wider icon or padding needs a wider side.
 */
const SIDE = scaleSize(144);

const styles = StyleSheet.create({
  header: { zIndex: 3 },
  bar: {
    flexDirection: 'row',
    height: scaleSize(88),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  side: { width: SIDE, flexDirection: 'row' },
  right: { justifyContent: 'flex-end', alignItems: 'center' },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  title: {
    fontSize: TEXT_FONTSIZE.TEXT_18_SIZE,
    fontWeight: Device.isiOS ? '500' : 'bold',
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  touch: { height: '100%', justifyContent: 'center', paddingHorizontal: EDGE },
  pressed: { opacity: 0.8 },
  icon: { width: ICON, height: ICON },
  iconButton: { height: '100%', justifyContent: 'center', paddingHorizontal: scaleSize(8) },
  lastIcon: { paddingRight: EDGE },
  noIcon: { width: ICON + EDGE },
  cancel: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  rightTitle: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, fontWeight: '400', color: TEXT_COLOR.THEME },
  underLine: { height: pixelRatio(1), backgroundColor: '#EEEEEE' },
});
