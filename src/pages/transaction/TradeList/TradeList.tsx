/*
 * Holds the three tabs of an order and the data the first of them shares with the footer.
 * `useOrder` loads the detail and state here, above the tabs, so they survive a change of tab; the
 * papers and the progress load in their own tabs, which are mounted only while chosen.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Page } from '@/component/shared/page/Page';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import type { ScreenProps } from '@/core/routes';
import { BACKGROUND_COLOR } from '@/core/ThemeTokens';
import type { WarrantInfo as Order } from '@/services/warrantRecords';
import { BackupFileList } from './BackupFileList';
import { OrderActions } from './OrderActions';
import { offeredActions } from './offeredActions';
import { TransactionDetailTab } from './TransactionDetailTab';
import { TransactionProgress } from './TransactionProgress';
import { useOrder } from './useOrder';

interface Params {
  warrantId?: string;
  /** The row that was tapped. */
  WarrantInfo: Order;
  /** 1 when it was found among the final orders. */
  typeIndex?: number;
  /** Officers can be assigned here. */
  isAvailable?: boolean;
}

const tabs = ['交易单详情', '备件列表', '交易进度'];

/** How one sold house is transferred: what was agreed, its papers, and the steps. */
export default function TradeList({ params }: ScreenProps<Params>) {
  // The key makes React build a new `OpenOrder` for another order, so neither the chosen tab nor
  // loaded data carries over from the previous one.
  return <OpenOrder key={params.WarrantInfo.warrantId} {...params} />;
}

function OpenOrder({ WarrantInfo: row, typeIndex, isAvailable = false }: Params) {
  const [tabIndex, setTabIndex] = useState(0);
  const order = useOrder(row.warrantId);
  // The tapped row fills the page until the detail arrives, then loaded fields win over those of
  // the row. Spreading an undefined `warrantInfo` adds nothing.
  const info = { ...row, ...order.detail.data?.warrantInfo };
  const actions = offeredActions({ info, state: order.state, isAvailable });

  const showTab = (index: number) => {
    // Steps can be completed in the progress tab, so the order is read again on the way back.
    // Tapping the first tab while it is already open reloads nothing.
    if (index === 0 && tabIndex !== 0) order.reload();
    setTabIndex(index);
  };

  return (
    <Page
      title="交易详情"
      footer={tabIndex === 0 && actions.length > 0 && <OrderActions info={info} actions={actions} order={order} />}
    >
      <CaptionTabs captions={tabs} index={tabIndex} onChange={showTab} style={styles.tabs} />
      {tabIndex === 0 && <TransactionDetailTab load={order.detail} warrantId={row.warrantId} typeIndex={typeIndex} />}
      {tabIndex === 1 && <BackupFileList contractId={row.contractId} />}
      {tabIndex === 2 && <TransactionProgress info={info} />}
    </Page>
  );
}

const styles = StyleSheet.create({ tabs: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR } });
