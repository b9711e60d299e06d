/*
 * Draws up to three buttons for an approval from three flags and hands each tap to its callback.
 * It neither asks for confirmation nor sends anything; that is left to the owner.
 */
import Check from 'lucide-react-native/icons/check';
import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { Device, scaleSize } from '@/core/metrics';

interface Props {
  /** The user may decide. */
  canExamine?: boolean;
  /**
   * Counts only together with canExamine. It is true unless given, so a screen that passes
   * undefined still shows the button.
   */
  canReject?: boolean;
  /** The user may hand the decision on. */
  canChange?: boolean;
  /**
   * A button shows by its flag alone; without a callback its tap does nothing.
   */
  onPressChange?: () => void;
  onPressReject?: () => void;
  onPressPass?: () => void;
}

/** What the user may do with an approval; it tells which button was tapped, and nothing shows when there is none. */
export function ApprovalActionBar(props: Props) {
  const { canExamine = false, canReject = true, canChange = false } = props;
  // The flags are independent: a detail page that isn't ready passes canExamine false and
  // canChange true, and then only the button for changing approvers shows.
  if (!canExamine && !canChange) return null;
  return (
    <View style={styles.bar}>
      {canChange && (
        <Button type="primary" line text="修改审批人" onPress={() => props.onPressChange?.()} style={styles.wide} />
      )}
      {canExamine && canReject && (
        <Button
          type="danger"
          text="驳回"
          icon={X}
          iconStyle={styles.icon}
          onPress={() => props.onPressReject?.()}
          style={canChange ? styles.wide : styles.narrow}
        />
      )}
      {canExamine && (
        <Button
          type="success"
          text="通过"
          icon={Check}
          iconStyle={styles.icon}
          onPress={() => props.onPressPass?.()}
          style={styles.wide}
        />
      )}
    </View>
  );
}

/**
 * Wide buttons share the free room equally. Rejecting is narrow beside passing alone, but takes an
 * equal third once the change button joins them.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    gap: scaleSize(20),
    paddingTop: scaleSize(20),
    paddingHorizontal: scaleSize(32),
    paddingBottom: scaleSize(Device.isiOSX_pro ? 68 : 24),
    backgroundColor: '#FFFFFF',
  },
  wide: { flex: 1 },
  narrow: { width: scaleSize(188) },
  icon: { width: scaleSize(32), height: scaleSize(32), marginRight: scaleSize(8) },
});
