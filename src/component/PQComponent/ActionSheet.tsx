/*
 * Shows a list of texts as rows in a `SlidingPanel` and reports the index of the one tapped. The
 * sheet holds its own open state; a parent reaches it only through the `show` and `close` of the
 * ref. Choosing, cancelling and the panel's own closing all end in the same state, but differ in
 * the callbacks they run.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import {
  Keyboard,
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { BORDER_COLOR, FONT_FAMILY, FONT_SIZE, RADIOS, TEXT_COLOR, VIEW_COLOR } from './KitThemeConstants';
import { SlidingPanel } from './overlay/SlidingPanel';

export interface ActionSheetHandle {
  show(): void;
  close(): void;
}

export interface ActionSheetProps {
  data?: readonly string[];
  /**
   * Gets the position in `data`, counted from 0; the cancel row is not part of it.
   */
  onSelect?: (index: number) => void;
  isCancel?: boolean;
  cancelText?: string;
  cancelTextStyle?: StyleProp<TextStyle>;
  selectItemTextStyle?: StyleProp<TextStyle>;
  /**
   * Has no default here: left out, it reaches the panel as `undefined`.
   */
  backdropPressToClose?: boolean;
  onOpen?: () => void;
  /** After the cancel row or `close`, not after a choice or a tap beside the sheet. */
  onClose?: () => void;
  containStyle?: StyleProp<ViewStyle>;
  ContentStyle?: StyleProp<ViewStyle>;
  ref?: Ref<ActionSheetHandle>;
}

/** Choices that slide up from the bottom edge; the screen keeps a handle and opens it with `show`. */
export function ActionSheet({
  data = [],
  onSelect,
  isCancel = true,
  cancelText = '取消',
  cancelTextStyle,
  selectItemTextStyle,
  backdropPressToClose,
  onOpen,
  onClose,
  containStyle,
  ContentStyle,
  ref,
}: ActionSheetProps) {
  const [isOpen, setOpen] = useState(false);
  const { bottom } = useSafeAreaInsets();

  const show = () => {
    // The sheet rises from the edge where an open keyboard would stand.
    Keyboard.dismiss();
    setOpen(true);
    onOpen?.();
  };
  const close = () => {
    setOpen(false);
    onClose?.();
  };
  // Without a dependency list the handle is renewed at each render, so `show` and `close` call the
  // latest `onOpen` and `onClose`.
  useImperativeHandle(ref, () => ({ show, close }));

  return (
    <SlidingPanel
      coverScreen
      isOpen={isOpen}
      onClosed={() => setOpen(false)}
      position="bottom"
      entry="bottom"
      backdropPressToClose={backdropPressToClose}
      style={[styles.panel, containStyle]}
    >
      <View style={[{ paddingBottom: Math.max(bottom, BOTTOM_SPACE) }, ContentStyle]}>
        <ScrollView
          style={[styles.options, data.length > SHOWN && styles.more]}
          bounces={false}
          showsVerticalScrollIndicator={false}
        >
          {data.map((text, index) => (
            <Row
              key={index}
              text={text}
              style={index > 0 && styles.next}
              textStyle={selectItemTextStyle}
              onPress={() => {
                // Closes before the caller hears of the choice, so an `onSelect` that calls `show`
                // again leaves the sheet open.
                setOpen(false);
                onSelect?.(index);
              }}
            />
          ))}
        </ScrollView>
        {isCancel && <Row text={cancelText} style={styles.cancel} textStyle={cancelTextStyle} onPress={close} />}
      </View>
    </SlidingPanel>
  );
}

interface RowProps {
  text: string;
  style: StyleProp<ViewStyle>;
  textStyle: StyleProp<TextStyle>;
  onPress: () => void;
}

function Row({ text, style, textStyle, onPress }: RowProps) {
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [styles.row, style, pressed && styles.pressed]}
    >
      <Text numberOfLines={1} style={[styles.text, textStyle]}>
        {text}
      </Text>
    </Pressable>
  );
}

/**
 * Before scaling. The cancel row is 8 higher, 104, because its top border of 8 lies within its
 * height.
 */
const ROW_HEIGHT = 96;
/**
 * Up to five rows stand in full, 480 high; from six on the list shrinks to 4.5 rows, 432, and
 * scrolls.
 */
const SHOWN = 5;
/**
 * A minimum, not an addition: a larger safe area at the bottom replaces it.
 */
const BOTTOM_SPACE = scaleSize(20);

const styles = StyleSheet.create({
  panel: { borderTopLeftRadius: RADIOS[8], borderTopRightRadius: RADIOS[8], overflow: 'hidden' },
  options: { flexGrow: 0, maxHeight: scaleSize(ROW_HEIGHT * SHOWN) },
  // A row cut in half tells that there are more.
  more: { maxHeight: scaleSize(ROW_HEIGHT * (SHOWN - 0.5)) },
  row: {
    height: scaleSize(ROW_HEIGHT),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: scaleSize(32),
  },
  pressed: { backgroundColor: VIEW_COLOR.V_FA },
  next: { borderTopWidth: pixelRatio(1), borderColor: BORDER_COLOR.B_EEE },
  cancel: { height: scaleSize(ROW_HEIGHT + 8), borderTopWidth: scaleSize(8), borderColor: VIEW_COLOR.V_F5 },
  text: { fontFamily: FONT_FAMILY.REGULAR, fontWeight: '400', fontSize: FONT_SIZE.PX_32, color: TEXT_COLOR.TITLE },
});
