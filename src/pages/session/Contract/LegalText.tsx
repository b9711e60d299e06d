/*
 * Lays out a legal text as one scrolling page: the title, then for each section its heading and
 * its paragraphs.
 */
import { StyleSheet, Text } from 'react-native';
import { Page } from '@/component/shared/page/Page';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

interface Props {
  header: string;
  title: string;
  /**
   * The first string is the heading and the rest are paragraphs; a section of one string shows a
   * bare heading.
   */
  sections: [heading: string, ...paragraphs: string[]][];
}

/**
 * Each section becomes an inner array keyed by its own texts, so two equal strings within a
 * section would clash, while the same text in two sections does not.
 */
export const LegalText = ({ header, title, sections }: Props) => (
  <Page title={header} scroll style={styles.body}>
    <Text style={styles.title}>{title}</Text>
    {sections.map(([heading, ...paragraphs]) => [
      <Text key={heading} style={styles.heading}>
        {heading}
      </Text>,
      ...paragraphs.map((paragraph) => (
        <Text key={paragraph} style={styles.paragraph}>
          {paragraph}
        </Text>
      )),
    ])}
  </Page>
);

const styles = StyleSheet.create({
  body: {
    flexGrow: 1,
    paddingHorizontal: scaleSize(32),
    paddingTop: scaleSize(40),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  title: { fontSize: TEXT_FONTSIZE.TEXT_20_SIZE, fontWeight: '500', textAlign: 'center', color: TEXT_COLOR.TITLE },
  heading: {
    marginTop: scaleSize(40),
    fontSize: TEXT_FONTSIZE.TEXT_18_SIZE,
    fontWeight: '500',
    color: TEXT_COLOR.TITLE,
  },
  paragraph: {
    marginTop: scaleSize(16),
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    lineHeight: scaleSize(52),
    color: TEXT_COLOR.T_666,
  },
});
