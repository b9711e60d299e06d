/*
 * Holds the figures of an anchor's report as plain descriptions, and draws them in rows of two. A
 * description names fields of the report, not values, so one set serves any report: FigurePairs
 * walks the rows, and ReportCell looks the named fields up.
 */
import { StyleSheet, Text, View } from 'react-native';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { AnchorReport } from '@/services/anchorService';

/**
 * Ties the descriptions to the report, so that a misspelt field fails the type check instead of
 * showing as missing.
 */
type Figure = keyof AnchorReport;

interface ReportFigure {
  /**
   * Also the React key of its cell, and for the first of a pair that of the row, so titles must
   * differ within a set.
   */
  title: string;
  figure: Figure;
  /** Of the target, at the right of the value. */
  rate?: Figure;
}

/**
 * Its second field prints beside the first. Whether a rate is drawn depends on the description and
 * not on the value, so an unknown rate still shows the replacement text.
 */
export const customers: ReportFigure = { title: '留资数/达成率', figure: 'customCount', rate: 'customCountRate' };
export const followUps: ReportFigure = { title: '跟进数', figure: 'customFollow' };

/** What the customers have led to, two figures a row. */
export const outcomes: ReportFigure[][] = [
  [
    { title: '二手带看数', figure: 'tradeTakeLook' },
    { title: '新房带看数', figure: 'newHouseTakeLook' },
  ],
  [
    { title: '新房认购', figure: 'newHouseSub' },
    { title: '二手签约', figure: 'tradeContract' },
  ],
  [
    { title: '提成数', figure: 'commission' },
    { title: '签约数', figure: 'totalSign' },
  ],
];

/**
 * Passed on unchanged from FigurePairs to each cell.
 */
interface Props {
  /**
   * Fields that are null or undefined give way to the missing text, while a 0 is shown as 0.
   */
  report: AnchorReport;
  /** In place of a figure that is not known. */
  missing: string;
}

/** Rows of two figures, with lines between all of them. */
export const FigurePairs = ({ pairs, ...shown }: Props & { pairs: ReportFigure[][] }) =>
  pairs.map((pair) => (
    <View key={pair[0].title} style={styles.pair}>
      {pair.map((each, place) => (
        <View key={each.title} style={[styles.half, place > 0 && styles.right]}>
          <ReportCell {...shown} {...each} />
        </View>
      ))}
    </View>
  ));

/** A figure under its title. */
export const ReportCell = ({ report, missing, title, figure, rate }: Props & ReportFigure) => (
  <View style={styles.cell}>
    <Text style={styles.title}>{title}</Text>
    <View style={styles.values}>
      <Text style={styles.value} numberOfLines={1}>
        {report[figure] ?? missing}
      </Text>
      {rate && <Text style={styles.rate}>{report[rate] ?? missing}</Text>}
    </View>
  </View>
);

/**
 * Exported because ReportPager works out the height of its cards from it; rows that grew with
 * their content would no longer fit that sum.
 */
export const PAIR_HEIGHT = scaleSize(128);

const styles = StyleSheet.create({
  pair: {
    flexDirection: 'row',
    height: PAIR_HEIGHT,
    borderTopWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  half: { width: '50%', justifyContent: 'center' },
  cell: { gap: scaleSize(8) },
  right: { paddingLeft: scaleSize(28), borderLeftWidth: pixelRatio(1), borderColor: LINE_COLOR.LINE_EEEEEE },
  title: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  values: { flexDirection: 'row', alignItems: 'baseline', gap: scaleSize(16) },
  value: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  rate: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.THEME },
});
