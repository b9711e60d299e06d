/*
 * Lays out one order of a statement as a card in four groups with lines between them: its numbers,
 * the agent and store, the purchase, and the amounts. Texts that are undefined or empty read
 * `NO_VALUE`, while amounts go through `moneyFormat`, which still shows 0 as '¥0'. The unit m² is
 * joined on only when there is an area, so it doesn't stand alone. The agent's group has a `View`
 * of its own because the tag and the call button are placed absolutely against it; without that
 * wrapper they would be placed against the whole card.
 */
import { StyleSheet, Text, View } from 'react-native';
import { ContactButton } from '@/component/shared/contact/ContactButton';
import { CopyButton } from '@/component/shared/contact/CopyButton';
import { callNumber } from '@/component/shared/contact/callNumber';
import { InfoRow } from '@/component/shared/details/InfoRow';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { SettlementOrder } from '@/services/shopSettlementService';
import { moneyFormat, NO_VALUE } from '../parts/moneyFormat';

/** One sale of a statement: who made it, what was bought, what is paid for it. */
export const SettlementOrderCard = ({ order }: { order: SettlementOrder }) => (
  <View style={styles.order}>
    <View style={styles.bar} />
    <InfoRow title={['报备单号']} content={[order.reportNo || NO_VALUE]} />
    <InfoRow title={['认购单号']} content={[order.subscribeNum || NO_VALUE]} />
    <View style={styles.line} />
    <View>
      <InfoRow title={['成交人姓名']} content={[order.agentName || NO_VALUE]} style={styles.besideTag} />
      <AgentPhone phone={order.agentPhone} />
      <InfoRow title={['对账门店']} content={[order.storeName || NO_VALUE]} />
      <View style={styles.agent}>
        <Text style={styles.tag}>成交人</Text>
        <ContactButton way="call" name={order.agentName} onPress={() => callNumber(order.agentPhone)} />
      </View>
    </View>
    <View style={styles.line} />
    <InfoRow title={['认购时间']} content={[order.subscribeTime || NO_VALUE]} />
    <InfoRow title={['楼盘名称']} content={[order.houseName || NO_VALUE]} />
    <InfoRow title={['楼盘地址']} content={[order.houseAddress || NO_VALUE]} numberofLine={2} />
    <InfoRow title={['房间']} content={[order.roomInfo || NO_VALUE]} />
    <InfoRow title={['建筑面积']} content={[order.area ? `${order.area}m²` : NO_VALUE]} />
    <View style={styles.line} />
    <InfoRow title={['成交佣金']} content={[moneyFormat(order.commission)]} />
    <InfoRow title={['本次确认佣金']} content={[moneyFormat(order.currentCommission)]} />
    <InfoRow title={['成交奖']} content={[moneyFormat(order.dealPrize)]} />
  </View>
);

/**
 * A row of its own rather than an `InfoRow`, as the copy button stands right beside the number.
 * Without a phone only the label is left, so there is no button that would copy nothing.
 */
const AgentPhone = ({ phone }: { phone?: string }) => (
  <View style={styles.phone}>
    <Text style={styles.phoneLabel}>成交电话:</Text>
    {phone ? (
      <>
        <Text style={styles.phoneNumber}>{phone}</Text>
        <CopyButton text={phone} name="成交电话" />
      </>
    ) : null}
  </View>
);

/**
 * `bar` and `agent` are absolute and take no room in the column. That is why `besideTag` keeps 140
 * free on the right of the name row: a long name would otherwise run under the tag and the call
 * button. `overflow: 'hidden'` on `tag` cuts its background to the rounded corners.
 */
const styles = StyleSheet.create({
  order: {
    marginHorizontal: scaleSize(24),
    marginTop: scaleSize(20),
    paddingBottom: scaleSize(24),
    borderRadius: scaleSize(12),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_IV_COLOR,
  },
  bar: {
    position: 'absolute',
    top: scaleSize(28),
    left: 0,
    width: scaleSize(6),
    height: scaleSize(28),
    borderRadius: scaleSize(3),
    backgroundColor: TEXT_COLOR.THEME,
  },
  line: {
    height: pixelRatio(1),
    marginTop: scaleSize(24),
    marginHorizontal: scaleSize(24),
    backgroundColor: LINE_COLOR.LINE_GRAY_I_COLOR,
  },
  agent: { position: 'absolute', top: scaleSize(20), right: scaleSize(24), alignItems: 'flex-end', gap: scaleSize(12) },
  besideTag: { marginRight: scaleSize(140) },
  tag: {
    paddingHorizontal: scaleSize(12),
    paddingVertical: scaleSize(4),
    borderRadius: scaleSize(6),
    overflow: 'hidden',
    fontSize: TEXT_FONTSIZE.TEXT_11_SIZE,
    color: TEXT_COLOR.THEME,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_E4F1FF,
  },
  phone: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(10),
    marginTop: scaleSize(24),
    marginLeft: scaleSize(24),
  },
  phoneLabel: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_999 },
  phoneNumber: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.THEME },
});
