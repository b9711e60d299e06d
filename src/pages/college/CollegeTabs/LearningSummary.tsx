/*
 * Draws the head of the learning tab on a gradient: a way back, the user's photo, name and place,
 * and three figures. MyLearningTab passes an empty object until its load has data, so the fields
 * may be missing; the texts and figures then show fallbacks, and the layout stands before the
 * answer comes.
 */
import { LinearGradient } from 'expo-linear-gradient';
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IconButton } from '@/component/PQComponent/IconButton';
import { Avatar } from '@/component/shared/contact/Avatar';
import { FigureRow } from '@/component/shared/figures/FigureRow';
import { useScreen } from '@/core/hooks/useScreen';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { CourseUserSummary } from '@/services/collegeRecords';

/** Who learns, and how much he has learned so far. */
export function LearningSummary({ summary }: { summary: CourseUserSummary }) {
  const { closeScreen } = useScreen();
  // The gradient runs up behind the status bar, and this inset becomes its top padding, so the
  // button starts below the bar.
  const { top } = useSafeAreaInsets();
  // A store "A" with a group "B" reads "A-B"; if one of them is missing or empty, the other stands
  // without a dash.
  const { onePhotoUrl, userName, storeName, groupName, learnDurationSum, courseEnrollCount, favoritesCount } = summary;
  // The blank keeps the line's height until the name of the store is there.
  const place = [storeName, groupName].filter(Boolean).join('-') || ' ';
  // Zero is treated in two ways: a duration of 0 shows "--" like a missing one, while the two
  // counts show 0 and fall back to "--" only on null or undefined.
  return (
    <LinearGradient colors={['#3D86E8', '#8DB9F5', '#FFFFFF']} style={{ paddingTop: top }}>
      <IconButton icon={ChevronLeft} label="返回" size={48} color="#FFFFFF" style={styles.back} onPress={closeScreen} />
      <View style={styles.person}>
        <Avatar onePhotoId={onePhotoUrl} style={styles.photo} />
        <View style={styles.texts}>
          <Text style={styles.name} numberOfLines={1}>
            {userName || '--'}
          </Text>
          <Text style={styles.place} numberOfLines={1}>
            {place}
          </Text>
        </View>
      </View>
      <FigureRow
        isParted
        style={styles.figures}
        figures={[
          { name: '总学习时长', value: learnDurationSum ? `${learnDurationSum}h` : '--' },
          { name: '已报名', value: courseEnrollCount ?? '--' },
          { name: '已收藏', value: favoritesCount ?? '--' },
        ]}
      />
    </LinearGradient>
  );
}

/**
 * The radius is half of this, which makes the square photo a circle: 104 units with a radius of
 * 52.
 */
const PHOTO = scaleSize(104);

/**
 * The button aligns itself to the start, so it does not stretch across the column. The texts take
 * the width beside the photo, where a long name is cut to one line.
 */
const styles = StyleSheet.create({
  back: { alignSelf: 'flex-start', marginLeft: scaleSize(20), marginVertical: scaleSize(20) },
  person: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(24), paddingHorizontal: scaleSize(32) },
  photo: { width: PHOTO, height: PHOTO, borderRadius: PHOTO / 2, borderWidth: 2, borderColor: '#FFFFFF' },
  texts: { flex: 1, gap: scaleSize(8) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_20_SIZE, fontWeight: FONT_WEIGHT, color: '#FFFFFF' },
  place: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: '#FFFFFF' },
  figures: {
    marginHorizontal: scaleSize(24),
    marginTop: scaleSize(28),
    marginBottom: scaleSize(12),
    borderRadius: scaleSize(16),
    backgroundColor: '#FFFFFF',
    boxShadow: '0 2px 12px rgba(51,125,224,0.12)',
  },
});
