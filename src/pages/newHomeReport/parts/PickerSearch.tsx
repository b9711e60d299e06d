/*
 * Puts a search input and a cancel button in one row above a picker's rows. All props go to the
 * input unchanged, so the searched text and its handling belong to the caller. Cancel only closes
 * the keyboard; it neither changes the text nor leaves the screen.
 */
import type { ComponentProps } from 'react';
import { Keyboard, Pressable, StyleSheet, Text, View } from 'react-native';
import { SearchInput } from '@/component/shared/lists/SearchInput';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

/** Above the rows from which one is picked. */
export const PickerSearch = (field: ComponentProps<typeof SearchInput>) => (
  <View style={styles.search}>
    <SearchInput {...field} />
    <Pressable onPress={Keyboard.dismiss} hitSlop={12} accessibilityRole="button">
      <Text style={styles.cancel}>取消</Text>
    </Pressable>
  </View>
);

const styles = StyleSheet.create({
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(24),
    paddingHorizontal: scaleSize(24),
    paddingVertical: scaleSize(16),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  cancel: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
});
