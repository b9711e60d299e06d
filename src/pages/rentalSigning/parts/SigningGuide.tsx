import MoveDown from 'lucide-react-native/icons/move-down';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { OverlayPortal } from '@/component/PQComponent/overlay/OverlayPortal';
import { scaleSize, setSpText } from '@/core/metrics';
import { TEXT_COLOR } from '@/core/ThemeTokens';
import { useBackKey } from '@/device/useBackKey';

interface Props {
  text: string;
  /** Of the button below that it points at. */
  buttonText: string;
  /** How much of the bar's width stands left of that button, in parts of the button's own. */
  roomBefore?: number;
  onClose: () => void;
}

/** Tells whoever does this for the first time what to do next: a layer over the screen that leaves one button in sight. */
export const SigningGuide = (props: Props) => (
  <OverlayPortal>
    <Guide {...props} />
  </OverlayPortal>
);

function Guide({ text, buttonText, roomBefore = 0, onClose }: Props) {
  const { bottom } = useSafeAreaInsets();
  useBackKey(() => {
    onClose();
    return true;
  });
  return (
    <Pressable
      style={[styles.layer, { paddingBottom: bottom + scaleSize(20) }]}
      onPress={onClose}
      accessibilityRole="button"
      accessibilityLabel="关闭提示"
    >
      <Text style={styles.text}>{text}</Text>
      <View style={styles.bar}>
        <View style={{ flex: roomBefore }} />
        <View style={styles.column}>
          <MoveDown size={scaleSize(56)} color="#FFFFFF" strokeWidth={1.5} />
          <View style={styles.button}>
            <Text style={styles.buttonText}>{buttonText}</Text>
          </View>
        </View>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFillObject,
    zIndex: 99,
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: scaleSize(20),
    padding: scaleSize(32),
    backgroundColor: 'rgba(0,0,0,0.5)',
  },
  text: {
    paddingHorizontal: scaleSize(32),
    paddingVertical: scaleSize(24),
    borderRadius: scaleSize(16),
    overflow: 'hidden',
    textAlign: 'center',
    fontSize: setSpText(30),
    lineHeight: setSpText(48),
    color: TEXT_COLOR.TITLE,
    backgroundColor: '#FFFFFF',
  },
  bar: { flexDirection: 'row', alignSelf: 'stretch' },
  column: { flex: 1, alignItems: 'center', gap: scaleSize(20) },
  button: {
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    height: scaleSize(88),
    borderRadius: scaleSize(16),
    backgroundColor: TEXT_COLOR.THEME,
  },
  buttonText: { fontSize: setSpText(32), color: '#FFFFFF' },
});
