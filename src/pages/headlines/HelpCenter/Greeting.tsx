/*
 * Draws a fixed banner with two lines of white text on a blue gradient and a large,
 * half-transparent headset icon at the right. It takes no props and keeps no state.
 */
import { LinearGradient } from 'expo-linear-gradient';
import Headset from 'lucide-react-native/icons/headset';
import { StyleSheet, Text, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_FONTSIZE } from '@/core/ThemeTokens';

/**
 * The gradient runs from the top left corner to the bottom right, because start and end are
 * fractions of the box.
 */
export const Greeting = () => (
  <LinearGradient colors={['#337DE0', '#6FA8F2']} start={[0, 0]} end={[1, 1]} style={styles.banner}>
    <View style={styles.texts}>
      <Text style={styles.hello}>Hi，您好</Text>
      <Text style={styles.offer}>我们随时为您服务</Text>
    </View>
    <Headset size={scaleSize(132)} color="rgba(255,255,255,0.55)" strokeWidth={1.25} />
  </LinearGradient>
);

const styles = StyleSheet.create({
  banner: { flexDirection: 'row', alignItems: 'center', height: scaleSize(200), paddingHorizontal: scaleSize(48) },
  texts: { flex: 1, gap: scaleSize(12) },
  hello: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: '#FFFFFF' },
  offer: { fontSize: TEXT_FONTSIZE.TEXT_22_SIZE, fontWeight: FONT_WEIGHT, color: '#FFFFFF' },
});
