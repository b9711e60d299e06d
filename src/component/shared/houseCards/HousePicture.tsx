/*
 * Shows a card's photo with marks for new, tour and film, or a placeholder when there is no
 * address or the photo failed to load. The outer frame has the caller's size in each case, so the
 * card does not shift when the photo arrives or fails. The marks are laid over the frame and
 * appear on the placeholder too.
 */
import Camera from 'lucide-react-native/icons/camera';
import CirclePlay from 'lucide-react-native/icons/circle-play';
import House from 'lucide-react-native/icons/house';
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { VrBadge } from '@/component/shared/houseCards/VrBadge';
import { scaleSize, setSpText } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_COLOR } from '@/core/ThemeTokens';
import { NetworkPicture, type NetworkPictureProps } from '@/device/NetworkPicture';

interface Props {
  /**
   * An empty address leads straight to the placeholder, and no picture is requested.
   */
  uri: string;
  /** The house tab says that the pictures are being taken; other lists show a plain mark. */
  isBeingTaken?: boolean;
  isNew?: boolean;
  hasVr?: boolean;
  hasVideo?: boolean;
  priority?: NetworkPictureProps['priority'];
  /**
   * Comes after the frame's own style and has to supply the size, because the photo fills the
   * frame by percentages and has no size of its own.
   */
  style?: StyleProp<ViewStyle>;
}

/** The picture of a house card with its marks, in a space that is reserved before it arrives. */
export function HousePicture({ uri, isBeingTaken = false, isNew, hasVr, hasVideo, priority, style }: Props) {
  // Remembers which address failed instead of a plain yes or no. If a list reuses this picture for
  // another house, the new address differs from the failed one and is tried without any reset:
  // after 'a' failed, 'b' loads normally, while 'a' keeps its placeholder.
  const [failed, setFailed] = useState('');
  const isMissing = !uri || failed === uri;
  return (
    <View style={[styles.frame, style]}>
      {isMissing ? (
        <Missing isBeingTaken={isBeingTaken} />
      ) : (
        <NetworkPicture uri={uri} priority={priority} style={styles.picture} onError={() => setFailed(uri)} />
      )}
      {isNew && <Text style={styles.fresh}>新上房源</Text>}
      <View style={styles.marks}>
        {hasVr && <VrBadge style={styles.mark} />}
        {hasVideo && (
          <RoundMark>
            <CirclePlay size={scaleSize(24)} color="#FFFFFF" strokeWidth={2} />
          </RoundMark>
        )}
      </View>
    </View>
  );
}

/**
 * Fills the frame and centres either the camera with its text or the plain house.
 */
const Missing = ({ isBeingTaken }: { isBeingTaken: boolean }) => (
  <View style={styles.missing}>
    {isBeingTaken ? (
      <>
        <Camera size={scaleSize(44)} color={TEXT_COLOR.TEXT_X_COLOR} strokeWidth={1.5} />
        <Text style={styles.missingText}>图片拍摄中</Text>
      </>
    ) : (
      <House size={scaleSize(56)} color={TEXT_COLOR.TEXT_X_COLOR} strokeWidth={1.25} style={styles.missingMark} />
    )}
  </View>
);

/**
 * Gives an icon the dark round ground on which its white lines stay readable over a bright photo.
 */
const RoundMark = ({ children }: { children: ReactNode }) => (
  <View style={[styles.mark, styles.round]}>{children}</View>
);

/**
 * Shared by the tour badge and the round mark, so that both have the same size when they stand
 * side by side. Half of it is the radius, which makes a square of 36 units a full circle.
 */
const MARK = scaleSize(36);

/**
 * The frame's hidden overflow rounds the photo and also the outer corner of the label for new
 * houses, which itself rounds only its lower right one. The house icon is limited to 60% of the
 * space, so it also fits small frames.
 */
const styles = StyleSheet.create({
  frame: {
    borderRadius: scaleSize(12),
    overflow: 'hidden',
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_GRAY_COLOR,
  },
  picture: { width: '100%', height: '100%' },
  missing: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: scaleSize(10) },
  missingMark: { maxWidth: '60%', maxHeight: '60%' },
  missingText: { fontSize: setSpText(22), color: TEXT_COLOR.T_999 },
  fresh: {
    position: 'absolute',
    top: 0,
    left: 0,
    paddingHorizontal: scaleSize(10),
    paddingVertical: scaleSize(3),
    borderBottomRightRadius: scaleSize(10),
    fontSize: setSpText(20),
    color: '#FFFFFF',
    backgroundColor: TEXT_COLOR.TEXT_ORANGE_COLOR,
  },
  marks: { position: 'absolute', left: scaleSize(10), bottom: scaleSize(10), flexDirection: 'row', gap: scaleSize(8) },
  mark: { position: 'relative', width: MARK, height: MARK, borderRadius: MARK / 2 },
  round: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0,0,0,0.55)' },
});
