/*
 * Wires the shared SignatoryChooser to the calls for rentals and, after sending, rearranges the
 * navigation. The drafting pages give way to the page of the contract, and the preview opens in
 * its progress mode. The route stack decides whether a contract page is already there or has to be
 * put in first.
 */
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
  /** Of the terms that were read. */
  revision?: number;
  /** Where the signing has begun. */
  sourcePage?: string;
}

const contractPages = ['LContractDetail', 'CustomerDealDetailTradeRent'];
const draftingPages = [
  'RentNotSignedContractList',
  'RentOnlineSignContractVerify',
  'EditRentOnlineSignContractCustomerInfo',
];

/** Leaves the drafting behind: below what comes next lies the page of the contract. */
function returnToContract(contractId: string) {
  const { routes = [] } = NavigationService.navigation?.getState() ?? {};
  // Takes the route just before the first drafting page: in [Home, LContractDetail,
  // RentOnlineSignContractVerify] that page is at 2, so the opener is at 1. If no drafting page is
  // found the index is -2, and the opener is undefined.
  const opener = routes[routes.findIndex(({ name }) => draftingPages.includes(name)) - 1]?.name;
  if (contractPages.includes(opener)) return opener;
  NavigationService.redirectPage({ id: contractId, contractType: '租赁' }, 'LContractDetail', opener);
  return 'LContractDetail';
}

/** Sends a rental contract to its parties. */
export default function SelectRentOnlineSignContractSignatory({ params }: ScreenProps<Params>) {
  const { contractId, contractNo, revision } = params;
  const { isOnTop } = useScreen();

  const sent = () => {
    refreshDeal();
    events.emit('RefreshContractDetail');
    // The refreshes above run in any case, but whoever has moved to another screen while sending
    // is not pulled away from it.
    if (!isOnTop()) return;
    // The arguments are evaluated first, so returnToContract has made its own redirect, where one
    // is needed, before this one starts.
    NavigationService.redirectPage(
      { contractId, contractNo, lookModel: 'progress', sourcePage: 'RentContractList', isJustSent: true },
      'RentOnlineSignContractPreviewPdf',
      returnToContract(contractId),
    );
  };
  return (
    <SignatoryChooser
      contractId={contractId}
      isRental
      load={rentOnlineSignApi.getSignatoryList}
      send={(customerInfos) =>
        rentOnlineSignApi.sendWithSealToSignatory({ contractId, contractNo, revision, customerInfos })
      }
      onSent={sent}
    />
  );
}
