/*
 * Shows the uploaded papers of a rental for approval. Fetching the record stores its contractId,
 * which releases two further loads: the photos and the contract with the names of the parties.
 * Only the photos hold back readiness; the names may arrive later.
 */
import { useState } from 'react';
import { ApprovalDetailPage, type ApprovalDetailParams } from '@/component/shared/approval/ApprovalDetailPage';
import { LoadedCard } from '@/component/shared/details/LoadedCard';
import { listOf, useLoad } from '@/core/hooks/useLoad';
import type { ScreenProps } from '@/core/routes';
import { approvalApi } from '@/services/approvalService';
import { contractApi } from '@/services/contractService';
import { warrantApi } from '@/services/warrantService';
import { ReviewedFiles } from './ReviewedFiles';

/** An agent has handed in the papers of both parties of a rental. */
export default function ApprovalRenAttachmentUpload({ params: { taskId } }: ScreenProps<ApprovalDetailParams>) {
  const [contractId, setContractId] = useState('');
  // Both loads share this condition, so neither asks for a contract before its id is known.
  const isWaiting = !contractId;
  const photos = useLoad(() => warrantApi.loadSubjectContract(contractId), [contractId], { isWaiting });
  // Undefined means the list isn't known yet; in that state the page shows a card carrying the
  // load's state instead of the files.
  const papers = listOf(photos);
  const contract = useLoad(() => contractApi.getContractDetail(contractId, true), [contractId], { isWaiting });

  return (
    <ApprovalDetailPage
      title="备件上传审核"
      taskId={taskId}
      fromPage="ApprovalRenAttachmentUpload"
      getRecord={async () => {
        const record = await approvalApi.getAttachmentDetail(taskId);
        setContractId(record?.contractId ?? '');
        return record;
      }}
      isReady={papers !== undefined}
      decidesInPlace
    >
      {(record) =>
        papers ? (
          <ReviewedFiles photos={papers} parties={contract.data} task={record} />
        ) : (
          <LoadedCard title="备件信息" load={photos}>
            {() => null}
          </LoadedCard>
        )
      }
    </ApprovalDetailPage>
  );
}
