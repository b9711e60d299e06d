/*
 * Renders nothing extra until the trigger is pressed, then mounts a bubble through the overlay
 * portal and measures where it belongs. The trigger's ref is handed to the bubble, which compares
 * the trigger's window rectangle with that of its own full-size layer. Until both measurements
 * have come back, only the transparent layer is there. A press on the layer or the back key closes
 * it; that unmounts the bubble and drops its position, so the next opening measures afresh.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { OverlayPortal } from '@/component/PQComponent/overlay/OverlayPortal';
import { _deviceWidth, scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { useBackKey } from '@/device/useBackKey';

interface Props {
  text: string;
  width?: number;
  height?: number;
  children: ReactNode;
}

/** A tap on the children opens a bubble that explains them; the next tap anywhere closes it. */
export function Tooltip({ text, width, height, children }: Props) {
  const trigger = useRef<View>(null);
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);

  return (
    <>
      <Pressable
        ref={trigger}
        onPress={() => setIsOpen(true)}
        style={styles.trigger}
        hitSlop={scaleSize(16)}
        accessibilityRole="button"
        accessibilityLabel="说明"
      >
        {children}
      </Pressable>
      {isOpen && (
        <OverlayPortal>
          <Bubble anchor={trigger} close={close} text={text} size={{ width, height }} />
        </OverlayPortal>
      )}
    </>
  );
}

interface BubbleProps {
  anchor: { current: View | null };
  close: () => void;
  text: string;
  size: { width?: number; height?: number };
}

/** Below what it explains, or above it in the lower half of the screen. */
function Bubble({ anchor, close, text, size }: BubbleProps) {
  const layer = useRef<View>(null);
  // Undefined until measured. Exactly one of `top` and `bottom` is set, and that choice also
  // decides on which side of the bubble the pointer is drawn.
  const [place, setPlace] = useState<{ x: number; top?: number; bottom?: number }>();
  useBackKey(() => {
    close();
    return true;
  });

  useEffect(() => {
    layer.current?.measureInWindow((left, top, _width, height) => {
      anchor.current?.measureInWindow((x, y, anchorWidth, anchorHeight) => {
        // In a layer with top 0 and height 2000, a trigger at y 1500 is low and gives bottom 500,
        // so the bubble ends at its upper edge. One at y 300 with height 40 gives top 340.
        const isLow = y - top > height / 2;
        const edge = isLow ? { bottom: top + height - y } : { top: y + anchorHeight - top };
        setPlace({ x: x - left + anchorWidth / 2, ...edge });
      });
    });
  }, [anchor]);

  const width = size.width ?? scaleSize(420);
  // Centres the bubble on the trigger, then keeps it `EDGE` away from the sides. With an edge of
  // 24, a width of 420 and a screen of 750, a centre at 700 would give 490, which is cut to 306.
  // The pointer is placed from `place.x` alone, so it still points at the trigger.
  const left = place && Math.max(EDGE, Math.min(place.x - width / 2, _deviceWidth() - EDGE - width));
  return (
    <Pressable ref={layer} style={StyleSheet.absoluteFill} onPress={close} tabIndex={-1}>
      {place && (
        <View style={[styles.place, { top: place.top, bottom: place.bottom }]}>
          {place.top !== undefined && <View style={[styles.pointer, styles.up, { marginLeft: place.x - POINTER }]} />}
          <View style={[styles.bubble, size, { width, marginLeft: left }]} role="tooltip">
            <Text style={styles.text}>{text}</Text>
          </View>
          {place.bottom !== undefined && (
            <View style={[styles.pointer, styles.down, { marginLeft: place.x - POINTER }]} />
          )}
        </View>
      )}
    </Pressable>
  );
}

const EDGE = scaleSize(24);
/**
 * Half the base of the pointer, which is a triangle made of borders; subtracting it from the
 * centre puts the tip there.
 */
const POINTER = scaleSize(12);
const BLACK = 'rgba(0,0,0,0.75)';

const styles = StyleSheet.create({
  trigger: { justifyContent: 'center' },
  place: { position: 'absolute', left: 0, right: 0, alignItems: 'flex-start' },
  pointer: {
    borderLeftWidth: POINTER,
    borderRightWidth: POINTER,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
  up: { borderBottomWidth: POINTER, borderBottomColor: BLACK },
  down: { borderTopWidth: POINTER, borderTopColor: BLACK },
  bubble: { padding: scaleSize(20), borderRadius: scaleSize(12), backgroundColor: BLACK },
  text: {
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    lineHeight: TEXT_FONTSIZE.TEXT_14_SIZE * 1.5,
    color: TEXT_COLOR.TEXT_WHITE_VII_COLOR,
  },
});
