/*
 * Shows a contract for approval and keeps the contract in two places. getRecord returns it inside
 * the record for the layout, and also puts it in state, because the main body hook runs outside
 * the page and needs its id and signType. A contract signed on paper is ready only once its main
 * body pages are known; others are ready without them.
 */
import { useState } from 'react';
import { ApprovalDetailPage, type ApprovalDetailParams } from '@/component/shared/approval/ApprovalDetailPage';
import { useContractReading } from '@/component/shared/contracts/useContractReading';
import { isBeingSigned } from '@/core/contractStatus';
import { listOf, useLoad } from '@/core/hooks/useLoad';
import { pendingRequests } from '@/core/http/PendingRequests';
import type { ScreenProps } from '@/core/routes';
import { approvalApi } from '@/services/approvalService';
import type { ContractDetailRecord } from '@/services/contractRecords';
import { contractApi } from '@/services/contractService';
import { ContractPages } from './ContractPages';
import { openContractPdf } from './openContractPdf';

interface Params extends ApprovalDetailParams {
  /** "租赁" for a rental. */
  contractType?: string;
}

const ON_PAPER = 1;

/** An agent wants to have a contract sealed. */
export default function ApprovalContractDetail({ params: { taskId, type, contractType } }: ScreenProps<Params>) {
  const isRental = contractType === '租赁';
  const readContract = useContractReading();
  const [contract, setContract] = useState<ContractDetailRecord>();
  const { contractId = '', signType } = contract ?? {};
  // Stays idle until getRecord has stored a contract whose signType is 1. Before that signType is
  // undefined, so the missing id is never sent.
  const mainBody = useLoad(() => contractApi.getMainBodyContractList({ id: contractId }), [contractId], {
    isWaiting: signType !== ON_PAPER,
  });

  return (
    <ApprovalDetailPage
      title="合同审核"
      taskId={taskId}
      taskType={type}
      fromPage="ApprovalContractDetail"
      getRecord={async () => {
        const step = pendingRequests.steps();
        const record = await approvalApi.getContractDetailInfo(taskId);
        const found = record && (await step(() => readContract(record.contractId, isRental)));
        // Set even when nothing was found, which clears an earlier contract and puts the main body
        // load back to waiting.
        setContract(found);
        // Gives the layout and the PDF link a record that surely has its contract, or nothing at
        // all.
        return found && { ...record, contract: found };
      }}
      link={(record) =>
        hasPdf(record.contract) ? { text: '预览合同', onPress: () => openContractPdf(record.contract) } : undefined
      }
      hasBarePass
      isReady={signType !== ON_PAPER || listOf(mainBody) !== undefined}
      layout={(record, parts) => (
        <ContractPages record={record} mainBody={mainBody} isRental={isRental} parts={parts} />
      )}
    />
  );
}

/** One in the simple form has none, and one for the phones of its parties has it once they have signed. */
const hasPdf = (contract: ContractDetailRecord) =>
  contract.contractMode !== 2 && Boolean(contract.contractUrl) && !isBeingSigned(contract);
