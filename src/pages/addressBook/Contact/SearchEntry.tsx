/*
 * Draws a bar that resembles a text input but is a button through and through: nothing can be
 * typed here, and a press on the grey field goes to `onPress`, so the caller decides what opens.
 * It keeps no state of its own.
 */
import Search from 'lucide-react-native/icons/search';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

/** Looks like a search field, and opens the screen that has one. */
export const SearchEntry = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.bar}>
    <Pressable
      style={({ pressed }) => [styles.field, pressed && styles.pressed]}
      onPress={onPress}
      accessibilityRole="button"
    >
      <Search size={scaleSize(32)} color={TEXT_COLOR.T_999} strokeWidth={1.75} />
      <Text style={styles.text}>搜索</Text>
    </Pressable>
  </View>
);

/**
 * The field's radius of 34 is half its height of 68, which rounds both ends to half circles;
 * change the two together.
 */
const styles = StyleSheet.create({
  bar: {
    paddingVertical: scaleSize(16),
    paddingHorizontal: scaleSize(32),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaleSize(12),
    height: scaleSize(68),
    borderRadius: scaleSize(34),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_GRAY_COLOR,
  },
  pressed: { opacity: 0.6 },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_999 },
});
