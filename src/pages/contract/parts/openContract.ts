import { NavigationService } from '@/core/NavigationService';
import type { ContractListRow, ContractReviewRow } from '@/services/contractRecords';

type Row = Pick<ContractListRow, 'contractId' | 'houseId' | 'houseName'>;

/** Opens a contract; `fwStatus` tells how its review stands. */
export const openContract = (
  { contractId, houseId, houseName }: Row | ContractReviewRow,
  isRental: boolean,
  fwStatus?: 'Pending' | 'Processed',
) =>
  NavigationService.goPage(
    {
      id: contractId,
      HouseId: houseId,
      HouseName: houseName,
      ...(fwStatus && { fwStatus }),
      ...(isRental && { contractType: '租赁' }),
    },
    'LContractDetail',
  );

export const openAgencyFee = (row: ContractListRow) =>
  NavigationService.goPage(
    {
      contractId: row.orderContractId,
      ContractNo: row.contractNo,
      PropertyAddress: row.propertyAddress,
      HouseId: row.houseId,
      HouseName: row.houseName,
      HouseCode: row.houseCode,
      HouseAddress: row.houseAddress,
      EstateName: row.estateName,
      kind: row.businessType,
      type: row.businessType === 1,
      refId: row.refId,
    },
    'ContractAgencyFee',
  );
