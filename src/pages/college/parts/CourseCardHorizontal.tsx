/*
 * Lays out one course as a cover on the left and a column of facts on the right. It holds no state
 * and takes no touches: the texts come from the helpers in courseTexts, and the conditions here
 * decide which of them appear. Two questions steer the layout: whether the card is a search
 * result, and whether the course's kind takes enrolment.
 */
import { StyleSheet, Text, View } from 'react-native';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { watermark } from '@/core/watermark';
import type { CourseRecord } from '@/services/collegeRecords';
import { CourseCover } from './CourseCover';
import {
  cardStartText,
  isExpired,
  isFilm,
  isOver,
  lecturerText,
  placesText,
  priceText,
  takesEnrolment,
  viewsText,
} from './courseTexts';
import { KindLabel } from './KindLabel';

interface Props {
  item: CourseRecord;
  /** Among what was searched for the kind of a course matters, not whether it can be joined. */
  pageType?: '' | 'search';
}

/** A course in a row of its own; what lists it takes the tap. */
export function CourseCardHorizontal({ item, pageType = '' }: Props) {
  // `courseCategoryName` may be absent. takesEnrolment then still answers true, so a course
  // without a kind shows its class count, places and price like an open class.
  const { courseName, courseCategoryName: kind, enrollStatus, enrollStatusDesc } = item;
  // A search result gets the kind label beside its title and loses the enrolment state at the
  // foot; elsewhere it is the other way round.
  const isFound = pageType === 'search';
  // False for 课程 and 每日一课, which drops the places line and the price. The start text has one
  // exception: with `enrollStatus` 4 even those kinds show 时间已过期, while a led course that has
  // expired loses its price.
  const isLed = takesEnrolment(kind);
  return (
    <View style={styles.card}>
      <CourseCover
        coverUrl={item.coverUrl}
        size={watermark.default.s}
        play={isFilm(item) ? 48 : 0}
        views={viewsText(item)}
        style={styles.cover}
      />
      <View style={styles.column}>
        <View style={styles.line}>
          <Text style={styles.title} numberOfLines={1}>
            {courseName}
          </Text>
          {isFound && kind && <KindLabel kind={kind} />}
        </View>
        <Text style={styles.fact} numberOfLines={1}>
          {lecturerText(item)}
        </Text>
        {isLed && (
          <Text style={styles.fact} numberOfLines={1}>
            {`${item.classNumber ?? 0}讲  |  ${placesText(item)}`}
          </Text>
        )}
        <View style={styles.foot}>
          {isLed && !isExpired(item) && priceText(item) !== '' && <Text style={styles.price}>{priceText(item)}</Text>}
          <Text style={styles.start} numberOfLines={1}>
            {isLed || isExpired(item) ? cardStartText(item, kind) : ''}
          </Text>
          {!isFound && (
            <Text style={[styles.state, enrollStatus === 2 && styles.enrolled, isOver(item) && styles.over]}>
              {enrollStatusDesc}
            </Text>
          )}
        </View>
      </View>
    </View>
  );
}

/**
 * `start` has flex 1 and is drawn even when its text is empty, because it pushes the state to the
 * right edge. `foot` keeps a minimum height, so a card without a price or state does not become
 * lower than the others.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: scaleSize(20),
    paddingVertical: scaleSize(24),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  cover: { width: scaleSize(224), height: scaleSize(126), borderRadius: scaleSize(8) },
  column: { flex: 1, gap: scaleSize(8) },
  line: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12) },
  title: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  fact: { fontSize: TEXT_FONTSIZE.TEXT_11_SIZE, color: TEXT_COLOR.T_999 },
  foot: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12), minHeight: scaleSize(46) },
  price: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TEXT_PRICE_COLOR },
  start: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_11_SIZE, color: TEXT_COLOR.T_666 },
  state: {
    width: scaleSize(120),
    lineHeight: scaleSize(44),
    textAlign: 'center',
    borderRadius: scaleSize(8),
    borderWidth: pixelRatio(1),
    borderColor: TEXT_COLOR.THEME,
    overflow: 'hidden',
    fontSize: TEXT_FONTSIZE.TEXT_11_SIZE,
    color: TEXT_COLOR.THEME,
  },
  enrolled: { borderColor: '#F1F2F4', backgroundColor: '#F1F2F4' },
  over: { opacity: 0.5 },
});
