/*
 * Draws one page of the video feed, with as much as its distance from the screen calls for: a full
 * film page, only the cover, or nothing. That limits how many players exist at once. Whether the
 * film plays is decided by the parent; the page on screen reports changes back, while reports from
 * its neighbours are dropped.
 */
import Share from 'lucide-react-native/icons/forward';
import { memo } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Avatar } from '@/component/shared/contact/Avatar';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { NetworkPicture } from '@/device/NetworkPicture';
import type { ConsumerVideo } from '@/services/consumerVideoService';
import { FILM_TEXT, FilmPage } from './FilmPage';

interface Props {
  /**
   * Its texts and pictures may be missing: name and title fall back to "-", and without a cover a
   * distant page stays empty.
   */
  video: ConsumerVideo;
  /** In pages from the one on screen. */
  distance: number;
  /**
   * Must be false for pages off the screen, as it is passed to the player without regard to
   * distance.
   */
  isPlaying: boolean;
  onPlayingChange: (isPlaying: boolean) => void;
  onShare: () => void;
}

/** The neighbours have their player ready; a little further off stands the cover alone. */
const [WITH_PLAYER, WITH_COVER] = [1, 3];

/**
 * memo compares props one by one, so it spares a render only if the parent passes the same
 * handlers again; new functions each time would redraw every page.
 */
export const FeedPage = memo(function FeedPage({ video, distance, isPlaying, onPlayingChange, onShare }: Props) {
  const { url, thumb, avatar, publishName, title, videoTagsList } = video;
  // Distances 0 and 1 get a player, 2 and 3 the cover, and from 4 on nothing is drawn. The larger
  // limit is tested first, or far pages would keep their covers.
  if (distance > WITH_COVER) return null;
  if (distance > WITH_PLAYER) return thumb ? <NetworkPicture uri={thumb} isWhole style={styles.cover} /> : null;

  const isOnScreen = distance === 0;
  // Empty tags are dropped, since each would show as a bare "#"; a missing list counts as an empty
  // one, and then the row is left out.
  const tags = (videoTagsList ?? []).filter(Boolean);
  return (
    <FilmPage
      url={url}
      thumb={thumb}
      progress="bar"
      isPaused={!isPlaying}
      marksPause={isOnScreen}
      // A page that was left pauses, which is nothing to the one on screen.
      onPlayingChange={(plays) => isOnScreen && onPlayingChange(plays)}
      buttons={
        <>
          <Avatar onePhotoId={avatar ? { uri: avatar } : undefined} style={styles.avatar} />
          <Pressable style={styles.share} onPress={onShare} accessibilityRole="button">
            <Share size={scaleSize(60)} color="#FFFFFF" fill="#FFFFFF" />
            <Text style={styles.shareText}>分享</Text>
          </Pressable>
        </>
      }
    >
      <Text style={styles.creator} numberOfLines={1}>{`@${publishName || '-'}`}</Text>
      {tags.length > 0 && (
        <View style={styles.tags}>
          {tags.map((tag, place) => (
            <Text key={place} style={styles.tag}>{`#${tag}`}</Text>
          ))}
        </View>
      )}
      <Text style={styles.title} numberOfLines={4}>
        {title || '-'}
      </Text>
    </FilmPage>
  );
});

/**
 * The avatar's radius is half its side, which makes it round. Tags wrap onto further lines within
 * three quarters of the width of their column.
 */
const styles = StyleSheet.create({
  cover: { width: '100%', height: '100%' },
  avatar: {
    width: scaleSize(88),
    height: scaleSize(88),
    borderRadius: scaleSize(44),
    borderWidth: 1,
    borderColor: '#FFFFFF',
  },
  share: { alignItems: 'center', gap: scaleSize(4) },
  shareText: { ...FILM_TEXT, fontSize: TEXT_FONTSIZE.TEXT_12_SIZE },
  creator: { ...FILM_TEXT, fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT },
  tags: { maxWidth: '75%', flexDirection: 'row', flexWrap: 'wrap', columnGap: scaleSize(16), rowGap: scaleSize(8) },
  tag: { ...FILM_TEXT, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE },
  title: { ...FILM_TEXT, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, lineHeight: scaleSize(42) },
});
