import { Fragment } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { FONT_WEIGHT, TEXT_COLOR } from '@/core/ThemeTokens';

interface Props {
  text: string;
  /** Taken as it is typed, never as a pattern; an empty one marks nothing. */
  keyword: string;
  style?: StyleProp<TextStyle>;
  /** The occurrences are bold as well. */
  isBold?: boolean;
}

/** One line in which every occurrence of a keyword is blue. */
export function HighlightedText({ text, keyword, style, isBold = false }: Props) {
  const pieces = keyword ? text.split(keyword) : [text];
  return (
    <Text style={style} numberOfLines={1}>
      {pieces.map((piece, position) => (
        <Fragment key={position}>
          {position > 0 && <Text style={[styles.found, isBold && styles.bold]}>{keyword}</Text>}
          {piece}
        </Fragment>
      ))}
    </Text>
  );
}

const styles = StyleSheet.create({ found: { color: TEXT_COLOR.THEME }, bold: { fontWeight: FONT_WEIGHT } });
