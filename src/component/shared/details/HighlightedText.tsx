import { Fragment } from 'react';
import { type StyleProp, Text, type TextStyle } from 'react-native';
import { TEXT_COLOR } from '@/core/ThemeTokens';

interface Props {
  text: string;
  /** Taken as it is typed, never as a pattern; an empty one marks nothing. */
  keyword: string;
  style?: StyleProp<TextStyle>;
}

/** One line in which every occurrence of a keyword is blue. */
export function HighlightedText({ text, keyword, style }: Props) {
  const pieces = keyword ? text.split(keyword) : [text];
  return (
    <Text style={style} numberOfLines={1}>
      {pieces.map((piece, position) => (
        <Fragment key={position}>
          {position > 0 && <Text style={{ color: TEXT_COLOR.THEME }}>{keyword}</Text>}
          {piece}
        </Fragment>
      ))}
    </Text>
  );
}
