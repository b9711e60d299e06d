/*
 * Shows one customer as a pressable card, with all its content derived from the customer record at
 * each render and no state kept. The first line holds the name, the stars and the waiting time,
 * whose colour comes from waitingColor; below it come closed deals, wanted kinds of home, the
 * memo, and the dates beside the caller's buttons. The kinds are worked out in customerKinds, so
 * their wording and order are shared with its other users. Missing values are replaced by fallback
 * texts here, so a sparse record still fills its lines.
 */
import Star from 'lucide-react-native/icons/star';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { Text } from '@/component/PQComponent/Text';
import { pixelRatio, scaleSize, setSpText } from '@/core/metrics';
import { BACKGROUND_COLOR, FONT_WEIGHT, LINE_COLOR, TEXT_COLOR } from '@/core/ThemeTokens';
import { lastFollowTimeShow, splitStrings } from '@/core/utils/dates';
import { daysBetween } from '@/core/utils/moment';
import { replaceEmpty } from '@/core/utils/text';
import { HouseTypeLabel } from '../houseCards/HouseTypeLabel';
import { dealKinds, demandKinds } from './customerKinds';

interface Customer {
  name?: string;
  /**
   * Number of stars; null or a missing value draws none and is read out as 0.
   */
  customerWishes?: number | null;
  lastFollowTime?: string | null;
  /**
   * The moment the waiting is measured against. When it is missing, waitingColor falls back to the
   * clock of the device.
   */
  currentTime?: string | null;
  dealTrade?: boolean;
  dealRent?: boolean;
  dealNew?: boolean;
  /**
   * Codes from 1 to 3, shown in a fixed order: codes 3 and 1 still give 二手 before 新房.
   */
  requirementType?: string | null;
  memo?: string | null;
  createTime?: string | null;
}

interface Props {
  customer: Customer;
  /** Under the date: the grade, or who has brought the customer. */
  label: string;
  text: string;
  /**
   * Colours the text only, not its label; left out, the text keeps the grey of the style.
   */
  color?: string;
  /** Whether it says since when nobody has called; not everybody is told. */
  hasFollowUps?: boolean;
  onPress: () => void;
  /** The row's buttons. */
  children?: ReactNode;
}

/** Who has waited for a week stands out, who has waited for a month more so. */
function waitingColor({ lastFollowTime, currentTime }: Customer) {
  // Nobody has called yet, which counts like a month of waiting. Returning here also keeps an
  // empty date out of daysBetween.
  if (!lastFollowTime) return TEXT_COLOR.TEXT_RED_VI_COLOR;
  const days = daysBetween(currentTime ?? Date.now(), lastFollowTime);
  // The longer limit has to be tested first, as 30 days would also pass the test for 7. So 29 is
  // still orange and 30 is red.
  if (days >= 30) return TEXT_COLOR.TEXT_RED_VI_COLOR;
  if (days >= 7) return TEXT_COLOR.TEXT_ORANGE_COLOR;
  // One to six days stay grey; 0, a call on the same day, gets the remaining colour.
  return days > 0 ? TEXT_COLOR.T_666 : TEXT_COLOR.T_3CB298;
}

/** A customer in a list: who he is, what he looks for, and how long he has not been called. */
export function CustomerRow({ customer, label, text, color, hasFollowUps = true, onPress, children }: Props) {
  const { name, customerWishes, lastFollowTime, currentTime, memo, createTime } = customer;
  // Reads the three deal flags of the customer. With dealTrade and dealNew set it gives 二手 and 新房,
  // which follow 成交 in the label list; with none set the whole label is left out.
  const deals = dealKinds(customer);

  // A titled line of at most two lines of text. Without valueColor the second style entry is
  // false, which React Native skips.
  const fact = (title: string, value: string, valueColor?: string) => (
    <View style={styles.fact}>
      <Text style={styles.label}>{title}</Text>
      <Text style={[styles.text, valueColor !== undefined && { color: valueColor }]} numberOfLines={2}>
        {value}
      </Text>
    </View>
  );

  return (
    <PressableCard holdsButton={Boolean(children)} onPress={onPress} style={styles.row}>
      <View style={styles.first}>
        <Text style={styles.name} numberOfLines={2}>
          {name || '暂无数据'}
        </Text>
        <View style={styles.stars} accessibilityLabel={`意愿${customerWishes ?? 0}星`}>
          {Array.from({ length: Math.max(0, customerWishes ?? 0) }, (_, star) => (
            <Star key={star} size={scaleSize(26)} color={GOLD} fill={GOLD} />
          ))}
        </View>
        {hasFollowUps && (
          <Text style={[styles.waiting, { color: waitingColor(customer) }]}>
            {lastFollowTimeShow(lastFollowTime, currentTime ?? undefined)}
          </Text>
        )}
      </View>
      {deals.length > 0 && <HouseTypeLabel type={0} labelList={['成交', ...deals]} />}
      <View style={styles.fact}>
        <Text style={styles.label}>客户需求:</Text>
        <HouseTypeLabel type={1} labelList={demandKinds(customer.requirementType)} />
      </View>
      {fact('跟进信息:', replaceEmpty(memo) || '暂无动态')}
      <View style={styles.last}>
        <View style={styles.origin}>
          {fact('委托时间:', splitStrings(createTime))}
          {fact(label, text, color)}
        </View>
        {children}
      </View>
    </PressableCard>
  );
}

/**
 * Declared below the component that uses it, which works because it is read when a row renders,
 * after the module has been evaluated.
 */
const GOLD = '#F5A623';

const styles = StyleSheet.create({
  row: {
    gap: scaleSize(14),
    paddingHorizontal: scaleSize(32),
    paddingVertical: scaleSize(28),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  first: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12) },
  name: { flexShrink: 1, fontSize: setSpText(32), fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TEXT_VVI_COLOR },
  stars: { flex: 1, flexDirection: 'row', gap: scaleSize(4) },
  waiting: { fontSize: setSpText(26) },
  fact: { flexDirection: 'row', gap: scaleSize(12) },
  label: { flexShrink: 0, fontSize: setSpText(26), lineHeight: scaleSize(38), color: TEXT_COLOR.T_999 },
  text: { flexShrink: 1, fontSize: setSpText(26), lineHeight: scaleSize(38), color: TEXT_COLOR.T_666 },
  last: { flexDirection: 'row', alignItems: 'flex-end', gap: scaleSize(16) },
  origin: { flex: 1, gap: scaleSize(10) },
});
