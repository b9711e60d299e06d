import { Pressable, StyleSheet, Text } from 'react-native';
import { Picture } from '@/component/PQComponent/Picture';
import { useBusy } from '@/core/hooks/useBusy';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { ClaimStatus } from '@/services/communityRecords';
import { claimStateOf } from '../parts/preemptStateEnum';

/** Claims the community, or gives it up. */
export function ClaimButton({ status, onPress }: { status?: ClaimStatus; onPress: () => Promise<void> }) {
  const [, run] = useBusy();
  const { isOccupy, communityImg, color, backgroundColor, borderColor } = claimStateOf(status) ?? {};
  return (
    <Pressable
      style={({ pressed }) => [
        styles.button,
        borderColor && { backgroundColor, borderColor },
        pressed && styles.pressed,
      ]}
      onPress={() => run(onPress)}
      accessibilityRole="button"
    >
      {communityImg && <Picture source={communityImg} color={color} style={styles.icon} />}
      <Text style={[styles.text, { color }]}>{isOccupy}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaleSize(12),
    height: scaleSize(88),
    borderWidth: pixelRatio(1),
    borderColor: 'transparent',
    borderRadius: scaleSize(16),
  },
  pressed: { opacity: 0.7 },
  icon: { width: scaleSize(48), height: scaleSize(48) },
  text: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT },
});
