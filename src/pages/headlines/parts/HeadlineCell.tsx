/*
 * Draws one headline as a row that opens it on a tap. A film has its picture as a wide cover with
 * a play sign below the title; other headlines have it as a thumbnail on the right. Without a
 * picture only the texts remain. The coloured tag is laid over the start of the title, whose text
 * is pushed aside by blanks.
 */
import Play from 'lucide-react-native/icons/play';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { DateUtils } from '@/core/DateUtils';
import { deviceWidth, pixelRatio, scaleSize, setSpText } from '@/core/metrics';
import { BACKGROUND_COLOR, FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { NetworkPicture } from '@/device/NetworkPicture';
import { type HeadlineRow, VIDEO } from './headlineRows';
import { openHeadline } from './openHeadline';

/** Room for the tag at the beginning of the title. */
const TAG_SPACE = '\u2003 \u2003';

/** One headline in a list; a tap opens it on top of whatever is open. */
export function HeadlineCell({ articleInfo, informationType }: HeadlineRow) {
  // The blanks go in front of the title only if tagF is set; otherwise the title starts at the
  // left edge. The accessibility label uses the plain articleTitle, so the blanks stay out of it.
  const { articleTitle, titleImg, tagF, tagColor, author, createTime } = articleInfo;
  // Chooses the place of the picture. Both places also ask for titleImg, so at most one picture is
  // drawn.
  const isVideo = informationType === VIDEO;
  return (
    <Pressable
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      onPress={() => openHeadline({ articleInfo, informationType })}
      accessibilityRole="button"
      accessibilityLabel={articleTitle}
    >
      <View style={styles.texts}>
        <View>
          <Text style={styles.title} numberOfLines={2}>
            {tagF ? TAG_SPACE + articleTitle : articleTitle}
          </Text>
          {tagF ? (
            <Text style={[styles.tag, { backgroundColor: tagColor }]} numberOfLines={1}>
              {tagF}
            </Text>
          ) : null}
        </View>
        {isVideo && titleImg ? (
          <View style={styles.cover}>
            <NetworkPicture uri={titleImg} style={StyleSheet.absoluteFill} />
            <View style={styles.play}>
              <Play size={scaleSize(40)} color="#FFFFFF" fill="#FFFFFF" />
            </View>
          </View>
        ) : null}
        <View style={styles.footer}>
          <Text style={[styles.fact, styles.author]} numberOfLines={1}>
            {author}
          </Text>
          <Text style={styles.fact}>{DateUtils._format(createTime || null)}</Text>
        </View>
      </View>
      {!isVideo && titleImg ? <NetworkPicture uri={titleImg} style={styles.thumbnail} /> : null}
    </Pressable>
  );
}

/**
 * The title's line height, needed again to place the tag on the first line.
 */
const LINE = setSpText(46);
/**
 * Centres the tag: before scaling, (46 - 32) / 2 leaves 7 above it and 7 below. Only the first
 * line counts, so the tag stays put when the title wraps to a second one.
 */
const TAG = setSpText(32);

/**
 * A long tag is cut at its maxWidth. The play sign is pinned to all four edges but has a fixed
 * size, so its auto margins centre it on the cover; its radius of 44 is half of 88, which makes it
 * round. The author may shrink and takes at most half the screen's width, which leaves room for
 * the date.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: scaleSize(24),
    marginHorizontal: scaleSize(24),
    paddingVertical: scaleSize(28),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  pressed: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_IV_COLOR },
  texts: { flex: 1, justifyContent: 'space-between', gap: scaleSize(16) },
  title: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, lineHeight: LINE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  tag: {
    position: 'absolute',
    top: (LINE - TAG) / 2,
    left: 0,
    maxWidth: setSpText(68),
    paddingHorizontal: scaleSize(8),
    borderRadius: scaleSize(4),
    overflow: 'hidden',
    fontSize: TEXT_FONTSIZE.TEXT_11_SIZE,
    lineHeight: TAG,
    color: '#FFFFFF',
  },
  cover: { aspectRatio: 16 / 9, borderRadius: scaleSize(12), overflow: 'hidden', backgroundColor: '#F1F2F4' },
  play: {
    ...StyleSheet.absoluteFillObject,
    margin: 'auto',
    width: scaleSize(88),
    height: scaleSize(88),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scaleSize(44),
    backgroundColor: 'rgba(0,0,0,0.45)',
  },
  footer: { flexDirection: 'row', gap: scaleSize(20) },
  fact: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  author: { flexShrink: 1, maxWidth: deviceWidth / 2 },
  thumbnail: {
    width: scaleSize(200),
    height: scaleSize(160),
    borderRadius: scaleSize(12),
    backgroundColor: '#F1F2F4',
  },
});
