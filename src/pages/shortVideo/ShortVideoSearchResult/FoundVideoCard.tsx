/*
 * Draws one found video as a card: its maker and time on top, then the title and the cover. The
 * whole card is one button, and what a tap does is left to the parent.
 */
import { StyleSheet, Text, View } from 'react-native';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { Avatar } from '@/component/shared/contact/Avatar';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { formatRealTimeInfo } from '@/core/utils/dates';
import type { FoundVideo } from '@/services/consumerVideoService';
import { VideoCover } from '../parts/VideoCover';

/** A short video with who has made it, and when. */
export const FoundVideoCard = ({ video, onPress }: { video: FoundVideo; onPress: () => void }) => {
  // The default for `duration` covers undefined only. Name and title are replaced with "-" further
  // down, where `||` catches an empty text and null as well. An empty avatar is passed on as
  // undefined, not as a picture with an empty address.
  const { avatar, publishName, publishTime, title, thumb, duration = 0 } = video;
  return (
    <PressableCard style={({ pressed }) => [styles.card, pressed && styles.pressed]} onPress={onPress}>
      <View style={styles.creator}>
        <Avatar onePhotoId={avatar ? { uri: avatar } : undefined} style={styles.avatar} />
        <Text style={styles.name} numberOfLines={1}>
          {publishName || '-'}
        </Text>
        <Text style={styles.time}>{formatRealTimeInfo(publishTime)}</Text>
      </View>
      <Text style={styles.title}>{title || '-'}</Text>
      <VideoCover thumb={thumb} duration={duration} playMark="right" style={styles.cover} />
    </PressableCard>
  );
};

/**
 * The avatar's radius is half its side, which makes it a circle. `name` takes the spare width,
 * pushes the time to the right and is cut to one line. The title has no such limit, so a long one
 * makes the card taller, while the cover keeps its height.
 */
const styles = StyleSheet.create({
  card: {
    gap: scaleSize(20),
    marginTop: scaleSize(16),
    marginHorizontal: scaleSize(24),
    padding: scaleSize(24),
    borderRadius: scaleSize(16),
    backgroundColor: '#FFFFFF',
  },
  pressed: { opacity: 0.8 },
  creator: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(16) },
  avatar: { width: scaleSize(64), height: scaleSize(64), borderRadius: scaleSize(32) },
  name: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
  time: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  title: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, lineHeight: scaleSize(44), color: TEXT_COLOR.TITLE },
  cover: { height: scaleSize(400), borderRadius: scaleSize(12) },
});
