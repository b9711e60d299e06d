/*
 * Draws the content of one chat message, either a text or a picture. The item's shape decides: an
 * `image` key leads to `PictureBubble`, anything else to `MessageText`. A tap on a picture only
 * emits an event with the item, and showing the preview is left to the listener.
 */
import { useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { events } from '@/core/events';
import { scaleSize, windowSize } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_COLOR } from '@/core/ThemeTokens';
import { NetworkPicture } from '@/device/NetworkPicture';
import type { PictureItem, TextItem } from '@/im/chatItem';
import { MessageText } from './MessageText';

interface Props {
  currentMessage: TextItem | PictureItem;
  /** The signed-in user's account. */
  currentId: string;
  onPhone: (number: string) => void;
}

export function ChatBubble({ currentMessage, currentId, onPhone }: Props) {
  if ('image' in currentMessage) return <PictureBubble picture={currentMessage} />;
  // Affects only the background of a text; pictures look the same from both sides.
  const isOwn = currentMessage.user._id === currentId;
  return (
    <View style={[styles.text, isOwn && styles.ownText]}>
      <MessageText text={currentMessage.text} onPhone={onPhone} />
    </View>
  );
}

function PictureBubble({ picture }: { picture: PictureItem }) {
  const [isShowImageLoading, setIsShowImageLoading] = useState(true);
  // Serves success and error alike, so a picture that cannot be loaded does not leave the spinner
  // turning.
  const endLoading = () => setIsShowImageLoading(false);
  return (
    <Pressable
      onPress={() => events.emit('imPreViewPhoto', picture)}
      accessibilityRole="button"
      accessibilityLabel="图片"
      style={[styles.picture, { width: pictureWidth(picture) }]}
    >
      <NetworkPicture uri={picture.image} style={styles.fill} onLoad={endLoading} onError={endLoading} />
      {isShowImageLoading && (
        <View style={styles.loading} pointerEvents="none">
          <ActivityIndicator color={TEXT_COLOR.T_999} />
        </View>
      )}
    </Pressable>
  );
}

/**
 * Stands above `styles`, which needs it while the module loads.
 */
const PICTURE_HEIGHT = scaleSize(220);

/**
 * The height is fixed and the width follows the ratio: 300 by 400 gives 0.75 of the height, 4000
 * by 400 would give ten times and is cut to the window's width less a margin. A missing or zero
 * side falls back to 16:9, which also avoids dividing by zero.
 */
function pictureWidth({ width, height }: PictureItem) {
  const ratio = width && height ? width / height : 16 / 9;
  return Math.min(PICTURE_HEIGHT * ratio, windowSize().width - scaleSize(258));
}

const styles = StyleSheet.create({
  text: {
    maxWidth: scaleSize(492),
    borderRadius: scaleSize(8),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  ownText: { backgroundColor: '#C9E7FF' },
  picture: { height: PICTURE_HEIGHT, borderRadius: scaleSize(8), overflow: 'hidden' },
  fill: { width: '100%', height: '100%' },
  loading: { ...StyleSheet.absoluteFillObject, alignItems: 'center', justifyContent: 'center' },
});
