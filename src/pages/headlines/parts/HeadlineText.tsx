/*
 * Draws the head of a headline: the title, announced to screen readers as a header, and below it a
 * row with the author and the formatted time. Neither part keeps any state.
 */
import { StyleSheet, Text, View } from 'react-native';
import { scaleSize, setSpText } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR } from '@/core/ThemeTokens';
import { formatRealTimeInfo } from '@/core/utils/dates';

/**
 * React draws nothing for a missing title, but the Text around it stays, and so does its top
 * margin.
 */
export const HeadlineTitle = ({ title }: { title?: string }) => (
  <Text style={styles.title} accessibilityRole="header">
    {title}
  </Text>
);

/** Who has published it, and when. */
export const HeadlineSource = ({ author, createTime }: { author?: string; createTime?: string }) => (
  <View style={styles.source}>
    <Text style={styles.fact}>{author}</Text>
    <Text style={styles.fact}>{formatRealTimeInfo(createTime)}</Text>
  </View>
);

/**
 * The sizes are worked out once, as the module loads.
 */
const styles = StyleSheet.create({
  title: {
    marginTop: scaleSize(32),
    fontSize: setSpText(42),
    lineHeight: setSpText(60),
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TITLE,
  },
  source: { flexDirection: 'row', gap: scaleSize(20), marginTop: scaleSize(16), marginBottom: scaleSize(32) },
  fact: { fontSize: setSpText(26), color: TEXT_COLOR.T_999 },
});
