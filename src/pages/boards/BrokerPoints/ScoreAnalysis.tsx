/*
 * Shows the score dimensions behind tabs, with one chosen at a time. The chosen tab picks a
 * dimension, whose own figures fill the upper box and whose items feed both the combined bar and
 * the rows that can be unfolded below it. Changes of score go through radianFun, which turns them
 * into a trend word, and Row looks up the arrow and colour for that word.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import Minus from 'lucide-react-native/icons/minus';
import MoveDown from 'lucide-react-native/icons/move-down';
import MoveUp from 'lucide-react-native/icons/move-up';
import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { PercentProgressBar } from '@/component/shared/figures/PercentProgressBar';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { radianFun, type ScoreDimension, type Trend } from './scoreDimensions';

/** One dimension of the score at a time: what it gives, what could be better, and its items. */
export function ScoreAnalysis({ analyseArr }: { analyseArr: ScoreDimension[] }) {
  // Only the index is kept, not the dimension, so new props show at once under the same tab.
  const [tabIndex, setTabIndex] = useState(0);
  // Kept apart from the tab: a list that was unfolded stays unfolded when another dimension is
  // chosen.
  const [showData, setShowData] = useState(false);
  // An empty list, or an index past its end, gives an empty object here. Then name is undefined
  // and the combined row is left out, while the rest of the page still renders.
  const { name, content } = analyseArr[tabIndex] ?? {};
  // The defaults let the boxes render without a dimension, as 0 of 0 points and no items. Item
  // values may be texts, so the bars below pass them through Number, which makes 0 of the empty
  // text that stands for a missing value.
  const { max = 0, totalSocre = 0, comments, hbDeclineScore, data = [] } = content ?? {};

  return (
    <>
      <Text style={styles.title}>分析详情</Text>
      <CaptionTabs captions={analyseArr.map((one) => one.name)} index={tabIndex} onChange={setTabIndex} isDark />
      <DividerLine />
      <View style={styles.box}>
        <View style={styles.line}>
          <Text style={styles.strong}>{`当前得分(总分${max}分)`}</Text>
          <Text style={styles.score}>{totalSocre}</Text>
        </View>
        <Text style={styles.text}>{`诊断意见：${comments || '无'}`}</Text>
      </View>
      <View style={styles.box}>
        <Text style={styles.strong}>细分指标</Text>
        {name && (
          <Row name={name} trend={radianFun(hbDeclineScore)}>
            <PercentProgressBar
              totalData={data.map(({ value }) => ({ value: Number(value) }))}
              currentTotal={max}
              style={styles.track}
            />
          </Row>
        )}
        {data.length > 0 && (
          <Pressable
            style={styles.line}
            onPress={() => setShowData(!showData)}
            accessibilityRole="button"
            aria-expanded={showData}
          >
            <Text style={[styles.text, styles.parts]}>{`由${data.map((item) => item.name).join('/')}综合计算`}</Text>
            {showData ? <ChevronUp {...toggle} /> : <ChevronDown {...toggle} />}
          </Pressable>
        )}
        <View style={styles.dots} />
        {showData &&
          data.map((item, index) => (
            <Row key={item.name} name={item.name} trend={radianFun(item.change)}>
              <PercentProgressBar
                data={{ value: Number(item.value), total: item.total }}
                indexNum={index}
                style={styles.track}
              />
            </Row>
          ))}
      </View>
    </>
  );
}

/**
 * Both chevrons spread these props, so the toggle keeps its size and colour when it flips.
 */
const toggle = { size: scaleSize(32), color: TEXT_COLOR.T_999 };

/**
 * The keys are the very words that radianFun returns, and Row also prints them. A new Trend value
 * needs an entry here.
 */
const trends = {
  上升: { Icon: MoveUp, color: TEXT_COLOR.TEXT_RED_VI_COLOR },
  下降: { Icon: MoveDown, color: TEXT_COLOR.TEXT_VVII_COLOR },
  持平: { Icon: Minus, color: '#F5A623' },
};

/**
 * Lays out name, bar and trend in one line, with the bar passed in as children. Without a trend
 * there is no Icon and the last column stays empty, but its View is still drawn, so that the bars
 * of all rows end at the same place.
 */
function Row({ name, trend, children }: { name: string; trend?: Trend; children: ReactNode }) {
  const { Icon, color } = trend ? trends[trend] : {};
  return (
    <View style={styles.row}>
      <Text style={styles.name} numberOfLines={1}>
        {name}
      </Text>
      {children}
      <View style={styles.trend}>
        {Icon && (
          <>
            <Text style={[styles.text, { color }]}>{trend}</Text>
            <Icon size={scaleSize(24)} color={color} strokeWidth={2.5} />
          </>
        )}
      </View>
    </View>
  );
}

/**
 * In a row, name and trend have fixed widths and track takes what is left. This is what lines the
 * bars up under each other.
 */
const styles = StyleSheet.create({
  title: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  box: {
    gap: scaleSize(20),
    padding: scaleSize(24),
    borderRadius: scaleSize(12),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_IV_COLOR,
  },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: scaleSize(12) },
  strong: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  score: { fontSize: TEXT_FONTSIZE.TEXT_20_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.THEME },
  text: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, lineHeight: scaleSize(38), color: TEXT_COLOR.T_666 },
  parts: { flex: 1 },
  dots: { borderBottomWidth: pixelRatio(2), borderStyle: 'dotted', borderColor: LINE_COLOR.LINE_DDDDDD },
  row: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12) },
  name: { width: scaleSize(156), fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.TITLE },
  track: { flex: 1, width: 'auto', marginLeft: 0 },
  trend: { width: scaleSize(90), flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
});
