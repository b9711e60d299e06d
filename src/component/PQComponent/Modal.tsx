import { Pressable, StyleSheet, View } from 'react-native';
import { type OverlayHandle, showOverlay } from './overlay/overlays';

export interface MaskOptions {
  backgroundColor?: string;
  /** A tap removes the mask. */
  hideOnPress?: boolean;
  onPress?: () => void;
  /** A band along the bottom edge that continues what stands on it. */
  fillSafeArea?: boolean;
  fillSafeAreaBg?: string;
  fillSafeAreaHeight?: number;
}

/** The dimmed mask that lies under an open wheel. */
export const Modal = {
  modalSibling: false as OverlayHandle | false,

  show(options: MaskOptions = {}) {
    Modal.clear();
    Modal.modalSibling = showOverlay(<Mask {...options} />);
    return Modal.modalSibling;
  },

  clear() {
    if (Modal.modalSibling) Modal.modalSibling.destroy();
    Modal.modalSibling = false;
  },
};

function Mask({
  backgroundColor = 'rgba(0,0,0,0.3)',
  hideOnPress = false,
  onPress,
  fillSafeArea = false,
  fillSafeAreaBg = '#FFFFFF',
  fillSafeAreaHeight = 68,
}: MaskOptions) {
  const press = () => {
    if (hideOnPress) Modal.clear();
    onPress?.();
  };
  return (
    <Pressable style={[styles.mask, { backgroundColor }]} tabIndex={-1} onPress={press}>
      {fillSafeArea && <View style={{ height: fillSafeAreaHeight, backgroundColor: fillSafeAreaBg }} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({ mask: { ...StyleSheet.absoluteFillObject, justifyContent: 'flex-end' } });
