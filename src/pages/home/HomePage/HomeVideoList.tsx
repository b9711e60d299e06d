/*
 * Lays out the home page's videos as cards in two columns, with a link to more below them. A card
 * opens ShortVideo with its own video as parameter, the link opens the same page without one. The
 * theme is reduced to one flag that enlarges text and avatars and allows titles a third line. Card
 * and cover sizes are worked out from the screen width when the module loads, and the row height
 * exported from them lets the page reserve room before the videos arrive.
 */
import { LinearGradient } from 'expo-linear-gradient';
import CirclePlay from 'lucide-react-native/icons/circle-play';
import Play from 'lucide-react-native/icons/play';
import Video from 'lucide-react-native/icons/video';
import { memo } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Divider } from '@/component/PQComponent/Divider';
import { Picture } from '@/component/PQComponent/Picture';
import { Avatar } from '@/component/shared/contact/Avatar';
import { BURIED_API } from '@/core/BURIED_API';
import { deviceWidth, scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { getLookNumber } from '@/core/utils/money';
import { NetworkPicture } from '@/device/NetworkPicture';
import type { HomeVideo } from '@/services/homeService';

interface Props {
  pqVideoList?: HomeVideo[];
  appTheme: string;
}

/**
 * The default covers undefined but not null. An empty list would still show the divider and the
 * link; it is HomePage that leaves the whole section out when there are no videos.
 */
export const HomeVideoList = memo(function HomeVideoList({ pqVideoList = [], appTheme }: Props) {
  const isCare = appTheme === 'elderly';
  return (
    <View style={styles.section}>
      <View style={styles.cards}>
        {pqVideoList.map((video) => (
          <VideoCard key={video.id} video={video} isCare={isCare} />
        ))}
      </View>
      <Divider />
      <Pressable
        style={({ pressed }) => [styles.more, pressed && styles.pressed]}
        accessibilityRole="button"
        onPress={() => NavigationService.goPage({}, 'ShortVideo', BURIED_API.HOME_MORE_VIDEO)}
      >
        <Text style={[styles.moreText, isCare && styles.largeMore]}>点这里查看更多视频</Text>
      </Pressable>
    </View>
  );
});

/**
 * The cover is stacked in the order of its children: picture or icon, then a shade, then the play
 * symbols. The shade starts 70% of the way down, so the white play count stays readable on a
 * bright picture while the rest keeps its colours.
 */
function VideoCard({ video, isCare }: { video: HomeVideo; isCare: boolean }) {
  // Each text has a fallback, so a sparse record still fills its card. A playNumber of 0 is
  // treated like a missing one and shows '-'. An empty title shows '-' too, but is announced as a
  // video, because a dash says nothing when read aloud.
  const { thumb, playNumber, title, avatar, publishName } = video;
  return (
    <Pressable
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
      accessibilityRole="button"
      accessibilityLabel={title || '视频'}
      onPress={() => NavigationService.goPage({ video }, 'ShortVideo')}
    >
      <View style={styles.cover}>
        {thumb ? (
          <NetworkPicture uri={thumb} style={StyleSheet.absoluteFill} />
        ) : (
          <Picture source={Video} style={styles.noCover} color="#FFFFFF" />
        )}
        <LinearGradient
          colors={['rgba(0,0,0,0)', 'rgba(0,0,0,0.6)']}
          locations={[0.7, 1]}
          style={StyleSheet.absoluteFill}
        />
        <Picture source={CirclePlay} style={styles.play} color="#FFFFFF" />
        <View style={styles.plays}>
          <Picture source={Play} style={styles.playIcon} color="#FFFFFF" />
          <Text style={[styles.playNumber, isCare && styles.largeSmall]}>
            {playNumber ? getLookNumber(playNumber) : '-'}
          </Text>
        </View>
      </View>
      <Text style={[styles.title, isCare && styles.largeTitle]} numberOfLines={isCare ? 3 : 2}>
        {title || '-'}
      </Text>
      <View style={styles.publisher}>
        <Avatar onePhotoId={avatar ? { uri: avatar } : undefined} style={isCare ? styles.largeAvatar : styles.avatar} />
        <Text style={[styles.publishName, isCare && styles.largePublishName]} numberOfLines={1}>
          {publishName || '-'}
        </Text>
      </View>
    </Pressable>
  );
}

/**
 * The 64 taken off are the section's padding, 24 on either side, and a gap of 16 between the
 * columns. With a width of 375 and scaleSize(64) at 32, a card is 171.5 wide. No column gap is set
 * in the styles: space-between leaves it, so this sum and the section padding must change
 * together. A last card without a partner stays on the left.
 */
const CARD = (deviceWidth - scaleSize(64)) / 2;
/**
 * The divisor is width over height, so the cover is taller than wide: 171.5 gives about 228.5. The
 * 184 added for a row below is made up of the normal sizes: 16 and 80 for the title, 72 for the
 * publisher (an avatar of 40 with 16 above and below) and the row gap of 16. Changing one of these
 * styles means changing that sum.
 */
const COVER = CARD / 0.75054704595186;
/** A card with title and publisher, and the gap below it. */
export const VIDEO_ROW = COVER + scaleSize(184);

/**
 * Title heights are whole lines: 2 of 40 make 80, and in care mode 3 of 52 make 156, matching
 * numberOfLines in the card. Being fixed, they keep the publishers of neighbouring cards level
 * even when one title is short. The publisher's maxWidth is counted in font sizes, roughly six
 * full-width characters, or seven in care mode.
 */
const styles = StyleSheet.create({
  section: { paddingHorizontal: scaleSize(24) },
  cards: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: scaleSize(16),
    marginBottom: scaleSize(24),
  },
  card: { width: CARD, borderRadius: scaleSize(16), backgroundColor: '#FFFFFF', overflow: 'hidden' },
  pressed: { opacity: 0.8 },
  cover: { height: COVER, backgroundColor: '#D4D7DD' },
  noCover: { width: scaleSize(96), height: scaleSize(96), margin: 'auto' },
  play: {
    position: 'absolute',
    top: scaleSize(16),
    right: scaleSize(16),
    width: scaleSize(44),
    height: scaleSize(44),
    borderRadius: scaleSize(22),
    backgroundColor: 'rgba(0,0,0,0.3)',
  },
  plays: {
    position: 'absolute',
    left: scaleSize(16),
    bottom: scaleSize(16),
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(6),
  },
  playIcon: { width: scaleSize(24), height: scaleSize(24) },
  playNumber: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: '#FFFFFF' },
  largeSmall: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE },
  title: {
    height: scaleSize(80),
    marginTop: scaleSize(16),
    marginHorizontal: scaleSize(16),
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    lineHeight: scaleSize(40),
    color: TEXT_COLOR.TITLE,
  },
  largeTitle: { height: scaleSize(156), fontSize: TEXT_FONTSIZE.TEXT_18_SIZE, lineHeight: scaleSize(52) },
  publisher: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12), padding: scaleSize(16) },
  avatar: { width: scaleSize(40), height: scaleSize(40), borderRadius: scaleSize(20) },
  largeAvatar: { width: scaleSize(52), height: scaleSize(52), borderRadius: scaleSize(26) },
  publishName: {
    maxWidth: TEXT_FONTSIZE.TEXT_12_SIZE * 6,
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    color: TEXT_COLOR.SUBTITLE,
  },
  largePublishName: { maxWidth: TEXT_FONTSIZE.TEXT_15_SIZE * 7, fontSize: TEXT_FONTSIZE.TEXT_15_SIZE },
  more: { height: scaleSize(96), alignItems: 'center', justifyContent: 'center' },
  moreText: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.THEME },
  largeMore: { fontSize: TEXT_FONTSIZE.TEXT_18_SIZE },
});
