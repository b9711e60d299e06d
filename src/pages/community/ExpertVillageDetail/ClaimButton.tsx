/*
 * Draws a button whose text, icon and colours all follow from the claim status, and runs the
 * caller's action through `useBusy` when pressed.
 */
import { StyleSheet } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { useBusy } from '@/core/hooks/useBusy';
import { pixelRatio, scaleSize } from '@/core/metrics';
import type { ClaimStatus } from '@/services/communityRecords';
import { claimStateOf } from '../parts/preemptStateEnum';

/** Claims the community, or gives it up. */
export function ClaimButton({ status, onPress }: { status?: ClaimStatus; onPress: () => Promise<void> }) {
  const [, run] = useBusy();
  // Where `claimStateOf` gives nothing, the button has no text. Its own background is applied only
  // together with a `borderColor`; otherwise the transparent border below stays.
  const { isOccupy = '', communityImg, color, backgroundColor, borderColor } = claimStateOf(status) ?? {};
  return (
    <Button
      text={isOccupy}
      icon={communityImg}
      onPress={() => run(onPress)}
      style={[styles.button, borderColor && { backgroundColor, borderColor }]}
      textStyle={{ color }}
      iconStyle={styles.icon}
    />
  );
}

const styles = StyleSheet.create({
  button: { flex: 1, borderWidth: pixelRatio(1), borderColor: 'transparent' },
  icon: { marginRight: scaleSize(12) },
});
