/*
 * Shows the logo from the app's own images beside the given name, centred in one row. The name
 * comes from the caller and is displayed unchanged.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

/** Tells the payer whom he pays. */
export const BrandLine = ({ name }: { name: string }) => (
  <View style={styles.line}>
    <Image source={require('@/images/logo.png')} style={styles.logo} />
    <Text style={styles.name}>{name}</Text>
  </View>
);

/**
 * Equal width and height keep the logo square, whatever size the image file has.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(16) },
  logo: { width: scaleSize(48), height: scaleSize(48), borderRadius: scaleSize(10) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
});
