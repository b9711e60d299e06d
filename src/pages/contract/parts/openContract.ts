/*
 * Turns rows of contract lists into navigation, renaming their fields to the parameter names
 * passed to the target screens. Optional parameters are left out altogether rather than sent as
 * undefined.
 */
import { NavigationService } from '@/core/NavigationService';
import { isCode } from '@/core/utils/isCode';
import type { ContractListRow, ContractReviewRow } from '@/services/contractRecords';

/**
 * Limited to the fields that are read, so that a partial row will do as well.
 */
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

/**
 * The `contractId` sent here is the row's `orderContractId`, not the `contractId` that
 * openContract sends as `id`.
 */
export const openAgencyFee = ({ orderContractId, contractNo, houseAddress, houseId, businessType }: ContractListRow) =>
  NavigationService.goPage(
    {
      contractId: orderContractId,
      ContractNo: contractNo,
      HouseAddress: houseAddress,
      HouseId: houseId,
      type: isCode(businessType, 1),
    },
    'ContractAgencyFee',
  );
