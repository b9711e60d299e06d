import MoveDown from 'lucide-react-native/icons/move-down';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { OverlayPortal } from '@/component/PQComponent/overlay/OverlayPortal';
import { scaleSize, setSpText } from '@/core/metrics';
import { TEXT_COLOR } from '@/core/ThemeTokens';
import { useBackKey } from '@/device/BackPressListener';

/** Tells whoever has just sent his first contract what to do next. */
export const SigningGuide = ({ onClose }: { onClose: () => void }) => (
  <OverlayPortal>
    <Guide onClose={onClose} />
  </OverlayPortal>
);

/** Its button lies on the one of the sheet below. */
function Guide({ onClose }: { onClose: () => void }) {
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
      <Text style={styles.text}>{'各方都签署后，关闭此窗口\n点击“确认签署完成”，合同即生效'}</Text>
      <MoveDown size={scaleSize(56)} color="#FFFFFF" strokeWidth={1.5} />
      <View style={styles.button}>
        <Text style={styles.buttonText}>知道了</Text>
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
