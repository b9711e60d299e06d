/*
 * Opens the shared PDF preview screen with the contract's contractUrl as its path.
 */
import { NavigationService } from '@/core/NavigationService';
import type { ContractDetailRecord } from '@/services/contractRecords';

export const openContractPdf = ({ contractUrl }: ContractDetailRecord) =>
  NavigationService.goPage({ httpPath: contractUrl, title: '合同预览' }, 'CommonPdfPreview');
