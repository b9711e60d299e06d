/*
 * Draws one announcement as a pressable row of fixed height: the title on one line, with the time
 * below it. An unread one gets a coloured prefix before the time, a dot at the right end, and a
 * spoken label that says so.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { pixelRatio, scaleSize, setSpText } from '@/core/metrics';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR } from '@/core/ThemeTokens';
import { isCode } from '@/core/utils/isCode';
import type { Announcement } from '@/services/announcementService';

/**
 * `CategoryList` gives this same number to its paged list as the height of each row, so the row
 * must really be this tall. The bottom border lies within the height, and a vertical margin would
 * break the match.
 */
export const ROW_HEIGHT = scaleSize(144);

export function AnnouncementRow({ announcement, onPress }: { announcement: Announcement; onPress: () => void }) {
  const { title, createTime, isRead } = announcement;
  // Derived from the announcement on each render, so the marks vanish once the list holds fresh
  // data.
  const isUnread = isCode(isRead, 0);
  return (
    <Pressable
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      onPress={onPress}
      accessibilityRole="button"
      accessibilityLabel={isUnread ? `${title}，未读` : title}
    >
      <View style={styles.texts}>
        <Text style={styles.title} numberOfLines={1}>
          {title}
        </Text>
        <Text style={styles.time}>
          {isUnread && <Text style={styles.unread}>[未读] </Text>}
          {createTime}
        </Text>
      </View>
      {isUnread && <View style={styles.dot} />}
    </Pressable>
  );
}

const EDGE = scaleSize(24);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: EDGE,
    height: ROW_HEIGHT,
    marginHorizontal: EDGE,
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  pressed: { opacity: 0.6 },
  texts: { flex: 1, gap: scaleSize(14) },
  title: { fontSize: setSpText(30), color: TEXT_COLOR.TITLE },
  time: { fontSize: setSpText(24), color: TEXT_COLOR.T_999 },
  unread: { color: TEXT_COLOR.TEXT_E64340_COLOR },
  dot: {
    width: scaleSize(14),
    height: scaleSize(14),
    borderRadius: scaleSize(7),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_E64340,
  },
});
