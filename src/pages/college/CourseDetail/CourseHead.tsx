/*
 * Shows the cover of a course with its title and facts beneath. The name of the kind divides the
 * facts: a course that takes enrolment shows price, time and places, any other a suggested
 * learning time. The views are shown for both. The wording comes largely from the shared text
 * helpers, so this code mainly decides which of the texts appear.
 */
import Clock from 'lucide-react-native/icons/clock';
import Eye from 'lucide-react-native/icons/eye';
import { StyleSheet, Text, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { CourseDetailRecord } from '@/services/collegeRecords';
import { isFilm, placesText, priceText, startText, takesEnrolment, viewsText } from '../parts/courseTexts';
import { KindLabel } from '../parts/KindLabel';
import { PlayCover } from '../parts/PlayCover';

/** What a course is, when it begins and who comes. */
export function CourseHead({ course, id }: { course: CourseDetailRecord; id: string }) {
  const { courseCategoryName: kind, courseDuration, classNumber, courseStartTime } = course;
  const isLed = takesEnrolment(kind);
  // Needs both a start and a number of lectures: 12 gives " | 12讲", while a missing start or a
  // count of 0 gives nothing.
  const lectures = courseStartTime && classNumber ? ` | ${classNumber}讲` : '';

  // The cover receives the address of the film only if the course counts as one, even where
  // courseVideo is filled. An empty price is left out, and the line then begins with the eye. A
  // missing duration reads as 0 minutes. The lectures sit inside the text of the time, so they
  // flow on in its line and take over its size.
  return (
    <View style={styles.card}>
      <PlayCover course={course} courseId={id} videoUrl={isFilm(course) ? course.courseVideo : undefined} />
      <View style={styles.texts}>
        <View style={styles.head}>
          {kind && <KindLabel kind={kind} />}
          <Text style={styles.title} accessibilityRole="header">
            {course.courseName}
          </Text>
        </View>
        <View style={styles.line}>
          {isLed ? (
            priceText(course) !== '' && <Text style={styles.price}>{priceText(course)}</Text>
          ) : (
            <>
              <Clock size={scaleSize(26)} color={TEXT_COLOR.T_999} />
              <Text style={[styles.fact, styles.duration]}>{`建议学习时长：${courseDuration ?? 0}分钟`}</Text>
            </>
          )}
          <Eye size={scaleSize(26)} color={TEXT_COLOR.T_999} />
          <Text style={styles.fact}>{viewsText(course)}</Text>
        </View>
        {isLed && (
          <>
            <Text style={styles.fact}>
              {`时间：${startText(course, kind, true)}`}
              <Text style={styles.faint}>{lectures}</Text>
            </Text>
            <Text style={styles.fact}>{`报名：${placesText(course)}`}</Text>
          </>
        )}
      </View>
    </View>
  );
}

/**
 * The label and the title are aligned at the top, so the label stays beside the first line of a
 * long title. The negative margin lifts that line, whose height of 50 would otherwise set it
 * lower.
 */
const styles = StyleSheet.create({
  card: { backgroundColor: '#FFFFFF' },
  texts: { gap: scaleSize(16), paddingHorizontal: scaleSize(24), paddingVertical: scaleSize(28) },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: scaleSize(12) },
  title: {
    flex: 1,
    marginTop: -scaleSize(8),
    fontSize: TEXT_FONTSIZE.TEXT_18_SIZE,
    lineHeight: scaleSize(50),
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TITLE,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(8) },
  price: {
    marginRight: scaleSize(16),
    fontSize: TEXT_FONTSIZE.TEXT_18_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_PRICE_COLOR,
  },
  duration: { marginRight: scaleSize(16) },
  fact: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_666 },
  faint: { color: TEXT_COLOR.T_999 },
});
