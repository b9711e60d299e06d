/*
 * Gives a titled block with a line and its content beneath, used for the parts of a letter.
 * Whether it folds is decided by onPress alone: without it the heading is inert and the block
 * stays open. The open state belongs to the caller, who must change isOpen when the heading is
 * pressed.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

interface Props {
  title: string;
  right?: ReactNode;
  /** Of the heading, for a block that folds. */
  onPress?: () => void;
  /**
   * Left out, it counts as open, so plain blocks need not set it.
   */
  isOpen?: boolean;
  /**
   * Unmounted while the block is folded, so state held inside is lost.
   */
  children: ReactNode;
}

/** A part of the letter under its heading. */
export const LetterBlock = ({ title, right, onPress, isOpen = true, children }: Props) => (
  <View style={styles.block}>
    <Pressable
      style={styles.heading}
      disabled={!onPress}
      onPress={onPress}
      accessibilityRole={onPress ? 'button' : undefined}
      aria-expanded={onPress && isOpen}
    >
      <Text style={styles.title}>{title}</Text>
      {right}
    </Pressable>
    {isOpen && (
      <>
        <DividerLine />
        <View style={styles.content}>{children}</View>
      </>
    )}
  </View>
);

const styles = StyleSheet.create({
  block: { paddingHorizontal: scaleSize(24), backgroundColor: '#FFFFFF' },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: scaleSize(96) },
  title: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.T_333 },
  content: { paddingVertical: scaleSize(24) },
});
