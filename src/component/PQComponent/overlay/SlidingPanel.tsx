import { type ReactNode, type Ref, useEffect, useImperativeHandle, useMemo, useRef, useState } from 'react';
import {
  Animated,
  Easing,
  type EasingFunction,
  type LayoutChangeEvent,
  PanResponder,
  Platform,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useWholeScreen } from '@/core/hooks/useWholeScreen';
import { windowSize } from '@/core/metrics';
import { AboveKeyboard, useKeyboardOpen } from '@/device/keyboard';
import { slideTime } from '@/device/lessMotion';
import { useBackKey } from '@/device/useBackKey';
import { MASK, VIEW_COLOR } from '../KitThemeConstants';
import { OverlayPortal } from './OverlayPortal';

export interface PanelHandle {
  open(): void;
  close(): void;
}

export interface SlidingPanelProps {
  /** Opens and closes the panel when it changes; the panel also closes by itself and then tells `onClosed`. */
  isOpen: boolean;
  onClosed?: () => void;
  onOpened?: () => void;
  /** Asked by the back key, or a tap or swipe that would close the panel, in place of closing. */
  onRequestClose?: () => void;
  /** Where the open panel rests. */
  position?: 'top' | 'center' | 'bottom';
  /** The edge it slides in from. */
  entry?: 'top' | 'bottom';
  /** Above everything on the screen, or over the parent view only. */
  coverScreen?: boolean;
  /** Off: what lies around the panel stays clear and can be used. */
  backdrop?: boolean;
  /** Whether a tap beside the panel, or the back key, closes it. */
  backdropPressToClose?: boolean;
  swipeToClose?: boolean;
  /** Kept between the panel and an open keyboard. */
  keyboardTopOffset?: number;
  animationDuration?: number;
  easing?: EasingFunction;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<PanelHandle>;
  children?: ReactNode;
}

/** What slides in from an edge over a veil: filters, sheets, wheels. Its content exists only while it shows. */
export function SlidingPanel({ isOpen, coverScreen = false, onClosed, ref, ...panel }: SlidingPanelProps) {
  const [asked, setAsked] = useState(isOpen);
  const [isWanted, setWanted] = useState(isOpen);
  const [isDrawn, setDrawn] = useState(isOpen);

  if (asked !== isOpen) {
    setAsked(isOpen);
    setWanted(isOpen);
  }
  if (isWanted && !isDrawn) setDrawn(true);

  const handle = useMemo(() => ({ open: () => setWanted(true), close: () => setWanted(false) }), []);
  useImperativeHandle(ref, () => handle, [handle]);

  if (!isDrawn) return null;
  const moving = (
    <MovingPanel
      {...panel}
      coverScreen={coverScreen}
      isWanted={isWanted}
      close={handle.close}
      onGone={() => {
        setDrawn(false);
        onClosed?.();
      }}
    />
  );
  return coverScreen ? <OverlayPortal>{moving}</OverlayPortal> : moving;
}

interface MovingPanelProps extends Omit<SlidingPanelProps, 'isOpen' | 'onClosed' | 'ref'> {
  isWanted: boolean;
  close: () => void;
  onGone: () => void;
}

const SWIPE_TO_LEAVE = 60;

function MovingPanel({
  isWanted,
  close,
  onGone,
  onOpened,
  onRequestClose,
  position = 'top',
  entry = 'top',
  coverScreen,
  backdrop = true,
  backdropPressToClose = true,
  swipeToClose = false,
  keyboardTopOffset = 0,
  animationDuration = 300,
  easing = Easing.out(Easing.cubic),
  style,
  children,
}: MovingPanelProps) {
  const [height, setHeight] = useState(0);
  const shown = useRef(new Animated.Value(0)).current;
  const isKeyboardOpen = useKeyboardOpen();
  const outwards = entry === 'top' ? -1 : 1;
  const way = position === entry ? height : windowSize().height;

  // The button would shine through the veil of a panel that lies below it.
  useWholeScreen(backdrop && !coverScreen);

  const ended = useRef<() => void>(undefined);
  ended.current = isWanted ? onOpened : onGone;

  const isMeasured = height > 0;
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new duration or easing counts from the next move on
  useEffect(() => {
    if (isWanted && !isMeasured) return;
    const move = Animated.timing(shown, {
      toValue: isWanted ? 1 : 0,
      duration: slideTime(animationDuration),
      easing,
      useNativeDriver: Platform.OS !== 'web',
    });
    move.start(({ finished }) => finished && ended.current?.());
    return () => move.stop();
  }, [isWanted, isMeasured, shown]);

  const leave = useRef(close);
  leave.current = onRequestClose ?? close;
  useBackKey(() => {
    if (!isWanted || !(onRequestClose || backdropPressToClose)) return false;
    leave.current();
    return true;
  });

  const swipe = useMemo(
    () =>
      PanResponder.create({
        onMoveShouldSetPanResponder: (_event, { dx, dy }) => dy * outwards > 8 && Math.abs(dy) > Math.abs(dx),
        onPanResponderRelease: (_event, { dy }) => {
          if (dy * outwards > SWIPE_TO_LEAVE) leave.current();
        },
      }),
    [outwards],
  );

  // Over its parent view only, the screen has already made room.
  const Room = coverScreen ? AboveKeyboard : View;

  return (
    <View style={[styles.layer, !isWanted && styles.untouchable]}>
      {backdrop && (
        <Animated.View style={[StyleSheet.absoluteFill, { opacity: shown }]}>
          <Pressable
            style={styles.veil}
            tabIndex={-1}
            accessible={false}
            onPress={backdropPressToClose ? leave.current : undefined}
          />
        </Animated.View>
      )}
      <Room style={[styles.room, styles[position]]}>
        <Animated.View
          role="dialog"
          {...(swipeToClose ? swipe.panHandlers : undefined)}
          onLayout={(event: LayoutChangeEvent) => setHeight(event.nativeEvent.layout.height)}
          style={[
            styles.panel,
            style,
            isKeyboardOpen && { marginBottom: keyboardTopOffset },
            {
              opacity: isMeasured ? 1 : 0,
              transform: [{ translateY: shown.interpolate({ inputRange: [0, 1], outputRange: [outwards * way, 0] }) }],
            },
          ]}
        >
          {children}
        </Animated.View>
      </Room>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFillObject, zIndex: 2, overflow: 'hidden', pointerEvents: 'box-none' },
  untouchable: { pointerEvents: 'none' },
  veil: { flex: 1, backgroundColor: MASK[50] },
  room: { flex: 1, pointerEvents: 'box-none' },
  top: { justifyContent: 'flex-start' },
  center: { justifyContent: 'center' },
  bottom: { justifyContent: 'flex-end' },
  panel: { width: '100%', maxHeight: '100%', flexShrink: 1, backgroundColor: VIEW_COLOR.WHITE },
});
