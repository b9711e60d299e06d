/*
 * Draws one course as a card: a cover with the kind of medium in its corner, then the name and the
 * lecturer. The width comes from the window, the height of the cover from that width, and the name
 * has a fixed height, so that two cards side by side line up.
 */
import { StyleSheet, Text, View } from 'react-native';
import { pixelRatio, scaleSize, windowSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { watermark } from '@/core/watermark';
import type { CourseRecord } from '@/services/collegeRecords';
import { CourseCover } from '../parts/CourseCover';
import { isFilm, lecturerText, viewsText } from '../parts/courseTexts';

/** A course, two of which stand side by side; what lists it takes the tap. */
export function CourseCardVertical({ item }: { item: CourseRecord }) {
  // CourseSection takes 2 × 24 at its sides and 16 between two cards, 64 of the 70 units set aside
  // here. Were the cards wider than what is left, the second would wrap to a new line.
  const width = (windowSize().width - scaleSize(70)) / 2;
  // A cover 343 wide is 193 high. Boolean turns an empty media text into false, which React skips.
  return (
    <View style={[styles.card, { width }]}>
      <CourseCover
        coverUrl={item.coverUrl}
        size={watermark.default.s}
        play={isFilm(item) ? 56 : 0}
        views={viewsText(item)}
        style={{ width: '100%', height: (width * 193) / 343 }}
      >
        {Boolean(item.courseMediaTypeDesc) && <Text style={styles.media}>{item.courseMediaTypeDesc}</Text>}
      </CourseCover>
      <View style={styles.texts}>
        <Text style={styles.title} numberOfLines={2}>
          {item.courseName}
        </Text>
        <Text style={styles.lecturer} numberOfLines={1}>
          {lecturerText(item)}
        </Text>
      </View>
    </View>
  );
}

/**
 * The title's height of 84 is two lines of 42, so a name of one line leaves the lecturer at the
 * same level as a name of two.
 */
const styles = StyleSheet.create({
  card: {
    borderWidth: pixelRatio(1),
    borderColor: '#E4E6EA',
    borderRadius: scaleSize(16),
    overflow: 'hidden',
    backgroundColor: '#FFFFFF',
  },
  media: {
    position: 'absolute',
    top: scaleSize(12),
    left: scaleSize(12),
    paddingHorizontal: scaleSize(10),
    paddingVertical: scaleSize(3),
    borderRadius: scaleSize(8),
    overflow: 'hidden',
    fontSize: TEXT_FONTSIZE.TEXT_10_SIZE,
    color: '#FFFFFF',
    backgroundColor: 'rgba(0,0,0,0.2)',
  },
  texts: {
    gap: scaleSize(8),
    paddingHorizontal: scaleSize(16),
    paddingTop: scaleSize(14),
    paddingBottom: scaleSize(18),
  },
  title: {
    height: scaleSize(84),
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    lineHeight: scaleSize(42),
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TITLE,
  },
  lecturer: { fontSize: TEXT_FONTSIZE.TEXT_11_SIZE, color: TEXT_COLOR.T_999 },
});
