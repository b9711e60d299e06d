/*
 * Shows a QR code of a link above a text code, in a panel that slides to the middle of the screen.
 * Its owner decides through isOpen whether it is there, and nothing is kept here.
 */
import CircleX from 'lucide-react-native/icons/circle-x';
import { StyleSheet, Text, View } from 'react-native';
import { IconButton } from '@/component/PQComponent/IconButton';
import { SlidingPanel } from '@/component/PQComponent/overlay/SlidingPanel';
import { QrCode } from '@/component/shared/codes/QrCode';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

interface Props {
  isOpen: boolean;
  /** Where everybody can see the house. */
  link: string;
  code?: string;
  /**
   * Given to the close button and to the panel's onClosed, so one closing can call it twice; it
   * has to bear that.
   */
  onClose: () => void;
}

/** A house's listing to be scanned, with its registration code. */
export const HouseCodeBox = ({ isOpen, link, code, onClose }: Props) => (
  <SlidingPanel
    isOpen={isOpen}
    onClosed={onClose}
    position="center"
    entry="bottom"
    coverScreen
    animationDuration={200}
    style={styles.layer}
  >
    <View style={styles.box}>
      <QrCode text={link} size={scaleSize(410)} />
      <Text style={styles.code}>{code}</Text>
    </View>
    <IconButton icon={CircleX} label="关闭" size={54} color="#FFFFFF" strokeWidth={1.5} onPress={onClose} />
  </SlidingPanel>
);

/**
 * With box-none the layer takes no touches itself, while the box and the button still do. The 410
 * wide code leaves 86 on either side of the 582 wide box.
 */
const styles = StyleSheet.create({
  layer: { alignItems: 'center', gap: scaleSize(40), backgroundColor: 'transparent', pointerEvents: 'box-none' },
  box: {
    width: scaleSize(582),
    height: scaleSize(632),
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaleSize(40),
    borderRadius: scaleSize(16),
    backgroundColor: '#FFFFFF',
  },
  code: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, color: TEXT_COLOR.TITLE },
});
