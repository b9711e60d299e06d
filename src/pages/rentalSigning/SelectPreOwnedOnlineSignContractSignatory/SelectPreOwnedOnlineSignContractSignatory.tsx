/*
 * Wires the shared SignatoryChooser to the calls for sales: one loads the people, the other sends
 * the contract to those chosen. The chooser calls `sent` once sending has succeeded, and from
 * there the pages that show this contract are told before the screen closes.
 */
import { events } from '@/core/events';
import { useScreen } from '@/core/hooks/useScreen';
import type { ScreenProps } from '@/core/routes';
import { preOwnedOnlineSignApi } from '@/services/onlineSignService';
import { refreshDeal } from '../parts/refreshContractPages';
import { SignatoryChooser } from '../parts/SignatoryChooser';

interface Params {
  contractId: string;
  contractNo: string;
  /** Tells the preview that the contract was sent. */
  callbakcFromPage?: (sent: { lookModel: 'progress' }) => void;
}

/** Sends the contract of a sale to its parties. */
export default function SelectPreOwnedOnlineSignContractSignatory({ params }: ScreenProps<Params>) {
  const { contractId, contractNo, callbakcFromPage } = params;
  const { closeScreen } = useScreen();

  // Does not run after a failed sending, so the preview turns to progress just for a contract that
  // went out.
  const sent = () => {
    callbakcFromPage?.({ lookModel: 'progress' });
    events.emit('RefreshPreOwnedContractDetail');
    refreshDeal();
    closeScreen();
  };
  return (
    <SignatoryChooser
      contractId={contractId}
      isRental={false}
      load={preOwnedOnlineSignApi.getVerifyCustomInfo}
      send={(customerInfos) => preOwnedOnlineSignApi.sendPreOwnedSign({ contractId, contractNo, customerInfos })}
      onSent={sent}
    />
  );
}
