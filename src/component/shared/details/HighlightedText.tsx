import { Fragment, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { FONT_WEIGHT, TEXT_COLOR } from '@/core/ThemeTokens';

interface Props {
  text: string;
  /** Taken as it is typed, never as a pattern; an empty one marks nothing. */
  keyword: string;
  style?: StyleProp<TextStyle>;
  /** The occurrences are bold as well. */
  isBold?: boolean;
  numberOfLines?: number;
  /** Follows the text and is never marked. */
  children?: ReactNode;
}

/** A text, on one line unless told otherwise, in which every occurrence of a keyword is blue. */
export function HighlightedText({ text, keyword, style, isBold = false, numberOfLines = 1, children }: Props) {
  const pieces = keyword ? text.split(keyword) : [text];
  return (
    <Text style={style} numberOfLines={numberOfLines}>
      {pieces.map((piece, position) => (
        <Fragment key={position}>
          {position > 0 && <Text style={[styles.found, isBold && styles.bold]}>{keyword}</Text>}
          {piece}
        </Fragment>
      ))}
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({ found: { color: TEXT_COLOR.THEME }, bold: { fontWeight: FONT_WEIGHT } });
