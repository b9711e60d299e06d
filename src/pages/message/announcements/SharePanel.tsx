/*
 * Shows a bottom sheet with WeChat as its one sharing target. Opening, closing and the sharing
 * itself are left to the owner through the props.
 */
import MessageCircle from 'lucide-react-native/icons/message-circle';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SoftIcon } from '@/component/shared/details/SoftIcon';
import { BottomSheet } from '@/component/shared/overlays/BottomSheet';
import { scaleSize, setSpText } from '@/core/metrics';
import { TEXT_COLOR } from '@/core/ThemeTokens';

interface Props {
  isOpen: boolean;
  onClosed: () => void;
  /**
   * Pressing the target calls this and nothing else; an owner that wants the sheet gone afterwards
   * has to set `isOpen` itself.
   */
  onWeChat: () => void;
}

export function SharePanel({ isOpen, onClosed, onWeChat }: Props) {
  // The inset is already in layout units, so it is added unscaled to the scaled padding. With an
  // inset of 34 the content ends 34 plus `scaleSize(40)` above the screen's edge, clear of the
  // system's home bar.
  const { bottom } = useSafeAreaInsets();
  return (
    <BottomSheet isOpen={isOpen} onClosed={onClosed}>
      <View style={[styles.content, { paddingBottom: bottom + scaleSize(40) }]}>
        <Text style={styles.title}>分享到</Text>
        <Pressable
          style={({ pressed }) => [styles.target, pressed && styles.pressed]}
          onPress={onWeChat}
          accessibilityRole="button"
        >
          <SoftIcon icon={MessageCircle} tone="green" size={96} />
          <Text style={styles.name}>微信</Text>
        </Pressable>
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: scaleSize(32), paddingTop: scaleSize(32) },
  title: { fontSize: setSpText(28), color: TEXT_COLOR.T_666 },
  target: { alignItems: 'center', gap: scaleSize(12), minWidth: scaleSize(160) },
  pressed: { opacity: 0.6 },
  name: { fontSize: setSpText(26), color: TEXT_COLOR.TITLE },
});
