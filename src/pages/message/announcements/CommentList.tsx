/*
 * Renders the comments on an announcement in the order given, each with avatar, name, time and
 * text.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Avatar } from '@/component/shared/contact/Avatar';
import { pixelRatio, scaleSize, setSpText } from '@/core/metrics';
import { LINE_COLOR, TEXT_COLOR } from '@/core/ThemeTokens';
import type { AnnouncementComment } from '@/services/announcementService';

/**
 * Returns a fragment, so the comments become direct children of whatever holds them, and an empty
 * array draws nothing. A comment without an avatar address passes undefined rather than an image
 * source with an empty address.
 */
export const CommentList = ({ comments }: { comments: AnnouncementComment[] }) => (
  <>
    {comments.map(({ id, userName, avatar, content, createTime }) => (
      <View key={id} style={styles.comment}>
        <Avatar onePhotoId={avatar ? { uri: avatar } : undefined} style={styles.avatar} />
        <View style={styles.texts}>
          <View style={styles.head}>
            <Text style={styles.name}>{userName}</Text>
            <Text style={styles.time}>{createTime}</Text>
          </View>
          <Text style={styles.content}>{content}</Text>
        </View>
      </View>
    ))}
  </>
);

/**
 * The radius is half of this, which makes the picture a circle.
 */
const AVATAR = scaleSize(64);

/**
 * The dividing line belongs to the text column, not the whole comment, so it starts 64 + 20 = 84
 * units in, level with the text.
 */
const styles = StyleSheet.create({
  comment: { flexDirection: 'row', gap: scaleSize(20), paddingTop: scaleSize(24) },
  avatar: { width: AVATAR, height: AVATAR, borderRadius: AVATAR / 2 },
  texts: {
    flex: 1,
    gap: scaleSize(8),
    paddingBottom: scaleSize(24),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  name: { fontSize: setSpText(26), color: TEXT_COLOR.T_666 },
  time: { fontSize: setSpText(22), color: TEXT_COLOR.T_999 },
  content: { fontSize: setSpText(28), lineHeight: setSpText(42), color: TEXT_COLOR.TITLE },
});
