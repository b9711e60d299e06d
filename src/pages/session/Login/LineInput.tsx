/*
 * Draws an underlined text input with room for controls after it. The defaults come before the
 * spread and can be overridden, while style comes after it and cannot; ref reaches the TextInput
 * through the same spread.
 */
import type { ReactNode, Ref } from 'react';
import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

interface Props extends TextInputProps {
  ref?: Ref<TextInput>;
  /** Stands at the end of the line. */
  children?: ReactNode;
}

export function LineInput({ children, ...input }: Props) {
  return (
    <View style={styles.line}>
      <TextInput
        autoCapitalize="none"
        autoCorrect={false}
        placeholderTextColor={TEXT_COLOR.T_CCC}
        {...input}
        style={styles.input}
      />
      {children}
    </View>
  );
}

/**
 * In a browser, minWidth 0 lets the input shrink beside its children, and outlineWidth 0 removes
 * the focus ring.
 */
const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    height: scaleSize(108),
    borderBottomWidth: pixelRatio(2),
    borderColor: LINE_COLOR.LINE_DDDDDD,
  },
  input: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    padding: 0,
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    color: TEXT_COLOR.TITLE,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
