/*
 * Sets out the text part of a poster: a name on one line, a row of figures of equal width, and a
 * wrapping row for whatever the caller passes as children. PosterLine is a plain line of text that
 * suits that last row. Nothing here holds state.
 */
import { Fragment, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

interface Props {
  /**
   * Without a name the Text is still rendered, only empty.
   */
  name?: string;
  /**
   * The title is also the React key, so titles must differ within one poster. A rule stands before
   * each figure but the first: three figures get two rules. The unit is nested in the amount's
   * Text, so both share one line and shrink together when it is too narrow.
   */
  figures: { title: string; amount: string | number; unit?: string }[];
  /** Labels, or what else is to be said. */
  children: ReactNode;
}

/** What a poster says about a house or a project. */
export const PosterFacts = ({ name, figures, children }: Props) => (
  <>
    <Text style={styles.name} numberOfLines={1}>
      {name}
    </Text>
    <View style={styles.figures}>
      {figures.map(({ title, amount, unit }, place) => (
        <Fragment key={title}>
          {place > 0 && <View style={styles.rule} />}
          <View style={styles.figure}>
            <Text style={styles.amount} numberOfLines={1} adjustsFontSizeToFit>
              {amount}
              <Text style={styles.unit}>{unit}</Text>
            </Text>
            <Text style={styles.title}>{title}</Text>
          </View>
        </Fragment>
      ))}
    </View>
    <View style={styles.last}>{children}</View>
  </>
);

export const PosterLine = ({ text }: { text: string }) => <Text style={styles.line}>{text}</Text>;

/**
 * The figures share the width through flex: 1, and the rules between them take a fixed width.
 */
const styles = StyleSheet.create({
  name: { fontSize: TEXT_FONTSIZE.TEXT_18_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  figures: { flexDirection: 'row', alignItems: 'center' },
  figure: { flex: 1, alignItems: 'center', gap: scaleSize(6) },
  rule: { width: pixelRatio(1), height: scaleSize(44), backgroundColor: LINE_COLOR.LINE_EEEEEE },
  amount: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TEXT_PRICE_COLOR },
  unit: { fontSize: TEXT_FONTSIZE.TEXT_11_SIZE },
  title: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  last: { flexDirection: 'row', flexWrap: 'wrap', gap: scaleSize(10) },
  line: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_666 },
});
