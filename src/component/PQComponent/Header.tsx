/*
 * Draws a bar of three parts, left side, middle and right side, with a status bar above and a thin
 * line below unless they are switched off. A part given by the caller as a component wins;
 * otherwise the built-in one is drawn from the plain props, which are passed on whole to `Left`
 * and `Right`. Their actions go through `Touch`, so that they share one size and one pressed look.
 * Nothing here holds state: what is shown follows from the props alone.
 */
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import { memo, type ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { BORDER_COLOR, FONT_SIZE, FONT_WEIGHT, SPACE, TEXT_COLOR } from './KitThemeConstants';
import { Picture, type PictureSource } from './Picture';
import { StatusBar, type StatusBarProps } from './StatusBar';

export interface HeaderProps {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  /** Stands in the title's place. */
  midView?: ReactNode;
  /** `null` removes the left action. */
  LeftIcon?: PictureSource | null;
  /** Shown in place of the left icon. */
  leftTitle?: string;
  /**
   * Called by the built-in left action only, so a `leftComponent` has to handle its own taps.
   */
  backClick?: () => void;
  /**
   * Replaces icon and left title together. `null` counts as not given and brings the built-in
   * action back; to have nothing on the left, pass `LeftIcon={null}` without a `leftTitle`.
   */
  leftComponent?: ReactNode;
  LeftViewStyle?: StyleProp<ViewStyle>;
  rightTitle?: string;
  rightTitleStyle?: StyleProp<TextStyle>;
  /** Used without a `rightTitle`. */
  rightIcon?: PictureSource;
  rightClick?: () => void;
  /** A second icon, left of the right text or icon. */
  rightIconExtro?: PictureSource;
  rightIconExtroStyle?: StyleProp<ViewStyle>;
  rightExtroClick?: () => void;
  /**
   * Takes the place of both right actions, so `rightTitle`, `rightIcon` and `rightIconExtro` are
   * then not drawn.
   */
  rightComponent?: ReactNode;
  RightViewStyle?: StyleProp<ViewStyle>;
  containStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  hideUnderLine?: boolean;
  showStatusBar?: boolean;
  direction?: StatusBarProps['direction'];
  statusBarContainStyle?: StyleProp<ViewStyle>;
}

/** The kit's title bar; the app's own page header has other sizes and rules. */
export const Header = memo(function Header(props: HeaderProps) {
  // `memo` compares the props one by one by identity. A handler, style or element written in place
  // by the parent is new each time, and the bar is then drawn again.
  const { title, midView, showStatusBar = true, hideUnderLine = false } = props;
  return (
    <View style={[styles.header, props.style]}>
      {showStatusBar && <StatusBar direction={props.direction} containStyle={props.statusBarContainStyle} />}
      <View style={[styles.bar, props.containStyle]}>
        <View style={[styles.side, props.LeftViewStyle]}>{props.leftComponent ?? <Left {...props} />}</View>
        <View style={styles.middle}>
          {midView ?? (
            <Text style={[styles.title, props.titleStyle]} numberOfLines={1} accessibilityRole="header">
              {title}
            </Text>
          )}
        </View>
        <View style={[styles.side, styles.right, props.RightViewStyle]}>
          {props.rightComponent ?? <Right {...props} />}
        </View>
      </View>
      {!hideUnderLine && <View style={styles.underLine} />}
    </View>
  );
});

/**
 * The default stands in for `undefined` only, so a `null` from the caller survives and can remove
 * the action. A `leftTitle` still shows with a `null` icon.
 */
function Left({ LeftIcon = ChevronLeft, leftTitle, backClick }: HeaderProps) {
  if (!LeftIcon && !leftTitle) return null;
  return (
    <Touch onPress={backClick} label={leftTitle ? undefined : '返回'}>
      {leftTitle ? (
        <Text style={styles.leftTitle} numberOfLines={1}>
          {leftTitle}
        </Text>
      ) : (
        <Picture source={LeftIcon ?? ChevronLeft} style={styles.icon} color={TEXT_COLOR.TITLE} />
      )}
    </Touch>
  );
}

/**
 * The second icon and the title or icon each have their own press handler. With a `rightTitle` and
 * a `rightIcon` both given, the title is drawn and the icon is left out.
 */
function Right({ rightTitle, rightTitleStyle, rightIcon, rightClick, ...extro }: HeaderProps) {
  return (
    <>
      {extro.rightIconExtro && (
        <Touch onPress={extro.rightExtroClick}>
          <Picture
            source={extro.rightIconExtro}
            style={[styles.icon, extro.rightIconExtroStyle]}
            color={TEXT_COLOR.TITLE}
          />
        </Touch>
      )}
      {(rightTitle || rightIcon) && (
        <Touch onPress={rightClick}>
          {rightTitle ? (
            <Text style={[styles.rightTitle, rightTitleStyle]} numberOfLines={1}>
              {rightTitle}
            </Text>
          ) : (
            rightIcon && <Picture source={rightIcon} style={styles.icon} color={TEXT_COLOR.TITLE} />
          )}
        </Touch>
      )}
    </>
  );
}

/** As high as the bar, so that a thumb finds it. */
function Touch({ onPress, label, children }: { onPress?: () => void; label?: string; children: ReactNode }) {
  // The wrapping arrow keeps the press event from the handler, which is thus called without
  // arguments, and lets a button without a handler be tapped to no effect.
  return (
    <Pressable
      onPress={() => onPress?.()}
      style={({ pressed }) => [styles.touch, pressed && styles.pressed]}
      hitSlop={4}
      accessibilityRole="button"
      accessibilityLabel={label}
    >
      {children}
    </Pressable>
  );
}

/**
 * Both sides keep this width whether they hold an action or not, so that the title does not move
 * when one appears or goes.
 */
const SIDE = scaleSize(96);
const ICON = scaleSize(48);

/**
 * The touches take their full height from `side`, and that from the fixed height of `bar`; without
 * either, the tappable area would shrink to the icon. A left title is cut at four times its font
 * size, about four Chinese characters.
 */
const styles = StyleSheet.create({
  header: { zIndex: 5 },
  bar: {
    zIndex: 3,
    flexDirection: 'row',
    alignItems: 'center',
    height: scaleSize(88),
    paddingHorizontal: SPACE[24],
    backgroundColor: BORDER_COLOR.WHITE,
  },
  side: { width: SIDE, height: '100%', marginRight: SPACE[24], flexDirection: 'row', gap: SPACE[8] },
  right: { justifyContent: 'flex-end' },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: FONT_SIZE.PX_36, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  touch: { height: '100%', minWidth: ICON, justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  icon: { width: ICON, height: ICON },
  leftTitle: { maxWidth: FONT_SIZE.PX_28 * 4, fontSize: FONT_SIZE.PX_28, color: TEXT_COLOR.TITLE },
  rightTitle: { fontSize: FONT_SIZE.PX_28, fontWeight: '400', color: TEXT_COLOR.THEME, textAlign: 'right' },
  underLine: { height: pixelRatio(1), backgroundColor: '#EEEEEE' },
});
