/*
 * Renders one message card and computes its height from the same constants. Lists pass
 * `messageCardHeight` as their row height and the card sets that very height on itself, so the
 * space a list reserves and the space drawn agree. The texts take whatever the fixed parts of the
 * card leave over.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { SystemMessage } from '@/services/messageService';

interface Props {
  message: SystemMessage;
  /**
   * Draws the dot and also adds 未读 to the accessibility label, since the dot itself has no text to
   * be read out.
   */
  isUnread: boolean;
  /** Stands in the bottom row. */
  label: string;
  onPress: () => void;
}

/**
 * Space above the time. It is padding inside the block, so it counts towards the card's height.
 */
const GAP = scaleSize(48);
/**
 * Everything below the gap except the picture: 34 for the time, 24 of margin and 284 for the card.
 * The bottom row takes 82 of those, which leaves 202 for texts that need 28 + 44 + 16 + 2 × 36 =
 * 160. Larger line heights or more lines must fit in there, or this number has to grow.
 */
const BLOCK = scaleSize(342);
const PICTURE = scaleSize(200);

/**
 * Before scaling, 48 + 342 = 390 without a picture and 590 with one. The card tests `image` for
 * truth in the same way, so the two must change together.
 */
export const messageCardHeight = ({ image }: SystemMessage) => GAP + BLOCK + (image ? PICTURE : 0);

/** A system message under the time it came. */
export const MessageCard = ({ message, isUnread, label, onPress }: Props) => (
  <View style={[styles.block, { height: messageCardHeight(message) }]}>
    <Text style={styles.time}>{message.createTime}</Text>
    <Pressable
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
      onPress={onPress}
      accessibilityRole="button"
      accessibilityLabel={isUnread ? `${message.title}，未读` : message.title}
    >
      {message.image && <Image source={{ uri: message.image }} style={styles.picture} />}
      <View style={styles.texts}>
        <Text style={styles.title} numberOfLines={1}>
          {message.title}
        </Text>
        <Text style={styles.summary} numberOfLines={2}>
          {message.content}
        </Text>
      </View>
      <View style={styles.bottom}>
        <Text style={styles.label}>{label}</Text>
        <ChevronRight size={scaleSize(32)} color={TEXT_COLOR.TEXT_X_COLOR} strokeWidth={1.75} />
      </View>
      {isUnread && (
        <View style={styles.dot}>
          <View style={styles.unread} />
        </View>
      )}
    </Pressable>
  </View>
);

const EDGE = scaleSize(24);
/** In whole points, or a browser draws it oval. */
const DOT = Math.round(scaleSize(18));

/**
 * `overflow: 'hidden'` on the card cuts the picture to the rounded corners. The dot is a white
 * disc with 1 point of padding around the red one, which keeps it visible on top of a picture.
 */
const styles = StyleSheet.create({
  block: { paddingTop: GAP, paddingHorizontal: EDGE },
  time: {
    height: scaleSize(34),
    lineHeight: scaleSize(34),
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    color: TEXT_COLOR.TEXT_VVIII_COLOR,
  },
  card: {
    flex: 1,
    marginTop: scaleSize(24),
    borderRadius: scaleSize(16),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
    overflow: 'hidden',
  },
  pressed: { opacity: 0.8 },
  picture: { width: '100%', height: PICTURE, backgroundColor: BACKGROUND_COLOR.BACKGROUND_GRAY_COLOR },
  texts: { flex: 1, paddingHorizontal: EDGE, paddingTop: scaleSize(28) },
  title: {
    lineHeight: scaleSize(44),
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    fontWeight: '500',
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  summary: {
    marginTop: scaleSize(16),
    lineHeight: scaleSize(36),
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    color: TEXT_COLOR.TEXT_VVV_COLOR,
  },
  bottom: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: scaleSize(82),
    marginHorizontal: EDGE,
    borderTopWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_GRAY_I_COLOR,
  },
  label: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVV_COLOR },
  dot: {
    position: 'absolute',
    top: scaleSize(16),
    right: scaleSize(16),
    width: DOT,
    height: DOT,
    padding: 1,
    borderRadius: DOT / 2,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  unread: { flex: 1, borderRadius: DOT / 2, backgroundColor: BACKGROUND_COLOR.BACKGROUND_FF3B30 },
});
