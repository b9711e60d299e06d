/*
 * Loads the wallet of the store and spreads it over the head, the recharge card and the quota
 * card. The cards do not change the loaded detail; what they lead to is announced by an event, and
 * the page loads it anew.
 */
import { DetailsPage } from '@/component/shared/details/DetailsPage';
import { useEvent } from '@/core/events';
import { useLoad } from '@/core/hooks/useLoad';
import { useWholeScreen } from '@/core/hooks/useWholeScreen';
import { callCenterWalletService } from '@/services/callCenterWalletService';
import { QuotaCard } from './QuotaCard';
import { RechargeCard } from './RechargeCard';
import { WalletHead } from './WalletHead';

/** From what a store pays its calls: its owner pays in, and buys quotas for his people. */
export default function StoreCallWallet() {
  const load = useLoad(() => callCenterWalletService.getCallCenterStoreDetail(), []);
  useWholeScreen();
  // Emitted by `QuotaCard` after a purchase and by the payment page after a recharge.
  useEvent('refreshCallCenterStoreDetail', load.reload);

  return (
    <DetailsPage
      load={load}
      title="充值开通"
      isTitled
      picture={(detail) => <WalletHead detail={detail} />}
      sections={(detail) => [
        { content: <RechargeCard storeId={detail.storeId} /> },
        { content: <QuotaCard detail={detail} /> },
      ]}
    />
  );
}
