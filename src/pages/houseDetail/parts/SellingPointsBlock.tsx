/*
 * Gives a preview of a house's selling points between a heading and a link. Up to three reasons
 * are drawn, keyed by type, so no type may occur twice among them. The link hands the complete
 * list to BrightSpotDetail, not just the part shown here.
 */
import { LinearGradient } from 'expo-linear-gradient';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { SellingPointReason } from '@/core/utils/sellingPoints';
import { GROUND, SellingPoint, SellingPointsTitle } from './SellingPoint';

/**
 * The cut is made for drawing only; the order of the list decides which reasons are seen.
 */
const SHOWN = 3;
/**
 * Two reasons stand clear; from three on, a veil fades out the bottom of the last one shown.
 */
const WITHOUT_VEIL = 2;

/** What speaks for the house, the first reasons of it; not there before somebody has written one. */
export function SellingPointsBlock({ recommendedReasons }: { recommendedReasons: SellingPointReason[] }) {
  // Leaves out heading and link too, so an empty list takes no room.
  if (!recommendedReasons.length) return null;
  return (
    <LinearGradient colors={GROUND} style={styles.block}>
      <SellingPointsTitle />
      <View style={styles.reasons}>
        {recommendedReasons.slice(0, SHOWN).map((reason) => (
          <SellingPoint key={reason.type} {...reason} />
        ))}
        {recommendedReasons.length > WITHOUT_VEIL && (
          <LinearGradient colors={['rgba(255,255,255,0.62)', '#FFFFFF']} style={styles.veil} />
        )}
      </View>
      <Pressable
        style={styles.link}
        hitSlop={4}
        onPress={() => NavigationService.goPage({ recommendedReasons }, 'BrightSpotDetail')}
        accessibilityRole="button"
      >
        <Text style={styles.linkText}>查看更多信息</Text>
        <ChevronRight size={scaleSize(32)} color={TEXT_COLOR.TEXT_BLUE_CARD_COLOR} />
      </Pressable>
    </LinearGradient>
  );
}

/**
 * The veil is the last child and so lies over the texts, but lets touches through. It ends in
 * white, as the ground does, and the link below carries on in the same white.
 */
const styles = StyleSheet.create({
  block: { paddingTop: scaleSize(28) },
  reasons: { gap: scaleSize(24), paddingHorizontal: scaleSize(24), paddingTop: scaleSize(24) },
  veil: { position: 'absolute', left: 0, right: 0, bottom: 0, height: scaleSize(76), pointerEvents: 'none' },
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: scaleSize(72),
    backgroundColor: '#FFFFFF',
  },
  linkText: {
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_BLUE_CARD_COLOR,
  },
});
