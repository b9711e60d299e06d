/*
 * Advertises the customers' app with its logo, a title and a note, and leads to the poster for
 * sharing it. It takes no props and checks no rights, so whoever places the card decides who sees
 * it.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { Button } from '@/component/PQComponent';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { useCareMode } from './useCareMode';

/**
 * Needs neither props nor state and so stands outside the component. Card and button both use it,
 * which gives the same result wherever the user taps.
 */
const share = () => NavigationService.goPage({}, 'SharePqzfPoster');

/** Recommends the app that customers look for homes with. */
export function ShareAppCard() {
  // Care mode enlarges the title and the note; the logo and the button are left as they are.
  const isCare = useCareMode();
  return (
    <Pressable onPress={share}>
      <LinearGradient colors={['#EAF2FD', '#FFFFFF']} start={[0, 0]} end={[1, 1]} style={styles.card}>
        <Image source={require('@/images/logo.png')} style={styles.logo} />
        <View style={styles.texts}>
          <Text style={[styles.title, isCare && styles.largeTitle]}>Pelqo找房APP</Text>
          <Text style={[styles.note, isCare && styles.largeNote]}>专业房产平台，海量优质房源</Text>
        </View>
        <Button type="primary" size="small" text="去分享" onPress={share} />
      </LinearGradient>
    </Pressable>
  );
}

/**
 * texts takes the width between the logo and the button. The large styles carry a font size only
 * and must come after the normal ones in the style array to win.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(20),
    padding: scaleSize(24),
    borderRadius: scaleSize(16),
  },
  logo: { width: scaleSize(80), height: scaleSize(80), borderRadius: scaleSize(16) },
  texts: { flex: 1, gap: scaleSize(6) },
  title: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  largeTitle: { fontSize: TEXT_FONTSIZE.TEXT_18_SIZE },
  note: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  largeNote: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE },
});
