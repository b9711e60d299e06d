/*
 * Draws a coloured banner with a heading and, partly over it, a grey card with the lecturer's
 * picture, name, position and description. It keeps no state and takes its texts straight from the
 * course record; the description is left out when empty, while the name and position lines are
 * rendered even then. The constants and styles below the component are read when it renders, by
 * which time the module has been evaluated.
 */
import { LinearGradient } from 'expo-linear-gradient';
import GraduationCap from 'lucide-react-native/icons/graduation-cap';
import { StyleSheet, Text, View } from 'react-native';
import { Avatar } from '@/component/shared/contact/Avatar';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { CourseDetailRecord } from '@/services/collegeRecords';

/** Who teaches the course. */
export const LecturerCard = ({ course }: { course: CourseDetailRecord }) => (
  <View style={styles.block}>
    <LinearGradient colors={['#5C9BF5', '#2A6BCB']} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }} style={styles.banner}>
      <Text style={styles.heading}>课程讲师</Text>
      <GraduationCap size={scaleSize(140)} color="rgba(255,255,255,0.25)" strokeWidth={1.25} style={styles.cap} />
    </LinearGradient>
    <View style={styles.card}>
      <View style={styles.person}>
        <Avatar style={styles.avatar} />
        <View style={styles.names}>
          <Text style={styles.name} numberOfLines={1}>
            {course.lecturerName}
          </Text>
          <Text style={styles.position} numberOfLines={1}>
            {course.lecturerPosition}
          </Text>
        </View>
      </View>
      {Boolean(course.lecturerDescription) && <Text style={styles.description}>{course.lecturerDescription}</Text>}
    </View>
  </View>
);

/**
 * How far the card is pulled up over the banner by its negative margin. Of the banner's 120 units
 * 96 stay uncovered. Keep this above the corner radius of 16, or the banner's rounded lower
 * corners show beside the card.
 */
const OVERLAP = scaleSize(24);
/**
 * Width and height share this value and the radius is half of it, 42 for 84, which makes the
 * picture a circle.
 */
const AVATAR = scaleSize(84);

/**
 * The cap is taller than the banner: 140 units starting at -12 reach down to 128 of 120, so
 * overflow hidden on the banner is what trims it at both edges.
 */
const styles = StyleSheet.create({
  block: { paddingHorizontal: scaleSize(24), paddingTop: scaleSize(24), backgroundColor: '#FFFFFF' },
  banner: {
    height: scaleSize(120),
    paddingHorizontal: scaleSize(28),
    paddingTop: scaleSize(24),
    borderRadius: scaleSize(16),
    overflow: 'hidden',
  },
  heading: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: '#FFFFFF' },
  cap: { position: 'absolute', right: scaleSize(24), top: -scaleSize(12) },
  card: {
    gap: scaleSize(20),
    marginTop: -OVERLAP,
    padding: scaleSize(24),
    borderRadius: scaleSize(16),
    backgroundColor: '#F5F6F8',
  },
  person: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(20) },
  avatar: { width: AVATAR, height: AVATAR, borderRadius: AVATAR / 2 },
  names: { flex: 1, gap: scaleSize(6) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  position: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  description: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, lineHeight: scaleSize(42), color: TEXT_COLOR.T_666 },
});
