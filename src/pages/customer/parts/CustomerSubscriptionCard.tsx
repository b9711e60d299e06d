/*
 * Draws a subscription to a new home as a card of fixed height, with a head, eight labelled lines
 * and, on the full card, a stamp. Status text and colour are looked up once and shared by the head
 * and the stamp. Line handles missing values and the copy button, so the card only prepares the
 * texts. A press opens the detail page with the row itself as its data.
 */
import { StyleSheet, View } from 'react-native';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { Text } from '@/component/PQComponent/Text';
import { CopyButton } from '@/component/shared/contact/CopyButton';
import { ReviewStamp } from '@/component/shared/details/ReviewStamp';
import { scaleSize, setSpText } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { FONT_WEIGHT, TEXT_COLOR } from '@/core/ThemeTokens';
import { numberWithComma } from '@/core/utils/money';
import { reportDeclarationColor, showDeclarationStatus } from '@/core/utils/statusDictionaries';
import type { SubscriptionRow } from '@/services/newHomeReportRecords';

interface Props {
  item: SubscriptionRow;
  /** 0 the compact card, any other value the full one. */
  type: number;
}

/**
 * The status that gets no stamp, even on the full card; its text still shows in the head.
 */
const WAITING = 0;

/**
 * A missing amount and an amount of 0 both give an empty text, which Line then shows as 暂无数据
 * instead of a price.
 */
const amountText = (amount?: number) => (amount ? `￥${numberWithComma(amount)}` : '');

/** A new home that the customer has subscribed to. */
export function CustomerSubscriptionCard({ item, type }: Props) {
  const status = showDeclarationStatus(item.status);
  const color = reportDeclarationColor(item.status);
  // The whole row is passed along, with the three mode flags all false.
  const open = () =>
    NavigationService.goPage({ add: false, edit: false, rEdit: false, data: item }, 'CustomerDealDetailNew');

  return (
    <PressableCard holdsButton style={styles.card} onPress={open}>
      <View style={styles.head}>
        <Text style={styles.name} numberOfLines={1}>
          {item.estateName}
        </Text>
        <Text style={[styles.text, { color }]}>{status}</Text>
      </View>
      <Line label="报备单号" value={item.reportNum || '-'} copied={item.reportNum} />
      <Line label="认购编号" value={item.subscribeNum || '-'} copied={item.subscribeNum} />
      <Line label="客源" value={item.customName} isBlue />
      <Line label="认购时间" value={item.subscribeTime} />
      <Line label="成交佣金" value={amountText(item.commission)} />
      <Line label="成交GMV" value={amountText(item.money)} />
      <Line label="楼盘地址" value={item.estateAddress} />
      <Line label="成交门店" value={`${item.storeName ?? ''}-${item.userName ?? ''}`} />
      {type !== 0 && item.status !== WAITING && <ReviewStamp text={status} color={color} style={styles.stamp} />}
    </PressableCard>
  );
}

/**
 * The value and the copied text are separate because the card shows '-' for a missing number.
 * Taking the clipboard text from the value would offer that dash for copying.
 */
interface LineProps {
  label: string;
  value?: string;
  isBlue?: boolean;
  /** Goes to the clipboard. */
  copied?: string;
}

/**
 * An empty or missing value becomes 暂无数据. A text that is already filled in passes unchanged, so
 * the two number lines show '-' and the store line shows at least its hyphen.
 */
const Line = ({ label, value, isBlue = false, copied }: LineProps) => (
  <View style={styles.line}>
    <Text style={styles.label}>{`${label}：`}</Text>
    <Text style={[styles.text, isBlue && styles.blue]} numberOfLines={1}>
      {value || '暂无数据'}
    </Text>
    {copied && <CopyButton text={copied} name={label} />}
  </View>
);

/**
 * LINE, HEAD and PADDING feed both the styles and the card's height, which keeps the two in step.
 * The height is 64 + 8 × 48 + 2 × 20 = 488 units. The 8 is the number of Line elements in the
 * card, so adding or removing one means changing it too.
 */
const LINE = 48;
const HEAD = 64;
const PADDING = 20;

/** Design units. */
const SUBSCRIPTION_CARD = HEAD + 8 * LINE + 2 * PADDING;

/**
 * Every line has a fixed height and its value is cut to one row, so long addresses cannot push the
 * content past the card. The stamp is absolute and takes no part in that sum.
 */
const styles = StyleSheet.create({
  card: {
    height: scaleSize(SUBSCRIPTION_CARD),
    paddingVertical: scaleSize(PADDING),
    paddingHorizontal: scaleSize(32),
    backgroundColor: '#FFFFFF',
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(20), height: scaleSize(HEAD) },
  name: { flex: 1, fontSize: setSpText(30), fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  line: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(8), height: scaleSize(LINE) },
  label: { fontSize: setSpText(26), color: TEXT_COLOR.T_999 },
  text: { flexShrink: 1, fontSize: setSpText(26), color: TEXT_COLOR.T_333 },
  blue: { color: TEXT_COLOR.THEME },
  stamp: { position: 'absolute', right: scaleSize(48), top: scaleSize(120) },
});
