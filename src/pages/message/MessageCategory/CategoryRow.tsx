/*
 * Draws one message category as a pressable row: icon with unread badge, title, time and the
 * newest text. The icon and the title are both looked up from the category's type, while time and
 * content are shown as they arrive. What a press does is left to the parent.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { SoftIcon } from '@/component/shared/details/SoftIcon';
import { UnreadBadge } from '@/component/shared/details/UnreadBadge';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { MessageCategoryItem } from '@/services/messageService';
import { categoryTitle } from '../categoryTitle';
import { iconOf } from './categories';

interface Props {
  category: MessageCategoryItem;
  onPress: () => void;
}

export function CategoryRow({ category: { type, count, createTime, content }, onPress }: Props) {
  // Undefined for a type without an icon. The box around it keeps its 96 units all the same, so
  // the texts stay aligned with those of the other rows.
  const icon = iconOf(type);
  // Also the start of the spoken label: with a count of 3 it is followed by "，3条未读", and with 0
  // the title stands alone, just as the badge is left out.
  const title = categoryTitle(type);
  return (
    <Pressable
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      onPress={onPress}
      accessibilityRole="button"
      accessibilityLabel={count ? `${title}，${count}条未读` : title}
    >
      <View style={styles.icon}>
        {icon && <SoftIcon {...icon} size={96} style={styles.round} />}
        {count > 0 && <UnreadBadge value={count} containerStyle={styles.badge} />}
      </View>
      <View style={styles.texts}>
        <View style={styles.first}>
          <Text style={styles.title} numberOfLines={1}>
            {title}
          </Text>
          <Text style={styles.time}>{createTime}</Text>
        </View>
        <Text style={styles.content} numberOfLines={1}>
          {content || '暂无消息'}
        </Text>
      </View>
      <View style={styles.line} />
    </Pressable>
  );
}

/**
 * The line starts at 140 units, which is the padding of 24, the icon of 96 and the gap of 20, so
 * it begins where the texts do. Change one of these and the line has to follow. The badge sits 8
 * units above the icon's box.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', padding: scaleSize(24), gap: scaleSize(20) },
  pressed: { backgroundColor: '#F8F9FB' },
  icon: { width: scaleSize(96), height: scaleSize(96) },
  round: { borderRadius: scaleSize(48) },
  badge: { position: 'absolute', top: -scaleSize(8), left: scaleSize(66) },
  texts: { flex: 1, gap: scaleSize(12) },
  first: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: scaleSize(16) },
  title: {
    flexShrink: 1,
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  time: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_X_COLOR },
  content: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_999 },
  line: {
    position: 'absolute',
    left: scaleSize(140),
    right: 0,
    bottom: 0,
    height: pixelRatio(1),
    backgroundColor: '#EEEEEE',
  },
});
