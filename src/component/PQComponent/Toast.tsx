import type { ReactNode } from 'react';
import {
  ActivityIndicator,
  Image,
  type ImageSourcePropType,
  Platform,
  Pressable,
  StyleSheet,
  Text,
  View,
} from 'react-native';
import { scaleSize, windowSize } from '@/core/metrics';
import { FONT_FAMILY, FONT_SIZE, MASK, RADIOS, SPACE, TEXT_COLOR } from './KitThemeConstants';
import { type OverlayHandle, showOverlay } from './overlay/overlays';
import { useHasWaited } from './overlay/useHasWaited';
import { ToastIcon } from './ToastIcon';

export interface ToastOptions {
  icon?: ImageSourcePropType;
  /** Milliseconds until the toast hides itself; 0 keeps it until cleared. */
  duration?: number;
  hideOnPress?: boolean;
  /** What lies below can be tapped meanwhile, for a message that must not slow down whoever is busy. */
  letsTapsThrough?: boolean;
  /** After which a text without icon is cut. */
  lines?: number;
}

interface Form extends Omit<ToastOptions, 'icon'> {
  mark?: ReactNode;
  /** Stays through `Toast.clear`, so that the reason of a failure can be read. */
  outlivesClear?: boolean;
  /** Takes the taps at once, but is not seen where it soon ends: a quick answer would make it flash. */
  isSeenLate?: boolean;
}

let timer: ReturnType<typeof setTimeout> | undefined;
let outlivesClear = false;

function remove() {
  clearTimeout(timer);
  if (Toast.sibling) Toast.sibling.destroy();
  Toast.sibling = false;
}

function open(text: string, form: Form) {
  const { mark, duration = Toast.duration, hideOnPress = false, letsTapsThrough, lines, isSeenLate } = form;
  remove();
  outlivesClear = form.outlivesClear ?? false;
  Toast.sibling = showOverlay(
    <ToastBox
      text={text}
      mark={mark}
      lines={lines}
      letsTapsThrough={letsTapsThrough}
      isSeenLate={isSeenLate}
      onPress={hideOnPress ? remove : undefined}
    />,
    { layer: 'message' },
  );
  if (duration) timer = setTimeout(remove, duration);
  return Toast.sibling;
}

/** One short message above every screen; it outlives the screen that showed it. */
export const Toast = {
  duration: 2000,
  sibling: false as OverlayHandle | false,

  show(text: string, options?: ToastOptions | number | boolean) {
    const { icon: picture, ...form } = typeof options === 'object' ? options : {};
    return open(text, { ...form, mark: picture && <Image source={picture} style={styles.icon} /> });
  },

  success: (text = '操作成功', options?: Pick<ToastOptions, 'letsTapsThrough'>) =>
    open(text, { mark: <ToastIcon name="success" />, hideOnPress: true, ...options }),
  fail: (text = '操作失败') => open(text, { mark: <ToastIcon name="fail" />, hideOnPress: true }),
  loading: (text = '加载中...') =>
    open(text, { mark: <ActivityIndicator color="#FFFFFF" />, duration: 0, isSeenLate: text === '' }),

  /** A request's error: it ends by its time, a tap or the next toast, not by a screen that ends its own waiting. */
  error: (text: string) => open(text, { hideOnPress: true, outlivesClear: true }),

  clear() {
    if (!outlivesClear) remove();
  },
};

function ToastBox({
  text,
  mark,
  lines = 2,
  letsTapsThrough,
  isSeenLate = false,
  onPress,
}: Pick<Form, 'mark' | 'lines' | 'letsTapsThrough' | 'isSeenLate'> & { text: string; onPress?: () => void }) {
  const isSeen = useHasWaited() || !isSeenLate;
  return (
    <Pressable
      style={[styles.layer, windowSize(), letsTapsThrough && styles.open]}
      onPress={onPress}
      accessibilityRole="alert"
    >
      <View style={[styles.box, mark ? styles.boxWithIcon : styles.plainBox, !isSeen && styles.unseen]}>
        {mark && <View style={styles.icon}>{mark}</View>}
        {text !== '' && (
          <Text style={[styles.text, !mark && styles.plainText]} numberOfLines={mark ? 1 : lines}>
            {text}
          </Text>
        )}
      </View>
    </Pressable>
  );
}

/** In a browser the text beneath cannot be read. A wider blur fades towards the edges, where the text would show again. */
const blurred = Platform.OS === 'web' && ({ backdropFilter: 'blur(4px)' } as object);

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, left: 0, zIndex: 99, alignItems: 'center', justifyContent: 'center' },
  open: { pointerEvents: 'none' },
  unseen: { opacity: 0 },
  box: {
    alignItems: 'center',
    paddingHorizontal: SPACE[12],
    borderRadius: RADIOS[12],
    backgroundColor: MASK[50],
    ...blurred,
  },
  boxWithIcon: { minWidth: scaleSize(216), maxWidth: '90%', paddingVertical: SPACE[32], gap: SPACE[16] },
  plainBox: { maxWidth: '90%', paddingVertical: SPACE[24] },
  icon: { width: scaleSize(48), height: scaleSize(48), alignItems: 'center', justifyContent: 'center' },
  text: {
    fontFamily: FONT_FAMILY.REGULAR,
    fontWeight: '400',
    fontSize: FONT_SIZE.PX_28,
    color: TEXT_COLOR.WHITE,
    textAlign: 'center',
  },
  plainText: { lineHeight: scaleSize(42) },
});
