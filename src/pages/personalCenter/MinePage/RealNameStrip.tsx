/*
 * Draws a coloured strip with the state of the user's identity check and a button-like label, the
 * whole of it being one pressable. The table of looks is the single source: its keys say which
 * states count as missing proof, and its entries give text, icon and colours. A caller asks
 * isProofMissing first, which narrows the number to a key the strip accepts.
 */
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import CircleX from 'lucide-react-native/icons/circle-x';
import Clock3 from 'lucide-react-native/icons/clock-3';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/component/PQComponent/Picture';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { useCareMode } from './useCareMode';

/**
 * Shared by the states where nothing has failed; the failed one has red colours of its own.
 */
const orange = { color: TEXT_COLOR.TEXT_ORANGE_COLOR, ground: '#FFF1E9' };

/**
 * An entry added here makes isProofMissing true for its status, and the strip then appears without
 * further change.
 */
const looks = {
  0: { text: '实名未认证', button: '立即认证', icon: CircleAlert, ...orange },
  1: { text: '实名认证中', button: '查看详情', icon: Clock3, ...orange },
  3: {
    text: '实名认证失败',
    button: '查看详情',
    icon: CircleX,
    color: TEXT_COLOR.TEXT_E64340_COLOR,
    ground: '#FDECEC',
  },
};

/**
 * Tests for the key and not for a truthy value, so 0 counts as missing: 0, 1 and 3 give true, 2
 * gives false.
 */
export const isProofMissing = (status: number): status is keyof typeof looks => status in looks;

/** Tells who has not proved yet who he is, and leads him there. */
export function RealNameStrip({ status, onPress }: { status: keyof typeof looks; onPress: () => void }) {
  const isCare = useCareMode();
  // The type of status guarantees an entry, so there is no fallback for an unknown one.
  const { text, button, icon, color, ground } = looks[status];
  return (
    <Pressable
      style={({ pressed }) => [styles.strip, { backgroundColor: ground }, pressed && styles.pressed]}
      onPress={onPress}
      accessibilityRole="button"
    >
      <Picture source={icon} style={styles.icon} color={color} />
      <Text style={[styles.text, isCare && styles.large, { color }]}>{text}</Text>
      <View style={[styles.button, { borderColor: color }]}>
        <Text style={[styles.buttonText, isCare && styles.large, { color }]}>{button}</Text>
      </View>
    </Pressable>
  );
}

/**
 * minHeight instead of a fixed height lets the strip grow with the larger texts of care mode.
 */
const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(12),
    minHeight: scaleSize(88),
    paddingHorizontal: scaleSize(24),
    borderRadius: scaleSize(16),
  },
  pressed: { opacity: 0.8 },
  icon: { width: scaleSize(36), height: scaleSize(36) },
  text: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE },
  large: { fontSize: TEXT_FONTSIZE.TEXT_18_SIZE },
  button: {
    paddingHorizontal: scaleSize(20),
    paddingVertical: scaleSize(8),
    borderWidth: 1,
    borderRadius: scaleSize(28),
  },
  buttonText: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE },
});
