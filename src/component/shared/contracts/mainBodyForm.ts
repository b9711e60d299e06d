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

/** How the signed main body of a contract shows: its photographed pages, its PDF, or not at all. */
export function mainBodyForm({ contract, flow, pageCount, isRental }: Facts): 'photos' | 'pdf' | undefined {
  const isSignedOnline = contract.signType === 2;
  const hasEnded = presentStep(flow) < 0;
  const isOwnOnPaper = !isRental && contract.isSelf === 1 && !isSignedOnline;
  if (isOwnOnPaper && (isPrinted(flow) || (hasEnded && pageCount > 0))) return 'photos';
  if (contract.isSelf !== 1 && pageCount > 0) return 'photos';
  return isSignedOnline && contract.contractUrl && (isPrinted(flow) || hasEnded) ? 'pdf' : undefined;
}
