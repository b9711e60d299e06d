/*
 * Draws a course picture and stacks optional layers on it: the view count on a darkened strip, a
 * play mark, a veil for withdrawn courses and finally the caller's children. Later layers lie over
 * earlier ones, so the veil also dims the play mark and the children stay on top of everything.
 * The component holds no state and handles no taps; the caller decides which layers appear through
 * the props.
 */
import { LinearGradient } from 'expo-linear-gradient';
import Eye from 'lucide-react-native/icons/eye';
import GraduationCap from 'lucide-react-native/icons/graduation-cap';
import Play from 'lucide-react-native/icons/play';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { RemoteImageBackground } from '@/component/shared/photos/RemoteImageBackground';
import { scaleSize } from '@/core/metrics';
import { TEXT_FONTSIZE } from '@/core/ThemeTokens';

interface Props {
  /**
   * `size` is joined to the end of this address as plain text, so it has to be a suffix that fits
   * there. Without an address nothing is joined, and a size alone never becomes a URL.
   */
  coverUrl?: string;
  /** Asks the image host for a size. */
  size?: string;
  /** Of the mark that the course is a film, in design units; without one there is none. */
  play?: number;
  /** How often it was opened, on the darkened foot of the picture. */
  views?: string;
  /** Draws an eye before them. */
  marksViews?: boolean;
  /**
   * Covers the whole picture with a pale veil and the words 已下架. It does not remove the play mark,
   * so a caller that wants none must also pass 0 for `play`, as PlayCover does.
   */
  isWithdrawn?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Lies on the picture. */
  children?: ReactNode;
}

/** The picture of a course with what it says about it. */
export const CourseCover = ({
  coverUrl,
  size = '',
  play = 0,
  views,
  marksViews,
  isWithdrawn,
  style,
  children,
}: Props) => (
  <RemoteImageBackground url={coverUrl && coverUrl + size} drawn={<Missing />} imageStyle={style}>
    {views && (
      <LinearGradient colors={['rgba(0,0,0,0)', 'rgba(0,0,0,0.3)']} style={styles.foot}>
        {marksViews && <Eye size={scaleSize(22)} color="#FFFFFF" />}
        <Text style={styles.views}>{views}</Text>
      </LinearGradient>
    )}
    {play > 0 && (
      <View style={styles.middle}>
        <View style={[styles.play, { width: scaleSize(play), height: scaleSize(play) }]}>
          <Play size={scaleSize(play * 0.46)} color="#FFFFFF" fill="#FFFFFF" />
        </View>
      </View>
    )}
    {isWithdrawn && (
      <View style={[styles.middle, styles.veil]}>
        <Text style={styles.withdrawn}>已下架</Text>
      </View>
    )}
    {children}
  </RemoteImageBackground>
);

/**
 * Given to RemoteImageBackground as `drawn`. It fills its parent through `middle`, so it needs no
 * size of its own.
 */
const Missing = () => (
  <View style={[styles.middle, styles.missing]}>
    <GraduationCap size={scaleSize(64)} color="#FFFFFF" strokeWidth={1.5} />
  </View>
);

const styles = StyleSheet.create({
  foot: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: '30%',
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
    gap: scaleSize(6),
    paddingHorizontal: scaleSize(12),
    paddingBottom: scaleSize(6),
  },
  views: { fontSize: TEXT_FONTSIZE.TEXT_10_SIZE, color: '#FFFFFF' },
  middle: { ...StyleSheet.absoluteFillObject, alignItems: 'center', justifyContent: 'center' },
  play: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
    borderWidth: 1,
    borderColor: 'rgba(255,255,255,0.8)',
    backgroundColor: 'rgba(0,0,0,0.35)',
  },
  veil: { backgroundColor: 'rgba(255,255,255,0.6)' },
  withdrawn: {
    paddingHorizontal: scaleSize(20),
    paddingVertical: scaleSize(6),
    borderRadius: scaleSize(24),
    overflow: 'hidden',
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    color: '#FFFFFF',
    backgroundColor: 'rgba(0,0,0,0.6)',
  },
  missing: { backgroundColor: '#9DB9DF' },
});
