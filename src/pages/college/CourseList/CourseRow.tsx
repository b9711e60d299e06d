/*
 * Draws one course of a list: the cover at the left, the title and lecturer at the right, and for
 * kinds that take enrolment also the price, start, places and a button. The kind comes from the
 * caller and settles which layout is used, while the texts are derived from the course record. The
 * row holds no state, and both the card and its button report to the same callback.
 */
import Video from 'lucide-react-native/icons/video';
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { watermark } from '@/core/watermark';
import type { CourseRecord } from '@/services/collegeRecords';
import { CourseCover } from '../parts/CourseCover';
import {
  enrolTexts,
  isExpired,
  isFilm,
  isWithdrawn,
  placesText,
  priceText,
  startText,
  takesEnrolment,
  viewsText,
} from '../parts/courseTexts';

interface Props {
  /**
   * Fields may be missing from it, so the row falls back to a placeholder, a default status or no
   * text at all.
   */
  course: CourseRecord;
  /** Of all courses in the list. */
  kind?: string;
  /**
   * Runs for a tap on the card as well as on the button. The button therefore enrols nobody by
   * itself; in the course list both open the detail page.
   */
  onPress: () => void;
}

/**
 * Fills either half of the lecturer line by itself: a course with only the position 讲师 reads 暂无数据
 * | 讲师.
 */
const NOTHING = '暂无数据';

export function CourseRow({ course, kind, onPress }: Props) {
  // A record without a status counts as 1, as it does in enrolmentOf. Status 3 disables the
  // button, 2 and 4 change its colours through buttonLooks, and other values keep the primary
  // look. At 4 the button can still be pressed, since it merely opens the course.
  const { courseName, lecturerName, lecturerPosition, classNumber, enrollStatus = 1 } = course;
  // Also passed as holdsButton, so the card is told of an inner button exactly when one is
  // rendered. Keep the two conditions the same.
  const isLed = takesEnrolment(kind);
  // Empty parts are dropped before joining, so no bar is left dangling: classNumber 12 with an
  // empty placesText gives 12讲 alone. A classNumber of 0 is dropped too.
  const lectures = [classNumber && `${classNumber}讲`, placesText(course)].filter(Boolean).join(' | ');

  return (
    <PressableCard
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      onPress={onPress}
      holdsButton={isLed}
    >
      <CourseCover
        coverUrl={course.coverUrl}
        size={watermark.default.m}
        play={isFilm(course) ? 56 : 0}
        views={viewsText(course)}
        marksViews
        isWithdrawn={isWithdrawn(course)}
        style={styles.cover}
      >
        {isFilm(course) && (
          <View style={styles.media}>
            <Video size={scaleSize(20)} color="#FFFFFF" />
            <Text style={styles.mediaText}>视频</Text>
          </View>
        )}
      </CourseCover>
      <View style={styles.column}>
        <Text style={styles.title} numberOfLines={1}>
          {courseName}
        </Text>
        <Text style={styles.fact} numberOfLines={1}>
          {`${lecturerName || NOTHING} | ${lecturerPosition || NOTHING}`}
        </Text>
        {isLed && (
          <>
            <View style={styles.line}>
              {priceText(course) !== '' && <Text style={styles.price}>{priceText(course)}</Text>}
              <Text style={[styles.start, isExpired(course) && styles.expired]} numberOfLines={1}>
                {startText(course, kind)}
              </Text>
            </View>
            <View style={styles.line}>
              <Text style={styles.places} numberOfLines={1}>
                {lectures}
              </Text>
              <Button
                type="primary"
                size="small"
                text={enrolTexts[enrollStatus] ?? '立即报名'}
                disabled={enrollStatus === 3}
                onPress={onPress}
                style={[styles.button, buttonLooks[enrollStatus]?.box]}
                textStyle={[styles.buttonText, buttonLooks[enrollStatus]?.text]}
              />
            </View>
          </>
        )}
      </View>
    </PressableCard>
  );
}

/** Those that are not blue. */
const buttonLooks: Record<number, { box: object; text: object } | undefined> = {
  2: { box: { backgroundColor: '#F1F2F4' }, text: { color: TEXT_COLOR.THEME } },
  4: { box: { backgroundColor: '#FFFFFF' }, text: { color: TEXT_COLOR.T_999 } },
};

/**
 * The cover's 224 by 126 is 16:9. The column takes the width that is left, which gives its
 * single-line texts an edge to be cut at. In the lower line the places text takes the spare room
 * and so keeps the button at the right; in the upper one the start text may shrink in favour of
 * the price.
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
  pressed: { backgroundColor: '#F8F9FB' },
  cover: { width: scaleSize(224), height: scaleSize(126), borderRadius: scaleSize(8) },
  media: {
    position: 'absolute',
    top: scaleSize(8),
    left: scaleSize(8),
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(4),
    paddingHorizontal: scaleSize(8),
    paddingVertical: scaleSize(2),
    borderRadius: scaleSize(6),
    backgroundColor: 'rgba(0,0,0,0.3)',
  },
  mediaText: { fontSize: TEXT_FONTSIZE.TEXT_9_SIZE, color: '#FFFFFF' },
  column: { flex: 1, gap: scaleSize(8) },
  title: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  fact: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  line: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12) },
  price: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TEXT_PRICE_COLOR },
  places: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_11_SIZE, color: TEXT_COLOR.T_999 },
  start: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_666 },
  expired: { color: TEXT_COLOR.T_CCC },
  button: { width: scaleSize(136), height: scaleSize(54) },
  buttonText: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE },
});
