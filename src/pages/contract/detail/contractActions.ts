/*
 * Works out which actions a contract offers and in what order they stand. contractActions checks
 * the general right, takes the preview out for the simple form and adds the signing at the end. In
 * between, moneyActions chooses by how the received sum compares with the revenue: nothing,
 * exactly all, or another amount. Nothing is stored or fetched, so the same facts give the same
 * list.
 */
import type { Authenticate } from '@/core/api/Authenticate';
import { isBeingSigned } from '@/core/contractStatus';
import { takesPayments } from '@/core/feeRules';
import type { ContractDetailRecord } from '@/services/contractRecords';

export type ContractAction = 'preview' | 'backupFiles' | 'review' | 'collect' | 'collectRest' | 'receipts' | 'signing';

export interface Facts {
  contract: Pick<
    ContractDetailRecord,
    'contractStatus' | 'contractSignMode' | 'signType' | 'isSelf' | 'mayCollectFee' | 'revenue'
  >;
  /** What has come of the agency fee; absent while that is not known. */
  received?: number;
  isRental: boolean;
  isSimple: boolean;
  /** How its review stands, as the opener says. */
  fwStatus?: string;
  rights: Authenticate;
  roleNum: string;
}

/** Of a contract that goes on. */
export function contractActions(facts: Facts): ContractAction[] {
  const { contract, isRental, isSimple, rights } = facts;
  // This right stands before all others: without it the list is empty, whatever else is granted.
  if (!rights.contractModulescontractAction) return [];
  const offered = isSimple ? moneyActions(facts).filter((action) => action !== 'preview') : moneyActions(facts);
  return !isRental && isBeingSigned(contract) ? [...offered, 'signing'] : offered;
}

/**
 * An unknown sum counts as 0, so the first payment can be offered before the receipts are known.
 */
function moneyActions({ contract, received = 0, isRental, fwStatus, rights, roleNum }: Facts): ContractAction[] {
  const { contractStatus, contractSignMode, isSelf, mayCollectFee, revenue } = contract;
  const isOwn = isSelf === 1;
  const isPending = fwStatus === 'Pending';
  // One of the three is enough: sign mode 1, an own contract, or the role '001'.
  const mayCollect = contractSignMode === 1 || isOwn || roleNum === '001';
  const mayReview = rights.contractModulescontractAudit || rights.contractModulescontractAuditPreowned;
  // Only an explicit `false` in mayCollectFee forbids charging; when the field is absent, charging
  // stays possible.
  const mayCharge =
    rights.contractModulescontractCharge &&
    mayCollect &&
    mayCollectFee !== false &&
    takesPayments(contractStatus, received);
  const maySeeReceipts = rights.contractModulescontractSeeRecord && mayCollect;
  const waits = isPending && isOwn;
  const when = (isOffered: unknown, action: ContractAction) => (isOffered ? [action] : []);

  // Comes before the comparison with the revenue, so a revenue of 0 with nothing received ends
  // here and not as fully paid. Someone who may review gets no 'collect' once there is a review
  // state.
  if (received === 0) {
    return [
      'preview',
      ...when(mayReview && waits && isRental, 'backupFiles'),
      ...when(rights.contractModulescontractAuditPreowned && waits && !isRental, 'review'),
      ...when(mayCharge && (!fwStatus || !mayReview), 'collect'),
    ];
  }
  const papers = when(rights.contractModulescontractAudit && waits && isRental, 'backupFiles');
  // Only an exact match counts as paid: 140 received of 100 goes on to the last list, where
  // 'collectRest' can still appear. There a pending review holds back both 'collectRest' and the
  // receipts.
  if (received === revenue) return ['preview', ...when(maySeeReceipts, 'receipts'), ...papers];
  return [
    ...when(mayCharge && !isPending, 'collectRest'),
    'preview',
    ...when(maySeeReceipts && !isPending, 'receipts'),
    ...papers,
  ];
}
