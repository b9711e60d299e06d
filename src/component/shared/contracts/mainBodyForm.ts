import type { ContractDetailRecord, StatusFlowEntry } from '@/services/contractRecords';

const PRINTED = 5;

interface Facts {
  contract: Pick<ContractDetailRecord, 'signType' | 'isSelf' | 'contractUrl'>;
  /** As `stepsOfFlow` counts it. */
  flow: readonly StatusFlowEntry[];
  pageCount: number;
  isRental: boolean;
}

export const presentStep = (flow: readonly StatusFlowEntry[]) => flow.at(-1)?.index ?? 0;

/** The contract was printed with its seal, or has gone on from there. */
export const isPrinted = (flow: readonly StatusFlowEntry[]) => presentStep(flow) >= PRINTED;

/** Signed on the phones of its parties, it is a PDF. */
export const hasMainBodyPdf = ({ contract, flow }: Pick<Facts, 'contract' | 'flow'>) =>
  contract.signType === 2 && Boolean(contract.contractUrl) && (isPrinted(flow) || presentStep(flow) < 0);

/** How the signed main body of a contract shows: its photographed pages, its PDF, or not at all. */
export function mainBodyForm({ contract, flow, pageCount, isRental }: Facts): 'photos' | 'pdf' | undefined {
  const hasEnded = presentStep(flow) < 0;
  const isOwnOnPaper = !isRental && contract.isSelf === 1 && contract.signType !== 2;
  if (isOwnOnPaper && (isPrinted(flow) || (hasEnded && pageCount > 0))) return 'photos';
  if (contract.isSelf !== 1 && pageCount > 0) return 'photos';
  return hasMainBodyPdf({ contract, flow }) ? 'pdf' : undefined;
}
