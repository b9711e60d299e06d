import { CONTRACT_STATUS } from '@/core/contractStatus';
import type { ContractListRow } from '@/services/contractRecords';

type Row = Pick<ContractListRow, 'isAllPay' | 'contractSignMode' | 'isSelf' | 'mayCollectFee'> & {
  contractStatus: number | string;
};

interface Collector {
  /** Holds the right to collect fees. */
  mayCharge: boolean;
  roleNum: string;
}

const { sealed, signed, papersPassed } = CONTRACT_STATUS;

/** Whether the user can collect what is still due of a contract's agency fee. */
export const isContractAgencyFee = (row: Row, { mayCharge, roleNum }: Collector) =>
  !row.isAllPay &&
  row.mayCollectFee !== false &&
  (mayCharge || row.contractSignMode !== 1) &&
  (row.contractSignMode !== 2 || row.isSelf === 1 || roleNum === '001') &&
  [sealed, signed, papersPassed].some((status) => status === Number(row.contractStatus));
