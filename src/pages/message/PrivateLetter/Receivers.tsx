/*
 * Lays out the receivers as a wrapping grid of portraits with names, and puts a small mark on
 * those who have read the letter. A letter without receivers gives an empty grid.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Avatar } from '@/component/shared/contact/Avatar';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { LetterReceiver } from '@/services/privateLetterService';

/** Who got the letter; those who have read it are marked. */
export const Receivers = ({ receivers = [] }: { receivers?: LetterReceiver[] }) => (
  <View style={styles.receivers}>
    {receivers.map(({ id, name, avatar, hasRead }) => (
      <View key={id} style={styles.receiver}>
        <Avatar onePhotoId={avatar ? { uri: avatar } : undefined} style={styles.avatar} />
        <Text style={styles.name} numberOfLines={1}>
          {name}
        </Text>
        {hasRead && (
          <View style={styles.read}>
            <Text style={styles.readText}>已读</Text>
          </View>
        )}
      </View>
    ))}
  </View>
);

/**
 * The mark is placed from the receiver's corner. The portrait, 64 wide and centred in 117, spans
 * 26.5 to 90.5, so a mark from 70 to 126 covers its upper right edge. It reaches 9 into the next
 * column, whose portrait starts 26.5 in, so the two do not touch. The top padding of 14 makes room
 * for the part of the mark above the portrait.
 */
const styles = StyleSheet.create({
  receivers: { flexDirection: 'row', flexWrap: 'wrap', rowGap: scaleSize(24) },
  receiver: { width: scaleSize(117), alignItems: 'center', gap: scaleSize(12), paddingTop: scaleSize(14) },
  avatar: { width: scaleSize(64), height: scaleSize(64), borderRadius: scaleSize(32) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  read: {
    position: 'absolute',
    top: 0,
    left: scaleSize(70),
    width: scaleSize(56),
    height: scaleSize(30),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scaleSize(15),
    backgroundColor: TEXT_COLOR.T_3CB298,
  },
  readText: { fontSize: TEXT_FONTSIZE.TEXT_10_SIZE, lineHeight: scaleSize(28), color: '#FFFFFF' },
});
