import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { IconButton } from '@/component/PQComponent/IconButton';
import { useScreen } from '@/core/hooks/useScreen';
import { scaleSize } from '@/core/metrics';

/** Leaves a screen that a film or a tour fills; it can be seen on light pictures too. */
export function FloatingBack({ style }: { style?: StyleProp<ViewStyle> }) {
  const { closeScreen } = useScreen();
  return (
    <IconButton
      icon={ChevronLeft}
      label="返回"
      size={36}
      color="#FFFFFF"
      style={[styles.back, style]}
      onPress={closeScreen}
    />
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
