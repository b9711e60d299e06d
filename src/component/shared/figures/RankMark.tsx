/*
 * Draws a rank as a tinted medal or as a number on a grey square, by whether the place has a
 * colour in the list. Place 3 finds the colour at index 2; place 4 finds none and gets the number.
 * `text` replaces only that number, never the spoken place.
 */
import Medal from 'lucide-react-native/icons/medal';
import { StyleSheet, Text, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

/** Gold, silver and bronze. */
const medals = ['#E8A317', '#8E9AAB', '#C07A45'];

/** A medal for the first three places, the number of every other one. */
export const RankMark = ({ place, text = String(place) }: { place: number; text?: string }) =>
  medals[place - 1] ? (
    <View style={styles.mark} accessibilityLabel={`第${place}名`}>
      <Medal size={SIDE} color={medals[place - 1]} fill={`${medals[place - 1]}33`} strokeWidth={2} />
    </View>
  ) : (
    <View style={[styles.mark, styles.badge]} accessibilityLabel={`第${place}名`}>
      <Text style={styles.number}>{text}</Text>
    </View>
  );

/**
 * Both forms fill a square of this side, so ranks line up in a list.
 */
const SIDE = scaleSize(48);

const styles = StyleSheet.create({
  mark: { width: SIDE, height: SIDE, alignItems: 'center', justifyContent: 'center' },
  badge: { borderRadius: scaleSize(12), backgroundColor: BACKGROUND_COLOR.BACKGROUND_GRAY_COLOR },
  number: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.SUBTITLE },
});
