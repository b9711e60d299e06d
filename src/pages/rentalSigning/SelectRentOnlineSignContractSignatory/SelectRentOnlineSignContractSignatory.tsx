import { events } from '@/core/events';
import { useScreen } from '@/core/hooks/useScreen';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { rentOnlineSignApi } from '@/services/onlineSignService';
import { refreshDeal } from '../parts/refreshContractPages';
import { SignatoryChooser } from '../parts/SignatoryChooser';

interface Params {
  contractId: string;
  contractNo: string;
  /** Where the signing has begun. */
  sourcePage?: string;
}

const contractPages = ['LContractDetail', 'CustomerDealDetailTradeRent'];

/** The screen below those on which the contract was drafted. */
function pageBelow(sourcePage?: string) {
  if (sourcePage !== 'RentContractList') return 'RentNotSignedContractList';
  const { routes = [] } = NavigationService.navigation?.getState() ?? {};
  return routes.findLast(({ name }) => contractPages.includes(name))?.name;
}

/** Sends a rental contract to its parties. */
export default function SelectRentOnlineSignContractSignatory({ params }: ScreenProps<Params>) {
  const { contractId, contractNo, sourcePage } = params;
  const { isOnTop } = useScreen();

  const sent = () => {
    refreshDeal();
    events.emit('RefreshContractDetail');
    events.emit('refreshRentNotSignedContractList');
    if (!isOnTop()) return;
    NavigationService.redirectPage(
      { contractId, contractNo, lookModel: 'progress', sourcePage, isJustSent: true },
      'RentOnlineSignContractPreviewPdf',
      pageBelow(sourcePage),
    );
  };
  return (
    <SignatoryChooser
      contractId={contractId}
      isRental
      load={rentOnlineSignApi.getSignatoryList}
      send={(customerInfos) => rentOnlineSignApi.sendWithSealToSignatory({ contractId, contractNo, customerInfos })}
      onSent={sent}
    />
  );
}
