/*
 * Shows an explanation in a tinted box, or nothing when the text is missing or empty, so callers
 * can pass an optional desc unchecked.
 */
import { StyleSheet } from 'react-native';
import { Text } from '@/component/PQComponent/Text';
import { scaleSize, setSpText } from '@/core/metrics';
import { TEXT_COLOR } from '@/core/ThemeTokens';

/** What the figures above tell. */
export const TipBox = ({ text }: { text?: string }) => (text ? <Text style={styles.tip}>{text}</Text> : null);

/**
 * The box is the Text itself, and iOS needs the hidden overflow to round its background.
 */
const styles = StyleSheet.create({
  tip: {
    padding: scaleSize(20),
    borderRadius: scaleSize(12),
    overflow: 'hidden',
    fontSize: setSpText(24),
    lineHeight: setSpText(36),
    color: TEXT_COLOR.T_666,
    backgroundColor: '#F5F6F8',
  },
});
