/*
 * Draws the three stations of a statement in a row, 运营, 店东 and 财务, with dotted connectors between
 * them. The first is always done; the labels of the other two are looked up by `status` in the
 * tables of `settlementStatus`. A status that the finance table lacks means that its turn has not
 * come, and then the last step and the connector before it turn grey. `hasMarks` adds the rings
 * and also decides at what height the connectors run.
 */
import { StyleSheet, Text, View } from 'react-native';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { SettlementStatus } from '@/services/shopSettlementService';
import { type StepLabel, statusCWEumnArr, statusDDEumnArr } from './settlementStatus';

interface Props {
  status: SettlementStatus;
  /** A ring above each step. */
  hasMarks?: boolean;
}

/** Through whose hands a statement goes, and how far it has come. */
export function SettlementSteps({ status, hasMarks = false }: Props) {
  // Undefined for 11, 13 and 14. So 13 gives 店东 '待开票' and a grey 财务, while 16 gives 店东 '已开票' and
  // 财务 '待付款'.
  const finance = statusCWEumnArr[status];
  return (
    <View style={styles.steps}>
      <Step name="运营" label={{ text: '审核通过', isDone: true }} hasMark={hasMarks} />
      <Connector isBeside={!hasMarks} />
      <Step name="店东" label={statusDDEumnArr[status]} hasMark={hasMarks} />
      <Connector isBeside={!hasMarks} isIdle={!finance} />
      <Step name="财务" label={finance} hasMark={hasMarks} isIdle={!finance} />
    </View>
  );
}

interface StepProps {
  name: string;
  label?: StepLabel;
  hasMark: boolean;
  /** Its turn has not come. */
  isIdle?: boolean;
}

/**
 * The label's `Text` is drawn even without a label: its fixed height keeps the steps equally tall,
 * and it gets neither the done nor the waiting colours.
 */
const Step = ({ name, label, hasMark, isIdle = false }: StepProps) => (
  <View style={styles.step}>
    {hasMark && <View style={[styles.mark, isIdle && styles.idleMark]} />}
    <Text style={[styles.name, isIdle && styles.idleName]}>{name}</Text>
    <Text style={[styles.label, label && (label.isDone ? styles.done : styles.waiting)]}>{label?.text}</Text>
  </View>
);

/**
 * Later styles win, so `besideName` replaces the margins that are meant for rings, and
 * `idleConnector` only the colour.
 */
const Connector = ({ isBeside, isIdle = false }: { isBeside: boolean; isIdle?: boolean }) => (
  <View style={[styles.connector, isBeside && styles.besideName, isIdle && styles.idleConnector]} />
);

/**
 * The ring's radius and the connector's height both derive from it, so a new size keeps the ring
 * round and the line at its middle.
 */
const MARK = scaleSize(20);

/**
 * The connector has no height; its top border is the line. Negative side margins draw it into the
 * step columns, which are 120 wide and mostly empty beside a name or ring. With rings it starts at
 * half of `MARK`, less `pixelRatio(1)` for half its thickness; without them at 18, half the name's
 * line height of 36.
 */
const styles = StyleSheet.create({
  steps: { flexDirection: 'row', alignItems: 'flex-start' },
  step: { alignItems: 'center', width: scaleSize(120), gap: scaleSize(10) },
  mark: {
    width: MARK,
    height: MARK,
    borderRadius: MARK / 2,
    borderWidth: scaleSize(4),
    borderColor: TEXT_COLOR.T_666,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  idleMark: { borderColor: TEXT_COLOR.T_CCC, backgroundColor: TEXT_COLOR.T_CCC },
  name: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, lineHeight: scaleSize(36), color: TEXT_COLOR.TITLE },
  idleName: { color: TEXT_COLOR.T_CCC },
  label: {
    minWidth: scaleSize(104),
    height: scaleSize(36),
    paddingHorizontal: scaleSize(8),
    borderRadius: scaleSize(6),
    overflow: 'hidden',
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_11_SIZE,
    lineHeight: scaleSize(36),
  },
  done: { color: TEXT_COLOR.T_3CB298, backgroundColor: BACKGROUND_COLOR.BACKGROUND_D5FEF0 },
  waiting: { color: TEXT_COLOR.TEXT_FF6010_COLOR, backgroundColor: BACKGROUND_COLOR.BACKGROUND_FFECE3 },
  connector: {
    flex: 1,
    height: 0,
    marginTop: MARK / 2 - pixelRatio(1),
    marginHorizontal: -scaleSize(36),
    borderTopWidth: pixelRatio(2),
    borderStyle: 'dotted',
    borderColor: TEXT_COLOR.T_666,
  },
  besideName: { marginTop: scaleSize(18), marginHorizontal: -scaleSize(20) },
  idleConnector: { borderColor: TEXT_COLOR.T_CCC },
});
