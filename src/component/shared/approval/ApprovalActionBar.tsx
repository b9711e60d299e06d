import type { LucideIcon } from 'lucide-react-native';
import Check from 'lucide-react-native/icons/check';
import X from 'lucide-react-native/icons/x';
import { Pressable, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Device, scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

interface Props {
  /** The user may decide. */
  canExamine?: boolean;
  canReject?: boolean;
  /** The user may hand the decision on. */
  canChange?: boolean;
  onPressChange?: () => void;
  onPressReject?: () => void;
  onPressPass?: () => void;
}

/** What the user may do with an approval; it tells which button was tapped, and nothing shows when there is none. */
export function ApprovalActionBar(props: Props) {
  const { canExamine = false, canReject = true, canChange = false } = props;
  if (!canExamine && !canChange) return null;
  return (
    <View style={styles.bar}>
      {canChange && <BarButton text="修改审批人" look={styles.change} onPress={props.onPressChange} />}
      {canExamine && canReject && (
        <BarButton
          text="驳回"
          icon={X}
          look={canChange ? styles.reject : styles.narrowReject}
          onPress={props.onPressReject}
        />
      )}
      {canExamine && <BarButton text="通过" icon={Check} look={styles.pass} onPress={props.onPressPass} />}
    </View>
  );
}

interface ButtonProps {
  text: string;
  icon?: LucideIcon;
  look: ViewStyle;
  onPress?: () => void;
}

const BarButton = ({ text, icon: Icon, look, onPress }: ButtonProps) => (
  <Pressable
    style={({ pressed }) => [styles.button, look, pressed && styles.pressed]}
    onPress={() => onPress?.()}
    accessibilityRole="button"
  >
    {Icon && <Icon size={scaleSize(32)} color="#FFFFFF" />}
    <Text style={[styles.text, !Icon && styles.blue]}>{text}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    gap: scaleSize(20),
    paddingTop: scaleSize(20),
    paddingHorizontal: scaleSize(32),
    paddingBottom: scaleSize(Device.isiOSX_pro ? 68 : 24),
    backgroundColor: '#FFFFFF',
  },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaleSize(8),
    height: scaleSize(82),
    borderRadius: scaleSize(16),
  },
  pressed: { opacity: 0.8 },
  change: { flex: 1, borderWidth: 1, borderColor: TEXT_COLOR.THEME },
  reject: { flex: 1, backgroundColor: '#E64340' },
  narrowReject: { width: scaleSize(188), backgroundColor: '#E64340' },
  pass: { flex: 1, backgroundColor: '#3CB298' },
  text: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: '500', color: '#FFFFFF' },
  blue: { color: TEXT_COLOR.THEME },
});
