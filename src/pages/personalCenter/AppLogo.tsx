/*
 * Draws the bundled logo as a square with rounded corners, its size and radius passing through
 * scaleSize.
 */
import { Image, StyleSheet } from 'react-native';
import { scaleSize } from '@/core/metrics';

export const AppLogo = () => <Image source={require('@/images/logo.png')} style={styles.logo} />;

const SIZE = scaleSize(156);

const styles = StyleSheet.create({ logo: { width: SIZE, height: SIZE, borderRadius: scaleSize(32) } });
