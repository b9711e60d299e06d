/*
 * Draws an entry of the knowledge base as a question above its answer; a tap opens the entry by
 * its id. With a keyword the texts get smaller, the question keeps to one line, and partWith moves
 * a late match in the answer towards the start before HighlightedText receives it. A two-letter
 * match at position 24 ends at 26, beyond 20, so the answer is cut at 18 and begins with an
 * ellipsis.
 */
import { Pressable, StyleSheet } from 'react-native';
import { HighlightedText } from '@/component/shared/details/HighlightedText';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { BACKGROUND_COLOR, FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { KnowledgeRow as Entry } from '@/services/helpService';
import { partWith } from './partWith';

interface Props {
  /**
   * An undefined question or answer is shown as '-'.
   */
  entry: Entry;
  /**
   * Goes into the style as it is, so the caller has to scale it.
   */
  height: number;
  /** What was searched for; of what was found more has to be in sight. */
  keyword?: string;
}

/** A question with a line of its answer. */
export const KnowledgeRow = ({ entry: { id, question = '-', answer = '-' }, height, keyword }: Props) => (
  <Pressable
    style={({ pressed }) => [styles.row, { height }, pressed && styles.pressed]}
    onPress={() => NavigationService.goPage({ knowledgeBaseId: id }, 'KnowledgeBaseDetail')}
    accessibilityRole="button"
    accessibilityLabel={question}
  >
    <HighlightedText
      text={question}
      keyword={keyword ?? ''}
      numberOfLines={keyword ? 1 : 2}
      style={[styles.question, keyword ? styles.smallQuestion : styles.apart]}
    />
    <HighlightedText
      text={partWith(answer, keyword)}
      keyword={keyword ?? ''}
      style={[styles.answer, keyword && styles.smallAnswer]}
    />
  </Pressable>
);

const styles = StyleSheet.create({
  row: {
    justifyContent: 'center',
    paddingHorizontal: scaleSize(24),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  pressed: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_IV_COLOR },
  question: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  smallQuestion: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE },
  apart: { marginBottom: scaleSize(8) },
  answer: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  smallAnswer: { fontSize: TEXT_FONTSIZE.TEXT_11_SIZE },
});
