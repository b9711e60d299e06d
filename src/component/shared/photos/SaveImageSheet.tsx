/*
 * A sheet from the bottom with two choices, save or cancel, controlled wholly by its parent. The
 * panel fills the window's height: a see-through veil takes the space above the buttons and turns
 * a tap there into a cancel. The veil is left out of accessibility and focus order, as "取消" does
 * the same.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SlidingPanel } from '@/component/PQComponent/overlay/SlidingPanel';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

interface Props {
  modalVisible?: boolean;
  /**
   * The sheet stays open after it; the parent has to set `modalVisible` to false, as `save` in
   * `ImageViewerModal` does.
   */
  saveBtnClick?: () => void;
  /** Also a tap beside the buttons: the sheet never hides itself. */
  cancelBtnClick?: () => void;
}

/** Asks whether the picture above which it lies is to be saved. */
export function SaveImageSheet({ modalVisible = false, saveBtnClick, cancelBtnClick }: Props) {
  // Where the inset is 0, `EDGE` takes its place below the last button: 34 gives a padding of 34,
  // 0 gives `EDGE`.
  const { bottom } = useSafeAreaInsets();
  return (
    <SlidingPanel
      isOpen={modalVisible}
      coverScreen
      backdrop={false}
      position="bottom"
      entry="bottom"
      animationDuration={250}
      onRequestClose={cancelBtnClick}
      style={styles.window}
    >
      <Pressable style={styles.veil} onPress={cancelBtnClick} accessible={false} tabIndex={-1} />
      <View style={[styles.panel, { paddingBottom: bottom || EDGE }]}>
        <Choice text="保存图片到相册" onPress={saveBtnClick} />
        <View style={styles.gap} />
        <Choice text="取消" onPress={cancelBtnClick} />
      </View>
    </SlidingPanel>
  );
}

const Choice = ({ text, onPress }: { text: string; onPress?: () => void }) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
  >
    <Text style={styles.text}>{text}</Text>
  </Pressable>
);

/**
 * Both the gap between the two choices and the least padding at the bottom.
 */
const EDGE = scaleSize(8);
const ROUND = scaleSize(16);

const styles = StyleSheet.create({
  window: { height: '100%', backgroundColor: 'rgba(0,0,0,0.1)' },
  veil: { flex: 1 },
  panel: { borderTopLeftRadius: ROUND, borderTopRightRadius: ROUND, overflow: 'hidden', backgroundColor: '#FFFFFF' },
  row: { height: scaleSize(96), alignItems: 'center', justifyContent: 'center' },
  pressed: { backgroundColor: '#FAFAFA' },
  gap: { height: EDGE, backgroundColor: TEXT_COLOR.TEXT_F5F5F5_COLOR },
  text: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
});
