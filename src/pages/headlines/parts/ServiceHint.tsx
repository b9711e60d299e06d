/*
 * Draws a small box with a question and, beside it, a link that calls the service number from the
 * config. Only the link reacts to a tap; the question is plain text. The caller's style comes last
 * and can override the box.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { callNumber } from '@/component/shared/contact/callNumber';
import { config } from '@/core/config';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

/** Where the written answers end. */
export const ServiceHint = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.box, style]}>
    <Text style={styles.text}>问题仍未解决？</Text>
    <Text
      style={[styles.text, styles.link]}
      onPress={() => callNumber(config.servicePhone, { text: '电话联系 ', needsDialler: true })}
      accessibilityRole="button"
    >
      联系客服
    </Text>
  </View>
);

/**
 * Without alignSelf the box could stretch across its parent instead of fitting its words.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignSelf: 'center',
    paddingHorizontal: scaleSize(28),
    paddingVertical: scaleSize(16),
    borderRadius: scaleSize(8),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
  },
  text: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_666 },
  link: { color: TEXT_COLOR.THEME },
});
