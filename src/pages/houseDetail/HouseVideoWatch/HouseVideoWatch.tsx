/*
 * Plays one film of a house over a black screen and, when there is more than one, lays a strip of
 * stills in the floating header to switch between them. The list and the starting place come from
 * the route; after that the state index alone decides which film plays and which still is
 * outlined. Pressing a still changes that index, which gives the player a new address and a new
 * key.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { SideScroller } from '@/component/shared/lists/SideScroller';
import { VideoPlayer } from '@/component/shared/media/VideoPlayer';
import { FloatingHeader } from '@/component/shared/page/FloatingHeader';
import { useWholeScreen } from '@/core/hooks/useWholeScreen';
import { scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { watermark } from '@/core/watermark';
import { NetworkPicture } from '@/device/NetworkPicture';
import type { HouseVideo } from '@/services/houseRows';

interface Params {
  houseVideoList?: HouseVideo[];
  /** The one that plays first. */
  currentIndex?: number;
  /** "new" for those of a project. */
  houseType?: string;
}

/** The films of a house: one plays, the others wait above it. */
export default function HouseVideoWatch({ params }: ScreenProps<Params>) {
  const { houseVideoList = [], currentIndex = 0 } = params;
  // The route's place is read as the initial state, so a later change of that param would not move
  // the film being played.
  const [index, setIndex] = useState(currentIndex);
  // An empty list or a place beyond its end falls back to an empty object, so the player gets an
  // empty address instead of the screen throwing.
  const { videoUrl = '', videoThumbUrl } = houseVideoList[index] ?? {};
  useWholeScreen();

  // The index is the player's key, so choosing another film mounts a new player and no position or
  // playing state is carried over from the one before.
  return (
    <View style={styles.screen}>
      <VideoPlayer key={index} url={videoUrl} thumb={videoThumbUrl} />
      <FloatingHeader>
        {houseVideoList.length > 1 && (
          <SideScroller contentContainerStyle={styles.films}>
            {houseVideoList.map((film, place) => (
              <Pressable
                key={place}
                style={[styles.film, place === index && styles.playing]}
                onPress={() => setIndex(place)}
                accessibilityRole="button"
                accessibilityLabel={`视频${place + 1}`}
                aria-selected={place === index}
              >
                <NetworkPicture uri={`${film?.videoThumbUrl ?? ''}${watermark.default.s}`} style={styles.still} />
              </Pressable>
            ))}
          </SideScroller>
        )}
      </FloatingHeader>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#000000' },
  films: { gap: scaleSize(12) },
  film: {
    width: scaleSize(120),
    height: scaleSize(90),
    borderRadius: scaleSize(8),
    borderWidth: 2,
    borderColor: 'rgba(255,255,255,0.3)',
    overflow: 'hidden',
  },
  playing: { borderColor: '#FFFFFF' },
  still: { width: '100%', height: '100%' },
});
