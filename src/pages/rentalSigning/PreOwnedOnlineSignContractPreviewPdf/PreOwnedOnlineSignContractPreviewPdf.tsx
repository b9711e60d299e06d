/*
 * Shows the contract of a sale and decides which buttons stand below it. `SigningPreview` does the
 * reading and following, and asks `barOf` for the buttons that suit the record. Sending happens on
 * the signatory page, which reports back through a callback, and a completed signing refreshes the
 * contract detail and the deal.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { AppStorage } from '@/core/AppStorage';
import { CONTRACT_STATUS, isBeingSigned } from '@/core/contractStatus';
import { events } from '@/core/events';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import type { ContractDetailRecord } from '@/services/contractRecords';
import { preOwnedOnlineSignApi } from '@/services/onlineSignService';
import { refreshDeal } from '../parts/refreshContractPages';
import { type LookModel, SigningPreview } from '../parts/SigningPreview';
import { usePreviewedContract } from '../parts/usePreviewedContract';

interface Params {
  contractId: string;
  lookModel?: LookModel;
}

/** The contract of a sale: read, sent to its parties and followed until it is signed. */
export default function PreOwnedOnlineSignContractPreviewPdf({ params }: ScreenProps<Params>) {
  const { contractId } = params;
  const contract = usePreviewedContract(contractId, false);
  // The route gives only the first value. It is kept as state because sending changes it while
  // this screen stays open.
  const [lookModel, setLookModel] = useState(params.lookModel ?? 'preview');
  const { preOwnedOnlineSign } = AppStorage.get('Authenticate') ?? {};

  const choose = ({ contractNo }: ContractDetailRecord) => {
    // Handed to the signatory page and run from there: the record is read again and the new
    // `lookModel` takes the send button away once it is no longer "preview".
    const callbakcFromPage = (sent: { lookModel: LookModel }) => {
      contract.reload();
      setLookModel(sent.lookModel);
    };
    NavigationService.goPage({ contractId, contractNo, callbakcFromPage }, 'SelectPreOwnedOnlineSignContractSignatory');
  };

  const barOf = (record: ContractDetailRecord, openProgress: () => void, isReadable: boolean) => {
    // All four have to hold: the user's right, an approved contract, a screen still in preview,
    // and online signing opened for this record.
    const canSend =
      preOwnedOnlineSign &&
      record.contractStatus === CONTRACT_STATUS.approved &&
      lookModel === 'preview' &&
      record.openOnlineSign;
    const progress = isBeingSigned(record) && { text: '签署进度', onPress: openProgress };
    // `progress` is false when nobody is signing, and the bar expects undefined for no button.
    if (!canSend) return { mainButton: progress || undefined };
    // Sending takes the main place, so the progress button moves to the footer if there is one.
    return {
      footer: progress && <Button type="primary" line {...progress} style={styles.button} />,
      mainButton: { text: '签章发送给客户', disabled: !isReadable, onPress: () => choose(record) },
    };
  };

  return (
    <SigningPreview
      contractId={contractId}
      contract={contract}
      isRental={false}
      lookModel={lookModel}
      barOf={barOf}
      confirmComplete={() => preOwnedOnlineSignApi.confirmSignComplete(contractId)}
      onCompleted={() => {
        events.emit('RefreshPreOwnedContractDetail');
        refreshDeal();
      }}
    />
  );
}

const styles = StyleSheet.create({ button: { flex: 1, width: 'auto' } });
