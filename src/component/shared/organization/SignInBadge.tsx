import { Pressable, StyleSheet, Text } from 'react-native';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

/** Over the lower edge of a colleague's photo, for who may sign in as him. */
export const SignInBadge = ({ name = '', onPress }: { name?: string; onPress: () => void }) => (
  <Pressable
    style={({ pressed }) => [styles.badge, pressed && styles.pressed]}
    hitSlop={8}
    onPress={onPress}
    accessibilityRole="button"
    accessibilityLabel={`登录${name}`}
  >
    <Text style={styles.text}>登录</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  badge: {
    paddingHorizontal: scaleSize(12),
    borderWidth: pixelRatio(2),
    borderColor: TEXT_COLOR.THEME,
    borderRadius: scaleSize(16),
    backgroundColor: '#FFFFFF',
  },
  pressed: { opacity: 0.6 },
  text: { fontSize: TEXT_FONTSIZE.TEXT_10_SIZE, lineHeight: scaleSize(28), color: TEXT_COLOR.THEME },
});
