/*
 * Draws a stage as a small coloured tag. Without a stage it renders nothing, so callers can pass
 * on what the stage functions return.
 */
import { StyleSheet, Text } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { Stage } from './stage';

/** What became of a report or take-look, beside its own status. */
export const StageChip = ({ stage }: { stage?: Stage }) =>
  stage && <Text style={[styles.chip, { color: stage.color, backgroundColor: stage.background }]}>{stage.text}</Text>;

/**
 * On iOS the rounded corners of a Text clip its background only with hidden overflow.
 */
const styles = StyleSheet.create({
  chip: {
    paddingHorizontal: scaleSize(12),
    paddingVertical: scaleSize(4),
    borderRadius: scaleSize(6),
    overflow: 'hidden',
    fontSize: TEXT_FONTSIZE.TEXT_11_SIZE,
  },
});
