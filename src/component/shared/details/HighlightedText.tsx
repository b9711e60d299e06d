import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { FONT_WEIGHT, TEXT_COLOR } from '@/core/ThemeTokens';
import { foundPieces } from './foundPieces';

interface Props {
  text: string;
  /** Taken as it is typed, never as a pattern; an empty one marks nothing. Several are found in large and small letters. */
  keyword: string | readonly string[];
  style?: StyleProp<TextStyle>;
  /** Of the occurrences, which are blue by default. */
  foundStyle?: StyleProp<TextStyle>;
  /** The occurrences are bold as well. */
  isBold?: boolean;
  /** 0 for as many as it takes. */
  numberOfLines?: number;
  /** Follows the text and is never marked. */
  children?: ReactNode;
}

/** A text, on one line unless told otherwise, in which every occurrence of a keyword stands out. */
export function HighlightedText({
  text,
  keyword,
  style,
  foundStyle = styles.found,
  isBold = false,
  numberOfLines = 1,
  children,
}: Props) {
  const pieces = typeof keyword === 'string' ? foundPieces(text, [keyword]) : foundPieces(text, keyword, true);
  return (
    <Text style={style} numberOfLines={numberOfLines}>
      {pieces.map((piece, position) =>
        piece.isFound ? (
          <Text key={position} style={[foundStyle, isBold && styles.bold]}>
            {piece.text}
          </Text>
        ) : (
          piece.text
        ),
      )}
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({ found: { color: TEXT_COLOR.THEME }, bold: { fontWeight: FONT_WEIGHT } });
