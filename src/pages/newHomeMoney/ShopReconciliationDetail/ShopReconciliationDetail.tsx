/*
 * Loads one statement by its id, shows its state, totals and orders, and lets the owner confirm it
 * while its `auditStatus` is 11. The record in `load` is both what is drawn and what a
 * confirmation is checked against: the statement is fetched anew, its total compared, and only
 * then is the confirmation posted. Afterwards the list is told by an event and the record is
 * loaded again, so the steps and the button follow the status that the service now gives.
 */
import { View } from 'react-native';
import { Toast } from '@/component/PQComponent/Toast';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { InfoRow } from '@/component/shared/details/InfoRow';
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { Page } from '@/component/shared/page/Page';
import { events } from '@/core/events';
import { useLoad } from '@/core/hooks/useLoad';
import type { ScreenProps } from '@/core/routes';
import { type ShopSettlement, ShopSettlementService } from '@/services/shopSettlementService';
import { CardTitle, cardStyles, StatusCard, SumRow } from '../parts/cards';
import { moneyFormat, NO_VALUE } from '../parts/moneyFormat';
import { SettlementSteps } from '../parts/SettlementSteps';
import { SettlementOrderCard } from './SettlementOrderCard';

/**
 * The status that the list's filter labels '店东待确认'; a confirmation posts 13, labelled '店东待开票'.
 */
const WAITS_FOR_OWNER = 11;

/** A statement of what the store is paid, which its owner confirms. */
export default function ShopReconciliationDetail({ params: { id } }: ScreenProps<{ id: string }>) {
  const load = useLoad(() => ShopSettlementService.getSettlementDetail(id), [id]);

  /** Only what the owner has seen is confirmed: a commission may have been changed since. */
  const postSettlementUpdate = async () => {
    // A failed fetch becomes undefined, and then nothing is posted, since there is no total to
    // compare.
    const newest = await ShopSettlementService.getSettlementDetail(id).catch(() => undefined);
    if (!newest) return;
    // With ¥1,000 on the screen and 980 in the answer, the toast names ¥980 and the reload shows
    // it; the owner has to press again to confirm that sum.
    if (newest.totalAmount !== load.data?.totalAmount) {
      Toast.show(`本次总计可结已变更为${moneyFormat(newest.totalAmount)}，请核对后再确定`);
      return load.reload();
    }
    try {
      await ShopSettlementService.postSettlementUpdate({ settlementId: id, confirmStatus: 13 });
    } catch {
      // The answer may have been lost, or the statement been confirmed on another phone: what holds is loaded.
    }
    // Sent after a failed post too, as the status may have changed all the same;
    // `ShopReconciliationList` renews its rows on it.
    events.emit('refreshShopSettlement');
    await load.reload();
  };

  return (
    <Page
      title="对账单"
      scroll={load.data !== undefined}
      mainButton={
        load.data?.auditStatus === WAITS_FOR_OWNER ? { text: '确定', onPress: postSettlementUpdate } : undefined
      }
    >
      <LoadedRecord load={load} skeleton="estateOperationDetail">
        {(settlement) => <Settlement settlement={settlement} />}
      </LoadedRecord>
    </Page>
  );
}

/**
 * The index is part of each order's key because `reportNo` can be missing, and equal keys would
 * confuse React. Without a `settlementList` the second card shows just its title.
 */
const Settlement = ({ settlement }: { settlement: ShopSettlement }) => (
  <>
    <StatusCard>
      <SettlementSteps status={settlement.auditStatus} />
    </StatusCard>
    <View style={cardStyles.card}>
      <CardTitle text="结佣单信息" />
      <DividerLine type={1} style={cardStyles.belowTitle} />
      <InfoRow title={['门店结佣编号']} content={[settlement.settlementNo || NO_VALUE]} />
      <InfoRow title={['门店名称']} content={[settlement.storeName || NO_VALUE]} />
      <InfoRow title={['结佣方式']} content={[settlement.commissionTypeDesc || NO_VALUE]} />
      <SumRow title="本次总计可结" text={moneyFormat(settlement.totalAmount)} />
      <InfoRow title={['成交佣金']} content={[moneyFormat(settlement.totalCommission)]} />
      <InfoRow title={['本次确认佣金']} content={[moneyFormat(settlement.totalCurrentCommission)]} />
      <InfoRow title={['成交奖']} content={[moneyFormat(settlement.totalDealPrize)]} />
    </View>
    <View style={cardStyles.card}>
      <CardTitle text="订单明细" />
      <DividerLine type={1} style={cardStyles.belowTitle} />
      {settlement.settlementList?.map((order, index) => (
        <SettlementOrderCard key={`${order.reportNo}-${index}`} order={order} />
      ))}
    </View>
  </>
);
