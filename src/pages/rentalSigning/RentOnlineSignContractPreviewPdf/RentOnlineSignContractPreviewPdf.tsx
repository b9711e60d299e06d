/*
 * Shows a rental contract and offers what its state allows: sending it, changing it, or watching
 * the signatures come in. `SigningPreview` holds the document and calls `barOf` with the record to
 * get the buttons. Sending leads to the signatory page, and changing leads back to the draft. The
 * first look at the progress also brings up a guide, and a completed signing refreshes the deal
 * and the contract detail.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { AppStorage } from '@/core/AppStorage';
import { isBeforeSigned } from '@/core/contractStatus';
import { events } from '@/core/events';
import { useScreen } from '@/core/hooks/useScreen';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import type { ContractDetailRecord } from '@/services/contractRecords';
import { rentOnlineSignApi } from '@/services/onlineSignService';
import { refreshDeal } from '../parts/refreshContractPages';
import { SigningGuide } from '../parts/SigningGuide';
import { type LookModel, SigningPreview } from '../parts/SigningPreview';
import { usePreviewedContract } from '../parts/usePreviewedContract';

interface Params {
  contractId: string;
  contractNo: string;
  /** "preview" until it is sent. */
  lookModel?: LookModel;
  /**
   * Set when the guide should not appear at all.
   */
  notGuide?: boolean;
  /** Where the signing has begun. */
  sourcePage?: string;
  /** It opens with the message that the contract was sent. */
  isJustSent?: boolean;
}

/** A rental contract that was drafted on the phone: read, changed, sent and followed until it is signed. */
export default function RentOnlineSignContractPreviewPdf({ params }: ScreenProps<Params>) {
  const { contractId, contractNo, lookModel = 'preview', notGuide = false, sourcePage = '', isJustSent } = params;
  const { closeScreen } = useScreen();
  const contract = usePreviewedContract(contractId, true, isJustSent);
  // Moves one way only, from "waits" to "shown" to "seen", so the guide comes up at most once
  // while the screen lives.
  const [guide, setGuide] = useState<'waits' | 'shown' | 'seen'>(notGuide ? 'seen' : 'waits');
  const { rentOnlineSign } = AppStorage.get('Authenticate') ?? {};

  // Replaces this screen, so going back from the draft does not land on a preview of the text
  // before the change. The record's `houseNo` travels as `houseCode`, the name used by the
  // drafting pages.
  const change = ({ houseId, houseNo, customerId, contractTemplateCode }: ContractDetailRecord) =>
    NavigationService.replacePage(
      { contractId, contractNo, houseId, houseCode: houseNo, customerId, contractTemplateCode, sourcePage },
      DRAFTING,
    );
  // Opens on top of the preview, which stays underneath to return to. The `revision` comes from
  // the record just shown.
  const choose = ({ revision }: ContractDetailRecord) =>
    NavigationService.goPage({ contractId, contractNo, revision, sourcePage }, 'SelectRentOnlineSignContractSignatory');

  const barOf = (record: ContractDetailRecord, openProgress: () => void, isReadable: boolean) => {
    // Without the right to sign online, or once the contract is past the stage before signing,
    // there are no buttons at all.
    if (!rentOnlineSign || !isBeforeSigned(record.contractStatus)) return {};
    // Read straight from the route, so the mode is the one this screen was opened with.
    if (lookModel === 'preview') {
      return {
        footer: <Button type="primary" line text="上一步" onPress={closeScreen} style={styles.button} />,
        mainButton: { text: '签章发送给客户', disabled: !isReadable, onPress: () => choose(record) },
      };
    }
    // Changing is open only to a record with `isSelf` 1. Following depends on `signType`: 0 and 2
    // get the progress button, while a 1 leaves the main place empty.
    return {
      footer: record.isSelf === 1 && (
        <Button type="primary" line text="修改" onPress={() => change(record)} style={styles.button} />
      ),
      mainButton: FOLLOWED.includes(record.signType) ? { text: '签署进度', onPress: openProgress } : undefined,
    };
  };

  return (
    <>
      <SigningPreview
        contractId={contractId}
        contract={contract}
        isRental
        lookModel={lookModel}
        barOf={barOf}
        confirmComplete={() => rentOnlineSignApi.confirmSignComplete(contractId, true)}
        onCompleted={() => {
          refreshDeal();
          events.emit('RefreshContractDetail');
        }}
        onProgressOpened={() => guide === 'waits' && setGuide('shown')}
      />
      {guide === 'shown' && (
        <SigningGuide
          text={'各方都签署后，关闭此窗口\n点击“确认签署完成”，合同即生效'}
          buttonText="知道了"
          onClose={() => setGuide('seen')}
        />
      )}
    </>
  );
}

/**
 * Declared below the component but read only on a press, when the module has long been evaluated.
 */
const DRAFTING = 'EditRentOnlineSignContractCustomerInfo';
/** The `signType` of contracts whose parties sign one after the other. */
const FOLLOWED = [0, 2];

const styles = StyleSheet.create({ button: { flex: 1, width: 'auto' } });
