/*
 * Lists the rounds in which a commission split was submitted and examined. LoadedRecord handles
 * the loading and hands over the entries; each becomes an Entry, which writes one Line for the
 * submission and, once there is a verdict, a second for it. The order is that of the loaded list,
 * and an empty list shows the empty state instead.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import type { Load } from '@/core/hooks/useLoad';
import { Device, scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { ExamineLogEntry } from '@/services/commissionExamineService';
import { DividerLine } from '../details/DividerLine';
import { EmptyStates } from '../lists/EmptyStates';
import { LoadedRecord } from '../page/LoadedRecord';

/** How the split of a commission was handed in and judged. */
export const SplitJournal = ({ load }: { load: Load<ExamineLogEntry[]> }) => (
  <LoadedRecord load={load} skeleton="achievementDetail">
    {(entries) =>
      entries.length ? (
        <ScrollView contentContainerStyle={styles.entries}>
          {entries.map((entry) => (
            <Entry key={entry.examineId} entry={entry} />
          ))}
        </ScrollView>
      ) : (
        <EmptyStates Type="emptyData" _Flex style={styles.white} />
      )
    }
  </LoadedRecord>
);

const Entry = ({ entry }: { entry: ExamineLogEntry }) => {
  const { submitName, submitTime, checkName, checkTime, checkMessage } = entry;
  // Converted so that '1' and 1 count alike. A value other than -1 or 1, such as a missing one
  // that becomes NaN, matches neither verdict, and the entry shows the submission alone.
  const result = Number(entry.checkResult);
  // The rejection falls back to an empty reason, as the template would otherwise print the word
  // undefined.
  return (
    <>
      <Line name={submitName} time={submitTime} text="经纪人提交业绩分配比例审核" />
      {result === -1 && <Line name={checkName} time={checkTime} text={`商圈经理驳回：${checkMessage ?? ''}`} />}
      {result === 1 && <Line name={checkName} time={checkTime} text="商圈经理审核通过" />}
    </>
  );
};

/**
 * Brings its own divider, so an entry with a verdict has one after each of its two lines, the last
 * included.
 */
const Line = ({ name, time, text }: { name?: string; time?: string; text: string }) => (
  <>
    <View style={styles.line}>
      <View style={styles.head}>
        <Text style={styles.name}>{name}</Text>
        <Text style={styles.time}>{time}</Text>
      </View>
      <Text style={styles.text}>{text}</Text>
    </View>
    <DividerLine />
  </>
);

const styles = StyleSheet.create({
  entries: { paddingBottom: scaleSize(Device.isiOSX_pro ? 68 : 24) },
  white: { backgroundColor: '#FFFFFF' },
  line: {
    gap: scaleSize(12),
    paddingHorizontal: scaleSize(32),
    paddingVertical: scaleSize(28),
    backgroundColor: '#FFFFFF',
  },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  name: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE },
  time: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, lineHeight: scaleSize(42), color: TEXT_COLOR.T_666 },
});
