/*
 * Draws the coloured banner with the agent's stored name, two fixed lines of text and a faint
 * picture icon in the corner. The name is read while rendering and not watched, so a changed name
 * shows only at the next render.
 */
import { LinearGradient } from 'expo-linear-gradient';
import ImageIcon from 'lucide-react-native/icons/image';
import { StyleSheet, Text } from 'react-native';
import { AppStorage } from '@/core/AppStorage';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_FONTSIZE } from '@/core/ThemeTokens';

export const Greeting = () => (
  <LinearGradient colors={['#5C9BF5', '#337DE0']} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }} style={styles.head}>
    <Text style={styles.name} numberOfLines={1}>
      {AppStorage.get('Name')}
    </Text>
    <Text style={styles.text}>您好，祝您开心快乐每一天</Text>
    <Text style={styles.hint}>海报运营物料分享，让设计赋能更轻松</Text>
    <ImageIcon size={scaleSize(190)} color="rgba(255,255,255,0.22)" strokeWidth={1} style={styles.picture} />
  </LinearGradient>
);

/**
 * The icon is taken out of the layout and hangs 16 below the banner's edge, where overflow cuts it
 * off: of its 190, 174 remain visible. Its offset therefore never moves the centred texts.
 */
const styles = StyleSheet.create({
  head: {
    height: scaleSize(220),
    justifyContent: 'center',
    gap: scaleSize(8),
    marginBottom: scaleSize(16),
    paddingHorizontal: scaleSize(32),
    overflow: 'hidden',
  },
  name: { fontSize: TEXT_FONTSIZE.TEXT_20_SIZE, fontWeight: FONT_WEIGHT, color: '#FFFFFF' },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: '#FFFFFF' },
  hint: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: 'rgba(255,255,255,0.85)' },
  picture: { position: 'absolute', right: scaleSize(20), bottom: -scaleSize(16) },
});
