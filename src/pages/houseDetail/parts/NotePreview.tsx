/*
 * Lays out one note about a house: a round photo, beside it a line with name, marks and time, and
 * the text below that line. Everything comes in ready to print, so the component keeps no state
 * and formats nothing. Names are cut to one line and texts to three, which keeps long notes from
 * filling the page. Each mark is its own key, so the same mark must not come twice in one note.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Avatar } from '@/component/shared/contact/Avatar';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

interface Props {
  photo?: string;
  name: string;
  time: string;
  /** What else is to be known, as "离职". */
  marks: string[];
  text: string;
  /** A line follows it. */
  isFirst: boolean;
}

/** What somebody did for a house, in a few lines on its page. */
export const NotePreview = ({ photo, name, time, marks, text, isFirst }: Props) => (
  <View style={[styles.entry, isFirst && styles.first]}>
    <Avatar onePhotoId={photo} style={styles.photo} />
    <View style={styles.texts}>
      <View style={styles.line}>
        <Text style={styles.author} numberOfLines={1}>
          {name}
        </Text>
        {marks.map((mark) => (
          <Text key={mark} style={styles.mark}>
            {mark}
          </Text>
        ))}
        <Text style={styles.time}>{time}</Text>
      </View>
      <Text style={styles.content} numberOfLines={3}>
        {text}
      </Text>
    </View>
  </View>
);

/**
 * Width, height and radius all follow from this side; half of it as radius turns the square into a
 * circle.
 */
const PHOTO = scaleSize(64);

/**
 * Only the author may shrink, so a long name gives way before the marks and the time do. The
 * automatic left margin of the time takes up the free room and pushes it to the right edge,
 * however many marks stand before it.
 */
const styles = StyleSheet.create({
  entry: { flexDirection: 'row', gap: scaleSize(20) },
  first: { paddingBottom: scaleSize(24), borderBottomWidth: pixelRatio(1), borderColor: LINE_COLOR.LINE_EEEEEE },
  photo: { width: PHOTO, height: PHOTO, borderRadius: PHOTO / 2 },
  texts: { flex: 1, gap: scaleSize(8) },
  line: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(10), minHeight: scaleSize(36) },
  author: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
  time: { marginLeft: 'auto', fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  mark: {
    paddingHorizontal: scaleSize(8),
    borderRadius: scaleSize(4),
    overflow: 'hidden',
    fontSize: TEXT_FONTSIZE.TEXT_11_SIZE,
    color: TEXT_COLOR.T_999,
    backgroundColor: BACKGROUND_COLOR.BG_F5F5F5,
  },
  content: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, lineHeight: scaleSize(42), color: TEXT_COLOR.T_666 },
});
