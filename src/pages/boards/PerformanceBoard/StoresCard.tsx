/*
 * Shows the store part of a scale report: two rates of change beside the title, three counts and a
 * trend. The time type picks the pair of labels for the rates. Each rate passes through Change,
 * where lookOf turns its flag into a colour and, if there is a direction, an arrow.
 */
import ArrowDown from 'lucide-react-native/icons/arrow-down';
import ArrowUp from 'lucide-react-native/icons/arrow-up';
import { StyleSheet, Text, View } from 'react-native';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { BoardPeriod } from '@/services/dataBoardCards';
import type { ScaleReport } from '@/services/performanceBoardService';
import { ScaleFigure } from './ScaleFigure';
import { TrendChart } from './TrendChart';

interface Props {
  report: ScaleReport;
  /** Of the report, not of the period just chosen. */
  timeType: BoardPeriod;
}

/** Against the same period before, and against the previous one. */
const comparisons = {
  day: ['日同', '日环'],
  week: [' 周同', ' 周环'],
  month: ['月同', '月环'],
  range: ['同比', '环比'],
};

export function StoresCard({ report, timeType }: Props) {
  // The order within a pair matters: for 'month', 月同 goes with ratePeriodT and 月环 with
  // ratePeriodH.
  const [same, previous] = comparisons[timeType];
  return (
    <TitledCard
      title="门店"
      beside={
        <View style={styles.changes}>
          <Change label={same} text={report.ratePeriodT} flag={report.ratePeriodTUp} />
          <Change label={previous} text={report.ratePeriodH} flag={report.ratePeriodHUp} />
        </View>
      }
    >
      <View style={styles.figures}>
        <ScaleFigure label="门店总数" count={report.allCountStore} />
        <ScaleFigure label="门店新增" count={report.allCountAddStore} color="#3CB298" />
        <ScaleFigure label="关闭门店" count={report.offCountStore} color="#E64340" />
      </View>
      <TrendChart points={report.storesGroup} color="#73A0FA" fadesFrom={0.3} />
    </TitledCard>
  );
}

/** The platform's flag says "true" for a fall. */
function lookOf(flag: string) {
  // Gives no Arrow, so Change leaves the arrow's box empty.
  if (flag === '-') return { color: TEXT_COLOR.T_999 };
  // Whatever is neither '-' nor 'true' counts as a rise, so 'false' gives red and an arrow up.
  return flag === 'true' ? { color: '#3CB298', Arrow: ArrowDown } : { color: '#E64340', Arrow: ArrowUp };
}

/**
 * An undefined text or flag becomes '-', the same mark that the empty report carries, so both
 * cases are drawn alike.
 */
function Change({ label, text = '-', flag = '-' }: { label: string; text?: string; flag?: string }) {
  const { color, Arrow } = lookOf(flag);
  return (
    <View style={styles.change}>
      <Text style={styles.label}>{label}</Text>
      <View style={styles.arrow}>{Arrow && <Arrow size={ARROW} color={color} strokeWidth={2.5} />}</View>
      <Text style={[styles.label, { color }]}>{text === '-' ? '--' : text}</Text>
    </View>
  );
}

/**
 * Sizes both the arrow and the box around it, so a rate without an arrow is as wide as one with
 * it. The styles read it while the module loads, so it must come before them.
 */
const ARROW = scaleSize(24);

const styles = StyleSheet.create({
  changes: { flexDirection: 'row', gap: scaleSize(24) },
  change: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(4) },
  arrow: { width: ARROW, height: ARROW },
  label: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, fontVariant: ['tabular-nums'], color: TEXT_COLOR.SUBTITLE },
  figures: { flexDirection: 'row' },
});
