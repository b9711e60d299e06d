/*
 * Lays an outline over the whole of its parent, with one dashed mark inside that shows which side
 * of the card is wanted. It is drawn from `hasPortrait` alone and lets touches through to whatever
 * lies beneath.
 */
import Star from 'lucide-react-native/icons/star';
import UserRound from 'lucide-react-native/icons/user-round';
import { StyleSheet, View } from 'react-native';
import { scaleSize } from '@/core/metrics';

/** Where the card has to lie, turned by a quarter: the portrait at its foot, or the emblem at its head. */
export const CardFrame = ({ hasPortrait }: { hasPortrait: boolean }) => (
  <View style={[StyleSheet.absoluteFill, styles.frame]}>
    <View style={[styles.mark, hasPortrait ? styles.portrait : styles.emblem]}>
      {hasPortrait ? (
        <UserRound size={scaleSize(150)} color={LINE} strokeWidth={1} />
      ) : (
        <Star size={scaleSize(90)} color={LINE} strokeWidth={1.25} />
      )}
    </View>
  </View>
);

/**
 * `CardFrame` may use this from further up because it reads it only when rendering; the styles
 * read it while the module loads, so it must stay above them.
 */
const LINE = 'rgba(255,255,255,0.85)';

/**
 * The turn comes after layout: the portrait box of 210 by 260 appears 260 wide and 210 high, while
 * `right` and `bottom` still place the unturned box.
 */
const styles = StyleSheet.create({
  frame: {
    margin: scaleSize(16),
    borderWidth: scaleSize(4),
    borderColor: LINE,
    borderRadius: scaleSize(24),
    pointerEvents: 'none',
  },
  mark: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: scaleSize(3),
    borderStyle: 'dashed',
    borderColor: LINE,
    transform: [{ rotate: '90deg' }],
  },
  portrait: { right: scaleSize(130), bottom: scaleSize(70), width: scaleSize(210), height: scaleSize(260) },
  emblem: {
    top: scaleSize(70),
    right: scaleSize(60),
    width: scaleSize(160),
    height: scaleSize(160),
    borderRadius: scaleSize(80),
  },
});
