/*
 * Draws the heading and the single entries of what speaks for a house, and holds the background
 * colours that go with them. An entry is a tag above a text, and its look depends on whether its
 * type is the core one. All whitespace is taken out of the text before it is cut to seven lines,
 * so "南北 通透" becomes "南北通透" and line breaks use up none of the seven.
 */
import { LinearGradient } from 'expo-linear-gradient';
import BadgeCheck from 'lucide-react-native/icons/badge-check';
import Sparkles from 'lucide-react-native/icons/sparkles';
import { StyleSheet, Text, View } from 'react-native';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { type SellingPointReason, sellingPointNames } from '@/core/utils/sellingPoints';

/** Behind all that speaks for a house. */
export const GROUND = ['#FFF1EC', '#FFFFFF'] as const;

export const SellingPointsTitle = () => (
  <View style={styles.title}>
    <Sparkles size={scaleSize(36)} color={TEXT_COLOR.TEXT_E64340_COLOR} strokeWidth={1.75} />
    <Text style={styles.titleText} accessibilityRole="header">
      房源亮点
    </Text>
  </View>
);

/** One reason for the house; the one that counts most stands in a frame. */
export function SellingPoint({ type, content }: SellingPointReason) {
  // The type is both the text of the tag and what tells the core reason apart, so a change to that
  // name in sellingPointNames has to match the types that come in. Any other type gets the plain
  // look without a frame.
  const isCore = type === sellingPointNames.core;
  // Used for badge and tag text alike, so the two match.
  const color = isCore ? TEXT_COLOR.TEXT_E64340_COLOR : TEXT_COLOR.TEXT_VVI_COLOR;
  return (
    <View style={styles.reason}>
      <View style={styles.tag}>
        <LinearGradient colors={['#FFF1F0', '#FFDBD9']} start={[0, 0]} end={[1, 0]} style={styles.bar} />
        <BadgeCheck size={scaleSize(26)} color={color} strokeWidth={2} />
        <Text style={[styles.type, { color }]}>{type}</Text>
      </View>
      <View style={isCore && styles.frame}>
        <Text style={[styles.content, isCore && styles.coreContent]} numberOfLines={7}>
          {content.replace(/\s/g, '')}
        </Text>
      </View>
    </View>
  );
}

/**
 * bar is positioned absolutely and comes first in the tag: it takes no room in the row, and badge
 * and text are painted over it. It starts at 30, just before the text, which begins at 26 for the
 * badge plus 8 for the gap, so 34. Its width is fixed and does not follow the text.
 */
const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(10), paddingHorizontal: scaleSize(24) },
  titleText: {
    fontSize: TEXT_FONTSIZE.TEXT_18_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_E64340_COLOR,
  },
  reason: { gap: scaleSize(14) },
  tag: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: scaleSize(8) },
  bar: {
    position: 'absolute',
    left: scaleSize(30),
    bottom: 0,
    width: scaleSize(138),
    height: scaleSize(12),
    borderRadius: scaleSize(6),
  },
  type: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: '500' },
  frame: {
    padding: scaleSize(20),
    borderWidth: pixelRatio(2),
    borderRadius: scaleSize(16),
    borderColor: TEXT_COLOR.TEXT_E64340_COLOR,
    backgroundColor: '#FFFFFF',
  },
  content: {
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    lineHeight: scaleSize(44),
    textAlign: 'justify',
    color: TEXT_COLOR.TEXT_VVV_COLOR,
  },
  coreContent: { color: TEXT_COLOR.TEXT_VVI_COLOR },
});
