/*
 * Draws one learning record as a row: the cover on the left, and beside it the name with its kind,
 * the lecturer and a last line. That line has two forms, chosen by what learningFacts returns: a
 * bar with a percentage once there is progress, otherwise the price and the start. The tap is
 * handled by the caller, because which id opens the course depends on the list.
 */
import { StyleSheet, Text, View } from 'react-native';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { PercentProgressBar } from '@/component/shared/figures/PercentProgressBar';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { LearningRecord } from '@/services/collegeRecords';
import { CourseCover } from '../parts/CourseCover';
import { isExpired, isWithdrawn, kindOf, learningFacts, lecturerText } from '../parts/courseTexts';
import { KindLabel } from '../parts/KindLabel';

/** A course that the user has learned something of. */
export function LearningRow({ record, onPress }: { record: LearningRecord; onPress: () => void }) {
  // Without a kind there is no label, and the name may use the whole line.
  const kind = kindOf(record);
  // A progress of 0 counts as none and shows price and start; 35 fills the bar to 35 of 100 and
  // reads "35%".
  const { progress, price, start } = learningFacts(record);
  // A withdrawn course is drawn at half opacity but still takes the tap. The pressed style changes
  // only the background, so the row stays faded while it is held.
  return (
    <PressableCard
      style={({ pressed }) => [styles.row, isWithdrawn(record) && styles.withdrawn, pressed && styles.pressed]}
      onPress={onPress}
    >
      <CourseCover
        coverUrl={record.coverUrl}
        play={record.type === '视频' ? 44 : 0}
        isWithdrawn={isWithdrawn(record)}
        style={styles.cover}
      />
      <View style={styles.column}>
        <View style={styles.head}>
          <Text style={styles.title} numberOfLines={1}>
            {record.courseName}
          </Text>
          {kind && <KindLabel kind={kind} />}
        </View>
        <Text style={styles.fact} numberOfLines={1}>
          {lecturerText(record, '')}
        </Text>
        {progress ? (
          <View style={styles.foot}>
            <PercentProgressBar
              data={{ value: progress, total: 100 }}
              indexNum={1}
              style={styles.track}
              containStyle={styles.bar}
            />
            <Text style={styles.fact}>{`${progress}%`}</Text>
          </View>
        ) : (
          <View style={styles.foot}>
            <Text style={styles.price}>{price}</Text>
            <Text style={[styles.fact, isExpired(record) && styles.over]}>{start}</Text>
          </View>
        )}
      </View>
    </PressableCard>
  );
}

/**
 * Shared by the track and the bar within it, so that both have one height.
 */
const BAR = scaleSize(14);

/**
 * The title may shrink, so a long name is cut and the label keeps its place. The minimum height of
 * the foot holds for both forms of the last line. An expired course has its start struck through.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: scaleSize(20),
    padding: scaleSize(24),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
    backgroundColor: '#FFFFFF',
  },
  withdrawn: { opacity: 0.5 },
  pressed: { backgroundColor: '#F8F9FB' },
  cover: { width: scaleSize(224), height: scaleSize(126), borderRadius: scaleSize(8) },
  column: { flex: 1, justifyContent: 'space-between' },
  head: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12) },
  title: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  fact: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  foot: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12), minHeight: scaleSize(36) },
  track: { width: 80, height: BAR, marginLeft: 0 },
  bar: { height: BAR },
  price: {
    flex: 1,
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_PRICE_COLOR,
  },
  over: { textDecorationLine: 'line-through' },
});
