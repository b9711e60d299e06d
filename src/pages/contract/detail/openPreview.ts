/*
 * Chooses the screen on which a contract is read and hands it the parameters it needs. A sale goes
 * to the sale preview, and a rental to the rental preview if the user has the htContract right. A
 * rental without that right goes to the same screen as openReview.
 */
import { AppStorage } from '@/core/AppStorage';
import { isBeingSigned } from '@/core/contractStatus';
import { NavigationService } from '@/core/NavigationService';
import type { ContractDetailRecord } from '@/services/contractRecords';

interface Opener {
  isRental: boolean;
  fwStatus?: string;
}

/** The contract to read, where it can be sent to its parties and followed as well. */
export function openPreview(contract: ContractDetailRecord, opener: Opener) {
  const { contractId, contractNo } = contract;
  if (!opener.isRental) {
    // A sale still being signed opens with its progress; any other sale opens for reading only.
    const lookModel = isBeingSigned(contract) ? 'progress' : 'preview';
    return NavigationService.goPage({ contractId, lookModel }, 'PreOwnedOnlineSignContractPreviewPdf');
  }
  // Read at each call, so the rights stored at that moment decide. With nothing stored the right
  // is missing and the review screen opens.
  const { htContract } = AppStorage.get('Authenticate') ?? {};
  if (!htContract) return openReview(contract, opener);
  NavigationService.goPage(
    { notGuide: true, lookModel: 'progress', contractId, contractNo, sourcePage: 'RentContractList' },
    'RentOnlineSignContractPreviewPdf',
  );
}

/** The contract for its reviewer. */
export const openReview = (contract: ContractDetailRecord, { isRental, fwStatus }: Opener) =>
  NavigationService.goPage(
    {
      id: contract.contractId,
      ContractUrl: contract.contractUrl,
      fwStatus,
      Business: contract.business,
      contractType: isRental,
    },
    'PreviewContract',
  );
