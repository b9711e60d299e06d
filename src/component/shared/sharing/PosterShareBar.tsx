/*
 * Turns up to three actions into buttons for ShareWays. Without `toMoments` its entry is not in
 * the list at all, so the two that remain take half the width each instead of leaving a gap.
 */
import Aperture from 'lucide-react-native/icons/aperture';
import Download from 'lucide-react-native/icons/download';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import { StyleSheet } from 'react-native';
import { ShareWays } from './ShareWays';

interface Props {
  toFriend: () => unknown;
  /** Left out where a poster goes to friends alone. */
  toMoments?: () => unknown;
  toAlbum: () => unknown;
  friendText?: string;
  momentsText?: string;
}

/** What can be done with the poster in sight. */
export const PosterShareBar = ({
  toFriend,
  toMoments,
  toAlbum,
  friendText = '分享给微信好友',
  momentsText = '分享到朋友圈',
}: Props) => (
  <ShareWays
    style={styles.bar}
    ways={[
      { text: friendText, icon: MessageCircle, tone: 'green', onPress: toFriend },
      ...(toMoments ? [{ text: momentsText, icon: Aperture, tone: 'amber' as const, onPress: toMoments }] : []),
      { text: '本地保存', icon: Download, tone: 'sky', onPress: toAlbum },
    ]}
  />
);

/**
 * ShareWays applies this after its own style, so the zero takes away its vertical padding.
 */
const styles = StyleSheet.create({ bar: { flex: 1, paddingVertical: 0 } });
