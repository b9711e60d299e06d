import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import X from 'lucide-react-native/icons/x';
import { Pressable, StyleSheet, View } from 'react-native';
import { useScreen } from '@/core/hooks/useScreen';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR } from '@/core/ThemeTokens';

/** The arrow goes one level up, the cross leaves them all. */
export function PickerControls({ onLeave }: { onLeave: () => void }) {
  const { closeScreen } = useScreen();
  return (
    <View style={styles.controls}>
      <Control icon={ChevronLeft} label="返回" onPress={closeScreen} />
      <Control icon={X} label="关闭" onPress={onLeave} />
    </View>
  );
}

const Control = ({ icon: Icon, label, onPress }: { icon: typeof X; label: string; onPress: () => void }) => (
  <Pressable
    style={({ pressed }) => [styles.control, pressed && styles.pressed]}
    onPress={onPress}
    accessibilityRole="button"
    accessibilityLabel={label}
  >
    <Icon size={scaleSize(44)} color={TEXT_COLOR.TEXT_VVI_COLOR} strokeWidth={1.75} />
  </Pressable>
);

const styles = StyleSheet.create({
  controls: { flexDirection: 'row', paddingLeft: scaleSize(12) },
  control: { height: '100%', justifyContent: 'center', paddingHorizontal: scaleSize(10) },
  pressed: { opacity: 0.6 },
});
