import { presentStep } from '@/component/shared/contracts/mainBodyForm';
import type { ContractDetailRecord, StatusFlowEntry } from '@/services/contractRecords';

const PRINTED = 5;
/** What one visit to the camera can bring. */
const MOST = 9;
const SUZHOU = '320500';

interface Facts {
  contract: Pick<ContractDetailRecord, 'isSelf' | 'canUploadContract' | 'pdfPageNum' | 'cityType'>;
  flow: readonly StatusFlowEntry[];
  pageCount: number;
  /** The page that customers' deals open, where the number of pages counts in some cities. */
  isOfCustomer: boolean;
}

/** What can be done with the pages of a main body. */
export function mainBodyRules({ contract, flow, pageCount, isOfCustomer }: Facts) {
  const { isSelf, canUploadContract, pdfPageNum = 0, cityType } = contract;
  const isOwn = isSelf === 1;
  const isCounted = isOfCustomer && cityType === SUZHOU;
  const missing = pdfPageNum - pageCount;
  const canChange = isOwn && canUploadContract;
  return {
    canEnterTime: isOwn && presentStep(flow) === PRINTED,
    canChange,
    /** How many photos can be added at once. */
    room: !canChange ? 0 : isCounted ? Math.min(Math.max(missing, 0), MOST) : MOST,
    /** Pages that were handed in stay. */
    keepsStored: isCounted,
    isComplete: pageCount > 0 && missing <= 0,
    count: isCounted ? `${pageCount}/${pdfPageNum}` : pageCount,
  };
}
