/*
 * Draws a cover in layers: the picture or a drawn icon, then the children, then a darkened foot
 * with the length and a play mark. Later layers lie over earlier ones, so the foot also covers
 * children that reach down to it.
 */
import { LinearGradient } from 'expo-linear-gradient';
import CirclePlay from 'lucide-react-native/icons/circle-play';
import Clapperboard from 'lucide-react-native/icons/clapperboard';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { returnTime } from '@/component/shared/media/returnTime';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { NetworkPicture } from '@/device/NetworkPicture';

/**
 * The foot appears as soon as duration or playMark is given. A duration of 0 counts as given and
 * is shown.
 */
interface Props {
  /** Address of the cover; a drawn one stands in. */
  thumb?: string;
  /** In seconds; without it no length is shown. */
  duration?: number;
  /**
   * Has to give the cover its height: the picture and the foot are positioned absolutely and take
   * no room. Corners set here also clip the picture, because the cover hides its overflow.
   */
  style?: StyleProp<ViewStyle>;
  /** On which side a mark says that it can be played. */
  playMark?: 'left' | 'right';
  /** Over the picture. */
  children?: ReactNode;
}

/** The picture of a video with its length. */
export const VideoCover = ({ thumb, duration, style, playMark, children }: Props) => (
  <View style={[styles.cover, style]}>
    {thumb ? (
      <NetworkPicture uri={thumb} style={StyleSheet.absoluteFill} />
    ) : (
      <Clapperboard size={scaleSize(72)} color={BACKGROUND_COLOR.BACKGROUND_GRAY_III_COLOR} strokeWidth={1.5} />
    )}
    {children}
    {(duration !== undefined || playMark) && (
      <LinearGradient
        colors={['rgba(0,0,0,0)', 'rgba(0,0,0,0.55)']}
        style={[styles.foot, playMark && styles.spread, playMark === 'left' && styles.markFirst]}
      >
        <Text style={styles.duration}>{duration === undefined ? '' : returnTime(duration)}</Text>
        {playMark && <CirclePlay size={scaleSize(40)} color="#FFFFFF" strokeWidth={1.75} />}
      </LinearGradient>
    )}
  </View>
);

/**
 * With a mark, spread sets length and mark at opposite ends, length on the left; markFirst
 * reverses the row and brings the mark to the left. The length's Text is rendered even without a
 * duration, since a lone mark would move to the other end.
 */
const styles = StyleSheet.create({
  cover: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_GRAY_I_COLOR,
  },
  foot: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingTop: scaleSize(32),
    paddingBottom: scaleSize(10),
    paddingHorizontal: scaleSize(12),
  },
  spread: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  markFirst: { flexDirection: 'row-reverse' },
  duration: { fontSize: TEXT_FONTSIZE.TEXT_11_SIZE, color: '#FFFFFF' },
});
