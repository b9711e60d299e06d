/*
 * Draws one visitor of the log: photo, nickname and house name above, phone number and date below.
 * Tapping the house name copies it, and tapping the number asks before calling. Each of these is
 * switched off when its value is missing, so neither action runs with nothing to work on.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Avatar } from '@/component/shared/contact/Avatar';
import { callNumber } from '@/component/shared/contact/callNumber';
import { copyText } from '@/component/shared/contact/copyText';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { LuckyCharmLogRow } from '@/services/postersService';

/**
 * Shared with the list, which relies on it for the height of each row. The row style sets the same
 * constant as a fixed height, so content that needs more space does not make the row grow; change
 * the height here and not in the style.
 */
export const ROW_HEIGHT = scaleSize(144);

export const VisitorRow = ({ visitor }: { visitor: LuckyCharmLogRow }) => {
  // Missing and empty values are treated alike: no nickname shows as "游客", no mobile as "-" in the
  // grey of the date instead of the theme colour. A missing house name leaves its place blank.
  const { avatar, nickname, houseName, mobile, viewDate } = visitor;
  return (
    <View style={styles.row}>
      <Avatar onePhotoId={avatar} style={styles.photo} />
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text style={styles.name} numberOfLines={1}>
            {nickname || '游客'}
          </Text>
          <Pressable
            style={styles.house}
            disabled={!houseName}
            onPress={() => copyText(houseName)}
            accessibilityRole="button"
          >
            <Text style={styles.name} numberOfLines={1}>
              {houseName}
            </Text>
          </Pressable>
        </View>
        <View style={styles.line}>
          <Pressable
            disabled={!mobile}
            hitSlop={8}
            onPress={() => callNumber(mobile, { text: '是否拨打：' })}
            accessibilityRole="button"
          >
            <Text style={[styles.small, Boolean(mobile) && styles.phone]}>{mobile || '-'}</Text>
          </Pressable>
          <Text style={styles.small}>{viewDate}</Text>
        </View>
      </View>
    </View>
  );
};

/**
 * Half of this is the corner radius, which makes the square photo a circle.
 */
const PHOTO = scaleSize(80);

/**
 * Both texts in the upper line may shrink and are cut to one line, so a long nickname and a long
 * house name share the width instead of pushing each other out.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(20),
    height: ROW_HEIGHT,
    paddingHorizontal: scaleSize(24),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  photo: { width: PHOTO, height: PHOTO, borderRadius: PHOTO / 2 },
  texts: { flex: 1, gap: scaleSize(12) },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: scaleSize(20) },
  name: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE },
  house: { flexShrink: 1 },
  small: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  phone: { color: TEXT_COLOR.THEME },
});
