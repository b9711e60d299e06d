/*
 * Puts a cloud score into sentences: the share of agents beaten, the advice for improving, and the
 * change since last month if there is one. Change takes its wording from `trendOf` and uses it in
 * both of its sentences, so they agree. Line gives all of them the same indent, with or without a
 * dot.
 */
import ArrowDown from 'lucide-react-native/icons/arrow-down';
import ArrowUp from 'lucide-react-native/icons/arrow-up';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { CloudScore } from '@/services/personalCenterService';

/**
 * The sign goes into the word, and Change prints the number without it: -3 reads as 下降了 with 3分, 3
 * as 上升了 with 3分.
 */
function trendOf(change: number) {
  if (change === 0) return '持平';
  return change > 0 ? '上升了' : '下降了';
}

/** What a cloud score says, in words. */
export function CloudScoreReading({
  beatPercent = 0,
  expectedImproveScore = 0,
  studyCategory = '',
  hbDeclineScore: change,
  changeCategory = '',
}: CloudScore) {
  // The change is tested against undefined and not for truth, because 0 is a result of its own and
  // is reported as 持平. A positive `hbDeclineScore` is worded as a rise.
  return (
    <View style={styles.reading}>
      <Text style={styles.title}>分数解读</Text>
      <Line hasDot>
        <Text style={styles.text}>
          打败了<Text style={styles.strong}>{beatPercent}%</Text>的同城经纪人
        </Text>
      </Line>
      <Line>
        <Text style={styles.text}>
          想要提升您的综合业务评分,预计还要提升{expectedImproveScore}分,建议主要需要在【{studyCategory}】上努力
        </Text>
      </Line>
      {change !== undefined && <Change change={change} category={changeCategory} />}
    </View>
  );
}

/** Since last month; who has begun after that has none. */
function Change({ change, category }: { change: number; category: string }) {
  const trend = trendOf(change);
  // With a change of 0 just the first sentence is left: points, arrow and the sentence about the
  // category go. The conditions end in null, since `change &&` would render the 0 itself.
  return (
    <>
      <Line hasDot>
        <Text>
          <Text style={styles.text}>环比上月{trend}</Text>
          {change ? <Text style={styles.strong}>{Math.abs(change)}分</Text> : null}
        </Text>
        {change ? <Arrow isUp={change > 0} /> : null}
      </Line>
      {change ? (
        <Line>
          <Text style={styles.text}>
            环比{trend}主要是【{category}】类,除此其余各影响类的良好表现需要保持哦~
          </Text>
        </Line>
      ) : null}
    </>
  );
}

/**
 * The dot takes up its room even when it has no colour, so that sentences without one start at the
 * same 10 + 12 units from the edge.
 */
const Line = ({ hasDot = false, children }: { hasDot?: boolean; children: ReactNode }) => (
  <View style={styles.line}>
    <View style={[styles.dot, hasDot && styles.shownDot]} />
    {children}
  </View>
);

function Arrow({ isUp }: { isUp: boolean }) {
  // `Icon` needs its capital: JSX would take a lower-case name for a built-in element.
  const [Icon, color] = isUp ? [ArrowUp, TEXT_COLOR.TEXT_E64340_COLOR] : [ArrowDown, TEXT_COLOR.T_3CB298];
  return <Icon size={scaleSize(30)} color={color} style={styles.arrow} />;
}

/**
 * Height of one line of text, from which the dot's top margin is derived: (42 - 10) / 2 = 16 units
 * put it at the middle of the first line, however many lines the sentence wraps to. It must stand
 * above `styles`, which reads it as the module loads.
 */
const LINE = scaleSize(42);

const styles = StyleSheet.create({
  reading: { gap: scaleSize(12) },
  title: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  line: { flexDirection: 'row' },
  dot: {
    width: scaleSize(10),
    height: scaleSize(10),
    marginTop: (LINE - scaleSize(10)) / 2,
    marginRight: scaleSize(12),
    borderRadius: scaleSize(5),
  },
  shownDot: { backgroundColor: TEXT_COLOR.THEME },
  text: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, lineHeight: LINE, color: TEXT_COLOR.T_666 },
  strong: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  arrow: { alignSelf: 'center', marginLeft: scaleSize(4) },
});
