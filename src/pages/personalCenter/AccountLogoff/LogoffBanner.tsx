/*
 * Draws the red banner that warns that a closed account cannot be restored.
 */
import { LinearGradient } from 'expo-linear-gradient';
import ShieldAlert from 'lucide-react-native/icons/shield-alert';
import UserRoundX from 'lucide-react-native/icons/user-round-x';
import { StyleSheet, Text, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

export const LogoffBanner = () => (
  <LinearGradient colors={['#F0706D', '#E64340']} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }} style={styles.banner}>
    <View style={styles.mark}>
      <ShieldAlert size={scaleSize(240)} color="rgba(255,255,255,0.16)" strokeWidth={1.5} />
    </View>
    <UserRoundX size={scaleSize(64)} color={TEXT_COLOR.T_FFF} strokeWidth={1.75} />
    <Text style={styles.text}>账号注销后无法恢复</Text>
  </LinearGradient>
);

/**
 * The height follows from the width: a banner 375 points wide is 80 high. The large shield is
 * placed absolutely, so it takes no room in the row, and it is drawn first, so icon and text lie
 * above it. It starts above the upper edge and is taller than the banner, which is why the
 * overflow is hidden.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(24),
    width: '100%',
    aspectRatio: 750 / 160,
    paddingHorizontal: scaleSize(48),
    overflow: 'hidden',
  },
  mark: { position: 'absolute', top: -scaleSize(30), right: scaleSize(20) },
  text: { fontSize: TEXT_FONTSIZE.TEXT_18_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.T_FFF },
});
