import { StyleSheet } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

/** What the two pages share. */
export const choiceStyles = StyleSheet.create({
  title: {
    paddingHorizontal: scaleSize(32),
    paddingVertical: scaleSize(20),
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    fontWeight: '600',
    color: TEXT_COLOR.TITLE,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  footer: {
    flexDirection: 'row',
    gap: scaleSize(20),
    paddingHorizontal: scaleSize(32),
    paddingVertical: scaleSize(20),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  button: { flex: 1, borderRadius: scaleSize(16) },
});
