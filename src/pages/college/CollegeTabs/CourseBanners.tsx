/*
 * Turns loaded banners into pages of a looping carousel as wide as the window, each of which opens
 * its course. Until there is data or a failure, an empty area of the final height is drawn, so
 * what lies below does not move when the banners come. An empty list, or a failure with nothing
 * loaded, takes the area away.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Carousel } from '@/component/shared/photos/Carousel';
import { RemoteImageBackground } from '@/component/shared/photos/RemoteImageBackground';
import type { Load } from '@/core/hooks/useLoad';
import { scaleSize, windowSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { FONT_WEIGHT, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { watermark } from '@/core/watermark';
import type { CourseBanner } from '@/services/collegeRecords';

/** What the college would like to be looked at, in the user's city. */
export function CourseBanners({ load: { data: banners, status } }: { load: Load<CourseBanner[]> }) {
  const { width } = windowSize();
  // Pictures keep the ratio 750 to 280: a window 375 wide gives a height of 140.
  const height = (width * 280) / 750;
  // Banners that are there decide alone; the status counts only while there are none.
  if (banners ? !banners.length : status === 'failed') return null;

  // A banner without imgUrl passes that empty value on, rather than the watermark suffix by
  // itself.
  return (
    <View style={[styles.area, { height: height + 2 * GAP }]}>
      {banners && (
        <Carousel
          loop
          interval={5000}
          showsDots
          width={width}
          height={height}
          pages={banners.map(({ imgUrl, courseId }) => (
            <Pressable
              key={courseId}
              style={styles.page}
              onPress={() => NavigationService.goPage({ id: courseId }, 'CourseDetail')}
              accessibilityRole="button"
              accessibilityLabel="推荐课程"
            >
              <RemoteImageBackground
                url={imgUrl && imgUrl + watermark.default.m}
                drawn={<Missing />}
                imageStyle={styles.picture}
              />
            </Pressable>
          ))}
        />
      )}
    </View>
  );
}

/**
 * Fills its parent through absoluteFill, so it needs no size from the caller.
 */
const Missing = () => (
  <LinearGradient colors={['#5C9BF5', '#1D5BBD']} style={[StyleSheet.absoluteFill, styles.missing]}>
    <Text style={styles.name}>Pelqo学院</Text>
  </LinearGradient>
);

/**
 * Counted twice in the height of the area, because the padding lies within a fixed height and
 * would otherwise be taken from the carousel.
 */
const GAP = scaleSize(16);

const styles = StyleSheet.create({
  area: { paddingVertical: GAP, backgroundColor: '#FFFFFF' },
  page: { flex: 1, paddingHorizontal: scaleSize(24) },
  picture: { flex: 1, borderRadius: scaleSize(16), backgroundColor: '#EAF2FD' },
  missing: { justifyContent: 'center', paddingHorizontal: scaleSize(40) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_24_SIZE, fontWeight: FONT_WEIGHT, color: '#FFFFFF' },
});
