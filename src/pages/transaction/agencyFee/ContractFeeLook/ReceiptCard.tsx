/*
 * Draws one received payment as a card with its time, amount, payer, way to pay and remark. It
 * holds no state and makes no requests; the receipt and the readable name of the way to pay both
 * come from the list screen. A payer whose code does not match CUSTOMER is labelled as the owner,
 * so a further role would need a branch of its own here. An empty remark becomes "--".
 */
import { StyleSheet, Text, View } from 'react-native';
import { Avatar } from '@/component/shared/contact/Avatar';
import { FactRow } from '@/component/shared/details/FactRow';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { isCode } from '@/core/utils/isCode';
import type { CollectionRecord } from '@/services/contractRecords';
import { CUSTOMER } from '../feeAmounts';

interface Props {
  /**
   * The record carries its own payType, but that is a key; the card leaves it unread and prints
   * the name passed beside it.
   */
  receipt: CollectionRecord;
  /** As people call it. */
  payType: string;
}

/** One payment. */
export const ReceiptCard = ({ receipt: { payTime, payPrice, payRole, remark }, payType }: Props) => (
  <View style={styles.card}>
    <View style={styles.head}>
      <Avatar />
      <Text style={styles.title}>收款</Text>
      <Text style={styles.time}>{payTime}</Text>
    </View>
    <View style={styles.notice}>
      <Text style={styles.label}>收款到账通知</Text>
      <Text style={styles.price}>¥{payPrice}</Text>
    </View>
    <FactRow label="付款方" value={isCode(payRole, CUSTOMER) ? '客户' : '业主'} isRight />
    <FactRow label="支付方式" value={payType} isRight />
    <FactRow label="收款说明" value={remark || '--'} isRight />
  </View>
);

const styles = StyleSheet.create({
  card: {
    gap: scaleSize(16),
    marginTop: scaleSize(20),
    marginHorizontal: scaleSize(24),
    padding: scaleSize(28),
    borderRadius: scaleSize(20),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(16) },
  title: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE },
  time: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  notice: {
    alignItems: 'center',
    gap: scaleSize(8),
    marginBottom: scaleSize(8),
    paddingVertical: scaleSize(24),
    borderBottomWidth: 1,
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  price: { fontSize: TEXT_FONTSIZE.TEXT_22_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  label: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, lineHeight: scaleSize(40), color: TEXT_COLOR.T_999 },
});
