/*
 * Draws one commission share as a bordered card: the part it is for in the head, and below a
 * divider the person's photo, name, group and percentage. Everything comes from the share passed
 * in, with fallbacks for missing values, and the caller decides through onPress whether the card
 * leads anywhere.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, Text, View } from 'react-native';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { isByLinkage } from '@/core/customerOrigins';
import { pixelRatio, scaleSize, setSpText } from '@/core/metrics';
import { FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { CommissionShare } from '@/services/commissionExamineService';
import { Avatar } from '../contact/Avatar';
import { DividerLine } from '../details/DividerLine';
import { LinkageBadge } from '../details/LinkageBadge';

/**
 * Compared strictly with role, so the badge needs the number 1 and also a refId that isByLinkage
 * accepts.
 */
const PARTNER = 1;
/**
 * Replaces an empty name as well as a missing one, because the texts fall back with || and not ??.
 */
const NO_DATA = '暂无数据';

interface Props {
  share: CommissionShare;
  /** Absent where there is no more to see of it. */
  onPress?: () => void;
}

/** Somebody's share of a commission: for what part, who, and how much. */
export function ShareBlock({ share, onPress }: Props) {
  const { role, roleDesc, refId, onePhotoId, photoId, userName, groupName, commissionRate } = share;
  // Whether onPress is given decides two things together: without it the card is disabled and the
  // chevron is gone, so nothing hints at a further page. A missing commissionRate reads 0%, and 30
  // reads 30%.
  return (
    <PressableCard
      style={({ pressed }) => [styles.block, pressed && styles.pressed]}
      disabled={!onPress}
      onPress={onPress}
    >
      <View style={styles.head}>
        <View style={styles.mark} />
        <Text style={styles.role}>{roleDesc}</Text>
        {role === PARTNER && isByLinkage(refId) && <LinkageBadge />}
      </View>
      <DividerLine />
      <View style={styles.person}>
        <Avatar onePhotoId={onePhotoId} imgId={photoId} style={styles.photo} />
        <View style={styles.names}>
          <Text style={styles.name} numberOfLines={1}>
            {userName || NO_DATA}
          </Text>
          <Text style={styles.caption} numberOfLines={1}>
            {groupName || NO_DATA}
          </Text>
        </View>
        <View style={styles.share}>
          <Text style={styles.rate}>{commissionRate || 0}%</Text>
          <Text style={styles.caption}>业绩分配</Text>
        </View>
        {onPress && <ChevronRight size={scaleSize(32)} color={TEXT_COLOR.T_999} strokeWidth={1.75} />}
      </View>
    </PressableCard>
  );
}

/**
 * Width and height share this value and the radius is half of it, which makes the photo a circle.
 */
const PHOTO = scaleSize(96);

/**
 * The names take the free width of the row, so a long one is cut to its single line and the
 * percentage keeps its place.
 */
const styles = StyleSheet.create({
  block: {
    paddingHorizontal: scaleSize(24),
    borderWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
    borderRadius: scaleSize(16),
    backgroundColor: '#FFFFFF',
  },
  pressed: { opacity: 0.6 },
  head: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12), height: scaleSize(80) },
  mark: { width: scaleSize(12), height: scaleSize(12), borderRadius: scaleSize(3), backgroundColor: TEXT_COLOR.THEME },
  role: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  person: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(20), paddingVertical: scaleSize(24) },
  photo: { width: PHOTO, height: PHOTO, borderRadius: PHOTO / 2 },
  names: { flex: 1, gap: scaleSize(8) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE },
  caption: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  share: { alignItems: 'flex-end', gap: scaleSize(4) },
  rate: { fontSize: setSpText(36), fontWeight: FONT_WEIGHT, color: TEXT_COLOR.THEME },
});
