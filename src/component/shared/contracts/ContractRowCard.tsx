/*
 * Lays out one contract as a list row of fixed height: title and status, lines of paired texts,
 * and the agent with his phone. The caller supplies all wording and colours, so different contract
 * lists can share the row. The height goes through `useContractRowHeight`, and the list must get
 * its `rowHeight` from the same hook and number, or rows and their places drift apart. With large
 * type, 300 becomes 340 design units before scaling.
 */
import { type ReactNode, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { LargeType, Text } from '@/component/PQComponent/Text';
import { pixelRatio, scaleSize, setSpText } from '@/core/metrics';
import { BACKGROUND_COLOR, FONT_WEIGHT, LINE_COLOR, TEXT_COLOR } from '@/core/ThemeTokens';
import type { CallQuestion } from '../contact/callNumber';
import { PersonLine } from '../contact/PersonLine';

/**
 * Without a `color` the text keeps the one of its place in the row.
 */
interface RowText {
  text?: string | null;
  color?: string;
  /** The record counts no longer. */
  isStruck?: boolean;
}

interface Props {
  title: RowText;
  status: RowText;
  /** Pairs from left to right, line by line. */
  lines: [RowText, RowText?][];
  /**
   * Spread over the row's default question, so a `question` given here replaces "确认" entirely,
   * even when it is passed as undefined.
   */
  agent: { photo?: string | null; name: string; phone?: string | null; question?: CallQuestion };
  /** Design units: rows of declared height are placed without being measured. */
  height: number;
  onPress?: () => void;
  /** Right of the agent. */
  button?: ReactNode;
  /** Over the row, such as a stamp. */
  children?: ReactNode;
}

/**
 * An empty number is written like a missing one, as "合同编号 -".
 */
export const contractNumber = ({ contractNo }: { contractNo?: string }) => `合同编号 ${contractNo || '-'}`;

/** For the list's `rowHeight`: large texts take more room than the design's. */
export const useContractRowHeight = (height: number) => scaleSize(useContext(LargeType) ? height + 40 : height);

/** A contract in a list: what it is about, how it stands, and who has drafted it. */
export const ContractRowCard = ({ title, status, lines, agent, height, onPress, button, children }: Props) => (
  <PressableCard holdsButton onPress={onPress} style={[styles.place, { height: useContractRowHeight(height) }]}>
    <View style={styles.card}>
      <View style={styles.line}>
        <Words {...title} style={styles.title} />
        <Words {...status} style={styles.status} />
      </View>
      <View style={styles.rule} />
      <View style={styles.lines}>
        {lines.map(([left, right], index) => (
          <View key={index} style={styles.line}>
            <Words {...left} style={styles.left} />
            {right && <Words {...right} style={styles.right} />}
          </View>
        ))}
      </View>
      <View style={styles.strip} />
      <PersonLine question={{ confirmText: '确认' }} {...agent} showsPhone>
        {button}
      </PersonLine>
    </View>
    {children}
  </PressableCard>
);

/**
 * Later styles win in React Native, so the colour has to come after `style` to override it. Each
 * text is held to one line, since a wrapped one would not fit the declared height.
 */
const Words = ({ text, color, isStruck, style }: RowText & { style: object }) => (
  <Text style={[style, color !== undefined && { color }, isStruck && styles.struck]} numberOfLines={1}>
    {text}
  </Text>
);

/**
 * The gap above a row is padding inside its height: of 300 units, 16 go to the gap and 284 to the
 * card. Within the card `space-between` spreads what the contents leave free, so a row with fewer
 * lines gets wider gaps, not a smaller card.
 */
const styles = StyleSheet.create({
  place: { paddingTop: scaleSize(16) },
  card: {
    flex: 1,
    justifyContent: 'space-between',
    paddingHorizontal: scaleSize(32),
    paddingVertical: scaleSize(20),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: scaleSize(20) },
  title: { flexShrink: 1, fontSize: setSpText(30), fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  status: { fontSize: setSpText(26) },
  rule: { height: pixelRatio(1), backgroundColor: LINE_COLOR.LINE_EEEEEE },
  lines: { gap: scaleSize(8) },
  left: { flexShrink: 1, fontSize: setSpText(26), color: TEXT_COLOR.T_666 },
  right: { fontSize: setSpText(24), color: TEXT_COLOR.T_999 },
  struck: { textDecorationLine: 'line-through' },
  strip: { borderTopWidth: pixelRatio(1), borderStyle: 'dashed', borderColor: LINE_COLOR.LINE_DDDDDD },
});
