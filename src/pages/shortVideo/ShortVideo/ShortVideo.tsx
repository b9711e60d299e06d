/*
 * Shows the city's feed of short videos under a floating header that leads to the search. A video
 * given in the params goes to VideoFeed as a list of one, and loadCityFeed supplies the others.
 * The search box is a single button and takes no text itself; typing happens on the
 * ShortVideoSearch screen.
 */
import Search from 'lucide-react-native/icons/search';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { FloatingHeader } from '@/component/shared/page/FloatingHeader';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { ConsumerVideo } from '@/services/consumerVideoService';
import { loadCityFeed } from '../feed/loadFeed';
import { VideoFeed } from '../feed/VideoFeed';

/** The short videos of the user's city, which never end. */
export default function ShortVideo({ params: { video } }: ScreenProps<{ video?: ConsumerVideo }>) {
  // Without a video `given` stays undefined, instead of becoming a list with an empty entry.
  return (
    <VideoFeed
      given={video && [video]}
      load={loadCityFeed}
      header={
        <FloatingHeader>
          <Pressable
            style={styles.box}
            onPress={() => NavigationService.goPage({}, 'ShortVideoSearch')}
            accessibilityRole="button"
          >
            <Search size={scaleSize(32)} color="#FFFFFF" strokeWidth={1.75} />
            <Text style={styles.hint}>搜你想看的</Text>
            <View style={styles.rule} />
            <Text style={styles.text}>搜索</Text>
          </Pressable>
        </FloatingHeader>
      }
    />
  );
}

/**
 * The radius of 34 is half the height of 68, which makes the ends of the box round; change both
 * together. The hint takes the spare width and so pushes the rule and the last word to the right
 * edge.
 */
const styles = StyleSheet.create({
  box: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(12),
    height: scaleSize(68),
    paddingHorizontal: scaleSize(24),
    borderRadius: scaleSize(34),
    backgroundColor: 'rgba(0,0,0,0.45)',
  },
  hint: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: 'rgba(255,255,255,0.85)' },
  rule: { width: 1, height: scaleSize(28), backgroundColor: 'rgba(255,255,255,0.5)' },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: '#FFFFFF' },
});
