/*
 * Shows up to four video stills as an overlapping pile with the number of videos beside it. The
 * whole strip is one button, which opens the player with the full list at the first video.
 */
import Play from 'lucide-react-native/icons/play';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { scaleSize, setSpText } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { TEXT_COLOR } from '@/core/ThemeTokens';
import { watermark } from '@/core/watermark';
import type { HouseVideo } from '@/services/houseRows';
import { HousePicture } from './HousePicture';

/**
 * Limits the stills alone; the count and the player use the whole list.
 */
const SHOWN = 4;
/**
 * Each still starts this far to the right of the one before: 0, 12, 24 and 36.
 */
const SHIFT = 12;

/** The stills of a house's videos, one peeping out behind the other. */
export function VideoStrip({ houseVideoList }: { houseVideoList: HouseVideo[] }) {
  const stills = houseVideoList.slice(0, SHOWN);
  const watch = () => NavigationService.goPage({ houseVideoList, currentIndex: 0 }, 'HouseVideoWatch');
  // The stacking order falls from 4 to 1, so the first still lies on top and carries the play
  // sign. The count begins 16 units after the pile: four stills end at 36 + 56 = 92 and the text
  // starts at 60 + 48 = 108.
  return (
    <Pressable style={styles.strip} onPress={watch} accessibilityRole="button">
      {stills.map((video, position) => (
        <View key={position} style={[styles.still, { left: scaleSize(SHIFT * position), zIndex: SHOWN - position }]}>
          {/* the list may have gaps */}
          <HousePicture
            uri={video?.videoThumbUrl ? video.videoThumbUrl + watermark.default.s : ''}
            style={styles.picture}
          />
          {position === 0 && (
            <View style={styles.play}>
              <Play size={scaleSize(20)} color="#FFFFFF" fill="#FFFFFF" />
            </View>
          )}
        </View>
      ))}
      <Text style={[styles.count, { left: scaleSize(60 + SHIFT * stills.length) }]}>{houseVideoList.length}个视频</Text>
    </Pressable>
  );
}

/**
 * Stills and count are positioned absolutely and add nothing to the strip's size, which is why its
 * height is fixed to that of a still.
 */
const styles = StyleSheet.create({
  strip: { height: scaleSize(56), justifyContent: 'center' },
  still: {
    position: 'absolute',
    top: 0,
    width: scaleSize(56),
    height: scaleSize(56),
    borderRadius: scaleSize(8),
    borderWidth: 1,
    borderColor: '#FFFFFF',
    overflow: 'hidden',
  },
  picture: { width: '100%', height: '100%' },
  play: {
    ...StyleSheet.absoluteFillObject,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.25)',
  },
  count: { position: 'absolute', fontSize: setSpText(22), color: TEXT_COLOR.T_666 },
});
