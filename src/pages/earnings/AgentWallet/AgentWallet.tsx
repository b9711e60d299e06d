/*
 * Builds the wallet page: a card of earnings on top, and below it entries that depend on the
 * user's stored rights. The same rights mark the loads for certification as waiting when their
 * rows are not shown. The result of useRealName is passed to usePayee, so the two must stand in
 * this order, and the payee's question is shown in the modal at the end.
 */
import Building2 from 'lucide-react-native/icons/building-2';
import IdCard from 'lucide-react-native/icons/id-card';
import ReceiptText from 'lucide-react-native/icons/receipt-text';
import WalletCards from 'lucide-react-native/icons/wallet-cards';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MenuRow } from '@/component/shared/menus/MenuRow';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { Page } from '@/component/shared/page/Page';
import { AppStorage } from '@/core/AppStorage';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { walletApi } from '@/services/earningsService';
import { personalCenterApi } from '@/services/personalCenterService';
import { BoundText } from '../parts/BoundText';
import { CompanyBadge, RealNameBadge } from '../parts/StateBadge';
import { usePayee } from '../parts/usePayee';
import { loadPerson, ownId, useRealName } from '../parts/useRealName';
import { EarningsCard } from './EarningsCard';

/**
 * Shared by the link on the card and the row below, so both lead to the same page.
 */
const openBills = () => NavigationService.goPage({}, 'AgentWalletRecords');

/** What the network has paid the user, and where it goes. */
export default function AgentWallet() {
  const [rights] = useState(() => AppStorage.get('Authenticate') ?? {});
  const figures = useLoad(() => walletApi.getAgentWalletStatistics(ownId()), []);
  // Uses loadPerson directly, so unlike AccountSetting this page does not store the status.
  const realName = useRealName(loadPerson, { isWaiting: !rights.accountSettings });
  const companies = useLoad(() => personalCenterApi.getCompanyCertIcon(), [], {
    isWaiting: !rights.companyAuthentication,
  });
  const payee = usePayee(realName);

  // The payment account needs accountSettings as well as its own right here. The bills row is the
  // last one unless the company row follows it. For the company badge, a finished load without
  // data counts as 0, while an unfinished or failed one stays undefined, so the badge can tell
  // 'none' from 'not known'.
  return (
    <Page title="我的钱包" scroll>
      <EarningsCard load={figures} onBills={openBills} />
      <View style={styles.entries}>
        {rights.accountSettings && (
          <MenuRow title="实名认证" icon={IdCard} onPress={realName.open}>
            <RealNameBadge status={realName.status} unproven="未认证" />
          </MenuRow>
        )}
        {rights.accountSettings && rights.bindingReceivingAccount && (
          <MenuRow title="收款账户" icon={WalletCards} onPress={payee.open}>
            <BoundText isBound={payee.isBound} />
          </MenuRow>
        )}
        <MenuRow title="我的账单" icon={ReceiptText} onPress={openBills} isLast={!rights.companyAuthentication} />
        {rights.companyAuthentication && (
          <MenuRow
            title="企业实名认证"
            icon={Building2}
            onPress={() => NavigationService.goPage({}, 'EnterpriseCertificate')}
            isLast
          >
            <CompanyBadge uncertified={companies.data ?? (companies.status === 'ready' ? 0 : undefined)} />
          </MenuRow>
        )}
      </View>
      <ConfirmModal {...payee.question} rightBtnText="确定" />
    </Page>
  );
}

const styles = StyleSheet.create({ entries: { marginTop: scaleSize(16) } });
