/*
 * Draws one pushed customer as a card of fixed height with three ways on: pressing the card opens
 * the details, one button opens the follow-up form and the other starts a call. The grouped
 * customer travels with the navigation, as customerDetails to the details but as customerDetail to
 * the form, which reads it under exactly that key. The status table and the row height are
 * exported because the list page takes its filter options from the one and its row heights from
 * the other.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { callPushedCustomer } from '@/component/shared/contact/callPushedCustomer';
import { HouseTypeLabel } from '@/component/shared/houseCards/HouseTypeLabel';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { demandsOf, type GroupedCustomer, MISSING, pushDay } from '../parts/pushedCustomers';

/** By the code of the follow-up status. */
export const followStates = [
  { label: '未跟进', color: '#FF6010' },
  { label: '已跟进', color: '#3CB298' },
];

/** Design units. */
export const ROW = 454;

/** A customer from a live stream, with what can be done about him at once. */
export function PushedCustomerRow({ customer }: { customer: GroupedCustomer }) {
  // The status code is used as an index: 0 gives 未跟进 and 1 gives 已跟进. A code outside the table
  // gives undefined, so the label falls back to '-' and the colour to that of the surrounding
  // text.
  const state = followStates[customer.followStatus];
  return (
    <View style={styles.place}>
      <PressableCard
        holdsButton
        style={styles.card}
        onPress={() => NavigationService.goPage({ customerDetails: customer }, 'CustomerSourceFollowUpDetails')}
      >
        <View style={styles.line}>
          <Text style={styles.name} numberOfLines={1}>
            {customer.customerName || MISSING}
          </Text>
          <Text style={styles.state}>
            经纪人<Text style={{ color: state?.color }}>{state?.label ?? '-'}</Text>
          </Text>
        </View>
        <HouseTypeLabel type={1} labelList={demandsOf(customer)} />
        <View style={styles.remark}>
          <Text style={styles.remarkText} numberOfLines={2}>
            备注：{customer.remark?.replace(/[\r\n]+/g, '') || MISSING}
          </Text>
        </View>
        <View style={styles.line}>
          <Fact label="推送人:" value={customer.pushName || MISSING} />
          <Fact label="推送时间:" value={pushDay(customer)} />
        </View>
        <View style={styles.buttons}>
          <Button
            size="small"
            type="primary"
            line
            text="写跟进"
            onPress={() => NavigationService.goPage({ customerDetail: customer }, 'EditCustomerFollowUp')}
          />
          <Button size="small" type="primary" text="打电话" onPress={() => callPushedCustomer(customer)} />
        </View>
      </PressableCard>
    </View>
  );
}

/**
 * Two of these share a line equally through flex: 1, and a long value is cut off instead of
 * wrapping, so it adds no height to the fixed row.
 */
const Fact = ({ label, value }: { label: string; value: string }) => (
  <Text style={styles.fact} numberOfLines={1}>
    <Text style={styles.label}>{label} </Text>
    {value}
  </Text>
);

/**
 * The height of place includes the gap above the card, which leaves the card 454 - 16 = 438 units
 * for its content. Two lines of remark need 2 × 40 + 2 × 12 = 104, exactly the minHeight, so short
 * and long remarks take the same room.
 */
const styles = StyleSheet.create({
  place: { height: scaleSize(ROW), paddingTop: scaleSize(16) },
  card: {
    flex: 1,
    justifyContent: 'space-between',
    paddingHorizontal: scaleSize(32),
    paddingVertical: scaleSize(24),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(16) },
  name: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  state: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_666 },
  remark: {
    minHeight: scaleSize(104),
    paddingHorizontal: scaleSize(20),
    paddingVertical: scaleSize(12),
    borderRadius: scaleSize(8),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
  },
  remarkText: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, lineHeight: scaleSize(40), color: TEXT_COLOR.T_666 },
  fact: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_333 },
  label: { color: TEXT_COLOR.T_999 },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: scaleSize(20) },
});
