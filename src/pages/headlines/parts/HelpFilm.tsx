/*
 * Draws a tappable tile: a cover with a play sign in its middle and the title beneath. The caller
 * sets the height of the cover and the number of title lines, so tiles of different sizes share
 * this code. A tap either goes to the player or shows a toast, depending on whether there is a
 * film address.
 */
import Clapperboard from 'lucide-react-native/icons/clapperboard';
import Play from 'lucide-react-native/icons/play';
import { Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Toast } from '@/component/PQComponent';
import { config } from '@/core/config';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { NetworkPicture } from '@/device/NetworkPicture';

interface Props {
  title: string;
  contentId: string;
  videoUrl?: string;
  /**
   * IMAGE_SMALL is joined to its end, so pass the bare address. Without one a clapperboard is
   * drawn on the pale blue ground.
   */
  videoCover?: string;
  /** Of the cover, in design units. */
  height: number;
  /** Of the title. */
  lines: number;
  style?: StyleProp<ViewStyle>;
}

/** A film of the help; a tap plays it. */
export function HelpFilm({ title, contentId, videoUrl, videoCover, height, lines, style }: Props) {
  // An undefined and an empty address both end in the toast, so the tile can be tapped even
  // without a film.
  const watch = () =>
    videoUrl ? NavigationService.goPage({ videoUrl, contentId }, 'HelpVideoPlay') : Toast.show('暂无可播放视频');
  return (
    <Pressable style={style} onPress={watch} accessibilityRole="button" accessibilityLabel={title}>
      <View style={[styles.cover, { height: scaleSize(height) }]}>
        {videoCover ? (
          <NetworkPicture uri={videoCover + config.IMAGE_SMALL} style={StyleSheet.absoluteFill} />
        ) : (
          <Clapperboard size={scaleSize(140)} color="#BFD6F5" strokeWidth={1} />
        )}
        <View style={styles.play}>
          <Play size={scaleSize(32)} color="#FFFFFF" fill="#FFFFFF" />
        </View>
      </View>
      <Text style={styles.title} numberOfLines={lines}>
        {title}
      </Text>
    </Pressable>
  );
}

/**
 * The play sign is absolute without offsets, so the centring of the cover places it; a radius of
 * 36 on a side of 72 makes it a circle. The cover's hidden overflow cuts the picture to the
 * rounded corners.
 */
const styles = StyleSheet.create({
  cover: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: pixelRatio(1),
    borderRadius: scaleSize(12),
    borderColor: LINE_COLOR.LINE_EEEEEE,
    overflow: 'hidden',
    backgroundColor: '#EAF2FD',
  },
  play: {
    position: 'absolute',
    width: scaleSize(72),
    height: scaleSize(72),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scaleSize(36),
    backgroundColor: 'rgba(0,0,0,0.45)',
  },
  title: {
    marginTop: scaleSize(12),
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    lineHeight: scaleSize(40),
    color: TEXT_COLOR.TITLE,
  },
});
