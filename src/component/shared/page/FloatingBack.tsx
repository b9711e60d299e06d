import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useScreen } from '@/core/hooks/useScreen';
import { scaleSize } from '@/core/metrics';

/** Leaves a screen that a film or a tour fills; it can be seen on light pictures too. */
export function FloatingBack({ style }: { style?: StyleProp<ViewStyle> }) {
  const { closeScreen } = useScreen();
  return (
    <Pressable
      onPress={closeScreen}
      hitSlop={scaleSize(20)}
      accessibilityRole="button"
      accessibilityLabel="返回"
      style={[styles.back, style]}
    >
      <ChevronLeft size={scaleSize(36)} color="#FFFFFF" />
    </Pressable>
  );
}

const SIZE = scaleSize(48);

const styles = StyleSheet.create({
  back: {
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZE / 2,
    backgroundColor: 'rgba(0,0,0,0.45)',
  },
});
