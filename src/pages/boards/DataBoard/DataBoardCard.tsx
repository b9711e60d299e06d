/*
 * Draws a card of figures in two columns, with an optional title above and an optional link as the
 * last cell. Each cell stacks its name, its number with unit, its change and a mean. Change
 * decides from the trend flag whether the comparison gets an arrow and a colour.
 */
import ArrowDown from 'lucide-react-native/icons/arrow-down';
import ArrowUp from 'lucide-react-native/icons/arrow-up';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import CircleQuestionMark from 'lucide-react-native/icons/circle-question-mark';
import { Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { BACKGROUND_COLOR, FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { DataCard, DataCell } from '@/services/dataBoardCards';

interface Props {
  /**
   * Without a title the whole heading line is left out, and the question mark with it.
   */
  title?: string;
  /**
   * Shows an icon only; it has no press handler.
   */
  isQuestionMark?: boolean;
  /**
   * Cell names serve as keys, so they must differ within one card.
   */
  dataList: DataCell[];
  /**
   * Adds one cell after the figures, which takes part in the same wrapping: with three figures it
   * fills the second row, with four it starts a third.
   */
  moreDataLink?: DataCard['moreDataLink'];
  /**
   * Applied after the card's own style, so it can override padding, gap or background.
   */
  containerStyle?: StyleProp<ViewStyle>;
}

/** Figures side by side in twos, each with its change and the city's mean. */
export const DataBoardCard = ({ title, isQuestionMark = false, dataList, moreDataLink, containerStyle }: Props) => (
  <View style={[styles.card, containerStyle]}>
    {title && (
      <View style={styles.line}>
        <Text style={styles.title} accessibilityRole="header">
          {title}
        </Text>
        {isQuestionMark && <CircleQuestionMark size={scaleSize(28)} color={TEXT_COLOR.TEXT_X_COLOR} />}
      </View>
    )}
    <View style={styles.cells}>
      {dataList.map((cell) => (
        <Cell key={cell.name} {...cell} />
      ))}
      {moreDataLink && (
        <Pressable
          style={[styles.cell, styles.more]}
          onPress={() => NavigationService.goPage(moreDataLink.params, moreDataLink.route)}
          accessibilityRole="button"
        >
          <Text style={styles.moreText}>查看更多</Text>
          <ChevronRight size={scaleSize(32)} color={TEXT_COLOR.THEME} />
        </Pressable>
      )}
    </View>
  </View>
);

/**
 * The defaults fill in the two captions when a cell brings none of its own. A mean of 12 with the
 * unit 套 reads 城市均值 12套; without value and unit only the caption remains. The unit is nested in
 * the number's Text, so both stay on one line and shrink together when the figure is too wide.
 */
const Cell = ({
  name,
  dataNumber,
  dataNumberUnit,
  dataCompareName = '较昨日',
  dataCompareValue,
  dataCompareTrend,
  dataAvgName = '城市均值',
  dataAvgValue,
  dataAvgUnit,
}: DataCell) => (
  <View style={styles.cell}>
    <Text style={styles.name} numberOfLines={1}>
      {name}
    </Text>
    <Text style={styles.number} numberOfLines={1} adjustsFontSizeToFit>
      {dataNumber}
      <Text style={styles.unit}>{dataNumberUnit}</Text>
    </Text>
    <View style={styles.line}>
      <Text style={styles.note}>{dataCompareName}</Text>
      <Change text={dataCompareValue} isRise={dataCompareTrend} />
    </View>
    <Text style={styles.note} numberOfLines={1}>
      {`${dataAvgName} ${dataAvgValue ?? ''}${dataAvgUnit ?? ''}`}
    </Text>
  </View>
);

/**
 * The flag has three states. Undefined means there is no direction, and the text stays grey
 * without an arrow; false is a real fall. A plain check for a falsy value would mix the two up.
 */
function Change({ text, isRise }: { text?: string; isRise?: boolean }) {
  if (isRise === undefined) return <Text style={styles.note}>{text}</Text>;
  // A rise is red here, and a fall takes the other colour, the same pair that the score trends
  // use.
  const color = isRise ? TEXT_COLOR.TEXT_RED_VI_COLOR : TEXT_COLOR.TEXT_VVII_COLOR;
  const Arrow = isRise ? ArrowUp : ArrowDown;
  return (
    <View style={styles.change}>
      <Text style={[styles.note, { color }]}>{text}</Text>
      <Arrow size={scaleSize(24)} color={color} strokeWidth={2.5} />
    </View>
  );
}

/**
 * Two cells take 97.6% of the width, and space-between turns the other 2.4% into the gutter. A
 * third cannot fit, so it wraps, and a single cell in the last row stays on the left.
 */
const styles = StyleSheet.create({
  card: { padding: scaleSize(24), gap: scaleSize(20), backgroundColor: '#FFFFFF' },
  line: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(8) },
  title: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  cells: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: scaleSize(16) },
  cell: {
    width: '48.8%',
    gap: scaleSize(8),
    padding: scaleSize(20),
    borderRadius: scaleSize(12),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_IV_COLOR,
  },
  name: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.SUBTITLE },
  number: {
    fontSize: TEXT_FONTSIZE.TEXT_20_SIZE,
    fontWeight: FONT_WEIGHT,
    fontVariant: ['tabular-nums'],
    color: TEXT_COLOR.TITLE,
  },
  unit: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, fontWeight: '400' },
  note: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  change: { flexDirection: 'row', alignItems: 'center' },
  more: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: pixelRatio(2),
    borderColor: LINE_COLOR.LINE_E5EDF9,
    backgroundColor: '#FFFFFF',
  },
  moreText: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.THEME },
});
