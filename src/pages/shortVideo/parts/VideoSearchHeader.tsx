/*
 * Draws a white bar below the status bar with a back button, the search field and, if given, a
 * text button. It keeps no search state: the field's props go straight to SearchInput, and what
 * the button does is up to the caller.
 */
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import type { ComponentProps } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { IconButton } from '@/component/PQComponent/IconButton';
import { SearchInput } from '@/component/shared/lists/SearchInput';
import { StatusBarSpacer } from '@/component/shared/page/StatusBarSpacer';
import { useScreen } from '@/core/hooks/useScreen';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

/**
 * The placeholder is left out because the header sets it, so that every search shows the same
 * hint.
 */
interface Props extends Omit<ComponentProps<typeof SearchInput>, 'placeholder'> {
  /** Behind the field. */
  button?: { text: string; onPress: () => void };
}

/** The way back, the field, and what ends or begins the search. */
export function VideoSearchHeader({ button, ...input }: Props) {
  // Back closes the whole screen; it neither clears the field nor calls the button's onPress.
  const { closeScreen } = useScreen();
  return (
    <View style={styles.header}>
      <StatusBarSpacer />
      <View style={styles.bar}>
        <IconButton icon={ChevronLeft} label="返回" size={48} color={TEXT_COLOR.TITLE} onPress={closeScreen} />
        <SearchInput {...input} placeholder="搜索关键词" />
        {button && (
          <Pressable style={styles.button} onPress={button.onPress} accessibilityRole="button">
            <Text style={styles.text}>{button.text}</Text>
          </Pressable>
        )}
      </View>
    </View>
  );
}

/**
 * The button's padding belongs to the Pressable and not to the text, so it enlarges the area that
 * takes a tap.
 */
const styles = StyleSheet.create({
  header: { backgroundColor: '#FFFFFF' },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(12),
    paddingVertical: scaleSize(12),
    paddingLeft: scaleSize(16),
    paddingRight: scaleSize(24),
  },
  button: { paddingLeft: scaleSize(12), paddingVertical: scaleSize(12) },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
});
