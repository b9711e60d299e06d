/*
 * Puts the search field and a cancel button in one row. Everything but `onCancel` and `isIdle`
 * goes on to `SearchInput`, the ref included, so a caller can focus the field through the bar.
 */
import type { ComponentProps } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useScreen } from '@/core/hooks/useScreen';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { SearchInput } from './SearchInput';

interface Props extends ComponentProps<typeof SearchInput> {
  /** By default the screen closes. */
  onCancel?: () => void;
  /** There is nothing to cancel yet. */
  isIdle?: boolean;
}

/** The field of a screen that only searches; "取消" leaves it. */
export function SearchBar({ onCancel, isIdle, ...input }: Props) {
  // Closing is only the fallback: a given `onCancel` replaces it, and has to close the screen
  // itself if that is wanted.
  const { closeScreen } = useScreen();
  return (
    <View style={[styles.bar, isIdle && styles.idle]}>
      <SearchInput {...input} />
      {!isIdle && (
        <Pressable style={styles.cancel} onPress={onCancel ?? closeScreen} accessibilityRole="button">
          <Text style={styles.text}>取消</Text>
        </Pressable>
      )}
    </View>
  );
}

/**
 * The bar has no padding on the right because the button brings its own 24; `idle` puts the same
 * 24 back when the button is gone.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: scaleSize(24),
    paddingVertical: scaleSize(16),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  idle: { paddingRight: scaleSize(24) },
  cancel: { paddingHorizontal: scaleSize(24), paddingVertical: scaleSize(12) },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
});
