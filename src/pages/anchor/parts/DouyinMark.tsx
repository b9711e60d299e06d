/*
 * Draws a white note on a dark disc, the note at 0.6 of the disc's size: 36 gives 21.6 before
 * scaling.
 */
import Music from 'lucide-react-native/icons/music-2';
import { StyleSheet, View } from 'react-native';
import { scaleSize } from '@/core/metrics';

/** Streams come out at Douyin. */
export const DouyinMark = ({ size = 36 }: { size?: number }) => (
  <View style={[styles.mark, { width: scaleSize(size), height: scaleSize(size) }]}>
    <Music size={scaleSize(size * 0.6)} color="#FFFFFF" strokeWidth={2} />
  </View>
);

const styles = StyleSheet.create({
  mark: { alignItems: 'center', justifyContent: 'center', borderRadius: 999, backgroundColor: '#1F2329' },
});
