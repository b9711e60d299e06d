/*
 * Draws an approval card from two sources. Title, subtitle and detail lines come from the message,
 * with KINDS supplying name, icon and lines by card type; the present status comes from the im
 * part of the app store, matched by msgId. Until the store has an answer, Status shows a spinner.
 * A tap hands the card to openOaDetail, together with whether the user sent it.
 */
import CalendarCheck from 'lucide-react-native/icons/calendar-check';
import CalendarOff from 'lucide-react-native/icons/calendar-off';
import ClockPlus from 'lucide-react-native/icons/clock-plus';
import FileCheck from 'lucide-react-native/icons/file-check';
import ReceiptText from 'lucide-react-native/icons/receipt-text';
import { ActivityIndicator, Pressable, StyleSheet, Text, View } from 'react-native';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { NetworkPicture } from '@/device/NetworkPicture';
import type { OaCardItem } from '@/im/chatItem';
import type { ImOaCard } from '@/im/messageTypes';
import { useAppSelector } from '@/store/appStore';
import { openOaDetail } from './openOaDetail';

/**
 * What sets one type of approval apart: a name for cards without a title, an icon and colour for
 * cards without an image, and the detail lines.
 */
interface Kind {
  name: string;
  Icon: typeof ClockPlus;
  color: string;
  /**
   * The lines are built from the card at render time. A missing value is allowed and shows as a
   * dash; the unit is put behind the value.
   */
  lines: (card: ImOaCard) => [label: string, value: string | undefined, unit?: string][];
}

/**
 * Keyed by the type of the card. The undefined in the value type makes callers deal with types
 * that have no entry.
 */
const KINDS: Record<number, Kind | undefined> = {
  1: {
    name: '加班审批',
    Icon: ClockPlus,
    color: '#337DE0',
    lines: ({ overtimeUserName, startTime, endTime }) => [
      ['加班人：', overtimeUserName],
      ['开始时间：', startTime],
      ['结束时间：', endTime],
    ],
  },
  2: {
    name: '补卡审批',
    Icon: CalendarCheck,
    color: '#1F9A80',
    lines: ({ startTime, reissueApplyReason }) => [
      ['补卡时间：', startTime],
      ['补卡理由：', reissueApplyReason],
    ],
  },
  3: {
    name: '请假审批',
    Icon: CalendarOff,
    color: '#E59A1C',
    lines: ({ leaveType, startTime, endTime }) => [
      ['请假类型：', leaveType],
      ['开始时间：', startTime],
      ['结束时间：', endTime],
    ],
  },
  4: {
    name: '报销审批',
    Icon: ReceiptText,
    color: '#7B66D9',
    // With a refundPrice of 120 the first line reads "报销金额：120元"; without one it reads "报销金额：-元",
    // as the unit is added either way.
    lines: ({ refundPrice, refundType, startTime }) => [
      ['报销金额：', refundPrice, '元'],
      ['报销类型：', refundType],
      ['费用时间：', startTime],
    ],
  },
};

/**
 * Used for a statusType that has no entry in STATUS_COLORS.
 */
const WAITING_COLOR = '#FF6010';
/**
 * Keyed by statusType: 3 gives #E64340, while 1 has no entry and falls back to WAITING_COLOR.
 */
const STATUS_COLORS: Record<number, string | undefined> = { 2: '#3CB298', 3: '#E64340', 4: '#999999', 9: '#999999' };

interface Props {
  currentMessage: OaCardItem;
  /** The signed-in user has sent it. */
  isCurrent: boolean;
}

/** An approval with its present status; a tap opens it. */
export function OaCardView({ currentMessage: card, isCurrent }: Props) {
  // Type 5, for example, has no kind: the title falls back to a dash if the card has none, no
  // detail lines appear, and Icon draws its grey default.
  const kind = KINDS[card.type];
  return (
    <Pressable
      onPress={() => openOaDetail(card, isCurrent)}
      accessibilityRole="button"
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    >
      <View style={styles.head}>
        <Icon uri={card.iconUrl} kind={kind} />
        <Text style={styles.title} numberOfLines={1}>
          {card.title || kind?.name || '-'}
        </Text>
        <Status card={card} />
      </View>
      <Text style={styles.subTitle}>{card.subTitle}</Text>
      {kind?.lines(card).map(([label, value, unit = '']) => (
        <Text key={label} style={styles.line}>
          {label + (value || '-') + unit}
        </Text>
      ))}
    </Pressable>
  );
}

function Icon({ uri, kind }: { uri: string; kind?: Kind }) {
  // An image that comes with the card wins over the drawn icon of its kind.
  if (uri) return <NetworkPicture uri={uri} style={styles.icon} />;
  // Renamed to Drawn because Icon is already this component, and JSX takes a capitalised name for
  // a component.
  const { Icon: Drawn, color } = kind ?? { Icon: FileCheck, color: TEXT_COLOR.T_999 };
  return <Drawn size={ICON} color={color} />;
}

/** Turns until the approval system has been asked. */
function Status({ card }: { card: OaCardItem }) {
  // The record is found by msgId, so the status belongs to this one message, not to the approval
  // as such.
  const known = useAppSelector(({ im }) => im.oaNotAuditCard.find(({ msgId }) => msgId === card.msgId));
  // Covers both a message without a record and a record whose hasAgainAsk is not set yet. The
  // status in the message may be out of date, so it is held back until then. The spinner takes the
  // box of an icon.
  if (!known?.hasAgainAsk) return <ActivityIndicator size="small" color={TEXT_COLOR.T_999} style={styles.icon} />;
  const color = STATUS_COLORS[known.statusType] ?? WAITING_COLOR;
  // The text falls back to the one sent with the message, but the colour still follows the
  // statusType of the record.
  return <Text style={[styles.status, { color }]}>{known.status || card.status}</Text>;
}

/**
 * Shared by the head's height, the image, the drawn icon and the spinner, so the head keeps its
 * height when the status arrives.
 */
const ICON = scaleSize(36);

const styles = StyleSheet.create({
  card: {
    width: scaleSize(492),
    paddingHorizontal: scaleSize(24),
    paddingVertical: scaleSize(32),
    borderWidth: pixelRatio(1),
    borderColor: 'rgba(25, 31, 37, 0.12)',
    borderRadius: scaleSize(8),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  pressed: { opacity: 0.85 },
  head: { height: ICON, flexDirection: 'row', alignItems: 'center', gap: scaleSize(12) },
  icon: { width: ICON, height: ICON },
  title: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.T_333 },
  status: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE },
  subTitle: {
    marginTop: scaleSize(24),
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.T_333,
  },
  line: { marginTop: scaleSize(12), fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_333 },
});
